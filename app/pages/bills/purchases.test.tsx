/*
 * Takes the bill pages through whole purchases against a simulated host and backend, and checks
 * what the user sees, what is requested and what the host is asked to do. A test opens a page,
 * presses texts, and then plays the host's side through `host`, for instance a paid checkout or
 * the back key. Replies are replaced with `server.use` and the connection with `network.mode`.
 * Their place in a test matters: set before the page opens they meet its first load, set later
 * only the requests that follow.
 */
import Clipboard from '@react-native-clipboard/clipboard'
import { fireEvent, screen } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { expect, test, vi } from 'vitest'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import {
  enterContainer,
  host,
  later,
  network,
  openPage,
  paste,
  renderInKit,
  requests,
  server,
} from '../../../simulator/testing'
import { servePage } from '../../../simulator/webPages'
import { GiftCardAmountInput } from './giftCard/components/GiftCardAmountInput'

/**
 * Waits for the text and clicks the first element that has it, since a text may stand in several
 * places at once. It does not wait for the effect of the click, so the caller has to look for
 * that.
 */
const tap = async (text: string) => fireEvent.click((await screen.findAllByText(text))[0] as HTMLElement)
/**
 * `example` picks a prepared case of the simulator, such as 'mustBuyFirst', while `params` go to
 * the page itself, such as the `url` of the booking page.
 */
const open = (page: string, example = 'default', params = {}) => openPage(page, params, { example })

test('a discounted gift card is ordered once, at its full price', async () => {
  await open('GiftCardHome')
  await tap('5% off')
  // Run between the two presses, so that the second one does not depend on the time that
  // `app/utils` remembers of the first.
  resetLastTime()
  await tap('5% off')
  await host.answer('paid')
  // The whole list is compared, so a second order would fail the test as well as a wrong field.
  // The amount is in hundredths of a naira: 3_950_625 is ₦39,506.25, before the 5% are taken off.
  expect(requests('/api/live-product/gateway/giftcard/order/create')).toEqual([
    { billerId: 'GC0', itemId: 'US25', itemName: '25', orderAmount: 3_950_625, volume: 25 },
  ])
})

// A `maxAmount` of 0 means that there is no upper limit, not that nothing may be bought: the
// message then names the least alone. The 5 typed below is under the least of 10 in both rows.
test.each([
  [500, 'The amount is between $10 and $500'],
  [0, 'The amount is at least $10'],
])('a gift card of too little, where the most is %i', (maxAmount, message) => {
  const customItem = { minAmount: 10, maxAmount, unitPrice: 150_000, currencySymbol: '$' }
  renderInKit(<GiftCardAmountInput selectCountry={{ customItem }} onPay={() => {}} />)
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '5' } })
  expect(screen.getByText(message)).toBeTruthy()
})

test('the account of a paid deposit joins the history of sites', async () => {
  await open('BettingDeposit')
  await tap('Palmwin Sports')
  await tap('Savanna')
  fireEvent.change(await screen.findByPlaceholderText('Your Savanna User ID'), { target: { value: 'abc123' } })
  await tap('₦60 back')
  await tap('Pay')
  await host.answer('paid')
  // The host shows something again after the payment. The test waits for it, because only then is
  // there something to leave.
  await expect.poll(() => host.showing).toBeTruthy()
  await host.leave()
  await tap('Savanna Picks International')
  // A text query does not match the value of an input, so this finds an entry that the page has
  // drawn, not the ID typed above.
  await screen.findByText('abc123')
})

test("a gift card's result leads to its transaction", async () => {
  await open('GiftCardHome')
  await tap('5% off')
  await host.answer('paid')
  // The host is answered twice: first the checkout with 'paid', then the result that follows it,
  // whose button leads on to the transaction.
  await host.answer('View Details')
  await enterContainer()
  // The full price of ₦39,506.25 less 5% is 37,530.9375, which is shown rounded to two places,
  // with a minus for money spent.
  await screen.findByText('-₦37,530.94')
})

test('two claimed coupons give way to the summary', async () => {
  await open('GiftCardHome')
  // The buttons are looked up once and then clicked without a pause, so the second claim starts
  // before the first is answered. The page has to keep both results.
  for (const claim of await screen.findAllByLabelText('Claim coupon')) fireEvent.click(claim)
  await screen.findByLabelText('View coupons')
  expect(screen.queryByLabelText('Claim coupon')).toBeNull()
})

