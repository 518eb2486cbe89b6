import { type PinScene, requestPinToken } from 'app/bridge/pin'
import { useOneAtATime } from 'app/utils'
import { CODE_STATUS, PIN_FLOW_CODE } from './constants'
import { type BusinessError, updateCodeStatus } from './service'

/**
 * Turns the payment code on or off, after the PIN. A member who leaves the PIN page, and a request that fails, end the
 * change without a word of ours: the request layer has told what there is to tell.
 */
export function usePinCodeStatus(
  onSuccess?: (codeStatus: CODE_STATUS) => void,
  onError?: (error: BusinessError) => void,
) {
  const { run, isRunning } = useOneAtATime()
  const change = (scene: PinScene, codeStatus: CODE_STATUS) => async () => {
    const { token } = await requestPinToken(PIN_FLOW_CODE, scene)
    if (!token) return
    const { data } = await updateCodeStatus({ codeStatus, token })
    if (data?.error) onError?.(data.error)
    else onSuccess?.(codeStatus)
  }
  const start = (scene: PinScene, codeStatus: CODE_STATUS) => run(change(scene, codeStatus)).catch(() => {})
  return {
    loading: isRunning,
    enable: () => start('enable', CODE_STATUS.ON),
    resume: () => start('resume', CODE_STATUS.ON),
    disable: () => start('disable', CODE_STATUS.OFF),
  }
}
