import { getTilloraNewcomer, savingsRequest } from 'app/components/savings/service'
import { dataOf, failureOf, isVerdict } from 'app/request'
import type { OperateType, PayoutOptionType, SavingPlanType } from './constants'

// Amounts are minor units.

/** Times in ms. A 0 matches all values, and a time of -1 is no limit. */
export interface HistoryQuery {
  transactionStatus: number
  transactionType: number
  transactionDirection?: number
  pageSize?: number
  startTime: number
  endTime: number
}

/** The latest entries of all kinds. */
export const LATEST = { transactionStatus: 0, transactionType: 0, transactionDirection: 0, startTime: -1, endTime: -1 }

export interface Transaction {
  payId?: string
  transactionName?: string
  gmtCreated?: number | string
  amount?: number
  /** 1 in, 2 out. */
  transactionDirection?: number
  /** A `TransactionStatusType`. */
  transactionStatus?: number
  /** If false, it has no detail page. */
  isJump?: boolean
  orgOrderNo?: string
  orgTransactionType?: string
}

/** A refusal shows a toast by default. */
export const queryTransactions = (data: HistoryQuery, options?: { hideErrorToast: boolean }) =>
  savingsRequest<{ list?: Transaction[] }>({
    url: '/api/finance-account-core/v1/spendSave/transactionHistory/queryList',
    method: 'post',
    data,
    ...options,
  })

export interface Totals {
  totalMoneyIn?: number
  totalMoneyOut?: number
}

export const queryAmountSummary = (data: HistoryQuery) =>
  savingsRequest<Totals>({
    url: '/api/finance-account-core/v1/spendSave/transactionHistory/queryStat',
    method: 'post',
    data,
  })

export interface AccountState {
  stateName?: string
  stateCode?: string
}

// UNCONFIRMED(back-end): all fields but `isOpen` and the state.
export interface AccountInfo extends AccountState {
  /** False if the account has never been opened. */
  isOpen?: boolean
  cid?: string
  balance?: number
  totalSaved?: number
  totalInterest?: number
  yesterdayInterest?: number
  interestSwitchStatus?: number
  /** The limits of one withdrawal. */
  buyMinLimit?: number
  buyMaxLimit?: number
}

export const queryAccountInfo = () =>
  savingsRequest<AccountInfo>({
    url: '/api/finance-account-core/v1/spendSave/account/getAccountForSpendSave',
    hideErrorToast: true,
  })

// UNCONFIRMED(back-end): its field.
export interface RateConfig {
  /** A fraction. */
  annualRate?: number
}

export const queryAllRateConfig = () =>
  savingsRequest<RateConfig>({ url: '/api/finance-saving-product/v1/spendSave/product/getAllRateConfig' })

export interface SwitchConfig {
  /** 1 is on, any other value off. */
  configSwitch?: number
  savingPlanType?: SavingPlanType
  fixedAmount?: number
  /** Whole per cent. */
  percent?: number | string
  /** The funding source: 1 the Kovalo balance, 2 Tillora, 3 both. */
  payerAccountType?: number
}

export const querySpendSaveConfig = () =>
  savingsRequest<SwitchConfig>({ url: '/api/finance-saving-product/v1/spendSave/config/get', hideErrorToast: true })

export interface SpendSave {
  account: AccountInfo
  config: SwitchConfig
}

/** Resolves with both account and plan, or rejects. The page reports a refusal with its own text. */
export async function querySpendSave(): Promise<SpendSave> {
  const [account, config] = await Promise.allSettled([queryAccountInfo(), querySpendSaveConfig()])
  if (account.status === 'rejected') throw refused(account.reason, 'Account error, please try again.')
  if (config.status === 'rejected') throw refused(config.reason, 'Spend save error, please try again.')
  return { account: dataOf(account.value), config: config.value.data ?? {} }
}

const refused = (error: unknown, respMsg: string) => (isVerdict(error) ? { ...failureOf(error), respMsg } : error)

