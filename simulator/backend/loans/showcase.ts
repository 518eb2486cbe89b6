/*
 * Builds an artificial loan home for display, without reading the loan book. Shared groups of
 * fields describe states such as open, frozen or declined, and card lays them over a product's
 * name and pictures to make one card in one style. showcaseHome joins these cards with a notice, a
 * list of debts and a waiver. Its dates are counted from the moment of the call, so they keep
 * their distance from today.
 */
import { ACCOUNT_TYPE, LOAN_PRODUCT, staticFile } from 'app/constants'
import type { QueryDataInfo } from 'app/pages/loan/api/homeService'
import type { KingKongItem, LoanHomeProduct } from 'app/pages/loan/shared/homeModel'
import { DAY, formatLocalTime } from 'app/utils'

// An artificial loan home with every style of card, and everything that can be around them.

export const picture = (name: string) => staticFile(`loan/cards/${name}.png`)

/**
 * Account type and loan product are listed in pairs because the names do not always correspond:
 * VELTO goes with YA_CARD.
 */
const PRODUCTS = {
  cash: { productTitle: 'Cash Loan', accountType: ACCOUNT_TYPE.CASH_LOAN, loanProduct: LOAN_PRODUCT.CASH_LOAN },
  installment: {
    productTitle: 'Installment Loan',
    accountType: ACCOUNT_TYPE.INSTALLMENT_LOAN,
    loanProduct: LOAN_PRODUCT.INSTALLMENT_LOAN,
  },
  business: {
    productTitle: 'Business Loan',
    accountType: ACCOUNT_TYPE.BUSINESS_LOAN,
    loanProduct: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
  },
  card: { productTitle: 'Kovalo Card', accountType: ACCOUNT_TYPE.KOVALO_CARD, loanProduct: LOAN_PRODUCT.KOVALO_CARD },
  velto: { productTitle: 'Velto Credit', accountType: ACCOUNT_TYPE.VELTO, loanProduct: LOAN_PRODUCT.YA_CARD },
}
/**
 * These keys also begin the names of the picture files, so renaming one needs renamed pictures.
 */
type Product = keyof typeof PRODUCTS

/** Styles without a name use a picture that contains it. */
function iconFormOf(style: string) {
  // simpleWithButton has to be tested first, because the pattern at the end would also match it
  // and give logo. By the other rules buttonOnRightWithApply gives slogan, titleWithDeclined gives
  // logo and extraWithButton gives icon.
  if (style === 'simpleWithButton') return 'short'
  if (style.endsWith('WithApply')) return 'slogan'
  return /^(simple|title)/.test(style) ? 'logo' : 'icon'
}

/** A product's name and pictures, for a card of that style. */
export function lookOf(product: Product, style: string) {
  // Cash in the style extraWithButton becomes cash-icon, with cash-icon-dark as its dark picture.
  // A new combination needs both files, since there is no fallback here.
  const icon = `${product}-${iconFormOf(style)}`
  const { productTitle } = PRODUCTS[product]
  return { style, productTitle, productIcon: picture(icon), productIconDark: picture(`${icon}-dark`) }
}

/** The advantages of the loan on the cards of an application. */
export const loanFacts = [
  { icon: picture('fact-bolt'), title: 'Fast', subTitle: 'In 3 minutes' },
  { icon: picture('fact-percent'), title: 'Low interest', subTitle: 'From 0.3% a day' },
  { icon: picture('fact-shield'), title: 'Safe', subTitle: 'No collateral' },
]
export const applyIcons = { pending: picture('pending'), declined: picture('declined'), day: picture('calendar') }

export const kingkongItems: KingKongItem[] = [
  {
    title: 'Raise Limit',
    desc: 'Get up to <font color=\\"#FF9900\\">₦50,000</font> more',
    buttonContent: 'Go',
    image: picture('entry-coins'),
    iosLink: 'coreImpl/rn_host?rn_module_name=FinanceManager',
    jumpType: '6',
    jumpPath: 'FinanceManager',
  },
  {
    title: 'Invite Friends',
    desc: 'Earn interest-free coupons',
    buttonContent: 'Invite',
    image: picture('entry-gift'),
    iosLink: 'internal/main/invite',
    jumpPath: '/main/invite',
  },
]

