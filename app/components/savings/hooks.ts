import { onPayResult, type PayResultNotice } from 'app/bridge'
import { onAppActiveChange } from 'app/platform/appState'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { getInterestConfig } from './service'
import { setBlockingLoader } from './steps'

/**
 * Gives the function that is told which order goes to the checkout. `onResult` then runs once, for that order alone: the
 * host tells every screen of every payment.
 */
export function useOwnPayResult(onResult: (result: PayResultNotice & { orderNo: string }) => void) {
  const awaited = useRef<string>(undefined)
  const hear = useEffectEvent((result: PayResultNotice) => {
    const orderNo = awaited.current
    if (!orderNo || result.orderNo !== orderNo) return
    awaited.current = undefined
    onResult({ ...result, orderNo })
  })
  useEffect(() => onPayResult(result => hear(result)), [])
  return (orderNo: string) => {
    awaited.current = orderNo
  }
}

/** The interest switch, read again on each return to the app: the member changes it on a web page. */
export function useInterestSwitch(initialStatus: number | undefined) {
  const [status, setStatus] = useState(initialStatus)
  useEffect(
    () =>
      onAppActiveChange(isActive => {
        if (!isActive) return
        getInterestConfig().then(
          ({ data }) => data && setStatus(data.switchStatus),
          () => {},
        )
      }),
    [],
  )
  return status
}

/** The blocking loader for a screen's own load: up while `isShown`, and never beyond the screen. */
export function useBlockingLoader(isShown: boolean) {
  useEffect(() => {
    if (!isShown) return
    setBlockingLoader(true)
    return () => setBlockingLoader(false)
  }, [isShown])
}
