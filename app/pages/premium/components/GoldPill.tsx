import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { px, Text } from 'design-kit'
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { COLORS } from '../constants'

interface GoldPillProps {
  title?: string
  /** The colour of the title. */
  color?: string
  style?: StyleProp<ViewStyle>
  /** Without it the button can be pressed, but does nothing. */
  onPress?: () => void
}

/** A small gold button, 24 high. */
export const GoldPill = ({ title, color = COLORS.black, style, onPress }: GoldPillProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={onPress ? 0.6 : 1}
    hitSlop={8}
    onPress={() => onPress?.()}
    style={[styles.pill, style]}
  >
    <Text numberOfLines={1} style={[styles.title, { color }]}>
      {title}
    </Text>
  </TouchableOpacity>
)

const styles = AdaptStyleSheet.create({
  pill: {
    height: 24,
    paddingHorizontal: 8,
    borderRadius: px(16),
    justifyContent: 'center',
    backgroundColor: COLORS.gold,
  },
  title: mediumFont(12, COLORS.black, 'center'),
})
