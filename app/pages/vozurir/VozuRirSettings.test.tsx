import { fireEvent, screen, waitFor } from '@testing-library/react'
import { readJson } from 'app/platform/storage'
import { expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import { zubi } from '../../../simulator/backend/vozurir'
import { host, openPage, requests, server } from '../../../simulator/testing'

const PATH = '/api/finance-qrc-product/zbCar'
const press = async (text: string) => fireEvent.click(await screen.findByText(text))
const clicks = () => host.events.filter(({ name }) => name === 'zubi_turnoffpopup_click').map(({ record }) => record)

test('a limit is set, and taken away again', async () => {
  await openPage('VozuRirSettings')
  await press('Daily Limit Settings')
  await press('₦5,000')
  await screen.findByText('₦5,000')
  await press('No-PIN Limit Settings')
  await press('No Setting')
  await screen.findByText('Unset')
  expect([...requests(`${PATH}/updateDailyLimit`), ...requests(`${PATH}/updateSingleLimit`)]).toEqual([
    { amount: 500000 },
    {},
  ])
})

test('a limit that cannot be read back is not shown as it was before', async () => {
  await openPage('VozuRirSettings')
  await press('Daily Limit Settings')
  server.use(get(`${PATH}/getSetInfo`, () => fail('500', 'Busy')))
  await press('₦5,000')
  await screen.findByText('Loading Failed')
  server.resetHandlers()
  await press('Retry')
  await screen.findByText('₦5,000')
})

test('what the settings do not tell is not stated; whether the code is on comes from its authorisation', async () => {
  server.use(get(`${PATH}/getSetInfo`, () => ok({})))
  await openPage('VozuRirSettings')
  await screen.findByText('Turn Off VozuRir')
  expect(screen.getAllByText('--')).toHaveLength(2)
  await press('Daily Limit Settings')
  expect(screen.queryByText('Cancel')).toBeNull()
})

test('the code is turned off after a question and the PIN, its picture is forgotten, and the home rests', async () => {
  await openPage('VozuRirHome')
  await waitFor(async () => expect(await readJson('@vozurir/home_cache_v1')).toHaveProperty('qrCodeDTO'))
  await press('Settings')
  await press('Turn Off VozuRir')
  await press('Keep Using')
  expect(clicks()).toMatchObject([{ button_name: 'keep_using', client: 'RN', auth_version: '7.32.0' }])
  await waitFor(() => expect(screen.queryByText('Keep Using')).toBeNull())

  await press('Turn Off VozuRir')
  await press('Turn Off')
  await host.answer()
  await screen.findByText('Open VozuRir')
  expect(zubi.authStatus).toBe(2)
  expect(clicks()).toHaveLength(2)
  expect(await readJson('@vozurir/home_cache_v1')).not.toHaveProperty('qrCodeDTO')
  expect(host.commandsSent('event/send')).toEqual([{ eventCode: 90001, params: '' }])

  const asked = requests(`${PATH}/getQrCode`).length
  await host.back()
  await screen.findByText('Enable Now')
  expect([requests(`${PATH}/getQrCode`).length, host.toasts]).toEqual([asked, []])
})

test('a refusal to turn the code on is shown, and leads where the server says', async () => {
  zubi.authStatus = 2
  const error = { title: 'Top up first', desc: 'Your balance is too low', button: 'Top up', jumpUrl: '/cashin_out' }
  server.use(post(`${PATH}/updateCodeStatus`, () => ok({ error })))
  await openPage('VozuRirSettings')
  await press('Open VozuRir')
  await host.answer()
  await press('Top up')
  expect(host.pages).toEqual([{ path: '/cashin_out', params: {} }])
  expect(host.events.filter(({ name }) => name.startsWith('zubi_turnon'))).toMatchObject([
    { name: 'zubi_turnon_accounttopup_show' },
    { name: 'zubi_turnon_accounttopup_click', record: { button_name: 'Top up' } },
  ])
})
