import { NavigationContext } from '@react-navigation/native'
import { isAppActive, onAppActiveChange } from 'app/platform/appState'
import { byItself } from 'app/utils/interaction/byItself'
import { onFailedPress } from 'app/utils/interaction/useOneAtATime'
import { onNewDay } from 'app/utils/time/today'
import { isUncovered, onCoverChange } from 'design-kit/overlay/cover'
import { useContainer } from 'design-kit/overlay/portal'
import { isIOS } from 'design-kit/platform'
import { useContext, useEffect, useEffectEvent } from 'react'
import type { Navigation } from './navigation'
import { receiveNotify } from './notices'

/** Whether the member sees this screen, for effects: it is not drawn again when that changes. */
export function useSight(given?: Navigation) {
  const around = useContext(NavigationContext) as Navigation | undefined
  const navigation = given ?? around
  const container = useContainer()
  const screen = {
    /** It is on top of its stack, in the container in front, and the app is in the foreground. */
    isInFront: () => isAppActive() && container.isInFront() && navigation?.isFocused() !== false,
    /** The host shows nothing over it. Of pages that fill the screen only iOS tells so, and not at once. */
    isUncovered,
    /** Calls back whenever one of the two may have changed. Returns what ends this. */
    onChange(look: () => void) {
      const stops = [
        navigation?.addListener('focus', look),
        navigation?.addListener('blur', look),
        container.onChange(look),
        onCoverChange(look),
        onAppActiveChange(look),
      ]
      return () => {
        for (const stop of stops) stop?.()
      }
    },
    /** Ends when something covers the screen from now on, or after `limit` ms. */
    covered: (limit: number) =>
      new Promise<void>(resolve => {
        const timer = setTimeout(end, limit)
        const stop = screen.onChange(() => (screen.isInFront() && screen.isUncovered()) || end())
        function end() {
          clearTimeout(timer)
          stop()
          resolve()
        }
      }),
  }
  return screen
}

/** What tells of one and the same way back comes within this time, in ms. */
const TOGETHER = 50

/**
 * Calls back once each time the member is back at this screen, whichever way: from another screen or container, a page of
 * the host or another app, or because a new day has begun. Never while anything covers the screen, nor when it opens.
 * `since` is when the member came back, by `performance.now()`: what was asked for after that is as new as can be.
 * What the callback does counts as done by the screen itself. `hearsFailures`: also when a press on the screen has failed.
 */
export function useOnComeBack(callback: (since: number) => unknown, hearsFailures = false) {
  const screen = useSight()
  const comeBack = useEffectEvent(callback)
  useEffect(() => {
    let wasAway = false
    let lastHidden = 0
    let timer: ReturnType<typeof setTimeout>
    function look() {
      clearTimeout(timer)
      const isInFront = screen.isInFront()
      if (!isInFront) wasAway = true
      if (!isInFront || !screen.isUncovered()) lastHidden = performance.now()
      else if (wasAway) {
        const since = Math.max(lastHidden, performance.now() - TOGETHER)
        timer = setTimeout(() => {
          wasAway = false
          byItself(() => comeBack(since))
        }, TOGETHER)
      }
    }
    const returned = () => {
      wasAway = true
      look()
    }
    const stops = [
      screen.onChange(look),
      onNewDay(returned),
      // Of its pages Android tells by the app's state.
      isIOS() ? receiveNotify('refreshRNView', returned) : undefined,
      hearsFailures ? onFailedPress(returned) : undefined,
    ]
    return () => {
      clearTimeout(timer)
      for (const stop of stops) stop?.()
    }
  }, [hearsFailures])
}
