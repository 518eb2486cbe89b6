import { LOAN_PRODUCT } from 'app/constants'
import { is_nil, is_obj, ok_any, ok_str } from 'app/utils'
import { innerData } from '../../actions/model'
import { type LoanHomePopUps, queryPopUpsV2, quotaDoubleIncreaseInfo, readPopUps } from '../../api/financeService'
import { isHomePopupReady, type MultiLoanInfo, parseMultiLoanInfo } from '../../shared/multiLoan'
import { type AmountAlertPayload, resolveAmountIncreasePayload, resolveDaysChangePayload } from './amountPayload'
import { canShowCouponAlert, canShowDueAlert, markCouponAlertShown, markDueAlertShown } from './dailyLimits'
import { type CouponCheckResult, createLoanDuePayload, resolveCouponCheck } from './duePayloads'
import {
  type CashLoanOpenPayload,
  type InstallmentOpenAlertResult,
  resolveCashLoanOpen,
  resolveInstallmentOpen,
} from './openingPayloads'
import {
  type AlertOptions,
  isDueAlert,
  type LoanHomeAlertType,
  mapToDisplayedType,
  resolveInScopeAlert,
} from './priority'

/** A record with any of these fields is the pop-up record itself, not a wrapper around it. */
const MARKS = [
  'cashOpen',
  'quotaChange',
  'repaymentInfo',
  'hasAvailableCoupon',
  'installmentLoanOpen',
  'veltoOpen',
  'cashMarketingNotifyOnlyA',
  'calcReturnSendCoupon',
  'cashUnFrozen',
  'veltoUnFrozen',
  'borrowCycleChange',
  'multiLoanInfo',
]

export function unwrapPopResult(reply: unknown): LoanHomePopUps | undefined {
  const value = ok_any(reply, 'data', reply)
  if (!is_obj(value)) return undefined
  return MARKS.every(field => is_nil(value[field])) && is_obj(value.data) ? value.data : value
}

export function maybeMultiLoan(pop: LoanHomePopUps) {
  const info = parseMultiLoanInfo(pop.multiLoanInfo)
  return isHomePopupReady(info) ? info : undefined
}

/** The product of the multi-loan offer. */
const claimedProductOf = (pop: LoanHomePopUps) =>
  ok_str(pop, 'loanProduct').trim() ? ok_str(pop, 'loanProduct') : LOAN_PRODUCT.INSTALLMENT_LOAN

/** The data of an alert. "record": the pop-up record already has all of it. */
type AlertContent =
  | { kind: 'amount'; payload: AmountAlertPayload }
  | { kind: 'cashOpen'; payload: CashLoanOpenPayload }
  | InstallmentOpenAlertResult
  | CouponCheckResult
  | { kind: 'record' }

/** Undefined if there is nothing to report after all. */
async function contentOf(type: LoanHomeAlertType, pop: LoanHomePopUps): Promise<AlertContent | undefined> {
  switch (type) {
    case 'cashLoanAmountIncrease': {
      const log = await quotaDoubleIncreaseInfo().then(innerData, () => undefined)
      const payload = resolveAmountIncreasePayload(log, pop)
      return payload && { kind: 'amount', payload }
    }
    case 'cashLoanDaysChange': {
      const payload = resolveDaysChangePayload(pop.borrowCycleInfo?.extendedDays, pop.borrowCycleInfo?.termDays)
      return payload.termDays ? { kind: 'amount', payload } : undefined
    }
    case 'cashLoanOpen':
    case 'cashPreview':
    case 'creditRetriveDefaultOpen':
      return { kind: 'cashOpen', payload: await resolveCashLoanOpen(pop) }
    case 'installmentOpen':
    case 'installmentPreview':
      return resolveInstallmentOpen(pop)
    case 'loanDue': {
      const payload = createLoanDuePayload(pop.repaymentInfo)
      return payload && { kind: 'loanDue', payload }
    }
    case 'couponCheck':
      return resolveCouponCheck(pop.repaymentInfo)
    default:
      return { kind: 'record' }
  }
}

export interface LoanHomeAlert {
  type: LoanHomeAlertType
  pop: LoanHomePopUps
  content: AlertContent
}

/** Skips an alert that has nothing to report, such as a due date far ahead. */
async function findAlert(pop: LoanHomePopUps, options: AlertOptions): Promise<LoanHomeAlert | undefined> {
  const type = resolveInScopeAlert(pop, options)
  if (!type) return undefined
  const content = await contentOf(type, pop)
  if (content) return { type, pop, content }
  return findAlert({ ...pop, [mapToDisplayedType(type) ?? 'repaymentInfo']: undefined }, options)
}

export type PopUp = { alert: LoanHomeAlert } | { multiLoan: MultiLoanInfo; loanProduct: string }

/** The most important pop-up: an alert, or else the multi-loan offer. */
export async function findPopUp(): Promise<PopUp | undefined> {
  const pop = unwrapPopResult(await queryPopUpsV2({ queryCoupon: true, queryRepaymentInfo: true }))
  if (!pop) return undefined
  const alert = await findAlert(pop, { allowDue: await canShowDueAlert(), canShowCoupon: await canShowCouponAlert() })
  if (alert) return { alert }
  const multiLoan = maybeMultiLoan(pop)
  return multiLoan && { multiLoan, loanProduct: claimedProductOf(pop) }
}

/** Records that the member has seen an alert: on the phone for today, or permanently at the back-end. */
export async function markAsSeen(type: LoanHomeAlertType) {
  const displayedType = mapToDisplayedType(type)
  if (isDueAlert(type)) await markDueAlertShown()
  else if (type === 'sendCoupon') await markCouponAlertShown()
  // UNCONFIRMED(back-end): the body. When it fails, the alert comes once more.
  else if (displayedType) await readPopUps({ type: displayedType }).catch(() => {})
}
