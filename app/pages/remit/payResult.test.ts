/*
 * Checks how a payment notice becomes the result that a page shows, and which notices reach a
 * subscriber. The first tests call the functions directly; the last one sends notices through the
 * simulated host.
 */
import { mapPayStatusToResultStatus } from 'app/bridge'
import { expect, test } from 'vitest'
import { host } from '../../../simulator/testing'
import { buildRemitTransferResult, type PayResult, subscribeRemitPayResult } from './payResult'

// Case does not matter in a text. A missing status means pending, so it is not reported as a
// failure.
test.each([
  [1, 'success'],
  ['SUCCESS', 'success'],
  ['Failed', 'failed'],
  [2, 'failed'],
  [3, 'pending'],
  [undefined, 'pending'],
])('the status %j means %s', (value, status) => {
  expect(mapPayStatusToResultStatus(value)).toBe(status)
})

test('a result is read from the notice and its order, which may be a text', () => {
  const item = { contentKey: 'Fee' }
  const orderData = {
    orderId: 'CT1',
    payId: 'P1',
    payAmount: 1234500,
    failReason: 'Late',
    firstItems: [null, item],
    secondItems: item,
  }
  const whole = {
    status: 'success',
    payAmount: '₦12,345.00',
    subtitle: 'Late',
    firstItems: [item],
    secondItems: [item],
    orderId: 'CT1',
    transType: 'ct',
    payId: 'P1',
  }
  // The empty `tips` must give way to the order's `failReason`, and the missing `transType`
  // becomes "ct". The null row is dropped, and the single record in `secondItems` becomes a list.
  expect(buildRemitTransferResult({ payStatus: 1, tips: '', orderData })).toEqual(whole)
  expect(buildRemitTransferResult({ payStatus: 1, orderData: JSON.stringify(orderData) })).toEqual(whole)

  // "{" does not parse, while "null" and "7" parse to something other than a record. Each counts
  // as an empty order, so the id comes from the notice.
  const unreadable = { payAmount: '', firstItems: [], secondItems: [], orderId: 'CT2', status: 'failed' }
  for (const text of ['{', 'null', '7']) {
    expect(buildRemitTransferResult({ payStatus: 'fail', orderNo: 'CT2', orderData: text })).toMatchObject(unreadable)
  }
})

test('only readable notices about cross-border payments arrive, until the end', async () => {
  const results: PayResult[] = []
  const stop = subscribeRemitPayResult(result => results.push(result))
  const send = (text: string) => host.notify('NoticePayResultToRn', { rn_key_params: text })
  await send('{"transType":"ct","orderNo":"CT1"}')
  for (const text of ['{"transType":"bf"}', 'null', 'no JSON']) await send(text)
  // The second "ct" notice would pass the filter, so only the unsubscribing keeps it out.
  stop()
  await send('{"transType":"ct","orderNo":"CT2"}')
  expect(results).toEqual([{ transType: 'ct', orderNo: 'CT1' }])
})
