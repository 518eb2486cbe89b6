/*
 * Collects the settings and scroll helpers that keep inputs usable while the keyboard is open.
 */
import type { RefObject } from 'react'
import type { ScrollViewInstance } from 'react-native'

type ScrollRef = RefObject<ScrollViewInstance | null>

/**
 * With `submitBehavior: 'submit'` the return key adds no line break, even in a multiline field,
 * and leaves the focus where it is.
 */
export const getRecommendedInputProps = () =>
  ({ autoFocus: false, submitBehavior: 'submit', returnKeyType: 'done' }) as const

/**
 * A tap on a row inside the list works on the first try instead of only closing the keyboard.
 */
export const getRecommendedScrollViewProps = () =>
  ({ keyboardShouldPersistTaps: 'handled', scrollEnabled: true }) as const

/**
 * Scrolls to the end after each of the delays, in ms, because the keyboard opens slowly. Returns the function that
 * cancels this.
 */
export function scrollToInputWithRetry({
  scrollViewRef,
  scrollDelays = [200, 500, 800, 1200],
}: {
  scrollViewRef: ScrollRef
  scrollDelays?: number[]
}) {
  // The ref is read when a timer fires, so an unmounted list is skipped.
  const timers = scrollDelays.map(ms => setTimeout(() => scrollViewRef.current?.scrollToEnd({ animated: true }), ms))
  return () => timers.forEach(clearTimeout)
}

export const handleInputFocus = (scrollViewRef: ScrollRef, delay = 300) =>
  scrollToInputWithRetry({ scrollViewRef, scrollDelays: [delay] })

export const calculateKeyboardAvoidingSpace = (keyboard: { keyboardHeight: number; isKeyboardVisible: boolean }) =>
  keyboard.isKeyboardVisible ? keyboard.keyboardHeight : 0

export default {
  getRecommendedInputProps,
  getRecommendedScrollViewProps,
  handleInputFocus,
  scrollToInputWithRetry,
  calculateKeyboardAvoidingSpace,
}
