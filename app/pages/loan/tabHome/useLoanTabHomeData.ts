import { getMemberId } from 'app/bridge'
import { useLoad } from 'app/request'
import { useRef, useState } from 'react'
import type { LoanHomeTab } from '../actions/tabSwitch'
import { GUEST_HOME, GUEST_REPAYMENT } from './guest'
import { useOnboarding } from './onboarding'
import { type LoanTabHomeData, type LoanTabRepaymentData, queryLoanTabHome, queryLoanTabRepayment } from './service'
import { type LoanTabSlice, mapThrownToTabState, readTab, type TabAnswer } from './tabs'

interface Tab<Data> {
  data?: TabAnswer<Data>
  error?: unknown
  isLoading: boolean
}

const sliceOf = <Data>({ data: answer, error }: Tab<Data>): LoanTabSlice<Data> => ({
  state: error ? mapThrownToTabState(error) : 'active',
  data: answer?.data,
})

const VISITOR = { signedOut: 'never' } as const

/** The gate may hold the first load back. */
const isWaiting = ({ data, error, isLoading }: Tab<unknown>) => isLoading || (!data && !error)

/**
 * The two tabs of the screen, which load and fail apart, and which of them shows. Both are read again whenever the member
 * comes back. A member who is signed in waits for `authReady`.
 */
export function useLoanTabHomeData({ enabled = true, authReady = true } = {}) {
  const [memberId] = useState(getMemberId)
  const [tab, setTab] = useState({ selectedTab: 'loan' as LoanHomeTab, syncTabSettledEpoch: 0 })
  /** What still has to select the loan tab: the first reply, or the next one for the repayment tab. */
  const due = useRef({ first: true, sync: false, borrow: false })
  const hasMissed = useRef(false)

  function selectLoanTab() {
    due.current = { first: false, sync: false, borrow: false }
    setTab(({ selectedTab, syncTabSettledEpoch: epoch }) => ({
      selectedTab: 'loan',
      syncTabSettledEpoch: selectedTab === 'loan' ? epoch + 1 : epoch,
    }))
  }
  const settleFirst = () => {
    if (due.current.first) selectLoanTab()
  }
  const settleRepayment = (isRead: boolean) => {
    const { first, sync, borrow } = due.current
    if (!first && (borrow || (sync && isRead))) selectLoanTab()
  }
  const missed = () => {
    hasMissed.current = true
  }

  // Whoever has signed in meanwhile gets a screen of their own, and the request of a visitor would bring up the sign-in.
  const ask = async <Data>(query: () => Promise<{ data?: Data }>): Promise<TabAnswer<Data>> =>
    memberId && memberId === getMemberId() ? readTab(query) : VISITOR
  const options = {
    enabled: enabled && (authReady || !memberId),
    given: memberId ? undefined : VISITOR,
    keepsFresh: true,
  }
  const loan = useLoad<TabAnswer<LoanTabHomeData>>(() => ask(queryLoanTabHome), {
    ...options,
    onData({ signedOut }) {
      // Once somebody has signed in, a lost reply must not leave the guest view.
      if (signedOut) loan.doubt()
      settleFirst()
    },
    onFailure() {
      missed()
      settleFirst()
    },
  })
  const repayment = useLoad<TabAnswer<LoanTabRepaymentData>>(() => ask(queryLoanTabRepayment), {
    ...options,
    onData({ signedOut }) {
      if (signedOut) repayment.doubt()
      settleRepayment(true)
    },
    onFailure() {
      missed()
      settleRepayment(false)
    },
  })

  const signedOut = loan.data?.signedOut ?? repayment.data?.signedOut
  const shown = {
    loan: signedOut ? { state: 'active' as const, data: GUEST_HOME } : sliceOf(loan),
    repayment: signedOut ? { state: 'active' as const, data: GUEST_REPAYMENT } : sliceOf(repayment),
  }

  return {
    ...tab,
    ...shown,
    ...useOnboarding(tab.selectedTab, shown.loan.data),
    initialLoading: !signedOut && isWaiting(loan),
    isRepaymentLoading: !signedOut && isWaiting(repayment),
    /** The guest view shows; with `needsAuthResume`, because the sign-in has expired. */
    unlogged: !!signedOut,
    needsAuthResume: signedOut === 'expired',
    setSelectedTab: (selectedTab: LoanHomeTab) => setTab(before => ({ ...before, selectedTab })),
    /** Never rejects; false when a tab could not be read. */
    async fetchAllData({ silent = false } = {}) {
      hasMissed.current = false
      const isUnseen = silent && !due.current.first
      await Promise.all([loan, repayment].map(load => (isUnseen ? load.refresh() : load.reload())))
      return !hasMissed.current
    },
    /** The next good reply for the repayment tab selects the loan tab. */
    markSyncTabFromRepayment() {
      due.current.sync = true
    },
    /** Selects the loan tab, and once more with the next reply for the repayment tab. */
    lockLoanTabForWantBorrow() {
      due.current.borrow = true
      setTab(before => ({ ...before, selectedTab: 'loan' }))
    },
    isTabDecisionPending: () => due.current.first || due.current.sync,
  }
}
