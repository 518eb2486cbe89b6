import { post, QUIET } from 'app/pages/loan/api/merchantRequest'
import { type CodeRequest, checkSms, sendSmsV2 } from 'app/request/oneTimeCodes'

export { tierUpApply } from 'app/pages/security/identity/memberService'
export { nodeConfirm, queryNodeInfo } from '../api/route'

export const sendSmsForEmail = (data: CodeRequest) => sendSmsV2(data)

/** The page reports a wrong code. */
export const checkSmsForEmail = (data: CodeRequest & { smsCode: string; showErrorToast: false }) => checkSms(data, true)

interface OcrReply {
  /** The document was read and accepted. */
  isSuccess?: boolean
}

export const cacCertificateProof = (body: { cacProof: string }) =>
  post<OcrReply>('/api/business-bff-product/merchant/loan/ocr/cacCertificateProof', body, QUIET)

export const cacReportProof = (body: { cacReportProof: string }) =>
  post<OcrReply>('/api/business-bff-product/merchant/loan/ocr/cacReportProof', body, QUIET)
