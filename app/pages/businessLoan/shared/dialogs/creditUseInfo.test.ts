/*
 * Tests how the credit-use screen is reached when a navigator lacks methods or cannot go back.
 * Plain objects with spies take the navigator's place, so the exact action or state can be
 * compared.
 */
import { CommonActions, StackActions } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { expect, test, vi } from 'vitest'
import { navigateToBusinessLoanCreditUseInfo, replaceCurrentWithCreditUseInfo } from './creditUseInfo'

const credit = { name: 'BusinessLoanCreditUseInfo' }
const home = { name: 'Home', params: { tab: 1 } }
const page = { name: 'Page' }

// In the first case only the last route is exchanged, and `home` keeps its params. In the second,
// the screen is inside route 0 with two routes above it, hence `pop(2)`.
test.each([
  ['resets the stack', [home, page], CommonActions.reset({ index: 1, routes: [home, credit] })],
  [
    'finds the screen in a nested stack',
    [{ name: 'Loan', state: { routes: [credit] } }, home, page],
    StackActions.pop(2),
  ],
])('a navigator that cannot replace %s', (_, routes, action) => {
  const dispatch = vi.fn()
  const getState = () => ({ routes })
  expect(replaceCurrentWithCreditUseInfo({ getState, dispatch })).toBe(true)
  expect(dispatch.mock.calls).toEqual([[action]])
  // Without `dispatch` no way is left.
  expect(replaceCurrentWithCreditUseInfo({ getState })).toBe(false)
})

test('a stack that cannot go back begins anew with the credit-use screen', () => {
  const reset = vi.fn()
  // Two routes matter here: with one, the page would be popped instead.
  const navigation = { getState: () => ({ routes: [home, page] }), canGoBack: () => false, reset }
  navigateToBusinessLoanCreditUseInfo(navigation as unknown as Navigation)
  expect(reset.mock.calls).toEqual([[{ index: 0, routes: [credit] }]])
})
