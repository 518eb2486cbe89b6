import { pageRequest } from 'app/request'
import type {
  CROSS_BORDER_ACCOUNT_TYPE,
  CROSS_BORDER_COMPARE_RESULT,
  CROSS_BORDER_CREATE_STATUS,
  CROSS_BORDER_INPUT_TYPE,
  CROSS_BORDER_ITEM_FUNCTION_TYPE,
} from './constants'

/*
 * Amounts are in minor units: kobo on the paying side, pesewas on the receiving one. Lists of rows may come as a single
 * record: `normalizeCrossBorderItemList` reads them.
 */

/** A row of a quote or an order. */
export interface OrderItem {
  contentKey?: string
  contentValue?: string
  /** The value when `contentValue` is empty. */
  descValue?: string
  /** The address of a small picture before the value. */
  leftValuePic?: string
  functionType?: CROSS_BORDER_ITEM_FUNCTION_TYPE
}
export type OrderItems = OrderItem[] | OrderItem

export interface Quote {
  targetCountry?: string
  sourceCountry?: string
  /** What one naira buys, in cedis. */
  rateQuery?: number | string
  /** The fee as a fraction of what is converted. */
  feeRate?: number | string
  /** The amounts are there once one has been quoted. */
  targetAmount?: number
  sourceAmount?: number
  feeAmount?: number
  items?: OrderItems
  /** The member has to add a BVN first. */
  needBvnValidation?: boolean
  remarkList?: unknown
  /** The least and the most that a member can pay; without them there is no limit. */
  // UNCONFIRMED(back-end): `minSourceAmount` and `maxSourceAmount`.
  minSourceAmount?: number | string
  maxSourceAmount?: number | string
}

export interface Bank {
  bankCode?: string
  bankName?: string
  bankPic?: string
}

/** The name is empty when nobody has the account. */
export interface AccountHolder {
  accountName?: string
  accountType?: number
}

export interface BankRecipient extends Bank, AccountHolder {
  bankAccount?: string
}

export interface WalletRecipient extends AccountHolder {
  walletPhone?: string
}

export interface Order {
  orderId?: string
  targetAmount?: number
  sourceAmount?: number
  targetCurrencySymbol?: string
  sourceCurrencySymbol?: string
  firstItems?: OrderItems
  secondItems?: OrderItems
  accountType?: number
}

export interface NewOrder {
  targetCountry: string
  sourceCountry: string
  targetAmount: number
  sourceAmount: number
  accountType: CROSS_BORDER_ACCOUNT_TYPE | number
  remark?: string
  inputType: CROSS_BORDER_INPUT_TYPE
  rateQuery?: number | string
  bankInfo?: BankRecipient
  walletInfo?: WalletRecipient
}

/** The order as the back-end now holds it, and whether it can be paid so. */
interface RateComparison extends Order {
  compareResult?: CROSS_BORDER_COMPARE_RESULT
  /** What to charge. */
  sourceOrderAmount?: number
  payeeAccountType?: string | number
}

interface PaymentQuery {
  endFlag: boolean
  orderNo: string
  payId: string
  queryMaxSec: number
  transType: string
  verifyMethod: number
}

export interface PaymentState {
  payStatus?: string | number
  orderStatus?: string | number
  status?: string | number
  tips?: string
  failReason?: string
  orderNo?: string
  transType?: string
  payId?: string
  payOrderId?: string
}

const post = <Data>(url: string, data: object) => pageRequest<Data>({ url, method: 'post', data })
const get = <Data>(url: string) => pageRequest<Data>({ url })

export const queryCrossBorderRate = (body: {
  targetCountry: string
  sourceCountry: string
  inputType: CROSS_BORDER_INPUT_TYPE
}) => post<Quote>('/api/transfer-product/cross-border/queryRate', body)

export const createCrossBorderOrder = (order: NewOrder) =>
  post<Order & { createStatus?: CROSS_BORDER_CREATE_STATUS }>('/api/transfer-product/cross-border/createOrder', {
    ...order,
    isBlackBox: true,
  })

/** Asks whether an order can still be paid at its rate. */
export const compareCrossBorderRate = (body: {
  orderId: string
  isBlackBox: true
  inputType?: CROSS_BORDER_INPUT_TYPE
}) => post<RateComparison>('/api/transfer-product/cross-border/compareRate', body)

export const queryCrossBorderBankList = () => get<Bank[] | Bank>('/api/transfer-product/cross-border/bankList')

/** The bank account that the member sends to by default. */
export const queryCrossBorderBankDefault = () => get<BankRecipient>('/api/transfer-product/cross-border/bankDefault')

export const queryCrossBorderWalletDefault = () =>
  get<WalletRecipient>('/api/transfer-product/cross-border/walletDefault')

/** Gives the account's holder. */
export const validateCrossBorderBankAccount = (body: Bank & { bankAccount: string }) =>
  post<AccountHolder>('/api/transfer-product/cross-border/bankValidate', body)

export const validateCrossBorderWalletAccount = (body: { walletPhone: string }) =>
  post<AccountHolder>('/api/transfer-product/cross-border/walletValidate', body)

/** How a payment stands; asked in the background, so a refusal is not shown. */
export const queryPayRlt = (data: PaymentQuery) =>
  pageRequest<PaymentState>({ url: '/api/cashier/pay/queryPayRlt', method: 'post', data, hideErrorToast: true })

/** What the host's transaction history needs to show these types alone. */
export const queryTransHistoryFilterCodes = (body: { transType: string[] }) =>
  post<object>('/api/bill/v2/globals/conditions/get/code', body)
