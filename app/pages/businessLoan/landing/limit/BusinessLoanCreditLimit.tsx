/*
 * Loads the credit home of a merchant and hands its sections to the presenter, which does the
 * drawing. The wrapper checks its props, records the page view and puts the error boundary,
 * dialogs and data providers around the controller. The controller joins the load, the button
 * actions and the host's loading indicator, and passes them down as plain props and callbacks.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useHostLoader } from 'app/bridge/hostLoader'
import { AddressDataService } from 'app/pages/loan/api/addressDataService'
import { dataOf } from 'app/request'
import { useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { requestLoanCreditHome } from '../../api'
import { BusinessInfoProvider } from '../../businessInfo/store'
import { useFreshMarqueeMessages } from '../../shared/announcements'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { GlobalModalContainer } from '../../shared/dialogs'
import { useBusinessLoanPageCacheStore } from '../../shared/drafts/store'
import { trackStandardPageShow } from '../../shared/tracking'
import { usePageLoad } from '../../shared/usePageLoad'
import { DesignToastHost } from '../start/pageToast'
import { BusinessLoanCreditLimitErrorBoundary } from './components/ErrorBoundary'
import { BusinessLoanCreditLimitPresenter } from './components/Presenter'
import type { CreditHome } from './model'
import { LANDING_SHOW, useLimitActions } from './useLimitActions'

/**
 * Read once when the module loads, so the component does not subscribe to the store and the effect
 * below need not list it as a dependency.
 */
const { clearPageData } = useBusinessLoanPageCacheStore.getState()

interface Props {
  navigation: Navigation
  route: { params?: { applyId?: string; nodeId?: string; isDarkMode?: boolean } }
}

/**
 * Offers a retry just while there is no data. If a later reload fails with data still at hand, the
 * landing stays in place of the failure message.
 */
export function BusinessLoanCreditLimitController({ navigation, route }: Props) {
  const theme = useTheme()
  const home = usePageLoad(navigation, () => requestLoanCreditHome<CreditHome>().then(dataOf))
  // Until something has loaded, all four sections are undefined, and the components below fall
  // back to their defaults.
  const { topSection, midSection, bottomSection, applyInfo } = home.data ?? {}
  const actions = useLimitActions({
    navigation,
    applyInfo,
    midSection,
    // An open modal takes the back press first; the page is popped if there was none to close.
    leave: () => home.interceptBackIfModalActive() || RNBridge.pop(navigation),
  })
  const marqueeMessages = useFreshMarqueeMessages(() => AddressDataService.clearCache())
  const [isInitialized, setIsInitialized] = useState(false)
  // Goes from false to true once and never back. A retry sets isLoading again, but the landing
  // stays mounted meanwhile. Setting state during render is allowed here because the condition
  // stops it from repeating.
  if (!isInitialized && !home.isLoading) setIsInitialized(true)
  const { applyId } = route.params ?? {}
  const currentId = applyInfo?.applyId

  // Follows every load, including a retry, whereas isInitialized marks just the end of the first.
  useHostLoader(home.isLoading)
  useEffect(() => RNBridge.setIOSStatusBarStyle(false), [])
  // Waits for the loaded application, so a load that fails leaves the entries alone. A reload that
  // returns the same id does not clear them again.
  useEffect(() => {
    // The landing starts again, so clear what was entered for the application that it was opened with.
    if (applyId && currentId) void clearPageData(applyId)
  }, [applyId, currentId])

  return (
    <BusinessLoanCreditLimitPresenter
      headerSectionData={topSection}
      midSectionData={midSection}
      bottomSectionData={bottomSection}
      marqueeMessages={marqueeMessages}
      isProcessing={actions.isProcessing}
      isInitialized={isInitialized}
      theme={theme}
      isDarkMode={theme.theme === 'dark'}
      onApplyNow={actions.handleCreditLimit}
      onShowRecord={actions.handleShowRecord}
      onBack={actions.handleBack}
      onCustomerService={actions.handleCustomerService}
      onRetry={home.data ? undefined : home.reload}
    />
  )
}

/** The landing of a merchant who has a credit, and may ask for a higher limit. */
export function BusinessLoanCreditLimitWrapper({ navigation, route }: Props) {
  // Thrown by the wrapper itself, above the boundary that it renders, so that boundary does not
  // catch it.
  if (!navigation) throw new Error('BusinessLoanCreditLimitWrapper: navigation prop is required')
  if (!route) throw new Error('BusinessLoanCreditLimitWrapper: route prop is required')
  // Counts one view for each mount, whatever the load brings.
  useEffect(() => trackStandardPageShow(LANDING_SHOW), [])

  return (
    <BusinessLoanCreditLimitErrorBoundary>
      <GlobalModalContainer>
        <BusinessInfoProvider>
          <CommonConfigProvider>
            <BusinessLoanCreditLimitController navigation={navigation} route={route} />
            <DesignToastHost />
          </CommonConfigProvider>
        </BusinessInfoProvider>
      </GlobalModalContainer>
    </BusinessLoanCreditLimitErrorBoundary>
  )
}

export default BusinessLoanCreditLimitWrapper
