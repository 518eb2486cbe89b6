/*
 * Tests the helpers that the business-loan pages share: the cached configuration and its provider,
 * event tracking, user ids and storage keys, and the hero amount. The simulated server supplies
 * the answers, while the simulated host supplies the user and collects the logged events.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import { writeJson } from 'app/platform/storage'
import { expect, test } from 'vitest'
import { fail, get, ok } from '../../../../simulator/backend/reply'
import { host, layOut, renderInKit, server } from '../../../../simulator/testing'
import { CommonConfigProvider, useCommonConfigContext } from './CommonConfigProvider'
import { CACHE_KEYS, DEFAULT_CONFIG, loadConfig } from './commonConfig'
import { PreLandingHeroAmount } from './components/Hero'
import { getUserIdFromBridge, getUserKey } from './host'
import { BusinessLoanFaqShow, BusinessLoanPreLimitPageClick } from './landingEvents'
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from './tracking'

const CONFIG = '/api/merchant/micro/loan/queryCommonConfig'

// A cacheTime of 5 means five minutes here: 5 × 60,000 = 300,000 ms. A record of exactly that age
// has already expired, and 299,000 leaves a second for the test itself to run.
test.each([
  [299_000, 'stored'],
  [300_000, 'fresh'],
])('a configuration stored %i ms ago gives the %s one', async (age, text) => {
  const record = { data: { marqueeList: ['stored'] }, timestamp: Date.now() - age, cacheTime: 5 }
  await writeJson(CACHE_KEYS.COMMON_CONFIG, record)
  // The server offers "fresh" in both cases, so getting "stored" proves that the cache answered.
  server.use(get(CONFIG, () => ok({ marquee_list: ['fresh'] })))
  expect((await loadConfig()).marqueeList).toEqual([text])
})

test('the default configuration stands in until a refresh succeeds, and a failed one changes nothing', async () => {
  // Even a failed first load has to end with isInitialized true, or a page waiting for it would
  // never go on.
  server.use(get(CONFIG, () => fail('FX000005')))
  const { result } = renderHook(useCommonConfigContext, { wrapper: CommonConfigProvider })
  await waitFor(() => expect(result.current).toMatchObject({ isInitialized: true, config: DEFAULT_CONFIG }))
  // Drops the failing handler, so that the next refresh succeeds.
  server.resetHandlers()
  await act(result.current.refreshConfig)
  server.use(get(CONFIG, () => fail('FX000005')))
  // The rejection is expected inside `act`, so that the state updates it causes are applied before
  // the checks below.
  await act(() => expect(result.current.refreshConfig()).rejects.toBeTruthy())
  expect(result.current.config?.marqueeList).toHaveLength(1)
  expect(result.current).toMatchObject({ isLoading: false, error: 'Unknown error' })
})

test('events get their screen names, and a record’s own fields hold', () => {
  trackStandardPageShow(BusinessLoanFaqShow)
  trackStandardButtonClick(BusinessLoanPreLimitPageClick, 'IWantMore')
  // "LandingPage" is in neither screen-name table and no button type is given, so both names fall
  // back to their Unknown forms. The empty agentModuleSource is the record's own and must not turn
  // into "Detail".
  trackStandardButtonClick(trackingRecord('Other', 'LandingPage', { agentModuleSource: '' }))
  expect(host.events.map(({ record }) => record)).toMatchObject([
    { event_type: 'View_Event', screen_name: 'BusinessLoanFaqPage', agentModuleScenario: 'IncreaseAmount' },
    {
      screen_name: 'BusinessLoanPreLimitPage',
      agentModuleScenario: 'ApplyForPreCredit',
      element_name: 'IWantMore_Button_Click',
      businessElementName: 'IWantMore',
    },
    { screen_name: 'BusinessLoanUnknownPage', element_name: 'Unknown_Button_Click', agentModuleSource: '' },
  ])
})

// A numeric userId becomes a string. With a memberId of 0 the whole user is serialised instead,
// and without a user the id is a fixed word.
test.each([
  [{ userId: 7, phone: '080' }, '7'],
  [{ memberId: 0, userId: 7 }, '{"memberId":0,"userId":7}'],
  [undefined, 'anonymous'],
])('the user %j is known as %s', (user, id) => {
  host.facts.user = user
  expect(getUserIdFromBridge()).toBe(id)
})

test('storage keys tell users apart, and tell nothing of them', () => {
  const keyOf = (user: typeof host.facts.user) => {
    host.facts.user = user
    return getUserKey()
  }
  const ada = { fullName: 'Ada Obi', phoneNumber: '+2348031647725' }
  expect(keyOf({ ...ada, uid: 42 })).toBe('42')
  // Without an id the key still has to be stable for equal users and differ when one digit of the
  // phone number does, without containing name or number.
  expect(keyOf(ada)).not.toMatch(/Obi|8031647725/)
  expect(keyOf(ada)).toBe(keyOf({ ...ada }))
  expect(keyOf(ada)).not.toBe(keyOf({ ...ada, phoneNumber: '+2348031647726' }))
})

test('an amount that fills its room gets a wider drawing', async () => {
  layOut(150, 55)
  const { container } = renderInKit(<PreLandingHeroAmount amount="₦15,000" colors={['#fff', '#888', '#000']} />)
  await waitFor(() => expect(container.querySelector('svg')?.getAttribute('viewBox')).toBe('0 0 218 60'))
  // Three colours are spread evenly over the gradient, so the middle one sits at 50%.
  const offsets = [...container.querySelectorAll('stop')].map(stop => stop.getAttribute('offset'))
  expect(offsets).toEqual(['0%', '50%', '100%'])
})
