import { queryApplyAuditResult } from 'app/pages/loan/api/applicantService'
import { failureOf, REQ_SUCCESS } from 'app/request'
import { Modal } from 'design-kit'
import { useState } from 'react'
import { type AuditResult, type PendingApplyPageInfo, queryPendingApplyPageInfo, type RejectionReason } from '../../api'
import { DEFAULT_REVIEW, readReview } from '../../result/review/loadReview'
import { ERROR_CODES, failureText } from '../../shared/errors'
import { behindHostLoader } from '../../shared/host'
import { numberReasons } from '../../shared/texts'

interface Asked<Data> {
  isLoading: boolean
  error?: string
  data?: Data
}

type Change<State> = (change: Partial<State>) => void

function useStateAndOperations<State, Operations>(initial: State, create: (change: Change<State>) => Operations) {
  const [state, setState] = useState(initial)
  const [operations] = useState(() => create(change => setState(current => ({ ...current, ...change }))))
  return { ...state, ...operations }
}

/** Updates `isLoading` and `error` during a request, and rejects if it fails. */
async function ask<Data>(change: Change<Asked<never>>, showLoading: boolean, query: () => Promise<Data>) {
  change({ isLoading: true, error: undefined })
  try {
    return await (showLoading ? behindHostLoader(query) : query())
  } catch (failure) {
    const error = failureText(failure, 'Network error, please try again later.')
    change({ error, data: undefined })
    if (failureOf(failure).respCode === ERROR_CODES.NETWORK_ERROR) {
      Modal.alert({ title: 'Query Failed', content: error, okText: 'Confirm' })
    }
    throw failure
  } finally {
    change({ isLoading: false })
  }
}

const UNASKED = { isLoading: false, error: undefined, data: undefined }

type ReviewState = Asked<PendingApplyPageInfo> &
  Required<Pick<PendingApplyPageInfo, 'headerSection' | 'processingSections'>> &
  Pick<PendingApplyPageInfo, 'bottomSection'>

const reviewOperations = (change: Change<ReviewState>) => ({
  queryPendingPageInfo: (applyId: string, showLoading = true) =>
    ask(change, showLoading, async () => {
      const reply = await queryPendingApplyPageInfo({ applyId }).catch(failure => {
        change(DEFAULT_REVIEW)
        throw failure
      })
      const data = reply.data ?? (reply as PendingApplyPageInfo)
      change({ data, ...readReview(data) })
      return data
    }),
  clearError: () => change({ error: undefined }),
  resetState: () => change({ ...UNASKED, ...DEFAULT_REVIEW }),
})

const NO_REVIEW: ReviewState = { ...UNASKED, ...DEFAULT_REVIEW, bottomSection: undefined }

/** The data of the page for an application under review. Missing texts have default values. */
export function useBusinessLoanReview() {
  return useStateAndOperations(NO_REVIEW, reviewOperations)
}

type ResubmitState = Asked<AuditResult> & { ngReturnResultDetailList: RejectionReason[] }

const NO_RESULT: ResubmitState = { ...UNASKED, ngReturnResultDetailList: [] }

const resubmitOperations = (change: Change<ResubmitState>) => ({
  queryAuditResult: (request: { applyId?: string }, showLoading = true) =>
    ask(change, showLoading, async () => {
      const { respCode, respMsg, data } = await queryApplyAuditResult(request)
      if (respCode !== REQ_SUCCESS || !data) throw new Error(respMsg || 'Failed to query audit result')
      change({ data, ngReturnResultDetailList: data.ngReturnResultDetailList ?? [] })
      return data
    }),
  clearError: () => change({ error: undefined }),
  resetState: () => change(NO_RESULT),
})

/** The loan service's reason why an application was returned. */
export function useBusinessLoanResubmit() {
  const audit = useStateAndOperations(NO_RESULT, resubmitOperations)
  const reasons = numberReasons(audit.ngReturnResultDetailList)
  return { ...audit, getFormattedRejectReasons: () => reasons }
}
