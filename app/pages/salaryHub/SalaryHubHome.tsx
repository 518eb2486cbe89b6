/*
 * Builds the salary hub's home page from two separate loads: the salary record, which fills the
 * overview card, and the recommended products, which fill the offer cards below it. Each block
 * renders only when its own data is there, and only a failed salary record brings up the retry
 * panel. A save made on the overview card comes back here as a callback, which fetches the record
 * again.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { LoadFailed } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { unlessFastClick, wait } from 'app/utils'
import { IconFont, px } from 'design-kit'
import { AdvancedSection } from './components/AdvancedSection'
import { CashLoanCard, MoreServiceCard, SalaryHubBanner } from './components/offers'
import { SalaryOverviewCard } from './components/SalaryOverviewCard'
import { SalaryPage } from './components/SalaryPage'
import { useSalaryInfo } from './salary'
import { getRecommendProducts } from './service'

/** For so many ms the loader stays after a save, whether or not the new record has come. */
const REFRESH_LOADER = 200

const fetchProducts = () => getRecommendProducts().then(dataOf)

const handleToRules = unlessFastClick(() => pageToWebView('/h5/help/service?entryType=salaryhub'))

export default function SalaryHubHome({ navigation }: { navigation: Navigation }) {
  const info = useSalaryInfo()
  const products = useLoad(fetchProducts, { keepsFresh: true })
  // Until the products are there, the empty object leaves all five fields undefined, so no offer
  // card renders and nothing has to check for a missing answer.
  const { steady, advanced, banners, loan, moreService } = products.data ?? {}

  useScreenView('SalaryHub_Home_View', 'evetType')

  function handleConfirmSalary() {
    // The loader runs on a fixed timer and is not awaited, so a slow fetch cannot keep the page
    // blocked.
    void withBlockingLoader(() => wait(REFRESH_LOADER))
    info.fetchAccountInfo()
  }

  function retry() {
    // The record is always loaded again, the products only if they failed too, so offers already
    // on screen stay untouched.
    void info.reload()
    if (products.hasFailed) void products.reload()
  }

  return (
    <SalaryPage
      title="Salary Hub"
      loading={info.isLoading}
      navRight={
        <IconFont name="CustomerService" accessibilityLabel="Customer service" size={px(24)} onPress={handleToRules} />
      }
    >
      {info.data && (
        <SalaryOverviewCard
          data={info.data}
          navigation={navigation}
          handleConfirmSalaryCallback={handleConfirmSalary}
        />
      )}
      {info.hasFailed && <LoadFailed onRetry={retry} style={products.data && { marginTop: 0, marginBottom: px(12) }} />}
      {steady && advanced && <AdvancedSection productInfo={{ steady, advanced }} />}
      {!!banners?.length && <SalaryHubBanner banner={banners} />}
      {loan && <CashLoanCard data={loan} />}
      {moreService && <MoreServiceCard data={moreService} />}
    </SalaryPage>
  )
}
