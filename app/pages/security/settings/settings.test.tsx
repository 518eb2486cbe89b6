/*
 * Drives the settings screens against a simulated host, backend and network. The tests act through
 * taps and typing, then check what is on the screen, which requests were sent and what the host
 * was asked to do. Two functions of the model are also tested directly, without a screen.
 */
import { cleanup, screen, waitFor } from '@testing-library/react'
import { load, save } from 'app/platform/storage'
import { wait } from 'app/utils/time/wait'
import { expect, test } from 'vitest'
import { fail, post } from '../../../../simulator/backend/reply'
import { host, network, openPage, requests, server } from '../../../../simulator/testing'
import { tap, type } from '../testing'
import { acceptThreshold, splitIntoRows } from './model'

const UPDATE = '/api/member-product/setting/updateMemberNotifySetting'
const EMAIL = '/api/wallet-bff-product/appSetting/updateSettingConfig'

const loaded = () => waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
const showsSwitch = (name: string, checked: boolean) => screen.findByRole('switch', { name, checked })

test('messages are turned off once the phone allows notifications', async () => {
  await openPage('NotificationSettingsPage', { sceneCode: '7' }, { example: 'systemOff' })
  await loaded()
  // The row is disabled while the phone blocks notifications, so this tap must not open the
  // dialog.
  await tap('Messages')
  expect(screen.queryByText('Keep It')).toBeNull()
  await tap('Enable')
  await host.answer()
  await waitFor(() => expect(screen.queryByText('System Notifications')).toBeNull())
  await tap('Messages')
  await tap('Disable')
  await expect
    .poll(() => load({ key: 'notificationSettingsCache' }))
    .toEqual({ paymentsCheck: true, messagesCheck: false })
  // The full record goes back with the change: messages take news and activities along, while
  // payments and the two other alerts keep their values. The scene code '7' has become a number.
  expect(requests(UPDATE)).toEqual([
    {
      payments_alert: 1,
      message_alert: 0,
      news_alert: 0,
      activities_alert: 0,
      transferAlert: 1,
      addMoneyAlert: 0,
      sceneCode: 7,
    },
  ])
  // One report for each state of the phone: '0' while notifications are blocked, then '1' once
  // they are allowed.
  expect(requests('/api/member/label/markMemberLabel')).toEqual(
    ['0', '1'].map(status => ({ status, bussinessType: '17' })),
  )
})

test('whoever leaves the sign-in of an ended session is not led there again', async () => {
  const mark = '/api/member/label/markMemberLabel'
  server.use(post(mark, () => fail('CFRONT_000002')))
  await openPage('NotificationSettingsPage')
  await host.leave()
  await expect.poll(() => requests(mark)).toHaveLength(2)
  // A call that should not happen gives no signal to wait for, so the test leaves it 50 ms to show
  // up.
  await wait(50)
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
})

test('a switch goes back when the save is refused', async () => {
  server.use(post(UPDATE, () => fail('SET_1', 'Not now')))
  await openPage('NotificationSettingsPage', {}, { example: 'messagesOff' })
  await showsSwitch('Messages', false)
  // Turning on asks no question, so this single tap already sends the save that is refused.
  await tap('Messages')
  await expect.poll(() => host.toasts).toContain('Not now')
  await showsSwitch('Messages', false)
})

test('until the settings are read a tap only reads them again', async () => {
  // The stored copy says payments are off, the backend says they are on. A tap that trusted the
  // copy would send an update, which the empty list at the end rules out.
  await save({ key: 'notificationSettingsCache', data: { paymentsCheck: false, messagesCheck: true } })
  await openPage('NotificationSettingsPage', {}, { backend: 'offline' })
  await screen.findByText(/could not be loaded/)
  await showsSwitch('Payments', false)
  network.mode = 'normal'
  await tap('Payments')
  await showsSwitch('Payments', true)
  expect(requests(UPDATE)).toEqual([])
})

