import RNBridge, { type Navigation } from 'app/bridge'
import { isIOS, mediumFont, useNavigationBar, usePageContainer } from 'app/utils'
import { Box, Flex, IconFont, LinearGradient, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useEffect } from 'react'
import { StatusBar } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

export const SECURITY_CHECK_NAV_CONTENT_HEIGHT = 56

const OVER_THE_TOP = { position: 'absolute', top: 0, left: 0, right: 0 } as const

export function useSecurityCheckStatusBarHeight() {
  const { fixedStatusBarTop } = usePageContainer()
  const { top } = useSafeAreaInsets()
  return isIOS() ? RNBridge.statusBarHeight() : fixedStatusBarTop || StatusBar.currentHeight || top || 24
}

type BarProps = { navigation: Navigation; title?: string; backgroundColor?: string }

export function SecurityCheckNavigationBar({ navigation, title = 'Security Check', backgroundColor }: BarProps) {
  const paddingTop = useSecurityCheckStatusBarHeight()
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

/** Angles in degrees, clockwise from "towards the top". */
const GRADIENTS = {
  home: { angle: 209, colors: ['#D2FBEF', '#DEFDEE', '#E0FCEF00'], locations: [0.104, 0.387, 0.737] },
  check: { angle: 181, colors: ['#DEFFF5', '#E6FFF3', '#E0FCEF00'], locations: [0.007, 0.483, 0.846] },
  dark: { angle: 193, colors: ['#052F1A', '#0D8A5E00'], locations: [0.059, 0.792] },
}

type GradientProps = { variant?: 'home' | 'check'; height?: number }

export function SecurityCheckBackgroundGradient({ variant = 'home', height = 444 }: GradientProps) {
  const { angle, ...stops } = GRADIENTS[useTheme().theme === 'dark' ? 'dark' : variant]
  const across = Math.sin((angle * Math.PI) / 180) / 2
  const down = -Math.cos((angle * Math.PI) / 180) / 2
  return (
    <LinearGradient
      {...stops}
      start={{ x: 0.5 - across, y: 0.5 - down }}
      end={{ x: 0.5 + across, y: 0.5 + down }}
      style={[OVER_THE_TOP, { height: px(height), pointerEvents: 'none' }]}
    />
  )
}

/** A page on the gradient. Its content starts under the bar and ends above the system's own. */
export function CheckFrame({ variant, height, children, ...bar }: BarProps & GradientProps & { children: ReactNode }) {
  const isDark = useTheme().theme === 'dark'
  const paddingTop = useSecurityCheckStatusBarHeight() + SECURITY_CHECK_NAV_CONTENT_HEIGHT
  const { navigationBarHeight } = useNavigationBar()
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
