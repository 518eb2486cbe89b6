import { renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { identity } from '../../../../simulator/backend/loans/identity'
import { fail, get, ok } from '../../../../simulator/backend/reply'
import { requests, server } from '../../../../simulator/testing'
import { kycActions, useMemberAddress, useVerifyStatusInfo } from './store'

const PRE_CHECK = '/api/c-bff-product/member/v3/bvnPreCheck'
const { initData, clear, getMemberAddress } = kycActions()
const known = () => renderHook(useVerifyStatusInfo).result.current

test.each([
  ['INSTALLMENT_RAISE_AMOUNT', 1],
  ['NORMAL', 7],
])('a run for %s sees the member as user type %i', async (businessType, userType) => {
  await initData({ businessType })
  expect(known()).toMatchObject({ userType, hasBvn: false })
})

test('a run asks once how the member stands; after a failure, and in a new run, it asks again', async () => {
  server.use(get(PRE_CHECK, () => fail('CFRONT_1', 'Try later')))
  await initData()
  expect(known()).toEqual({})
  server.resetHandlers()
  await initData()
  identity.hasNin = true
  await initData({ businessType: 'INSTALLMENT_RAISE_AMOUNT' })
  expect(known()).toMatchObject({ hasNin: false, userType: 7 })
  await clear()
  await initData()
  expect(known()).toMatchObject({ hasNin: true })
  expect(requests(PRE_CHECK)).toHaveLength(3)
})

test.each([
  [{ homeAddress: '14 Adeniyi Jones Avenue, Ikeja', street: 'Another' }, '14 Adeniyi Jones Avenue, Ikeja'],
  [
    { street: '32 Kolawole Street', lgaName: 'Ikeja', areaName: 'Alausa', stateName: 'Lagos' },
    '32 Kolawole Street, Ikeja, Alausa, Lagos',
  ],
])('the address %o in one line', async (address, line) => {
  server.use(get('/api/c-bff-product/member/queryAddressT3', () => ok(address)))
  await getMemberAddress()
  expect(renderHook(useMemberAddress).result.current).toBe(line)
})
