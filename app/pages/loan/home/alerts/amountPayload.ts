/*
 * Turns the log of quota changes into the payload of one amount alert, or into undefined when
 * there is nothing good to tell. resolveAmountIncreasePayload finds the entry of each account and
 * takes the first that applies: card, business loan, the high-value offer, then cash and Velto
 * together. For those last two, fetchAmountInterestAlertType names the combination of raised
 * amounts and lowered rates. Every payload is filled up from DEFAULTS, so its reader finds each
 * field. A change of the loan period gets its payload separately, without the log.
 */
import type { LoanHomePopUps, QuotaChangeLog, QuotaLog } from '../../api/financeService'
import { figure } from './figures'

export type AmountAlertType =
  | 'cashVeltoIncrease'
  | 'cashInterestAndServiceFeeRateLower'
  | 'cashIncreaseAndInterestAndServiceFeeRateLower'
  | 'cashIncreaseAndInterestLower'
  | 'cashIncreaseAndServiceFeeRateLower'
  | 'cashOnlyIncrease'
  | 'cashOnlyInterestLower'
  | 'cashOnlyServiceFeeRateLower'
  | 'veltoOnlyIncrease'
  | 'temporaryIncrease'
  | 'qbcardIncrease'
  | 'qbcardInterestLower'
  | 'kblIncrease'
  | 'highValue'
  | 'cashPeriodicChange'

/** Amounts are minor units, rates fractions. */
const DEFAULTS = {
  /** The amount that can be borrowed now. */
  totalAmount: 0,
  increaseCashAmount: 0,
  increaseVeltoAmount: 0,
  increaseQBCardAmount: 0,
  increaseKBLAmount: 0,
  /** For a temporary increase. */
  remainingDays: 0,
  interestRatio: 0,
  preInterestRatio: 0,
  /** Per day, for a loan of `totalAmount`. */
  saveAmount: 0,
  serviceFeeRatio: 0,
  preServiceFeeRatio: 0,
  saveServiceFeeAmount: 0,
  extendedDays: 0,
  termDays: 0,
  buttonTitle: 'Borrow',
  /** The button only closes the alert. */
  dismissOnly: false,
  bgKind: 'default' as 'default' | 'qbcard' | 'kbl' | 'highValue',
}

/** The improvements of an offer. */
export type AmountAlertPayload = typeof DEFAULTS & { alertType: AmountAlertType }

/**
 * Fields that are left out keep their defaults, but a field given as undefined would overwrite its
 * default. alertType comes last, so nothing can replace it.
 */
const payload = (alertType: AmountAlertType, fields: Partial<typeof DEFAULTS>): AmountAlertPayload => ({
  ...DEFAULTS,
  ...fields,
  alertType,
})

/** The log has several names for each account. */
const GROUPS = {
  cash: ['cashLoan', 'installment', '7', '9', 'CASH_LOAN', 'INSTALLMENT'],
  velto: ['yaCard', '6', 'YA_CARD', 'VELTO'],
  card: ['qbcard', '13', 'QBCARD', 'QB_CARD'],
  business: ['businessLoan', '14', 'BUSINESS_LOAN'],
}

/**
 * Takes an absent log too, so the Velto-only case needs no branch of its own: both rates come out
 * equal, which means no change.
 */
const interestOf = (log?: QuotaLog) => ({
  interestRatio: figure(log?.interestRatio),
  preInterestRatio: figure(log?.preInterestRatio),
})

function cardPayload(log: QuotaLog) {
  const card = {
    totalAmount: figure(log.currQuota),
    buttonTitle: 'Check',
    dismissOnly: true,
    bgKind: 'qbcard',
  } as const
  // A raised amount wins over a lower rate, and the rates are then not passed on. With neither,
  // the function ends without a payload and no alert comes from the log.
  const increaseQBCardAmount = figure(log.changeQuota)
  if (increaseQBCardAmount > 0) return payload('qbcardIncrease', { ...card, increaseQBCardAmount })
  const rates = interestOf(log)
  if (rates.interestRatio < rates.preInterestRatio) return payload('qbcardInterestLower', { ...card, ...rates })
}

function businessPayload(log: QuotaLog, { businessInfo }: LoanHomePopUps) {
  const increaseKBLAmount = figure(log.changeQuota)
  if (increaseKBLAmount <= 0) return undefined
  // An empty button text also gets the fallback, because || is used and not ??.
  const buttonTitle = businessInfo?.btnText || 'I known'
  return payload('kblIncrease', { totalAmount: figure(log.currQuota), increaseKBLAmount, buttonTitle, bgKind: 'kbl' })
}