test('a coupon whose claim got no reply is read again', async () => {
  await open('GiftCardHome')
  const claim = (await screen.findAllByLabelText('Claim coupon'))[0] as HTMLElement
  // Set only after the coupons are drawn, as their own load needs a reply. From here on the claim
  // stays unanswered, and the page cannot know whether it was accepted.
  network.mode = 'lost'
  fireEvent.click(claim)
  await expect.poll(() => host.toasts).toHaveLength(1)
  network.mode = 'normal'
  // The first read belongs to the opening of the page, the second one to the claim of unknown
  // outcome.
  await expect.poll(() => requests('/api/scene-activity-product/bill/pullNew/insidePullNewList')).toHaveLength(2)
})

test('a confirmed number is ordered again without the check, and the stock falls', async () => {
  await open('DataBundleFlashSale')
  await tap('Palmnet 2.5GB Weekly')
  fireEvent.change(await screen.findByPlaceholderText('Enter Mobile Number'), { target: { value: '08031112222' } })
  await tap('Buy Now')
  await screen.findByText('Confirm Mobile Number')
  await tap('Confirm')
  await host.answer('paid')
  await host.leave()
  // The 11 here is the remaining stock; the 11 in the order below is the id of the offer. They are
  // equal by chance.
  await screen.findByText('11 left')
  // The typed 08031112222 travels with 0234 in front and keeps its own 0. A list given to
  // `toMatchObject` has to match in length too, so exactly two orders were made: one with the
  // check, and one without it after the user confirmed.
  expect(requests('/api/airtime/data/discountPackage/createBizOrder')).toMatchObject([
    { verifyNetwork: true, customerId: '023408031112222', discountPackageId: 11 },
    { verifyNetwork: false },
  ])
})

test('a member whose network is not known can buy an offer', async () => {
  // The lookup succeeds but names no network. That must not keep the form from opening; it opens
  // with an empty number.
  server.use(get('/api/cfront/quickteller/resolve/network/query', () => ok(null)))
  await open('DataBundleFlashSale')
  await tap('Palmnet 2.5GB Weekly')
  expect(await screen.findByPlaceholderText('Enter Mobile Number')).toHaveProperty('value', '')
})

test('the offer that was pressed last is the one that is bought, however late the first one answers', async () => {
  // `reply` is held back until `answer` is called, so the test decides which of the two offers is
  // answered first.
  const { answer, reply } = later(ok('Palmnet'))
  server.use(get('/api/cfront/quickteller/resolve/network/query', reply))
  await open('DataBundleFlashSale')
  await tap('Palmnet 2.5GB Weekly')
  await expect.poll(() => reply).toHaveBeenCalledOnce()
  await host.back()
  // Brings back the usual reply for the second offer, while the request of the first one is still
  // waiting for `answer`.
  server.resetHandlers()
  await tap('Wavecord 1GB Daily')
  answer()
  await screen.findByPlaceholderText('Enter Mobile Number')
  // The chosen offer is named in the list and in its form, the other one in the list alone. If the
  // late answer won, the two counts would be swapped.
  expect(screen.getAllByText('Wavecord 1GB Daily')).toHaveLength(2)
  expect(screen.getAllByText('Palmnet 2.5GB Weekly')).toHaveLength(1)
})

test('a booking that is posted twice makes one order', async () => {
  await open('TripBookingWebView')
  await tap('Book and pay')
  // Posted again before the checkout is answered. The list of orders below has one entry, so the
  // second post must not create another.
  await tap('Book and pay')
  await host.answer('paid')
  expect(requests('/api/airtime/tripCom/createBizOrder')).toMatchObject([{ tripComExtraInfo: 'booking-4471' }])
})

test('a booking page that does not load can be asked for again', async () => {
  // The connection has to be down before the first load, and `open` cannot pass that on, so the
  // page is opened directly.
  await openPage('TripBookingWebView', {}, { example: 'default', backend: 'offline' })
  await screen.findByText('Loading Failed')
  // `getBy` throws if nothing matches, so this line is a check in itself: a page that failed to
  // load still has a way back.
  screen.getByLabelText('Back')
  network.mode = 'normal'
  await tap('Retry')
  await screen.findByText('Lagos to Abuja')
  expect(screen.queryByText('Loading Failed')).toBeNull()
})