test.each(['android', 'ios'] as const)('e-mail alerts need an address on %s', async platform => {
  await openPage('EmailNotificationSettingsPage', { useLoading: true }, { platform })
  await tap('Money Received Notifications')
  await screen.findByText('Please add email address first.')
  expect(host.commandsSent('loadingDialog/hide')).toHaveLength(1)
  await tap('Add Email Address')
  await host.leave()
  await screen.findByText('chidinma.okafor@mail.example')

  await tap('Money Received Notifications')
  await tap('₦10,000')
  // An empty field counts as 0 and disables Confirm, so the next tap sends nothing and only two
  // requests are expected below.
  await type('Amount', '')
  await tap('Confirm')
  await type('Amount', '₦2,500')
  await tap('Confirm')
  await screen.findByText('₦2,500')
  const on = { settingKey: 'money_received_alert', switchFlag: 1 }
  // The switch alone sends no `amountLimit`; the threshold adds it in minor units, 2,500 times
  // 100.
  expect(requests(EMAIL)).toEqual([on, { ...on, amountLimit: 250_000 }])
  await expect.poll(() => host.calls('showHud').flat()).toEqual(platform === 'ios' ? [true, false, true, false] : [])
})

test.each([
  ['EmailNotificationSettingsPage', 'Monthly Overview', 'Loading Failed'],
  ['NotificationSettingsPage', 'Messages', /could not be loaded/],
] as const)('a change that is lost in %s is told once', async (page, name, failure) => {
  // Messages start off, because turning them off would open a dialog first. Monthly Overview
  // starts on and is switched with one tap.
  await openPage(page, {}, { example: page === 'NotificationSettingsPage' ? 'messagesOff' : 'default' })
  await showsSwitch(name, name === 'Monthly Overview')
  await loaded()
  network.mode = 'lost'
  await tap(name)
  await screen.findByText(failure)
  expect(host.toasts).toHaveLength(1)
})

test('a threshold is whole naira', () => {
  // Undefined refuses the change and an empty text clears the field. '1,2345' is grouped anew,
  // '2,500.00' is refused for its point, and '05' is cleared for its leading zero.
  expect(['1,2345', '₦2,500', '2,500.00', '05', '', '1a'].map(acceptThreshold)).toEqual([
    '12,345',
    '2,500',
    undefined,
    '',
    '',
    undefined,
  ])
})

test('a platform that was unbound leaves the list', async () => {
  await openPage('LoginAuthorizationListPage')
  await tap('Keke Rides')
  await tap('Remove Access')
  await tap('Remove')
  await waitFor(() => expect(screen.queryAllByText('Keke Rides')).toEqual([]))
  // The request carries the four fields of the list's record and not the callback that travelled
  // with them to the detail screen.
  expect(requests('/api/open-gw-core/oauth/unbind')).toEqual([
    {
      authorizedId: 'AUTH262',
      merchantName: 'Keke Rides',
      iconUrl: expect.any(String),
      createTime: expect.any(Number),
    },
  ])
  expect(screen.getByText('Oja Market')).toBeTruthy()

  await tap('Oja Market')
  await tap('Remove Access')
  await screen.findByText('Remove')
  // With the answer lost, the member sees one toast, and the list fails to load after the way back
  // instead of showing its old rows as certain.
  network.mode = 'lost'
  await tap('Remove')
  await expect.poll(() => host.toasts).toHaveLength(1)
  await host.back()
  await screen.findByText('Loading Failed')
})

test('only the first visit asks for a rating by itself', async () => {
  for (const _visit of [1, 2]) {
    await openPage('OfficialChannelsPage')
    await screen.findByText('So easy that my mother uses it too.')
    // Unmounts the screen so that the second pass is a new visit; the stored record outlives it.
    cleanup()
  }
  expect(host.pages.map(({ path }) => path)).toEqual(['/app/rate_app_activity'])
})

test.each([
  [10, [4, 3, 3]],
  [5, [3, 1, 1]],
  [2, [2, 0, 0]],
])('%i reviews make rows of %j', (count, lengths) => {
  // The share is the count divided by three and rounded down. For 10 it is 3, and the first row
  // takes 10 - 6 = 4; for 2 it is 0, so the first row takes both.
  expect(splitIntoRows(Array(count).fill(0)).map(row => row.length)).toEqual(lengths)
})
