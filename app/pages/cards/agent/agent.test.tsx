import { fireEvent, screen } from '@testing-library/react'
import type { Navigation } from 'app/bridge'
import { resetLastTime, wait } from 'app/utils'
import { Modal } from 'design-kit'
import { afterEach, expect, test, vi } from 'vitest'
import { agent, retrievalOf } from '../../../../simulator/backend/cardAgent/agent'
import { courier } from '../../../../simulator/backend/cardAgent/restock'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, network, openPage, paste, requests, server } from '../../../../simulator/testing'
import { preCardInspection, preIssuanceInspection } from './inspections'
import { addressRule } from './restock/model'
import { groupByAttributeFirstLetter } from './sale/model'

const API = '/api/scene-offline-product/kovalo'
const SEND = '/api/c-bff-product/startAppBasic/sendSmsV2'

const sees = (text: string | RegExp) => screen.findAllByText(text)
const last = async (text: string | RegExp) => (await sees(text)).at(-1) as HTMLElement
const isOff = async (text: string) => !!(await last(text)).closest('button')?.disabled
const type = async (placeholder: string | RegExp, value: string) =>
  paste(await screen.findByPlaceholderText(placeholder), value)

async function press(text: string | RegExp, times = 1) {
  const target = await last(text)
  resetLastTime()
  for (let time = 0; time < times; time++) fireEvent.click(target)
}

/** The request arrives, but its reply is lost. */
async function pressWithoutReply(text: string) {
  network.mode = 'lost'
  await press(text)
  await sees(/check your network/)
  network.mode = 'normal'
}

async function verify(phone: string) {
  await type('Customer mobile number', phone)
  await press('Get Code')
  await sees(/through SMS/)
  await type('Customer verification code', ' 12 34 ')
  await press('Next')
}

afterEach(() => void vi.restoreAllMocks())

const order = { agentApplyDTO: {} }
const stock = (stockNum: number) => ({ agentCardStat: { stockNum } })

test.each([
  [preCardInspection, { ...order }, 'Unable to Restock'],
  [preCardInspection, { grade: 2, ...stock(5), agentMaxStockNum: 5, ...order }, 'Sufficient Card Stock'],
  [preCardInspection, { grade: 1, agentMaxStockNum: 10, ...order }, 'Restock Failed '],
  [preCardInspection, { grade: 2, ...stock(5), agentMaxStockNum: 6 }, 'RestockCardsPage'],
  [preIssuanceInspection, { ...stock(1), ...order }, 'CustomerVerifyPage'],
  [preIssuanceInspection, { ...order }, 'Restock Failed '],
  [preIssuanceInspection, {}, 'Unable to Restock'],
  [preIssuanceInspection, { grade: 3 }, 'RestockCardsPage'],
])('check %# leads to the right place', async (check, homeInfo, outcome) => {
  const seen: unknown[] = []
  for (const kind of ['alert', 'confirm'] as const) {
    vi.spyOn(Modal, kind).mockImplementation(({ title }: { title?: unknown }) => ({
      key: seen.push(title),
      close() {},
    }))
  }
  check({
    homeInfo,
    navigation: { navigate: (name: string) => seen.push(name), isFocused: () => true } as unknown as Navigation,
  })
  await expect.poll(() => seen).toEqual([outcome])
})

test.each([
  ['14 Allen Avenue', undefined],
  ['4 Allen Avenue', 'Please enter at least 15 characters.'],
  ['see my shop at shop.com', 'Invalid address'],
  ['aaaaaaaaaaaaaaa', 'Invalid address'],
  ['12,345.678,901,234', 'Invalid address'],
])('the street "%s"', (text, message) => expect(addressRule(text)).toBe(message))

test('enterprises are grouped: digits, no name, letters', () => {
  const groups = groupByAttributeFirstLetter(
    ['beta', undefined, 'Bar', '3 Rivers', '#1'].map(attributeName => ({ attributeName })),
  )
  expect(groups.map(({ letter, records }) => [letter, records.length])).toEqual([
    ['3', 1],
    ['', 1],
    ['#', 1],
    ['B', 2],
  ])
})

