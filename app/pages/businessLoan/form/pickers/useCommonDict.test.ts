/*
 * Runs the dictionary hook against a simulated backend and counts the requests it makes. The first
 * test follows one hook from giving up to a successful refresh, so its later counts include the
 * earlier requests. The second checks which forms of `status` count as success.
 */
import { renderHook, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { get, ok } from '../../../../../simulator/backend/reply'
import { requests, server } from '../../../../../simulator/testing'
import { useCommonDict } from './useCommonDict'

const DICT = '/api/sme-bff-product/merchant/platform/commonDict/query'

test('a reply without `status` is tried again until the loader gives up; a refresh starts anew, once', async () => {
  server.use(get(DICT, () => ({ ...ok([{ code: '1', name: 'Yes' }]), respMsg: 'Not ready' })))
  const { result } = renderHook(() => useCommonDict({ fieldNames: ['is_chain_store'], retryDelay: 1 }))
  await waitFor(() => expect(result.current.error).toBe('Failed after 3 retries: Not ready'))
  // The first attempt and three retries.
  expect(requests(DICT)).toHaveLength(4)

  server.resetHandlers()
  // Both calls are made while one load is running, so they add a single request: 4 + 1 = 5.
  await Promise.all([result.current.refresh(), result.current.refresh()])
  await waitFor(() => expect(result.current.data).toHaveLength(2))
  expect(result.current.error).toBeUndefined()
  expect(requests(DICT)).toHaveLength(5)
})

test.each([1, 'true'])('a reply whose `status` is %j has the items', async status => {
  server.use(get(DICT, () => ({ ...ok([{ code: '1', name: 'Yes' }]), status })))
  const { result } = renderHook(() => useCommonDict({ fieldNames: ['is_chain_store'] }))
  await waitFor(() => expect(result.current.data).toHaveLength(1))
})
