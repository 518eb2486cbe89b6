/*
 * Wraps the design kit's amount input with the look the repayment screens share; the text is owned
 * by the parent, which must store what `onChange` reports.
 */
import { Input, px, useTheme } from 'design-kit'

interface AmountFieldProps {
  /** In naira. */
  value: string
  onChange: (text: string) => void
  error?: string
  /**
   * When false, the button that clears the text goes too.
   */
  editable?: boolean
  /**
   * Allows no decimals; otherwise there are two.
   */
  wholeNaira?: boolean
}

/** The field for an amount to repay. The screen validates it. */
export function AmountField({ value, onChange, error, editable = true, wholeNaira }: AmountFieldProps) {
  const { colors } = useTheme()
  return (
    <Input.Amount
      accessibilityLabel="Amount"
      placeholder="Enter amount"
      wingBlank={false}
      payButton={false}
      allowClear={editable}
      toFixed={wholeNaira ? 0 : 2}
      fontFamily="KovaloNum-Bold"
      inputStyle={{ fontSize: px(24) }}
      editable={editable}
      editableTextColor={colors.colorTextMain}
      value={value}
      error={error}
      onChangeText={onChange}
    />
  )
}
