import { onDeviceEvent } from 'app/bridge'
import { ok_str } from 'app/utils'
import { useEffect, useEffectEvent } from 'react'

/** The contact steps that are mounted, the newest last. Earlier ones lie beneath it, on pages that stayed open. */
const steps: object[] = []

export const isAddressErrorHeard = () => steps.length > 0

/** Hears of the refusals of a save, for as long as no newer step does. */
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