test('a batch is ordered once, paid and received', async () => {
  courier.takes = 0
  await openPage('IssueCardIntroducePage')
  await press('Restock')
  await sees('₦10,000.00')
  await sees('₦1,000.00')
  await press('20')
  await press('₦19,000.00', 2)
  await sees('Awaiting Payment')
  await host.answer('paid')
  await sees('Card List')
  expect(requests(`${API}/createOptionalOrder`)).toEqual([
    expect.objectContaining({ quantity: 20, amount: 1_900_000, applyType: 2 }),
  ])
  await press('Confirm Receipt')
  await sees('Do you confirm receipt?')
  await press('Confirm')
  await sees('Succeed')
  await sees('32')
})

test('all cards of a delivery can be checked, and no page is asked for beyond them', async () => {
  // A screen so tall that the end of the list is always in sight.
  vi.spyOn(HTMLElement.prototype, 'clientWidth', 'get').mockReturnValue(360)
  vi.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockImplementation(function (this: HTMLElement) {
    return this.querySelector('[class*="overflowY"]') ? 4000 : 80
  })
  await openPage('RestockCardCardNumberListPage', {}, { example: 'default' })
  await sees('5061230700220')
  await sees('-End-')
  expect(requests(`${API}/queryCard`)).toHaveLength(2)
})

test('a quantity whose price could not be read is not ordered at the old one', async () => {
  await openPage('RestockCardsPage', {}, { example: 'default' })
  await sees('₦10,000.00')
  server.use(get(`${API}/calculateAmount`, () => fail('1', 'No price now')))
  await press('50')
  await sees('No price now')
  server.resetHandlers()
  await press('Pay')
  await sees('₦45,000.00')
  expect(requests(`${API}/createOptionalOrder`)).toEqual([])
})

test('an address that was not read is not asked for anew', async () => {
  await openPage('RestockCardsPage', { homeInfo: undefined }, { backend: 'offline' })
  await sees('Loading Failed')
  expect(screen.queryByText('Add Delivery Address')).toBeNull()
  network.mode = 'normal'
  await press('Pay')
  await sees('₦10,000.00')
})

test('a price that has changed meanwhile is shown before it is ordered', async () => {
  await openPage('RestockCardsPage', {}, { example: 'default' })
  await sees('₦10,000.00')
  server.use(
    get(`${API}/calculateAmount`, () => ok({ orderAmount: 1_100_000 })),
    post(`${API}/createOptionalOrder`, () => fail('10101003', 'The price has changed')),
  )
  await press('₦10,000.00')
  await sees('₦11,000.00')
  expect(host.toasts).toEqual([])
})

test('an order whose reply was lost is found, and not made twice', async () => {
  await openPage('RestockCardsPage', {}, { example: 'default' })
  await sees('₦10,000.00')
  await pressWithoutReply('₦10,000.00')
  await press('Pay')
  await press('₦10,000.00')
  await sees('Awaiting Payment')
  expect(requests(`${API}/createOptionalOrder`)).toHaveLength(1)
})

test('the home shows what is to be paid for an order, not the price of its cards', async () => {
  await openPage('QBATMCardPage', {}, { example: 'orderUnderWay' })
  await sees('₦19,000.00')
})

test('an unpaid order is cancelled', async () => {
  await openPage('QBStockCardOrderDetailPage', {}, { example: 'unpaid' })
  await press('Cancel This Order')
  await press('Cancel Order')
  await sees('Cancelled')
  expect(screen.queryByText('Pay')).toBeNull()
})

test('an unpaid order is paid from its detail, once, and a press without a network says so', async () => {
  await openPage('QBStockCardOrderDetailPage', {}, { example: 'unpaid' })
  await sees('Awaiting Payment')
  network.mode = 'offline'
  await press('Pay')
  await sees(/check your network/)
  network.mode = 'normal'
  const before = requests(`${API}/createBizOrder`).length
  await press('Pay', 2)
  await host.answer('paid')
  await sees('To Be Delivered')
  expect(requests(`${API}/createBizOrder`).slice(before)).toEqual([expect.objectContaining({ applyId: 7003 })])
  expect(screen.queryByText('Pay')).toBeNull()
})