test("Android's back key goes back in the booking page before it leaves it", async () => {
  // A menu with a link gives the web view two pages of history, so the first press of the back key
  // has somewhere to go inside it.
  servePage(/trips\.example\/menu/, () => '<a href="https://www.trips.example/flights">Flights</a>')
  await open('TripBookingWebView', 'default', { url: 'https://www.trips.example/menu' })
  await tap('Flights')
  await screen.findByText('Lagos to Abuja')
  await host.back()
  await screen.findByText('Flights')
  // The first press only changed the web page. The second one finds no earlier web page and closes
  // the booking.
  expect(host.showsLayer).toBe(true)
  await host.back()
  expect(host.showsLayer).toBe(false)
})

test.each([
  ['PayCodeHome', 'Enter Amount'],
  ['BettingDeposit', 'Amount'],
  ['GiftCardHome', 'Amount'],
])('%s does not offer an amount again that may have been paid', async (page, label) => {
  await open(page)
  fireEvent.change(await screen.findByLabelText(label), { target: { value: '500' } })
  await tap('Pay')
  // The checkout is left without an answer, so the page cannot tell whether the money went. It
  // empties the amount, and a second payment needs a new entry.
  await host.leave()
  await expect.poll(() => screen.getByLabelText(label)).toHaveProperty('value', '')
})

test('a changed pay code loses its receiver, and travels as one value', async () => {
  await open('PayCodeHome')
  await screen.findByText('Mama Nkechi Kitchen')
  // `&`, `=` and `#` have a meaning in a query string. Put in unescaped, they would split the code
  // or cut it off, and the backend would look for 482916.
  fireEvent.change(screen.getByPlaceholderText('Enter Pay Code'), { target: { value: '482916&a=#' } })
  // Checked without waiting: the old name has to go with the change itself, or the new code would
  // stand beside somebody else's name.
  expect(screen.queryByText('Mama Nkechi Kitchen')).toBeNull()
  await tap('Next')
  await screen.findByText(/could not find the receiver/)
  expect(requests('/api/scene-offline-product/payCode/queryReceiveDetail').at(-1)).toEqual({ payCode: '482916&a=#' })
})

test('a receiver whose name is not known can be paid, and is shown by the code', async () => {
  // The receiver has an id but no name, and the order below comes without a `transType`. The page
  // has to get through with both gaps.
  server.use(get('/api/scene-offline-product/payCode/queryReceiveDetail', () => ok({ memberId: 'M1' })))
  server.use(post('/api/scene-offline-product/payCode/createPayCodeOrder', () => ok({ orderNo: 'PC1' })))
  await open('PayCodeHome')
  await screen.findByText('Pay Code 482916')
  fireEvent.change(screen.getByPlaceholderText('Enter Amount'), { target: { value: '50' } })
  await tap('Pay')
  await host.answer('paid')
  const [checkout] = host.commandsSent('new_cashier/open') as { jsonExtras: string }[]
  // The typed 50 is ₦50.00, so 5000 in hundredths. The missing `transType` reaches the checkout as
  // an empty string.
  expect(checkout).toMatchObject({ orderNo: 'PC1', orderAmount: 5000, transType: '' })
  // The extras travel as a JSON text. Without a name, the code is the single entry in them.
  expect(JSON.parse(checkout?.jsonExtras ?? '')).toMatchObject([{ key: 'Pay Code', value: '482916' }])
})

test('the receiver stays as they are while their order is on its way', async () => {
  const { answer, reply } = later(ok({ orderNo: 'PC1', transType: 'pc' }))
  server.use(post('/api/scene-offline-product/payCode/createPayCodeOrder', reply))
  await open('PayCodeHome')
  fireEvent.change(await screen.findByPlaceholderText('Enter Amount'), { target: { value: '50' } })
  await tap('Pay')
  await expect.poll(() => reply).toHaveBeenCalledOnce()
  // The order has already been sent, so the back key must not drop the page: the loader stays, and
  // the late answer still leads to the checkout.
  await host.back()
  expect(screen.getByRole('progressbar')).toBeTruthy()
  answer()
  await host.answer('paid')
})

