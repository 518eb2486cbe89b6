/*
 * Frames a landing page: a navigation bar that stays in place, content that scrolls below it, and
 * a backdrop that seems to run behind both. The caller passes its load in; if that has failed, a
 * failure view replaces the content and the backdrop, and its retry starts the load again. The
 * providers are exported separately, to be put around the page by the caller. The anti-fraud entry
 * lies outside the scrolling part, so it can also show on a failed page.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { getScrollViewProps, usePageContainer } from 'app/utils'
import { PageContainer, useTheme } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { CreditManagerProvider } from '../../../loan/credit/route/CreditManagerProvider'
import type { AntiFraud } from '../../api'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { AntiFraudFloatingEntry, NavigationBar, shouldShowAntiFraudFloatingEntry } from '../../shared/components'
import { GlobalModalContainer } from '../../shared/dialogs'
import { DesignToastHost } from '../start/pageToast'

/** The providers that a landing for credit needs. */
export const LandingProviders = ({ children }: { children: ReactNode }) => (
  <CreditManagerProvider>
    <GlobalModalContainer>
      <CommonConfigProvider>{children}</CommonConfigProvider>
      <DesignToastHost />
    </GlobalModalContainer>
  </CreditManagerProvider>
)

interface Props {
  navigation: Navigation
  load: { hasFailed: boolean; reload(): unknown }
  /** Also called by "Retry". */
  onRetry?: () => unknown
  /**
   * Shown behind the top of the page; the bar is then white unless `isBackdropPale` is set. Rendered twice: fixed under
   * the bar, and scrolling with the content.
   */
  backdrop: ReactNode
  isBackdropPale?: boolean
  antiFraud?: AntiFraud
  children: ReactNode
}

/** The frame of such a landing: the bar and the scrolling content on a backdrop, or the failure view. */
export function LandingPage({ navigation, load, onRetry, backdrop, isBackdropPale, antiFraud, children }: Props) {
  const theme = useTheme()
  const { fixedButtonBottom, fixedStatusBarTop } = usePageContainer()
  // It is 0 until the first layout. The scrolling backdrop is moved up by this height so that it
  // lines up with the copy under the bar: for a bar of 80, its `top` is -80.
  const [barHeight, setBarHeight] = useState(0)
  // The failure view has no backdrop, so a white back icon would have no colour behind it.
  const isOnColor = !load.hasFailed && !isBackdropPale
  // Neither call is awaited: `onRetry` starts first, and the page's own load follows without
  // waiting for it.
  const retry = () => {
    onRetry?.()
    load.reload()
  }
  // A pale backdrop gets dark status bar content in the light theme; the dark theme has light
  // content in either case.
  const barStyle = isOnColor || theme.theme === 'dark' ? 'light-content' : 'dark-content'
  return (
    <PageContainer
      statusBar={{ barStyle, backgroundColor: 'transparent', translucent: true }}
      style={{ backgroundColor: theme.colors.colorBackgroundGray }}
    >
      <View style={styles.bar} onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}>
        {!load.hasFailed && backdrop}
        <NavigationBar
          title="Business Loan"
          theme={theme}
          showRecord={false}
          backIconColor={isOnColor ? theme.colors.iconWhite : undefined}
          onBack={() => RNBridge.pop(navigation)}
        />
      </View>
      {load.hasFailed ? (
        <LoadFailed onRetry={retry} />
      ) : (
        <ScrollView {...getScrollViewProps({ contentContainerStyle: { paddingBottom: fixedButtonBottom } })}>
          <View style={[styles.backdrop, { top: -barHeight }]}>{backdrop}</View>
          {children}
        </ScrollView>
      )}
      {shouldShowAntiFraudFloatingEntry(antiFraud) && (
        <AntiFraudFloatingEntry antiFraud={antiFraud} extraTop={fixedStatusBarTop} />
      )}
    </PageContainer>
  )
}

/**
 * Hidden overflow cuts the fixed backdrop to the bar's height. The scrolling copy ignores touches.
 */
const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  backdrop: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
})
