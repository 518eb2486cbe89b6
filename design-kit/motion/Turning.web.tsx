import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { TurningProps } from './Turning'

/** The browser turns it by itself, as a phone does: its toolkit would draw each step anew, and keep other work waiting. */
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
