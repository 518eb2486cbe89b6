import { NavigationContext } from '@react-navigation/native'
import { isAppActive } from 'app/platform/appState'
import { px, useIsInFront, useTheme } from 'design-kit'
import {
  Children,
  isValidElement,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'

interface PagingViewProps {
  /** One for each page. */
  children?: ReactNode
  /** Without a height it is as high as its highest page. */
  style?: StyleProp<ViewStyle>
  /** The first page follows the last one. For this it renders twice. */
  loop?: boolean
  /** Turns the pages while the screen is in front and the user does not touch them. */
  autoplay?: boolean
  /** Seconds on each page, at least 1. */
  autoplayTimeout?: number
  /** False lets it rest between two pages. */
  pagingEnabled?: boolean
  showsPagination?: boolean
  /** Of the row of dots, which lies over the foot of the pages. `position: 'relative'` puts it under them. */
  paginationStyle?: StyleProp<ViewStyle>
  dotStyle?: StyleProp<ViewStyle>
  activeDotStyle?: StyleProp<ViewStyle>
  onIndexChanged?: (index: number) => void
  accessibilityLabel?: string
  /** It has no arrow buttons, and keeps all its pages attached. */
  showsButtons?: false
  removeClippedSubviews?: false
}

/** Shows its children one at a time, side by side, with a dot for each. */
export function PagingView(props: PagingViewProps) {
  const { loop, autoplay, autoplayTimeout = 5, pagingEnabled = true, showsPagination = true, onIndexChanged } = props
  const { colors } = useTheme()
  const navigation = useContext(NavigationContext)
  const isInFront = useIsInFront()
  const scroller = useRef<ScrollViewInstance>(null)
  const [width, setWidth] = useState(0)
  const [reached, setReached] = useState(0)
  const [isHeld, setIsHeld] = useState(false)

  const pages = Children.toArray(props.children).map((page, at) => ({
    page,
    key: isValidElement(page) ? page.key : at,
  }))
  const count = pages.length
  const index = Math.max(Math.min(reached, count - 1), 0)
  const loops = !!loop && count > 1
  const goTo = (page: number, animated: boolean) => scroller.current?.scrollTo({ x: page * width, animated })

  const turn = useEffectEvent(() => isAppActive() && navigation?.isFocused() !== false && goTo(index + 1, true))
  const turns = !!autoplay && isInFront && !isHeld && (loops || index < count - 1)
  // Each page gets its whole time, also one that the user has turned to.
  useEffect(() => {
    if (!turns) return
    const timer = setInterval(() => turn(), Math.max(autoplayTimeout, 1) * 1000)
    return () => clearInterval(timer)
  }, [turns, index, autoplayTimeout])

  useEffect(() => {
    if (index > 0) goTo(index, false)
  }, [width])

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!width || !count) return
    const offset = Math.max(nativeEvent.contentOffset.x, 0)
    // Jumps from the copy of the first page to that page itself.
    if (loops && offset > count * width - 1) goTo(0, false)
    const nearest = Math.round(offset / width)
    const next = loops ? nearest % count : Math.min(nearest, count - 1)
    if (next === index) return
    setReached(next)
    onIndexChanged?.(next)
  }

  const size: ViewStyle = width ? { width } : styles.unmeasured
  return (
    <View style={[styles.box, props.style]}>
      <ScrollView
        ref={scroller}
        horizontal
        accessibilityLabel={props.accessibilityLabel}
        pagingEnabled={pagingEnabled}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={!width && styles.unmeasured}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
        onScroll={follow}
        onScrollBeginDrag={() => setIsHeld(true)}
        onScrollEndDrag={() => setIsHeld(false)}
      >
        {pages.map(({ page, key }) => (
          <View key={key} style={size}>
            {page}
          </View>
        ))}
        {loops && (
          <View aria-hidden style={size}>
            {pages[0]?.page}
          </View>
        )}
      </ScrollView>
      {showsPagination && (
        <View style={[styles.dots, props.paginationStyle]}>
          {pages.map(({ key }, at) => (
            <View
              key={key}
              testID={at === index ? 'active-dot' : 'dot'}
              style={
                at === index
                  ? [styles.dot, { backgroundColor: colors.colorPrimary }, props.activeDotStyle]
                  : [styles.dot, { backgroundColor: colors.colorPrimaryDisabled }, props.dotStyle]
              }
            />
          ))}
        </View>
      )}
    </View>
  )
}

/** The same view, by its other name. */
export { PagingView as PagedCarousel }

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  unmeasured: { width: '100%' },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: px(8),
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: { width: px(6), height: px(6), borderRadius: px(3), marginHorizontal: px(3) },
})
