/*
 * Draws a search box that holds its text itself and passes each change to `handleChange`. With
 * `editable` false it is only a picture of a search box, and a pressable parent gets the taps.
 */
import { Flex, IconFont, px, TextField, useTheme } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

interface QueryWithTextProps {
  placeholder?: string
  /** If false, taps reach the view around the box. */
  editable?: boolean
  /**
   * Called with an empty text when the box is cleared, by the icon or by deleting.
   */
  handleChange?: (text: string) => void
  containerStyle?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  /** Rendered after the text. */
  closeView?: ReactNode
}

/** A search box with its own state. */
export function QueryWithText(props: QueryWithTextProps) {
  const { placeholder = 'please input search content', editable = true, handleChange } = props
  const { colors } = useTheme()
  // A parent can follow this text through `handleChange`, but has no prop to set or reset it.
  const [text, setText] = useState('')
  // Typing and the clear icon share this path, so the parent hears of both.
  const change = (next: string) => {
    setText(next)
    handleChange?.(next)
  }
  // `editable` also decides `autoFocus`: a box for typing takes the focus when it mounts, one that
  // only leads elsewhere does not.
  return (
    <Flex
      gap="spacingX4"
      paddingHorizontal="spacingX6"
      borderRadius="borderRadiusX4"
      backgroundColor="colorBackgroundGray"
      style={[!editable && styles.untouchable, props.containerStyle]}
    >
      <IconFont name="search" size={px(16)} color={colors.colorTextAssist} />
      <TextField
        accessibilityLabel={placeholder}
        autoFocus={editable}
        editable={editable}
        placeholder={placeholder}
        placeholderTextColor={colors.colorTextAssist}
        returnKeyType="search"
        selectionColor={colors.colorPrimary}
        value={text}
        onChangeText={change}
        style={[styles.input, { color: colors.colorTextMain }, props.inputStyle]}
      />
      {props.closeView}
      {!!text && (
        <IconFont
          name="CloseFill"
          size={px(16)}
          color={colors.colorTextDisable}
          accessibilityLabel="Clear text"
          onPress={() => change('')}
        />
      )}
    </Flex>
  )
}

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, height: px(40), padding: 0, fontSize: px(14) },
  untouchable: { pointerEvents: 'none' },
})
