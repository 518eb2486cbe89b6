import { type ReactNode, type Ref, useRef } from 'react'
import { Button, type ButtonProps } from '../button/Button'
import { Label } from '../Label'
import { BaseInput, type BaseInputProps } from './BaseInput'
import { formatAmount, plainAmount, withoutCommas } from './formats'
import { processRules } from './rules'
import type { BaseInputHandle } from './useBaseInput'
import { placeholderSize, type ViewSize, viewSizes } from './viewSizes'

export type AmountInputProps = Omit<BaseInputProps, 'inputType' | 'unFormat'> & {
  /** Groups thousands and keeps to the decimal places. */
  autoFormat?: boolean
  /** Decimal places; 0 takes whole numbers only. */
  toFixed?: number
  /** The mark before the amount; `null` shows none. */
  currency?: ReactNode
  payButton?: boolean
  payButtonProps?: Omit<ButtonProps, 'onPress'>
  /** Called with the text of the amount. */
  onPayPress?: (amount: string) => void
  viewSize?: ViewSize
  /** The face of the amount and its mark. */
  fontFamily?: string
}

function assign<T>(ref: Ref<T> | undefined, value: T | null) {
  if (typeof ref === 'function') ref(value)
  else if (ref) ref.current = value
}

/** An amount with separators between its thousands; the screen gets the text with them, the rules without. */
export function AmountInput({
  ref,
  autoFormat = true,
  toFixed = 2,
  currency = '₦',
  payButton = true,
  payButtonProps,
  onPayPress,
  viewSize = 'default',
  fontFamily,
  format,
  value,
  rules = [],
  inputStyle,
  placeholderStyle,
  addonInputBefore,
  addonAfter,
  ...rest
}: AmountInputProps) {
  const field = useRef<BaseInputHandle>(null)
  const shown = (text: string) => {
    if (!autoFormat || text === '') return text
    return format ? format(text) : formatAmount(text, toFixed)
  }
  const size = viewSizes[viewSize]
  // A custom font has only this weight: for another, an iPhone would look for another file.
  const face = fontFamily ? ({ fontFamily, fontWeight: '400' } as const) : undefined

  function pay() {
    const text = field.current?.getInputValue() ?? ''
    const amount = text.startsWith('.') ? `0${text}` : text
    if (amount !== text) field.current?.updateInputValue(amount)
    onPayPress?.(amount)
  }

  return (
    <BaseInput
      // A screen with its own `format` has to clean the text itself.
      accept={autoFormat && !format ? text => plainAmount(text, toFixed) : undefined}
      keyboardType={toFixed === 0 ? 'number-pad' : 'decimal-pad'}
      {...rest}
      ref={handle => {
        field.current = handle
        assign(ref, handle)
      }}
      inputType="amount"
      value={value == null ? value : shown(value)}
      format={shown}
      unFormat={withoutCommas}
      rules={processRules(format !== undefined, rules, withoutCommas)}
      inputStyle={[size, face, inputStyle]}
      placeholderStyle={[viewSize !== 'small' && placeholderSize, placeholderStyle]}
      addonInputBefore={
        <>
          {addonInputBefore}
          <Label variant="fontT4_M" color="colorTextMain" style={[size && { fontSize: size.fontSize }, face]}>
            {currency}
          </Label>
        </>
      }
      addonAfter={
        <>
          {addonAfter}
          {payButton && (
            <Button
              size="middle"
              title="Pay"
              {...payButtonProps}
              style={[{ alignSelf: 'center' }, payButtonProps?.style]}
              onPress={pay}
            />
          )}
        </>
      }
    />
  )
}
