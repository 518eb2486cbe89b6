/*
 * Shows an amount in naira while the parent stores it as text in minor units. Each edit is
 * cleaned, kept locally as typed, and reported upwards as minor units; the stored value then
 * decides whether the typed text is still the one to show. The same value is checked against the
 * limits, which controls the error message and the optional pay button.
 */
import { Figure } from 'app/components'
import { numberFont, pxToDp, regularFont } from 'app/utils'
import { type BaseInputHandle, Button, IconFont, useTheme } from 'design-kit'
import { type Ref, useState } from 'react'
import { centsToYuan, formatAmount, groupNaira, isInRange, yuanToCents } from '../amounts'
import { Field } from './Field'

/** Refuses texts that are too long for an amount. */
function acceptAmount(text: string) {
  const amount = formatAmount(text)
  // The point and the decimals count towards the 15 characters. Undefined means refused, in
  // contrast to an empty string, which is a valid cleared field.
  return amount.length > 15 ? undefined : amount
}

interface BettingAmountInputProps {
  /** Has `focus()` and `blur()`. */
  ref?: Ref<BaseInputHandle>
  /** Minor units, as text. */
  value: string
  onChangeText: (minor: string) => void
  /** Adds the pay button. */
  onPayPress?: () => void
  error?: string
  placeholder?: string
  /**
   * Locks the field and skips the range check. The pay button stays usable if there is an amount.
   */
  disabled?: boolean
  /** In minor units; 0 means no limit. */
  minAmount?: number
  maxAmount?: number
  /** The payment is being created. */
  loading?: boolean
}

export function BettingAmountInput({ ref, ...props }: BettingAmountInputProps) {
  const { value, onChangeText, onPayPress, error, placeholder = 'Enter Amount' } = props
  const { disabled = false, minAmount = 0, maxAmount = 0, loading = false } = props
  const { colors } = useTheme()
  /** Keeps the point and the zeros while typing: 10.50 is entered as "10.", "10.5", "10.50". */
  const [typed, setTyped] = useState('')
  // Typing "10." gives 1000, which equals the stored value, so the point survives; converting back
  // would show "10" and swallow it. If the parent sets 200000, the typed text no longer matches
  // and 2000 is shown.
  const shown = yuanToCents(typed) === value ? typed : centsToYuan(value)

  function handleChangeText(amount: string) {
    // Both are derived from the same text. If they disagreed, the comparison above would discard
    // what the user has just typed.
    setTyped(formatAmount(amount))
    onChangeText(yuanToCents(amount))
  }

  // An empty value is not marked as wrong, though it cannot be paid. Text that is not a number
  // fails the range check and so counts as invalid.
  const isInvalid = !disabled && value !== '' && !isInRange(value, { minAmount, maxAmount })
  // The message names both limits, so it is left out if either is 0 or the value is not a number.
  // The field is still marked and the button stays off.
  const isOutside = isInvalid && minAmount > 0 && maxAmount > 0 && !Number.isNaN(Number(value))
  return (
    <Field
      ref={ref}
      accessibilityLabel="Amount"
      keyboardType="decimal-pad"
      accept={acceptAmount}
      value={shown}
      onChangeText={handleChangeText}
      placeholder={placeholder}
      editable={!disabled}
      editableTextColor={colors.colorTextDisable}
      allowClear={false}
      inputStyle={numberFont(pxToDp(20))}
      placeholderStyle={regularFont(pxToDp(16))}
      isInvalid={isInvalid}
      errors={[
        error,
        isOutside ? `Amount must be between ₦${groupNaira(minAmount)} and ₦${groupNaira(maxAmount)}` : '',
      ]}
      addonInputBefore={<Figure size={20}>₦</Figure>}
      addonInputAfter={disabled && <IconFont name="Lock" size={pxToDp(16)} color={colors.colorTextDisable} />}
      addonAfter={
        onPayPress && (
          <Button
            size="middle"
            title={loading ? 'Processing...' : 'Pay'}
            disabled={isInvalid || loading || value === ''}
            onPress={onPayPress}
            style={{ alignSelf: 'center' }}
          />
        )
      }
    />
  )
}
