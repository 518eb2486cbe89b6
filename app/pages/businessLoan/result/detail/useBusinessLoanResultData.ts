import RNBridge from 'app/bridge'
import { useHostLoader } from 'app/bridge/hostLoader'
import { isUntold, useLoad } from 'app/request'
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
    onFailure(failure) {
      // A refusal has been told by the request layer.
      if (isUntold(failure)) RNBridge.showShortToast('Network error, please try again later.')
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
    /** Until then the flags say "under review", which nobody has read. */
    isLoaded: !!load.data,
    showBottomButton: !!trimDisplayValue(bottomButtonTitle),
    bottomButtonTitle,
    /** Without the loader. */
    refetch: load.refresh,
    retry: load.reload,
  }
}

export type ResultData = ReturnType<typeof useBusinessLoanResultData>
