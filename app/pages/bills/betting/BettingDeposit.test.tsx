/*
 * Drives the whole page against a simulated backend and a simulated host, and checks what the user
 * sees as well as which requests and host commands went out. A case opens the page, works the
 * controls by their labels, answers what the host shows, and then compares the recorded orders.
 * Many cases are about timing: `hold` keeps replies back so that a test can deliver them late, in
 * reverse order, or after the user has moved on. Handlers given to `server.use` before the page
 * opens shape its first load, and those given afterwards affect later requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { wait } from 'app/utils'
import { expect, test } from 'vitest'
import { fail, get, ok, post, type Reply } from '../../../../simulator/backend/reply'
import { host, openPage, requests, server } from '../../../../simulator/testing'

const ORDER = '/api/gateway/betting/createBizOrder'
const USER_ID = '/api/cfront/airtime/v2/customerId'

const field = (label: string) => screen.getByLabelText(label) as HTMLInputElement
const type = (label: string, value: string) => fireEvent.change(field(label), { target: { value } })
/**
 * Waits for the button, so it also works for controls that appear after a reply. A string has to
 * match the whole accessible name, a pattern may match part of it.
 */
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }))

/**
 * Waits for the first site's name, so cases whose home may come without that site call `openPage`
 * themselves.
 */
const open = async () => {
  await openPage('BettingDeposit')
  await screen.findByText('Palmwin Sports')
}
const choose = async (search: string, site: string) => {
  // The selector button carries the name of the site chosen at the moment, so the pattern lists
  // the sites that can be current when another one is chosen.
  await press(/Palmwin Sports|Eko Odds|Lagoon League/)
  // A search removes the recommended and history grids. Without it a site could appear as several
  // buttons of the same name, and `findByRole` rejects more than one match.
  fireEvent.change(await screen.findByPlaceholderText('Search betting sites'), { target: { value: search } })
  await press(site)
}

/** Holds the requests to an endpoint until the test answers them. */
function hold(endpoint: typeof get | typeof post, path: `/${string}`) {
  // One resolver per request, in order of arrival: `answers[0]` replies to the first request,
  // `answers[1]` to the second.
  const answers: ((reply: Reply) => void)[] = []
  server.use(endpoint(path, () => new Promise<Reply>(resolve => answers.push(resolve))))
  return answers
}

test('the account on the screen gets the amount on the screen, once', async () => {
  await open()
  expect(field('User ID').value).toBe('5520917')
  await press(/2,000/)
  // Presets are in minor units: 200000 is stored and the field shows 2000.
  expect(field('Amount').value).toBe('2000')
  type('Amount', '1500.50')
  const pay = await screen.findByRole('button', { name: 'Pay' })
  // Both presses come before the order has been answered, so the second one has to be ignored
  // while the first is in progress.
  fireEvent.click(pay)
  fireEvent.click(pay)
  await waitFor(() => expect(host.showing).toBeTruthy())
  // The checkout has been asked for; on a slow phone it does not cover the page yet.
  fireEvent.click(pay)
  await host.answer('paid')
  // Compares the complete list, so a second order from any of the three presses would fail here.
  // The typed 1500.50 arrives as 150050 minor units.
  expect(requests(ORDER)).toEqual([
    {
      billerId: 'BT01',
      billerName: 'Palmwin Sports',
      paymentItemId: 'BT01-1',
      customerId: '5520917',
      businessAmount: 150_050,
      verifyPhone: true,
      isBlackBox: true,
      useSignV2: true,
      blackBox: expect.anything(),
    },
  ])
  expect(host.commandsSent('new_cashier/open')).toMatchObject([
    { orderNo: 'BET2406180100', orderAmount: 150_050, transType: '34', calculationExtInfo: 'bet' },
  ])
})

