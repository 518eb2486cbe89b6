import { type ComponentRef, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import type { SlidingProps } from './Sliding'

/** The browser runs the animation natively, as a phone does. React Native for Web would render each step. */
export function Sliding({ from, to, duration, pause = 0, vertical, returns, style, ...rest }: SlidingProps) {
  const ref = useRef<ComponentRef<typeof View>>(null)
  useLayoutEffect(() => {
    if (!duration) return
    const at = (offset: number) => ({ transform: `translate${vertical ? 'Y' : 'X'}(${offset}px)` })
    const cycle = pause + duration * (returns ? 2 : 1)
    const steps = [at(from), { ...at(from), offset: pause / cycle }, at(to), ...(returns ? [at(from)] : [])]
    // In a browser a view is its element.
    const element = ref.current as unknown as Partial<HTMLElement> | null
    const sliding = element?.animate?.(steps, { duration: cycle, iterations: Number.POSITIVE_INFINITY })
    // Cancelling rejects this promise.
    sliding?.finished.catch(() => {})
    return () => sliding?.cancel()
  }, [from, to, duration, pause, vertical, returns])
  const transform = [vertical ? { translateY: from } : { translateX: from }]
  return <View {...rest} ref={ref} style={[style, { transform }]} />
}
