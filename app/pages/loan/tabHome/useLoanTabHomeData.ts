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

/** The gate may delay the first load. */
const isWaiting = ({ data, error, isLoading }: Tab<unknown>) => isLoading || (!data && !error)

/**
 * The data of the two tabs, which load and fail separately, and the selected tab. Both reload whenever the member comes
 * back. For a member who is signed in, nothing loads before `authReady`.
 */
export function useLoanTabHomeData({ enabled = true, authReady = true } = {}) {
  const [memberId] = useState(getMemberId)
  const [tab, setTab] = useState({ selectedTab: 'loan' as LoanHomeTab, syncTabSettledEpoch: 0 })
  /** Which replies will still select the loan tab: a member's first one, or the next one for the repayment tab. */
  const due = useRef({ first: memberId !== '', sync: false, borrow: false })
  const hasMissed = useRef(false)

  /** Every decision selects the loan tab. */
  function commitTab() {
    due.current = { first: false, sync: false, borrow: false }
    setTab(({ selectedTab, syncTabSettledEpoch: epoch }) => ({
      selectedTab: 'loan',
      syncTabSettledEpoch: selectedTab === 'loan' ? epoch + 1 : epoch,
    }))
  }
  const settleFirst = () => {
    if (due.current.first) commitTab()
  }
  const settleTabFromRepayment = (isRead: boolean) => {
    const { first, sync, borrow } = due.current
    if (!first && (borrow || (sync && isRead))) commitTab()
  }
  function becomeGuest(load: { doubt: () => void }) {
    // After a sign-in, a failed load must not keep the guest view.
    load.doubt()
    due.current.sync = false
  }
  const missed = () => {
    hasMissed.current = true
  }

  // A member who has signed in meanwhile gets a new screen, and a visitor's request would open the sign-in.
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
      if (signedOut) becomeGuest(loan)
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
      if (signedOut) becomeGuest(repayment)
      else settleTabFromRepayment(true)
    },
    onFailure() {
      missed()
      settleTabFromRepayment(false)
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
    /** The guest view shows. With `needsAuthResume`, because the session has expired. */
    unlogged: !!signedOut,
    needsAuthResume: signedOut === 'expired',
    setSelectedTab: (selectedTab: LoanHomeTab) => setTab(before => ({ ...before, selectedTab })),
    /** Never rejects. Resolves with false if a tab could not load. */
    async fetchAllData({ silent = false } = {}) {
      hasMissed.current = false
      const isUnseen = silent && !due.current.first
      await Promise.all([loan, repayment].map(load => (isUnseen ? load.refresh() : load.reload())))
      return !hasMissed.current
    },
    /** The next successful reply for the repayment tab selects the loan tab. */
    markSyncTabFromRepayment() {
      due.current.sync = true
    },
    /** Selects the loan tab now, and again after the next reply for the repayment tab. */
    lockLoanTabForWantBorrow() {
      due.current.borrow = true
      setTab(before => ({ ...before, selectedTab: 'loan' }))
    },
    isTabDecisionPending: () => due.current.first || due.current.sync,
  }
}