function personalPayload(cash?: QuotaLog, velto?: QuotaLog) {
  const change = {
    increaseCashAmount: figure(cash?.changeQuota),
    increaseVeltoAmount: figure(velto?.changeQuota),
    remainingDays: figure((cash ?? velto)?.remainingDays),
    ...interestOf(cash),
    serviceFeeRatio: figure(cash?.serviceFeeRatio),
    preServiceFeeRatio: figure(cash?.preServiceFeeRatio),
  }
  // The type is settled before the payload is built, as it decides whether there is one at all.
  const type = fetchAmountInterestAlertType({ isCash: !!cash, isVelto: !!velto, ...change })
  if (type === 'unknown') return undefined
  // The total must belong to the account that rose. With cash at 900 unchanged, Velto at 400 after
  // a rise of 50 and both cash rates lower, the total is 400. If both rose it is the 900 of cash.
  const raised = change.increaseCashAmount <= 0 && change.increaseVeltoAmount > 0 ? velto : cash
  // A saving is passed on only if its rate fell. A log that names a saving of 7 with unchanged
  // rates gives 0.
  return payload(type, {
    ...change,
    totalAmount: figure(raised?.currQuota),
    saveAmount: change.interestRatio < change.preInterestRatio ? figure(cash?.exceptSaveAmount) : 0,
    saveServiceFeeAmount:
      change.serviceFeeRatio < change.preServiceFeeRatio ? figure(cash?.exceptSaveServiceFeeAmount) : 0,
    ...(type === 'veltoOnlyIncrease' && { dismissOnly: true, buttonTitle: 'Ok' }),
  })
}

/**
 * Undefined if the log contains no improvement. If it has an entry for the card or the business loan, only that counts.
 */
export function resolveAmountIncreasePayload(quotaLog: QuotaChangeLog | undefined, popUps: LoanHomePopUps) {
  const logs = quotaLog?.yaCardQuotaLogList
  if (!logs?.length) return undefined
  // The type can be a number or a string: 7 becomes '7' and matches the cash group. If an account
  // has several entries, the first one counts.
  const logOf = (group: string[]) => logs.find(log => group.includes(String(log?.accountType)))
  const [cash, card, business] = [GROUPS.cash, GROUPS.card, GROUPS.business].map(logOf)
  if (card) return cardPayload(card)
  if (business) return businessPayload(business, popUps)
  // Only true itself counts. This stands before the personal payload, so such a member gets the
  // high-value alert whatever the cash and Velto entries say.
  if (popUps.installmentCreditIncreaseWhitelistHit === true) {
    return payload('highValue', { totalAmount: figure(cash?.currQuota), bgKind: 'highValue' })
  }
  return personalPayload(cash, logOf(GROUPS.velto))
}

type Change = { isCash: boolean; isVelto: boolean } & Pick<
  AmountAlertPayload,
  | 'increaseCashAmount'
  | 'increaseVeltoAmount'
  | 'remainingDays'
  | 'interestRatio'
  | 'preInterestRatio'
  | 'serviceFeeRatio'
  | 'preServiceFeeRatio'
>

/**
 * Names the change by its signs: a negative difference is a lower rate, and an equal one gives
 * exactly 0. The order of the checks matters, as the first match wins. If the log has both cash
 * and Velto, only the two results that need both rates lower can be reached; two raised amounts
 * with unchanged rates give 'unknown'.
 */
export function fetchAmountInterestAlertType(change: Change): AmountAlertType | 'unknown' {
  const { isCash, isVelto, remainingDays } = change
  const cashRose = isCash && change.increaseCashAmount > 0
  const cashStayed = isCash && change.increaseCashAmount === 0
  const veltoRose = isVelto && change.increaseVeltoAmount > 0
  const interest = change.interestRatio - change.preInterestRatio
  const fee = change.serviceFeeRatio - change.preServiceFeeRatio

  if (interest < 0 && fee < 0) {
    if (cashRose && veltoRose) return 'cashVeltoIncrease'
    if (cashStayed || veltoRose) return 'cashInterestAndServiceFeeRateLower'
    if (cashRose && !isVelto) return 'cashIncreaseAndInterestAndServiceFeeRateLower'
  }
  if (!isVelto && (cashRose || cashStayed)) {
    if (interest < 0 && fee === 0) return cashRose ? 'cashIncreaseAndInterestLower' : 'cashOnlyInterestLower'
    if (interest === 0 && fee < 0)
      return cashRose ? 'cashIncreaseAndServiceFeeRateLower' : 'cashOnlyServiceFeeRateLower'
    // A cash rise with days remaining is left for the last line, which calls it temporary. With 7
    // days left and unchanged rates the result is temporaryIncrease.
    if (interest === 0 && fee === 0 && cashRose && remainingDays === 0) return 'cashOnlyIncrease'
  }
  // Checked before the remaining days, so a Velto rise with an end date is still
  // veltoOnlyIncrease.
  if (veltoRose && !isCash) return 'veltoOnlyIncrease'
  return isCash !== isVelto && remainingDays > 0 ? 'temporaryIncrease' : 'unknown'
}

export const resolveDaysChangePayload = (extendedDays: unknown, termDays: unknown) =>
  payload('cashPeriodicChange', { extendedDays: figure(extendedDays), termDays: figure(termDays) })