test('another site starts without the account of the one before, and late answers change nothing', async () => {
  await open()
  type('User ID', '777111')
  // Held only after the page has opened, so the first site already has its account and `accounts`
  // collects just the requests of the sites chosen from here on.
  const accounts = hold(get, USER_ID)
  await choose('eko', 'Eko Odds')
  // The typed 777111 belongs to the site before. It has to go at once, while the request for the
  // new account is still unanswered.
  await waitFor(() => expect(field('User ID').value).toBe(''))
  expect(screen.getByRole('tab', { name: 'Games' }).getAttribute('aria-selected')).toBe('true')

  await choose('lagoon', 'Lagoon League')
  await waitFor(() => expect(accounts).toHaveLength(2))
  // This answer belongs to Eko Odds, but Lagoon League is the current site by now, so it must be
  // dropped.
  accounts[0]?.(ok('account-at-eko'))
  // Typing and erasing leaves the field empty but edited. The answer for the current site must not
  // fill it after that.
  type('User ID', '9')
  type('User ID', '')
  accounts[1]?.(ok('account-at-lagoon'))
  // Proves an absence: the query has 200 ms to find either late account, and the test passes
  // because it gives up.
  await expect(screen.findByDisplayValue(/account/, {}, { timeout: 200 })).rejects.toThrow()

  server.resetHandlers()
  await press('Lagoon League')
  // A history card's name is the site's short name followed directly by the account, which tells
  // it apart from other buttons of the same site.
  await press(/^Palmwin5520917/)
  await waitFor(() => expect(field('User ID').value).toBe('5520917'))
})

test('a chosen site is paid by its own item, even if the items of the one before come at the same moment', async () => {
  // With two items announced and no list in the reply, the page asks for the first site's items.
  // That request is `items[0]`, and the one for Eko Odds is `items[1]`.
  server.use(
    get('/api/betting-product/worldCup/getWorldCupHome', () =>
      ok({
        bettingHome: {
          defaultBiller: { billerId: 'BT01', billerName: 'Palmwin Sports' },
          defaultItem: { paymentItemId: 'BT01-1' },
          itemCount: 2,
        },
      }),
    ),
  )
  const items = hold(post, '/api/betting-product/biller/v2/itemsList')
  await open()
  await choose('eko', 'Eko Odds')
  await waitFor(() => expect(items).toHaveLength(2))
  // Nothing renders between the two.
  await act(async () => {
    // The newer request is answered first and the older one after it, inside a single `act`. A
    // check that relies on a render having happened in between would let the older list win.
    items[1]?.(ok([{ paymentItemId: 'BT02-S' }]))
    await wait(50)
    items[0]?.(ok([{ paymentItemId: 'BT01-1' }, { paymentItemId: 'BT01-2' }]))
    await wait(50)
  })
  await screen.findByDisplayValue('chidinma_o')
  // Tabs appear for more than one item. Eko Odds has one, so any tab here would come from the two
  // items of Palmwin Sports.
  expect(screen.queryByRole('tab')).toBeNull()
  type('Amount', '700')
  await press('Pay')
  await host.answer('paid')
  expect(requests(ORDER)).toMatchObject([{ billerId: 'BT02', paymentItemId: 'BT02-S' }])
})

test('a site whose items do not come is not taken over', async () => {
  server.use(post('/api/betting-product/biller/v2/itemsList', () => fail('BET_1', 'Busy')))
  await open()
  await choose('eko', 'Eko Odds')
  await expect.poll(() => host.toasts).toEqual(['Busy'])
  // `getByText` throws if the text is missing, so this line is itself the assertion that the
  // former site is still selected.
  screen.getByText('Palmwin Sports')
  expect(field('User ID').value).toBe('5520917')
})

test('who goes back while another site loads pays the one that is shown', async () => {
  await open()
  // Set after the page has opened, so the one request that is held is the one for Eko Odds.
  const items = hold(post, '/api/betting-product/biller/v2/itemsList')
  await choose('eko', 'Eko Odds')
  await waitFor(() => expect(items).toHaveLength(1))
  // Back is taken by the loading layer and gives up the choice; the page itself stays open.
  await host.back()
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  // The abandoned choice is answered after all. The order below must still name BT01.
  items[0]?.(ok([{ paymentItemId: 'BT02-S' }]))
  // Anchored at both ends, so that an amount such as ₦1,500 would not match as well.
  await press(/^₦ ?500$/)
  await press('Pay')
  await waitFor(() => expect(host.showing?.kind).toBe('checkout'))
  expect(requests(ORDER)).toMatchObject([{ billerId: 'BT01', customerId: '5520917' }])
})

