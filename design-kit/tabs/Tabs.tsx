import { type ReactNode, useEffect, useRef, useState } from 'react'
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native'
import { deviceWidth, ONE_PIXEL, px } from '../helpers'
import { Text } from '../primitives'
import { useTheme } from '../theme'

export type TabScene = {
  title: string
  key: string
  /** Drawn in the upper right corner of the tab. */
  badge?: ReactNode
  /** Draws the tab's page. */
  scene: () => ReactNode
}

export type TabsProps = {
  scenes: TabScene[]
  /** The tab that shows first. */
  initialIndex?: number
  /** Builds a page when its tab is first shown, not before. */
  lazy?: boolean
  /** Of the mark under the active tab; a width in percent is one of the whole bar. */
  indicatorStyle?: StyleProp<ViewStyle>
  /** Colour of the active title, so spelled by all callers. */
  activedColor?: string
  textStyle?: StyleProp<TextStyle>
  tabBarStyle?: StyleProp<ViewStyle>
  tabItemStyle?: StyleProp<ViewStyle>
  /** Gets the key of the tab that has just become active. */
  onIndexChange?: (key: string) => void
}

/** A page of its own component, so that `scene` may use hooks. */
const Page = ({ scene }: Pick<TabScene, 'scene'>) => scene()

const useWidth = () => {
  const [width, setWidth] = useState(deviceWidth)
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width || deviceWidth)
  return [width, onLayout] as const
}

/** Moves `offset` with the pages, on the phone's own drawing thread. */
const useScroll = (offset: Animated.Value, listener: (event: NativeSyntheticEvent<NativeScrollEvent>) => void) =>
  Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: true, listener })

/** A bar of tabs above their pages. A press or a swipe moves between them; pages once shown are kept. */
export function Tabs({
  scenes,
  initialIndex = 0,
  lazy,
  indicatorStyle,
  activedColor,
  textStyle,
  tabBarStyle,
  tabItemStyle,
  onIndexChange,
}: TabsProps) {
  const { colors } = useTheme()
  const [active, setActive] = useState(initialIndex)
  const [shown, setShown] = useState([initialIndex])
  const [barWidth, measureBar] = useWidth()
  const [width, measurePages] = useWidth()
  const offset = useAnimatedValue(initialIndex * deviceWidth)
  const pager = useRef<ScrollViewInstance>(null)
  /** The page that a press is scrolling to: those passed on the way do not become active. */
  const target = useRef<number | null>(null)

  useEffect(() => {
    if (active > 0) pager.current?.scrollTo({ x: active * width, animated: false })
  }, [width])

  const activate = (index: number) => {
    if (index === active || !scenes[index]) return
    setActive(index)
    if (!shown.includes(index)) setShown([...shown, index])
    onIndexChange?.(scenes[index].key)
  }
  const press = (index: number) => {
    if (index === active) return
    target.current = index
    pager.current?.scrollTo({ x: index * width, animated: true })
    activate(index)
  }
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width
    if (target.current === null) activate(Math.round(position))
    else if (Math.abs(position - target.current) < 0.01) target.current = null
  }
  const onScroll = useScroll(offset, follow)
  const letGo = () => {
    target.current = null
  }

  const tabWidth = barWidth / scenes.length
  const first = (tabWidth - barWidth) / 2
  return (
    <View style={styles.fill}>
      <View
        style={[
          styles.bar,
          { backgroundColor: colors.colorBackgroundWhite, borderColor: colors.colorSeparateLine },
          tabBarStyle,
        ]}
      >
        <View accessibilityRole="tablist" onLayout={measureBar} style={styles.row}>
          {scenes.map(({ key, title, badge }, index) => (
            <TouchableOpacity
              key={key}
              accessibilityRole="tab"
              accessibilityState={{ selected: index === active }}
              activeOpacity={0.6}
              onPress={() => press(index)}
              style={[styles.tab, tabItemStyle]}
            >
              <Text
                variant={index === active ? 'fontT3_M' : 'fontT3'}
                numberOfLines={1}
                adjustsFontSizeToFit
                style={[
                  { color: colors.colorTextNormal },
                  textStyle,
                  index === active && { color: activedColor ?? colors.colorPrimary },
                ]}
              >
                {title}
              </Text>
              {badge && <View style={styles.badge}>{badge}</View>}
            </TouchableOpacity>
          ))}
          <Animated.View
            pointerEvents="none"
            style={[
              styles.track,
              {
                transform: [
                  {
                    translateX: offset.interpolate({
                      inputRange: [0, width],
                      outputRange: [first, first + tabWidth],
                    }),
                  },
                ],
              },
            ]}
          >
            <View style={[styles.indicator, { backgroundColor: colors.colorPrimary }, indicatorStyle]} />
          </Animated.View>
        </View>
      </View>
      <Animated.ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        contentOffset={{ x: initialIndex * deviceWidth, y: 0 }}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onLayout={measurePages}
        onTouchStart={letGo}
        onScroll={onScroll}
        style={styles.fill}
      >
        {scenes.map(({ key, scene }, index) => (
          <View key={key} aria-hidden={index !== active} style={{ width }}>
            {(!lazy || shown.includes(index)) && <Page scene={scene} />}
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { borderBottomWidth: ONE_PIXEL },
  row: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: px(4) },
  badge: { position: 'absolute', top: 0, right: 0 },
  track: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  indicator: { width: px(24), height: 2, borderRadius: 10 },
})
