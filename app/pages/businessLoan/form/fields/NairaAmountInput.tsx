/*
 * Wraps the design kit's amount input for whole naira, and offers the same field in a card of its
 * own. The text belongs to the parent: each edit goes out through `onChange` and returns as
 * `value`. Range, step and messages come from `nairaAmount`, so the field and the conversions
 * there follow the same limits.
 */
import { Card } from 'app/components'
import { numberFont, regularFont } from 'app/utils'
import { Input, px, type Rule, Text } from 'design-kit'
import {
  EXPECTED_CREDIT_LIMIT_PLACEHOLDER,
  getNairaAmountErrorMessage,
  NAIRA_AMOUNT_RANGE_HINT,
  stripNairaAmountInput,
} from '../nairaAmount'

/**
 * The validator reports undefined for an allowed or empty amount, so null is converted first.
 */
const RULES: Rule[] = [{ validator: (text, report) => report(getNairaAmountErrorMessage(text) ?? undefined) }]

interface AmountProps {
  /** With commas. */
  value: string
  onChange: (text: string) => void
}

/** Whole naira. Shows an error if the amount is not allowed. A leading zero clears the field. */
export function NairaAmountInput({
  label,
  placeholder,
  value,
  onChange,
}: AmountProps & { label?: string; placeholder?: string }) {
  // The first character is tested without commas, but the text is passed on with them: "1,500"
  // stays "1,500", while "0500" and an empty text both give "".
  return (
    <Input.Amount
      label={label}
      placeholder={placeholder}
      description={NAIRA_AMOUNT_RANGE_HINT}
      value={value}
      rules={RULES}
      toFixed={0}
      payButton={false}
      allowClear={false}
      wingBlank={false}
      currency={
        <Text color="colorTextMain" style={numberFont(px(16))}>
          ₦
        </Text>
      }
      inputStyle={[numberFont(px(28)), { height: px(32) }]}
      placeholderStyle={regularFont(px(16))}
      onChangeText={text => onChange(/^[^0]/.test(stripNairaAmountInput(text)) ? text : '')}
    />
  )
}

export function ExpectedCreditLimitInput({ title, value, onChange }: AmountProps & { title: string }) {
  return (
    <Card marginTop="spacingX6" paddingVertical="spacingX6">
      <NairaAmountInput
        label={title}
        placeholder={EXPECTED_CREDIT_LIMIT_PLACEHOLDER}
        value={value}
        onChange={onChange}
      />
    </Card>
  )
}
