/*
 * Checks the simulated phone itself: its host pages, pickers, checkout, addresses and the ways its
 * back-end can fail. A test calls the layer's own bridge or request service, then plays the user
 * through `host`, which finds the newest surface on the stage and answers or leaves it. What
 * happened is read from the shared log, the remembered payments or the notices that reached the
 * layer. Platform and network mode are shared mutable state, so a test sets them before the action
 * that depends on them. After each test, any fault still in the log makes it fail.
 */
import { act, waitFor } from '@testing-library/react'
import RNBridge, { receiveNotify } from 'app/bridge'
import { openNewCashier, pageToCashier } from 'app/bridge/cashier'
import { isAppActive, onAppActiveChange } from 'app/platform/appState'
import serviceInstance from 'app/request'
import { Modal } from 'design-kit'
import { expect, onTestFinished, test, vi } from 'vitest'
import { readAddress, writeAddress } from './address'
import { type Mode, network } from './backend/modes'
import { describeOrder, paymentOf } from './backend/payments'
import { remit } from './backend/remit'
import { ok, post } from './backend/reply'
import { catalogue } from './catalogue'
import { prepareExample } from './examples'
import { log } from './host/log'
import { ask } from './host/stage'
import { host, openPage, requests, server } from './testing'

const open = {
  'the current checkout': () => openNewCashier(5000, 'A1', 'ct'),
  'the older checkout': () => pageToCashier(5000, 'A1', 'ct', '85'),
}

for (const platform of ['android', 'ios'] as const) {
  test.for(Object.entries(open))(`on ${platform} %s tells the layer and the back-end how it ended`, async ([, pay]) => {
    host.facts.platform = platform
    const results: unknown[] = []
    // On iOS the notice is the record itself; on Android the record comes as JSON text under
    // `rn_key_params`. Both are brought to one shape, so the expectations below serve both
    // platforms.
    const release = receiveNotify('NoticePayResultToRn', ({ rn_key_params: text, ...record }) =>
      results.push(platform === 'ios' ? record : JSON.parse(text ?? '')),
    )
    onTestFinished(release)
    pay()
    await host.leave()
    // Leaving the checkout without an answer sends no notice and records no payment, so the same
    // order can be paid next.
    expect([results, paymentOf('A1')]).toEqual([[], undefined])

    // What is described here comes back to the layer as `orderData` in the notice.
    describeOrder('A1', { firstItems: ['fee'] })
    pay()
    await host.answer('paid')
    expect(paymentOf('A1')).toBe('paid')
    expect(results).toMatchObject([
      { transType: 'ct', orderNo: 'A1', payStatus: 1, orderData: { firstItems: ['fee'] } },
    ])

    // A second payment of the same order replaces the recorded 'paid'. The pattern `/./` asks for
    // a reason of at least one character.
    pay()
    await host.answer('refused')
    expect(paymentOf('A1')).toBe('refused')
    expect(results.at(-1)).toMatchObject({ payStatus: 2, failReason: expect.stringMatching(/./) })
  })
}

test('Android leaves the foreground under a host page, iOS hears when the layer shows again', async () => {
  // Only the stage needs a layer here. Nothing is rendered, so 'X' need not be a real page.
  void ask('layer', { pageName: 'X', params: {} })
  const [active, shown] = [vi.fn(), vi.fn()]
  onAppActiveChange(active)
  receiveNotify('refreshRNView', shown)
  RNBridge.navigateToPage('/main/home')
  expect(isAppActive()).toBe(false)
  await host.back()
  expect(active.mock.calls).toEqual([[false], [true]])
  expect(shown).not.toHaveBeenCalled()

  // The listeners stay registered while the platform changes. `shown` was silent in the Android
  // half, so the single call at the end belongs to iOS.
  host.facts.platform = 'ios'
  RNBridge.navigateToPage('main/home')
  expect(isAppActive()).toBe(true)
  await host.leave()
  expect(shown).toHaveBeenCalledOnce()
})

