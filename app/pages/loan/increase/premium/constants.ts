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
  pageBg: '#F6F6FA',
  textMain: '#202046',
  premiumGold: '#F5C670',
  cardWhite: '#FFFFFF',
  ctaBg: '#202046',
  compareCardHeight: 220,
  compareCardInnerHeight: 203,
  compareCardTopOffset: 9,
  compareCardRadius: 12,
  compareCardRightWidth: 200,
  arrowOuterSize: 36,
}
