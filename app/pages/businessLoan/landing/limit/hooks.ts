/*
 * Gathers the page store, the application store and the apply-page cache into one object for the
 * limit landing, and supplies the handlers of its buttons. The first fetch empties both stores and
 * then loads. Its data comes back through the store subscriptions, not through the promise, so
 * components read the returned object after a re-render. The main button takes the application
 * from one store and the status from the other, as they stand at render.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { isFastClick } from 'app/utils'
import { useRef, useState } from 'react'
import { useShallow } from 'zustand/react/shallow'
import type { PreferenceParams } from '../../form/preference/model'
import { CHANNEL_ENUM } from '../../shared/channels'
import { useBusinessLoanPageCache } from '../../shared/drafts/useBusinessLoanPageCache'
import { BusinessLoanApplyStatus, shouldNavigateToResubmit, shouldNavigateToReview } from '../../shared/status'
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../../shared/tracking'
import { useLandingStart } from '../start/useLandingStart'
import { BUSINESS_LOAN_CREDIT_LIMIT_RECORD_DEFAULTS } from './model'
import {
  interceptInitPageApplicationFailedBack,
  selectApplicationData,
  selectPageData,
  useBusinessLoanApplicationStore,
  useBusinessLoanPageStore,
} from './stores'

const LANDING_SHOW = trackingRecord('BusinessLoanCreditIncreaseLimitLandingPageShow', 'LandingPage')
const LANDING_CLICK = trackingRecord('BusinessLoanCreditIncreaseLimitLandingPageClick', 'BusinessLoanCreditLimit')
const INTENTION_CLICK = trackingRecord('BusinessLoanCreditIncreaseLimitIntentionChoiceClick', 'BusinessLoanCreditLimit')

/**
 * Built once, outside the hook, so that its identity is stable and an effect that depends on it
 * does not run again at each render.
 */
const TRACKING = { trackLandingPageShow: () => trackStandardPageShow(LANDING_SHOW) }

export const useLandingPageTracking = () => TRACKING

/**
 * Goes through getState, so it needs no subscription and can run outside a render. Unlike
 * fetchAfresh, it does not reset the stores first.
 */
const refreshData = () => useBusinessLoanPageStore.getState().fetchPageData()

/** The stores outlive the screen, and may hold another member's limit. */
function fetchAfresh() {
  // Both resets must come before the fetch: afterwards they would wipe the new reply.
  useBusinessLoanPageStore.getState().reset()
  useBusinessLoanApplicationStore.getState().reset()
  return refreshData()
}

/**
 * Null, undefined and an empty text all mean no error. Each call with a message builds a new
 * Error, so compare messages between renders, not objects.
 */
const errorOf = (message?: string | null) => (message ? new Error(message) : undefined)

/** A failed load has been told by the store. */
function handleError(_error: unknown, _context?: string) {}

interface DataOptions {
  applyId?: string
  nodeId: string
  enableCache?: boolean
}

export function useBusinessLoanCreditLimitData({ applyId = '', nodeId, enableCache = true }: DataOptions) {
  // useShallow compares the picked fields one by one, so a selector that returns a new object does
  // not by itself cause a re-render.
  const page = useBusinessLoanPageStore(useShallow(selectPageData))
  const application = useBusinessLoanApplicationStore(useShallow(selectApplicationData))
  // The cache hook runs in either case, as hooks must. enableCache only decides whether it loads
  // by itself.
  const cache = useBusinessLoanPageCache({ applyId, nodeId, autoLoad: enableCache })
  // Moves from due to running to ended and never back, so a later refreshData does not set
  // isInitializing again.
  const [firstFetch, setFirstFetch] = useState<'due' | 'running' | 'ended'>('due')
  // A ref, because it changes at once: two calls made in the same render would both still read the
  // old value of a state.
  const hasStarted = useRef(false)

  /** Fetches once, however often it is called. Never rejects. */
  const initializePage = async () => {
    // A second caller returns here without waiting for the fetch that is running. Its promise says
    // nothing about the data, so watch isInitialized instead.
    if (hasStarted.current) return
    hasStarted.current = true
    setFirstFetch('running')
    // The rejection is swallowed so that the next line runs after a failure too. "ended" therefore
    // means finished, not successful; error.api carries the page store's message.
    await fetchAfresh().catch(() => {})
    setFirstFetch('ended')
  }

  // Without an application the status is NOT_ACTIVATED. It comes from applyInfo, while the main
  // button uses the status of the mid section. clearCache does nothing if applyId is empty.
  return {
    data: {
      headerSectionData: page.topSection,
      midSectionData: page.midSection,
      bottomSectionData: page.bottomSection,
      processingSections: page.processingSections,
      supportContent: page.supportContent,
      applyInfo: application.applyInfo,
      applyId: application.applyId,
      queryApplyStatus: application.applyInfo?.businessLoanStatus ?? BusinessLoanApplyStatus.NOT_ACTIVATED,
      isLoading: page.isLoading,
      isDataReady: application.isDataReady,
    },
    loading: {
      isLoading: page.isLoading,
      isFetching: page.isLoading,
      isInitializing: firstFetch === 'running',
      isCaching: cache.isLoading,
    },
    error: { general: undefined, api: errorOf(page.error), cache: errorOf(cache.error), validation: undefined },
    isInitialized: firstFetch === 'ended',
    actions: { initializePage, refreshData, clearCache: async () => applyId && cache.clearApplyData(), handleError },
  }
}

