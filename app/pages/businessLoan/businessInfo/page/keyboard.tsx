import { isIOS } from 'design-kit'
import { type ReactNode, type RefObject, useEffect, useRef } from 'react'
import { Animated, Easing, Keyboard, Platform } from 'react-native'

interface Lifting {
  /** 0 without a keyboard, negative while one is open. */
  keyboardOffset: Animated.Value
  /** Set by the page when the name field gets the focus: the form then does not move for the keyboard. */
  isFocusBusinessName: RefObject<boolean>
  /** Ignored. */
  scrollRef?: unknown
}

const move = (offset: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(offset, { toValue, duration, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' })

function followKeyboard({ keyboardOffset, isFocusBusinessName }: Lifting) {
  // `room`: this much of the keyboard covers nothing of the form. The others are in ms.
  const { room, up, down } = isIOS() ? { room: 105, up: 200, down: 150 } : { room: 200, up: 300, down: 300 }
  const listeners = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      if (isFocusBusinessName.current) return
      const lift = endCoordinates.height - room
      move(keyboardOffset, lift > 0 ? -lift : 0, lift > 0 ? up : down).start()
    }),
    Keyboard.addListener(isIOS() ? 'keyboardWillHide' : 'keyboardDidHide', () => {
      if (isFocusBusinessName.current) isFocusBusinessName.current = false
      else if (isIOS()) keyboardOffset.setValue(0)
      else move(keyboardOffset, 0, down).start()
    }),
  ]
  return () => {
    for (const listener of listeners) listener.remove()
  }
}

/** Animates the offset by which `AnimatedFormContainer` moves up for the keyboard. */
export function useKeyboardHandler({ keyboardOffset, isFocusBusinessName }: Lifting) {
  const stop = useRef<() => void>(undefined)

  // On iOS the first animation of a value stutters, so run one before it can be seen.
  useEffect(() => {
    if (isIOS()) Animated.sequence([move(keyboardOffset, -100, 1), move(keyboardOffset, 0, 1)]).start()
  }, [])

  useEffect(() => {
    stop.current = followKeyboard({ keyboardOffset, isFocusBusinessName })
    return stop.current
  }, [keyboardOffset, isFocusBusinessName])

  return { cleanup: () => stop.current?.() }
}

interface ContainerProps {
  keyboardOffset: Animated.Value
  enableAnimation?: boolean
  children: ReactNode
}

export function AnimatedFormContainer({ keyboardOffset, enableAnimation = true, children }: ContainerProps) {
  if (!enableAnimation) return children
  return (
    <Animated.View style={{ width: '100%', transform: [{ translateY: keyboardOffset }] }}>{children}</Animated.View>
  )
}
