/*
 * Tests the identity pages: first the pure rules of the model, then whole flows against a
 * simulated host and back-end. A flow opens a page, types and taps like a member, plays the host's
 * part with `host.answer`, and checks the requests, toasts and host calls that result. Steps build
 * on each other, since an answer needs the tap that asked the host for something. Tests that need
 * a special member or network change the shared simulator objects before they open the page.
 */
import { screen, waitFor } from '@testing-library/react'
import { Keyboard } from 'react-native'
import { expect, onTestFinished, test } from 'vitest'
import { identity } from '../../../../simulator/backend/loans/identity'
import { get, ok } from '../../../../simulator/backend/reply'
import { residence } from '../../../../simulator/backend/security/identity'
import { host, network, openPage, requests, server } from '../../../../simulator/testing'
import { tap, type } from '../testing'
import { birthOf, nextStepOf, readCapture, readUpgradeLink, startOf } from './model'

/**
 * The upgrade page ignores "Next" while its pre-check loads, so the flows wait here first.
 * `queryByRole` gives null for a missing element, where `getByRole` would throw.
 */
const loaded = () => waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())

// 3 is BVN and 4 is NIN. Without a pre-check the link's type is ignored, an unknown type such as 9
// counts as none, and `both=1` overrules the type. In the last row the link's type wins although
// the member already has that ID.
test.each([
  [undefined, '?type=4', 3, true],
  [{}, '', 3, true],
  [{}, '?type=4', 4, false],
  [{}, '?type=4&both=1', 3, true],
  [{}, '?type=9', 3, true],
  [{ hasBvn: true }, '?both=1', 4, false],
  [{ hasBvn: true }, '?type=3&both=1', 4, false],
  [{ hasNin: true }, '?type=4&both=1', 3, false],
  [{ hasNin: true }, '', 3, false],
  [{ hasBvn: true }, '?type=3', 3, false],
])('with %j and the link "%s" the page starts at type %i', (known, link, type, canSwitch) => {
  expect(startOf(known, readUpgradeLink(link))).toEqual({ type, canSwitch })
})

// A link with a type is finished after one ID. Without a type the flow continues until both are
// there, and `both=1` names the missing one.
test.each([
  ['', { hasBvn: true }, 'Continue'],
  ['?type=3', { hasBvn: true }, 'Complete'],
  ['', { hasBvn: true, hasNin: true }, 'Complete'],
  ['?both=1', { hasNin: true }, 'BVN Verification'],
])('after "%s" with %j comes "%s"', (link, known, step) => expect(nextStepOf(readUpgradeLink(link), known)).toBe(step))

test('a capture is read bare or wrapped', () => {
  const capture = { result: 1, param: 'token' }
  // Null becomes an empty record, so that callers can destructure the result.
  expect([capture, { result: JSON.stringify(capture) }, null].map(readCapture)).toEqual([capture, capture, {}])
})

test('a birthday is a calendar date', () => {
  // "1990-03" has too few parts, and the parts of "a-b-c" parse to NaN, which is falsy.
  expect(['1990-03-07', '1990-03', 'a-b-c', undefined].map(birthOf)).toEqual(['Mar 07,1990', '', '', ''])
})

test('both IDs are verified, with a face and the address', async () => {
  await openPage('AccountTierUpgrade', {}, { example: 'default' })
  await loaded()
  // The simulator refuses this number as unknown. "Retry" leads back to the input.
  await type('BVN Code', '00000000000')
  await tap('Next')
  await screen.findByText("BVN Code Doesn't Exist")
  await tap('Retry')
  await type('BVN Code', '22412345816')
  await tap('Next')
  // A failed capture opens the dialog with "Rescan Face"; the second answer succeeds and the same
  // number is sent with a token.
  await host.answer(false)
  await tap('Rescan Face')
  await host.answer(true)

  await screen.findByText('Enter your address')
  await loaded()
  for (const [level, name] of Object.entries({ State: 'Lagos', LGA: 'Ikeja', Area: 'Opebi' })) {
    // "Next" is tapped before each choice to prove that the first level still missing is the one
    // named. The toast comes asynchronously, hence the poll.
    await tap('Next')
    await expect.poll(() => host.toasts.at(-1)).toBe(`Please select the ${level}`)
    await tap(level)
    await host.answer(name)
    await screen.findByText(name)
  }
  await type('Address Details', '4 Salvation Road')
  await tap('Next')
  await tap('NIN Verification')
  // Names and codes are paired crosswise: the chosen LGA "Ikeja" is sent as `areaName` with its
  // code in `lgaCode`, and the area "Opebi" as `lgaName` with its code in `areaCode`.
  expect(requests('/api/member-product/setting/setMemberAddress')).toEqual([
    {
      stateName: 'Lagos',
      stateCode: 'NG04',
      areaName: 'Ikeja',
      lgaCode: 'NG0403',
      lgaName: 'Opebi',
      areaCode: 'NG040304',
      street: '4 Salvation Road',
    },
  ])

  // The spaces must go before the length limit counts, or the last digits would be cut off.
  await type('NIN Number', ' 7012 345 6789 ')
  await tap('Next')
  await host.answer(true)
  await tap('Complete')
  expect(host.calls('jumpCreditProcess')).toHaveLength(1)
  // Two captures for the BVN, the failed one and the rescan, then one for the NIN.
  expect(host.calls<[object]>('faceCapture').map(([options]) => options)).toEqual([
    { scene: '16' },
    { scene: '16' },
    { scene: '17' },
  ])
  expect(requests('/api/c-bff-product/member/tierUpApply').at(-1)).toMatchObject({
    verifyType: 4,
    verifyNum: '70123456789',
    scene: 'OTHER',
    faceToken: 'face-token-1',
  })
})

