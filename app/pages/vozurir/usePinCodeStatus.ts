import { useOneAtATime } from '../../utils'
import { type PinScene, requestPinToken } from './host'
import { type BusinessError, updateCodeStatus } from './service'

export const CODE_ON = 1
export const CODE_OFF = 2

/**
 * Turns the payment code on or off, after the PIN. A member who leaves the PIN page, and a request that fails, end the
 * change without a word of ours: the request layer has told what there is to tell.
 */
export function usePinCodeStatus(onSuccess?: (codeStatus: number) => void, onError?: (error: BusinessError) => void) {
  const { run, isRunning } = useOneAtATime()
  const change = (scene: PinScene, codeStatus: number) => async () => {
    const { token } = await requestPinToken(scene)
    if (!token) return
    const { data } = await updateCodeStatus({ codeStatus, token })
    if (data?.error) onError?.(data.error)
    else onSuccess?.(codeStatus)
  }
  const start = (scene: PinScene, codeStatus: number) => run(change(scene, codeStatus)).catch(() => {})
  return {
    loading: isRunning,
    enable: () => start('enable', CODE_ON),
    resume: () => start('resume', CODE_ON),
    disable: () => start('disable', CODE_OFF),
  }
}
