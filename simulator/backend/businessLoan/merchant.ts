import type { RejectionReason } from 'app/pages/businessLoan/api'
import { BusinessLoanApplyStatus } from 'app/pages/businessLoan/shared/status'
import { type Reply, remember } from '../reply'

export const APPLY_ID = 'BL2606180731'

/** The back-end's data about the signed-in user's business. Examples and tests change it before a page opens. */
export const merchant = remember(() => ({
  status: BusinessLoanApplyStatus.NOT_ACTIVATED as number,
  /** Undefined until an application is started. */
  applyId: undefined as string | undefined,
  /** The days that the merchant still has to wait before a new application. */
  remainingDays: 12,
  /** Selects the landing: 1 a higher limit, 2 credit, 3 a pre-approved offer. */
  routeType: 2,
  /** The merchant gets new versions of pages first. */
  isGray: true,
  /** The reply of the check before an application, if it fails. */
  preCheckRefusal: undefined as Reply | undefined,
  /** The number of ways to contact customer service, up to three. */
  serviceChannels: 3,
  rejectionReasons: [
    { secondReasonCode: 'R012', secondReasonDesc: 'The business name differs from the one on your CAC certificate.' },
    { secondReasonCode: 'R034', secondReasonDesc: 'The photo of your shop front is too dark to read its sign.' },
  ] as RejectionReason[],
  /** What was saved of the business information. */
  businessInfo: { mobileNum: '023408031647725' } as Record<string, unknown>,
  /** The reply to the next save of an address. The one after it succeeds. */
  addressRefusal: undefined as Reply | undefined,
  /** How many checks of a photo of the premises fail before one succeeds. */
  premisePhotosToRefuse: 0,
  /** If false, the common dictionaries arrive with `status` false. */
  hasDictionaries: true,
}))

/** Sets the status of the merchant's application. */
export const setApplication = (status: number, applyId = merchant.applyId ?? APPLY_ID) =>
  Object.assign(merchant, { status, applyId })

/** Submits the application to the reviewers. */
export const handIn = (applyId?: string) => setApplication(BusinessLoanApplyStatus.CREDIT_REVIEW, applyId)

const BUTTON_TEXTS: Record<number, string> = {
  [BusinessLoanApplyStatus.NOT_ACTIVATED]: 'Apply Now',
  [BusinessLoanApplyStatus.CREDIT_REVIEW]: 'Your application is under review',
  [BusinessLoanApplyStatus.CREDIT_REJECTED]: 'Your application needs changes',
  [BusinessLoanApplyStatus.PDF_REVIEW]: 'Your bank statement is under review',
}

/** The application in the format of all landings. */
export function applyInfo() {
  const { status, applyId, remainingDays } = merchant
  const isCooling = status === BusinessLoanApplyStatus.COOLING_PERIOD
  return {
    applyId,
    businessLoanStatus: status,
    buttonText: isCooling ? `Apply again in ${remainingDays} days` : BUTTON_TEXTS[status],
    buttonCanClick: !isCooling && status !== BusinessLoanApplyStatus.PDF_REVIEW,
    showAgreement: status === BusinessLoanApplyStatus.NOT_ACTIVATED,
    remainingDate: isCooling ? remainingDays : 0,
  }
}
