/*
 * Supplies the frame of a credit page and the things that fill it: a scroll area, a spinner and a
 * message for missing data. The frame stacks the glow, the navigation bar and then the children,
 * and takes its colours and status bar from the current theme. The spinner and the message stretch
 * to fill the space that is left and centre themselves in it.
 */
import { getScrollViewProps, usePageContainer } from 'app/utils'
import { Box, LinearGradient, PageContainer, palette, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native'
import { NavigationBar } from '../../shared/components'

/**
 * The light healthy glow ends fully transparent, so the page's background shows through there. The
 * other gradients end in a solid colour.
 */
const GLOWS = {
  healthy: { light: ['rgba(216,223,255,0.9)', 'rgba(246,246,250,0)'], dark: ['#1F0E50', '#121212'] },
  overdue: { light: ['#FEF1F2', palette.mist], dark: ['#1F0404', '#121212'] },
}

/**
 * Without `glow` the page is plain. `backgroundColor` replaces the gray of the theme in both light
 * and dark mode.
 */
interface Props {
  title: string
  onBack: () => void
  /** The gradient behind the top of the page. */
  glow?: keyof typeof GLOWS
  backgroundColor?: string
  /** Needs a `CommonConfigProvider` around the page. */
  showCustomerService?: boolean
  children?: ReactNode
}

/** The frame for the pages of an approved merchant. */
export function CreditPage({ title, onBack, glow, backgroundColor, showCustomerService = false, children }: Props) {
  // The theme object is needed whole, because the navigation bar takes it as a prop.
  const theme = useTheme()
  const isDark = theme.theme === 'dark'
  const { fixedButtonBottom = 0 } = usePageContainer()
  return (
    <PageContainer
      statusBar={{
        barStyle: isDark ? 'light-content' : 'dark-content',
        backgroundColor: 'transparent',
        translucent: true,
      }}
      style={{ backgroundColor: backgroundColor ?? theme.colors.colorBackgroundGray, paddingBottom: fixedButtonBottom }}
    >
      {glow && <LinearGradient colors={GLOWS[glow][isDark ? 'dark' : 'light']} style={styles.glow} />}
      <NavigationBar
        title={title}
        titleAlign="left"
        theme={theme}
        showRecord={false}
        showCustomerService={showCustomerService}
        onBack={onBack}
      />
      {children}
    </PageContainer>
  )
}

export function CreditScroll({ children }: { children?: ReactNode }) {
  // The default of 0 matters here: adding px(24) to undefined would give NaN as the padding.
  const { fixedButtonBottom = 0 } = usePageContainer()
  const contentContainerStyle = { paddingTop: px(8), paddingBottom: fixedButtonBottom + px(24) }
  return <ScrollView {...getScrollViewProps({ contentContainerStyle })}>{children}</ScrollView>
}

/**
 * Without a text only the spinner is drawn, and the gap has no effect.
 */
export function PageSpinner({ text }: { text?: string }) {
  const { colors } = useTheme()
  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap="spacingX3">
      <ActivityIndicator color={colors.colorPrimary} />
      {!!text && (
        <Text variant="fontT3" color="colorTextAssist">
          {text}
        </Text>
      )}
    </Box>
  )
}

/** Shown when the back-end's reply has no data. */
export const NoData = () => (
  <Box flex={1} alignItems="center" justifyContent="center">
    <Text variant="fontT3" color="colorTextAssist">
      No data
    </Text>
  </Box>
)

/**
 * The glow is taken out of the layout, so it moves nothing down. It is rendered before the bar and
 * the children and therefore lies behind them. With `pointerEvents` off it takes no touches.
 */
const styles = StyleSheet.create({
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: 495, pointerEvents: 'none' },
})