test('an account that the site does not know, or that seems to be a stranger’s, is asked about', async () => {
  await open()
  await press(/^₦ ?500$/)
  type('User ID', '88000')
  await press('Pay')
  await screen.findByText('User ID is invalid')
  // Editing the account removes its error without waiting for another payment.
  type('User ID', '88007')
  expect(screen.queryByText('User ID is invalid')).toBeNull()
  await press('Pay')
  // Declining the question makes no further order. The next press of Pay starts over and is asked
  // again.
  await host.answer('Change')
  await press('Pay')
  await host.answer('Continue')
  await host.answer('paid')
  // Skips the order for 88000. Three are left for 88007: the one answered with Change, the one
  // answered with Continue, and the repetition that Continue causes.
  const [, ...asked] = requests(ORDER)
  const order = { ...asked[0], blackBox: expect.anything() }
  // The repeated order differs from the two before it in `verifyPhone` alone. `blackBox` may vary
  // between requests, so it is matched loosely.
  expect(asked).toEqual([order, order, { ...order, verifyPhone: false }])
})

// 1234.56 is 123456 minor units; without the remainder of 3456 that is 120000, shown as 1200.
// 99.99 is 9999, less than one hundred naira, so nothing would be left after rounding down: the
// text stays and no second order is expected.
test.each([
  ['1234.56', '1200', 120_000],
  ['99.99', '99.99', undefined],
])('₦%s at a site that takes whole hundreds becomes ₦%s', async (typed, shown, ordered) => {
  // Amounts are in minor units, so `100_00` stands for ₦100, and any remainder is refused with the
  // code that leads to the question about rounding.
  server.use(
    post<{ businessAmount: number }>(ORDER, ({ body: { businessAmount = 0 } }) =>
      businessAmount % 100_00 ? fail('A000009', 'Whole hundreds') : ok({ orderNo: 'BET1' }),
    ),
    get('/api/betting-product/worldCup/getWorldCupHome', () =>
      ok({
        bettingHome: {
          defaultBiller: { billerId: 'X', billerName: 'Palmwin Sports' },
          defaultItem: { paymentItemId: 'X1' },
          customerId: '5520917',
        },
      }),
    ),
  )
  await open()
  type('Amount', typed)
  await press('Pay')
  await host.answer('Continue')
  await waitFor(() => expect(field('Amount').value).toBe(shown))
  if (ordered) await host.answer('paid')
  else await screen.findByText('Please enter a valid amount')
  // Index 1 is the order after the refused one. For 99.99 both sides are undefined, which shows
  // that no such order was made.
  expect(requests(ORDER)[1]).toEqual(ordered && expect.objectContaining({ businessAmount: ordered }))
})

test('who had to sign in again can pay then', async () => {
  await openPage('BettingDeposit', {}, { platform: 'ios' })
  await press(/^₦ ?500$/)
  server.use(post(ORDER, () => fail('CFRONT_000002', 'Signed out')))
  await press('Pay')
  await host.answer()
  // Brings back the normal order endpoint, so the next press can succeed. The form still holds its
  // amount and is not filled in again.
  server.resetHandlers()
  expect(screen.queryByText('Signed out')).toBeNull()
  await press('Pay')
  await host.answer('paid')
})

test('who leaves while the order is made sees no checkout', async () => {
  await open()
  await press(/^₦ ?500$/)
  const orders = hold(post, ORDER)
  await press('Pay')
  // Leaving before the request has gone out would test something else, so the test waits until the
  // order is really pending.
  await waitFor(() => expect(orders).toHaveLength(1))
  await press('Back')
  expect(host.showsLayer).toBe(false)
  orders[0]?.(ok({ orderNo: 'BET1' }))
  // Passes when no checkout command shows up within 200 ms after the late order number.
  await expect(
    waitFor(() => expect(host.commandsSent('new_cashier/open')).toHaveLength(1), { timeout: 200 }),
  ).rejects.toThrow()
})

test('a claimed coupon can be used, and the form stays as it was filled in', async () => {
  await open()
  await choose('eko', 'Eko Odds')
  await waitFor(() => expect(field('User ID').value).toBe('chidinma_o'))
  type('User ID', 'ada99')
  type('Amount', '700')
  const claim = await screen.findByRole('button', { name: 'Claim' })
  // Two presses in a row must lead to one claim; the list of requests at the end has exactly one
  // entry.
  fireEvent.click(claim)
  fireEvent.click(claim)
  await waitFor(() => expect(screen.queryByText('Betting Sites')).toBeNull())
  await press('Use')
  // Use does no more than move the focus to the amount. Neither the site nor the typed values may
  // change.
  expect(document.activeElement).toBe(field('Amount'))
  expect([field('User ID').value, field('Amount').value]).toEqual(['ada99', '700'])
  screen.getByText('Eko Odds')
  expect(requests('/api/online-agent-product/bettingHomeBenefits/claimCoupon')).toMatchObject([
    { claimId: 'WC-DEPOSIT-300', memberId: '256621090418' },
  ])
})

