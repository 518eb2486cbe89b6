import { useCallback } from 'react'
import type { ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isAndroid } from './platform'
import { pxToDp } from './scaling'

/** The room that a page leaves under its last control for Android's navigation bar; iOS has a safe area instead. */
export function useNavigationBar() {
  const { bottom } = useSafeAreaInsets()
  return { navigationBarHeight: isAndroid() ? bottom : 0 }
}

/**
 * How far a screen moves its navigator bar down and its bottom buttons up on Android; the kit does it on iOS. The
 * insets tell what the system's bars cover: nothing where the host's container keeps clear of them.
 */
export function usePageContainer() {
  const { top, bottom } = useSafeAreaInsets()
  const fixedStatusBarTop = (isAndroid() && top) || undefined
  const fixedButtonBottom = isAndroid() ? bottom + 12 : undefined

  /** For the area under a page's content: its buttons are aligned with the cards above them. */
  const footStyle: ViewStyle = {
    paddingHorizontal: pxToDp(16),
    ...(fixedButtonBottom !== undefined && { paddingBottom: fixedButtonBottom }),
  }

  // Screens pass this to components that re-render whenever it changes.
  const getNavigatorBarStyle = useCallback(
    (style: ViewStyle = {}): ViewStyle =>
      fixedStatusBarTop === undefined ? style : { ...style, paddingTop: fixedStatusBarTop, marginTop: 0 },
    [fixedStatusBarTop],
  )
  return { fixedStatusBarTop, fixedButtonBottom, footStyle, getNavigatorBarStyle }
}
