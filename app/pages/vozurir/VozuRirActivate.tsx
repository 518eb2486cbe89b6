/*
 * Shows the selling points of the service above one button that activates the payment code.
 * Pressing it logs the click and hands over to the activation hook, which reports success, an
 * error or neither; success leads to the home, an error opens a dialog, and otherwise the page
 * stays as it is. The promotion comes from a configuration that loads separately, so the page can
 * be read and used before it arrives. Window height sets the spacing, and pulling the page down
 * feeds the size of the picture.
 */
import type { Navigation } from 'app/bridge'
import RNBridge from 'app/bridge'
import { Agreement } from 'app/components'
import { useLoad } from 'app/request'
import { AdaptStyleSheet, getPlatformFontStyle, pxToDp, usePageContainer } from 'app/utils'
import { Button, PageContainer, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { trackZubiClick, trackZubiView } from './analytics'
import { HeroPicture } from './assets/pictures'
import { PromoBanner } from './components/PromoBanner'
import { ACTIVATE_GRID_ICON_SPECS, SellingCell } from './components/SellingCell'
import { FALLBACK_COPY, VOZURIR_ROUTES, VOZURIR_THEME, WEB_PAGES } from './constants'
import { showVozuRirErrorDialog } from './dialogs'
import { heroPictureStyle, promotionOf } from './model'
import { getQrCodeConfig } from './service'
import { useActivateAccount } from './useActivateAccount'
import { usePollingControl } from './usePollingControl'
import { useVozuRirStatusBar } from './useVozuRirStatusBar'

/** Lower screens get less room between things. */
const COMPACT_BELOW = 780

/** Presents the service to a passenger who has not used it yet, and activates the payment code. */
export default function VozuRirActivate({ navigation }: { navigation: Navigation }) {
  const window = useWindowDimensions()
  // The limit itself counts as tall: a height of 779 is compact, 780 is not.
  const isCompact = window.height < COMPACT_BELOW
  const { getNavigatorBarStyle, fixedButtonBottom } = usePageContainer()
  const { modalCounter } = usePollingControl()
  const statusBar = useVozuRirStatusBar({ barStyle: 'dark-content', translucent: true })
  // How far the page is pulled down past its top, zero while it rests or scrolls normally.
  const [pull, setPull] = useState(0)
  // The first data is the reply held by the loader, the second its content. Both are missing until
  // the reply comes, so promotionOf has to cope with undefined.
  const config = useLoad(getQrCodeConfig).data?.data
  const { loading, activate } = useActivateAccount()

  // The empty list logs the view once per mount, not again whenever a pull or the configuration
  // renders the page.
  useEffect(() => {
    // UNCONFIRMED(analytics): the name of this event.
    trackZubiView('zubi_activate_show')
  }, [])

  const start = async () => {
    // UNCONFIRMED(analytics): the name of this event.
    trackZubiClick('zubi_activate_click')
    // Neither ok nor error is a possible outcome, for example when the passenger leaves the PIN
    // page. Nothing happens then, and the button can be pressed again.
    const { ok, error } = await activate()
    if (error) showVozuRirErrorDialog({ modalCounter, error, scene: 'auth_accounttopup' })
    // Activation takes a while, and another screen may be on top by the time it ends. Without the
    // focus check, popTo would pull the passenger away from that screen.
    if (ok && navigation.isFocused()) navigation.popTo(VOZURIR_ROUTES.HOME)
  }

  const margin = pxToDp(isCompact ? 12 : 16)
  // Half the gap is added to the margin at the top of the sheet: 12 + 4 on compact screens and 16
  // + 8 on others, before scaling.
  const gap = pxToDp(isCompact ? 8 : 16)
  // Pulling down by 40 gives an offset of -40 and so a pull of 40; scrolling up gives a positive
  // offset, which is cut to 0. The grid pairs labels with icon specs by position, so both lists
  // must keep the same order and length. The labels are also the keys and must differ from one
  // another.
  return (
    <PageContainer
      statusBar={statusBar}
      navigatorBar={{ style: getNavigatorBarStyle(styles.bar), onBack: () => RNBridge.pop(navigation) }}
    >
      <ScrollView
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPull(Math.max(0, -nativeEvent.contentOffset.y))}
        contentContainerStyle={styles.content}
      >
        <View style={styles.hero}>
          <View style={[styles.picture, heroPictureStyle(pull, window)]}>
            <HeroPicture />
          </View>
          <Text style={styles.line1}>{FALLBACK_COPY.ACTIVATE_HERO_LINE1}</Text>
          <Text style={styles.line2}>{FALLBACK_COPY.ACTIVATE_HERO_LINE2}</Text>
        </View>
        <View style={[styles.sheet, { paddingHorizontal: margin, paddingTop: margin + gap / 2 }]}>
          <Text accessibilityRole="header" style={styles.heading}>
            {FALLBACK_COPY.ACTIVATE_WHY_TITLE}
          </Text>
          <View style={[styles.grid, { marginTop: gap }]}>
            {FALLBACK_COPY.ACTIVATE_GRID_LABELS.map((label, index) => (
              <SellingCell
                key={label}
                label={label}
                spec={ACTIVATE_GRID_ICON_SPECS[index]}
                cellStyle={[styles.cell, { paddingVertical: gap }]}
              />
            ))}
          </View>
          <View style={styles.space} />
          <PromoBanner isCentered text={promotionOf(config)} />
          <Button
            block
            loading={loading}
            title={FALLBACK_COPY.ACTIVATE_PRIMARY}
            textStyle={styles.buttonText}
            style={styles.button}
            onPress={() => void start()}
          />
          <Text style={[styles.consent, { marginTop: gap, marginBottom: fixedButtonBottom ?? margin }]}>
            {FALLBACK_COPY.ACTIVATE_CONSENT_PREFIX}{' '}
            <Agreement
              linkDescribe={FALLBACK_COPY.ACTIVATE_CONSENT_LINK}
              link={WEB_PAGES.AGREEMENT}
              style={styles.link}
            />
          </Text>
        </View>
      </ScrollView>
    </PageContainer>
  )
}

/**
 * The bar floats over the picture, so it takes no height from the hero. The sheet moves up by 64
 * to cover the lower edge of the hero with its round corners. Two cells of 48.8% fill a row and
 * leave 2.4% between them; wider cells would soon wrap into one column.
 */
const styles = AdaptStyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: 'transparent' },
  content: { flexGrow: 1 },
  hero: { flexGrow: 1, alignItems: 'center', height: 340, backgroundColor: '#FFD21F' },
  picture: { position: 'absolute', top: 0, height: '100%' },
  line1: { marginTop: 64, fontSize: 32, color: VOZURIR_THEME.primaryText, ...getPlatformFontStyle('600') },
  line2: { fontSize: 50, color: VOZURIR_THEME.primaryText, ...getPlatformFontStyle('800') },
  sheet: {
    marginTop: -64,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 -4px 16px rgba(32, 32, 70, 0.12)',
  },
  heading: { fontSize: 18, textAlign: 'center', color: VOZURIR_THEME.primaryText, ...getPlatformFontStyle('700') },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  cell: { width: '48.8%' },
  space: { height: 10 },
  button: { backgroundColor: VOZURIR_THEME.primaryAction },
  buttonText: { fontSize: 16, ...getPlatformFontStyle('600') },
  consent: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: VOZURIR_THEME.assistText },
  link: { fontSize: 12 },
})
