import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { SwayingProps } from './Swaying'

/** The browser runs the animation natively, as a phone does. React Native for Web would render each step. */
export function Swaying({ x = 0, y = 0, scale = 1, duration, isEased, style, ...rest }: SwayingProps) {
  const own = {
    '--sway': `translate(${x}px, ${y}px) scale(${scale})`,
    animationDuration: `${duration}ms`,
    animationTimingFunction: isEased ? 'ease-in-out' : 'linear',
  }
  return <View {...rest} style={[style, styles.sway, own as ViewStyle]} />
}

const styles = StyleSheet.create({
  sway: {
    animationKeyframes: { '0%': { transform: 'none' }, '100%': { transform: 'var(--sway)' } },
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  } as ViewStyle,
})
