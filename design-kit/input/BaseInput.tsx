import { type ReactNode, useState } from 'react'
import { Pressable, ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { isText } from '../Label'
import { Flex } from '../primitives'
import { useTheme } from '../theme'
import { ClearButton, EyeButton, FieldLabel, FieldMessage, type IconStyle, textFieldStyle } from './parts'
import { TextField } from './TextField'
import { type BaseInputState, useBaseInput } from './useBaseInput'

export type BaseInputProps = BaseInputState & {
  inputType?: 'input' | 'password' | 'number' | 'phone' | 'mask' | 'amount'
  label?: ReactNode
  /** "left" in one row with the field, "top" above it. */
  labelPosition?: 'left' | 'top'
  /** At the other end of the label's line. */
  labelExtra?: ReactNode
  labelTextStyle?: StyleProp<TextStyle>
  labelWrapStyle?: StyleProp<ViewStyle>
  hideLabelView?: boolean
  /** Says "(Optional)" after the label of a field that is not required. */
  showOptionalText?: boolean
  colon?: boolean
  /** Beside the underlined part. */
  addonBefore?: ReactNode
  addonAfter?: ReactNode
  /** Right before and after the text. */
  addonInputBefore?: ReactNode
  addonInputAfter?: ReactNode
  /** While the clear button shows, it replaces the element after the text. */
  clearCoverInputAfter?: boolean
  /** Offers a button that empties the field while it is being typed into. */
  allowClear?: boolean
  /** Under the field, in the place of its error. */
  description?: ReactNode
  bottomWrapStyle?: StyleProp<ViewStyle>
  /** Keeps the screen's margin at both sides; fields in cards go without. */
  wingBlank?: boolean
  style?: StyleProp<ViewStyle>
  inputWrapStyle?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  /** On the text while the field is empty. */
  placeholderStyle?: StyleProp<TextStyle>
  /** The colour of the text while the field cannot be edited. */
  editableTextColor?: string
  iconStyle?: IconStyle
  /** The field's buttons then take a tap while the keyboard is open, whatever scrolls around them. */
  withScrollView?: boolean
  /** Makes the field a button, as of a picker. */
  onPress?: () => void
}

/** The general text field: a label, elements around the text, rules, and a message below. */
export function BaseInput({
  inputType = 'input',
  label,
  labelPosition = 'top',
  labelExtra,
  labelTextStyle,
  labelWrapStyle,
  hideLabelView = false,
  showOptionalText = false,
  colon,
  addonBefore,
  addonAfter,
  addonInputBefore,
  addonInputAfter,
  clearCoverInputAfter = true,
  allowClear = true,
  description,
  bottomWrapStyle,
  wingBlank = true,
  style,
  inputWrapStyle,
  inputStyle,
  placeholderStyle,
  editableTextColor,
  iconStyle,
  withScrollView = false,
  onPress,
  pointerEvents,
  required = false,
  editable = true,
  ...state
}: BaseInputProps) {
  const { colors } = useTheme()
  const { text, errors, isFocus, fieldProps, clear } = useBaseInput({ ...state, required })
  const name = fieldProps.accessibilityLabel ?? (isText(label) ? String(label) : fieldProps.placeholder)
  const isPassword = inputType === 'password'
  const [isHidden, setIsHidden] = useState(isPassword)
  const hasClear = allowClear && editable && text !== '' && isFocus
  const isLeft = labelPosition === 'left'
  const line = errors.length > 0 ? colors.colorError : isFocus ? colors.colorTextMain : colors.colorSeparateLine

  const row = (
    <Flex gap="spacingX4" style={[styles.row, { borderBottomColor: line }, inputWrapStyle]}>
      {addonInputBefore}
      <TextField
        keyboardType={inputType === 'number' ? 'numeric' : undefined}
        placeholderTextColor={colors.colorTextAssist}
        selectionColor={colors.colorPrimary}
        {...fieldProps}
        // The button around it has the name.
        accessibilityLabel={onPress ? '' : name}
        editable={editable && !onPress}
        secureTextEntry={isHidden}
        clearButtonMode="never"
        style={[
          textFieldStyle,
          { color: editable ? colors.colorTextMain : (editableTextColor ?? colors.colorTextNormal) },
          fieldProps.multiline && styles.multiline,
          inputStyle,
          text === '' && placeholderStyle,
        ]}
      />
      {hasClear && <ClearButton onPress={clear} iconStyle={iconStyle} />}
      {!(hasClear && clearCoverInputAfter) && addonInputAfter}
      {isPassword && <EyeButton hidden={isHidden} onPress={() => setIsHidden(!isHidden)} iconStyle={iconStyle} />}
    </Flex>
  )

  const content = (
    <>
      <View style={isLeft && styles.leftFrame}>
        {!!label && !hideLabelView && (
          <Flex justifyContent="space-between" style={[isLeft && styles.leftLabel, labelWrapStyle]}>
            <FieldLabel
              label={label}
              isMarked={required}
              isOptional={showOptionalText && !required}
              colon={colon}
              style={labelTextStyle}
            />
            {labelExtra}
          </Flex>
        )}
        <Flex gap="spacingX4" style={styles.line}>
          {addonBefore}
          <View style={styles.underlined}>
            {withScrollView ? (
              <ScrollView scrollEnabled={false} keyboardShouldPersistTaps="always">
                {row}
              </ScrollView>
            ) : (
              row
            )}
          </View>
          {addonAfter}
        </Flex>
      </View>
      <FieldMessage
        // Typing interrupts screen readers: with each text, they say the screen's error again.
        key={state.error ? text : undefined}
        error={errors[0]}
        description={description}
        style={bottomWrapStyle}
      />
    </>
  )

  const outerStyle = [wingBlank && styles.wings, style]
  if (onPress) {
    return (
      <Pressable
        accessibilityRole="button"
        // Android reads out the value in place of the texts within.
        accessibilityLabel={name}
        accessibilityValue={{ text }}
        accessibilityHint={errors[0]}
        onPress={onPress}
        style={outerStyle}
      >
        <View style={styles.untouchable}>{content}</View>
      </Pressable>
    )
  }
  return <View style={[outerStyle, pointerEvents && { pointerEvents }]}>{content}</View>
}

const styles = StyleSheet.create({
  wings: { paddingHorizontal: px(16) },
  leftFrame: { flexDirection: 'row', alignItems: 'center' },
  leftLabel: { width: px(104), paddingRight: px(8) },
  line: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  underlined: { flex: 1, minWidth: 0 },
  row: { minHeight: px(48), borderBottomWidth: 1 },
  multiline: { height: 'auto', paddingVertical: px(12) },
  untouchable: { pointerEvents: 'none' },
})
