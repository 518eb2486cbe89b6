import { SESSION_CODES } from 'app/request/responseCodes'
import { is_obj } from 'app/utils'
import { createStore } from 'zustand'
import { isLoanHomeNetworkError as isNetworkRequestError, isUserLoggedInLocally } from '../actions/model'
import type { LoanHomeTab } from '../actions/tabSwitch'
import { GUEST_HOME, GUEST_REPAYMENT } from './guest'
import { type LoanTabHomeData, type LoanTabRepaymentData, queryLoanTabHome, queryLoanTabRepayment } from './service'

export type LoanTabState = 'active' | 'networkFail' | 'serviceFail'

export interface LoanTabSlice<Data> {
  state: LoanTabState
  data?: Data
}

const UNLOGGED_RESP_CODES = ['CFRONT_000003']
const AUTH_RESUME_RESP_CODES = SESSION_CODES

export { isNetworkRequestError }

export const getRespCode = (thrown: unknown) =>
  is_obj(thrown) && 'respCode' in thrown ? String(thrown.respCode ?? '') : undefined

export const mapThrownToTabState = (thrown: unknown): LoanTabState =>
  isNetworkRequestError(thrown) ? 'networkFail' : 'serviceFail'

const FIRST_STATE = {
  /** Ends with the loan tab's reply; the repayment tab may take longer. */
  initialLoading: true,
  isRepaymentLoading: true,
  selectedTab: 'loan' as LoanHomeTab,
  /** The guest view shows; with `needsAuthResume`, because the sign-in has expired. */
  unlogged: false,
  needsAuthResume: false,
  loan: { state: 'active' } as LoanTabSlice<LoanTabHomeData>,
  repayment: { state: 'active' } as LoanTabSlice<LoanTabRepaymentData>,
  /** Rises when a decision selects the tab that was selected already. */
  syncTabSettledEpoch: 0,
}

/** The two tabs of one screen: their loads, which fail apart, and the decision which of them shows. */
export function createTabs() {
  const store = createStore(() => FIRST_STATE)
  const { getState: get, setState: set } = store
  let conditions = { enabled: false, authReady: false }
  let isLoading = false
  let retriesAfterAuth = false
  let hasDecided = false
  let isSyncPending = false
  let isLockedForBorrow = false

  /** Every decision falls for the loan tab. */
  function commitTab() {
    const { selectedTab, syncTabSettledEpoch } = get()
    hasDecided = true
    isSyncPending = false
    isLockedForBorrow = false
    set({ selectedTab: 'loan', syncTabSettledEpoch: syncTabSettledEpoch + (selectedTab === 'loan' ? 1 : 0) })
  }

  function settleTabFromRepayment({ state }: LoanTabSlice<LoanTabRepaymentData>) {
    if (isLockedForBorrow || (isSyncPending && state === 'active')) commitTab()
  }

  function showGuestView(needsAuthResume = false) {
    if (!hasDecided) commitTab()
    isSyncPending = false
    set({
      unlogged: true,
      needsAuthResume,
      loan: { state: 'active', data: GUEST_HOME },
      repayment: { state: 'active', data: GUEST_REPAYMENT },
      initialLoading: false,
      isRepaymentLoading: false,
    })
  }

  function load(isSilent: boolean) {
    /** Once a reply has told that nobody is signed in, the other one no longer counts. */
    let isSignedOut = false

    function failed<Data>(thrown: unknown, before: LoanTabSlice<Data>): LoanTabSlice<Data> {
      const code = getRespCode(thrown) ?? ''
      const hasExpired = AUTH_RESUME_RESP_CODES.includes(code)
      if (!isSignedOut && (hasExpired || UNLOGGED_RESP_CODES.includes(code))) {
        isSignedOut = true
        showGuestView(hasExpired)
      }
      return { state: mapThrownToTabState(thrown), data: isSilent ? before.data : undefined }
    }

    function takeLoan(loan: LoanTabSlice<LoanTabHomeData>) {
      if (isSignedOut) return
      if (loan.state === 'active') {
        retriesAfterAuth = false
        set({ unlogged: false, needsAuthResume: false })
      }
      if (!hasDecided) commitTab()
      set({ loan, initialLoading: false })
    }

    function takeRepayment(repayment: LoanTabSlice<LoanTabRepaymentData>) {
      if (isSignedOut) return
      set({ repayment, isRepaymentLoading: false })
      if (hasDecided) settleTabFromRepayment(repayment)
    }

    if (!isSilent) set({ initialLoading: true, isRepaymentLoading: true })
    return Promise.all([
      queryLoanTabHome().then(
        ({ data }) => takeLoan({ state: 'active', data }),
        thrown => {
          const lacksToken = is_obj(thrown) && 'tokenFail' in thrown && !conditions.authReady
          if (!lacksToken || isSignedOut) return takeLoan(failed(thrown, get().loan))
          retriesAfterAuth = true
          set({ initialLoading: false })
        },
      ),
      queryLoanTabRepayment().then(
        ({ data }) => takeRepayment({ state: 'active', data }),
        thrown => takeRepayment(failed(thrown, get().repayment)),
      ),
    ])
  }

  /** Never rejects; false when a tab could not be read. A load that is asked for during another one is dropped. */
  async function fetchAllData({ silent = false } = {}) {
    if (!conditions.enabled || isLoading) return
    if (!isUserLoggedInLocally()) return showGuestView()
    if (!conditions.authReady) return
    isLoading = true
    retriesAfterAuth = false
    await load(silent && hasDecided)
    isLoading = false
    if (retriesAfterAuth) void fetchAllData()
    return get().loan.state === 'active' && get().repayment.state === 'active'
  }

  const setSelectedTab = (selectedTab: LoanHomeTab) => set({ selectedTab })

  return {
    store,
    setConditions(next: typeof conditions) {
      conditions = next
      void fetchAllData()
    },
    actions: {
      fetchAllData,
      setSelectedTab,
      /** The next good reply for the repayment tab decides anew. */
      markSyncTabFromRepayment() {
        isSyncPending = true
      },
      /** Selects the loan tab, and holds it through the next reply for the repayment tab. */
      lockLoanTabForWantBorrow() {
        isLockedForBorrow = true
        setSelectedTab('loan')
      },
      isTabDecisionPending: () => !hasDecided || isSyncPending,
    },
  }
}
