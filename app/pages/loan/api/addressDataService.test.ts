import { readJson, writeJson } from 'app/platform/storage'
import { expect, test } from 'vitest'
import { areaTree } from '../../../../simulator/backend/businessLoan/areas'
import { fail, get, ok } from '../../../../simulator/backend/reply'
import { host, requests, server } from '../../../../simulator/testing'
import { createAddressDataService } from './addressDataService'

const TREE = '/api/sme-bff-product/merchant/platform/area/queryAllByCountry'

test('the stored tree serves until it is cleared; then those who ask share one load', async () => {
  const old = [{ areaCode: '1', areaName: 'Bendel' }]
  await writeJson('allCountry', old)
  const service = createAddressDataService()
  expect(await service.getAddressData()).toEqual(old)

  service.clearCache()
  expect(await Promise.all([service.getAddressData(), service.getAddressData()])).toEqual([areaTree, areaTree])
  expect(requests(TREE)).toHaveLength(1)
  expect(await readJson('allCountry')).toEqual(areaTree)
  const areas = await service.getFilteredAddressOptions('area', { name: 'Bwari' }, { name: 'Abuja' })
  expect(areas.map(({ areaName }) => areaName)).toEqual(['Dutse', 'Kubwa'])
})

test('an empty tree is asked for three times, and told once', async () => {
  server.use(get(TREE, () => ok([])))
  const service = createAddressDataService({ retry: { maxAttempts: 3, delay: 1 } })
  await expect(service.getAddressData()).rejects.toThrow('Invalid or empty data received from API')
  expect(requests(TREE)).toHaveLength(3)
  expect(host.toasts).toEqual(['Failed to fetch region data. Please check your network and try again.'])
  expect(service.getCacheStatus()).toMatchObject({ hasMemoryCache: false, isLoading: false })
})

test('an ended session leads to one sign-in, and to no other word', async () => {
  server.use(get(TREE, () => fail('CFRONT_000002')))
  const service = createAddressDataService({ retry: { maxAttempts: 3, delay: 1 } })
  await expect(service.getAddressData()).rejects.toMatchObject({ respCode: 'CFRONT_000002' })
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
  expect(host.toasts).toEqual([])
})
