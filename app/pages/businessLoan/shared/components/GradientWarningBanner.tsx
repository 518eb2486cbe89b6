/*
 * Shows a warning in one of two forms. The hero form is a dark translucent tab with its own icon,
 * text and coin picture. The default form lays the error card, made transparent, over a gradient
 * strip, so the strip gives the background while the card brings the icon, the ink and the limit
 * of two lines.
 */
import { LinearGradient, palette, Text } from 'design-kit'
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { BusinessLoanPreIcon, BusinessLoanPreUI } from '../landingConstants'
import { BusinessInformationErrorCard } from './Banner'
import { InfoWarningIcon } from './icons'

const { HERO_WARNING_ACCENT, ORANGE_GRADIENT, LIGHT_ORANGE_GRADIENT } = BusinessLoanPreUI

interface GradientWarningBannerProps {
  message?: string
  /** "hero": a translucent tab for a coloured background. The card below overlaps it. */
  variant?: 'default' | 'hero'
  isDarkMode?: boolean
  iconColor?: string
  iconSize?: number
  /** Both are needed. They run from left to right. */
  gradientColors?: readonly string[]
  gradientLocations?: readonly number[]
  containerStyle?: StyleProp<ViewStyle>
}

/** A warning of the server, 89 % as wide as its parent. */
export function GradientWarningBanner(props: GradientWarningBannerProps) {
  const {
    message,
    iconColor = palette.orange,
    iconSize = 16,
    gradientColors,
    gradientLocations,
    containerStyle,
  } = props
  if (!message) return null

  // This form ignores `iconColor` and the gradient settings: icon and text share the accent
  // colour. `iconSize` and `containerStyle` still apply.
  if (props.variant === 'hero') {
    return (
      <View style={[styles.box, containerStyle]}>
        <View style={styles.tab}>
          <InfoWarningIcon size={iconSize} color={HERO_WARNING_ACCENT} />
          <Text numberOfLines={2} style={styles.tabText}>
            {message}
          </Text>
          <Image source={{ uri: BusinessLoanPreIcon.LANDING_COIN }} resizeMode="contain" style={styles.coin} />
        </View>
      </View>
    )
  }

  // The theme matters only for the preset. A gradient from the caller is used unchanged in both
  // themes.
  const orange = props.isDarkMode ? ORANGE_GRADIENT : LIGHT_ORANGE_GRADIENT
  // Colours without locations, or the reverse, fall back on the preset as a whole, because each
  // location belongs to the colour at the same index.
  const gradient =
    gradientColors && gradientLocations
      ? { colors: gradientColors, locations: gradientLocations, start: { x: 0, y: 0 }, end: { x: 1, y: 0 } }
      : { colors: orange.COLORS, locations: orange.LOCATIONS, start: orange.START, end: orange.END }
  return (
    <View style={[styles.box, containerStyle]}>
      <LinearGradient {...gradient} style={styles.strip}>
        <BusinessInformationErrorCard
          businessInformationErrors={message}
          leadingIcon={<InfoWarningIcon size={iconSize} color={iconColor} />}
          backgroundColor="transparent"
          containerStyle={styles.card}
        />
      </LinearGradient>
    </View>
  )
}

/**
 * The negative margin of `card` counteracts the bottom margin of the `NoticeBox` around it, which
 * would otherwise lengthen the gradient strip. `tab` has 8 more padding below than above, so its
 * content stays clear of the card that overlaps it. `coin` is 36 wide and shifted by 36, so it
 * stands just outside the right edge of the tab.
 */
const styles = StyleSheet.create({
  box: { width: '89%' },
  strip: { borderRadius: 8 },
  card: { marginBottom: -12, justifyContent: 'center' },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 24,
    paddingTop: 12,
    paddingBottom: 20,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: 'rgba(0,0,0,0.26)',
  },
  tabText: { flexShrink: 1, fontSize: 14, fontWeight: '500', lineHeight: 15.6, color: HERO_WARNING_ACCENT },
  coin: { position: 'absolute', right: -36, bottom: 32, width: 36, height: 36 },
})
