/*
 * Sends a returned application through its route again. The channel comes from the store and the
 * position from the device, and both go into the route request together with the applyId. The
 * caller must put the right channel into the store before it calls resubmit. Failures are kept in
 * state and also rejected, except for a missing applyId.
 */
import type { Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { useIsOpen, useOneAtATime } from 'app/utils'
import { useState } from 'react'
import {
  getChannelEnumFromStore,
  type LocationError,
  locationFailureText,
  setScenario,
  useBusinessLoanRoute,
  useGetLocation,
} from '../../route'
import { DEFAULT_CHANNEL_ENUM } from '../../shared/channels'

/**
 * Turns a location failure into a rejection again, now as a real Error with a readable text in
 * respMsg and the first failure as its cause.
 */
const asError = (cause: LocationError) =>
  Promise.reject(Object.assign(new Error(cause.message, { cause }), { respMsg: locationFailureText(cause) }))

interface Resubmission {
  applyId?: string
  navigation: Navigation
  product?: string
}

/** Starts the route of a returned application again, in the channel of the store. */
export function useBusinessLoanResubmit({ applyId, navigation, product }: Resubmission) {
  const { requestAndHandleRoute } = useBusinessLoanRoute()
  const { getCurrentLocation } = useGetLocation()
  const { run, isRunning } = useOneAtATime()
  const isOpen = useIsOpen()
  const [error, setError] = useState<Error>()

  async function start() {
    setError(undefined)
    // Read before the wait for the location, so a later change of the store does not alter this
    // attempt.
    const channelEnum = getChannelEnumFromStore() ?? DEFAULT_CHANNEL_ENUM
    const { latitude, longitude } = await getCurrentLocation().catch(asError)
    if (!latitude || !longitude) throw new Error('Location data is incomplete')
    // The page may have closed while the location was awaited. Then no route may start.
    if (!isOpen.current) return
    setScenario('Resubmit')
    await requestAndHandleRoute({
      applyId,
      product: product ?? LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
      channelEnum,
      applicationLatitude: latitude,
      applicationLongitude: longitude,
      navigation,
    })
  }

  /** Also keeps the error in state, then rejects with it. */
  async function resubmit() {
    // Resolves instead of rejecting, so a caller's catch does not run; the failure shows in the
    // error state alone.
    if (!applyId) return setError(new Error('applyId is required for resubmit'))
    await run(start).catch(failure => {
      setError(failure)
      throw failure
    })
  }

  return { resubmit, isSubmitting: isRunning, error, clearError: () => setError(undefined) }
}
