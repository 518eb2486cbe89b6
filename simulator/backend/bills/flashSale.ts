/*
 * Sells data bundles, either from timed flash-sale batches with limited stock or from a standing
 * list. The zone reply joins the offers to the batches in memory, and a package's id is the key to
 * its stock. Both order routes run the same function, which normalizes the number, checks network
 * and stock, and then places a bill order. Stock falls in the callback that runs once that order
 * is paid, so an unpaid order takes nothing.
 */
import type { DataBundleOrderRequest } from 'app/pages/bills/flashSale/service'
import { HOUR } from 'app/utils'
import type { Examples, Pages } from '..'
import { operatorOf } from '../quickRecharge'
import { fail, get, ok, post, remember } from '../reply'
import { PALMNET, placeBillOrder, WAVECORD } from './history'

const OFFERS = [
  { ...WAVECORD, itemName: '1GB Daily', price: 17_500, originalPrice: 35_000 },
  { ...PALMNET, itemName: '2.5GB Weekly', price: 60_000, originalPrice: 90_000 },
  { ...WAVECORD, itemName: '10GB Monthly', price: 250_000, originalPrice: 450_000 },
]

/**
 * The zone reply rounds the present time down to the hour before it adds a start: at 10:40, the
 * starts -3, 0 and 3 give 7:00, 10:00 and 13:00. Stock keys depend on a batch's position in this
 * list, so removing the first start moves the later batches onto other stock.
 */
const memory = remember(() => ({
  /** The start of each batch, in hours from now. */
  starts: [-3, 0, 3],
  /** The key of an offer is ten times its batch, plus its index. */
  stock: { 0: 0, 1: 0, 2: 0, 10: 48, 11: 12, 12: 0, 20: 100, 21: 100, 22: 20 } as Record<string, number>,
}))

/**
 * Ids and names come from position and volume. The first bundle has no volumeUnit and falls back
 * to MB, giving STD0 and "200MB 1 Day"; the second becomes "1.5GB 7 Days".
 */
const BUNDLES = [
  { volume: 200, validity: '1 Day', price: 10_000, color: '#1BA672' },
  { volume: 1.5, volumeUnit: 'GB', validity: '7 Days', price: 100_000, color: '#FF7A00', remark: 'Popular' },
  {
    volume: 6,
    volumeUnit: 'GB',
    validity: '30 Days',
    price: 300_000,
    validityExtDesc: '+1GB night',
    description: 'The extra 1GB can be used from midnight to 5 AM.',
  },
].map((bundle, place) => ({
  ...bundle,
  itemId: `STD${place}`,
  itemName: `${bundle.volume}${bundle.volumeUnit ?? 'MB'} ${bundle.validity}`,
}))

function order({ body }: { body: Partial<DataBundleOrderRequest> }) {
  const { billerId, billerName, businessAmount, discountPackageId: id } = body
  // Turns the prefix 0234, with or without another 0 after it, into a single 0: both
  // 02348031647725 and 023408031647725 become 08031647725. Other numbers stay as they are. This
  // comes first, so that the network check, its message and the saved record use the same form.
  const customerId = body.customerId?.replace(/^02340?/, '0')
  // The check runs when the request asks for it, so a customer who accepts the warning can order
  // again with verifyNetwork off.
  if (body.verifyNetwork && operatorOf(customerId)?.code !== billerId) {
    return fail('CFRONT_800101', `${customerId} does not seem to be a ${billerName} number. Continue anyway?`)
  }
  // Package 0 is a real id, hence the comparison with undefined. A package that has no stock entry
  // is refused like one whose stock is 0; a standing bundle has no package id and skips the check.
  if (id !== undefined && !memory.stock[id]) return fail('FLASH_0001', 'This offer is sold out')
  const orderNo = placeBillOrder({ ...body, customerId, payAmount: businessAmount }, () => {
    if (id !== undefined) memory.stock[id] = (memory.stock[id] ?? 1) - 1
  })
  return ok({ orderNo, businessAmount })
}

export const handlers = [
  get('/api/airtime/discountPackage/zone', () =>
    ok({
      ...WAVECORD,
      rules: '1. A new batch opens every three hours.\n2. Stock is limited.\n3. An offer is for its own network only.',
      batchList: memory.starts.map((hours, batch) => ({
        startTime: (Math.floor(Date.now() / HOUR) + hours) * HOUR,
        itemList: OFFERS.map((offer, place) => ({
          ...offer,
          itemId: `FLASH${place}`,
          discountPackageId: batch * 10 + place,
        })),
      })),
    }),
  ),
  get('/api/airtime/discountPackage/zone/stock', () =>
    ok(Object.entries(memory.stock).map(([id, remainingStock]) => ({ discountPackageId: Number(id), remainingStock }))),
  ),
  get('/api/airtime/discountPackage/zone/bundle', () => ok(BUNDLES)),
  post<DataBundleOrderRequest>('/api/airtime/data/discountPackage/createBizOrder', order),
  post<DataBundleOrderRequest>('/api/data/bundle/createBizOrder', order),
]

export const pages: Pages = { DataBundleFlashSale: { outSourceId: 'home-banner' } }

/**
 * In soldOut the batch of this hour comes first and so uses keys 0 to 2, which are all at zero. In
 * notBegun the new stock replaces the whole record, so the second batch has no entries at all.
 */
export const examples: Examples = {
  DataBundleFlashSale: {
    soldOut: { given: () => Object.assign(memory, { starts: [0, 3] }) },
    notBegun: { given: () => Object.assign(memory, { starts: [2, 5], stock: { 0: 100, 1: 100, 2: 20 } }) },
    noBatches: { given: () => Object.assign(memory, { starts: [] }) },
  },
}
