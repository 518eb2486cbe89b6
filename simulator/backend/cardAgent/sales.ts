/*
 * Simulates selling a card to a customer: canBuyCard sorts the phone number into a type,
 * confirmSellCards moves the barcode from agent.stock to agent.sales, and revokeSellCard moves it
 * back. The last number asked about is remembered, so a visit to the sign-up page can be credited
 * to that customer. A later check of the same number then gives another answer.
 */
import { onVisit } from '../../host/visits'
import type { Examples, Pages } from '..'
import { rowsOfPage } from '../lists'
import { fail, get, ok, post, remember } from '../reply'
import { agent, BONUS, cardOf, SCANNED } from './agent'

const memory = remember(() => ({
  /** Customers who have completed the sign-up page. */
  signedUp: new Set<string>(),
  lastAsked: '',
}))

// The address does not say who signs up, so canBuyCard must have run before for the right number
// to be recorded.
onVisit(address => address.includes('/single-page/sign-up/home') && memory.signedUp.add(memory.lastAsked))

/** By the last digit: 1 is not registered, 2 not verified, 3 has a card. A customer with 5 is offered credit. */
function typeOf(phone: string) {
  // Sales hold the number without its first four characters, hence endsWith. A sale with status 50
  // does not count, so a customer whose card was taken back can buy again.
  const hasBought = agent.sales.some(sale => phone.endsWith(sale.phone) && sale.cardChannelStatus !== 50)
  const last = Number(phone.at(-1))
  if (hasBought || last === 3) return 3
  // Signing up lifts types 1 and 2 to 4 but not type 3, which has already returned. A number
  // ending in 1 gives 1 at first and 4 after the visit.
  return (last === 1 || last === 2) && !memory.signedUp.has(phone) ? last : 4
}

const ENTERPRISES = [
  'Zaria Textiles',
  'Apapa Freight',
  '3 Rivers Farms',
  'Benue Mills',
  'Abeokuta Granite',
  'Lekki Foods',
]
const NOT_IN_STOCK = fail('10101030', 'This card is not in your stock')

/**
 * The default agentType is read at call time, so it follows agent.kind. The list is filled just
 * for type 3, with ids from 1 to 6.
 */
const eligibilityOf = (phone: string, barCode?: string, agentType = agent.kind) => ({
  ...(barCode && cardOf(barCode)),
  type: 4,
  phone,
  memberName: 'Blessing Adebayo',
  agentType,
  upToAmount: 50_000,
  list: agentType === 3 ? ENTERPRISES.map((attributeName, place) => ({ id: place + 1, attributeName })) : [],
})

const saleOf = (orderId?: string) => agent.sales.find(sale => sale.orderId === orderId)

type Buying = { phone: string; barCode: string }

export const handlers = [
  get('/api/v1/otp/getChannel', ({ query }) =>
    ok([{ type: 2 }, { type: 3, sender: `customer${query.phoneNo?.slice(-4)}@mail.example` }]),
  ),
  post<Buying>('/api/scene-offline-product/kovalo/canBuyCard', ({ body: { phone = '', barCode } }) => {
    memory.lastAsked = phone
    // The customer's type is settled before the stock, so a customer who cannot buy gets a type
    // and no complaint about the barcode. Without a barcode the stock is not checked at all.
    if (typeOf(phone) !== 4) return ok({ type: typeOf(phone) })
    return barCode && !agent.stock.includes(barCode) ? NOT_IN_STOCK : ok(eligibilityOf(phone, barCode))
  }),
  post<Buying>('/api/scene-offline-product/kovalo/confirmSellCards', ({ body: { phone = '', barCode = '' } }) => {
    if (!agent.stock.includes(barCode)) return NOT_IN_STOCK
    agent.stock = agent.stock.filter(each => each !== barCode)
    // The order number uses the length before the insertion: 13 sales give SC26104821. Revoked
    // sales stay in the list, which keeps the numbers from repeating. The phone drops its first
    // four characters, so 023408127730914 is stored as 08127730914, the form that typeOf compares.
    agent.sales.unshift({
      ...cardOf(barCode),
      orderId: `SC2610${4808 + agent.sales.length}`,
      memberName: 'Blessing Adebayo',
      phone: phone.slice(4),
      cardChannelStatus: 20,
      agentSalesTime: Date.now(),
    })
    return ok({
      creditWhiteListFlag: phone.endsWith('5'),
      memberId: '256630418822',
      type: 3,
      amount: BONUS,
      newUserFlag: memory.signedUp.has(phone),
    })
  }),
  post<{ cardChannelStatus: number; pageNum: number }>(
    '/api/scene-offline-product/kovalo/querySellCardRecord',
    ({ body }) => {
      // Here 0 and a missing status both mean all sales, as no sale has status 0.
      const sales = agent.sales.filter(
        sale => !body.cardChannelStatus || sale.cardChannelStatus === body.cardChannelStatus,
      )
      return ok(rowsOfPage(sales, body))
    },
  ),
  post<{ orderId: string }>('/api/scene-offline-product/kovalo/sellCardDetail', ({ body }) => {
    const sale = saleOf(body.orderId)
    if (!sale) return fail('10101031', 'This order was not found')
    const headPortrait = `https://files.kovalo.example/private/customers/${sale.memberName.replace(' ', '-')}.jpg`
    return ok({ ...sale, headPortrait, userName: sale.memberName, issueTime: sale.agentSalesTime })
  }),
  post<{ orderId: string }>('/api/scene-offline-product/kovalo/revokeSellCard', ({ body }) => {
    const sale = saleOf(body.orderId)
    if (sale?.cardChannelStatus !== 20) return fail('10101032', 'This card can no longer be taken back')
    // The sale stays in the list as a record and the barcode goes to the end of the stock, so the
    // card can be sold again. Since the status is now 50, a second attempt is refused and cannot
    // add the barcode twice.
    sale.cardChannelStatus = 50
    agent.stock.push(sale.barCode)
    return ok(true)
  }),
]

const buyer = (agentType: number, phone = '023408127730914') => ({ data: eligibilityOf(phone, SCANNED, agentType) })

/**
 * SC26104820 is the newest seeded sale, with status 20. The activated example further down uses
 * SC26104819, the next one, which has 30.
 */
export const pages: Pages = {
  LinkCardPage: { phone: '08127730914' },
  IssueCardConfirmAccount: buyer(1),
  LinkCardResult: { type: 3, amount: BONUS },
  IssuedCardHistoryDetailPage: { orderId: 'SC26104820' },
}

export const examples: Examples = {
  IssueCardConfirmAccount: {
    campus: { params: buyer(2) },
    enterprise: { params: buyer(3) },
    offeredCredit: { params: buyer(1, '023408127730915') },
  },
  LinkCardResult: { newUser: { params: { type: 4, newUserFlag: true } } },
  IssuedCardHistoryPage: { activated: { params: { pageIndex: 2 } }, empty: { given: () => agent.sales.splice(0) } },
  IssuedCardHistoryDetailPage: { activated: { params: { orderId: 'SC26104819' } } },
}
