/*
 * Provides the large amount field with its limits, error line and overlaid placeholder. The parent
 * owns the text: typed input is filtered by `acceptNaira`, reported through `onChangeText`, and
 * returns as `value`. Each render works out the error afresh from that value, and the same result
 * drives the underline, the message and the validity reported through the ref.
 */
import { Box, Flex, plainAmount, px, Text, TextField, useTheme } from 'design-kit'
import { type ReactNode, type Ref, useImperativeHandle } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ErrorLine } from '../../../components/parts'
import { inputYuanToCentsInt, normalizeAmountInput } from '../amounts'

interface AmountInputProps {
  ref?: Ref<{ isValidValue(): { isValid: boolean } }>
  /** Whole naira, in plain digits. */
  value: string
  onChangeText: (text: string) => void
  placeholder?: string
  leftIcon?: ReactNode
  rightIcon?: ReactNode
  /** These three are design units. */
  filledFontSize: number
  emptyFontSize: number
  inputHeight: number
  /**
   * Both limits are inclusive: with a minimum of 100000, an amount of 100000 passes and 99999
   * gives `minAmountError`.
   */
  minAmountCents: number
  maxAmountCents: number
  minAmountError: string
  maxAmountError: string
  /** Returns any other error of an amount within the range. */
  validate?: (amount: number) => string | undefined
  cursorColor?: string
  editable?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * Counted before `normalizeAmountInput` runs, so leading zeros that are still present at that
 * point use up digits too.
 */
const MOST_DIGITS = 9

/**
 * Yields undefined for text that `plainAmount` cannot read or that is too long: 123456789 goes on
 * to be normalised, while 1234567890 is turned down whole, not cut to nine digits.
 */
const acceptNaira = (text: string) => {
  const naira = plainAmount(text, 0)
  return naira === undefined || naira.length > MOST_DIGITS ? undefined : normalizeAmountInput(naira)
}

/**
 * Text that gives no number is not an error, so no message appears for it. `validate` runs last
 * and can rely on an amount within the limits.
 */
function errorOf(props: AmountInputProps) {
  const amount = inputYuanToCentsInt(props.value)
  if (Number.isNaN(amount)) return undefined
  if (amount < props.minAmountCents) return props.minAmountError
  return amount > props.maxAmountCents ? props.maxAmountError : props.validate?.(amount)
}

/** The amount to borrow: large digits, or a small hint while there are none. */
export function BorrowAmountInput({ ref, ...props }: AmountInputProps) {
  const { value, onChangeText, placeholder, leftIcon, rightIcon, filledFontSize, emptyFontSize, inputHeight } = props
  const { colors } = useTheme()
  const error = errorOf(props)
  // Having no error is not enough: NaN > 0 is false, so text without a number is invalid even
  // though no message shows. With no dependency list the handle is renewed on each render and
  // never reports an old value.
  useImperativeHandle(ref, () => ({ isValidValue: () => ({ isValid: inputYuanToCentsInt(value) > 0 && !error }) }))
  // The hint is a separate text over the field because it needs its own font size; the field's
  // height stays the same with or without digits.
  return (
    <View style={props.containerStyle}>
      <Flex gap="spacingX4">
        {leftIcon}
        <View style={styles.area}>
          <TextField
            aria-label="Loan amount"
            value={value}
            accept={acceptNaira}
            onChangeText={onChangeText}
            keyboardType="number-pad"
            editable={props.editable}
            cursorColor={props.cursorColor}
            selectionColor={props.cursorColor}
            style={[
              styles.input,
              { height: px(inputHeight), fontSize: px(filledFontSize), color: colors.colorTextMain },
            ]}
          />
          {!value && (
            <Text color="colorTextAssist" fontSize={px(emptyFontSize)} numberOfLines={1} style={styles.placeholder}>
              {placeholder}
            </Text>
          )}
        </View>
        {rightIcon}
      </Flex>
      <Box backgroundColor={error ? 'colorError' : 'colorSeparateLineDark'} style={styles.underline} />
      <ErrorLine role="alert" text={error} />
    </View>
  )
}

/**
 * The placeholder ignores touches, so a tap on it reaches the field beneath.
 */
const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center' },
  input: {
    width: '100%',
    padding: 0,
    fontFamily: 'KovaloNum-Bold',
    includeFontPadding: false,
    textAlignVertical: 'center',
    outlineWidth: 0,
  },
  placeholder: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  underline: { height: 2 * StyleSheet.hairlineWidth, marginTop: px(4) },
})
