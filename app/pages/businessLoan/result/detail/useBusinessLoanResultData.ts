import { useHostLoader } from 'app/bridge/hostLoader'
import { toastFailure, useLoad } from 'app/request'
import { handleApplicationFailedApiError } from '../../shared/dialogs'
import { parseApiResponse, trimDisplayValue, verdictOf } from '../model'
import { loadRouteDetail } from '../service'

const NOTHING_READ = parseApiResponse()

interface Question {
  applyId?: string
  channelEnum?: string
  enabled?: boolean
}

export function useBusinessLoanResultData({ applyId = '', channelEnum, enabled = true }: Question) {
  const load = useLoad(() => loadRouteDetail(applyId, channelEnum), {
    key: [applyId, channelEnum],
    enabled: enabled && !!applyId,
    // The merchant may have gone through the steps again.
    keepsFresh: true,
    onFailure(failure) {
      // Without `navigation`, so the page stays open: a finished step may be below it.
      if (!handleApplicationFailedApiError(failure)) toastFailure(failure, 'Network error, please try again later.')
    },
  })
  useHostLoader(load.isLoading)

  const detail = load.data ?? NOTHING_READ
  const bottomButtonTitle = detail.bottomSection?.buttonText ?? ''
  return {
    ...detail,
    ...verdictOf(detail),
    applyId: detail.applyId || applyId,
    isLoading: load.isLoading,
    /** Until then the flags say "under review", although nothing has loaded. */
    isLoaded: !!load.data,
    showBottomButton: !!trimDisplayValue(bottomButtonTitle),
    bottomButtonTitle,
    /** Without the loader. */
    refetch: load.pull,
    retry: load.reload,
    doubt: load.doubt,
  }
}

export type ResultData = ReturnType<typeof useBusinessLoanResultData>
