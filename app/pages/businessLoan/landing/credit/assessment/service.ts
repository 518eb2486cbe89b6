/*
 * Sends the two requests of the assessment, one for the questions and one for the answers. The
 * questions are typed as unknown because their shape varies and is sorted out by the model, while
 * the answers pass through a converter that turns each id and code into a string.
 */
import { post } from 'app/pages/loan/api/merchantRequest'

interface AssessmentSubmission {
  userId: string | number
  systemType: string | number
  answers: { questionCode: string | number; optionCode: string | number }[]
}

// UNCONFIRMED(back-end): the fields of this reply.
export interface AssessmentResult {
  topDesc?: string
  /** As text, ready to display: "₦850,000". */
  amount?: string
  bottomDesc?: string
  tips?: string
  buttonText?: string
  /** True when missing. */
  buttonCanClick?: boolean
}

/**
 * The drawer shows a failed load in place with a retry, so the toast is turned off here.
 */
export const fetchAssessmentQuestions = () =>
  post<unknown>('/api/business-bff-product/merchant/loan/assessment/assessmentQuestions', {}, { hideErrorToast: true })

/**
 * Callers may hold numbers, for instance a user id of 12, which goes out as "12". The body is
 * built field by field, so extra properties on an answer are not sent.
 */
export const toAssessmentSubmitJsonBody = ({ userId, systemType, answers }: AssessmentSubmission) => ({
  userId: String(userId),
  systemType: String(systemType),
  answers: answers.map(answer => ({
    questionCode: String(answer.questionCode),
    optionCode: String(answer.optionCode),
  })),
})

export const submitAssessmentAnswers = (submission: AssessmentSubmission) =>
  post<AssessmentResult>(
    '/api/business-bff-product/merchant/loan/assessment/assessmentSubmit',
    toAssessmentSubmitJsonBody(submission),
  )
