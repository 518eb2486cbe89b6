import { type Ref, useEffect, useImperativeHandle } from 'react'
import { Animated, Easing, useAnimatedValue, type ViewProps } from 'react-native'

/** Offsets to the right, in the phone's units. */
export interface GlidingHandle {
  /** Animates from the current offset. `duration` is in ms. */
  glideTo: (offset: number, duration: number) => void
  /** Stops the animation, and reports the offset. */
  stop: (tell: (offset: number) => void) => void
  moveTo: (offset: number) => void
}

export type GlidingProps = ViewProps & { ref: Ref<GlidingHandle> }

/** A view that moves sideways with a native animation, without re-rendering. */
export function Gliding({ ref, style, ...rest }: GlidingProps) {
  const translateX = useAnimatedValue(0)
  useImperativeHandle(ref, () => ({
    glideTo: (toValue, duration) =>
      Animated.timing(translateX, {
        toValue,
        duration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
        isInteraction: false,
      }).start(),
    stop: tell => translateX.stopAnimation(tell),
    moveTo: offset => translateX.setValue(offset),
  }))
  useEffect(() => () => translateX.stopAnimation(), [])
  return <Animated.View {...rest} style={[style, { transform: [{ translateX }] }]} />
}
