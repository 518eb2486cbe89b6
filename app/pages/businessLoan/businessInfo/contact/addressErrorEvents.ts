import { onDeviceEvent } from 'app/bridge'
import { ok_str } from 'app/utils'
import { useEffect, useEffectEvent } from 'react'

/** The mounted contact steps, the newest last. Earlier ones belong to pages below that are still open. */
const steps: object[] = []

export const isAddressErrorHeard = () => steps.length > 0

/** Calls `onError` when a save is refused, if this is the newest contact step. */
export function useAddressErrorEvents(onError: (code: string, message: string) => void) {
  const tell = useEffectEvent(onError)
  useEffect(() => {
    const step = {}
    steps.push(step)
    const stop = onDeviceEvent('businessInfo:addressValidationError', event => {
      if (event.code && steps.at(-1) === step)
        tell(String(event.code), ok_str(event, 'message') || ok_str(event, 'msg'))
    })
    return () => {
      steps.splice(steps.indexOf(step), 1)
      stop()
    }
  }, [])
}
