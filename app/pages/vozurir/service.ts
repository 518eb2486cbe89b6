import { numbersIn, pageRequest, type RequestConfig } from 'app/request'
import type { AUTH_STATUS, CODE_STATUS } from './constants'

/** A refusal that comes inside a successful reply, ready to be shown. */
export interface BusinessError {
  title?: string
  desc?: string
  /** The text of the dialog's button. */
  button?: string
  /** A host path or link that the button opens. */
  jumpUrl?: string
}

export interface QrCodeConfig {
  promotionBannerText?: string
  badgeList?: string[]
}

export interface QrCode {
  /** The text in the picture. */
  qrCode?: string
  qrCodeStatus?: number
  /** How long to wait before asking again, in ms. */
  pollInterval?: number
  needPoll?: boolean
  error?: BusinessError
}

// UNCONFIRMED(back-end): that the amounts of rides and of their limits are in kobo.
/** An order that a rider took with the code. Amounts in kobo. */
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

/** Asks for the host's own check of the payment; handed to the host as it is. */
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
  /** Goes to the host beside `payOrderResultDTO`. */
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

/** States and amounts as numbers, also where they come as texts. */
const withNumbers = numbersIn(field => /(status|failType|interval|amount)$/i.test(field))

export const getAuthInfo = () =>
  request<AuthInfo>('get', '/api/finance-qrc-product/zbCar/getAuthInfo').then(withNumbers)

export const getQrCodeConfig = () => request<QrCodeConfig>('post', '/api/finance-qrc-product/zbCar/getQrCodeConfig')

/** The poll tells of a failure. What is meant for the host stays as it came. */
export async function getQrCode(params: QrCodeRequest): Promise<QrCodeReply> {
  const body = { ...params, isBlackBox: true }
  const options = { hideErrorToast: true }
  const { data } = await request<QrCodeReply>('post', '/api/finance-qrc-product/zbCar/getQrCode', body, options)
  const { qrCodeDTO, qrCodeOrderDTO } = withNumbers({ ...data })
  return { ...data, qrCodeDTO, qrCodeOrderDTO }
}

/** Tells the server that the order's result has arrived. Nobody waits for this, and a failure is not told. */
export const qrCodeOrderResult = (params: { orderId: string }): Promise<void> =>
  request('post', '/api/finance-qrc-product/zbCar/qrCodeOrderResult', params, { hideErrorToast: true }).then(
    () => {},
    () => {},
  )

export const passengerAuth = (params: { token: string }) =>
  request<Refusable>('post', '/api/finance-qrc-product/zbCar/passengerAuth', { ...params, isBlackBox: true })

export const updateCodeStatus = (params: { codeStatus: CODE_STATUS; token: string }) =>
  request<Refusable>('post', '/api/finance-qrc-product/zbCar/updateCodeStatus', { ...params, isBlackBox: true })

export const getSetInfo = () => request<unknown>('get', '/api/finance-qrc-product/zbCar/getSetInfo').then(withNumbers)

/** The amount up to which no PIN is asked. */
export const updateSingleLimit = (body: object) =>
  request('post', '/api/finance-qrc-product/zbCar/updateSingleLimit', body)

/** The amount that can be paid in a day. */
export const updateDailyLimit = (body: object) =>
  request('post', '/api/finance-qrc-product/zbCar/updateDailyLimit', body)
