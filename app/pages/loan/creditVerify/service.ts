import { pageRequest } from 'app/request'
import { loanRequest } from '../bank/request'

/** The endpoints for the checks of a credit application. */
// UNCONFIRMED(back-end): the paths of this file but those of `queryWavecordInfo`, `sendWavecordOTP` and `verifyWavecordOTP`.
// UNCONFIRMED(back-end): the fields marked "Ours".

const post = <Data = unknown>(url: string, data: object, hideErrorToast = false) =>
  loanRequest<Data>({ url, method: 'post', data, alwaysSettles: true, hideErrorToast })

/** The page reports a refusal. */
const QUIETLY = true

// Expectation

export interface OutsideApp {
  appLogoImgUrl?: string
  appName?: string
  /** Whether it can be chosen now. If not, it can be from `effectiveDate` on. */
  ifValid?: boolean
  effectiveDate?: number | string
}

/** Ours. */
export const queryOutsideApps = (data: { applyId?: string }) =>
  post<OutsideApp[]>('/api/velto-service/outsideApp/list', data, QUIETLY)

/** Ours. */
export const linkOutsideApp = (data: { applyId?: string; appName?: string }) =>
  post('/api/velto-service/outsideApp/link', data)

// The outside wallet

export interface WalletLogin {
  eventId: string
  pin: string
  scene: string
  phoneNum: string
  verifyType: string
  verifyData: string
}

export interface WalletLoginReply {
  loginResult?: string
  eventId?: string
  verifyType?: string
  failCode?: string
  failTips?: string
}

export const opayLogin = (data: WalletLogin) => post<WalletLoginReply>('/api/velto-service/opay/login', data)

// Bank account

/** Ours. */
export const authorizeBank = (data: { scene?: string; bankAccountId?: string }) =>
  post('/api/velto-service/autoDebit/authorize', data)

/** Ours. */
export const queryBankVerifyStatus = (data: { applyId?: string }) =>
  post<{ verified?: boolean }>('/api/velto-service/bankVerify/status', data, QUIETLY)

// Face

export const faceDetectLively = (data: {
  applyId?: string
  filePath: string
  product?: string
  takePhotoOperateType: 'YA_CARD_APPLY' | 'CASH_LOAN_APPLY'
}) => post('/api/cfront/cashLoan/faceDetectLively', data, QUIETLY)

// Phone number

/** Ours: `code` is the user's operator, for `sendWavecordOTP`. */
export const queryWavecordInfo = () =>
  pageRequest<{ code?: string }>({ url: '/api/loan/api/v1/velto2023/queryWavecordInfo', hideErrorToast: true })

export const sendWavecordOTP = (data: { code: string }) =>
  pageRequest({ url: '/api/velto-service/v2/wavecord/send-otp', method: 'post', data })

export const verifyWavecordOTP = (data: { applyId?: string; msgCode: string }) =>
  pageRequest({ url: '/api/velto-service/v2/wavecord/login', method: 'post', data })

export { checkSms, sendSmsV2 as sendSms } from 'app/request/oneTimeCodes'

export const confirmResultOtp = (data: { applyId?: string; smsToken?: string }) =>
  post('/api/cfront/cashLoan/confirmResultOtp', data, QUIETLY)

// Agreements

export const getUserAgreement = (data: object) =>
  post<{ contractContent?: string }>('/api/velto-service/agreement/getUserAgreement', data)

export enum SIGN_TYPE {
  NO_NEED_SIGN = 0,
  SINGLE_SIGN_VELTO = 1,
  SINGLE_SIGN_CASH = 2,
  DOUBLE_SIGN = 3,
}

export const queryDoubleSign = (data: { loanProduct?: string }) =>
  post<{ type?: SIGN_TYPE }>('/api/cfront/cashLoan/queryDoubleSign', data)

export const cashSign = (data: object) => post('/api/cfront/cashLoan/cashSign', data, QUIETLY)

/** In minor units. */
export const queryOverpaymentInfo = (data: object) =>
  post<{ totalOverpaymentBalance?: number }>('/api/velto-service/mainLoan/queryOverpaymentInfo', data, QUIETLY)

// Bank card

export interface CardBank {
  bankCode?: string
  bankName?: string
  /** The address of its logo. */
  bankUrl?: string
  countryCode?: string
  /** Missing means true. */
  available?: boolean
}

/** Ours: the banks whose cards can be bound. */
export const queryCardBanks = () => post<CardBank[]>('/api/cfront/bankCard/supportedBanks', {}, QUIETLY)

export const bankCardCheck = (data: { verifyType: 1; bankCardNo: string; bankCode?: string; checkType: 0 }) =>
  post<{ bankCode?: string }>('/api/cfront/bankCard/bankCardCheck', data)

export const checkCardBindNum = (data: { bankCode?: string; cardNo: string }, hideErrorToast?: boolean) =>
  post('/api/cfront/bankCard/checkCardBindNum', data, hideErrorToast)

export const getBankInfoByCardNoV2 = (data: { bankCardNo: string }) =>
  post<CardBank>('/api/cfront/bankCard/getBankInfoByCardNoV2', data, QUIETLY)

export interface BindingPayment {
  payStatus?: string
  /** The bank wants to verify the holder. */
  flag?: unknown
  /** JSON texts. */
  businessData?: string
  orderData?: string
  payId?: string
  subPayId?: string
  verifyMethod?: unknown
  payRouteId?: unknown
  url?: string
}

export const payByOrderNo = (data: object) => post<BindingPayment>('/api/cfront/payment/payByOrderNo', data, QUIETLY)
