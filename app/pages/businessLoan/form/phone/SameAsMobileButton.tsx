/*
 * Draws a small pill button that hands a given mobile number to its callback, together with its
 * plus icon. The button does not copy anything itself; the parent decides what to do with the
 * number. It dims and ignores presses while it is disabled or has no number.
 */
import { palette, px, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'
import Svg, { Path } from 'react-native-svg'

export const IconPlus = ({ size = 12, color = palette.purple }: { size?: number; color?: string }) => (
  <Svg width={size} height={size} viewBox="0 0 12 12">
    <Path d="M6 1.8v8.4M1.8 6h8.4" stroke={color} strokeWidth={1.5} strokeLinecap="round" />
  </Svg>
)

interface SameAsMobileButtonProps {
  mobileNumber?: string
  disabled?: boolean
  buttonText?: string
  onPress?: (mobileNumber: string) => void
}

export function SameAsMobileButton({
  mobileNumber = '',
  disabled,
  buttonText = 'Same as mobile number',
  onPress,
}: SameAsMobileButtonProps) {
  const { colors } = useTheme()
  // An empty number counts as off, so `onPress` does not get an empty text.
  const isOff = disabled || !mobileNumber
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isOff}
      hitSlop={6}
      onPress={() => onPress?.(mobileNumber)}
      style={[styles.pill, { backgroundColor: colors.colorPrimarySecondary, opacity: isOff ? 0.5 : 1 }]}
    >
      <IconPlus size={px(12)} color={colors.colorPrimary} />
      <Text variant="fontT2_M" color="colorPrimary">
        {buttonText}
      </Text>
    </Pressable>
  )
}

/**
 * The radius of 14 is half the height of 28, which makes the ends fully round. `alignSelf` keeps
 * the pill as wide as its content instead of stretching it across the card.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(4),
    height: px(28),
    paddingHorizontal: px(12),
    borderRadius: px(14),
  },
})