const PRE_CHECK = '/api/c-bff-product/member/v3/bvnPreCheck'

test('without the pre-check the number is sent all the same; the version is only blamed after another one', async () => {
  Object.assign(network, { mode: 'offline', only: PRE_CHECK })
  await openPage('AccountTierUpgrade')
  await loaded()
  await type('BVN Code', '22412345816')
  await tap('Next')
  // One request from opening the page, one from the reload after the unsuccessful status. The
  // application itself is not sent again.
  await expect.poll(() => requests(PRE_CHECK)).toHaveLength(2)
  expect(requests('/api/c-bff-product/member/tierUpApply')).toHaveLength(1)
  expect(screen.queryByText(/outdated/)).toBeNull()

  await loaded()
  network.mode = 'normal'
  await tap('Next')
  await host.answer(true)
  await tap('Continue')
})

test('an LGA without areas needs none, and codes may come as texts', async () => {
  const AREAS = '/api/c-bff-product/basic-data/queryAllByCountryV2'
  // Yaba has no `children`, so there is no third level to choose from and the stored "Gone" is
  // dropped.
  const yaba = { areaName: 'Yaba', areaCode: 'NG0499' }
  server.use(get(AREAS, () => ok([{ areaName: 'Lagos', areaCode: 'NG04', children: [yaba] }])))
  Object.assign(identity, { needAddress: true })
  Object.assign(residence, {
    address: { stateName: 'Lagos', areaName: 'Yaba', lgaName: 'Gone', street: '4 Salvation Road' },
  })
  await openPage('AccountTierUpgrade', {}, { backend: 'texts' })
  await loaded()
  await type('BVN Code', '22412345816')
  await tap('Next')
  await host.answer(true)
  await screen.findByText('Yaba')
  await tap('Next')
  await screen.findByText('Congratulations!')
  expect(requests('/api/member-product/setting/setMemberAddress')).toMatchObject([
    { lgaCode: 'NG0499', areaCode: '', lgaName: '' },
  ])
})

test('of an approved address only what no list knows can be chosen', async () => {
  Object.assign(identity, { needAddress: true })
  const address = { stateName: 'Lagos', areaName: 'Ikeja', lgaName: 'Gone', street: '4 Salvation Road' }
  Object.assign(residence, { approved: true, address })
  await openPage('AccountTierUpgrade')
  await loaded()
  await type('BVN Code', '22412345816')
  await tap('Next')
  await host.answer(true)
  await screen.findByText('Gone')
  // Ikeja is in the lists, so this tap must open nothing. The answer below then belongs to the
  // area.
  await tap('LGA')
  await tap('Area')
  await host.answer('Opebi')
  await tap('Next')
  await screen.findByText('Congratulations!')
  expect(requests('/api/member-product/setting/setMemberAddress')).toMatchObject([{ areaCode: 'NG040304' }])
})

test("an accepted number goes on to the host's page", async () => {
  await openPage('KYCVerification', { verifyType: '3', scene: 'LOAN' })
  await type('BVN', ' 224-123-458-16')
  await tap('Next')
  await expect.poll(() => host.showsLayer).toBe(false)
  expect(requests('/api/c-bff-product/member/kycSubmit')).toEqual([
    { verifyType: 3, verifyNum: '22412345816', scene: 'LOAN' },
  ])
  expect(host.pages).toMatchObject([
    { path: '/account/identity_verification', params: { kycPreCheckResults: expect.stringContaining('KV2604180017') } },
  ])
})

// The repeated digit selects the simulator's refusal, and each row stands for one entry or the
// fallback in `handleError`.
test.each([
  ['0', 'Verification Failed', 'Re-Enter'],
  ['1', 'Verification Failed', 'Confirm'],
  ['2', 'Verification Channel Upgrade', 'Confirm'],
  ['3', 'Verification Failed', 'Try Again'],
])('the refusal of a number of %ss is "%s" with "%s"', async (digit, title, button) => {
  await openPage('KYCVerification')
  await type('NIN', digit.repeat(11))
  await tap('Next')
  await screen.findByText(title)
  expect(screen.getByText(button)).toBeTruthy()
  // The alert replaces the request's own toast; both together would report the refusal twice.
  expect(host.toasts).toEqual([])
})

test('on iOS a bar over the keyboard tells whose it is', async () => {
  Object.assign(Keyboard, { metrics: () => ({ height: 290 }) })
  // `Keyboard` is shared by the whole module, so the fake metrics must not outlive this test.
  onTestFinished(() => void Object.assign(Keyboard, { metrics: undefined }))
  await openPage('KYCVerification', {}, { platform: 'ios' })
  await screen.findByText('Kovalo Secure Keypad')
})

test('the dialler gets the whole code', async () => {
  await openPage('KYCVerification')
  await tap("Don't know your NIN?")
  // The "#" has to arrive as "%23", since a bare one would start the link's fragment.
  await expect.poll(() => host.showing).toMatchObject({ title: 'tel:*346%23' })
})

test('refreshed details are shown, and the host hears of them', async () => {
  await openPage('UpdateUserInfoByBvn')
  // The first "Update" just opens the tips; the second one confirms and refreshes the details.
  await tap('Update')
  await screen.findByText('Tips')
  await tap('Update')
  await screen.findByText('Mar 07,1994')
  await tap('Complete')
  expect(host.calls('postEventBus')).toEqual([[{ eventType: 4 }]])
  expect(host.showsLayer).toBe(false)
})
