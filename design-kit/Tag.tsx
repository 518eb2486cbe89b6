/*
 * Draws a chip with a label, a check mark in its corner and an optional close button. `useTag`
 * keeps whether it is checked or closed; the owner hears of changes but does not control them.
 * Text properties are handed to the label, while the remaining look goes to the box around it.
 */
import type { LayoutProps } from '@shopify/restyle'
import { type ReactNode, useState } from 'react'
import { StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { ONE_PIXEL, px } from './helpers'
import { IconFont } from './icon/IconFont'
import { Box, type BoxProps, Text } from './primitives'
import { type ColorToken, type Theme, useTheme } from './theme'

/**
 * Kept apart from the box properties because a React Native `View` does not pass text styles on to
 * the text inside it.
 */
type Typography = Pick<
  TextStyle,
  | 'fontSize'
  | 'fontStyle'
  | 'fontWeight'
  | 'letterSpacing'
  | 'lineHeight'
  | 'textAlign'
  | 'textDecorationLine'
  | 'textDecorationStyle'
  | 'textTransform'
>
/**
 * Keys that `Tag` does not name itself, such as a margin on one border or a width, reach the `Box`
 * through its rest properties.
 */
type BoxLook = Pick<
  BoxProps,
  Extract<keyof BoxProps, `border${string}` | 'opacity' | 'backgroundColor'> | keyof LayoutProps<Theme>
>
export type TagProps = Typography &
  BoxLook & {
    text?: ReactNode
    /**
     * `string & {}` admits any string while editors still suggest the three names. A name without
     * an entry in `paddings` is drawn as `middle`.
     */
    size?: 'large' | 'middle' | 'small' | (string & {})
    /** Makes the background transparent. */
    ghost?: boolean
    /**
     * Shows the close button, though not on a disabled tag.
     */
    closable?: boolean
    disabled?: boolean
    /** Whether it is checked at first; from then on the tag keeps its own state. */
    selected?: boolean
    onSelect?: (checked: boolean) => void
    onClose?: () => void
    /**
     * Left out, it depends on `disabled`: 'gray300' for a disabled tag, otherwise 'whiteFont'.
     */
    color?: ColorToken
  }

/**
 * Worked out once, when the module loads, so the paddings do not follow a later change in what
 * `px` returns.
 */
const paddings: Record<string, { paddingHorizontal: number; paddingVertical: number }> = {
  large: { paddingHorizontal: px(16), paddingVertical: px(8) },
  middle: { paddingHorizontal: px(12), paddingVertical: px(6) },
  small: { paddingHorizontal: px(4), paddingVertical: px(4) },
}

/**
 * The state of a tag without its look. A later change of `selected` or `disabled` differs in
 * effect: the first is ignored after mounting, the second counts from the next render.
 */
export function useTag({
  selected = false,
  disabled,
  onClose,
  onSelect,
}: Pick<TagProps, 'selected' | 'disabled' | 'onClose' | 'onSelect'>) {
  const [checked, setChecked] = useState(selected)
  // Nothing sets this back to false: a closed tag appears again only when it is mounted anew, for
  // instance under another `key`.
  const [closed, setClosed] = useState(false)
  return {
    checked,
    closed,
    handlePress() {
      // `Tag` also disables its touchable; this check covers callers that use the hook alone.
      if (disabled) return
      setChecked(!checked)
      // Gets the same value that the state takes: a tag that was checked reports `false`.
      onSelect?.(!checked)
    },
    // Does not look at `disabled`; `Tag` simply draws no close button then.
    handleDelete() {
      setClosed(true)
      onClose?.()
    },
  }
}

/** A small chip that can be checked and closed. */
export function Tag({
  text,
  size = 'middle',
  ghost,
  closable,
  disabled = false,
  selected,
  onSelect,
  onClose,
  color = disabled ? 'gray300' : 'whiteFont',
  backgroundColor = 'gray',
  borderColor = backgroundColor,
  borderWidth = ONE_PIXEL,
  borderRadius = 'borderRadiusX4',
  justifyContent = 'center',
  alignItems = 'center',
  fontSize = px(12),
  fontStyle,
  fontWeight,
  letterSpacing,
  lineHeight,
  textAlign,
  textDecorationLine,
  textDecorationStyle,
  textTransform,
  ...box
}: TagProps) {
  const { colors } = useTheme()
  const { checked, closed, handlePress, handleDelete } = useTag({ selected, disabled, onClose, onSelect })
  // Must stay below the hooks, which React needs in the same order at each render. The component
  // itself stays mounted and remembers that it is closed.
  if (closed) return null

  // The first match wins: a tag that is ghost, disabled and checked gets 'colorPrimaryDisabled'.
  // Without any of these it is `borderColor`, which follows the background unless given.
  const border = ghost && disabled ? 'colorPrimaryDisabled' : checked ? 'primary200' : borderColor
  return (
    <View style={styles.chip}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ disabled, selected: checked }}
        activeOpacity={disabled ? 1 : 0.5}
        disabled={disabled}
        hitSlop={{ top: 8, bottom: 8 }}
        onPress={handlePress}
      >
        <Box
          {...box}
          backgroundColor={ghost ? 'transparent' : backgroundColor}
          borderColor={border}
          borderWidth={borderWidth}
          borderRadius={borderRadius}
          justifyContent={justifyContent}
          alignItems={alignItems}
          style={[styles.box, paddings[size] ?? paddings.middle]}
        >
          <Text
            color={color}
            style={{
              fontSize,
              fontStyle,
              fontWeight,
              letterSpacing,
              lineHeight,
              textAlign,
              textDecorationLine,
              textDecorationStyle,
              textTransform,
            }}
          >
            {text}
          </Text>
          {checked && (
            <View pointerEvents="none" style={styles.check}>
              <Svg width={px(28)} height={px(28)} viewBox="0 0 28 28">
                <Path d="M28 13v15H13z" fill={colors.colorPrimary} />
                <Path d="M20.5 23.5l2 2 3.5-4.2" stroke={colors.iconWhite} strokeWidth={1.4} fill="none" />
              </Svg>
            </View>
          )}
        </Box>
      </TouchableOpacity>
      {closable && !disabled && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="Remove"
          activeOpacity={0.5}
          hitSlop={{ top: 18, right: 18, bottom: 10, left: 10 }}
          onPress={handleDelete}
          style={styles.close}
        >
          <Box backgroundColor="gray100" style={styles.backing}>
            <IconFont name="closeCircle" size={px(10)} color={colors.gray500} />
          </Box>
        </TouchableOpacity>
      )}
    </View>
  )
}

/**
 * `overflow` clips the check mark to the rounded corner of the box. The close button hangs 4 units
 * outside that corner, so it belongs to the chip around the box, where it is not cut off.
 * `alignSelf` keeps the chip as wide as its content.
 */
const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start' },
  box: { overflow: 'hidden' },
  check: { position: 'absolute', right: 0, bottom: 0 },
  close: {
    position: 'absolute',
    top: px(-4),
    right: px(-4),
    width: px(8),
    height: px(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  backing: { borderRadius: px(8) },
})