/**
 * Fields are merged from left to right into a new object, so a later group wins and the shared
 * groups stay unchanged. With open and then an amount of 4,250,050, the card has that amount
 * instead of 15,000,000.
 */
const card = (product: Product, style: string, ...fields: LoanHomeProduct[]): LoanHomeProduct =>
  Object.assign({ ...PRODUCTS[product], ...lookOf(product, style) }, ...fields)

/**
 * The order of the groups in a card matters. Cards about an application start from offered;
 * pending, declined or later then replace its status, and an empty button takes the place of
 * Apply.
 */
function allStyles(): LoanHomeProduct[] {
  const open = { status: 'canBorrow', amountTitle: 'Available Amount', amount: 15_000_000, button: 'Borrow', enable: 1 }
  // Built on open, this group keeps the amount, its title and enable at 1, and replaces the status
  // and the button's text.
  const frozen = {
    ...open,
    status: 'frozen',
    cardStatusTitle: 'Frozen',
    button: 'Unfreeze',
    subTitle: 'Repay your overdue bill to borrow again',
  }
  const offered = {
    status: 'needApply',
    amountTitle: 'Loanable Amount',
    amount: 50_000_000,
    subTitle: 'Max',
    button: 'Apply',
    enable: 1,
    extraInfoList: loanFacts,
    giftImage: picture('gift-strip'),
  }
  // Has to come after offered in a card, which would otherwise set the button back to Apply.
  const applyNow = { button: 'Get Money Now' }
  const pending = {
    status: 'underReview',
    applyIcon: applyIcons.pending,
    applyTitle: 'Your application is under review',
  }
  const declined = { status: 'declined', applyIcon: applyIcons.declined, applyTitle: 'Declined. Tap to apply again' }
  // The status is the same as in declined. What differs is the named day for the next application,
  // 14 days from the call, with its own picture and explanation.
  const later = {
    status: 'declined',
    subTitle2: 'We cannot offer you a loan today. Keep using Kovalo to improve your score.',
    applyIcon: applyIcons.day,
    applyTitle: 'You can apply again on',
    applySubTitle: formatLocalTime(Date.now() + 14 * DAY, 'MMM DD, YYYY'),
  }
  // Sets subTitle, so after frozen or offered it would replace theirs.
  const rate = { subTitle: 'Daily interest from <span style=\\"color:#FF9900;font-weight:500\\">0.3%</span>' }
  const period = { period: '90', periodSubTitle: 'days' }
  const secondButton = {
    button2: 'Increase Limit',
    enable2: 1,
    iosLink2: 'internal/main/offers',
    jumpPath2: '/main/offers',
    jumpType2: '01',
  }
  // summaryText repeats remainingBorrowCount in words, and availableAmount equals the amount of
  // open, so they have to be changed together.
  const multiLoanInfo = {
    canBorrowMultiple: true,
    availableAmount: 15_000_000,
    remainingBorrowCount: 2,
    summaryText: 'You can take 2 more loans',
    summaryIcon: picture('coin'),
    ctaEnabled: true,
  }
  const other = { isOtherLoan: true }
  // A change to a group shows on each card that uses it. The last four cards do without offered,
  // so they have no button, loan facts or gift picture.
  return [
    card('installment', 'buttonOnBottom', open, rate, { topTitle: 'Pay back in up to 6 months', multiLoanInfo }),
    card('cash', 'buttonOnRight', open, period, rate, { topTitle: 'Money in 3 minutes', amount: 4_250_050 }),
    card('business', 'expanded', open, rate, secondButton, {
      topTitle: 'For Kovalo merchants',
      productSubTitle: 'Up to 12 months',
      amount: 250_000_000,
    }),
    card('installment', 'buttonOnBottomV3', open, rate, {
      highValueTitle: 'Premium',
      increaseIOSLink: 'internal/main/offers',
      increaseAndroidLink: '/main/offers',
    }),
    card('installment', 'buttonOnBottomWithFrozen', frozen),
    card('cash', 'buttonOnRightWithFrozen', frozen, period),
    card('business', 'buttonOnRightWithInfo', offered),
    card('cash', 'extraWithButton', offered, applyNow),
    card('cash', 'extraWithButtonV2', offered, applyNow),
    card('installment', 'extraWithButtonV3', offered, applyNow),
    card('cash', 'extraWithProcessing', offered, pending, { button: '' }),
    card('installment', 'extraWithDeclined', offered, declined, { button: '' }),
    card('cash', 'extraWithAppointedDay', offered, later, { button: '' }),
    card('cash', 'extraWithAppointedDayV2', offered, later, { button: '' }),
    card('installment', 'extraWithAppointedDayV3', offered, later, { button: '' }),
    card('business', 'buttonOnBottomWithApply', offered, other),
    card('velto', 'buttonOnRightWithApply', offered, other),
    card('card', 'simpleWithButton', offered, other, { productSubTitle: 'Pay later' }),
    card('velto', 'simple', other, { status: 'canBorrow', amount: 8_000_000, productSubTitle: 'Available' }),
    card('card', 'simpleWithFrozen', other, { status: 'frozen', cardStatusTitle: 'Frozen', amount: 2_000_000 }),
    card('business', 'titleWithProcessing', other, {
      status: 'underReview',
      applyTitle: 'Under review. Expect our answer within <font color="#FF9900">24 hours</font>',
    }),
    card('velto', 'titleWithDeclined', other, declined),
  ]
}

