import { businessPeriodList, businessRepayTypeList } from '../shared/expectationOptions'
import { type LoanIntention, saveLoanIntention } from './applicantService'

/** The merchant's choices from the lists in `expectationOptions`. An index of -1 means no choice. */
interface BusinessIntentionForm {
  /** The label of the range, which is sent unchanged. */
  loanAmount?: string | null
  loanUsage?: string | null
  selectFrequencyIndex: number
  selectLoanTermIndex: number
}

export const buildBusinessIntention = (form: BusinessIntentionForm): LoanIntention => ({
  loanAmount: form.loanAmount ?? '',
  loanIntention: form.loanUsage ?? '',
  repaymentFrequency: businessRepayTypeList[form.selectFrequencyIndex]?.type ?? '',
  loanPeriod: businessPeriodList[form.selectLoanTermIndex]?.day ?? '',
})

export const saveBusinessIntention = (
  { applyId, loanProduct }: { applyId?: string; loanProduct?: string },
  form: BusinessIntentionForm,
) => saveLoanIntention({ applyId, loanProduct, personalInfo: buildBusinessIntention(form) })
