/*
 * Shows the member's coupons in three tabs, one for each state, under a bar that links to an
 * explanation. TABS is the common source: its entries become the scenes, and the key of a chosen
 * tab leads back to the event to log. Each scene holds its own CouponListPage, so the lists load
 * and keep their open card separately.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { NavigatorBar } from 'app/components'
import { unlessFastClick, useNavigationBar } from 'app/utils'
import { IconFont, PageContainer, palette, px, Tabs, useTheme } from 'design-kit'
import { useLayoutEffect } from 'react'
import { CouponListPage } from './components/CouponListPage'
import { CouponState } from './service'

const TABS = [
  { title: 'Available', key: '1', type: CouponState.Available, event: 'mycoupons_available_click' },
  { title: 'Used', key: '2', type: CouponState.Used, event: 'mycoupons_used_click' },
  { title: 'Expired', key: '3', type: CouponState.Expired, event: 'mycoupons_expired_click' },
]
/**
 * Built once outside the component, so that a render of the page hands Tabs the same scene
 * functions and not new ones.
 */
const SCENES = TABS.map(({ title, key, type }) => ({ title, key, scene: () => <CouponListPage type={type} /> }))

/**
 * Takes a tab's key, not its position: '2' finds the Used tab and logs mycoupons_used_click. An
 * unknown key logs nothing.
 */
function logTab(chosen: string) {
  const tab = TABS.find(({ key }) => key === chosen)
  if (tab) RNBridge.logEvent(tab.event)
}

function openAbout() {
  RNBridge.logEvent('mycoupons_aboutcoupons_click')
  pageToWebView('/lego-h5/index?id=h5/about-coupons')
}

/** The member's coupon wallet. */
export default function MyCouponsPage({ navigation }: { navigation: Navigation }) {
  const { colors, theme, barStyle } = useTheme()
  const { navigationBarHeight } = useNavigationBar()
  // The status bar takes this value as it is, while the navigator bar needs the opposite word:
  // 'light' on a dark page.
  const isDark = theme === 'dark'
  // Runs before the page's own status bar, whose text colour has to win: the host's would be white on white.
  useLayoutEffect(() => RNBridge.setIOSStatusBarStyle(true, isDark), [])

  return (
    <PageContainer statusBar={{ barStyle, translucent: true }} style={{ paddingBottom: navigationBarHeight }}>
      <NavigatorBar
        title="My Coupons"
        navigation={navigation}
        theme={isDark ? 'light' : 'dark'}
        headerRight={
          <IconFont
            name="Question"
            size={px(24)}
            color={colors.colorTextMain}
            accessibilityLabel="About coupons"
            onPress={unlessFastClick(openAbout)}
          />
        }
      />
      <Tabs
        lazy
        scenes={SCENES}
        onIndexChange={logTab}
        indicatorStyle={{ width: '33.3%', backgroundColor: palette.purple }}
      />
    </PageContainer>
  )
}
