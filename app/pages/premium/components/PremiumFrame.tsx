import { ThemeProvider } from '@shopify/restyle'
import { premiumCrown, qbIntroductionBackground } from 'app/assets/kovalo-premium/drawings'
import type { Navigation } from 'app/bridge'
import { LoadFailed, NavigatorBar, SvgImageView } from 'app/components'
import { darkTheme } from 'app/themes'
import { AdaptStyleSheet, boldFont, regularFont } from 'app/utils'
import { Flex, LinearGradient, PageLoading, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { ScrollView, StatusBar, TouchableOpacity, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COLORS } from '../constants'

interface PremiumFrameProps {
  navigation: Navigation
  /** At the right end of the bar. */
  link?: { title: string; onPress: () => void }
  /** Replaces the glow at the top. */
  background?: ReactNode
  /** Below the bar; does not scroll. */
  header?: ReactNode
  /** On top of everything. */
  overlay?: ReactNode
  children: ReactNode
}

/** The dark page with the premium title in its bar. The content scrolls, with a margin of 16 at both sides. */
export function PremiumFrame({ navigation, link, background, header, overlay, children }: PremiumFrameProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      {background ?? (
        <LinearGradient colors={[COLORS.glow, COLORS.page]} style={styles.glow}>
          <SvgImageView xml={qbIntroductionBackground} style={styles.rays} />
        </LinearGradient>
      )}
      <NavigatorBar
        navigation={navigation}
        theme="light"
        headerCenter={
          <Flex style={styles.title}>
            <SvgImageView xml={premiumCrown} style={styles.crown} />
            <Text accessibilityRole="header" style={styles.word}>
              Premium
            </Text>
          </Flex>
        }
        headerRight={
          <View style={styles.corner}>
            {link && (
              <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={link.onPress}>
                <Text style={styles.link}>{link.title}</Text>
              </TouchableOpacity>
            )}
          </View>
        }
      />
      {header}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: px(16), paddingBottom: bottom + px(16) }}
      >
        {children}
      </ScrollView>
      {overlay}
    </View>
  )
}

/** Blocks the page. */
export const GoldLoading = ({ loading }: { loading: boolean }) => (
  <PageLoading
    loading={loading}
    statusBarTranslucent
    loadingWrapStyle={{ backgroundColor: COLORS.page }}
    loadingProps={{ color: COLORS.gold }}
  />
)

const goldOnDark = {
  ...darkTheme,
  colors: { ...darkTheme.colors, colorPrimary: COLORS.gold, colorPrimarySecondary: '#393531' },
}

/** The failure view for pages that are dark in both themes. */
export const GoldLoadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <ThemeProvider theme={goldOnDark}>
    <LoadFailed onRetry={onRetry} />
  </ThemeProvider>
)

const styles = AdaptStyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.page },
  glow: { position: 'absolute', top: 0, width: '100%', aspectRatio: 60 / 31 },
  rays: { flex: 1 },
  /** Compensates for the corner, which is wider than the arrow. */
  title: { flex: 1, justifyContent: 'center', height: 28, marginLeft: 32 },
  crown: { width: 20, height: 20, marginRight: 6 },
  word: boldFont(18, COLORS.gold),
  corner: { minWidth: px(56), alignItems: 'flex-end' },
  link: regularFont(14, COLORS.white),
})
