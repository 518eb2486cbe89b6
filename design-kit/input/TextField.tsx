import type { Ref } from 'react'
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native'
import { LARGEST_LETTERS } from '../primitives'
import type { Accept } from './accept'

export type TextFieldProps = TextInputProps & {
  ref?: Ref<TextInputInstance>
  /** Wants a `value` beside it: the phone goes back to that when a text is refused. */
  accept?: Accept
}

/** The bare field under all others, for screens that draw their own. What names no field is named by its placeholder. */
export function TextField({ accept, accessibilityLabel, ...props }: TextFieldProps) {
  const { value = '', placeholder, maxLength = Number.POSITIVE_INFINITY, onChange, onChangeText } = props

  function taken(typed: string) {
    const text = accept?.(typed)
    // What the screen put in may be longer than that: it can still be shortened.
    return text !== undefined && text.length <= Math.max(maxLength, value.length) ? text : undefined
  }

  /** A phone cuts at its own `maxLength` before anyone sees the text, so such a field has none. */
  const accepting: TextInputProps = {
    maxLength: undefined,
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
