/*
 * Loads an approved merchant's credit usage and draws the overdue or the healthy body by its
 * scene. The inner component holds the loads and the states of the page, and the exported one
 * wraps it in the providers and the toast host. The guarantee records are a second load that
 * depends on the first one's result.
 */
import RNBridge from 'app/bridge'
import { LoadFailed } from 'app/components'
import { useLoad } from 'app/request'
import { Box } from 'design-kit'
import { ProvideBy } from '../../loan/components/ProvideBy'
import { queryBorrowerGuaranteeRecords } from '../api'
import { BusinessInfoProvider } from '../businessInfo/store'
import { DesignToastHost } from '../landing/start/pageToast'
import { useFreshMarqueeMessages } from '../shared/announcements'
import { CommonConfigProvider } from '../shared/CommonConfigProvider'
import { AntiFraudFloatingEntry, shouldShowAntiFraudFloatingEntry, VersionDisplay } from '../shared/components'
import { GlobalModalContainer } from '../shared/dialogs'
import { CreditPage, CreditScroll, NoData, PageSpinner } from './components/CreditPage'
import { CreditUseHealthyBody } from './components/CreditUseHealthyBody'
import { CreditUseOverdueBody } from './components/CreditUseOverdueBody'
import { logUsageShow } from './events'
import type { GuaranteeRecords } from './model'
import { type CreditScreenProps, useCreditUsage } from './useCreditUsage'

function BusinessLoanCreditUseInfoInner(props: CreditScreenProps) {
  const { navigation } = props
  useFreshMarqueeMessages()
  const { page, readAt, isLoading, hasFailed, reload, interceptBackIfModalActive } = useCreditUsage(props, logUsageShow)
  const isOverdue = page?.scene === 'ACTIVE_OVERDUE'
  // Waits for the usage and runs for the healthy scene alone, as the overdue body does not take
  // these records. `readAt` as key ties them to the latest reading of the usage, and
  // `keepsPrevious` holds the old rows while new ones load.
  const guarantees = useLoad(() => queryBorrowerGuaranteeRecords<GuaranteeRecords>({ pageNum: 1, pageSize: 10 }), {
    key: readAt,
    enabled: page?.scene === 'ACTIVE_HEALTHY',
    keepsPrevious: true,
  })

  // "No data" needs all three to be false: loading, failure and a page. Without the first two
  // checks it would show next to the spinner or the retry. On back, a true result from the
  // intercept means the press was used up, and the page stays open.
  return (
    <CreditPage
      title={page?.navTitle ?? 'Business Loan'}
      glow={isOverdue ? 'overdue' : 'healthy'}
      showCustomerService
      onBack={() => interceptBackIfModalActive() || RNBridge.pop(navigation)}
    >
      {isLoading && <PageSpinner text="Loading…" />}
      {hasFailed && <LoadFailed onRetry={reload} />}
      {!isLoading && !hasFailed && !page && <NoData />}
      {page && (
        <CreditScroll>
          {page.scene === 'ACTIVE_OVERDUE' ? (
            <CreditUseOverdueBody data={page} navigation={navigation} />
          ) : (
            <CreditUseHealthyBody
              data={page}
              navigation={navigation}
              borrowerGuaranteeRecords={guarantees.data?.data}
            />
          )}
          <Box marginTop={isOverdue ? 'spacingX2' : 'spacingX5'} marginBottom="spacingX5" gap="spacingX2">
            <VersionDisplay color="colorTextMain" />
            <ProvideBy />
          </Box>
          {!isOverdue && shouldShowAntiFraudFloatingEntry(page.antiFraud) && (
            <AntiFraudFloatingEntry antiFraud={page.antiFraud} />
          )}
        </CreditScroll>
      )}
    </CreditPage>
  )
}

/** What an approved merchant has available, has used and owes, and the way to borrow or repay. */
export default function BusinessLoanCreditUseInfo(props: CreditScreenProps) {
  // The inner component has to sit below the providers, since a hook can't read a context that its
  // own component provides. The toast host is a sibling of the config provider, so it stays
  // mounted whatever the page inside shows.
  return (
    <GlobalModalContainer>
      <CommonConfigProvider>
        <BusinessInfoProvider>
          <BusinessLoanCreditUseInfoInner {...props} />
        </BusinessInfoProvider>
      </CommonConfigProvider>
      <DesignToastHost />
    </GlobalModalContainer>
  )
}
