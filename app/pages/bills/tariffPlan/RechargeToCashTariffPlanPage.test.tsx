/*
 * Runs the tariff plan page against a simulated host and back-end, and judges it by the requests,
 * toasts, dialogs, calls and events that result. `open` waits until a plan shows, because the page
 * ignores presses while it loads. The test without plans therefore opens the page itself and waits
 * for the empty state.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { wait } from 'app/utils'
import { expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, openPage, requests, server } from '../../../../simulator/testing'

const OPERATOR = '/api/wavecord-gw-service/v2/operator/shareAirtime'
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))
const open = async (platform: 'android' | 'ios' = 'android') => {
  await openPage('RechargeToCashTariffPlanPage', { phone: '08031647725', code: 'A&B' }, { platform })
  await screen.findByText('Wavecord Share')
}

test('the first plan is taken unless another is chosen, once, and the page makes way for the host', async () => {
  await open()
  expect(requests(`${OPERATOR}/getTariffPlanList`)).toEqual([{ code: 'A&B' }])
  await press('Confirm Migration')
  // This press falls into the running order and the third one comes after its success, so just one
  // request may reach the operator.
  await press('Confirm Migration')
  await waitFor(() => expect(host.toasts).toEqual(['Migration Successful']))
  await press('Confirm Migration')
  expect(requests(`${OPERATOR}/modifyTariffPlan`)).toEqual([
    { phone: '08031647725', code: 'A&B', tariffPlan: 'Wavecord Share', subscriptionId: 'WC-SHARE-04' },
  ])
  expect(host.pages).toEqual([{ path: '/airtime/recharge_2_cash', params: {} }])
  await waitFor(() => expect(host.showsLayer).toBe(false))
})

test.each([
  ['android', 0],
  ['ios', 500],
] as const)('a refused line can be put right by phone code on %s', async (platform, delay) => {
  await open(platform)
  fireEvent.click(screen.getByText('Wavecord Pulse'))
  await press('Confirm Migration')
  await screen.findByText(/^You have borrowed airtime/)
  await press('Dial USSD')
  // Android dials within the press. On iOS the page pauses first, so no call may exist yet.
  expect(host.calls('callPhone')).toHaveLength(delay ? 0 : 1)
  await waitFor(() => expect(host.calls('callPhone')).toEqual([['*348*1#']]))
  expect(host.toasts).toEqual([])
  // Cutting at the page's name leaves the element's suffix: the page view gives an empty text, and
  // events without that name drop out.
  const elements = host.events.flatMap(({ name }) => name.split('RechargeToCashTariffPlanPage')[1] ?? [])
  expect(elements).toEqual(['', '_TarrifPlanOption', '_TarrifPlanButton', '_USSDPopUp_DialUSSDButton'])
})

test.each([
  ['another refusal', '34000061', 'Busy'],
  ['a refusal without a message', '34000060', ''],
])('%s shows nothing, and the user can go on', async (_, code, message) => {
  server.use(post(`${OPERATOR}/modifyTariffPlan`, () => fail(code, message)))
  await open()
  await press('Confirm Migration')
  // The absence of a dialog cannot be waited for, so this gives one the time to appear.
  await wait(50)
  expect(screen.queryByText('Oops')).toBeNull()
  // Leaving works only if the failed order has released the page's lock on presses.
  await press('Cancel')
  expect(host.showsLayer).toBe(false)
})

test('without plans nothing is asked of the operator', async () => {
  server.use(get(`${OPERATOR}/getTariffPlanList`, () => ok({})))
  await openPage('RechargeToCashTariffPlanPage')
  await screen.findByText('No Data')
  await press('Confirm Migration')
  expect(requests(`${OPERATOR}/modifyTariffPlan`)).toEqual([])
})
