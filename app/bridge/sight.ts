import { NavigationContext } from '@react-navigation/native'
import { isAppActive, onAppActiveChange } from 'app/platform/appState'
import { byItself } from 'app/utils/interaction/byItself'
import { onFailedPress } from 'app/utils/interaction/useOneAtATime'
import { onNewDay } from 'app/utils/time/today'
import { wait } from 'app/utils/time/wait'
import { isUncovered, onCoverChange } from 'design-kit/overlay/cover'
import { frontId, useContainer, whenInFront } from 'design-kit/overlay/portal'
import { isIOS } from 'design-kit/platform'
import { useContext, useEffect, useEffectEvent } from 'react'
import type { Navigation } from './navigation'
import { receiveNotify } from './notices'

/** Whether the member can see this screen. For effects and handlers: a change does not re-render the screen. */
export function useSight(given?: Navigation) {
  const around = useContext(NavigationContext) as Navigation | undefined
  const navigation = given ?? around
  const container = useContainer()
  const screen = {
    /** The screen is on top of its stack, in the container in front, and the app is in the foreground. */
    isInFront: () => isAppActive() && container.isInFront() && navigation?.isFocused() !== false,
    /**
     * It is in front, and nothing of the host covers it. Full-screen pages of the host are reported only by iOS, and with
     * a delay.
     */
    isVisible: () => screen.isInFront() && isUncovered(),
    untilInFront: () => untilInFront(container),
    /** Calls back whenever one of the two may have changed. Returns the unsubscribe function. */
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
    /** Resolves when something next covers the screen, at the latest after `limit` ms. */
    covered: (limit: number) =>
      new Promise<void>(resolve => {
        const timer = setTimeout(end, limit)
        const stop = screen.onChange(() => screen.isVisible() || end())
        function end() {
          clearTimeout(timer)
          stop()
          resolve()
        }
      }),
  }
  return screen
}

/** One return can fire several events. All of them arrive within this time, in ms. */
const TOGETHER = 50

/** How long a slow phone may take to report a return to `useOnComeBack`, in ms. */
export const RETURN_SHOWS = 200

/**
 * Resolves at once, or when the member is back if the host has opened another container over this screen. Await it after
 * a request, before you open a dialog or a page of the host, or call `RNBridge.exit`: these always go to the container
 * in front.
 */
export async function untilInFront(navigation: Pick<Navigation, 'getId'>) {
  const id = navigation.getId()
  if (frontId() === id) return
  await new Promise<void>(resolve => whenInFront(id, resolve))
  // Otherwise `useOnComeBack` would take this return for the one from the page that now opens.
  await wait(RETURN_SHOWS)
}

/**
 * Calls back once whenever the member returns to this screen: from another screen or container, a page of the host or
 * another app. A new day counts as a return too. It does not run while anything covers the screen, nor when the screen
 * opens. `since` is the `performance.now()` time of the return: data that was requested later is fresh. Requests in the
 * callback count as sent by the screen itself (`byItself`). With `hearsFailures` it also runs after a press on the
 * screen has failed: if there was no return, `isReturn` is false.
 */
export function useOnComeBack(callback: (since: number, isReturn: boolean) => unknown, hearsFailures = false) {
  const screen = useSight()
  const comeBack = useEffectEvent(callback)
  useEffect(() => {
    // A part of the screen may mount while the host's sign-in lies over it.
    let wasAway = !screen.isInFront()
    let hasFailed = false
    /** Data that was requested earlier is stale. */
    let staleUntil = 0
    let timer: ReturnType<typeof setTimeout>
    function look() {
      clearTimeout(timer)
      const isInFront = screen.isInFront()
      if (!isInFront) wasAway = true
      if (!screen.isVisible()) staleUntil = performance.now()
      else if (wasAway || hasFailed) {
        const isReturn = wasAway
        const since = Math.max(staleUntil, performance.now() - TOGETHER)
        timer = setTimeout(() => {
          wasAway = hasFailed = false
          byItself(() => comeBack(since, isReturn))
        }, TOGETHER)
      }
    }
    const returned = () => {
      wasAway = true
      look()
    }
    function failed() {
      staleUntil = performance.now()
      hasFailed = true
      look()
    }
    const stops = [
      screen.onChange(look),
      onNewDay(returned),
      // On Android the app's state, to which `onChange` listens, reports a return from the host's pages.
      isIOS() ? receiveNotify('refreshRNView', returned) : undefined,
      hearsFailures ? onFailedPress(failed) : undefined,
    ]
    return () => {
      clearTimeout(timer)
      for (const stop of stops) stop?.()
    }
  }, [hearsFailures])
}
