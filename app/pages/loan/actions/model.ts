import { getMemberId } from 'app/bridge'
import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { is_obj, is_str, nn_str, ok_str } from 'app/utils'
import type { QueryDataInfo } from '../api/homeService'
import type { LoanHomeProduct } from '../shared/homeModel'

/** The server sends a period as a number, a text, or a record with a `value`. */
export function normalizePeriod(value: unknown): string {
  if (typeof value === 'number') return String(Number(value.toFixed(2)))
  if (is_str(value)) return value.trim()
  return is_obj(value) ? nn_str(value.value) : ''
}

export function parseQueryDataInfo(raw: QueryDataInfo): QueryDataInfo {
  if (!Array.isArray(raw.productContentInfo)) return { ...raw, productContentInfo: undefined }
  const products = raw.productContentInfo.filter(Boolean)
  return { ...raw, productContentInfo: products.map(item => ({ ...item, period: normalizePeriod(item.period) })) }
}

/** Reads a start parameter that says whether the user is signed in. Returns undefined when it says neither. */
export function parseIsLoginParam(value: unknown): boolean | undefined {
  if (([true, 'true', 1, '1'] as unknown[]).includes(value)) return true
  return ([false, 'false', 0, '0'] as unknown[]).includes(value) ? false : undefined
}

export const isUserLoggedInLocally = () => getMemberId() !== ''

export { isLoanHomeNetworkError } from '../shared/failures'

/** Where the user came from, for analytics. The first reads it from a notice, the second from the route. */
export const homeSourceFromNotify = (payload: unknown) =>
  ok_str(payload, 'Home_Source') || ok_str(payload, 'data.Home_Source')
export const resolveHomeSource = (route: { params?: object } | undefined) => ok_str(route, 'params.Home_Source')

export const isCashOrInstallment = ({ accountType }: LoanHomeProduct) =>
  accountType === ACCOUNT_TYPE.CASH_LOAN || accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN

const PERSONAL_LOANS: unknown[] = [
  LOAN_PRODUCT.CASH_LOAN,
  LOAN_PRODUCT.CASH_INSTANT_LOAN,
  LOAN_PRODUCT.INSTALLMENT_LOAN,
]

export const isPersonalLoanProduct = (product: LoanHomeProduct) =>
  isCashOrInstallment(product) || PERSONAL_LOANS.includes(product.loanProduct)

/** Identifies a personal loan, so that each is reported as shown only once. */
export const personalLoanShowKey = ({ loanProduct, accountType, productSubId }: LoanHomeProduct) =>
  [loanProduct, accountType, productSubId].join('|')

/** The data of a reply. Some services of the partner bank wrap their `data` twice. */
export function innerData<T>(reply: { data?: T | null }): Partial<T> {
  const inner = (reply.data as { data?: T } | null | undefined)?.data
  return inner ?? reply.data ?? (reply as Partial<T>)
}
