/*
 * Chooses the one alert to show from the flags and the repayment data of a pop-up record.
 * `filterLoanHomeAlert` names the strongest candidate, and `resolveInScopeAlert` removes
 * candidates that may not show and asks again. The tables tie an alert to the flag that caused it,
 * which is what makes such a removal possible. The functions change no state and work on copies of
 * the record.
 */
import { nn_num } from 'app/utils'
import type { LoanHomePopUps, PopUpFlag, RepaymentCardInfo } from '../../api/financeService'

/** The priority of the back-end's reasons for a pop-up. The highest wins. */
export const LOAN_ALERT_PRIORITY = {
  unknown: -1,
  veltoOpen: 0,
  veltoUnfreeze: 1,
  doubleOpen: 2,
  activity: 3,
  transferSendCoupon: 4,
  zeroInterestCoupon: 5,
  cashLoanOpen: 6,
  creditRetriveDefaultOpen: 7,
  cashPreview: 8,
  cashLoanUnfreeze: 9,
  installmentPreview: 10,
  installmentOpen: 11,
  loanDue: 12,
  sendCoupon: 13,
  migrateAppSendCoupon: 14,
  cashLoanAmountIncrease: 15,
  cashLoanDaysChange: 16,
  unloanInactiveUserSendCoupon: 17,
  couponCheck: 18,
  overDueRepayTempQuota: 19,
  cashMarketingNotifyOnlyB: 20,
  cashMarketingNotifyOnlyA: 21,
  cashMarketingRepayCoupon: 22,
  calcReturnSendCoupon: 23,
  moveKovLoanWithAmountIncrease: 24,
  moveKovLoanWithExtensionTerms: 25,
  moveKovLoanWithCoupon: 26,
}
export type LoanHomeAlertType = keyof typeof LOAN_ALERT_PRIORITY

type FlagsByType = Partial<Record<LoanHomeAlertType, PopUpFlag>>

/** Alerts that this layer never shows, with the flag that asks for each; three have none. */
const SKIPPED: FlagsByType = {
  veltoOpen: 'veltoOpen',
  migrateAppSendCoupon: 'migrateAppSendCoupon',
  unloanInactiveUserSendCoupon: 'unloanInactiveUserSendCoupon',
  doubleOpen: undefined,
  activity: 'multiCouponSendSuccess',
  transferSendCoupon: undefined,
  zeroInterestCoupon: undefined,
  moveKovLoanWithAmountIncrease: 'prejyMigrateRaiseAmount',
  moveKovLoanWithExtensionTerms: 'prejyMigrateLoanTermExtension',
  moveKovLoanWithCoupon: 'prejyMigrateBorrowCoupon',
}
/**
 * The keys include the types whose flag is undefined, so the list covers those as well.
 */
export const SKIP_ALERT_TYPES = Object.keys(SKIPPED) as LoanHomeAlertType[]

/**
 * Several alerts can share a flag, so seeing one of them settles the others too. `findAlert` also
 * clears this flag when an alert has nothing to report. It must therefore be the flag that
 * `filterLoanHomeAlert` reads for that type, or the same alert would be found again without end.
 */
const DISPLAYED: FlagsByType = {
  cashPreview: 'cashOpen',
  creditRetriveDefaultOpen: 'cashOpen',
  cashLoanOpen: 'cashOpen',
  installmentPreview: 'installmentLoanOpen',
  installmentOpen: 'installmentLoanOpen',
  cashLoanAmountIncrease: 'quotaChange',
  cashLoanDaysChange: 'borrowCycleChange',
  veltoUnfreeze: 'veltoUnFrozen',
  cashLoanUnfreeze: 'cashUnFrozen',
  calcReturnSendCoupon: 'calcReturnSendCoupon',
  cashMarketingNotifyOnlyA: 'cashMarketingNotifyOnlyA',
  cashMarketingNotifyOnlyB: 'cashMarketingNotifyOnlyB',
  cashMarketingRepayCoupon: 'cashMarketingRepayCoupon',
}

/** The flag that tells the back-end that an alert was seen. */
export const mapToDisplayedType = (type: LoanHomeAlertType) => DISPLAYED[type]

/** The channels through which members come back to an abandoned application. */
export const RETRIEVE_TRAFFIC_CHANNELS = [
  'RETURN_APPLY',
  'CALLBACK_USER_SELF_CREDIT_REJECT_JOB',
  'CALLBACK_USER_QUIT_CREDIT_STAY_POPUP_JOB',
]

/**
 * `signedDays` uses the same test to make days negative, so the choice of alert and its day count
 * agree on what is overdue.
 */
export const isCardOverdue = (card: RepaymentCardInfo | null | undefined) => nn_num(card?.status) === 1

/**
 * Any card that is not overdue leads to "loanDue" if no other is, however far off the date is;
 * `findAlert` drops it later when 4 or more days are left. Once one card is overdue, a temporary
 * limit on either card takes precedence over the coupon.
 */
