/*
 * Answers the data-sharing campaign's requests with invented offers and commissions. The rows
 * aren't stored: each request computes them again from memory.count, so the home page, the paged
 * list and the detail lookup agree on order numbers and amounts. The examples change the shared
 * memory object through their given functions, and the handlers read it when a request arrives. A
 * refusal held there replaces the share link, while the home page is still served.
 */
import { staticFile } from 'app/constants'
import { DAY } from 'app/utils'
import type { Examples, Pages } from '..'
import { sum } from '../lists'
import { fail, get, ok, type Reply, remember } from '../reply'

const memory = remember(() => ({ isRunning: true, count: 26, refusal: undefined as Reply | undefined }))

/**
 * Rows run from newest to oldest, which the home page relies on when it takes the first row as
 * today's and the first three as the latest. With a count of 0 the result is an empty array.
 */
const commissions = () =>
  Array.from({ length: memory.count }, (_, place) => {
    // The first two rows fall today and yesterday. From the third on, the gap is four days per
    // place, so place 2 is 8 days ago and place 3 is 12.
    const time = Date.now() - (place < 2 ? place : place * 4) * DAY
    // Amounts cycle through 2000, 4000, 6000 and 8000. The 5% tax on 2000 is 100, which leaves a
    // payAmount of 1900.
    const businessAmount = 2000 * (1 + (place % 4))
    const withholdingTax = businessAmount / 20
    return {
      orderNo: `CM26${1000 + place}`,
      orderTitle: 'Data Sharing Commission',
      businessAmount,
      withholdingTax,
      payAmount: businessAmount - withholdingTax,
      completeTime: time,
      gmtCreated: time,
    }
  })

/**
 * Place 3 is the 5GB offer: no longer below 5, so it gets 30 days, and it has no remark, to show
 * an offer without one. The 1GB offer costs 32,000, lasts 7 days and earns ₦20.
 */
const OFFERS = [1, 2, 3, 5, 8, 10, 20].map((size, place) => ({
  salesFormattingDataBundle: `${size}GB`,
  salesValidity: size < 5 ? '7 Days' : '30 Days',
  sellPrice: size * 32_000,
  billerName: place % 2 ? 'Palmnet' : 'Wavecord',
  commissionRemark: place === 3 ? '' : `Earn ₦${size * 20}`,
}))

export const handlers = [
  get('/api/scene-share-product/data-share/sharer/homepage', () => {
    const all = commissions()
    return ok({
      activityStatus: memory.isRunning,
      billersPic: staticFile('bucketData_networks.png'),
      itemList: OFFERS,
      commission: {
        todayCommission: all[0]?.payAmount ?? 0,
        totalCommission: sum(all, row => row.payAmount),
        commissionList: all.slice(0, 3),
      },
    })
  }),
  get(
    '/api/scene-share-product/data-share/sharer/generateShareLink',
    ({ query }) => memory.refusal ?? ok(`https://m.kovalo.example/data-share/${query.memberId}`),
  ),
  get('/api/scene-share-product/data-share/sharer/docs', ({ query }) =>
    ok([staticFile(`bucketData_${query.type}.png`), staticFile('bucketData_share_step.png')]),
  ),
  get('/api/scene-share-product/data-share/sharer/commission/page', ({ query }) => {
    // Pages count from 1. With 26 rows and a size of 10, page 3 takes the slice from 20 to 30 and
    // gets the last six rows. The total is the number of pages, here 3, not the number of rows.
    const [current, size] = [Number(query.pageNo), Number(query.pageSize)]
    const records = commissions().slice((current - 1) * size, current * size)
    return ok({ records, current, total: Math.ceil(memory.count / size) })
  }),
  get('/api/scene-share-product/data-share/sharer/commission/detail', ({ query }) => {
    const commission = commissions().find(({ orderNo }) => orderNo === query.orderNo)
    if (!commission) return fail('11700009', 'This commission cannot be found')
    return ok({
      ...commission,
      statusDesc: 'Successful',
      paymentMethodDesc: 'Kovalo Balance',
      shareOrderNo: 'DB2606180042',
      shareOrderUrl: '/quick_teller/bill_detail?orderNo=DB2606180042',
      faqUrl: 'https://chat.kovalo.example/commission',
    })
  }),
]

export const pages: Pages = {
  BucketDataHome: {},
  BucketDataHistory: {},
  BucketDataOrderDetail: { orderNo: 'CM261000' },
  BucketDataRule: {},
  BucketDataCondition: {},
}

/**
 * Merges the changes into memory when given is called, so fields that aren't named keep their
 * values.
 */
const example = (changes: Partial<typeof memory>) => ({ given: () => Object.assign(memory, changes) })

export const examples: Examples = {
  BucketDataHome: {
    ended: example({ isRunning: false }),
    ineligible: example({ count: 0, refusal: fail('11700002', 'Your account cannot take part in this campaign.') }),
    mustBuyFirst: example({ count: 0, refusal: fail('11700003', 'Buy data once to start sharing.') }),
    refused: example({ refusal: fail('11700007', 'You have shared too often today.') }),
  },
  BucketDataHistory: { empty: example({ count: 0 }) },
}
