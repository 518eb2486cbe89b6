import { expect, test } from 'vitest'
import { MFFundRoughDetailModel } from './models'

test('a risk level that is not known counts as the first', () => {
  const { risk_desc, isValidData } = MFFundRoughDetailModel.init({ riskLevel: 6 })
  expect([risk_desc, isValidData]).toEqual(['Moderate', false])
})
