/*
 * Keeps the bill history that the other bill pages share. It starts with generated past orders in
 * three categories. A new order gets its number at once from placeBillOrder, but its record waits
 * in a callback until payment and then goes to the top. Both list routes use one function, which
 * filters the records by category before it cuts out a page.
 */
import { CATEGORY_ID_TYPE, staticFile } from 'app/constants'
import type { BillHistoryQuery, BillHistoryRecord } from 'app/pages/bills/history/service'
import { DAY } from 'app/utils'
import type { Examples, Pages } from '..'
import { rowsOfPage } from '../lists'
import { whenPaid } from '../payments'
import { get, ok, post, remember } from '../reply'

const { DATA_BUNDLE, GIFT_CARD, TRIP } = CATEGORY_ID_TYPE

/**
 * The flash sale compares these billerId values with the code of the operator it finds for a phone
 * number, so the two must stay the same.
 */
export const WAVECORD = { billerId: 'WVC', billerName: 'Wavecord', billerIcon: staticFile('operators/wavecord.png') }
export const PALMNET = { billerId: 'PLM', billerName: 'Palmnet', billerIcon: staticFile('operators/palmnet.png') }
export const giftCardLogo = (name = '') => staticFile(`giftcards/${name.toLowerCase().replaceAll(' ', '-')}.png`)

/**
 * Makes records from newest to oldest: today, yesterday, then 10, 15 and 20 days ago, and so on.
 * The statuses repeat after seven records, so a long list mixes them. The fields from describe are
 * spread last and would replace a common field of the same name.
 */
const past = (categoryId: string, count: number, describe: (place: number) => BillHistoryRecord) =>
  Array.from({ length: count }, (_, place) => {
    const time = Date.now() - (place < 2 ? place : place * 5) * DAY
    const orderStatus = [1, 1, 3, 2, 1, 8, 6][place % 7]
    const orderNo = `BH${categoryId}${place}`
    return { orderNo, categoryId, orderStatus, createTime: time, payTime: time, ...describe(place) }
  })

const memory = remember(() => ({
  orders: 0,
  records: [
    ...past(DATA_BUNDLE, 25, place => {
      // A history record calls the picture icon, so billerIcon is renamed and left out of the
      // rest. Places 1, 4, 7 and so on are Palmnet. Sizes cycle from 1 to 4, so place 3 is 4GB for
      // 180,000.
      const { billerIcon: icon, ...network } = place % 3 === 1 ? PALMNET : WAVECORD
      const size = 1 + (place % 4)
      const payAmount = size * 45_000
      return { ...network, icon, dataBundleItemName: `${size}GB Weekly`, payAmount, customerId: '08031647725' }
    }),
    ...past(GIFT_CARD, 4, place => {
      // GC4 is Cine Nest in the gift card catalog. GONE isn't in that catalog, so the second
      // record stands for a biller that is no longer sold, and the biller check answers false for
      // it.
      const [billerId, billerName] = place === 1 ? ['GONE', 'Retro Arcade'] : ['GC4', 'Cine Nest']
      return { billerId, billerName, billerLogo: giftCardLogo(billerName), payAmount: 1_580_000 * (place + 1) }
    }),
    ...past(TRIP, 3, place => ({
      billerName: 'Skyway Trips',
      paymentItemName: place % 2 ? 'Hotel' : 'Flight',
      icon: staticFile('trips/skyway-trips.png'),
      payAmount: 9_850_000 + place * 1_200_000,
    })),
  ] as BillHistoryRecord[],
}))

/** Adds the order to the top of the history when it is paid. */
export function recordOncePaid(orderNo: string, record: BillHistoryRecord, onPaid?: () => void) {
  whenPaid(orderNo, () => {
    // The order's own fields come after the spread, so they win over those in the record. The
    // times are those of the payment, not of the order. The record is already in the list when
    // onPaid runs.
    memory.records.unshift({ ...record, orderNo, orderStatus: 1, createTime: Date.now(), payTime: Date.now() })
    onPaid?.()
  })
}

/** Returns the number of a new order. */
export function placeBillOrder(record: BillHistoryRecord, onPaid?: () => void) {
  // The counter goes up before it is added, so the first order is BO2601 and no two orders from
  // the same state share a number.
  const orderNo = `BO${2600 + ++memory.orders}`
  recordOncePaid(orderNo, record, onPaid)
  return orderNo
}

function page({ body: { pageNum = 1, pageSize = 10, categoryId } }: { body: Partial<BillHistoryQuery> }) {
  // The match is exact. An order placed without a category, such as one for a pay code, appears
  // only when the request names none either.
  const all = memory.records.filter(record => record.categoryId === categoryId)
  // The total counts the records of the category, not those on the page.
  return ok({ list: rowsOfPage(all, { pageNum, pageSize }), total: all.length })
}

export const handlers = [
  post<BillHistoryQuery>('/api/cfront/quickteller/queryAllList', page),
  post<BillHistoryQuery>('/api/live-product/gateway/giftcard/order/page', page),
  get('/api/cfront/quickteller/queryFistClass', () =>
    ok([
      { billerId: WAVECORD.billerId, status: 1 },
      { billerId: PALMNET.billerId, status: 0 },
    ]),
  ),
]

export const pages: Pages = { BillHistory: {} }

export const examples: Examples = {
  BillHistory: {
    giftCards: { params: { categoryId: GIFT_CARD } },
    trips: { params: { categoryId: TRIP } },
    empty: { given: () => Object.assign(memory, { records: [] }) },
  },
}
