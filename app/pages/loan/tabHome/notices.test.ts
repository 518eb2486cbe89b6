/*
 * Checks the notices hook against a simulated host: notices go in, and the tests look at the calls
 * on a fake data source and at the commands that reach the host. Both tests start from the same
 * helper, which renders the hook with one installment product.
 */
import { renderHook } from '@testing-library/react'
import type { Navigation } from 'app/bridge'
import { expect, test, vi } from 'vitest'
import { host } from '../../../../simulator/testing'
import { switchLoanTabHomeTab } from '../actions/tabSwitch'
import { useLoanTabHomeNotices } from './useLoanTabHomeNotices'

/**
 * The product's values (amount 900, sub id 3, link 'Own') are distinct so that they can be
 * recognised later in the command to the host.
 */
function openTabHome() {
  const source = {
    productContentInfo: [{ loanProduct: 'INSTALLMENT_LOAN', amount: 900, productSubId: 3, androidLink: 'Own' }],
    setSelectedTab: vi.fn(),
    fetchAllData: vi.fn(async () => {}),
    markSyncTabFromRepayment: vi.fn(),
    lockLoanTabForWantBorrow: vi.fn(),
  }
  const setHomeSource = vi.fn()
  const context = {
    navigation: {} as Navigation,
    actionSheetRef: { current: null },
    overHeaderAlertRef: { current: null },
  }
  return { source, setHomeSource, ...renderHook(() => useLoanTabHomeNotices(source, context, setHomeSource)) }
}

// A borrow notice with the action 'repay' must do nothing, whereas the same notice without data
// starts borrowing. The command is polled for because it may arrive after the notice has been
// handled.
test('the home follows the notices until it closes', async () => {
  const { source, setHomeSource, unmount } = openTabHome()
  await host.notify('NoticeLoanTabHomeSwitchRepayment')
  await host.notify('NoticeLoanTabHomeSyncTabFromRepayment', { data: { Home_Source: 'repay' } })
  await host.notify('NoticeLoanHomeWantBorrow', { action: 'repay' })
  expect(source.lockLoanTabForWantBorrow).not.toHaveBeenCalled()
  await host.notify('NoticeLoanHomeWantBorrow')
  await expect.poll(() => host.commandsSent('credit/routeManager')).toMatchObject([{ loanProduct: 'INSTALLMENT_LOAN' }])

  // After closing, a tab switch and another notice are sent on purpose. The expected lists hold
  // exactly one call each, from before the unmount, so a listener left behind would add a second
  // call and fail the test.
  unmount()
  switchLoanTabHomeTab('loan')
  await host.notify('NoticeLoanTabHomeSyncTabFromRepayment')
  expect([source.setSelectedTab, source.fetchAllData, setHomeSource].map(({ mock }) => mock.calls)).toEqual([
    [['repayment']],
    [[{ silent: true }]],
    [['repay']],
  ])
})

// CASH_LOAN is not among the products of the home, so its link, sub id and balance can only come
// from the installment card.
test('a claim of a product without a card takes the terms of the installment card', () => {
  openTabHome().result.current.onMultiLoanClaim('CASH_LOAN')
  expect(host.commandsSent('credit/routeManager')).toMatchObject([
    { loanProduct: 'CASH_LOAN', path: 'Own', productSubId: 3, availableBalance: 900 },
  ])
})