test('without a home the user can still choose a site, and is told what is missing', async () => {
  // The reply has match data but no `bettingHome`, so no site is preselected. One team's name is
  // not enough for the match card either, as the check for Nigeria shows.
  server.use(get('/api/betting-product/worldCup/getWorldCupHome', () => ok({ matchInfo: { homeName: 'Nigeria' } })))
  await openPage('BettingDeposit')
  type('Amount', '700')
  // One press reports both missing fields together, not one after the other.
  await press('Pay')
  await screen.findByText('Please select a betting site')
  screen.getByText('Please enter your User ID')
  expect(screen.queryByText('Nigeria')).toBeNull()
  await press('Select Biller')
  await press(/^Palmwin5520917/)
  await screen.findByDisplayValue('5520917')
  await press('Pay')
  await host.answer('paid')
})

test('a site whose name is null is found by its short one', async () => {
  const allBillers = [{ billerId: '9', billerName: null, shortName: 'Zuma Bet' }]
  server.use(get('/api/betting-product/home/v4/billerList', () => ok({ allBillers })))
  await open()
  await press(/Palmwin Sports/)
  fireEvent.change(await screen.findByPlaceholderText('Search betting sites'), { target: { value: 'zuma' } })
  await screen.findByText('Zuma Bet')
})

// `listsIn` accepts a bare array, or a record in which the full list may have another key, here
// `list`. A record without any list makes it throw, and the user sees the failure text.
test.each([
  ['a list', [{ billerId: '9', billerName: 'Zuma Bet' }], 'Zuma Bet'],
  ['a record', { historyBillers: [], list: [{ billerId: '9', billerName: 'Zuma Bet' }] }, 'Zuma Bet'],
  ['nothing', {}, 'Failed to load betting sites'],
])('the sites come as %s', async (_, data, shown) => {
  server.use(get('/api/betting-product/home/v4/billerList', () => ok(data)))
  await open()
  await press(/Palmwin Sports/)
  await screen.findByText(shown)
})

// The last column is the number of item requests expected before Pay is pressed. They are all
// answered with an empty list, so the form still has no item at that point.
test.each([
  ['the first site comes without an item', {}, 1],
  ['its item has no id', { defaultItem: { maxAmount: 500_00 } }, 1],
  ['a chosen site has none yet', { defaultBiller: undefined }, 2],
])('where %s, the order waits for the first one of the site', async (_, home, asked) => {
  const ITEMS = '/api/betting-product/biller/v2/itemsList'
  const defaultBiller = { billerId: 'BT01', billerName: 'Palmwin Sports' }
  server.use(
    get('/api/betting-product/worldCup/getWorldCupHome', () =>
      ok({ bettingHome: { defaultBiller, customerId: '5520917', ...home } }),
    ),
    post(ITEMS, () => ok([])),
  )
  await openPage('BettingDeposit')
  // Tests for the key, not its value: the third case sets `defaultBiller` to undefined, which also
  // overwrites the site in the reply above.
  if ('defaultBiller' in home) {
    await press('Select Biller')
    await press(/^Palmwin5520917/)
  }
  await expect.poll(() => requests(ITEMS)).toHaveLength(asked)
  const list = [{ paymentItemId: 'S', paymentItemName: 'Sports' }, { paymentItemId: 'G' }]
  // From here on the items do come, this time wrapped in a record instead of a bare array.
  server.use(post(ITEMS, () => ok({ list })))
  type('Amount', '700')
  await press('Pay')
  // The first press finds the items but creates no order. It leaves the first item selected, and
  // the second press pays with it, so a single order is recorded.
  await screen.findByText('Create order failed')
  await screen.findByRole('tab', { name: 'Sports', selected: true })
  await press('Pay')
  await host.answer('paid')
  expect(requests(ORDER)).toMatchObject([{ paymentItemId: 'S' }])
})

test('for a first site with one item nothing is asked by the site alone', async () => {
  server.use(
    get('/api/betting-product/worldCup/getWorldCupHome', () =>
      ok({ bettingHome: { defaultBiller: { billerId: 'BT01', billerName: 'Palmwin Sports' }, itemCount: 1 } }),
    ),
  )
  await open()
  expect(requests('/api/betting-product/home/v4/getBettingInfo')).toEqual([])
})
