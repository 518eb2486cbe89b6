/*
 * Loads the merchant's credit usage, converts the reply for the page and adds the applyId of the
 * route to it. The loader supplies state and reloads, and each successful read carries its own
 * time so that dependent requests can follow it.
 */
import type { Navigation } from 'app/bridge'
import { fetchCreditUsage } from '../api'
import { useIsScreenInFront } from '../shared/useIsScreenInFront'
import { usePageLoad } from '../shared/usePageLoad'
import { type CreditUsageReply, mapCreditUsageApiToPageDTO, mergeRouteApplyIdIntoDto } from './model'

export interface CreditScreenProps {
  navigation: Navigation
  route: { params?: { applyId?: string | number } }
  /**
   * Counts as ready when left out. While it is false nothing is loaded and isLoading stays true.
   */
  bankGateReady?: boolean
}

async function readUsage() {
  // An absent reply stays absent; otherwise a status of '3' becomes 3. readAt is taken after the
  // reply, so it can change even when the data does not.
  const { data } = await fetchCreditUsage<CreditUsageReply>()
  // The status may be a text.
  return { data: data && { ...data, creditUsageStatus: Number(data.creditUsageStatus) }, readAt: Date.now() }
}

/** The merchant's credit. Reloads whenever the merchant comes back. */
export function useCreditUsage(
  { navigation, route, bankGateReady = true }: CreditScreenProps,
  onRead?: (status?: number) => void,
) {
  const isInFront = useIsScreenInFront()
  const applyId = route.params?.applyId
  const usage = usePageLoad(navigation, readUsage, {
    key: applyId,
    enabled: bankGateReady,
    keepsPrevious: true,
    // A screen behind another one still takes the data but does not call onRead.
    onData: ({ data }) => isInFront && onRead?.(data?.creditUsageStatus),
  })

  return {
    page: mergeRouteApplyIdIntoDto(mapCreditUsageApiToPageDTO(usage.data?.data), applyId),
    /** Use this as the `key` of requests that should follow each load. */
    readAt: usage.data?.readAt,
    isLoading: !bankGateReady || (usage.isLoading && !usage.data),
    hasFailed: usage.hasFailed,
    reload: usage.reload,
    interceptBackIfModalActive: usage.interceptBackIfModalActive,
  }
}