/**
 * An absent or empty channelEnum becomes INCREASE_AMOUNT. additionalParams are spread first, so
 * the fixed fields, such as scenarioId and flowType, win over equal names in them.
 */
interface PurposeOptions {
  channelEnum?: string
  additionalParams?: PreferenceParams
}

/** Opens the loan-preference page for a higher limit. */
export const navigateToIncreaseLoanPurpose = (
  navigation: Navigation,
  { channelEnum, additionalParams }: PurposeOptions = {},
) =>
  navigation.navigate('IncreaseLoanPurpose', {
    ...additionalParams,
    channelEnum: channelEnum || CHANNEL_ENUM.INCREASE_AMOUNT,
    scenarioId: 'increase',
    from: 'BusinessLoanPre',
    source: 'increase',
    isCredit: false,
    businessType: 'LIMIT_INCREASE',
    flowType: 'LIMIT_ADJUSTMENT',
  })

/** The main button: to the result of a request that is under way, or through the pre-check to the loan-preference page. */
export function useBusinessLoanApplication(navigation: Navigation) {
  const applyInfo = useBusinessLoanApplicationStore(state => state.applyInfo)
  // Undefined until the mid section is there; both status checks below must accept that.
  const status = useBusinessLoanPageStore(state => state.midSection?.businessLoanStatus)
  const start = useLandingStart({
    navigation,
    channelEnum: CHANNEL_ENUM.INCREASE_AMOUNT,
    fromPage: 'BusinessLoanCreditLimit',
    follow: () => navigateToIncreaseLoanPurpose(navigation),
  })
  // Either status is enough to count as under way, and press is told so along with the
  // application.
  const isUnderWay = shouldNavigateToReview(status) || shouldNavigateToResubmit(status)
  return { handleCreditLimit: () => start.press(applyInfo, isUnderWay), isProcessing: start.isRunning }
}

export function useBusinessLoanCreditLimitActions({ navigation }: { navigation: Navigation }) {
  const { handleCreditLimit, isProcessing } = useBusinessLoanApplication(navigation)
  return {
    isProcessing,
    // The click is recorded before the press, so it counts even if the press then fails.
    handleCreditLimit: async () => {
      trackStandardButtonClick(INTENTION_CLICK, 'Next')
      await handleCreditLimit()
    },
    handleBack: () => {
      trackStandardButtonClick(INTENTION_CLICK, 'Quit')
      // The interceptor is asked first, and the page is popped only if it does not take over the
      // back action.
      if (!interceptInitPageApplicationFailedBack()) RNBridge.pop(navigation)
    },
    handleShowRecord: () => {
      // Comes before the tracking, so a rejected double tap is neither recorded nor opens a second
      // page.
      if (isFastClick()) return
      trackStandardButtonClick(LANDING_CLICK, 'ViewIncreaseRecord')
      navigation.navigate('BusinessLoanCreditLimitRecord', BUSINESS_LOAN_CREDIT_LIMIT_RECORD_DEFAULTS)
    },
    // Only records the tap; nothing is opened from here.
    handleCustomerService: () => trackStandardButtonClick(LANDING_CLICK, 'CustomerService'),
  }
}
