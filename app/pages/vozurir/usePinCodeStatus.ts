import { useRef, useState } from 'react'
import { type PinScene, requestPinToken } from './host'
import { type BusinessError, updateCodeStatus } from './service'

export const CODE_ON = 1
export const CODE_OFF = 2

/**
 * Turns the payment code on or off, after the PIN. A member who leaves the PIN page, and a request that fails, end the
 * change without a word of ours: the request layer has told what there is to tell.
 */
export function usePinCodeStatus(onSuccess?: (codeStatus: number) => void, onError?: (error: BusinessError) => void) {
  const [loading, setLoading] = useState(false)
  // A second tap may come before the first is drawn.
  const isRunning = useRef(false)

  const change = async (scene: PinScene, codeStatus: number) => {
    const { token } = await requestPinToken(scene)
    if (!token) return
    const { data } = await updateCodeStatus({ codeStatus, token })
    if (data?.error) onError?.(data.error)
    else onSuccess?.(codeStatus)
  }
  const run = async (scene: PinScene, codeStatus: number) => {
    if (isRunning.current) return
    isRunning.current = true
    setLoading(true)
    await change(scene, codeStatus).catch(() => {})
    isRunning.current = false
    setLoading(false)
  }
  return {
    loading,
    enable: () => run('enable', CODE_ON),
    resume: () => run('resume', CODE_ON),
    disable: () => run('disable', CODE_OFF),
  }
}