test('a failed copy is no success', async () => {
  // Throws for one call; a later copy uses the real function again.
  vi.spyOn(Clipboard, 'setString').mockImplementationOnce(() => {
    throw new Error('Denied')
  })
  await open('BucketDataOrderDetail')
  await tap('CM261000')
  await expect.poll(() => host.toasts).toEqual(['failed copied to clipboard, please try again'])
  expect(screen.queryByText('Copy successful')).toBeNull()
})

test('a history never takes a state for a success that is none, or that it does not know', async () => {
  // The states come as strings and as numbers, and the last row has none. Three of the five rows
  // get a name, the other two show '--', so a doubtful state is never presented as paid.
  const list = ['2', 3, '6', 11, undefined].map((orderStatus, place) => ({ orderNo: `BH${place}`, orderStatus }))
  server.use(post('/api/cfront/quickteller/queryAllList', () => ok({ list, total: '5' })))
  await open('BillHistory')
  for (const text of ['Failed', 'Processing', 'Refund']) await screen.findByText(text)
  expect(screen.getAllByText('--')).toHaveLength(2)
  expect(screen.queryByText(/Successful|Buy Again/)).toBeNull()
})

test('a bought gift card opens, whatever code its row has for the category', async () => {
  const list = [{ orderNo: 'GC1', categoryId: '21', billerName: 'Cine Nest' }]
  server.use(post('/api/live-product/gateway/giftcard/order/page', () => ok({ list })))
  await open('BillHistory', 'giftCards')
  await tap('Cine Nest')
  await expect.poll(() => host.pages.at(-1)?.params).toMatchObject({ orderNo: 'GC1' })
})

test('a history of commissions ends with the page that says so', async () => {
  const records = [{ orderNo: 'CM1', orderTitle: 'Commission', gmtCreated: 1_700_000_000_000 }]
  const PAGE = '/api/scene-share-product/data-share/sharer/commission/page'
  // One record of a total of one, on page 1: the list is complete. Asking for page 2 would show up
  // as a second request below.
  server.use(get(PAGE, () => ok({ records, total: 1, current: 1 })))
  await open('BucketDataHistory')
  await screen.findByText('-End-')
  expect(requests(PAGE)).toHaveLength(1)
})

test('the lists of the flash sale may stand in records, whatever their names', async () => {
  const offer = { billerName: 'Wavecord', itemName: '1GB Daily', discountPackageId: 1 }
  const sale = '/api/airtime/discountPackage/zone'
  // Each reply keeps its list under another key: `batchList` with an inner `list`, then `list`,
  // then `records`. The stock finds its offer by `discountPackageId` 1, which gives '7 left', and
  // the title joins the biller's name and the item's.
  server.use(
    get(sale, () => ok({ batchList: [{ startTime: 1, list: [offer] }] })),
    get(`${sale}/stock`, () => ok({ list: [{ discountPackageId: 1, remainingStock: 7 }] })),
    get(`${sale}/bundle`, () => ok({ records: [{ itemId: 'B1', validity: '30 Days' }] })),
  )
  await open('DataBundleFlashSale')
  for (const text of ['Wavecord 1GB Daily', '7 left', '30 Days']) await screen.findByText(text)
})

test('the volume of a bundle shows as it came', async () => {
  // The volume is a string with a closing zero. Passing it through a number would turn '1.50' into
  // 1.5.
  const bundle = { itemId: 'B1', volume: '1.50', volumeUnit: 'GB', price: 100_000 }
  server.use(get('/api/airtime/discountPackage/zone/bundle', () => ok([bundle])))
  await open('DataBundleFlashSale')
  await screen.findByText(/^1\.50/)
})

test('the catalogue of gift cards can be reached although the home has failed', async () => {
  server.use(get('/api/live-product/giftcard/homepage/v2', () => fail('1', 'No home')))
  await open('GiftCardHome')
  await screen.findByText('Loading Failed')
  // The catalogue is offered beside the error, and a card picked in it brings its amounts although
  // the home's own data never arrived.
  await tap('More')
  await tap('Dash Nest')
  await screen.findByText('Select Amount')
})

test('"Buy Again" hands its biller to the home that is open', async () => {
  await open('GiftCardHome')
  await screen.findByText('5% off')
  fireEvent.click(screen.getByLabelText('History'))
  await tap('Buy Again')
  await expect
    .poll(() => requests('/api/live-product/giftcard/biller/detail/v2').at(-1))
    .toMatchObject({ billerId: 'GC4' })
  // One read of the home in all: the biller went to the page that was already open, which neither
  // loaded anew nor was opened a second time.
  expect(requests('/api/live-product/giftcard/homepage/v2')).toHaveLength(1)
})

