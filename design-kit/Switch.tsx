/*
 * Draws a switch whose state belongs to its owner. A tap goes through `toggle`, which reports the
 * opposite of the current `checked`; only when the owner passes the new value does the knob get a
 * new place and slide there. Sizes come in design units and go through `px` before they are drawn.
 */
import { useCallback, useEffect } from 'react'
import { Animated, I18nManager, Keyboard, Pressable, StyleSheet, useAnimatedValue } from 'react-native'
import { px, touchSlop } from './helpers'
import { Text } from './primitives'
import { useTheme } from './theme'
import { useLatest } from './useLatest'

export const SWITCH_PADDING = 4
export const SWITCH_WIDTH = 36
export const SWITCH_HEIGHT = 20
/** Milliseconds of the knob's slide. */
export const DURATION = 100

export type SwitchProps = {
  checked?: boolean
  disabled?: boolean
  /** Gets the wanted state; the switch moves when its owner passes it as `checked`. */
  onChange?: (checked: boolean) => void
  /** Design units, like `height`. */
  width?: number
  height?: number
  duration?: number
  activeBackground?: string
  /**
   * Colours the knob, also while the switch is disabled; `activeBackground` gives way to the
   * theme's colour then.
   */
  toggleColor?: string
  /**
   * The text is drawn inside the knob and slides along with it.
   */
  showText?: boolean
  /** Names what a tap does, so it shows while the switch is off. */
  onText?: string
  offText?: string
  accessibilityLabel?: string
  testID?: string
}

/**
 * The behaviour without the look. It does not know about `disabled`: `Switch` leaves that to its
 * `Pressable`, so another caller has to block the tap itself.
 */
export function useSwitch({ checked = false, onChange }: Pick<SwitchProps, 'checked' | 'onChange'>) {
  const latest = useLatest({ checked, onChange })
  // A stable function, which callers may keep. It uses the latest properties.
  const toggle = useCallback(() => {
    // Comes before `onChange`, so the keyboard is told to close even when no handler was passed.
    Keyboard.dismiss()
    latest.current.onChange?.(!latest.current.checked)
  }, [latest])
  return { toggle }
}

export function Switch({
  checked = false,
  disabled = false,
  onChange,
  width = SWITCH_WIDTH,
  height = SWITCH_HEIGHT,
  duration = DURATION,
  activeBackground,
  toggleColor,
  showText,
  onText = 'ON',
  offText = 'OFF',
  accessibilityLabel,
  testID,
}: SwitchProps) {
  const { colors } = useTheme()
  const { toggle } = useSwitch({ checked, onChange })

  // The padding is kept above and below: a height of 20 leaves a knob of 12.
  const knob = height - 2 * SWITCH_PADDING
  // The distance from the starting edge: 4 when off, and 36 - 4 - 12 = 20 when on, before `px`.
  // `translateX` is not mirrored in right-to-left layouts, where the knob starts at the right
  // edge, so the sign is turned there.
  const place = px(checked ? width - SWITCH_PADDING - knob : SWITCH_PADDING) * (I18nManager.isRTL ? -1 : 1)
  // Starts at the first place, so a switch that mounts checked does not slide in.
  const position = useAnimatedValue(place)
  // Runs when the place changes, be it through `checked` or a size. The cleanup stops a slide
  // under way, and the next one goes on from where the knob is.
  useEffect(() => {
    const slide = Animated.timing(position, { toValue: place, duration, useNativeDriver: true })
    slide.start()
    return () => slide.stop()
  }, [place])

  const across = touchSlop(px(width))
  const down = touchSlop(px(height))
  // `||` lets an empty `activeBackground` fall back to the theme as well.
  const on = disabled ? colors.primary400 : activeBackground || colors.colorPrimary
  const off = disabled ? colors.colorPrimaryDisabled : colors.gray200
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      hitSlop={{ left: across, right: across, top: down, bottom: down }}
      onPress={toggle}
      style={[
        styles.track,
        { width: px(width), height: px(height), borderRadius: px(width), backgroundColor: checked ? on : off },
      ]}
      testID={testID}
    >
      <Animated.View
        style={[
          styles.knob,
          {
            width: px(knob),
            height: px(knob),
            borderRadius: px(knob),
            backgroundColor: toggleColor ?? colors.iconWhite,
            transform: [{ translateX: position }],
          },
        ]}
      >
        {showText && (
          <Text fontSize={px(12)} color="black" textAlign="center" width={px(width)} numberOfLines={1}>
            {checked ? offText : onText}
          </Text>
        )}
      </Animated.View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  track: { justifyContent: 'center' },
  knob: { alignItems: 'center', justifyContent: 'center' },
})