test.each([
  ['QBStockCardOrderDetailPage', 'unpaid', 'android'],
  ['QBStockCardOrderDetailPage', 'unpaid', 'ios'],
  ['RestockCardsPage', 'default', 'android'],
  ['RestockCardsPage', 'default', 'ios'],
] as const)(
  'back from the checkout of %s (%s, %s) nothing can be paid before the order was read',
  async (page, example, platform) => {
    await openPage(page, {}, { example, platform })
    await press(page === 'RestockCardsPage' ? '₦10,000.00' : 'Pay')
    await expect.poll(() => host.showing).toBeTruthy()
    // iOS shows the order's detail a moment after the checkout.
    await sees('Awaiting Payment')
    network.mode = 'offline'
    await host.answer('paid')
    await sees('Loading Failed')
    expect(screen.queryByText('Pay')).toBeNull()
    network.mode = 'normal'
    await press('Retry')
    await sees('To Be Delivered')
  },
)

test('of a store that was not read nothing is said: a press reads it', async () => {
  await openPage('Instructions', {}, { backend: 'offline' })
  await press('Restock Cards')
  await sees(/check your network/)
  network.mode = 'normal'
  await press('Restock Cards')
  await sees('₦10,000.00')
})

test('without flash delivery the order is made anew for logistics', async () => {
  await openPage('RestockCardsPage', {}, { example: 'flashDelivery' })
  await press('₦10,000.00')
  await sees('Flash Delivery Temporarily Unavailable')
  await sees('Contact BD')
  await press('Logistics Delivery')
  await expect.poll(() => screen.getAllByText('₦10,000.00')).toHaveLength(2)
  await press('₦10,000.00')
  await sees('Awaiting Payment')
  expect(requests(`${API}/createOptionalOrder`)).toMatchObject([{ applyType: 3 }, { applyType: 2 }])
})

test('a customer who is offered credit is led to its web page', async () => {
  const data = { phone: '08127730915', barCode: '5061234567890', agentType: 1 }
  await openPage('IssueCardConfirmAccount', { data })
  await press('Confirm', 2)
  await expect
    .poll(() => host.pages)
    .toMatchObject([
      { params: { url: expect.stringMatching(/credit-application\/home\?memberId=.*&hasAddress=\d&type=\d/) } },
    ])
  expect(requests(`${API}/confirmSellCards`)).toHaveLength(1)
})

test("the shop's phone and address are saved, and show on return", async () => {
  await openPage('IssueCardStoreHome', {}, { example: 'firstVisit' })
  await press('Go Setting')
  await press('Shop Mobile Number')
  await type('Enter 10-11 digit mobile number', '+234 812 290 4417')
  network.mode = 'offline'
  await press('Confirm')
  await sees(/check your network/)
  network.mode = 'normal'
  await press('Confirm')
  await sees('081 2290 4417')

  await press('Shop Address')
  await type('e.g. 32, Kolawole Street', '5 Opebi Road')
  await expect.poll(() => requests(`${API}/getQbCardAddressList`)).toHaveLength(1)
  await wait(100)
  for (const [row, choice] of Object.entries({ State: 'Lagos', City: 'Ikeja', Area: 'Allen' })) {
    await press(row)
    await host.answer(choice)
    await sees(choice)
  }
  await press('Submit')
  await sees('5 Opebi Road, Allen, Ikeja, Lagos')
})

test('where a city has no areas, none is needed; without states or cities the address stays', async () => {
  const data = { stateId: 'NG04', stateName: 'Lagos', cityId: 'NG0403', cityName: 'Ikeja', fullAddress: '5 Opebi Road' }
  server.use(get(`${API}/getQbCardAddressList`, () => ok([])))
  await openPage('IssueCardStoreAddress', { type: 'shop', data })
  expect(await isOff('Submit')).toBe(true)
  await wait(100)
  await press('State')
  await press('City')
  await expect.poll(() => requests(`${API}/getQbCardAddressList`)).toHaveLength(2)
  await wait(400)
  await press('Area')
  await sees('None')
  expect([screen.queryByText('Lagos'), screen.queryByText('Ikeja')]).not.toContain(null)
  await press('Submit')
  await expect.poll(() => requests(`${API}/updateShopInfo`)).toMatchObject([{ areaId: '', areaName: '' }])
})

