/*
 * Shows an icon and a message in one row, on a gradient or on a plain background. The row is built
 * once and then placed in one of the two surfaces, so both share layout and content. Colours come
 * from the props first and from the theme otherwise.
 */
import { Box, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BaseGradientSurface, InfoWarningIcon, NoticeBox } from '../../shared/components'

interface InfoGradientBannerProps {
  /** A text, or an element that is rendered unchanged. */
  message?: ReactNode
  withHorizontalMargin?: boolean
  /** The current theme by default. */
  isDarkMode?: boolean
  /**
   * Replaces the default icon. Null also gives the default, so it does not hide the icon.
   */
  icon?: ReactNode
  /** Replaces the gradient with a plain background. In the dark theme it always is plain. */
  backgroundColor?: string
  /**
   * Has no effect while the background is plain.
   */
  gradientColors?: string[]
  /**
   * Applies to a text message; an element keeps its own colours.
   */
  textColor?: string
  /**
   * Colours the default icon, not one passed as `icon`.
   */
  iconColor?: string
}

const GRADIENT = ['#EFF2FF', '#E8E8FF']

/** A notice above a form. */
export function InfoGradientBanner({
  message = 'Please give the correct information, your application and loan amount depend on it.',
  withHorizontalMargin = true,
  isDarkMode,
  icon,
  backgroundColor,
  gradientColors = GRADIENT,
  textColor,
  iconColor,
}: InfoGradientBannerProps) {
  const { colors, theme } = useTheme()
  // `isDarkMode={false}` keeps the gradient even in a dark theme, because `??` falls back to the
  // theme on null or undefined alone.
  const isPlain = !!backgroundColor || (isDarkMode ?? theme === 'dark')
  const content = (
    <>
      {icon ?? <InfoWarningIcon size={px(16)} color={iconColor ?? colors.colorPrimary} />}
      <Box flex={1}>
        {typeof message === 'string' ? (
          <Text allowFontScaling={false} style={[styles.text, { color: textColor ?? colors.colorPrimary }]}>
            {message}
          </Text>
        ) : (
          message
        )}
      </Box>
    </>
  )
  return (
    <NoticeBox marginHorizontal={withHorizontalMargin ? 'spacingX8' : 'spacingNull'}>
      {isPlain ? (
        <View style={[styles.surface, { backgroundColor: backgroundColor ?? colors.white }]}>{content}</View>
      ) : (
        <BaseGradientSurface lightColors={gradientColors} style={styles.surface}>
          {content}
        </BaseGradientSurface>
      )}
    </NoticeBox>
  )
}

InfoGradientBanner.displayName = 'InfoGradientBanner'

const styles = StyleSheet.create({
  surface: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(8),
    paddingVertical: px(8),
    paddingHorizontal: px(12),
    borderRadius: px(8),
    overflow: 'hidden',
  },
  text: { fontSize: px(12), lineHeight: px(18), fontWeight: '400' },
})
