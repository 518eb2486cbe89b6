import { useOnPageResume } from 'app/bridge/notices'
import { useRef } from 'react'
import { isLeftToHost } from './responseCodes'

/**
 * `useOnPageResume` for a screen's loads, with their last `errors`. It passes over the return from a sign-in that one of
 * them has led to: who leaves that would be sent there again, without end.
 */
export function useLoadOnResume(load: () => unknown, ...errors: unknown[]) {
  const passedOver = useRef<unknown[]>([])
  useOnPageResume(() => {
    const isBackFromSignIn = errors.some(error => isLeftToHost(error) && !passedOver.current.includes(error))
    passedOver.current = errors
    if (!isBackFromSignIn) return load()
  })
}
