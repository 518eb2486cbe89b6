/*
 * Builds the security center's home from two separate loads, the scan and the home data.
 * `together` joins their state for one failure dialog, while the sections below take their own
 * data as it comes. The scan goes to `ScanHeader`; the home data feeds the menus, the help section
 * and the guides.
 */
import type { Navigation } from 'app/bridge'
import { pageToAppPage } from 'app/bridge/links'
import { ADMapping, AdBannerWrap, Card, CBNFooter, LoadFailed, together } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { Box, px } from 'design-kit'
import { useEffect } from 'react'
import { ScrollView } from 'react-native'
import { mapSecureHelpSection, menusOf, type SecurityHomeMenu } from '../model'
import { querySecurityCenterHome } from '../service'
import { logCenterClick, showOops } from './actions'
import { CheckFrame } from './components/CheckFrame'
import { GuideBox } from './components/GuideBox'
import { MenuGrid } from './components/MenuGrid'
import { ScanHeader } from './components/ScanHeader'
import { SecureHelpSection } from './components/SecureHelpSection'
import { TransactionProtectionSection } from './components/TransactionProtectionSection'
import { useScan } from './useScan'

export default function SecurityCenterHome({ navigation }: { navigation: Navigation }) {
  const scan = useScan()
  const home = useLoad(() => querySecurityCenterHome().then(dataOf), { keepsFresh: true })
  // These are undefined until the home data is there, so the sections have to accept that.
  const { secureHelp, securityGuideList, securityGuideMoreFlag } = home.data ?? {}
  const menus = menusOf(home.data)

  // One dialog for both loads, and none over another screen.
  const { isLoading, hasFailed, reload } = together(scan, home)
  // Depends on `isLoading` alone, so it acts when loading ends and not on other renders. A failure
  // that comes while another screen has focus is not announced later, because focus does not run
  // the effect again.
  useEffect(() => {
    // When both loads failed, the scan's error is the one shown.
    if (!isLoading && hasFailed && navigation.isFocused()) showOops(scan.error ?? home.error, reload)
  }, [isLoading])

  const openMenu = ({ menuName, jumpPath }: SecurityHomeMenu) => {
    // A quick second tap stops here, before the log, so it is neither counted nor followed.
    if (isFastClick()) return
    logCenterClick(menuName)
    pageToAppPage(jumpPath, navigation)
  }

  // A failed home load also leaves a card whose retry reloads the home data alone, so a member who
  // closes the dialog can still try again.
  return (
    <CheckFrame navigation={navigation} title="Security Center">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: px(16) }}>
        <ScanHeader navigation={navigation} scan={scan} />
        <Box gap="spacingX6" paddingHorizontal="spacingX8">
          <MenuGrid isLoading={home.isLoading} menus={menus.features} onPress={openMenu} />
          {home.hasFailed && (
            <Card>
              <LoadFailed onRetry={home.reload} style={{ marginTop: 0 }} />
            </Card>
          )}
          <TransactionProtectionSection onPress={() => navigation.navigate('TransactionProtection')} />
          <SecureHelpSection
            data={mapSecureHelpSection(secureHelp, menus.help)}
            onEntryPress={({ jumpPath }) => pageToAppPage(jumpPath, navigation)}
          />
          <GuideBox
            isLoading={home.isLoading}
            guides={securityGuideList}
            onAll={securityGuideMoreFlag ? () => navigation.navigate('SecurityGuide') : undefined}
          />
        </Box>
        <AdBannerWrap slotId={ADMapping.securityCenterHomeBanner.slotId} />
        <CBNFooter />
      </ScrollView>
    </CheckFrame>
  )
}
