/*
 * Shows the total of the bill as a large text field inside a card. The text belongs to the caller:
 * it comes in as `value` and leaves through `onChange`, and nothing is parsed or kept here.
 */
import { Card } from 'app/components'
import { AdaptStyleSheet, acceptTypedAmount, pxToDp } from 'app/utils'
import { Box, Flex, IconFont, Text, TextField, useTheme } from 'design-kit'
import { useRef } from 'react'
import type { TextInputInstance } from 'react-native'

interface AmountFieldProps {
  /** Naira, as the user typed it. */
  value: string
  /**
   * Receives the new text. The caller has to pass it back as `value` for the field to keep it.
   */
  onChange: (value: string) => void
}

/** The bill's total. */
export function AmountField({ value, onChange }: AmountFieldProps) {
  const { colors } = useTheme()
  // Lets the pencil icon put the cursor into the field, just as a press on the text does.
  const input = useRef<TextInputInstance>(null)
  return (
    <Card>
      <Flex>
        <Box backgroundColor="colorPrimarySecondary" style={styles.icon}>
          <IconFont name="TransactionHistory" size={pxToDp(20)} color={colors.colorPrimary} />
        </Box>
        <Text variant="fontT3" color="colorTextNormal" flex={1}>
          How much is the bill?
        </Text>
      </Flex>
      <Flex style={styles.amount}>
        <Text color="colorTextMain" style={styles.number}>
          ₦
        </Text>
        <TextField
          accept={acceptTypedAmount}
          ref={input}
          accessibilityLabel="Total amount"
          keyboardType="decimal-pad"
          value={value}
          onChangeText={onChange}
          placeholder="0.00"
          placeholderTextColor={colors.colorTextDisable}
          selectionColor={colors.colorPrimary}
          style={[styles.number, styles.input, { color: colors.colorTextMain }]}
        />
        <IconFont
          name="Edit"
          size={pxToDp(18)}
          color={colors.colorTextAssist}
          accessibilityLabel="Edit the amount"
          onPress={() => input.current?.focus()}
        />
      </Flex>
    </Card>
  )
}

/**
 * `number` is shared by the ₦ sign and the input, so both have the same font and size. In `input`,
 * `flex: 1` with `minWidth: 0` lets a long amount give way to the sign and the pencil.
 */
const styles = AdaptStyleSheet.create({
  icon: {
    width: 36,
    height: 36,
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pxToDp(18),
  },
  amount: { marginTop: 16 },
  number: { fontFamily: 'KovaloNum-Regular', fontSize: 32 },
  input: { flex: 1, minWidth: 0, marginHorizontal: 8, padding: 0 },
})
