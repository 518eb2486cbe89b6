import { useCallback } from 'react'
import { Platform, StatusBar, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isAndroid } from './platform'
import { pxToDp } from './scaling'

/** From this system version on, Android draws the layer beneath its status and navigation bars. */
const EDGE_TO_EDGE_API_LEVEL = 35

const drawsEdgeToEdge = () => isAndroid() && Number(Platform.Version) >= EDGE_TO_EDGE_API_LEVEL

/** The room that a page leaves under its last control for Android's navigation bar; 0 where the system leaves it. */
export function useNavigationBar() {
  const { bottom } = useSafeAreaInsets()
  return { navigationBarHeight: drawsEdgeToEdge() ? bottom : 0 }
}

/** How far a screen moves its navigator bar down and its bottom buttons up; nothing where the system does it. */
export function usePageContainer() {
  const { top, bottom } = useSafeAreaInsets()
  const isEdgeToEdge = drawsEdgeToEdge()
  const fixedStatusBarTop = isEdgeToEdge ? Math.max(top, StatusBar.currentHeight ?? 0) || 24 : undefined
  const fixedButtonBottom = isEdgeToEdge ? Math.max(bottom, 0) + 12 : undefined

  /** For the area under a page's content: its buttons stand in line with the cards above them. */
  const footStyle: ViewStyle = {
    paddingHorizontal: pxToDp(16),
    ...(fixedButtonBottom !== undefined && { paddingBottom: fixedButtonBottom }),
  }

  // Screens hand this on to parts that redraw whenever it changes.
  const getNavigatorBarStyle = useCallback(
    (style: ViewStyle = {}): ViewStyle =>
      fixedStatusBarTop === undefined ? style : { ...style, paddingTop: fixedStatusBarTop, marginTop: 0 },
    [fixedStatusBarTop],
  )
  return { fixedStatusBarTop, fixedButtonBottom, footStyle, getNavigatorBarStyle }
}
