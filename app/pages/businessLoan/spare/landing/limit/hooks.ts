/*
 * Connects a landing for a higher limit to its two stores, which live outside React and are shared
 * by the components that use them. The screen calls `initializePage`, which empties both stores
 * and fetches; the results come back through the subscriptions in
 * `useBusinessLoanCreditLimitData`. The button hooks read the same stores, so they depend on that
 * load. Failures are reported by the page store, while the data hook exposes their messages as
 * error objects.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useRef, useState } from 'react'
import { useShallow } from 'zustand/react/shallow'
import { LANDING_SHOW, useLimitActions } from '../../../landing/limit/useLimitActions'
import { BusinessLoanApplyStatus } from '../../../shared/status'
import { trackStandardPageShow } from '../../../shared/tracking'
import { useBusinessLoanPageCache } from '../../shared/useBusinessLoanPageCache'
import {
  interceptInitPageApplicationFailedBack,
  selectApplicationData,
  selectPageData,
  useBusinessLoanApplicationStore,
  useBusinessLoanPageStore,
} from './stores'

export const LANDING_NODE_ID = 'IncreaseCreditLimitPre'

/**
 * Kept outside the hook so that the object stays the same across renders and can stand in effect
 * dependencies.
 */
const TRACKING = { trackLandingPageShow: () => trackStandardPageShow(LANDING_SHOW) }

export const useLandingPageTracking = () => TRACKING

/**
 * Fetches without emptying the stores first, unlike `fetchAfresh`.
 */
const refreshData = () => useBusinessLoanPageStore.getState().fetchPageData()

/** Always reloads: the stores outlive the screen, and may contain another member's limit. */
function fetchAfresh() {
  useBusinessLoanPageStore.getState().reset()
  useBusinessLoanApplicationStore.getState().reset()
  return refreshData()
}

const errorOf = (message?: string | null) => (message ? new Error(message) : undefined)

/** Does nothing: the store has already reported the failure. */
function handleError(_error: unknown, _context?: string) {}

interface DataOptions {
  applyId?: string
  nodeId: string
  enableCache?: boolean
}

export function useBusinessLoanCreditLimitData({ applyId = '', nodeId, enableCache = true }: DataOptions) {
  const page = useBusinessLoanPageStore(useShallow(selectPageData))
  const application = useBusinessLoanApplicationStore(useShallow(selectApplicationData))
  const cache = useBusinessLoanPageCache({ applyId, nodeId, autoLoad: enableCache })
  const [firstFetch, setFirstFetch] = useState<'due' | 'running' | 'ended'>('due')
  // The state above drives rendering. This ref blocks a second call at once, even one from a
  // closure of an earlier render.
  const hasStarted = useRef(false)

  /** Only loads once. Never rejects. */
  const initializePage = async () => {
    if (hasStarted.current) return
    hasStarted.current = true
    setFirstFetch('running')
    // A failure is swallowed here, so 'ended' and `isInitialized` mean that the first fetch is
    // over, not that it succeeded. Without the catch, a rejection would leave the state at
    // 'running'.
    await fetchAfresh().catch(() => {})
    setFirstFetch('ended')
  }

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

/** The actions of the landing's buttons. They use the data in the stores. */
export function useBusinessLoanCreditLimitActions({ navigation }: { navigation: Navigation }) {
  const applyInfo = useBusinessLoanApplicationStore(state => state.applyInfo)
  const midSection = useBusinessLoanPageStore(state => state.midSection)
  // A handler that returns true has used up the back press. The page is popped if no handler is
  // registered, or if it returns false or undefined.
  const leave = () => interceptInitPageApplicationFailedBack() || RNBridge.pop(navigation)
  return useLimitActions({ navigation, applyInfo, midSection, leave })
}

export function useBusinessLoanApplication(navigation: Navigation) {
  const { handleCreditLimit, isProcessing } = useBusinessLoanCreditLimitActions({ navigation })
  return { handleCreditLimit, isProcessing }
}
