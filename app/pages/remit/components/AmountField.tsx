/*
 * Shows one amount with its flag and currency, and lets the member edit it. The parent owns the
 * text; the field only knows whether it has the focus, and switches between the typed and the
 * formatted form accordingly.
 */
import { Card } from 'app/components'
import { adjustRatio, decimalToCents } from 'app/utils'
import { ErrorText, Flex, px, Text, TextField, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { formatDisplayAmount, sanitizeDecimalAmount } from '../amounts'
import { Flag } from './Flag'

interface AmountFieldProps {
  label: string
  country: 'NG' | 'GH'
  currency: string
  /** The text as it was typed. */
  value: string
  error?: string
  onChangeText: (text: string) => void
  onFocus: () => void
}

/** Longer amounts have a smaller font, so that they fit. */
const LONG_AMOUNT = 12

/**
 * The font depends on the shown text, separators included: "1,234,567.89" has 12 characters and
 * keeps size 28, "12,345,678.90" has 13 and gets 20.
 */
export function AmountField({ label, country, currency, value, error, onChangeText, onFocus }: AmountFieldProps) {
  const { colors } = useTheme()
  const [isFocused, setIsFocused] = useState(false)
  // With the focus the text stays as typed, so formatting does not interfere with typing. Without
  // it "1200.5" goes through 120050 cents and shows as "1,200.50", and 0 gives an empty text, so
  // the placeholder appears.
  const shown = isFocused ? value : formatDisplayAmount(decimalToCents(value))
  // An error outranks the focus. The border is there in every state and only changes colour, so
  // the layout does not move.
  const edge = error ? colors.colorError : isFocused ? colors.colorPrimary : colors.colorBackgroundWhite
  return (
    <Card paddingTop="spacingX6" paddingBottom="spacingX5" style={{ borderWidth: 1, borderColor: edge }}>
      <Text variant="fontT3" color="colorTextNormal">
        {label}
      </Text>
      <Flex gap="spacingX4" marginTop="spacingX1">
        <Flag country={country} />
        <Text variant="fontT4_M" color="colorTextMain">
          {currency}
        </Text>
        <TextField
          accessibilityLabel={label}
          value={shown}
          accept={sanitizeDecimalAmount}
          onChangeText={onChangeText}
          keyboardType="decimal-pad"
          placeholder="0.00"
          placeholderTextColor={colors.colorTextDisable}
          selectionColor={colors.colorPrimary}
          maxLength={15}
          onFocus={() => {
            // Both updates belong to one event: the field turns to the raw text while the parent
            // replaces that text with its editable form.
            setIsFocused(true)
            onFocus()
          }}
          onBlur={() => setIsFocused(false)}
          style={[
            styles.amount,
            { color: colors.colorTextMain, fontSize: adjustRatio(shown.length > LONG_AMOUNT ? 20 : 28) },
          ]}
        />
      </Flex>
      {error && <ErrorText textAlign="right">{error}</ErrorText>}
    </Card>
  )
}

const styles = StyleSheet.create({
  amount: {
    flex: 1,
    minWidth: 0,
    height: px(44),
    padding: 0,
    fontFamily: 'KovaloNum-Bold',
    textAlign: 'right',
  },
})
