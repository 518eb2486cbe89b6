/*
 * Draws one row: a picture, a title with a second line, values on the right and an arrow, each
 * part but the title and the value box left out when it has nothing to show. The outer touchable
 * takes the press and speaks to screen readers, the box inside it carries the background and the
 * least height, and the inner row carries the contents and the line at the foot. One handler
 * decides whether a press reaches the caller.
 */
import type { ReactNode } from 'react'
import {
  type AccessibilityRole,
  type AccessibilityState,
  Image,
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native'
import { ONE_PIXEL, px } from '../helpers'
import { IconFont } from '../icon/IconFont'
import { Label } from '../Label'
import { Box, Flex, Text } from '../primitives'
import type { ColorToken } from '../theme'

export type ListItemProps = {
  title?: ReactNode
  subTitle?: ReactNode
  /** The second line when there is no `subTitle`. */
  brief?: ReactNode
  /** A picture's address, or an element. */
  thumb?: ReactNode
  /** Design units. */
  thumbSize?: number
  extra?: ReactNode
  subExtra?: ReactNode
  /** Lets the texts on the right take more than one line. */
  wrap?: boolean
  /**
   * 'down' and 'up' choose their own icon, and any other text that isn't empty gives the one that
   * points right. An element is drawn as it is, and a falsy value leaves no room for an arrow:
   * `CheckListItem` passes false for an unchecked row.
   */
  arrow?: 'horizontal' | 'down' | 'up' | ReactNode
  required?: boolean
  onPress?: () => void
  /** So spelled by all callers. */
  diabled?: boolean
  type?: 'default' | 'card'
  /**
   * Used as given, while `thumbSize` goes through `px` here.
   */
  minHeight?: number
  backgroundColor?: ColorToken
  style?: StyleProp<ViewStyle>
  /** Of the inner row, which carries the line at the foot. */
  contentStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  subTitleStyle?: StyleProp<TextStyle>
  /**
   * Applied only when there is an `onPress`.
   */
  accessibilityRole?: AccessibilityRole
  accessibilityState?: AccessibilityState
}

export function ListItem({
  title,
  subTitle,
  brief,
  thumb,
  thumbSize = 24,
  extra,
  subExtra,
  wrap,
  arrow,
  required,
  onPress,
  diabled,
  type = 'default',
  minHeight = px(50),
  backgroundColor = 'white',
  style,
  contentStyle,
  titleStyle,
  subTitleStyle,
  accessibilityRole = 'button',
  accessibilityState,
}: ListItemProps) {
  // An empty `subTitle` gives way too, which `??` would not do: '' with the brief 'Brief' shows
  // 'Brief'.
  const secondLine = subTitle || brief
  // Undefined lifts the limit. The title and the second line keep to one line either way.
  const rightLines = wrap ? undefined : 1

  const press = () => {
    // Leaves before the keyboard is dismissed, so a press on a disabled row changes nothing. A row
    // that merely lacks `onPress` still closes the keyboard.
    if (diabled) return
    Keyboard.dismiss()
    onPress?.()
  }
  // Without `onPress` the row has no role, is not focusable and does not fade when touched. The
  // caller's accessibility state is spread last, so its `disabled` replaces the one taken from
  // `diabled`, even when it is undefined.
  return (
    <TouchableOpacity
      accessible={!!onPress}
      focusable={!!onPress}
      accessibilityRole={onPress && accessibilityRole}
      accessibilityState={{ disabled: !!diabled, ...accessibilityState }}
      activeOpacity={onPress && !diabled ? 0.5 : 1}
      onPress={press}
    >
      <Box
        justifyContent="center"
        paddingTop="spacingX2"
        paddingHorizontal="spacingX8"
        backgroundColor={backgroundColor}
        borderRadius={type === 'card' ? 'borderRadiusX6' : 'borderRadiusNull'}
        style={[{ minHeight }, style]}
      >
        <Flex borderColor="colorSeparateLine" style={[styles.content, diabled && styles.disabled, contentStyle]}>
          {!!thumb && (
            <Box paddingRight="spacingX4">
              {typeof thumb === 'string' ? (
                <Image source={{ uri: thumb }} style={{ width: px(thumbSize), height: px(thumbSize) }} />
              ) : (
                thumb
              )}
            </Box>
          )}
          {required && (
            <Text variant="fontT3" color="colorError" marginRight="spacingX2">
              *
            </Text>
          )}
          <Box flex={1} justifyContent="center" alignItems="flex-start">
            <Label variant="fontT3" color="colorTextMain" numberOfLines={1} style={titleStyle}>
              {title}
            </Label>
            {!!secondLine && (
              <Box marginTop="spacingX2">
                <Label variant="fontT2" color="colorTextAssist" numberOfLines={1} style={subTitleStyle}>
                  {secondLine}
                </Label>
              </Box>
            )}
          </Box>
          <Box marginLeft="spacingX10" alignItems="center" style={styles.right}>
            <Label variant="fontT3" color="colorTextMain" numberOfLines={rightLines} style={styles.value}>
              {extra}
            </Label>
            {!!subExtra && (
              <Box marginTop="spacingX2" alignSelf="stretch" alignItems="center">
                <Label variant="fontT2" color="colorTextAssist" numberOfLines={rightLines} style={styles.value}>
                  {subExtra}
                </Label>
              </Box>
            )}
          </Box>
          {!!arrow && (
            <Box marginLeft="spacingX4">
              {typeof arrow === 'string' ? (
                <IconFont name={arrow === 'down' || arrow === 'up' ? arrow : 'right'} />
              ) : (
                arrow
              )}
            </Box>
          )}
        </Flex>
      </Box>
    </TouchableOpacity>
  )
}

/**
 * `content` grows to fill the least height, so its line lies at the foot of a row with little
 * text. `value` stretches across its box, so that short texts end at the same right edge.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, borderBottomWidth: ONE_PIXEL },
  disabled: { opacity: 0.4 },
  /** A long value is cut before it pushes its title out of the row. */
  right: { maxWidth: '65%' },
  value: { alignSelf: 'stretch', textAlign: 'right' },
})
