import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { TurningProps } from './Turning'

/** The browser runs the animation natively, as a phone does. React Native for Web would block other work at each step. */
export const Turning = ({ duration, easing: _, style, ...rest }: TurningProps) => (
  <View {...rest} style={[style, styles.turn, { animationDuration: `${duration}ms` } as ViewStyle]} />
)

const styles = StyleSheet.create({
  turn: {
    animationKeyframes: { '0%': { transform: 'rotate(0deg)' }, '100%': { transform: 'rotate(360deg)' } },
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
})
