/*
 * Supplies the top of a landing as two separate layers: a gradient band that is positioned
 * absolutely and lets touches through, and the title with the amount. The band grows with the
 * window, while the content keeps its font sizes. The amount is drawn by `MeasuredGradientText`.
 */
import { regularFont } from 'app/utils'
import { Box, LinearGradient, Text } from 'design-kit'
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { BusinessLoanPreUI } from '../landingConstants'
import { MeasuredGradientText } from './MeasuredGradientText'

const { HERO_GRADIENT_LIGHT, HERO_GRADIENT_DARK, HERO_TITLE_PADDING_TOP, HERO_AMOUNT_GRADIENT } = BusinessLoanPreUI

/** The coloured band behind the top of a landing. */
export function HeroBackdrop({
  isDarkMode,
  decorationImageUrl,
}: {
  isDarkMode?: boolean
  decorationImageUrl?: string
}) {
  // The height is set for a window 375 wide and grows in proportion: at 750 the band is twice
  // `HEIGHT`. The value of the light gradient serves both themes.
  const { width } = useWindowDimensions()
  const { COLORS, LOCATIONS } = isDarkMode ? HERO_GRADIENT_DARK : HERO_GRADIENT_LIGHT
  return (
    <View pointerEvents="none" style={[styles.band, { height: (width * HERO_GRADIENT_LIGHT.HEIGHT) / 375 }]}>
      <LinearGradient colors={COLORS} locations={LOCATIONS} style={StyleSheet.absoluteFill} />
      {!!decorationImageUrl && (
        <Image source={{ uri: decorationImageUrl }} resizeMode="cover" style={styles.decoration} />
      )}
    </View>
  )
}

export function PreLandingHeroAmount({ amount, colors }: { amount: string; colors: readonly string[] }) {
  return (
    <MeasuredGradientText
      text={amount}
      colors={colors}
      fontSize={46}
      lineHeight={55}
      letterSpacing={0}
      fontFamily="KovaloNum-Bold"
      fontWeight="600"
      containerStyle={styles.amount}
    />
  )
}

/** The content of that band: a short title above the amount. */
export function PreLandingHero({ title, amount, isDarkMode }: { title: string; amount: string; isDarkMode?: boolean }) {
  // White in both themes, as the band behind it is coloured in both; only the opacity differs.
  const ink = isDarkMode ? 'rgba(255,255,255,0.82)' : 'rgba(255,255,255,0.74)'
  return (
    <Box alignItems="center" paddingBottom="spacingX6" style={{ paddingTop: HERO_TITLE_PADDING_TOP }}>
      <Text style={[regularFont(14, ink, 'center'), styles.title]}>{title}</Text>
      <PreLandingHeroAmount amount={amount} colors={HERO_AMOUNT_GRADIENT.COLORS} />
    </Box>
  )
}

/**
 * The negative margin of `amount` brings it closer to the title, taking back some of the space
 * that a line height of 55 leaves around a font size of 46.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 0 },
  decoration: { ...StyleSheet.absoluteFill, opacity: 0.95 },
  title: { lineHeight: 18.2 },
  amount: { marginTop: -8 },
})
