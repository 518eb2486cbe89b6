/*
 * Checks how a pending exit link survives a restart of the layer, and how far the stack is popped
 * when the target screen is already there. The tests write the stored record or let the hand-over
 * write it, start the layer under some screen name, and then count the calls to the host. Storage
 * is read asynchronously, so each of these tests waits before it looks.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import RNBridge from 'app/bridge'
import { wait } from 'app/utils'
import { beforeEach, expect, test, vi } from 'vitest'
import {
  consumePendingBusinessLoanExitUrlOnAppStart,
  navigateBusinessLoanExitUrlClearingHosts,
  tryPopToRouteInNavigation,
} from './exitLink'

/**
 * Must equal the key in exitLink, which is not exported. With another key the records written here
 * would not be found.
 */
const KEY = '@business_loan/pending_exit_url_v1'
const link = 'arouter://coreImpl/rn_host?rn_module_name=BusinessLoanPre&from=result'
const navigateToPage = vi.spyOn(RNBridge, 'navigateToPage').mockImplementation(() => {})
/**
 * Long enough for the storage promises to finish, and far below the 1500 ms that a handed-over
 * link waits.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 5))

beforeEach(() => navigateToPage.mockClear())

// The old link is 11 seconds old, past the lifetime of 10 seconds. The link without rn_module_name
// names no screen of this layer, so it is dropped too.
test.each([
  ['a fresh link opens its screen', { url: link, ts: Date.now() }, 'RemitHome', true],
  [
    'a screen known under another name is not opened twice',
    { url: link, ts: Date.now() },
    'BusinessLoanPreEntry',
    false,
  ],
  ['an old link is forgotten', { url: link, ts: Date.now() - 11_000 }, 'RemitHome', false],
  ['a link that leaves the layer is not opened again', { url: 'kovalo://home', ts: Date.now() }, '', false],
  ['an unreadable record is forgotten', 'no record', '', false],
])('%s', async (_, stored, pageName, opens) => {
  await AsyncStorage.setItem(KEY, typeof stored === 'string' ? stored : JSON.stringify(stored))
  consumePendingBusinessLoanExitUrlOnAppStart(pageName)
  await settle()
  expect(navigateToPage.mock.calls).toEqual(opens ? [[link]] : [])
  // The record has to go in every case, or a later start could open the link after all.
  expect(await AsyncStorage.getItem(KEY)).toBeNull()
})

test('a layer that closes first opens nothing', async () => {
  await AsyncStorage.setItem(KEY, JSON.stringify({ url: link, ts: Date.now() }))
  // Cancels at once, before the storage has answered. The link is still taken, but not opened.
  consumePendingBusinessLoanExitUrlOnAppStart('')()
  await settle()
  expect(navigateToPage).not.toHaveBeenCalled()
})

test.each([
  ['is not opened again when its screen has started meanwhile', 'BusinessLoanPre', 1],
  ['is opened again when the host has dropped it', 'RemitHome', 2],
])('a link that was handed to the host %s', async (_, startedNext, times) => {
  // The extra parameter gives the two cases different links, so that calls are counted per case.
  const exitUrl = `${link}&next=${startedNext}`
  await navigateBusinessLoanExitUrlClearingHosts(exitUrl, {} as never)
  consumePendingBusinessLoanExitUrlOnAppStart('LoanHome')
  await settle()
  consumePendingBusinessLoanExitUrlOnAppStart(startedNext)
  // Outlasts the 1500 ms wait. One call is the hand-over itself; a second one means the link was
  // opened again.
  await wait(1700)
  expect(navigateToPage.mock.calls.filter(([path]) => path === exitUrl)).toHaveLength(times)
})

// The first name is found through its alias BusinessLoanPre at place 0 of 3, so 2 screens are
// popped. The second is already on top and needs no pop.
test.each([
  ['BusinessLoanCreditApplyCompt', true, [2]],
  ['BusinessLoanResultDetail', true, []],
  ['RemitHome', false, []],
])('the way back to %s', (name, isFound, popped) => {
  const routes = ['BusinessLoanPre', 'BusinessLoanNodeBvn', 'BusinessLoanResultDetail'].map(name => ({ name }))
  const dispatch = vi.fn()
  expect(tryPopToRouteInNavigation({ getState: () => ({ routes }), dispatch } as never, name)).toBe(isFound)
  expect(dispatch.mock.calls.map(([action]) => action.payload.count)).toEqual(popped)
})
