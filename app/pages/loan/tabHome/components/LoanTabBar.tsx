/*
 * Draws a floating capsule with two tabs and a highlight that slides to the selected one. The
 * selection belongs to the parent: a press only calls onSelect, and the changed prop then moves
 * the highlight and recolours icon and label. The sizes come from shared constants, from which the
 * length of the slide is worked out.
 */
import { isIOS, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import Svg, { Path } from 'react-native-svg'
import type { LoanHomeTab } from '../../actions/tabSwitch'
import { HIGHLIGHT_INSET, HIGHLIGHT_WIDTH, TAB_BAR_HEIGHT, TAB_BAR_WIDTH, TAB_TITLES } from '../../shared/constants'
import type { LoanHomeAppearance } from '../../shared/homeModel'
import { ACCENT, dueMainText, groundOf, surfaceOf } from '../theme'

/** An icon is a shape in a square of 28, with marks on it. */
const TABS = [
  { tab: 'loan', shape: 'M14 4a10 10 0 1 0 .01 0z', marks: 'M11 18.5v-9l6 9v-9M9 14h10' },
  {
    tab: 'repayment',
    shape: 'M8 4h12a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z',
    marks: 'M10 10h8M10.5 16.5l2.5 2.5 4.5-4.5',
  },
] as const

/**
 * The way from the first tab to the second: the bar's width less both insets and the highlight
 * itself. A bar of 200 with insets of 4 and a highlight of 96 would give 200 - 8 - 96 = 96.
 */
const TRAVEL = TAB_BAR_WIDTH - 2 * HIGHLIGHT_INSET - HIGHLIGHT_WIDTH

interface LoanTabBarProps {
  selected: LoanHomeTab
  onSelect: (tab: LoanHomeTab) => void
  appearance: LoanHomeAppearance
}

/** Floats above the lower edge of the screen. */
export function LoanTabBar({ selected, onSelect, appearance }: LoanTabBarProps) {
  const isDark = appearance === 'dark'
  // The bar stands 20 above the safe area: an inset of 34 puts it 54 above its parent's edge.
  const { bottom } = useSafeAreaInsets()
  // Zero is the left place, so 'loan' must remain the first entry of TABS.
  const toValue = selected === 'loan' ? 0 : TRAVEL
  // The initializer runs once, which keeps one animated value for the life of the bar. It starts
  // at the selected tab, so nothing slides when the bar first appears.
  const [translateX] = useState(() => new Animated.Value(toValue))
  useEffect(() => {
    const easing = Easing.inOut(Easing.ease)
    // Only a transform is animated, which the native driver can handle; the web has no such
    // driver.
    const slide = Animated.timing(translateX, {
      toValue,
      duration: 250,
      easing,
      useNativeDriver: Platform.OS !== 'web',
    })
    slide.start()
    // Ends a slide that is still running when the selection changes again or the bar goes away.
    return () => slide.stop()
  }, [translateX, toValue])

  return (
    <View
      role="tablist"
      style={[styles.capsule, isDark && styles.inTheDark, { bottom: bottom + 20, backgroundColor: surfaceOf(isDark) }]}
    >
      <Animated.View style={[styles.highlight, { backgroundColor: groundOf(isDark), transform: [{ translateX }] }]} />
      {TABS.map(({ tab, shape, marks }, index) => {
        // The titles are read by index, so TAB_TITLES must keep the order of TABS. An active shape
        // is filled with the accent colour, and its marks turn white to stand out from it.
        const isActive = tab === selected
        const color = isActive ? ACCENT : dueMainText(isDark)
        return (
          <Pressable
            key={tab}
            accessibilityRole="tab"
            aria-selected={isActive}
            style={styles.item}
            onPress={() => onSelect(tab)}
          >
            <View>
              <Svg
                width={28}
                height={28}
                viewBox="0 0 28 28"
                fill="none"
                strokeWidth={1.6}
                strokeLinecap="round"
                strokeLinejoin="round"
              >
                <Path d={shape} stroke={color} fill={isActive ? color : 'none'} />
                <Path d={marks} stroke={isActive ? '#FFFFFF' : color} />
              </Svg>
            </View>
            <Text allowFontScaling={false} style={[styles.label, { color, fontSize: isIOS() ? 12 : 11 }]}>
              {TAB_TITLES[index]}
            </Text>
          </Pressable>
        )
      })}
    </View>
  )
}

/**
 * The highlight's left edge must equal the inset, because the slide is measured from there. Its
 * radius is more than half its own height, which still gives round ends.
 */
const styles = StyleSheet.create({
  capsule: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    width: TAB_BAR_WIDTH,
    height: TAB_BAR_HEIGHT,
    paddingHorizontal: HIGHLIGHT_INSET,
    borderRadius: TAB_BAR_HEIGHT / 2,
    boxShadow: '0 4px 16px rgba(0,0,0,0.14)',
  },
  /** In the dark theme it has the same colour as the cards that scroll behind it. */
  inTheDark: { boxShadow: '0 0 0 1px rgba(255,255,255,0.12), 0 4px 16px rgba(0,0,0,0.7)' },
  highlight: {
    position: 'absolute',
    top: HIGHLIGHT_INSET,
    left: HIGHLIGHT_INSET,
    width: HIGHLIGHT_WIDTH,
    height: TAB_BAR_HEIGHT - 2 * HIGHLIGHT_INSET,
    borderRadius: TAB_BAR_HEIGHT / 2,
  },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { minWidth: 65, textAlign: 'center' },
})
