/*
 * Draws a rounded track with a fill whose width is the clamped progress, in the theme's colours
 * unless the caller gives its own.
 */
import { useTheme } from 'design-kit'
import { View } from 'react-native'

interface LinearProgressBarProps {
  /** 1 is full. */
  progress?: number
  height?: number
  barColor?: string
  fillColor?: string
}

/** Takes the free width of its row. */
export function LinearProgressBar({ progress = 0, height = 4, barColor, fillColor }: LinearProgressBarProps) {
  const { colors } = useTheme()
  const bar = { height, borderRadius: height / 2 }
  // 0.5 gives 50%, 1.7 gives 100% and -0.2 gives 0%.
  const width = `${Math.min(1, Math.max(0, progress)) * 100}%` as const
  return (
    <View style={[bar, { flexGrow: 1, backgroundColor: barColor ?? colors.colorPrimarySecondary }]}>
      <View style={[bar, { width, backgroundColor: fillColor ?? colors.colorPrimary }]} />
    </View>
  )
}
