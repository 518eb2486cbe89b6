import serviceInstance, { pageRequest } from 'app/request'
import { loanRequest, type Manner, QUIET } from '../bank/request'

/** The endpoints of VeltoPay, the credit line of the member's card. Amounts are minor units, times ms. */

const get = <T>(url: string, params?: object) => loanRequest<T>({ url, method: 'get', params, alwaysSettles: true })
const post = <T>(url: string, data: object) => loanRequest<T>({ url, method: 'post', data, alwaysSettles: true })

export interface CardBill {
  id?: number | string
  /** The billing cycle. */
  beginTimeStamp?: number
  endTimeStamp?: number
  repaymentDateStamp?: number
  /** A `KovaloCardBillDebtStatus`; the back-end spells it so. */
  stauts?: number
  /** A `KovaloCardBillIssueStatus`. */
  billStatus?: number
  outstandingAmount?: number
  unpaidPrincipal?: number
  unpaidServiceFee?: number
  unpaidInterest?: number
  unpaidPenalty?: number
}

type BillOnCard = CardBill & { cardNo?: string }

export interface FeeRatio {
  /** A `FEE_TYPE`. */
  feeType?: number
  /** As a fraction. */
  interestRate?: number
}

export interface CardMainPage {
  cardInfo?: {
    cardNo?: string
    availableBalance?: number
    creditQuota?: number
    accountStatus?: number
    accountPrompt?: string
  }
  feeRatioInfo?: { feeRatioList?: FeeRatio[] }
  arrearsDetail?: {
    unpaidAmount?: number
    /** The bill of the running cycle. */
    currentBillInfo?: CardBill
    billedTotalArrears?: { unpaidBillList?: CardBill[] }
  }
  applyStatus?: number
  /** Above 0: the days before the member may apply again. */
  remainingDate?: number
}

export const queryKovaloCardMainPage = (manner?: Manner) =>
  loanRequest<CardMainPage>({
    url: '/api/velto-service/kovalo-card/query/main-page',
    method: 'get',
    alwaysSettles: true,
    ...manner,
  })

/** The bills on which the member owes; undefined if the main page cannot be read. */
export async function queryUnpaidBills(): Promise<BillOnCard[] | undefined> {
  const main = await queryKovaloCardMainPage(QUIET).catch(() => undefined)
  if (!main?.data) return
  const { cardInfo, arrearsDetail: { currentBillInfo, billedTotalArrears } = {} } = main.data
  return [currentBillInfo, ...(billedTotalArrears?.unpaidBillList ?? [])].flatMap(bill =>
    bill ? { ...bill, cardNo: cardInfo?.cardNo } : [],
  )
}

interface CardHomeOther {
  /** Only when this is false can the member ask for a higher limit. */
  hasContactH5?: boolean
  creditLimitAmount?: number
  /** `interestRate` is the daily rate, as a fraction. */
  cardCreditDTO?: { interestRate?: number }
}

/** The debit-card home reads more of this record, and names its own type. */
export const getQBCardHomeInfo = <Data = CardHomeOther>() =>
  pageRequest<Data>({ url: '/api/finance-qrc-product/qbCard/getQbCardHomeInfoOther' })

/** Records from which screen the member opens the credit line. */
export const saveOpenVeltoSource = (data: { source: number }) =>
  serviceInstance({ url: '/api/finance-qrc-product/qbCard/saveOpenVeltoSource', method: 'post', data })

export const creditUserSign = (data: object) =>
  pageRequest({ url: '/api/loan/api/20250219/creditUserSign', method: 'post', data })

// Bills and their orders

export interface Paging {
  pageNum: number
  pageSize: number
}

export interface Page<Row> {
  list?: Row[]
  total?: number
}

// UNCONFIRMED(back-end): what `queryUsedBills` and `queryBillById` send and get; `total` and `orderId` of the orders.
export const queryUsedBills = (data: object = {}) =>
  post<{ list?: CardBill[] }>('/api/velto-service/kovalo-card/query/used/bills', data)

export const queryBillById = (query: { billId: number | string }) =>
  get<BillOnCard>('/api/cfront/yacard/querBillById', query)

/** A purchase that was paid from the limit. */
export interface CardOrder {
  orderId?: string
  orderDesc?: string
  /** The principal. */
  amount?: number
  interest?: number
  serviceFee?: number
  gmtCreated?: number
  orderStatus?: number
}

export const queryBusinessOrders = (data: Paging & { cardNo?: string; billId: number | string }) =>
  post<Page<CardOrder>>('/api/velto-service/kovalo-card/query/business/orders', data)

export const queryOrderDetail = (query: { orderId: string }) =>
  get<CardOrder & { totalAmount?: number }>('/api/velto-service/kovalo-card/query/business/order/detail', query)

// Repaying

interface CardOutstandingInfo {
  unpaidAmount?: number
  loanNo?: string
  cardNo?: string
  /** In the order in which a payment reaches them. UNCONFIRMED(back-end): this field. */
  unpaidBillList?: CardBill[]
}

/** Bill 0 means all bills. */
export const queryOutstandingInfo = (data: { cardNo: string; billId?: number | string; billedFlag?: boolean }) =>
  post<CardOutstandingInfo>('/api/velto-service/kovalo-card/query/outstanding/info', data)

export interface RepayOrderRequest {
  amount: number
  cardNo?: string
  billId: number | string
  operateType: 2
  loanProduct: string
  transType: 'g7'
  billedFlag?: boolean
  /** JSON text of `orderNo` and `repayAllFlag`. */
  extensionInfo: string
}

export const createVeltoOrder = (data: RepayOrderRequest) =>
  post<{ orderId?: string }>('/api/cfront/yacard/v2/createOrder', data)

interface CardRepayment {
  payId?: string
  amount?: number
  createTime?: number
  bizDesc?: string
}

export const queryRepaymentRecords = (data: Paging & { billId?: number | string }) =>
  post<Page<CardRepayment>>('/api/velto-service/kovalo-card/query/repayment/records', data)

interface CardRepaymentDetail {
  repaymentAmount?: number
  principal?: number
  interest?: number
  serviceFee?: number
  penalty?: number
  /** The kind of repayment; here the back-end spells it so. */
  bizDec?: string
  repayTime?: number
}

export const queryRepaymentDetail = (query: { payId: string }) =>
  get<CardRepaymentDetail>('/api/velto-service/kovalo-card/query/repayment/order/detail', query)
