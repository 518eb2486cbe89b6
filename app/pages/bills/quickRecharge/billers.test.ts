/*
 * Pins down two rules for operators: how each class decides that it is suspended, and how
 * findOperator matches a network.
 */
import { expect, test } from 'vitest'
import { findOperator } from '../operators'
import { BillerInfo, DataBillerItem } from './billers'

test('an operator is suspended by its status for data, and by its own mark for airtime', () => {
  // A record without a status counts as suspended, whereas below a record without the suspend mark
  // does not.
  expect([{ status: 1 }, { status: 0 }, {}].map(record => new DataBillerItem(record).isSuspended())).toEqual([
    false,
    true,
    true,
  ])
  expect([{ suspend: true }, {}].map(record => new BillerInfo(record).isSuspended())).toEqual([true, false])
  expect(new BillerInfo({ minAmount: 50 })).toMatchObject({ minAmount: 50, maxAmount: 0, logo: '', airtimeItems: [] })
})

test('the network of a number is an operator by code, name or network', () => {
  const billers = [
    new BillerInfo({ billerId: 'PLM', name: 'Palmnet', network: 'Palmnet NG' }),
    new BillerInfo({ billerId: 'WVC', name: 'Wavecord' }),
  ]
  // Case is ignored, but 'Wave' shows that the beginning of a name is not enough.
  const found = ['plm', 'PALMNET', 'palmnet ng', 'wavecord', 'Wave', '', null].map(
    network => findOperator(billers, network)?.billerId,
  )
  expect(found).toEqual(['PLM', 'PLM', 'PLM', 'WVC', undefined, undefined, undefined])
})
