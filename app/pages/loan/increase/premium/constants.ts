import { palette } from 'design-kit'

export const COPY = {
  navTitle: 'Credit Limit',
  heroTitle: 'Exclusive for Super Elite Customer',
  heroSubtitle: 'Up to 5x Credit Limit Boost, Reveal Your Exclusive Offer Now',
  currentLimitLabel: 'Current Limit',
  premiumLimitLabel: 'Current Limit',
  upToAmount: '₦2,000,000',
  cta: 'Unlock Super Large amount',
  waitingTitle: 'Under Review...',
  waitingSubtitle: 'The Loan Amount is calculated within 10 Seconds',
  reviewSteps: [
    'Checking your personal information',
    'Gathering your credit history data',
    'Building your credit profile',
    'Finalising your loan amount calculation',
  ],
}

/** Sizes are design units. */
export const CREDIT_INCREASE_UI = {
  pageBg: palette.mist,
  textMain: palette.navy,
  premiumGold: '#F5C670',
  cardWhite: '#FFFFFF',
  ctaBg: palette.navy,
  compareCardHeight: 220,
  compareCardInnerHeight: 203,
  compareCardTopOffset: 9,
  compareCardRadius: 12,
  compareCardRightWidth: 200,
  arrowOuterSize: 36,
}
