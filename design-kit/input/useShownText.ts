import { useState } from 'react'

/** The text on screen: the field's own, until the screen passes a new `value`. */
export function useShownText(value: string | null | undefined) {
  const [shown, setShown] = useState({ text: value ?? '', value })
  if (value !== shown.value) setShown({ text: value ?? shown.text, value })
  return [shown.text, (text: string) => setShown(before => ({ ...before, text }))] as const
}
