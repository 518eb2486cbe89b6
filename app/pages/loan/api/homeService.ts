import { type Done, loanRequest, type Manner, QUIET } from '../bank/request'
import type { AdvertisementIds, LoanHomeProduct, LoanNotice, OutstandingInfo } from '../shared/homeModel'

/** The endpoints of the loan homes. If one shows no toast, its caller reports the refusal. */

// UNCONFIRMED(back-end): all paths of this file but that of `queryKovaloCardRaisedQuota`.

/** UNCONFIRMED(back-end): the name of `outstandingContentInfo`. */
export interface QueryDataInfo extends AdvertisementIds {
  productContentInfo?: LoanHomeProduct[]
  outstandingContentInfo?: OutstandingInfo
  notifyInfo?: LoanNotice
}

export const queryLoanHomeData = (manner?: Manner) =>
  loanRequest<QueryDataInfo>({
    url: '/api/velto-service/mainLoan/queryLoanHomeData',
    method: 'get',
    alwaysSettles: true,
    ...manner,
  })

/** Returns a JSON text for each scene. */
export const queryAppMainConfig = (data: { scenes: string[] }) =>
  loanRequest<Record<string, string>>({
    url: '/api/velto-service/mainLoan/queryAppMainConfig',
    method: 'post',
    data,
    ...QUIET,
  })

interface WithdrawPreCheckRequest {
  loanProduct: string
  queryFirstLoan: boolean
  loanSource: number
  protocolType?: number
  /** In minor units. */
  loanAmount?: number
  productSubId?: number
}

/** A debt that prevents a new loan, with the texts of the alert about it and the page that repays it. */
export interface BlockingOutstanding extends OutstandingInfo {
  dialogTitle?: string
  dialogMessage?: string
  dialogSubTitle?: string
  /** In ms. */
  repaymentDate?: number | string
  iosLink?: string
  androidLink?: string
  jumpPath?: string
  jumpParams?: string
}

export interface WithdrawPreCheck {
  loanPreCheck?: {
    needRoute?: boolean
    accountType?: number
    cardNo?: string
    /** `signType` 0 is the cash loan's signature, 1 the installment loan's. `signStatus` 1 means that it is missing. */
    signList?: { signType?: number; signStatus?: number }[]
  }
  canCredit?: { can?: boolean; msg?: string; outstandingContentInfo?: BlockingOutstanding }
}

export const queryWithdrawPreCheckV1 = (data: WithdrawPreCheckRequest) =>
  loanRequest<WithdrawPreCheck>({
    url: '/api/velto-service/api/231215/queryWithdrawPreCheckV1',
    method: 'post',
    data,
    ...QUIET,
  })

/** Records that the member accepts a protocol. */
export const signProtocol = (data: { protocolType: number }) =>
  loanRequest<Done>({
    url: '/api/velto-service/mainLoan/signProtocol',
    method: 'post',
    data,
    alwaysSettles: true,
  })

export interface LoanProductSub {
  productSubId?: number
  productSubID?: number
  /** Amounts in minor units. */
  availableBalance?: number
  amount?: number
  creditQuota?: number
  /** An example: a loan, and its interest for one day. */
  exampleAmount?: number
  exampleLoanDailyAmount?: number
}

/** The loan whose bill is to be repaid next. */
interface CurrentRepaymentDetail {
  loanNo?: string
  /** In ms. */
  repaymentDate?: number
  cashRepaymentInfo?: { billId?: number | string; outstandingAmount?: number; currentCleared?: boolean }
}

export interface CashLoanData {
  currentCashLoanBill?: { loanNo?: string; billId?: number | string }
  productSubs?: LoanProductSub[]
  /** `interestRatio` is the daily rate, as a fraction. */
  creditCard?: { interestRatio?: number }
  tempQuota?: number
  tempQuotaExpirationDate?: number | string
  [field: string]: unknown
}

export const queryCashLoanData = <Data = CashLoanData>(data: object = {}, manner?: Manner) =>
  loanRequest<Data>({ url: '/api/velto-service/mainLoan/queryCashLoanData', method: 'post', data, ...manner })

export interface InstallmentLoanData extends CashLoanData {
  currentRepaymentDetail?: CurrentRepaymentDetail
  /** For `parseMultiLoanInfo`. */
  multiLoanInfo?: unknown
  installmentLoanCardInfo?: { availableBalance?: number; ifJointDebit?: boolean | number | string }
  loanConfig?: {
    /** The daily rate, as a fraction. */
    loanRatio?: number
    maxLoanDays?: number
    /** `termSpanUnit` is "D" for days, otherwise months. */
    riskLevelResp?: { term?: number; termSpan?: number; termSpanUnit?: string }
    ifJointDebit?: boolean | number | string
  }
  ifJointDebit?: boolean | number | string
}

export const queryInstallmentLoanData = <Data = InstallmentLoanData>(data: object = {}, manner?: Manner) =>
  loanRequest<Data>({
    url: '/api/velto-service/mainLoan/queryInstallmentLoanData',
    method: 'post',
    data,
    ...manner,
  })

interface CommonOutstanding {
  cardNo?: string
  currentRepaymentDetail?: CurrentRepaymentDetail
  currentLoanCardInfo?: { billId?: number | string }
}

/** The debt on a product; "KBL" is the business loan. */
export const queryCommonOutstanding = <Data = CommonOutstanding>(data: { productId: string }, manner?: Manner) =>
  loanRequest<Data>({
    url: '/api/velto-service/mainLoan/queryCommonOutstanding',
    method: 'post',
    data,
    alwaysSettles: true,
    ...manner,
  })

/** The offers after a loan. Amounts are minor units. */
export interface BorrowAgainData {
  borrowAgainAble?: boolean
  availableOpenInstallmentLoan?: boolean
  canBorrowAccountType?: number
  loanConfig?: {
    availableAmount?: number
    maxLoanDays?: number
    /** The daily rate, as a fraction. */
    loanRatio?: number
    loanProduct?: string
    productSubId?: number
    riskLevelResp?: { term?: number }
  }
  creditCard?: { productSubId?: number }
}

export const queryCanBorrowAgain = (data: { currentLoanAccountType?: number }) =>
  loanRequest<BorrowAgainData>({
    url: '/api/velto-service/mainLoan/queryCanBorrowAgain',
    method: 'post',
    data,
    ...QUIET,
  })

/** The best coupon for the given kinds of payment. */
export const getPriority = (data: { deductionExpenseList: number[]; transTypes: string[] }) =>
  loanRequest<{ nominaValue?: number; transType?: string }>({
    url: '/api/velto-service/mainLoan/coupon/getPriority',
    method: 'post',
    data,
  })

export const queryUnfreezePopupData = () =>
  loanRequest<{ iosLink?: string; androidLink?: string; jumpType?: string }>({
    url: '/api/velto-service/mainLoan/queryUnfreezePopup',
    method: 'get',
  })

/** The product that the member can borrow from. */
export const queryBorrowLoanProduct = () =>
  loanRequest<string | { loanProduct?: string }>({
    url: '/api/velto-service/mainLoan/queryBorrowLoanProduct',
    method: 'get',
  })

export const queryKovaloCardRaisedQuota = (data: object = {}) =>
  loanRequest<{ creditQuota?: number }>({
    url: '/api/loan/api/v1/yaCard/queryKovaloCardRaisedQuota',
    method: 'post',
    data,
    hideErrorToast: true,
  })
