import { useIsOpen } from 'app/utils'
import { isIOS } from 'design-kit/platform'
import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'
import { setPopGesture } from './commands'
import RNBridge, { type Navigation } from './index'
import type { RouteName, RouteParams } from './navigation'
import { hostPageComes } from './notices'
import { useSight } from './sight'

/** Goes back to a screen further down the stack and hands it the parameters. */
export const backToPage = <Name extends RouteName>(
  navigation: Navigation,
  routeName: Name,
  params?: Partial<RouteParams<Name>>,
) => navigation.popTo<RouteName>(routeName, params, { merge: true })

/**
 * Gives a screen its own way back: the hardware button and Android's gesture run `onBack` while the screen is on top, and
 * the iOS swipe, which would pass it by, is switched off. Without `onBack` they leave the screen. Ends when the screen
 * closes, or with the returned function.
 */
export function registerBackHandler(navigation: Navigation, onBack?: () => void): () => void {
  const back = onBack ?? (() => RNBridge.pop(navigation))
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (!navigation.isFocused()) return false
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

/** What wants a way back of its own on the screen in front. Any of them keeps the host from taking a swipe for itself. */
const keepers = new Set<object>()

function keepFromSwiping(keeper: object, isKept: boolean) {
  const wasKept = keepers.size > 0
  if (isKept) keepers.add(keeper)
  else keepers.delete(keeper)
  const isFree = keepers.size === 0
  if (isFree === wasKept) RNBridge.nativeBridge(setPopGesture(isFree)).catch(() => {})
}

/**
 * Gives a screen, or what lies over it, its own way back for as long as it stands. On iOS the host then takes no swipe
 * either, with which it would close the container.
 */
export function useBackHandler(navigation: Navigation, onBack: () => void) {
  const screen = useSight(navigation)
  const back = useEffectEvent(onBack)
  useEffect(() => registerBackHandler(navigation, () => back()), [navigation])
  useEffect(() => {
    if (!isIOS()) return
    const keeper = {}
    const look = () => keepFromSwiping(keeper, screen.isInFront() && screen.isUncovered())
    look()
    const stop = screen.onChange(look)
    return () => {
      stop()
      keepFromSwiping(keeper, false)
    }
  }, [navigation])
}

/** Until a page that the host was asked for covers the screen, in ms. */
const HOST_PAGE_COMES = 500

/**
 * Gives what leaves the screen unseen, behind the host page that was just asked for. As soon as that is in front, Android
 * holds back timers and drawing until the member returns: an inner screen goes at once there, and the first one, with
 * which the host closes the layer, when it is covered.
 */
export function useLeaveUnseen(navigation: Navigation) {
  const isOpen = useIsOpen()
  return () => {
    if (!isIOS() && navigation.canGoBack()) return RNBridge.pop(navigation)
    // Once: a second call would close the container beneath.
    void hostPageComes(HOST_PAGE_COMES).then(() => isOpen.current && RNBridge.pop(navigation))
  }
}

/**
 * The layout effect of a container's root view, which runs before its screens ask for the hardware button. A press that
 * the screens leave alone ends here, as the platform wants it: the containers beneath share the button, and would go back
 * unseen.
 */
export function keepBackButtonInContainer(): () => void {
  // The toolkit takes a function once, so each container needs its own; within a hook the compiler would share it.
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    BackHandler.exitApp()
    return true
  })
  return () => subscription.remove()
}
