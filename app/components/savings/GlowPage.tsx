import { useIsFocused } from '@react-navigation/native'
import { useIOSStatusBar } from 'app/bridge/statusBar'
import { isAndroid, isIOS } from 'app/utils'
import { Box, KeyboardArea, LinearGradient, px, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { ScrollView, StatusBar, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NavigatorBar, type NavigatorBarProps } from '../frame/NavigatorBar'

interface GlowPageProps extends Pick<NavigatorBarProps, 'navigation' | 'title' | 'headerLeft' | 'headerRight'> {
  /** From the top down, before they fade into the page's grey; violet when missing. */
  glow?: string[]
  /** Stays under the content. */
  foot?: ReactNode
  children?: ReactNode
}

/** The home of a product: cards that scroll under a transparent bar, with a margin of 16 at both sides. */
export function GlowPage({ glow, foot, children, ...bar }: GlowPageProps) {
  const { colors, theme, barStyle } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  const isDark = theme === 'dark'
  // The host suits the bar to the theme.
  useIOSStatusBar(false, true)

  return (
    // On iOS the list itself makes room for the keyboard.
    <KeyboardArea enabled={isAndroid()}>
      <Box flex={1} backgroundColor="colorBackgroundGray" style={{ paddingBottom: bottom }}>
        {isFocused && !isIOS() && <StatusBar barStyle={barStyle} />}
        <LinearGradient
          colors={[...(glow ?? [colors.colorTargetNewBg1]), colors.colorBackgroundGray]}
          style={styles.glow}
        />
        <NavigatorBar {...bar} theme={isDark ? 'light' : 'dark'} />
        <ScrollView
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
        {foot}
      </Box>
    </KeyboardArea>
  )
}

const styles = StyleSheet.create({
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: px(380) },
  content: { flexGrow: 1, paddingHorizontal: px(16), paddingBottom: px(16) },
})
