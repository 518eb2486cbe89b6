import { type BaseInputHandle, Input, px, useDelayedErrorSetter, useTheme } from 'design-kit'
import { useRef } from 'react'

interface AmountFieldProps {
  /** In naira. */
  value: string
  onChange: (text: string) => void
  error?: string
  editable?: boolean
  wholeNaira?: boolean
}

/** The field for an amount to repay. The screen validates it. */
export function AmountField({ value, onChange, error, editable = true, wholeNaira }: AmountFieldProps) {
  const { colors } = useTheme()
  const inputRef = useRef<BaseInputHandle>(null)
  useDelayedErrorSetter({ inputRef, errorText: error, value })
  return (
    <Input.Amount
      ref={inputRef}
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
      onChangeText={onChange}
    />
  )
}
