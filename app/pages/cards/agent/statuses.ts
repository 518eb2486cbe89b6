/*
 * Turns the status numbers of sales, retrievals, restock orders and deliveries into what the
 * screens show. `table` closes over a set of looks and a fallback and returns the lookup function.
 * Entries spread a shared base look first and then override single fields, so the order inside an
 * entry matters. Delivery statuses use an array indexed by the number instead.
 */
import { palette } from 'design-kit'
import { pictureOf } from './constants'

/** The look of a status, on all screens. */
export interface StatusLook {
  name: string
  color: string
  background: string
  picture?: string
  description?: string
}

/**
 * A missing status counts as 0. That gives 'Awaiting Payment' for a restock order, which has an
 * entry 0, but the fallback 'Pending' for a sale, which has none.
 */
const table =
  (looks: Record<number, StatusLook>, other: StatusLook) =>
  (status = 0) =>
    looks[status] ?? other

/**
 * Has no picture, unlike the other three bases, so sale statuses 20 and 40 have none either.
 */
const orange = { color: palette.orange, background: '#FFF4E5' }
const amber = { color: '#FFAA0C', background: '#FFF4E5', picture: pictureOf('status-schedule') }
const green = { color: palette.green, background: '#E4F7F0', picture: pictureOf('status-success') }
const red = { color: palette.red, background: '#FFF0F0', picture: pictureOf('status-declined') }

export const saleStatus = table(
  {
    20: { ...orange, name: 'To be activated' },
    30: { ...green, name: 'Activated' },
    40: { ...orange, name: 'Cancelling' },
    50: { ...red, name: 'Cancelled' },
  },
  { ...orange, name: 'Pending' },
)

const retrieving = {
  ...amber,
  name: 'Retrieving',
  description:
    'You have a pending card retrieval request. Once accepted, the refund will be credited to your Kovalo balance within 24 hours.',
}
/**
 * Keeps the background and picture of `green` but replaces its text colour.
 */
const retrieved = {
  ...green,
  color: '#06D188',
  name: 'Retrieved',
  description:
    'Card retrieval has been completed. You have received a payment to retrieve your card. Please check your Kovalo account balance',
}

/**
 * The fallback shares its name with 1 and 4 but has no description.
 */
export const retrievalStatus = table(
  {
    1: retrieving,
    2: retrieved,
    3: {
      ...red,
      name: 'Declined',
      description: 'The retrieval has been canceled. If you have any questions, please contact customer service or BD.',
    },
    4: retrieving,
    5: retrieved,
    6: {
      ...red,
      name: 'Failed',
      description: 'The transaction for retrieval failed to credit. Please contact BD or customer service.',
    },
  },
  { ...amber, name: 'Retrieving' },
)

/**
 * 10 and 15 look the same on screen, and 20 swaps the picture of `amber` for a clock.
 */
export const restockStatus = table(
  {
    0: { ...amber, name: 'Awaiting Payment' },
    10: { ...amber, name: 'To Be Delivered' },
    15: { ...amber, name: 'To Be Delivered' },
    20: { ...amber, name: 'To be confirmed', picture: pictureOf('status-clock') },
    30: { ...green, name: 'Succeed' },
    40: { color: palette.slate, background: '#ECECEC', name: 'Cancelled', picture: pictureOf('status-cancelled') },
  },
  { ...amber, name: 'Pending' },
)

/**
 * The position is the status number, from 0 for 'In Transit' to 3 for 'Delivered', so entries must
 * not be reordered.
 */
const EXPRESS = [
  { name: 'In Transit', picture: 'express-transit' },
  { name: 'Pick-up Station', picture: 'express-schedule' },
  { name: 'Delivery Failed', picture: 'express-closed' },
  { name: 'Delivered', picture: 'express-delivered' },
]
/**
 * The default 4 lies just past the end of the array, so a missing status shows 'Waiting to ship'.
 * A fifth entry would take over that case.
 */
const expressStatus = (status = 4) => EXPRESS[status] ?? { name: 'Waiting to ship', picture: 'express-waiting' }

export const getStockCardExpressStatusName = (status?: number) => expressStatus(status).name
export const getStockCardExpressStatusImage = (status?: number) => pictureOf(expressStatus(status).picture)

export const getStockCardOrderStatusName = (status?: number) => restockStatus(status).name
