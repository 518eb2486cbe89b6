import type { RejectionReason } from 'app/pages/businessLoan/api'
import { BusinessLoanApplyStatus } from 'app/pages/businessLoan/shared/status'
import { type Reply, remember } from '../reply'

export const APPLY_ID = 'BL2606180731'

/** The signed-in user's business, as the back-end knows it. Examples and tests change it before a page opens. */
export const merchant = remember(() => ({
  status: BusinessLoanApplyStatus.NOT_ACTIVATED as number,
  /** Nothing until an application was started. */
  applyId: undefined as string | undefined,
  /** Of the cooling period. */
  remainingDays: 12,
  /** Which landing: 1 a higher limit, 2 credit, 3 a pre-approved offer. */
  routeType: 2,
  /** Among those who get new pages first. */
  isGray: true,
  /** What the check before an application answers, where it does not pass. */
  preCheckRefusal: undefined as Reply | undefined,
  /** How many ways to customer service there are, up to three. */
  serviceChannels: 3,
  rejectionReasons: [
    { secondReasonCode: 'R012', secondReasonDesc: 'The business name differs from the one on your CAC certificate.' },
    { secondReasonCode: 'R034', secondReasonDesc: 'The photo of your shop front is too dark to read its sign.' },
  ] as RejectionReason[],
  /** What was saved of the business information. */
  businessInfo: { mobileNum: '023408031647725' } as Record<string, unknown>,
  /** What the next save of an address answers; the one after it passes. */
  addressRefusal: undefined as Reply | undefined,
  /** So many checks of a premise photo fail before one passes. */
  premisePhotosToRefuse: 0,
  /** Without them the common dictionaries come with `status` false. */
  hasDictionaries: true,
}))

/** Gives the merchant an application in this state. */
export const setApplication = (status: number, applyId = merchant.applyId ?? APPLY_ID) =>
  Object.assign(merchant, { status, applyId })

/** The application goes to the reviewers. */
export const handIn = (applyId?: string) => setApplication(BusinessLoanApplyStatus.CREDIT_REVIEW, applyId)

const BUTTON_TEXTS: Record<number, string> = {
  [BusinessLoanApplyStatus.NOT_ACTIVATED]: 'Apply Now',
  [BusinessLoanApplyStatus.CREDIT_REVIEW]: 'Your application is under review',
  [BusinessLoanApplyStatus.CREDIT_REJECTED]: 'Your application needs changes',
  [BusinessLoanApplyStatus.PDF_REVIEW]: 'Your bank statement is under review',
}

/** The application, as every landing gets it. */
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
