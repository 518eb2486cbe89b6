import type { Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { toastFailure } from 'app/request'
import { isAndroid, useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { Toast } from 'design-kit'
import { useEffect } from 'react'
import { preVerifyRequest } from '../../api'
import { openLocationNotFound } from '../../landing/start/locationDialog'
import { handleAndroidLocationService } from '../../landing/start/locationService'
import { setChannelEnumToStore, useBusinessLoanRoute, useGetLocation } from '../../route'
import { ErrorHandlers } from '../../shared/errors'
import { logSpecialClick } from '../events'
import { pressFor } from '../links'

/** In ms: the loading toast disappears before anything else shows. */
const TOAST_FADES = 300

interface Boost {
  channelEnum: string
  fromPage: string
  /** For the analytics event of a start. */
  moduleName: string
}

/** The main button of a boost page: opens the server's link, or else starts an application in the boost's channel. */
export function useBoostStart(navigation: Navigation, { channelEnum, fromPage, moduleName }: Boost) {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const isOpen = useIsOpen()
  const { getCurrentLocation } = useGetLocation()
  const { requestAndHandleRoute } = useBusinessLoanRoute()

  useEffect(() => {
    if (!isRunning) return
    const toast = Toast.loading({ content: 'Verifying Your Eligibility...', duration: Toast.INFINITY })
    return () => toast?.hide()
  }, [isRunning])

  /**
   * Resolves with true if no position was found. Rejects when the back-end refuses, so that the page reloads its
   * status.
   */
  async function start() {
    logSpecialClick(moduleName)
    if (isAndroid() && !(await handleAndroidLocationService()).success) return false
    const position = await getCurrentLocation().catch(() => undefined)
    if (!position?.latitude || !position.longitude || !isOpen.current) return true

    setChannelEnumToStore(channelEnum)
    const body = {
      product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
      channelEnum,
      applicationLatitude: position.latitude,
      applicationLongitude: position.longitude,
    }
    await preVerifyRequest(body).catch(failure => {
      if (isOpen.current) ErrorHandlers.preVerify(failure, { applicationFailedContext: 'preCheck', navigation })
      throw failure
    })
    if (isOpen.current) await requestAndHandleRoute({ ...body, navigation })
    return false
  }

  /** Resolves with whether the merchant wants to try again. */
  async function attempt() {
    const hasNoPosition = await run(start).catch(async failure => {
      await pause(TOAST_FADES)
      toastFailure(failure, 'Request failed', content => Toast.failed({ content }))
    })
    if (!hasNoPosition) return false
    await pause(TOAST_FADES)
    return openLocationNotFound()
  }

  /** Never rejects. */
  async function press(jumpUrl?: string) {
    const follow = pressFor(jumpUrl, navigation, { channelEnum, fromPage })
    if (follow) return follow()
    while (await attempt());
  }

  return { press, isBusy: isRunning }
}