test('a picker that answers without a choice keeps the address, and shows all orders', async () => {
  host.commands['picker/cascade'] = () => undefined
  const { unmount } = await openPage('IssueCardStoreAddress', {
    type: 'shop',
    data: { stateId: 'NG04', stateName: 'Lagos' },
  })
  await wait(100)
  await press('State')
  await expect.poll(() => host.commandsSent('picker/cascade')).toHaveLength(1)
  await wait(50)
  await sees('Lagos')
  unmount()

  host.commands['picker/cascade'] = () => [1]
  await openPage('RestockHistoryPage')
  await press('All')
  await expect.poll(() => screen.queryByText('All')).toBeNull()
  host.commands['picker/cascade'] = () => undefined
  await press('Awaiting Payment')
  await sees('All')
})

test('a delivery needs a real state and city, and ten digits', async () => {
  const agentAddressDTO = { consigneeAddress: '14 Allen Avenue', consigneeReserveMobile: '023408122904417' }
  await openPage('StockCardAddAddressPage', {
    agentDTO: { consigneeFirstName: 'Ada', consigneeLastName: 'Obi', agentAddressDTO },
  })
  await press('City')
  await sees('Please select state first')
  expect(await isOff('Confirm')).toBe(true)
  await wait(100)
  await press('State')
  await host.answer('Lagos')
  await sees('Lagos')
  await press('City')
  await host.answer('Ikeja')
  await expect.poll(() => isOff('Confirm')).toBe(false)
  await type('Mobile number', '0812-290-44')
  expect(await isOff('Confirm')).toBe(true)
})

test('a new customer signs up and buys a scanned card, which is sold once', async () => {
  await openPage('CustomerVerifyPage')
  await verify('+234 812 773 0911')
  const signUp = 'sign-up/home?phone=023408127730911&activeCode=ATM_Card&scene=ATM_Card&appSource=0&event=1'
  await expect.poll(() => JSON.stringify(host.pages)).toContain(signUp)
  await host.leave()
  await sees('Confirm Customer Account')
  await press('Confirm')
  await sees('Registration Successful')
  fireEvent.click(await screen.findByLabelText('Scan'))
  await press('Tap to scan the barcode')
  await screen.findByDisplayValue('5061234567890')
  await press('Next')
  await sees('Confirm Account')
  await press('Confirm', 2)
  await sees('Linked Successfully')
  await host.back()
  await expect.poll(() => screen.queryByText('Linked Successfully')).toBeNull()
  await press('Confirm')
  await sees('Linked Successfully')
  expect(requests(`${API}/confirmSellCards`)).toEqual([
    {
      phone: '023408127730911',
      barCode: '5061234567890',
      memberType: 1,
      enterpriseFlag: null,
      campusFlag: null,
      attributeId: null,
    },
  ])
})

test("a wrong code stops the sale, and another number gets neither the code nor the first one's e-mail", async () => {
  await openPage('CustomerVerifyPage')
  await type('Customer mobile number', '08127730914')
  await press('Get Code via Other Methods')
  await press('Email')
  await sees(/via email on customer0914/)
  await type('Customer verification code', '9999')
  await press('Next')
  await sees('The code is incorrect or has expired')
  expect(requests(`${API}/canBuyCard`)).toEqual([])

  await type('Customer mobile number', '08127730913')
  expect(await isOff('Next')).toBe(true)
  await verify('08127730913')
  await sees(/already has a Kovalo card/)
  expect(requests(SEND)[1]).not.toHaveProperty('email')
})

test('a card is sold only to the number that got the code', async () => {
  await openPage('CustomerVerifyPage')
  await verify('08127730914')
  await sees('Confirm Customer Account')
  await type('Customer mobile number', '08099990004')
  await expect.poll(() => screen.queryByText('Confirm Customer Account')).toBeNull()
  expect(await isOff('Next')).toBe(true)
})

test('a code that went out without a reply serves', async () => {
  await openPage('CustomerVerifyPage')
  await type('Customer mobile number', '08127730914')
  await pressWithoutReply('Get Code')
  await type('Customer verification code', '1234')
  await press('Next')
  await sees('Confirm Customer Account')
})

test('a sale whose reply was lost is not made twice', async () => {
  const data = { phone: '08127730914', barCode: '5061234567890', agentType: 1 }
  await openPage('IssueCardConfirmAccount', { data })
  await pressWithoutReply('Confirm')
  await press('Confirm')
  await sees('Linked Successfully')
  expect(requests(`${API}/confirmSellCards`)).toHaveLength(1)
})

