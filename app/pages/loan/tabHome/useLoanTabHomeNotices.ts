/*
 * Connects notices and tab switches from elsewhere to the mounted loan home. One effect subscribes
 * on mount and undoes all of it on unmount, while its handlers are effect events that read the
 * `source` and `context` of the latest render. A notice can switch the tab, reload both tabs, or
 * start a borrowing, and the last two first take over the home source that the notice carries.
 */
import { type HostNotice, receiveNotify } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { ok_any } from 'app/utils'
import { useEffect, useEffectEvent } from 'react'
import { NOTICE_LOAN_HOME_WANT_BORROW, queryLoanProductAndBorrowPreCheck } from '../actions/borrow'
import { homeSourceFromNotify, isUserLoggedInLocally } from '../actions/model'
import { bindLoanTabHomeTabSwitch, type LoanHomeTab } from '../actions/tabSwitch'
import { cancelLoanHomeAlertCheck } from '../home/alerts/check'
import {
  NOTICE_LOAN_TAB_HOME_SWITCH_REPAYMENT,
  NOTICE_LOAN_TAB_HOME_SYNC_TAB_FROM_REPAYMENT,
} from '../shared/constants'
import type { LoanHomeProduct } from '../shared/homeModel'
import { type LoanTabActionContext, onLoanTabHomeMultiLoanClaim } from './productActions'

/** The data and functions of the loan home with two tabs that the notices use. */
interface LoanTabHomeSource {
  productContentInfo?: LoanHomeProduct[]
  setSelectedTab(tab: LoanHomeTab): void
  fetchAllData(options: { silent: boolean }): Promise<unknown>
  /** The next load selects the tab again. */
  markSyncTabFromRepayment(): void
  /** Selects the loan tab, and keeps it selected during the next load. */
  lockLoanTabForWantBorrow(): void
}

/**
 * Lets notices of the host, and actions anywhere in the layer, control the loan home with two tabs while it is mounted.
 */
export function useLoanTabHomeNotices(
  source: LoanTabHomeSource,
  context: LoanTabActionContext,
  setHomeSource: (homeSource: string) => void,
) {
  const selectTab = useEffectEvent((tab: LoanHomeTab) => source.setSelectedTab(tab))

  // Returns the home source as well as storing it, because `context` still holds the old one until
  // the next render.
  const takeHomeSource = (notice: HostNotice) => {
    const homeSource = homeSourceFromNotify(notice)
    if (homeSource) setHomeSource(homeSource)
    return homeSource || context.homeSource
  }

  // The mark has to be set before the fetch, since the reply of that fetch is what looks at it.
  const syncTab = useEffectEvent((notice: HostNotice) => {
    takeHomeSource(notice)
    source.markSyncTabFromRepayment()
    cancelLoanHomeAlertCheck()
    source.fetchAllData({ silent: true }).catch(() => {})
  })

  const wantBorrow = useEffectEvent((notice: HostNotice) => {
    const homeSource = takeHomeSource(notice)
    // The action may sit on the notice itself or under `data`; the first one wins.
    const action = ok_any(notice, 'action') || ok_any(notice, 'data.action')
    // A notice without an action counts as 'borrow'. Any other action stops here, though its home
    // source has already been taken over.
    if ((action && action !== 'borrow') || !isUserLoggedInLocally()) return
    // Locks before the check starts, so a repayment reply that arrives meanwhile still ends on the
    // loan tab.
    source.lockLoanTabForWantBorrow()
    const { navigation, ...options } = context
    void queryLoanProductAndBorrowPreCheck(navigation, { ...options, homeSource })
  })

  // The empty list keeps one subscription for the whole mount. This works only because the
  // handlers are effect events; plain closures would keep the first render's data.
  useEffect(() => {
    bindLoanTabHomeTabSwitch(tab => selectTab(tab))
    const stops = [
      receiveNotify(NOTICE_LOAN_TAB_HOME_SWITCH_REPAYMENT, () => selectTab('repayment')),
      receiveNotify(NOTICE_LOAN_TAB_HOME_SYNC_TAB_FROM_REPAYMENT, notice => syncTab(notice)),
      receiveNotify(NOTICE_LOAN_HOME_WANT_BORROW, notice => wantBorrow(notice)),
    ]
    return () => {
      bindLoanTabHomeTabSwitch(undefined)
      for (const stop of stops) stop()
    }
  }, [])

  // Undefined before the products have loaded. A claim for a product without a card falls back to
  // the installment loan's card.
  const cardOf = (loanProduct: string) => source.productContentInfo?.find(item => item.loanProduct === loanProduct)
  return {
    /** For `useLoanHomeAlerts`. */
    onMultiLoanClaim: (loanProduct: string) =>
      onLoanTabHomeMultiLoanClaim(loanProduct, context, cardOf(loanProduct) ?? cardOf(LOAN_PRODUCT.INSTALLMENT_LOAN)),
  }
}
