import { type ReactNode, useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { isText } from '../Label'
import { Box, Flex } from '../primitives'
import { useTheme } from '../theme'
import { Brief, ClearButton, EyeButton, FieldLabel, FieldMessage, type IconStyle, textFieldStyle } from './parts'
import { TextField } from './TextField'
import { type InputState, useInput } from './useInput'

export type InputProps = InputState & {
  /** "password" hides the text; "number" shows its digits only. */
  inputType?: 'input' | 'password' | 'number'
  label?: ReactNode
  /** "left" in one row with the field, "top" above it. */
  labelPosition?: 'left' | 'top'
  /** Offers a button that empties the field while it is being typed into. */
  allowClear?: boolean
  /** Only draws the text paler; typing stays possible. */
  disabled?: boolean
  colon?: boolean
  leftIcon?: ReactNode
  rightIcon?: ReactNode
  /** Under the field, in the place of its error. */
  description?: ReactNode
  brief?: ReactNode
  inputStyle?: StyleProp<TextStyle>
  /** On the row that holds the icons and the text. */
  style?: StyleProp<ViewStyle>
  iconStyle?: IconStyle
  /** The field's buttons then take a tap while the keyboard is open, whatever scrolls around them. */
  withScrollView?: boolean
}

/** The text is 24 high; around it lies room for the thumb, which label and brief reach into. */
const THUMB_ROOM = 10

/** A labelled line of text with an underline, rules and a message below. */
export function Input({
  inputType = 'input',
  label,
  labelPosition = 'left',
  allowClear = true,
  disabled = false,
  colon,
  leftIcon,
  rightIcon,
  description,
  brief,
  inputStyle,
  style,
  iconStyle,
  withScrollView = false,
  required = true,
  editable = true,
  ...state
}: InputProps) {
  const { colors } = useTheme()
  const { inputValue, errors, isFocus, fieldProps, clear } = useInput({ ...state, required })
  const isPassword = inputType === 'password'
  const [eyeOpen, setEyeOpen] = useState(isPassword)
  const hasClear = allowClear && editable && inputValue !== '' && isFocus
  const isLeft = labelPosition === 'left'
  const hasTextLabel = isText(label)
  const line = errors.length > 0 ? colors.colorError : isFocus ? colors.colorTextMain : colors.colorSeparateLine

  const row = (
    <Flex style={[styles.row, style]}>
      {leftIcon}
      <TextField
        accessibilityLabel={hasTextLabel ? String(label) : undefined}
        keyboardType={inputType === 'number' ? 'numeric' : undefined}
        placeholderTextColor={colors.gray300}
        {...fieldProps}
        value={inputType === 'number' ? inputValue.replace(/\D/g, '') : inputValue}
        editable={editable}
        secureTextEntry={eyeOpen}
        clearButtonMode="never"
        selectionColor={colors.colorPrimary}
        style={[
          textFieldStyle,
          { color: disabled ? colors.colorTextNormal : colors.colorTextMain, paddingRight: px(isPassword ? 66 : 32) },
          inputStyle,
        ]}
      />
      <Flex gap="spacingX5" style={styles.buttons}>
        {hasClear ? <ClearButton onPress={clear} iconStyle={iconStyle} /> : rightIcon}
        {isPassword && <EyeButton hidden={eyeOpen} onPress={() => setEyeOpen(!eyeOpen)} iconStyle={iconStyle} />}
      </Flex>
    </Flex>
  )

  return (
    <Box>
      <Box style={[styles.frame, isLeft ? styles.leftFrame : styles.topFrame, { borderBottomColor: line }]}>
        {!!label && (
          <Box style={[isLeft ? styles.leftLabel : styles.topLabel, isLeft && hasTextLabel && styles.labelColumn]}>
            <FieldLabel
              label={label}
              isMarked={required && !hasTextLabel}
              isOptional={!required && hasTextLabel}
              colon={colon}
            />
          </Box>
        )}
        <Box minWidth={0} flex={isLeft ? 1 : undefined}>
          {withScrollView ? (
            <ScrollView scrollEnabled={false} keyboardShouldPersistTaps="always">
              {row}
            </ScrollView>
          ) : (
            row
          )}
          <Brief brief={brief} style={{ marginTop: px(4 - THUMB_ROOM), paddingBottom: px(THUMB_ROOM) }} />
        </Box>
      </Box>
      <FieldMessage error={errors[0]} description={description} />
    </Box>
  )
}

const styles = StyleSheet.create({
  frame: { borderBottomWidth: 1 },
  leftFrame: { flexDirection: 'row', alignItems: 'center', minHeight: px(63) },
  topFrame: { justifyContent: 'center', minHeight: px(80) },
  leftLabel: { justifyContent: 'center', minHeight: px(40) },
  topLabel: { marginBottom: px(8 - THUMB_ROOM) },
  labelColumn: { width: px(76) },
  row: { height: px(24 + 2 * THUMB_ROOM) },
  buttons: { position: 'absolute', right: 0 },
})
