import { numbersIn, pageRequest, type RequestConfig } from 'app/request'
import type { AUTH_STATUS, CODE_STATUS } from './constants'

/** A refusal inside a successful reply, with texts to show. */
export interface BusinessError {
  title?: string
  desc?: string
  /** The label of the dialog's button. */
  button?: string
  /** A host path or link that the button opens. */
  jumpUrl?: string
}

export interface QrCodeConfig {
  promotionBannerText?: string
  badgeList?: string[]
}

export interface QrCode {
  /** The text that the QR code contains. */
  qrCode?: string
  qrCodeStatus?: number
  /** The time until the next request, in ms. */
  pollInterval?: number
  needPoll?: boolean
  error?: BusinessError
}

// UNCONFIRMED(back-end): that the amounts of rides and of their limits are in kobo.
/** An order that was paid with the code. Amounts are in kobo. */
export interface OrderResult {
  orderId?: string | number
  /** 1 success, 2 failed, 3 processing, 4 closed. */
  orderStatus?: number
  /** 1: the balance was too low. */
  orderFailType?: number | string
  amount?: number
  payAmount?: number
  discountAmount?: number
  tips?: string
}

/** Asks for the host's own check of the payment. Passed to the host unchanged. */
export interface VerificationRequest {
  flag?: boolean
  orderData?: unknown
  businessData?: unknown
  verifyMethod?: unknown
}

export interface QrCodeReply {
  qrCodeDTO?: QrCode
  qrCodeOrderDTO?: OrderResult
  payOrderResultDTO?: VerificationRequest
  /** Passed to the host together with `payOrderResultDTO`. */
  checkPayOtherDTO?: object
}

type AuthInfo = { authStatus?: AUTH_STATUS }
type Refusable = { error?: BusinessError | null }

interface QrCodeRequest {
  /** The last code that was shown. */
  qrCode?: string
  mobileModel: string
  forceNew?: boolean
}

const request = <T = unknown>(method: 'get' | 'post', url: string, data?: object, options?: Partial<RequestConfig>) =>
  pageRequest<T>({ url, method, data, ...options })

/** Finds states and amounts, which may be texts. */
const withNumbers = numbersIn(field => /(status|failType|interval|amount)$/i.test(field))

export const getAuthInfo = () =>
  request<AuthInfo>('get', '/api/finance-qrc-product/zbCar/getAuthInfo').then(withNumbers)

export const getQrCodeConfig = () => request<QrCodeConfig>('post', '/api/finance-qrc-product/zbCar/getQrCodeConfig')

/** The poll reports a failure. Data for the host is not converted. */
export async function getQrCode(params: QrCodeRequest): Promise<QrCodeReply> {
  const body = { ...params, isBlackBox: true }
  const options = { hideErrorToast: true }
  const { data } = await request<QrCodeReply>('post', '/api/finance-qrc-product/zbCar/getQrCode', body, options)
  const { qrCodeDTO, qrCodeOrderDTO } = withNumbers({ ...data })
  return { ...data, qrCodeDTO, qrCodeOrderDTO }
}

/** Confirms to the server that the order's result has arrived. Resolves with whether it knows; never rejects. */
export const qrCodeOrderResult = (params: { orderId: string }): Promise<boolean> =>
  request('post', '/api/finance-qrc-product/zbCar/qrCodeOrderResult', params, { hideErrorToast: true }).then(
    () => true,
    () => false,
  )

export const passengerAuth = (params: { token: string }) =>
  request<Refusable>('post', '/api/finance-qrc-product/zbCar/passengerAuth', { ...params, isBlackBox: true })

export const updateCodeStatus = (params: { codeStatus: CODE_STATUS; token: string }) =>
  request<Refusable>('post', '/api/finance-qrc-product/zbCar/updateCodeStatus', { ...params, isBlackBox: true })

export const getSetInfo = () => request<unknown>('get', '/api/finance-qrc-product/zbCar/getSetInfo').then(withNumbers)

/** Up to this amount no PIN is needed. */
export const updateSingleLimit = (body: object) =>
  request('post', '/api/finance-qrc-product/zbCar/updateSingleLimit', body)

/** The maximum amount per day. */
export const updateDailyLimit = (body: object) =>
  request('post', '/api/finance-qrc-product/zbCar/updateDailyLimit', body)
