import { savingsRequest } from 'app/components/savings/service'

// Amounts are minor units. The request layer reports the refusal of a GET request, the caller that of a POST.
const get = <T>(url: string) => savingsRequest<T>({ url, method: 'get' })
const post = <T>(url: string, data: object, hideErrorToast = true) =>
  savingsRequest<T>({ url, method: 'post', data, hideErrorToast })

export interface WisegainAccount {
  holdingAmount?: number
  availableAmount?: number
  isNewCustomer?: boolean
  /** 1 when a recurring plan exists. */
  autoInvestmentOpen?: number
  // UNCONFIRMED(back-end): these three fields.
  yesterdayIncome?: number
  totalIncome?: number
  highLevelCustomerText?: string
}

export const tilloraPlusAccountInfo = () =>
  get<WisegainAccount>('/api/finance-fund-product/v1/smart/saving/accountInfo')

export interface WisegainProduct {
  /** A fraction. */
  yearReturnRate?: number
  tagInfoList?: { tag?: string; color?: string }[]
}

export const productInfo = () => get<WisegainProduct>('/api/finance-fund-product/v1/smart/saving/productInfo')

export interface BeforePurchase {
  minPurchaseAmount?: number
  maxPurchaseAmount?: number
  defaultDepositAmount?: number
  /** The quick amounts. */
  cashLevel?: number[]
  balanceAmount?: number
  tilloraAmount?: number
  /** 1 for a premium member. */
  premiumSign?: number
  processFeeDesc?: string
  // UNCONFIRMED(back-end): that this rate and the next are fractions, as those of funds are: 0.005 reads "0.5%".
  purchaseFeeRate?: number
  underlinedPurchaseFeeRate?: number
}

/** `type` 1 is for the home of a new customer, 2 for the save page. */
export const getBeforePurchaseOrder = (type: number) =>
  get<BeforePurchase>(`/api/finance-fund-product/v1/smartSavingOrder/getBeforePurchaseOrder?type=${type}`)

export const getBeforePurchaseOrderOld = () =>
  get<BeforePurchase>('/api/finance-fund-product/v1/smartSavingOrder/getBeforePurchaseOrder')

export const purchaseTrialCal = (body: { amount: number }) =>
  post<{ totalAmount?: number; feeAmount?: number; underlinedFeeAmount?: number }>(
    '/api/finance-fund-product/v1/smartSavingOrder/purchaseTrialCal',
    body,
  )

export const incomeTrialCal = (body: { amount: number }) =>
  post<{ dayIncomeAmount?: number; monthIncomeAmount?: number; yearIncomeAmount?: number }>(
    '/api/finance-fund-product/v1/smartSavingOrder/incomeTrialCal',
    body,
  )

export const getProcessFeeDescByAmount = (body: { amount: number }) =>
  post<{ describeText?: string }>('/api/finance-fund-product/v1/smartSavingOrder/getProcessFeeDesc', body, false)

/** The reason why an order or a plan is not possible; none if `code` is missing. */
export interface PreCheck {
  code?: string
  title?: string
  content?: string
  upgrade?: unknown
}

export const checkPreOrder = (body: object) =>
  post<PreCheck>('/api/finance-fund-product/v1/smartSavingOrder/checkPreOrder', body)

export const createPurchaseOrder = (body: object) =>
  post<{ orderId?: string }>('/api/finance-fund-product/v1/smartSavingOrder/createPurchaseOrder', body)

export interface WisegainOrder {
  /** 1 successful, 2 failed, 3 processing. */
  status?: number
  paymentAmount?: number
  completionTime?: string | number
  failReason?: string
  isFastMode?: boolean
  transType?: string
}

export const purchaseDetail = (orderId: string) =>
  get<WisegainOrder>(`/api/finance-fund-product/v1/smartSavingOrder/purchaseDetail?orderId=${orderId}`)

export const getBeforeWithdrawOrder = () =>
  get<{ fastModeMaxAmount?: number; standardMaxAmount?: number; unlimitedMaxAmount?: number }>(
    '/api/finance-fund-product/v1/smartSavingOrder/getBeforeWithdrawOrder',
  )

export const getAllPayeeAccount = () =>
  get<{ accountType?: number; accountName?: string }[]>('/api/finance-fund-product/v1/smart/saving/allPayeeAccount')

/** Only this request uses this spelling for the account's key. */
export const checkRedeemAmountLimit = (body: { redeemAmount: number; receiveAccountTyp?: number; isBlackBox: true }) =>
  post('/api/finance-fund-product/v1/smartSavingOrder/checkRedeemAmountLimit', body)

export const createTillPlusRedeemOrder = (body: {
  redeemAmount: number
  receiveAccountType?: number
  isFastMode: boolean
  isBlackBox: true
}) => post<{ orderId?: string }>('/api/finance-fund-product/v1/smartSavingOrder/createRedeemOrder', body)

export const redeemDetail = (orderId: string) =>
  get<WisegainOrder>(`/api/finance-fund-product/v1/smartSavingOrder/redeemDetail?orderId=${orderId}`)

export interface RecurringPlan {
  autoSaveTaskId?: string | number
  autoSaveAmount?: number
  /** 1 daily, 2 weekly, 3 monthly. */
  savingFrequencyType?: number
  /** The weekday from "1", Monday, or the day of the month. */
  savingFrequencyDate?: string | number
  nextPurchaseDate?: string | number
}

export interface RecurringPlanChange extends Omit<RecurringPlan, 'nextPurchaseDate'> {
  /** 2 cancels the plan. */
  operateType?: number
  /** 1 makes the first saving at once. */
  saveNow?: 1 | null
  isBlackBox: true
}

export const checkPreAuto = (body: RecurringPlanChange) =>
  post<PreCheck>('/api/finance-fund-product/v1/smart/saving/autoInvestment/checkPreAuto', body)

/** `status` 0 needs the risk page, 2 is a refusal because of risk. For any other value the plan has been created. */
export const createAutoInvestment = (body: RecurringPlanChange) =>
  post<{ status?: number }>('/api/finance-fund-product/v1/smart/saving/autoInvestment/createAutoInvestment', body)

export const updateAutoInvestment = (body: RecurringPlanChange) =>
  post('/api/finance-fund-product/v1/smart/saving/autoInvestment/updateAutoInvestment', body)

export const myAutoInvestmentList = (body: { pageNum: number; pageSize: number }) =>
  post<RecurringPlan[]>('/api/finance-fund-product/v1/smart/saving/autoInvestment/myAutoInvestmentList', body)

export interface WisegainEntry {
  transactionName?: string
  transType?: string
  subTransType?: string
  transactionStatus?: number
  /** 1 means money in. */
  transactionDirection?: number
  amount?: number
  units?: number
  gmtCreated?: number
  orgOrderNo?: string
  itemType?: number
}

export const queryTilloraPlusList = (body: {
  pageNum: number
  pageSize: number
  transType: string
  transactionStatus: string
  endTime: number
}) =>
  post<{ list?: WisegainEntry[]; totalPage?: number; curPage?: number }>(
    '/api/finance-account-core/v1/smartSaving/TransactionHistory/queryList',
    body,
  )

// UNCONFIRMED(back-end): this path and its reply.
/** Newest first. Incomes are in minor units. */
export const queryDailyIncomeList = () =>
  savingsRequest<{ date?: string; dailyIncome?: number }[]>({
    url: '/api/finance-fund-product/v1/smart/saving/dailyIncomeList',
    method: 'get',
    hideErrorToast: true,
  })
