/*
 * Draws what stands around the text of a field: its buttons, label, message and remark. The pieces
 * keep no state; the field passes in what to show and what a press does. The message and the
 * remark render nothing when they have no content, so they take no space.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { IconFont, type IconFontProps } from '../icon/IconFont'
import { isText, Label } from '../Label'
import { Flex, Text } from '../primitives'
import { useTheme } from '../theme'
import { ErrorText } from './ErrorText'

/**
 * `flex` with a `minWidth` of 0 lets the text shrink in a row, so that it does not push the
 * buttons beside it out.
 */
export const { textFieldStyle } = StyleSheet.create({
  textFieldStyle: {
    flex: 1,
    minWidth: 0,
    height: px(44),
    padding: 0,
    fontFamily: '',
    fontSize: px(16),
    fontWeight: '500',
  },
})

/** In a browser a press would blur the field first, which removes the button before it is pressed. */
const keepsFocus: object = { onMouseDown: (event: Event) => event.preventDefault() }

/**
 * Icon properties for each button. They are spread last, so they replace the defaults, even
 * `onPress` and the label.
 */
export type IconStyle = { clear?: Partial<IconFontProps>; eye?: Partial<IconFontProps> }

export function ClearButton({ onPress, iconStyle }: { onPress: () => void; iconStyle?: IconStyle }) {
  const { colors } = useTheme()
  return (
    <View {...keepsFocus}>
      <IconFont
        name="CloseFill"
        size={24}
        color={colors.gray}
        accessibilityLabel="Clear text"
        onPress={onPress}
        {...iconStyle?.clear}
      />
    </View>
  )
}

/**
 * The icon shows the present state and the label says what a press will do: while `hidden`, they
 * are "hide" and "Show password". The parent has to change `hidden` in `onPress`.
 */
export function EyeButton({
  hidden,
  onPress,
  iconStyle,
}: {
  hidden: boolean
  onPress: () => void
  iconStyle?: IconStyle
}) {
  const { colors } = useTheme()
  return (
    <View {...keepsFocus}>
      <IconFont
        name={hidden ? 'hide' : 'show'}
        size={24}
        color={colors.colorTextNormal}
        accessibilityLabel={hidden ? 'Show password' : 'Hide password'}
        onPress={onPress}
        {...iconStyle?.eye}
      />
    </View>
  )
}

type FieldLabelProps = {
  label: ReactNode
  /** A red star before the label. */
  isMarked: boolean
  isOptional: boolean
  colon?: boolean
  style?: StyleProp<TextStyle>
}

/**
 * A text label shares one `Text` with its star and endings, so they wrap together. Any other label
 * stands in a row, where `isOptional` and `style` have no effect.
 */
export function FieldLabel({ label, isMarked, isOptional, colon, style }: FieldLabelProps) {
  const star = isMarked && <Text color="colorError">*</Text>
  if (isText(label)) {
    return (
      <Text variant="fontT2" color="colorTextMain" style={style}>
        {star}
        {label}
        {isOptional && ' (Optional)'}
        {colon && ':'}
      </Text>
    )
  }
  return (
    <Flex>
      {star}
      {label}
      {colon && <Text color="colorTextMain">:</Text>}
    </Flex>
  )
}

/** The line under a field: its error, or else its description. */
export function FieldMessage({
  error,
  description,
  style,
}: {
  error?: string
  description?: ReactNode
  style?: StyleProp<ViewStyle>
}) {
  // An empty `error` counts as none, so the description shows again once the error is cleared.
  if (!error && !description) return null
  return (
    <View style={[{ paddingVertical: px(4) }, style]}>
      {error ? (
        <ErrorText>{error}</ErrorText>
      ) : (
        <Label variant="fontT2" color="colorTextAssist">
          {description}
        </Label>
      )}
    </View>
  )
}

/** A remark right under the text. */
export function Brief({ brief, style }: { brief?: ReactNode; style: ViewStyle }) {
  if (!brief) return null
  return (
    <View style={style}>
      <Label variant="fontT3" color="gray300">
        {brief}
      </Label>
    </View>
  )
}