test('a refusal after a lost reply does not mean that the card is unsold', async () => {
  const data = { phone: '08127730914', barCode: '5061234567890', agentType: 1 }
  await openPage('IssueCardConfirmAccount', { data })
  await pressWithoutReply('Confirm')
  // The sale is booked between the question and the second attempt.
  server.use(post(`${API}/canBuyCard`, () => ok({ type: 4 })))
  await press('Confirm')
  await expect.poll(() => host.toasts).toEqual(['This card is not in your stock'])
  server.resetHandlers()
  await press('Confirm')
  await sees('Linked Successfully')
})

test('a back-end that judges no customer without a card holds up no sale, and sells no card twice', async () => {
  const sell = `${API}/confirmSellCards`
  server.use(
    post<{ phone: string; barCode: string }>(`${API}/canBuyCard`, ({ body: { phone, barCode } }) =>
      barCode
        ? ok({ type: requests(sell).length ? 3 : 4, phone, barCode, agentType: 1 })
        : fail('SYS_0500', 'No barcode'),
    ),
  )
  await openPage('CustomerVerifyPage')
  await verify('08127730914')
  await type('Enter 13 digits barcode', '5061234567890')
  await press('Next')
  await sees('Confirm Account')
  await pressWithoutReply('Confirm')
  await press('Confirm')
  await sees('Linked Successfully')
  expect(requests(sell)).toHaveLength(1)
  expect(host.toasts).toEqual([])
})

test('a sale that was cancelled without a reply is not offered again', async () => {
  await openPage('IssuedCardHistoryDetailPage', {}, { example: 'default' })
  await press('Cancel This Order')
  await sees('Cancel Order')
  network.mode = 'lost'
  await press('Cancel Order')
  await sees('Loading Failed')
  network.mode = 'normal'
  await press('Retry')
  await sees('Cancelled')
  expect(screen.queryByText('Cancel This Order')).toBeNull()
})

test('the history asks for one page of the tab that the host names; a sale is cancelled from it', async () => {
  await openPage('IssuedCardHistoryPage', { rn_data_json: '1' })
  await press('Tunde Bakare')
  expect(requests(`${API}/querySellCardRecord`)).toEqual([{ cardChannelStatus: 20, pageNum: 1, pageSize: 5 }])
  await press('Cancel This Order')
  await press('Cancel Order')
  await sees('Cancelled')
  expect(agent.stock).toHaveLength(13)
})

test.each([
  ['levelUp', 'Check Benefits'],
  ['nothingSold', 'Join & Earn'],
])('a double tap in the dialog of "%s" opens one page', async (example, button) => {
  await openPage('QBATMCardPage', {}, { example })
  await press(button, 2)
  expect(host.pages).toHaveLength(1)
})

test('the risk of a downgrade and a retrieval ask one after the other', async () => {
  agent.retrievals.unshift(retrievalOf(303, 1, 5))
  await openPage('QBATMCardPage', {}, { example: 'atRisk' })
  await sees("You're at risk of downgrade.")
  fireEvent.click(screen.getAllByLabelText('Close').at(-1) as HTMLElement)
  await press('Accept')
  await sees('Accepted')
  await sees('7')
  expect(localStorage.getItem('NotFirstRetrievalPopRT303')).toBe('true')
})

test('a retrieval waits until the agent is back from the page on levels', async () => {
  agent.retrievals.unshift(retrievalOf(304, 1, 5))
  await openPage('QBATMCardPage', {}, { example: 'atRisk' })
  await press('Learn More')
  await expect.poll(() => host.showing?.kind).toBe('web')
  await wait(700)
  expect(screen.queryByText('Card Retrieval Request')).toBeNull()
  await host.leave()
  await host.show('another app')
  await host.show('this app')
  await sees('Card Retrieval Request')
})

test("an answer without a position does not become the shop's", async () => {
  host.commands['location/get'] = () => ({ latitude: 6.6 })
  await openPage('IssueCardStoreHome', {}, { example: 'firstVisit' })
  await press('Go Setting')
  await press("Mark your shop's location on the map.")
  fireEvent.click(await screen.findByLabelText('Use my position'))
  await sees(/could not be found/)
  expect(await isOff('Save')).toBe(true)
  fireEvent.click(screen.getAllByTestId('map').at(-1) as HTMLElement)
  await press('Save', 2)
  await sees('Modify your shop location')
  expect(requests(`${API}/updateShopInfo`)).toHaveLength(1)
})
