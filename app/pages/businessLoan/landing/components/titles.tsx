/*
 * Provides the headings of the landings, as text or as a picture, and the large amount with its
 * ruled background. Only the picture and the amount depend on the window width, so they are
 * resized when the window changes.
 */
import { AdaptStyleSheet, getPlatformFontStyle, mediumFont } from 'app/utils'
import { Box, px, Text, useTheme } from 'design-kit'
import { Image, type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, type ViewStyle } from 'react-native'
import { BusinessLoanPreUI } from '../../shared/landingConstants'

interface PageTitleProps {
  title?: string
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export const PageTitle = ({ title = 'BUSINESS LOAN', containerStyle, textStyle }: PageTitleProps) => (
  <Box paddingHorizontal="spacingX8" style={containerStyle}>
    <Text accessibilityRole="header" color="colorPrimary" style={[styles.pageTitle, textStyle]}>
      {title}
    </Text>
  </Box>
)

export function PageTitleImage({ isDarkMode = false, marginTop = 8 }) {
  // The height follows the window while the width follows the parent: 360 gives 360 * 19 / 72 =
  // 95. The picture fills its box only if the parent spans the window. It is hidden from screen
  // readers, so the page needs another readable title.
  const { width } = useWindowDimensions()
  const uri = BusinessLoanPreUI.PAGE_TITLE_IMAGE[isDarkMode ? 'DARK' : 'LIGHT']
  return (
    <Image
      aria-hidden
      source={{ uri }}
      resizeMode="contain"
      style={{ width: '100%', height: (width * 19) / 72, marginTop }}
    />
  )
}

export const LoanCardTitle = ({ title }: { title: string }) => (
  <Text color="colorTextNormal" marginTop="spacingX2" marginBottom="spacingX1" style={styles.cardTitle}>
    {title}
  </Text>
)

const RULES = [0, 1, 2, 3, 4, 5]

/** An amount, unchanged, on six faint lines. */
export function LoanAmountDisplay({ amount }: { amount: string }) {
  const { spacing } = useTheme()
  const { width } = useWindowDimensions()
  // The quotient is kept between 56 and 80 before px is applied. With 322 left after the spacing
  // it is 70; 460 would give 100 and is cut to 80, and 230 would give 50 and is raised to 56.
  const height = px(Math.max(Math.min((width - spacing.spacingX16) / 4.6, 80), 56))
  return (
    <Box height={height} minWidth={200} justifyContent="center" overflow="hidden" marginBottom="spacingX6">
      <Box justifyContent="space-evenly" paddingHorizontal="spacingX4" style={StyleSheet.absoluteFill}>
        {RULES.map(rule => (
          <Box key={rule} height={1} backgroundColor="colorPrimarySecondary" />
        ))}
      </Box>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        color="colorTextMain"
        paddingHorizontal="spacingX6"
        style={styles.amount}
      >
        {amount}
      </Text>
    </Box>
  )
}

/**
 * The amount's 46 is an upper size: the text is held to one line and shrinks to fit, so a long
 * amount is not cut off at once.
 */
const styles = AdaptStyleSheet.create({
  pageTitle: { ...getPlatformFontStyle('800'), fontSize: 32, textAlign: 'center' },
  cardTitle: { ...mediumFont(14), lineHeight: 20, textAlign: 'center' },
  amount: { fontFamily: 'KovaloNum-Bold', fontSize: 46, textAlign: 'center' },
})