test('on Android a result arrives before the return; a container opens and closes like a page of the host', async () => {
  void ask('layer', { pageName: 'X', params: {} })
  // Both listeners write to one list, which makes the order of result and return visible.
  const heard: unknown[] = []
  onTestFinished(onAppActiveChange(isActive => heard.push(isActive)))
  RNBridge.navigateToPageForResult('/account/authentication', {}, 1, () => heard.push('result'))
  await host.answer()
  // `splice(0)` also empties the list, so the next expectation starts from nothing.
  expect(heard.splice(0)).toEqual([false, 'result', true])

  await openPage('NotFoundPage')
  await host.back()
  expect(heard).toEqual([false, true, false, true])
})

test('an iPhone lays dialogs of the layer over host pages: they hide meanwhile', async () => {
  await openPage('NotFoundPage', {}, { platform: 'ios' })
  act(() => Modal.alert({ content: 'Read the terms' }))
  const isSeen = () => {
    const views = [...document.querySelectorAll('.windowOverlay *')]
    // `every` is true for an empty list, so without the length check a missing dialog would count
    // as seen.
    return views.length > 0 && views.every(view => getComputedStyle(view).opacity !== '0')
  }
  await waitFor(() => expect(isSeen()).toBe(true))
  act(() => RNBridge.navigateToPage('main/terms'))
  // There is no waiting here: the dialog has to be hidden as soon as the host page is up.
  expect(isSeen()).toBe(false)
  await host.leave()
  expect(isSeen()).toBe(true)
})

test('pickers give what the user chose, and reject when the user leaves', async () => {
  const areas = [{ name: 'Lagos', children: [{ name: 'Ikeja' }, { name: 'Yaba' }] }]
  const cascade = RNBridge.nativeBridge({ group: 'picker', id: 'cascade', args: { title: '', data: areas } })
  await host.answer('Lagos', 'Yaba')
  // Each wheel gives an index among the options under the previous choice: Lagos is 0 in the outer
  // list, Yaba is 1 among its children.
  expect(await cascade).toMatchObject({ code: 0, entry: [0, 1] })

  // The expectation is attached before the user leaves, so the rejection has a handler when it
  // comes.
  const left = expect(RNBridge.nativeBridge({ group: 'contact', id: 'pick' })).rejects.toMatchObject({
    code: -1,
    msg: 'cancel',
  })
  await host.leave()
  await left
})

test('the layer ends when the host closes it', async () => {
  await openPage('NotFoundPage')
  expect(document.body.textContent).toMatch(/Refresh Required/)
  await host.back()
  expect([host.showsLayer, document.body.textContent]).toEqual([false, ''])
})

test('what nobody answers is a fault', async () => {
  server.use(post('/api/known', () => ok(1)))
  expect(await serviceInstance({ url: '/api/known', method: 'post', data: { a: 1 } })).toMatchObject({ data: 1 })
  expect(requests('/api/known')).toEqual([{ a: 1 }])

  // The rejections are swallowed because only the log matters here. A request without a method is
  // logged as GET.
  await serviceInstance({ url: '/api/unknown' }).catch(() => {})
  await RNBridge.nativeBridge({ group: 'no', id: 'such' }).catch(() => {})
  const isFault = ({ kind }: { kind: string }) => kind === 'fault'
  expect(
    log
      .getState()
      .entries.filter(isFault)
      .map(({ name }) => name),
  ).toEqual([expect.stringContaining('GET /api/unknown'), expect.stringContaining('no/such')])
  // These faults were expected. Left in the log, they would fail the test in the shared
  // `afterEach`.
  log.setState({ entries: [] })
})

test('an address holds the whole state', () => {
  // The parameters are hard to keep in an address: the number 1 beside the text '1', leading
  // zeros, more digits than a number holds exactly, and an `&` inside a value.
  const state = {
    page: 'RemitHome',
    example: 'needsBvn',
    backend: 'offline' as const,
    only: '/api/transfer',
    platform: 'ios' as const,
    isDarkMode: true,
    width: 320,
    bare: true,
    params: { tab: 1, back: '1', code: '007', order: '12345678901234567890', list: [{ a: 'b&c' }], open: true },
  }
  expect(readAddress(writeAddress(state))).toEqual(state)
})

