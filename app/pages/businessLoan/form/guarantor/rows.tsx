/*
 * Draws the rows of the guarantor card: a read-only value, a phone field and a yes/no question.
 * All three use one wrapper for their outer margins, so they line up in a card without side
 * padding. The phone field comes in two parts: the frame draws label, error and footnote around
 * whatever input it is given. Values and answers stay with the parent and change through
 * callbacks.
 */
import { acceptLocalDigits, getPlatformFontStyle } from 'app/utils'
import { Box, ErrorText, Flex, IconFont, px, Separator, Text, TextField, type Theme, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, type TextStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'

/** `valueStyle`: "placeholder" or "emphasis"; any other value is the plain style. */
export const guarantorBoostReadonlyValueStyle = (colors: Theme['colors'], valueStyle?: string): TextStyle =>
  valueStyle === 'placeholder'
    ? { color: colors.colorTextDisable, ...getPlatformFontStyle('400') }
    : { color: colors.colorTextNormal, ...getPlatformFontStyle(valueStyle === 'emphasis' ? '700' : '500') }

/**
 * Supplies the side margin that the card leaves out, and the gap to the next row.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <Box marginHorizontal="spacingX8" marginBottom="spacingX6">
    {children}
  </Box>
)

/**
 * Renders nothing for a missing or empty text, so no stray margin is left below the row.
 */
const Note = ({ text }: { text?: string }) =>
  !!text && (
    <Text variant="fontT2" color="colorTextAssist" marginTop="spacingX2">
      {text}
    </Text>
  )

export interface ReadonlyFieldRowProps {
  label: string
  value: string
  labelStyle?: 'muted'
  /**
   * Changes the look alone. A placeholder text has to be passed as `value`.
   */
  valueStyle?: 'default' | 'placeholder' | 'emphasis'
  footnote?: string
}

export function GuarantorBoostReadonlyFieldRow({
  label,
  value,
  labelStyle,
  valueStyle,
  footnote,
}: ReadonlyFieldRowProps) {
  const { colors } = useTheme()
  return (
    <Row>
      <Text variant="fontT2" color={labelStyle === 'muted' ? 'colorTextNormal' : 'colorTextMain'}>
        {label}
      </Text>
      <Text paddingVertical="spacingX5" style={[styles.value, guarantorBoostReadonlyValueStyle(colors, valueStyle)]}>
        {value}
      </Text>
      <Separator />
      <Note text={footnote} />
    </Row>
  )
}

interface NationalPhoneInputProps {
  countryCode?: string
  accessibilityLabel?: string
  value: string
  placeholder?: string
  maxLength?: number
  /** Gets digits only. */
  onChangeText: (digits: string) => void
  onBlur?: () => void
  testID?: string
}

/**
 * The input is controlled: typed text passes `acceptLocalDigits` and goes to the parent, which
 * returns it as `value`. The clear button shows while there is a value and sends an empty text
 * through the same callback, so the parent needs no separate case for clearing.
 */
export function GuarantorBoostNationalPhoneInput({ countryCode, onChangeText, ...input }: NationalPhoneInputProps) {
  const { colors } = useTheme()
  // The spread comes first, so the settings after it win over anything of the same name in
  // `input`.
  return (
    <Flex gap="spacingX4" borderBottomWidth={1} borderBottomColor="colorSeparateLine">
      <Text color="colorTextMain" style={styles.digits}>
        {countryCode}
      </Text>
      <TextField
        {...input}
        accept={acceptLocalDigits}
        keyboardType="numeric"
        returnKeyType="done"
        textContentType="telephoneNumber"
        underlineColorAndroid="transparent"
        placeholderTextColor={colors.colorTextAssist}
        selectionColor={colors.colorPrimary}
        onChangeText={onChangeText}
        style={[styles.digits, styles.input, !input.value && styles.empty, { color: colors.colorTextMain }]}
      />
      {!!input.value && (
        <Pressable accessibilityRole="button" accessibilityLabel="Clear" hitSlop={12} onPress={() => onChangeText('')}>
          <IconFont name="close" size={px(18)} color={colors.colorTextAssist} />
        </Pressable>
      )}
    </Flex>
  )
}

interface PhoneFieldFrameProps {
  label: string
  /**
   * The whole input element, already wired to its value and callback.
   */
  phoneInput: ReactNode
  errorText?: string
  footnote?: string
}

/**
 * An error does not replace the footnote; with both given, the error stands above it.
 */
export const GuarantorBoostPhoneFieldFrame = ({ label, phoneInput, errorText, footnote }: PhoneFieldFrameProps) => (
  <Row>
    <Text variant="fontT2" color="colorTextMain">
      {label}
    </Text>
    {phoneInput}
    {!!errorText && <ErrorText marginTop="spacingX2">{errorText}</ErrorText>}
    <Note text={footnote} />
  </Row>
)

type Answer = 'yes' | 'no'

interface SteadyIncomeRowProps {
  question: string
  noText: string
  yesText: string
  /**
   * "readonly" disables both chips and marks the chosen one with a tick.
   */
  mode: 'form' | 'readonly'
  /**
   * While it is undefined, neither chip is marked.
   */
  selected?: Answer
  onChange?: (answer: Answer) => void
}

/**
 * After the named props are taken out, `texts` holds `noText` and `yesText`. A chip finds its text
 * by its answer, so "no" reads `texts.noText`; renaming either prop breaks that lookup.
 */
export function GuarantorBoostSteadyIncomeRow({ question, mode, selected, onChange, ...texts }: SteadyIncomeRowProps) {
  const { colors } = useTheme()
  const isForm = mode === 'form'

  function chip(answer: Answer) {
    const isChosen = answer === selected
    // Every chip has a border of the same width, transparent for an unchosen one in the form.
    // Choosing an answer therefore changes colours without moving the content.
    const look = isChosen
      ? { borderColor: colors.colorPrimary, backgroundColor: colors.colorPrimarySecondary }
      : { borderColor: isForm ? 'transparent' : colors.colorSeparateLine, backgroundColor: colors.colorBackgroundGray }
    // In the form the text colour stays the same, and the border and background show the choice.
    // In read-only mode the text colour shows it too.
    return (
      <Pressable
        accessibilityRole="radio"
        aria-checked={isChosen}
        disabled={!isForm}
        onPress={() => onChange?.(answer)}
        style={[styles.chip, look]}
      >
        <Text variant="fontT3" color={isForm ? 'colorTextMain' : isChosen ? 'colorPrimary' : 'colorTextAssist'}>
          {texts[`${answer}Text`]}
        </Text>
        {isChosen && !isForm && (
          <Svg width={px(14)} height={px(11)} viewBox="0 0 14 11" fill="none">
            <Path
              d="M1.5 5.5l4 4 7-8"
              stroke={colors.colorPrimary}
              strokeWidth={1.8}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </Svg>
        )}
      </Pressable>
    )
  }

  return (
    <Row>
      <Text variant="fontT2" color="colorTextMain">
        {question}
      </Text>
      <Flex gap="spacingX4" marginTop="spacingX4">
        {chip('no')}
        {chip('yes')}
      </Flex>
    </Row>
  )
}

/**
 * `digits` is shared by the country code and the number, so both have the same size and line
 * height. `empty` comes after it in the input's style list and lowers the weight from 500 to 400
 * while the placeholder shows.
 */
const styles = StyleSheet.create({
  value: { fontSize: px(16), lineHeight: px(20) },
  digits: { ...getPlatformFontStyle('500'), fontSize: px(16), lineHeight: px(20) },
  input: { flex: 1, minWidth: 0, height: px(44), padding: 0 },
  empty: getPlatformFontStyle('400'),
  chip: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(6),
    height: px(36),
    borderWidth: 1,
    borderRadius: px(8),
  },
})
