/*
 * Wraps single back-end calls, one function for each, without state, caching or error handling of
 * their own: a failure reaches the caller as the chosen client delivers it. Three clients are in
 * use, and the path does not tell which one applies.
 */
import serviceInstance, { pageRequest } from 'app/request'
import { loanRequest } from '../bank/request'

/** A reply whose fields no screen reads. */
type Unread = object

export const queryInfoByAccountId = (params: object) =>
  serviceInstance<object>({ url: '/api/cfront/yacard/query/user/arrears/info/by/accountId', params })

export const queryGrayscalePopulation = () =>
  serviceInstance<unknown>({ url: '/api/finance-qrc-product/qbCard/isGrayscalePopulation' })

/**
 * Uses `loanRequest`, although `getProductDetail` reaches the same service through
 * `serviceInstance`; keep the client when changing a path.
 */
export const queryOneTouchBorrowData = (params: object) =>
  loanRequest<Unread>({ url: '/api/velto-service/v1/query/queryFirstLoan', method: 'get', params })

export const getProductDetail = (params: object) =>
  serviceInstance<Unread>({ url: '/api/velto-service/v1/velto/query/acct-product-sub', method: 'get', params })

/**
 * The plan for instant loans below has another path and version, so the two are not
 * interchangeable.
 */
export const getCashRepaymentPlan = (data: object) =>
  serviceInstance<Unread>({ url: '/api/velto-service/v2/velto/cash/repayment-plan-cash', method: 'post', data })

export const getCashShortRepaymentPlan = (data: object) =>
  serviceInstance<Unread>({ url: '/api/v1/velto/cash/repayment-plan-instant', method: 'post', data })

/**
 * Each call posts anew, and nothing here holds back a repeated press.
 */
export const createCashBorrowOrder = (data: object) =>
  serviceInstance<Unread>({ url: '/api/cfront/cashLoan/withdraw/v2', method: 'post', data })

export const staySendCoupon = (data: object) =>
  serviceInstance<Unread>({ url: '/api/velto-service/api/v1/staySendCoupon', method: 'post', data })

/** Tasks that let a declined member try again. */
export const getFailTaskList = (data: object) =>
  serviceInstance<Unread>({
    url: '/api/scene-activity-product/veltoUnfreeze/getTaskList',
    method: 'post',
    data,
    hideErrorToast: true,
    code: 'CASH-CREDIT-FAIL-TASK',
  })

export const financeAmountRecord = () =>
  loanRequest<Unread>({ url: '/api/loan/v1/queryUserNewestRaiseRecord', method: 'get' })

/**
 * A post without a body: the caller has nothing to pass.
 */
export const queryHighCustomerHit = () =>
  loanRequest<unknown>({ url: '/api/loan/cashLoan/creditIncrease/queryHighCustomerHit', method: 'post' })

/**
 * `Detail` is the caller's claim about the reply; it is not checked at run time.
 */
export const rewardDetail = <Detail = object>(data: object) =>
  pageRequest<Detail>({ url: '/api/scene-activity-product/fundReward/getFundRewardDetail', method: 'post', data })

export const sendMTNOTP = (data: object) => pageRequest({ url: '/api/cfront/wavecord/send-otp', method: 'post', data })