function repaymentAlert({ repaymentInfo }: LoanHomePopUps): LoanHomeAlertType {
  const cards = [repaymentInfo?.cashCardInfo, repaymentInfo?.veltoCardInfo].filter(Boolean)
  if (!cards.length) return 'unknown'
  if (!cards.some(isCardOverdue)) return 'loanDue'
  return cards.some(card => nn_num(card?.tempQuota) > 0) ? 'overDueRepayTempQuota' : 'couponCheck'
}

/**
 * A successful check comes first, so the channel matters only without one.
 */
function cashOpening({ businessInfo }: LoanHomePopUps): LoanHomeAlertType {
  if (businessInfo?.checkSuccessFlag === true) return 'cashPreview'
  const isRetrieved = RETRIEVE_TRAFFIC_CHANNELS.includes(businessInfo?.trafficChannel ?? '')
  return isRetrieved ? 'creditRetriveDefaultOpen' : 'cashLoanOpen'
}

export interface AlertOptions {
  /** Whether the alerts of a due date and of a coupon may show today. */
  allowDue?: boolean
  canShowCoupon?: boolean
}

/** Each of six groups proposes the alert of its first flag that is set. The most important one wins. */
export function filterLoanHomeAlert(pop: LoanHomePopUps, { canShowCoupon }: AlertOptions): LoanHomeAlertType {
  // The entries are tried in the order they are written, so that order is a rule of its own within
  // a group. A rule without a type is passed over: if the coupon may not show,
  // `multiCouponSendSuccess` still gets its turn. Only a flag of exactly true counts.
  const first = (rules: Partial<Record<PopUpFlag, LoanHomeAlertType | undefined>>) =>
    Object.entries(rules).find(([flag, type]) => type && pop[flag as PopUpFlag] === true)?.[1] ?? 'unknown'
  const proposals = [
    first({
      prejyMigrateRaiseAmount: 'moveKovLoanWithAmountIncrease',
      prejyMigrateLoanTermExtension: 'moveKovLoanWithExtensionTerms',
      prejyMigrateBorrowCoupon: 'moveKovLoanWithCoupon',
    }),
    pop.cashMarketingRepayCoupon === true ? 'cashMarketingRepayCoupon' : repaymentAlert(pop),
    first({
      calcReturnSendCoupon: 'calcReturnSendCoupon',
      unloanInactiveUserSendCoupon: 'unloanInactiveUserSendCoupon',
      migrateAppSendCoupon: 'migrateAppSendCoupon',
      hasAvailableCoupon: canShowCoupon ? 'sendCoupon' : undefined,
      multiCouponSendSuccess: 'activity',
    }),
    first({
      cashMarketingNotifyOnlyB: 'cashMarketingNotifyOnlyB',
      installmentLoanOpen:
        pop.installmentLoanInfo?.checkSuccessFlag === true ? 'installmentPreview' : 'installmentOpen',
      cashOpen: cashOpening(pop),
      veltoOpen: 'veltoOpen',
    }),
    first({ cashUnFrozen: 'cashLoanUnfreeze', veltoUnFrozen: 'veltoUnfreeze' }),
    first({
      cashMarketingNotifyOnlyA: 'cashMarketingNotifyOnlyA',
      quotaChange: 'cashLoanAmountIncrease',
      borrowCycleChange: 'cashLoanDaysChange',
    }),
  ]
  // The numbers decide between groups: with "loanDue" (12), "cashPreview" (8) and
  // "cashLoanAmountIncrease" (15), the last one wins. If no group has a proposal, the result is
  // "unknown".
  return proposals.reduce((best, type) => (LOAN_ALERT_PRIORITY[type] > LOAN_ALERT_PRIORITY[best] ? type : best))
}

/**
 * These two follow `allowDue`. An alert for a temporary limit does not, although it also comes
 * from the repayment data.
 */
export const isDueAlert = (type: LoanHomeAlertType) => type === 'loanDue' || type === 'couponCheck'

/** The most important alert that this layer can show now. Each recursion removes one reason, so it ends. */
export function resolveInScopeAlert(pop: LoanHomePopUps, options: AlertOptions): LoanHomeAlertType | undefined {
  const type = filterLoanHomeAlert(pop, options)
  const skippedFlag = SKIPPED[type]
  // With `prejyMigrateBorrowCoupon` and `cashOpen` both set, the first round finds
  // "moveKovLoanWithCoupon" (26). Its flag is turned off in a copy, and the second round reaches
  // the cash opening. Weaker flags of the same group get their chance in this way too.
  if (skippedFlag) return resolveInScopeAlert({ ...pop, [skippedFlag]: false }, options)
  // Without the repayment data its group proposes "unknown", so the next most important alert can
  // come forward.
  if (isDueAlert(type) && !options.allowDue) return resolveInScopeAlert({ ...pop, repaymentInfo: undefined }, options)
  return type === 'unknown' ? undefined : type
}
