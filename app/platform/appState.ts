import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

/** Whether the app is in the foreground. */
export const isAppActive = () => AppState.currentState === 'active'

/** Calls back whenever the app comes to the foreground (true) or leaves it (false). Returns the unsubscribe function. */
export function onAppActiveChange(handler: (isActive: boolean) => void): () => void {
  let wasActive = isAppActive()
  const subscription = AppState.addEventListener('change', state => {
    const isActive = state === 'active'
    if (isActive !== wasActive) handler(isActive)
    wasActive = isActive
  })
  return () => subscription.remove()
}

/** Re-renders the screen when the app comes to the foreground or leaves it. */
export const useIsAppActive = () => useSyncExternalStore(onAppActiveChange, isAppActive)
