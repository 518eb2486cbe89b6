import { type CodeRequest, checkSms, sendSmsV2 } from 'app/request/oneTimeCodes'
import { post, QUIET } from '../api/send'

export { tierUpApply } from '../../loan/identity/service'
export { nodeConfirm, queryNodeInfo } from '../api/route'

export const sendSmsForEmail = (data: CodeRequest) => sendSmsV2(data)

/** The page tells of a wrong code. */
export const checkSmsForEmail = (data: CodeRequest & { smsCode: string; showErrorToast: false }) => checkSms(data, true)

interface OcrReply {
  /** The document was read and accepted. */
  isSuccess?: boolean
}

export const cacCertificateProof = (body: { cacProof: string }) =>
  post<OcrReply>('/api/business-bff-product/merchant/loan/ocr/cacCertificateProof', body, QUIET)

export const cacReportProof = (body: { cacReportProof: string }) =>
  post<OcrReply>('/api/business-bff-product/merchant/loan/ocr/cacReportProof', body, QUIET)