// The search is given only a part of the name, in lower case, and still has to find 'Wander
// World'.
test.each([
  ['the list', undefined, 'Dash Nest', 'GC6'],
  ['the search', 'wander wo', 'Wander World', 'GC347'],
])('a gift card that is picked in %s is selected on the home', async (_, query, name, billerId) => {
  await open('GiftCardHome')
  await tap('More')
  await screen.findByText('Hot')
  if (query) {
    await tap('Search')
    fireEvent.change(await screen.findByPlaceholderText('Search'), { target: { value: query } })
  }
  // The list stays mounted below the search.
  fireEvent.click((await screen.findAllByText(name)).at(-1) as HTMLElement)
  await expect.poll(() => requests('/api/live-product/giftcard/biller/detail/v2').at(-1)).toMatchObject({ billerId })
  expect(requests('/api/live-product/giftcard/homepage/v2')).toHaveLength(1)
})

test('data offers are shared once, through the host', async () => {
  await open('BucketDataHome')
  const button = await screen.findByText('Share & Earn')
  fireEvent.click(button)
  // Follows without a pause, before the first press can have had an answer. The host must still
  // get a single share command.
  fireEvent.click(button)
  await expect
    .poll(() => host.commandsSent('shareCommon/share'))
    .toMatchObject([{ businessType: 56, title: 'Share data, Get commission', showCopyLink: true, ignoreContact: true }])
})

test('who has to buy data before sharing is led to the bundles', async () => {
  await open('BucketDataHome', 'mustBuyFirst')
  await tap('Share & Earn')
  await tap('Top up Now')
  await expect.poll(() => host.pages.at(-1)?.path).toContain('quick_teller/buy_bundle_ng')
  // Looked at once the page of bundles has been asked for, so a share sent on the way there would
  // be seen.
  expect(host.commandsSent('shareCommon/share')).toEqual([])
})

test('a pay code that was withdrawn meanwhile is not offered again', async () => {
  await open('PayCodeHome')
  fireEvent.change(await screen.findByLabelText('Enter Amount'), { target: { value: '500' } })
  // Replaced only after the receiver was shown. The order is then refused, and the read that
  // follows finds nobody, which is how a withdrawn code looks to the page.
  server.use(post('/api/scene-offline-product/payCode/createPayCodeOrder', () => fail('1', 'Withdrawn')))
  server.use(get('/api/scene-offline-product/payCode/queryReceiveDetail', () => ok({})))
  await tap('Pay')
  await screen.findByText(/We could not find the receiver/)
  // The refusal is the one toast; that the receiver is gone is said on the page.
  expect(host.toasts).toEqual(['Withdrawn'])
})

/** What a field shows after each paste. A refused text leaves the previous one. */
const PASTES: Record<string, [label: string, pasted: string, shown: string][]> = {
  AirtimeQuickRecharge: [
    ['Enter Mobile Number', '+234 (0) 812-330-9956', '081 2330 9956'],
    ['Enter Mobile Number', '0812 330 9956, 0803 164 7725', '081 2330 9956'],
  ],
  BettingDeposit: [
    ['User ID', ' 552 0917 ', '5520917'],
    ['Amount', '₦2,500.00 ', '2500.00'],
  ],
  GiftCardHome: [['Amount', '1 500 ', '1,500']],
  PayCodeHome: [
    ['Enter Amount', ' ₦2 500.50', '2,500.50'],
    ['Enter Pay Code', ' 48 20 91 ', '482091'],
  ],
}

// The pastes of a page run in order and share its fields, so the order of a table counts: two
// numbers in one text are refused, and the field must still show the 081 2330 9956 of the paste
// before. Symbols and spaces are dropped, so ' ₦2 500.50' becomes '2,500.50'.
test.each(Object.entries(PASTES))('%s takes what is pasted whole, or not at all', async (page, pastes) => {
  await open(page)
  for (const [label, pasted, shown] of pastes) {
    const field = (await screen.findByLabelText(label)) as HTMLInputElement
    paste(field, pasted)
    await expect.poll(() => field.value).toBe(shown)
  }
})
