import { failureOf, isVerdict, type ResponseEnvelope, toastFailure } from 'app/request'
import { useIsOpen } from 'app/utils'
import { useState } from 'react'
import type { LoanRouteDetail } from '../../api'
import { parseApiResponse } from '../../result/model'
import { useRouteNodeRequest } from '../route/useRouteNodeRequest'

type Reply = ResponseEnvelope<LoanRouteDetail>

export function useBusinessLoanApproved() {
  const { requestRouteDetail } = useRouteNodeRequest()
  const isOpen = useIsOpen()
  const [state, setState] = useState<{ isLoading: boolean; error?: string; data?: Reply }>({ isLoading: false })
  const end = (error?: string) => setState(({ data }) => ({ data, isLoading: false, error }))

  function fail(failure: unknown) {
    if (isVerdict(failure)) {
      end(failureOf(failure).respMsg || 'Failed to query route detail')
      return failure as Reply
    }
    const error = failure instanceof Error ? failure.message : 'Unknown error occurred'
    end(error)
    if (isOpen.current) toastFailure(failure)
  }

  /** Never rejects: resolves with the reply, even a refusal, or with undefined. */
  async function queryRouteDetail(applyId?: string, flag = true) {
    if (!applyId) return void end('ApplyId is required')
    setState(({ data }) => ({ data, isLoading: true }))
    return requestRouteDetail(applyId, flag).then(data => {
      setState({ data, isLoading: false })
      return data
    }, fail)
  }

  const { approvedNode, sheetNodeList } = parseApiResponse(state.data?.data)
  return {
    ...state,
    approvedNode,
    sheetNodeList,
    queryRouteDetail,
    clearError: () => setState(current => ({ ...current, error: undefined })),
    resetState: () => setState({ isLoading: false }),
  }
}
