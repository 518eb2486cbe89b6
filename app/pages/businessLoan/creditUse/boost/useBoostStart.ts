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

/** In ms: the loading toast is gone before anything else shows. */
const TOAST_FADES = 300

/** What is left to do for a press that has led nowhere. */
type Ending = { failure?: unknown; hasNoPosition?: boolean } | undefined

interface Boost {
  channelEnum: string
  fromPage: string
  /** Of the event that a start sends. */
  moduleName: string
}

/** The main button of a boost page: follows the server's link, or else starts an application in the boost's channel. */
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

  const refused = (failure: unknown) => {
    if (isOpen.current) ErrorHandlers.preVerify(failure, { applicationFailedContext: 'preCheck', navigation })
    return { failure }
  }

  async function start(): Promise<Ending> {
    logSpecialClick(moduleName)
    if (isAndroid() && !(await handleAndroidLocationService()).success) return
    const position = await getCurrentLocation().catch(() => undefined)
    if (!position?.latitude || !position.longitude || !isOpen.current) return { hasNoPosition: true }

    setChannelEnumToStore(channelEnum)
    const body = {
      product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
      channelEnum,
      applicationLatitude: position.latitude,
      applicationLongitude: position.longitude,
    }
    const startRoute = async () => void (isOpen.current && (await requestAndHandleRoute({ ...body, navigation })))
    return preVerifyRequest(body)
      .then(startRoute, refused)
      .catch(failure => ({ failure }))
  }

  /** Tells whether the merchant wants to try again. */
  async function attempt() {
    const ending = await run(start)
    if (!ending) return false
    await pause(TOAST_FADES)
    if (ending.hasNoPosition) return openLocationNotFound()
    toastFailure(ending.failure, 'Request failed', content => Toast.failed({ content }))
    return false
  }

  /** Never rejects. */
  async function press(jumpUrl?: string) {
    const follow = pressFor(jumpUrl, navigation, { channelEnum, fromPage })
    if (follow) return follow()
    while (await attempt());
  }

  return { press, isBusy: isRunning }
}
