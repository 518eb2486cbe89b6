import { ACCOUNT_TYPE } from 'app/constants'
import { fromJson, is_obj, is_str } from 'app/utils'
import { loanProductToAccountType } from '../shared/products'

/**
 * Finds the account of a repayment. The host and the back-end may name it in many places, and none of them is certain.
 */

const DEEPEST = 8

const readAccountType = (raw: unknown) => Number(raw) || undefined

const accountTypeOf = (record: unknown) =>
  is_obj(record)
    ? (readAccountType(record.accountType) ??
      (is_str(record.loanProduct) ? loanProductToAccountType(record.loanProduct) : undefined))
    : undefined

/** The checkout's record may be JSON text, even encoded twice. */
export const accountTypeFromCashierExtendInfo = (info: unknown) => accountTypeOf(fromJson(fromJson(info)))

/** Looks for the checkout's record at any depth. */
export function accountTypeFromRouteOrderData(value: unknown, depth = 0): number | undefined {
  if (depth > DEEPEST) return undefined
  if (is_str(value)) {
    return /^\s*[{[]/.test(value) ? accountTypeFromRouteOrderData(fromJson(value), depth + 1) : undefined
  }
  if (typeof value !== 'object' || !value) return undefined
  const { cashierExtendInfo, ...members } = value as Record<string, unknown>
  let found = accountTypeFromCashierExtendInfo(cashierExtendInfo)
  for (const member of Object.values(members)) found ??= accountTypeFromRouteOrderData(member, depth + 1)
  return found
}

export const resolveRepaymentAccountType = ({
  orderData,
  routeParams,
}: {
  orderData?: { accountType?: unknown; cashierExtendInfo?: unknown }
  routeParams?: object
}): number | undefined =>
  accountTypeFromRouteOrderData(routeParams) ??
  accountTypeFromCashierExtendInfo(orderData?.cashierExtendInfo) ??
  readAccountType(orderData?.accountType) ??
  accountTypeOf(routeParams)

/** For colours and texts. */
export const toUiAccountType = (accountType: number | undefined): number => accountType ?? ACCOUNT_TYPE.CASH_LOAN
