import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation, useOnPageResume } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { pageToWebView } from 'app/bridge/links'
import { LoadFailed } from 'app/components'
import { FundTopProductsPage } from 'app/components/funds'
import { GlowPage, MoreMenu, MoreMenuRows } from 'app/components/savings'
import { onAppActiveChange } from 'app/platform/appState'
import { dataOf, useLoad } from 'app/request'
import { isIOS } from 'app/utils'
import { PageLoading, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { SavingsMainProductCard, SavingsProductModule } from './components/products'
import { SavingsAiEntry } from './components/SavingsAiEntry'
import { logClick } from './links'
import { getListModule, getMainProduct, ModuleType } from './service'

/** All savings products. The server says which they are, in what order, and where each leads. */
export default function SavingHome({ navigation }: { navigation: Navigation }) {
  const { theme } = useTheme()
  const main = useLoad(() => getMainProduct({}).then(dataOf))
  const modules = useLoad(() => getListModule({}).then(dataOf))

  const refresh = () => void Promise.all([main.refresh(), modules.refresh()])

  useEffect(() => {
    logScreenView('SavingsPage_View', 'evetType')
    return onAppActiveChange(isActive => isActive && refresh())
  }, [])
  // The products open in containers of their own. On iOS the app stays active beneath them.
  useOnPageResume(() => isIOS() && refresh())

  return (
    <GlowPage
      navigation={navigation}
      glow={theme === 'dark' ? [] : ['#DFD7FF', '#E3EEFF']}
      headerRight={<MoreMenu icon="Menu" Content={SSMoreDialog} />}
    >
      <PageLoading loading={main.isLoading} onBack={() => RNBridge.pop(navigation)} />
      <SavingsAiEntry />
      {main.data && <SavingsMainProductCard data={main.data} />}
      {modules.data?.map((module, index) => {
        const { moduleType: type } = module
        if (type === ModuleType.TopFunds) {
          return <FundTopProductsPage key={index} entry="savingHome" navigation={navigation} />
        }
        return (
          (type === ModuleType.Rows || type === ModuleType.Grid) && <SavingsProductModule key={index} data={module} />
        )
      })}
      {modules.hasFailed && <LoadFailed onRetry={() => Promise.all([main.reload(), modules.reload()])} />}
    </GlowPage>
  )
}

/** It is drawn anew at each tap on the menu's icon. */
function SSMoreDialog({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation<Navigation>()
  useEffect(() => void logClick('SavingsPage_Settings_Click'), [])
  return (
    <MoreMenuRows
      onClose={onClose}
      rows={[
        { text: 'Interest Setting', icon: 'InterestSet', onPress: () => pageToWebView('/tillora/interest-setting') },
        { text: 'Earnings Report', icon: 'Agreements', onPress: () => navigation.navigate('FinanceEarnings') },
      ]}
    />
  )
}
