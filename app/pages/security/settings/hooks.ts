import { useOnPageResume } from 'app/bridge'
import { onAppActiveChange } from 'app/platform/appState'
import { isIOS } from 'app/utils'
import { useEffect, useEffectEvent } from 'react'

/** Calls back when the member returns from another app or from a page of the host; on Android these are one event. */
export function useOnForeground(callback: () => unknown) {
  useOnPageResume(callback)
  const wake = useEffectEvent(callback)
  useEffect(() => (isIOS() ? onAppActiveChange(isActive => isActive && wake()) : undefined), [])
}
