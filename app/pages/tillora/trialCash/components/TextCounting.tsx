import { Text, type TextProps } from 'design-kit'
import { useEffect, useState } from 'react'

const STEPS = 15
const STEP_MS = 40

/** Shows its first value at once. Counts up or down to each later value in steps of whole naira (100 minor units). */
export function TextCounting({
  value,
  format,
  ...text
}: TextProps & { value: number; format: (value: number) => string }) {
  const [shown, setShown] = useState(value)
  useEffect(() => {
    if (shown === value) return
    const from = shown
    let step = 0
    const timer = setInterval(() => {
      step += 1
      if (step === STEPS) clearInterval(timer)
      setShown(value - Math.round(((value - from) * (STEPS - step)) / STEPS / 100) * 100)
    }, STEP_MS)
    return () => clearInterval(timer)
  }, [value])
  return <Text {...text}>{format(shown)}</Text>
}
