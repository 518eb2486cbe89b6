import { Flex, px, Text, useTheme } from 'design-kit'
import { View } from 'react-native'

interface TargetProgressBarProps {
  /** 1 is full. */
  progress?: number
  height?: number
  barColor?: string
  fillColor?: string
}

/** Takes the free width of its row. */
export function TargetProgressBar({ progress = 0, height = 4, barColor, fillColor }: TargetProgressBarProps) {
  const { colors } = useTheme()
  const bar = { height, borderRadius: height / 2 }
  const width = `${Math.min(1, Math.max(0, progress)) * 100}%` as const
  return (
    <View style={[bar, { flexGrow: 1, backgroundColor: barColor ?? colors.colorPrimarySecondary }]}>
      <View style={[bar, { width, backgroundColor: fillColor ?? colors.colorPrimary }]} />
    </View>
  )
}

/** The bar, and behind it its share in words. */
export const ProgressRow = ({ progress, text }: { progress?: number; text: string }) => (
  <Flex gap="spacingX2">
    <TargetProgressBar progress={progress} />
    <Text variant="fontT2" color="colorTextNormal" textAlign="right" minWidth={px(45)}>
      {text}
    </Text>
  </Flex>
)
