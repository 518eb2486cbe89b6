/*
 * Calls the business-loan endpoints against the simulator and checks both what was sent and how
 * each promise ends.
 */
import { expect, test } from 'vitest'
import { host, network, requests } from '../../../../simulator/testing'
import { checkBusinessName, DICT_FIELD_NAMES, queryCommonDict } from '.'

// Undefined, an empty list and blanks leave no key at all, while 2 arrives as "2" and " tap " as
// "tap".
test('a dictionary is asked for only with what was given', async () => {
  await queryCommonDict(undefined, [], '  ')
  const reply = await queryCommonDict(2, [DICT_FIELD_NAMES.POS_NAME, DICT_FIELD_NAMES.IS_QB_POS], ' tap ')
  expect(requests('/api/sme-bff-product/merchant/platform/commonDict/query')).toEqual([
    {},
    { type: '2', fieldNames: 'pos_name,is_qb_pos', searchTerm: 'tap' },
  ])
  expect(reply).toMatchObject({ status: true, data: [{ name: 'Tapline' }] })
})

test('a refused business name resolves without a toast; a lost network rejects', async () => {
  expect(await checkBusinessName({ content: 'Test Shop' })).toMatchObject({ respCode: '50100001' })
  expect(host.toasts).toEqual([])
  network.mode = 'offline'
  await expect(checkBusinessName({ content: 'Ada Stores' })).rejects.toBeTruthy()
})
