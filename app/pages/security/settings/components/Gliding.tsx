import { type Ref, useEffect, useImperativeHandle } from 'react'
import { Animated, Easing, useAnimatedValue, type ViewProps } from 'react-native'

/** Offsets to the right, in the phone's units. */
export interface GlidingHandle {
  /** From where it stands, in so many ms. */
  glideTo: (offset: number, duration: number) => void
  /** Ends a glide, and tells where it stands. */
  stop: (tell: (offset: number) => void) => void
  moveTo: (offset: number) => void
}

export type GlidingProps = ViewProps & { ref: Ref<GlidingHandle> }

/** A view that the platform moves sideways, without work for the screen. */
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
