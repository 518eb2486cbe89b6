/*
 * Checks how the fund records treat two odd inputs: a risk level of 6, and a day's return that was
 * not sent beside a total of 0.
 */
import { expect, test } from 'vitest'
import { MFFundRoughDetailModel, MFHoldDetailModel } from './models'

test('a risk level that is not known counts as the first', () => {
  const { risk_desc, isValidData } = MFFundRoughDetailModel.init({ riskLevel: 6 })
  expect([risk_desc, isValidData]).toEqual(['Moderate', false])
})

test('a figure that was not sent is no 0', () => {
  const { yday_kv, total_kv } = MFHoldDetailModel.init({ fundType: 1, totalReturnAmount: 0 })
  expect([yday_kv.text, total_kv.text]).toEqual(['--', '₦0.00'])
})
