/*
 * Draws a short message on a rounded strip, with an optional icon beside or above the text and
 * another one faintly behind it. The variant and the theme together pick the colours, and the
 * strip is a gradient only if that is asked for and the theme is light. The error card is a thin
 * layer over the banner: it fixes the variant, the solid background and the limit of two lines,
 * and passes its icon settings through unchanged. Both end in a `NoticeBox`, which supplies the
 * gap to whatever follows.
 */
import { withDarkMode } from 'app/components'
import { Box, LinearGradient, Text, type Theme, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { NoticeBox } from './NoticeBox'

interface BannerIcons {
  /** Shown faintly at the right end. */
  backgroundIcon?: ReactNode
  leadingIcon?: ReactNode
  /** "left" or "top"; with any other value the icon touches the message. */
  leadingIconPosition?: string
  /** "center" or "top". */
  leadingIconAlign?: string
}

interface UnifiedBannerProps extends BannerIcons {
  message?: ReactNode
  variant?: 'info' | 'error' | 'success' | 'warning'
  /** In the dark theme the background is always solid. */
  background?: 'gradient' | 'solid'
  isDarkMode?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Like `maxLines`, applies only to a message that is a string. Other nodes are rendered as they
   * are and must bring their own styles.
   */
  textStyle?: StyleProp<TextStyle>
  maxLines?: number
  testID?: string
}

/**
 * An unknown variant gets the same colours as `info`. `gradient` has no dark form because the
 * banner uses it only in the light theme.
 */
function schemeOf(variant: string, colors: Theme['colors'], isDark: boolean) {
  switch (variant) {
    case 'error':
      return { fill: colors.colorAssistBackground, ink: colors.colorAssist, gradient: ['#FFECEC', '#FFD9D9'] }
    case 'success':
      return { fill: '#E8F6EF', ink: '#1E8449', gradient: ['#E8F6EF', '#D1F2EB'] }
    case 'warning':
      return { fill: '#FFF7E6', ink: '#AD6800', gradient: ['#FFF7E6', '#FFE7BA'] }
    default:
      return { fill: isDark ? '#332161' : '#EFF2FF', ink: colors.colorPrimary, gradient: ['#EFF2FF', '#E8E8FF'] }
  }
}

/** A short message on a coloured strip. */
export function UnifiedBanner({
  message,
  variant = 'info',
  background = 'gradient',
  isDarkMode,
  backgroundIcon,
  leadingIcon,
  leadingIconPosition = 'left',
  leadingIconAlign = 'center',
  containerStyle,
  textStyle,
  maxLines,
  testID,
}: UnifiedBannerProps) {
  const { colors, spacing, borderRadii, theme } = useTheme()
  // A given `false` counts as an answer: `??` falls back on the theme only for null or undefined.
  // `colors` still comes from the theme in either case.
  const isDark = isDarkMode ?? theme === 'dark'
  const { fill, ink, gradient } = schemeOf(variant, colors, isDark)
  // When stacked, the items start at the left whatever `leadingIconAlign` says. The message then
  // also goes without `flex: 1`, which would act on its height there instead of giving it the rest
  // of the row.
  const isStacked = leadingIconPosition === 'top'
  // Comes before `containerStyle` in both branches below, so the caller's style wins, even over
  // the fill. The error card relies on this for its own `backgroundColor`.
  const strip = [
    styles.strip,
    {
      borderRadius: borderRadii.borderRadiusX4,
      paddingVertical: spacing.spacingX4,
      paddingHorizontal: spacing.spacingX8,
    },
  ]

  // The background icon comes first so that the icon and the message are painted over it.
  const content = (
    <>
      {!!backgroundIcon && <View style={styles.backgroundIcon}>{backgroundIcon}</View>}
      <Box
        flexDirection={isStacked ? 'column' : 'row'}
        alignItems={isStacked || leadingIconAlign === 'top' ? 'flex-start' : 'center'}
        gap={isStacked || leadingIconPosition === 'left' ? 'spacingX4' : 'spacingNull'}
      >
        {!!leadingIcon && <View>{leadingIcon}</View>}
        <View style={!isStacked && styles.rest}>
          {typeof message === 'string' ? (
            <Text numberOfLines={maxLines} style={[styles.text, { color: ink }, textStyle]}>
              {message}
            </Text>
          ) : (
            message
          )}
        </View>
      </Box>
    </>
  )
  return (
    <NoticeBox testID={testID}>
      {background === 'gradient' && !isDark ? (
        <LinearGradient colors={gradient} style={[strip, containerStyle]}>
          {content}
        </LinearGradient>
      ) : (
        <View style={[strip, { backgroundColor: fill }, containerStyle]}>{content}</View>
      )}
    </NoticeBox>
  )
}

export default withDarkMode<UnifiedBannerProps & { appearance: never }>(UnifiedBanner)

export interface ErrorCardProps extends BannerIcons, Pick<UnifiedBannerProps, 'containerStyle' | 'testID'> {
  businessInformationErrors?: string
  textColor?: string
  backgroundColor?: string
}

/** An error in up to two lines; renders nothing if it is blank. */
export function BusinessInformationErrorCard({
  businessInformationErrors,
  textColor,
  backgroundColor,
  containerStyle,
  testID = 'BusinessInformationErrorCard',
  ...icons
}: ErrorCardProps) {
  // Returning here leaves out the `NoticeBox` as well, so a blank error takes up no space and
  // leaves no gap.
  if (!businessInformationErrors?.trim()) return null
  return (
    <UnifiedBanner
      {...icons}
      message={businessInformationErrors}
      variant="error"
      background="solid"
      maxLines={2}
      testID={testID}
      containerStyle={[!!backgroundColor && { backgroundColor }, containerStyle]}
      textStyle={!!textColor && { color: textColor }}
    />
  )
}

/**
 * `overflow` clips the background icon to the rounded corners of the strip. That icon is
 * positioned absolutely, so it never adds to the height of the strip.
 */
const styles = StyleSheet.create({
  strip: { width: '100%', overflow: 'hidden' },
  backgroundIcon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 8,
    justifyContent: 'center',
    opacity: 0.2,
    pointerEvents: 'none',
  },
  rest: { flex: 1 },
  text: { fontSize: 12, lineHeight: 16, fontWeight: '400', textAlign: 'left' },
})
