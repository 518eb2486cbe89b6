import { useIsOpen } from 'app/utils'
import { frontId } from 'design-kit/overlay/portal'
import { isIOS } from 'design-kit/platform'
import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'
import { setPopGesture } from './commands'
import RNBridge, { closeContainer, type Navigation } from './index'
import type { RouteName, RouteParams } from './navigation'
import { hostPageComes } from './notices'
import { useSight } from './sight'

/** Goes back to a screen further down the stack, with these parameters. */
export const backToPage = <Name extends RouteName>(
  navigation: Navigation,
  routeName: Name,
  params?: Partial<RouteParams<Name>>,
) => navigation.popTo<RouteName>(routeName, params, { merge: true })

/**
 * While the screen is on top, the hardware button and Android's back gesture call `onBack`, and the iOS swipe is
 * disabled, because it would not call it. Without `onBack` all of them leave the screen. Ends when the screen closes,
 * or when the returned function is called.
 */
export function registerBackHandler(navigation: Navigation, onBack?: () => void): () => void {
  const back = onBack ?? (() => RNBridge.pop(navigation))
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (!navigation.isFocused() || frontId() !== navigation.getId()) return false
    back()
    return true
  })
  if (onBack) navigation.setOptions({ gestureEnabled: false })
  const stopListening = navigation.addListener('beforeRemove', release)
  function release() {
    subscription.remove()
    stopListening()
  }
  return release
}

/** One entry for each back handler on the screen in front. While there is any, the host does not react to swipes. */
const keepers = new Set<object>()

function keepFromSwiping(keeper: object, isKept: boolean) {
  const wasKept = keepers.size > 0
  if (isKept) keepers.add(keeper)
  else keepers.delete(keeper)
  const isFree = keepers.size === 0
  if (isFree === wasKept) RNBridge.nativeBridge(setPopGesture(isFree)).catch(() => {})
}

/**
 * Calls `onBack` instead of leaving the screen, while the component that uses this is mounted. On iOS the host then
 * ignores swipes too, with which it would close the container.
 */
export function useBackHandler(navigation: Navigation, onBack: () => void) {
  const screen = useSight(navigation)
  const back = useEffectEvent(onBack)
  useEffect(() => registerBackHandler(navigation, () => back()), [navigation])
  useEffect(() => {
    if (!isIOS()) return
    const keeper = {}
    const look = () => keepFromSwiping(keeper, screen.isVisible())
    look()
    const stop = screen.onChange(look)
    return () => {
      stop()
      keepFromSwiping(keeper, false)
    }
  }, [navigation])
}

/** How long a page of the host may take to cover the screen, in ms. */
const HOST_PAGE_COMES = 500

/**
 * Returns a function that leaves the screen behind a host page that was just opened, so that the member does not see
 * it. Once that page is in front, Android pauses timers and rendering until the member returns. So it leaves an inner
 * screen at once there. It leaves the first screen, with which the host closes the layer, only when the page covers it.
 */
export function useLeaveUnseen(navigation: Navigation) {
  const isOpen = useIsOpen()
  return () => {
    if (!isIOS() && navigation.canGoBack()) return RNBridge.pop(navigation)
    // Only once: a second call would close the container beneath.
    void hostPageComes(HOST_PAGE_COMES).then(() => isOpen.current && RNBridge.pop(navigation))
  }
}

/**
 * For a layout effect of a container's stack, which runs before its screens subscribe to the hardware button. A press
 * that no screen handles then gets the platform's default. Otherwise it would reach the containers beneath, which share
 * the button, and they would go back unseen.
 */
export function keepBackButtonInContainer(id?: string): () => void {
  // React Native ignores a function that is already subscribed, so each container needs a new one. In a hook, React
  // Compiler would reuse it.
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (frontId() !== id) return false
    closeContainer(BackHandler.exitApp)
    return true
  })
  return () => subscription.remove()
}
