/*
 * Lays out a page with a gradient behind it, a bar with a back arrow on top and the content below.
 * CheckFrame puts the three together and hands its props on to the gradient and the bar. Both of
 * these are positioned absolutely and take up no room, so the frame pads its content by the height
 * of the bar.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { isIOS, mediumFont, useNavigationBar } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useStatusBarHeight, useTheme } from 'design-kit'
import { type ReactNode, useEffect } from 'react'
import { StatusBar } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/**
 * Used for the bar and for the padding under it. With a status bar of 24 the content starts at 80.
 */
export const SECURITY_CHECK_NAV_CONTENT_HEIGHT = 56

const OVER_THE_TOP = { position: 'absolute', top: 0, left: 0, right: 0 } as const

export const useSecurityCheckStatusBarHeight = useStatusBarHeight

type BarProps = { navigation: Navigation; title?: string; backgroundColor?: string }

export function SecurityCheckNavigationBar({ navigation, title = 'Security Check', backgroundColor }: BarProps) {
  const paddingTop = useSecurityCheckStatusBarHeight()
  // The bar is drawn before the content, so zIndex keeps it on top and its arrow within reach.
  return (
    <Box style={[OVER_THE_TOP, { zIndex: 1, paddingTop, backgroundColor }]}>
      <Flex height={SECURITY_CHECK_NAV_CONTENT_HEIGHT} paddingHorizontal="spacingX8" gap="spacingX4">
        <IconFont name="arrowLeft" size={24} accessibilityLabel="Back" onPress={() => RNBridge.pop(navigation)} />
        {!!title && (
          <Text accessibilityRole="header" color="colorTextMain" style={mediumFont(px(18))}>
            {title}
          </Text>
        )}
      </Flex>
    </Box>
  )
}

/**
 * The last stop of each gradient has an alpha of 00, which lets the page's background show
 * through.
 */
const GRADIENTS = {
  home: 'linear-gradient(209deg, #D2FBEF 10.4%, #DEFDEE 38.7%, #E0FCEF00 73.7%)',
  check: 'linear-gradient(181deg, #DEFFF5 0.7%, #E6FFF3 48.3%, #E0FCEF00 84.6%)',
  dark: 'linear-gradient(193deg, #052F1A 5.9%, #0D8A5E00 79.2%)',
}

type GradientProps = { variant?: 'home' | 'check'; height?: number }

export function SecurityCheckBackgroundGradient({ variant = 'home', height = 444 }: GradientProps) {
  // The dark theme has one gradient for both variants.
  const backgroundImage = GRADIENTS[useTheme().theme === 'dark' ? 'dark' : variant]
  return <Box style={[OVER_THE_TOP, { height: px(height), backgroundImage, pointerEvents: 'none' }]} />
}

/** A page on the gradient. Its content starts below the bar, and leaves room for the system's bar. */
export function CheckFrame({ variant, height, children, ...bar }: BarProps & GradientProps & { children: ReactNode }) {
  const isDark = useTheme().theme === 'dark'
  const paddingTop = useSecurityCheckStatusBarHeight() + SECURITY_CHECK_NAV_CONTENT_HEIGHT
  const { navigationBarHeight } = useNavigationBar()
  // Only iOS uses this inset; elsewhere the height of the navigation bar is the padding.
  const { bottom } = useSafeAreaInsets()
  useEffect(() => RNBridge.setIOSStatusBarStyle(false, isDark), [isDark])
  const statusBar = { translucent: true, backgroundColor: 'rgba(0,0,0,0)' }
  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <StatusBar {...statusBar} barStyle={isDark ? 'light-content' : 'dark-content'} />
      <SecurityCheckBackgroundGradient variant={variant} height={height} />
      <SecurityCheckNavigationBar {...bar} />
      <Box flex={1} style={{ paddingTop, paddingBottom: isIOS() ? bottom : navigationBarHeight }}>
        {children}
      </Box>
    </Box>
  )
}
