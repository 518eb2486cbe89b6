import RNBridge, { type Navigation } from 'app/bridge'
import { AddressDataService } from 'app/pages/loan/api/addressDataService'
import { useLoad } from 'app/request'
import { useTheme } from 'design-kit'
import { useEffect } from 'react'
import { BusinessInfoProvider } from '../../businessInfo/store'
import { useFreshMarqueeMessages } from '../../shared/announcements'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { GlobalModalContainer } from '../../shared/dialogs'
import { useInitPageApplicationFailedErrorHandler } from '../../shared/useInitPageApplicationFailedErrorHandler'
import { useIsScreenInFront } from '../../shared/useIsScreenInFront'
import { DesignToastHost } from '../start/pageToast'
import { BusinessLoanCreditLimitErrorBoundary } from './components/ErrorBoundary'
import { BusinessLoanCreditLimitPresenter } from './components/Presenter'
import { useBusinessLoanCreditLimitActions, useBusinessLoanCreditLimitData, useLandingPageTracking } from './hooks'
import { LANDING_NODE_ID } from './model'
import { registerInitPageApplicationFailedHandlers, useBusinessLoanPageStore } from './stores'

const { readPageData } = useBusinessLoanPageStore.getState()

interface Props {
  navigation: Navigation
  route: { params?: { applyId?: string; nodeId?: string; isDarkMode?: boolean } }
}

export function BusinessLoanCreditLimitController({ navigation, route }: Props) {
  const theme = useTheme()
  const { data, loading, error, isInitialized, actions } = useBusinessLoanCreditLimitData({
    applyId: route.params?.applyId,
    nodeId: LANDING_NODE_ID,
  })
  const presses = useBusinessLoanCreditLimitActions({ navigation })
  const marqueeMessages = useFreshMarqueeMessages(() => AddressDataService.clearCache())
  const retry = () => actions.refreshData().catch(() => {})

  // What was read lies in the store.
  useLoad(async () => void (await (isInitialized ? readPageData() : actions.initializePage())), { keepsFresh: true })
  useEffect(() => RNBridge.setIOSStatusBarStyle(false), [])
  useEffect(() => {
    if (isInitialized && data.applyId) actions.clearCache().catch(() => {})
  }, [isInitialized, data.applyId])

  return (
    <BusinessLoanCreditLimitPresenter
      headerSectionData={data.headerSectionData}
      midSectionData={data.midSectionData}
      bottomSectionData={data.bottomSectionData}
      marqueeMessages={marqueeMessages}
      isProcessing={presses.isProcessing}
      isInitialized={isInitialized}
      loading={loading}
      theme={theme}
      isDarkMode={theme.theme === 'dark'}
      onApplyNow={presses.handleCreditLimit}
      onShowRecord={presses.handleShowRecord}
      onBack={presses.handleBack}
      onCustomerService={presses.handleCustomerService}
      onRetry={error.api && !data.headerSectionData && !data.midSectionData ? retry : undefined}
    />
  )
}

/** The landing of a merchant who has a credit, and may ask for a higher limit. */
export function BusinessLoanCreditLimitWrapper({ navigation, route }: Props) {
  if (!navigation) throw new Error('BusinessLoanCreditLimitWrapper: navigation prop is required')
  if (!route) throw new Error('BusinessLoanCreditLimitWrapper: route prop is required')
  const { trackLandingPageShow } = useLandingPageTracking()
  const handlers = useInitPageApplicationFailedErrorHandler(navigation)
  const isInFront = useIsScreenInFront()

  // Again when it is in front: a second landing above it has emptied the slot.
  useEffect(() => {
    if (!isInFront) return
    registerInitPageApplicationFailedHandlers(handlers)
    return () => registerInitPageApplicationFailedHandlers()
  }, [handlers, isInFront])
  useEffect(() => trackLandingPageShow(), [])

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
