import type { PinScene } from 'app/bridge/pin'
import { toastFailure } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { CODE_STATUS } from './constants'
import { askPinToken } from './host'
import { type BusinessError, updateCodeStatus } from './service'

/**
 * Switches the payment code on or off, after the PIN. Use `onFailure` to reload its status: a change without a reply
 * may have been made nevertheless.
 */
export function usePinCodeStatus(
  onSuccess?: (codeStatus: CODE_STATUS) => void,
  onError?: (error: BusinessError) => void,
  onFailure?: () => void,
) {
  const { run, isRunning } = useOneAtATime()
  const change = (scene: PinScene, codeStatus: CODE_STATUS) => async () => {
    const token = await askPinToken(scene)
    if (!token) return
    const { data } = await updateCodeStatus({ codeStatus, token })
    if (data?.error) onError?.(data.error)
    else onSuccess?.(codeStatus)
  }
  const start = (scene: PinScene, codeStatus: CODE_STATUS) =>
    run(change(scene, codeStatus)).catch(error => {
      toastFailure(error)
      onFailure?.()
    })
  return {
    loading: isRunning,
    enable: () => start('enable', CODE_STATUS.ON),
    resume: () => start('resume', CODE_STATUS.ON),
    disable: () => start('disable', CODE_STATUS.OFF),
  }
}
