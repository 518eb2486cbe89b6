/*
 * Keeps the parts that the savings products share: the daily Tillora interest of the past, the
 * order detail of result pages, and the replies about account opening, auto-save and the interest
 * switch. The interest is registered on import and becomes entries when the ledger is first read.
 * The handlers read and change the shared `saver`, so an update shows in the next reply.
 */
import type { AutoTransferConfig } from 'app/components/savings/service'
import { fail, get, ok, post } from '../reply'
import { addPast, eachDay, entryOf, RESULT_STATUS, saver } from './ledger'

// Yesterday earns 2740 - 1 = 2739 and the oldest day 2740 - 150 = 2590. Today has no entry.
addPast(() =>
  eachDay(150, (day, ago) => [
    {
      kind: 'interest',
      transType: 't2',
      title: 'Tillora Interest',
      to: 'tillora',
      amount: 2740 - ago,
      time: day.hour(5).minute(30).valueOf(),
    },
  ]),
)

/** The accounts that a product can pay out to. */
export const PAYEE_ACCOUNTS = [
  { accountType: 40, accountName: 'Tillora' },
  { accountType: 1, accountName: 'Kovalo Balance' },
]

/**
 * 1 means that interest is off, and the update handler below reads `switchStatus` the same way.
 */
export const interestSwitchStatus = () => (saver.isInterestOff ? 1 : 0)

/** The fields of an order that the result pages of Lockora and Wisegain read. */
export function orderDetail(orderId: string | undefined, notFoundCode: string) {
  const entry = entryOf(orderId)
  // An order that is not paid yet has no entry either, so it gets the same failure as an unknown
  // number.
  if (!entry) return fail(notFoundCode, 'The order was not found.')
  const { status, amount, time, transType, more } = entry
  // `more` is spread last, so a field in it replaces one of the same name.
  return ok({ status: RESULT_STATUS[status], paymentAmount: amount, completionTime: time, transType, ...more })
}

export const handlers = [
  post('/api/finance-bff-product/v1/wealthCommon/getWealthMainbodyInfo', () =>
    ok({ savingMainbody: 'Velto VOD', fundMainbody: 'OAML' }),
  ),
  get('/api/postpay-virtual-bank/v1/postpay/account/isTilloraNewcomer', () =>
    ok({ tilloraMemberStatus: !saver.isTilloraOpen }),
  ),
  post('/api/finance-saving-product/cash/saving/openTilloraAccount', () => {
    if (saver.isTilloraOpen) return fail('ACCOUNT_EXISTS', 'You already have a Tillora account.')
    saver.isTilloraOpen = true
    return ok()
  }),
  get('/api/finance-saving-product/autoTransfer/get', () => ok(saver.autoSave)),
  post<AutoTransferConfig>('/api/finance-saving-product/autoTransfer/update', ({ body }) => {
    // Replaces the whole setting: a field missing from the body becomes 0 and does not keep its
    // earlier value.
    saver.autoSave = {
      isAutoTransfer: body.isAutoTransfer ?? 0,
      reserveSet: body.reserveSet ?? 0,
      reserveAmount: body.reserveAmount ?? 0,
    }
    return ok()
  }),
  post('/api/finance-saving-product/autoTransfer/isPopUpForTradeResultPage', () => ok(!saver.autoSave.isAutoTransfer)),
  get('/api/finance-saving-product/v1/interestSwitch/config/get', () => ok({ switchStatus: interestSwitchStatus() })),
  post<{ switchStatus: number }>('/api/finance-saving-product/v1/interestSwitch/config/update', ({ body }) => {
    saver.isInterestOff = body.switchStatus === 1
    return ok()
  }),
  get('/api/finance-fund-product/v1/fund/allPayeeAccount', () => ok(PAYEE_ACCOUNTS)),
]
