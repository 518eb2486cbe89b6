/*
 * Builds the savings home from two separate loads, the main product and the list of modules.
 * Either part is drawn as soon as its own data is there, so one can show while the other has
 * failed. The modules keep the order of the server, and their type picks the component that draws
 * them. The loading layer follows the main product alone.
 */
import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { pageToWebView } from 'app/bridge/links'
import { LoadFailed, together } from 'app/components'
import { FundTopProductsPage } from 'app/components/funds'
import { GlowPage, MoreMenu, MoreMenuRows } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { PageLoading, px, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { SavingsMainProductCard, SavingsProductModule } from './components/products'
import { SavingsAiEntry } from './components/SavingsAiEntry'
import { logClick } from './links'
import { getListModule, getMainProduct, ModuleType } from './service'

/** All savings products. The server says which they are, in what order, and where each leads. */
export default function SavingHome({ navigation }: { navigation: Navigation }) {
  const { theme } = useTheme()
  const main = useLoad(() => getMainProduct({}).then(dataOf), { keepsFresh: true })
  const modules = useLoad(() => getListModule({}).then(dataOf), { keepsFresh: true })
  // Joins both loads so that one failure notice and one retry serve them together.
  const products = together(main, modules)

  useScreenView('SavingsPage_View', 'evetType')

  return (
    <GlowPage
      navigation={navigation}
      glow={theme === 'dark' ? [] : ['#DFD7FF', '#E3EEFF']}
      headerRight={<MoreMenu icon="Menu" Content={SSMoreDialog} />}
    >
      <PageLoading loading={main.isLoading} onBack={() => RNBridge.pop(navigation)} />
      <SavingsAiEntry />
      {main.data && <SavingsMainProductCard data={main.data} />}
      {products.hasFailed && (
        <LoadFailed onRetry={products.reload} style={{ marginTop: px(24), marginBottom: px(24) }} />
      )}
      {modules.data?.map((module, index) => {
        const { moduleType: type } = module
        // Of a funds module just its position matters: `FundTopProductsPage` gets neither the
        // title nor the product list of the module.
        if (type === ModuleType.TopFunds) {
          return <FundTopProductsPage key={index} entry="savingHome" navigation={navigation} />
        }
        // Any other type, such as 5, makes this expression false, which React draws as nothing. A
        // new type from the server therefore leaves no trace on the page.
        return (
          (type === ModuleType.Rows || type === ModuleType.Grid) && <SavingsProductModule key={index} data={module} />
        )
      })}
    </GlowPage>
  )
}

/** Mounts again at each tap on the menu's icon. */
function SSMoreDialog({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation<Navigation>()
  // `void` matters here: an effect may return nothing but a cleanup function, and `logClick`
  // passes on the result of the bridge.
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
