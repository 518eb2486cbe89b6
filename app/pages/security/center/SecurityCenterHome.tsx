import type { Navigation } from 'app/bridge'
import { useOnReturn } from 'app/bridge'
import { pageToAppPage } from 'app/bridge/links'
import { ADMapping, AdBannerWrap, Card, CBNFooter, LoadFailed } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { Box, px } from 'design-kit'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { getHomeMenusByGroup, MENU_GROUP, mapSecureHelpSection, type SecurityHomeMenu } from '../model'
import { querySecurityCenterHome } from '../service'
import { logCenterClick, showOops } from './actions'
import { CheckFrame } from './components/CheckFrame'
import { GuideBox } from './components/GuideBox'
import { MenuGrid } from './components/MenuGrid'
import { ScanHeader } from './components/ScanHeader'
import { SecureHelpSection } from './components/SecureHelpSection'
import { TransactionProtectionSection } from './components/TransactionProtectionSection'

export default function SecurityCenterHome({ navigation }: { navigation: Navigation }) {
  const [round, setRound] = useState(0)
  const home = useLoad(() => querySecurityCenterHome().then(dataOf), {
    key: round,
    onFailure: error => navigation.isFocused() && showOops(error, () => setRound(last => last + 1)),
  })
  const { menuGroups, secureHelp, securityGuideList, securityGuideMoreFlag } = home.data ?? {}

  useOnReturn(navigation, home.refresh)

  const openMenu = ({ menuName, jumpPath }: SecurityHomeMenu) => {
    if (isFastClick()) return
    logCenterClick(menuName)
    pageToAppPage(jumpPath, navigation)
  }

  return (
    <CheckFrame navigation={navigation} title="Security Center">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: px(16) }}>
        <ScanHeader navigation={navigation} />
        <Box gap="spacingX6" paddingHorizontal="spacingX8">
          <MenuGrid
            isLoading={home.isLoading}
            menus={getHomeMenusByGroup(menuGroups, MENU_GROUP.FEATURES)}
            onPress={openMenu}
          />
          {home.hasFailed && (
            <Card>
              <LoadFailed onRetry={home.reload} style={{ marginTop: 0 }} />
            </Card>
          )}
          <TransactionProtectionSection onPress={() => navigation.navigate('TransactionProtection')} />
          <SecureHelpSection
            data={mapSecureHelpSection(secureHelp, getHomeMenusByGroup(menuGroups, MENU_GROUP.SECURE_HELP))}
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
