import { numbersIn, pageRequest } from 'app/request'
import type {
  CROSS_BORDER_ACCOUNT_TYPE,
  CROSS_BORDER_COMPARE_RESULT,
  CROSS_BORDER_CREATE_STATUS,
  CROSS_BORDER_INPUT_TYPE,
  CROSS_BORDER_ITEM_FUNCTION_TYPE,
} from './constants'

/*
 * Amounts are in minor units: kobo for the sender, pesewas for the recipient. A list of rows may arrive as a single
 * record: read it with `normalizeCrossBorderItemList`.
 */

/** A row of a quote or an order. */
export interface OrderItem {
  contentKey?: string
  contentValue?: string
  /** Used if `contentValue` is empty. */
  descValue?: string
  /** The address of a small picture before the value. */
  leftValuePic?: string
  functionType?: CROSS_BORDER_ITEM_FUNCTION_TYPE
}
export type OrderItems = OrderItem[] | OrderItem

export interface Quote {
  targetCountry?: string
  sourceCountry?: string
  /** How many cedis one naira buys. */
  rateQuery?: number | string
  /** The fee as a fraction of the converted amount. */
  feeRate?: number | string
  /** Only set once an amount has been quoted. */
  targetAmount?: number
  sourceAmount?: number
  feeAmount?: number
  items?: OrderItems
  /** The member has to add a BVN first. */
  needBvnValidation?: boolean
  remarkList?: unknown
  /** The minimum and maximum that a member can pay; no limit if missing. */
  // UNCONFIRMED(back-end): `minSourceAmount` and `maxSourceAmount`.
  minSourceAmount?: number | string
  maxSourceAmount?: number | string
}

export interface Bank {
  bankCode?: string
  bankName?: string
  bankPic?: string
}

/** The name is empty if nobody has the account. */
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

/** The current order of the back-end, and whether it can be paid like this. */
interface RateComparison extends Order {
  compareResult?: CROSS_BORDER_COMPARE_RESULT
  /** The amount to charge. */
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

/** Amounts and codes may arrive as texts. */
const withNumbers = numbersIn(field => /(Amount|Status|Result|functionType)$/.test(field))

const post = <Data>(url: string, data: object) => pageRequest<Data>({ url, method: 'post', data }).then(withNumbers)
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

/** Checks whether an order can still be paid at its rate. */
export const compareCrossBorderRate = (body: {
  orderId: string
  isBlackBox: true
  inputType?: CROSS_BORDER_INPUT_TYPE
}) => post<RateComparison>('/api/transfer-product/cross-border/compareRate', body)

export const queryCrossBorderBankList = () => get<Bank[] | Bank>('/api/transfer-product/cross-border/bankList')

/** The member's default bank account for transfers. */
// UNCONFIRMED(back-end): the fields of both default recipients. Now they are those of an order's recipient.
export const queryCrossBorderBankDefault = () => get<BankRecipient>('/api/transfer-product/cross-border/bankDefault')

export const queryCrossBorderWalletDefault = () =>
  get<WalletRecipient>('/api/transfer-product/cross-border/walletDefault')

/** Returns the account's holder. */
export const validateCrossBorderBankAccount = (body: Bank & { bankAccount: string }) =>
  post<AccountHolder>('/api/transfer-product/cross-border/bankValidate', body)

export const validateCrossBorderWalletAccount = (body: { walletPhone: string }) =>
  post<AccountHolder>('/api/transfer-product/cross-border/walletValidate', body)

/** The status of a payment. Polled in the background, so a refusal shows no toast. */
export const queryPayRlt = (data: PaymentQuery) =>
  pageRequest<PaymentState>({ url: '/api/cashier/pay/queryPayRlt', method: 'post', data, hideErrorToast: true })

/** The codes that limit the host's transaction history to these types. */
export const queryTransHistoryFilterCodes = (body: { transType: string[] }) =>
  post<object>('/api/bill/v2/globals/conditions/get/code', body)
