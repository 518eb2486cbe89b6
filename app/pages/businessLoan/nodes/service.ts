import { pageRequest } from 'app/request'
import { post } from '../api/send'

export { tierUpApply } from '../../loan/identity/service'
export { nodeConfirm, queryNodeInfo } from '../api/route'

interface EmailCodeRequest {
  voiceSms: number
  businessType: number
  codeCount: number
  email: string
  phoneNo: string
}

export const sendSmsForEmail = (data: EmailCodeRequest) =>
  pageRequest<unknown>({ url: '/api/c-bff-product/startAppBasic/sendSmsV2', method: 'post', data })

/** The page tells of a wrong code. */
export const checkSmsForEmail = (data: EmailCodeRequest & { smsCode: string; showErrorToast: false }) =>
  pageRequest<unknown>({ url: '/api/cfront/startAppBasic/checkSms', method: 'post', data, hideErrorToast: true })

/** The page tells of a failed check, and of a refused one. */
const QUIET = { hideErrorToast: true }

interface OcrReply {
  /** The document was read and accepted. */
  isSuccess?: boolean
}

export const cacCertificateProof = (body: { cacProof: string }) =>
  post<OcrReply>('/api/business-bff-product/merchant/loan/ocr/cacCertificateProof', body, QUIET)

export const cacReportProof = (body: { cacReportProof: string }) =>
  post<OcrReply>('/api/business-bff-product/merchant/loan/ocr/cacReportProof', body, QUIET)
