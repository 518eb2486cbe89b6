import type { Ref } from 'react'
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native'
import { isIOS } from '../platform'
import { LARGEST_LETTERS } from '../primitives'
import type { Accept } from './accept'
import { withoutCommas } from './formats'

export type TextFieldProps = TextInputProps & {
  ref?: Ref<TextInputInstance>
  /** Needs a `value`: when `accept` refuses a text, the field goes back to that. */
  accept?: Accept
}

/** The plain field under all others, for screens that style their own. Without a label, its placeholder names it. */
export function TextField({ accept, accessibilityLabel, ...props }: TextFieldProps) {
  const { value = '', placeholder, maxLength = Number.POSITIVE_INFINITY, onChange, onChangeText } = props
  const takesDecimals = props.keyboardType === 'decimal-pad' || props.keyboardType === 'numeric'

  /** In many regions, the decimal key of an iPhone is a comma. Quick keys come before the field shows its last change. */
  function withPoint(typed: string) {
    const [whole, decimals] = withoutCommas(value).split('.')
    const at = typed.lastIndexOf(',')
    const isPoint = withoutCommas(typed.slice(0, at)) === whole && (decimals !== undefined || at === typed.length - 1)
    return isIOS() && takesDecimals && at >= 0 && isPoint ? `${typed.slice(0, at)}.${typed.slice(at + 1)}` : typed
  }

  function taken(typed: string) {
    // A value that `accept` refuses, such as an old record's, can still be deleted.
    const isDeleted = typed.length < value.length && accept?.(value) === undefined
    const text = accept?.(withPoint(typed)) ?? (isDeleted ? typed : undefined)
    // The screen's own `value` may be longer than `maxLength`: the member must still be able to shorten it.
    return text !== undefined && text.length <= Math.max(maxLength, value.length) ? text : undefined
  }

  const accepting: TextInputProps = {
    // The phone would cut a text before `accept` gets it.
    maxLength: undefined,
    // A keyboard that completes words writes its own text over the accepted one, which can double letters.
    autoCorrect: false,
    onChange(event) {
      const text = taken(event.nativeEvent.text)
      if (text !== undefined) onChange?.({ ...event, nativeEvent: { ...event.nativeEvent, text } })
    },
    onChangeText(typed) {
      const text = taken(typed)
      if (text !== undefined) onChangeText?.(text)
    },
  }

  return (
    <TextInput
      maxFontSizeMultiplier={LARGEST_LETTERS}
      {...props}
      {...(accept && accepting)}
      accessibilityLabel={accessibilityLabel ?? placeholder}
    />
  )
}
