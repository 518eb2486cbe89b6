/*
 * Checks how parameters are found in links, nested records and the screen's own values, and when
 * one counts as true.
 */
import { expect, test } from 'vitest'
import { getQueryObject, onAutoCheckKey, onCheckBoolean } from './parameters'

test('a parameter is found wherever the host put it', () => {
  const link = 'arouter://coreImpl/rn_host?rn_module_name=FundHome&fundId=ARMMMF&name=Money%20Market&bad=%E0'
  // `%E0` alone is an incomplete UTF-8 sequence, so decoding throws and the raw text stays.
  expect(getQueryObject(link)).toMatchObject({ fundId: 'ARMMMF', name: 'Money Market', bad: '%E0' })
  expect(getQueryObject('')).toEqual({})

  // `orderId` is in two places; the outer "7" wins over the nested "8".
  const params = { orderId: '7', empty: null, extras: { orderId: '8', scene: 3 }, link }
  expect(['orderId', 'scene', 'fundId', 'empty', 'absent'].map(key => onAutoCheckKey(key, params))).toEqual([
    '7',
    3,
    'ARMMMF',
    undefined,
    undefined,
  ])
  expect(onAutoCheckKey('orderId', undefined)).toBeUndefined()
  expect([true, 'true', 1, 'false', undefined].map(nLoad => onCheckBoolean('nLoad', { nLoad }))).toEqual([
    true,
    true,
    false,
    false,
    false,
  ])
})
