/*
 * Lists the protections the server offers and opens the one the member presses, either as a screen
 * of this app or through the host. Every press marks the loaded list as doubtful before leaving,
 * so that the state of a protection changed elsewhere is not taken as current. The gradient and
 * the title bar are positioned over the page, while the picture and cards scroll between them.
 */
import { ProtectionShield } from 'app/assets/security/pictures'
import type { Navigation } from 'app/bridge'
import { pageToAppPage, pageToWebView } from 'app/bridge/links'
import { CBNFooter, LoadFailed, NavigatorBar } from 'app/components'
import { dataOf, listWith, useLoad } from 'app/request'
import { isFastClick, isIOS, mediumFont, useNavigationBar } from 'app/utils'
import { Box, IconFont, LinearGradient, PageLoading, palette, px, Text, useStatusBarHeight, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { ScrollView, StatusBar, StyleSheet } from 'react-native'
import type { ProtectionFeature } from '../model'
import { queryTransactionProtectionPage } from '../service'
import { FeatureCard } from './components/FeatureCard'
import { WEB_PAGES } from './constants'
import {
  getMainPageClickEvent,
  resolveRnRouteName,
  TRANSACTION_PROTECTION_EVENTS,
  trackTransactionProtectionEvent as track,
} from './tracking'

const { mainPage } = TRANSACTION_PROTECTION_EVENTS
/**
 * Three colours for each theme, matching the three gradient stops below one to one. A colour added
 * here needs a stop there.
 */
const GRADIENTS = { light: ['#DFD7FF', '#ECE7FF', palette.mist], dark: ['#2E1054', '#1F1633', '#121212'] }

export default function TransactionProtection({ navigation }: { navigation: Navigation }) {
  const { colors, theme, barStyle } = useTheme()
  const paddingTop = useStatusBarHeight()
  const { navigationBarHeight } = useNavigationBar()
  const [hasScrolled, setHasScrolled] = useState(false)
  const page = useLoad(() => queryTransactionProtectionPage().then(dataOf), { keepsFresh: true })
  // Before the first reply, or if the reply holds no such list, there are simply no cards; a
  // failed load adds the retry beneath whatever is listed.
  const features = listWith<ProtectionFeature>(page.data, 'featureCode') ?? []

  useEffect(() => track(mainPage.view), [])

  // Tracking and marking the data come before navigation, so both are done when the other screen
  // takes over.
  const open = ({ jumpPath }: ProtectionFeature) => {
    if (isFastClick()) return
    // A path that resolves to a route is opened by the navigator; any other is handed on unchanged
    // as an app page. The route name, possibly empty, also chooses the click event, and without an
    // event the press still opens the page.
    const routeName = resolveRnRouteName(jumpPath)
    const event = getMainPageClickEvent(routeName)
    if (event) track(event)
    // A protection may be turned off there, so the data is stale.
    page.doubt()
    if (routeName) navigation.navigate(routeName)
    else pageToAppPage(jumpPath, navigation)
  }
  // Does not mark the list as doubtful, unlike opening a protection, because it only leads to a
  // web page with answers.
  const openQuestions = () => {
    if (isFastClick()) return
    track(mainPage.qaClick)
    pageToWebView(WEB_PAGES.QUESTIONS)
  }

  // The title bar is transparent at the top and takes the page's background once the content has
  // moved more than 8 units, so cards do not show through behind the title. Scrolling on sets the
  // same boolean again, which causes no further renders. The bottom padding adds the navigation
  // bar's height, so the last card can scroll clear of it.
  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <StatusBar barStyle={barStyle} />
      <PageLoading loading={page.isLoading} />
      <LinearGradient
        colors={GRADIENTS[theme]}
        locations={[0.0898, 0.411, 0.808]}
        style={[styles.top, { height: px(444) }]}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setHasScrolled(nativeEvent.contentOffset.y > px(8))}
        contentContainerStyle={{
          paddingTop,
          paddingBottom: px(isIOS() ? 40 : 16) + navigationBarHeight,
        }}
      >
        <Box style={styles.band}>
          <Text color="colorTextMain" style={mediumFont(px(20))}>
            Keep every payment safe
          </Text>
          <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX4">
            Choose when we should check that it is really you.
          </Text>
          <Box style={styles.shield}>
            <ProtectionShield width={px(137)} />
          </Box>
        </Box>
        <Box style={styles.cards}>
          {features.map((feature, index) => (
            <FeatureCard
              key={feature.featureCode ?? index}
              feature={feature}
              isLast={index === features.length - 1}
              onPressButton={open}
            />
          ))}
          {page.hasFailed && <LoadFailed onRetry={page.reload} />}
        </Box>
        {page.data && <CBNFooter />}
      </ScrollView>
      <NavigatorBar
        navigation={navigation}
        title="Transaction Protection"
        theme={theme === 'dark' ? 'light' : 'dark'}
        headerRight={
          <IconFont name="Question" size={px(22)} accessibilityLabel="Questions and answers" onPress={openQuestions} />
        }
        style={[styles.top, hasScrolled && { backgroundColor: colors.colorBackgroundGray }]}
      />
    </Box>
  )
}

/**
 * The numbers depend on each other. The band is 208 high and the cards move up by 24, so they
 * start at 184; the shield ends 10 above the band's bottom, at 198, and so covers the first 14 of
 * the top card. The zIndex keeps it above that card, and pointerEvents 'none' lets presses through
 * to it. The right padding of 164 is the shield's 137 plus its offset of 14, leaving 13 between
 * text and picture.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  /** Its shield hangs over the first card. */
  band: {
    height: px(208),
    paddingTop: px(76),
    paddingLeft: px(16),
    paddingRight: px(164),
    zIndex: 1,
    pointerEvents: 'none',
  },
  shield: { position: 'absolute', right: px(14), bottom: px(10) },
  cards: { marginTop: px(-24), marginHorizontal: px(16) },
})