/**
 * The figures depend on each other: 1,230,000, 3,750,000 and 1,500,000 add up to the outstanding
 * 6,480,000, and the waiver of 300,000 leaves 6,180,000, with the same ₦3,000 in its texts. The
 * penalty of 30,000 is not added to the total separately. The cash bill is two days overdue, the
 * others are due in 2 and 12 days, and the waiver ends 6 hours after the call.
 */
export const showcaseHome = (): QueryDataInfo => ({
  notifyInfo: { title: 'Kovalo never asks for your PIN or a fee before paying a loan out. Repay in the app only.' },
  outstandingContentInfo: {
    style: 'inDays',
    title: 'Total Outstanding',
    amount: 6_480_000,
    button: 'Repay',
    enable: 1,
    outstandingAccounts: [
      {
        ...PRODUCTS.cash,
        billId: 1,
        billOutstandingAmount: 1_230_000,
        penalty: 30_000,
        repaymentDateStamp: Date.now() - 2 * DAY,
      },
      {
        ...PRODUCTS.installment,
        billId: 2,
        billOutstandingAmount: 3_750_000,
        repaymentDateStamp: Date.now() + 2 * DAY,
      },
      { ...PRODUCTS.velto, billId: 3, billOutstandingAmount: 1_500_000, repaymentDateStamp: Date.now() + 12 * DAY },
    ],
    waiverInfo: {
      waiverType: 'PARTIAL',
      waiverEnable: true,
      originalOutstandingAmount: 6_480_000,
      currentOutstandingAmount: 6_180_000,
      waiverAmount: 300_000,
      validUntil: Date.now() + DAY / 4,
      badgeText: 'Save ₦3,000',
      amountLabel: 'Pay only',
      summaryText: 'Settle today and we waive ₦3,000 of your fees.',
    },
  },
  productContentInfo: allStyles(),
  topAdvertisementId: '1f6a0c53b7d94e28a41c9e07d2b85f31',
  topAdvertisementIdIos: '2b7e41d09c5a4f63b8d27a10e6c94f82',
  bottomAdvertisementId: '3c9d52e18a6b4074c1e38b21f7da5093',
  bottomAdvertisementIdIos: '4dae63f29b7c4185d2f49c3208eb61a4',
})