test('an example sets the start parameters and what the stand-ins remember', async () => {
  expect(await prepareExample('RemitConfirmDetails')).toHaveProperty('orderData')
  expect(remit.needsBvn).toBe(false)
  await openPage('RemitHome', {}, { example: 'needsBvn' })
  expect(remit.needsBvn).toBe(true)
  await expect(prepareExample('RemitHome', 'nope')).rejects.toThrow('no example "nope"')
})

test('the catalogue knows the area of a page, and puts entry pages first', () => {
  expect(catalogue.find(({ name }) => name === 'BettingDeposit')).toMatchObject({ area: 'bills' })
  // `find` returns the first page of the area, so this also checks the order.
  expect(catalogue.find(({ area }) => area === 'remit')).toMatchObject({
    name: 'RemitHome',
    examples: expect.arrayContaining(['needsBvn']),
  })
})

test('the mode of the back-end changes every reply', async () => {
  const rows = Array.from({ length: 3000 }, () => ({ amount: 1 }))
  const answer = vi.fn(() => ok(rows))
  server.use(post('/api/rows', answer))
  const askIn = (mode: Mode) => {
    network.mode = mode
    return serviceInstance<typeof rows>({ url: '/api/rows', method: 'post' })
  }
  await expect(askIn('refuse')).rejects.toMatchObject({ respCode: 'SYS_0500' })
  await expect(askIn('offline')).rejects.toMatchObject({ code: 'ERR_NETWORK' })
  // Neither mode lets the request reach the handler.
  expect(answer).not.toHaveBeenCalled()
  expect((await askIn('empty')).data).toBeFalsy()

  const { data = [] } = await askIn('holes')
  // A precision of 1 allows a difference below 0.05, so between 850 and 1150 of the 3000 amounts
  // may be missing.
  expect(data.filter(({ amount }) => !amount).length / rows.length).toBeCloseTo(1 / 3, 1)
  // The same request has the same holes again, so a failure seen in this mode can be repeated.
  expect((await askIn('holes')).data).toEqual(data)
  expect((await askIn('normal')).data).toEqual(rows)

  // The newer handler takes precedence over the earlier one for this path. Its nested list shows
  // that a mode also reaches inside the rows.
  server.use(post('/api/rows', () => ok([{ amount: 1, terms: [3, 6] }, { amount: 2 }])))
  expect((await askIn('texts')).data).toEqual([{ amount: '1', terms: ['3', '6'] }, { amount: '2' }])
  expect((await askIn('reversed')).data).toEqual([{ amount: 2 }, { amount: 1, terms: [6, 3] }])
  // With `only` set to another path, 'offline' leaves this one alone and both rows arrive.
  network.only = '/api/others'
  expect((await askIn('offline')).data).toHaveLength(2)
})

test('a reply gets lost after the work is done, also one that the host fetches; slow replies overtake one another', async () => {
  const answer = vi.fn(() => ok(1))
  server.use(post('/api/paid', answer))
  const pay = () => serviceInstance({ url: '/api/paid', method: 'post' })
  network.mode = 'lost'
  await expect(pay()).rejects.toMatchObject({ code: 'ERR_NETWORK' })
  const byHost = { group: 'vod', id: 'VODNetworking', args: { method: 'post', path: '/api/paid' } }
  await expect(RNBridge.nativeBridge(byHost)).rejects.toBeTruthy()
  // Both callers got an error, yet the handler ran for each: the work was done and only the reply
  // was lost.
  expect(answer).toHaveBeenCalledTimes(2)

  network.mode = 'slow'
  const order: number[] = []
  // Each turn is noted when its reply arrives, so `order` holds the order of arrival, not of
  // sending.
  await Promise.all([1, 2, 3, 4].map(turn => pay().then(() => order.push(turn))))
  expect(order).toHaveLength(4)
  expect(order).not.toEqual([1, 2, 3, 4])
})