/** One of `fixedAmount` and `percent` is 0: the one that the plan does not use. */
export interface Plan {
  savingPlanType: SavingPlanType
  fixedAmount: number
  percent: number
}

export interface PlanChange extends Plan {
  operateType: OperateType
  /** Only sent when the plan is switched on. */
  payerAccountType?: number
}

/** Sends every change of the plan. If the reply has `isNeedVerify`, the host's risk page has to complete it. */
export const isNeedVerify = (data: PlanChange & { isBlackBox: true }) =>
  savingsRequest<{ isNeedVerify?: boolean }>({
    url: '/api/finance-saving-product/v1/spendSave/config/isNeedVerify',
    method: 'post',
    data,
    hideErrorToast: true,
  })

// UNCONFIRMED(back-end): all fields. For the status see `useOrderStatus`.
export interface Order {
  orderNo?: string
  transactionName?: string
  amount?: number
  payerAccountName?: string
  payeeAccountName?: string
  /** Only for a deposit: the payment that caused it. */
  spendAmount?: number
  createTime?: number
  completeTime?: number
  failReason?: string
  rewardTips?: string
}

type OrderQuery = { orderNo: string }

export const WITHDRAW_ORDER_PATH = '/api/finance-saving-product/v1/spendSave/order/withdrawalOrderDetails'

export const queryWithdrawOrderDetial = (params: OrderQuery) =>
  savingsRequest<Order>({ url: WITHDRAW_ORDER_PATH, params })

export const queryDepositOrderDetial = (params: OrderQuery) =>
  savingsRequest<Order>({ url: '/api/finance-saving-product/v1/spendSave/order/depositOrderDetails', params })

export const queryInterestOrderDetial = (params: OrderQuery) =>
  savingsRequest<Order>({ url: '/api/finance-account-core/v1/spendSave/transactionHistory/detail', params })

export interface Withdrawal {
  principal: number
  isBlackBox: true
  fromType: number
  payoutOptionType: PayoutOptionType
}

export const createWithdrawalOrder = (data: Withdrawal) =>
  savingsRequest<{ orderId?: string }>({
    url: '/api/finance-saving-product/v1/spendSave/order/createWithdrawalOrder',
    method: 'post',
    data,
  })

/** The interest that an amount would have earned, for several periods. */
export const trialCalculation = (data: { amount: number }) =>
  savingsRequest<{ daysDesc?: string; interest?: number }[]>({
    url: '/api/finance-account-core/v1/spendSave/account/trialCalculation',
    method: 'post',
    data,
  })

export const isTilloraNewcomer = getTilloraNewcomer

export const queryNewMemberConfig = () =>
  savingsRequest({ url: '/api/finance-saving-product/v1/spendSave/newMemberConfig' })

export const queryStateList = () =>
  savingsRequest<AccountState[]>({ url: '/api/finance-saving-product/cash/saving/stateInfo' })

export const updateState = (data: AccountState & { cid?: string }) =>
  savingsRequest({ url: '/api/velto-service/v1/financialAccount/updateStateInfo', method: 'post', data })

export const updatePayerAccount = (data: { payerAccountType: number; isBlackBox: true }) =>
  savingsRequest({
    url: '/api/finance-saving-product/v1/spendSave/config/updatePayerAccount',
    method: 'post',
    data,
    hideErrorToast: true,
  })

export const getTotalDepositNum = () =>
  savingsRequest({ url: '/api/finance-account-core/v1/spendSave/account/getTotalDepositNum' })

export default {
  queryTransactions,
  queryAmountSummary,
  queryAccountInfo,
  queryAllRateConfig,
  querySpendSaveConfig,
  isNeedVerify,
  queryWithdrawOrderDetial,
  queryDepositOrderDetial,
  queryInterestOrderDetial,
  createWithdrawalOrder,
  trialCalculation,
  isTilloraNewcomer,
  queryNewMemberConfig,
  queryStateList,
  updateState,
  updatePayerAccount,
  getTotalDepositNum,
}
