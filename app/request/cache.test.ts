/*
 * Checks which requests share a reply, by comparing promises and counting the calls of a mocked
 * transport. Time is faked, and the shared `memoryStore` is emptied after each test, so no reply
 * reaches the next one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { type CacheableRequest, cacheAdapterEnhancer, memoryStore } from './cache'

type Request = CacheableRequest & { cache?: unknown }

const transport = vi.fn(async (_request: Request) => ({}))
const send = cacheAdapterEnhancer(transport, { enabledByDefault: false, maxAge: 60_000 })
/**
 * The `maxAge` of the request, 10 s, wins over the 60 s of the wrapper.
 */
const coupons = (data: object, more: Partial<Request> = {}) =>
  send({ url: '/api/coupons', method: 'post', data: JSON.stringify(data), cache: true, maxAge: 10_000, ...more })

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  vi.useRealTimers()
  transport.mockClear()
  memoryStore.clear()
})

test('identical requests share one reply, also on its way, until it is too old', async () => {
  const first = coupons({ page: 1, filter: { from: 1, to: 2 } })
  // The fields are in another order at both levels, and the key is still the same. `toBe` demands
  // the very same promise, not just an equal reply.
  expect(coupons({ filter: { to: 2, from: 1 }, page: 1 })).toBe(first)
  vi.advanceTimersByTime(10_000)
  expect(coupons({ page: 1, filter: { from: 1, to: 2 } })).toBe(first)
  // At an age of exactly 10,000 ms the reply was still fresh; one more millisecond makes it too
  // old.
  vi.advanceTimersByTime(1)
  expect(coupons({ page: 1, filter: { from: 1, to: 2 } })).not.toBe(first)
  expect(transport).toHaveBeenCalledTimes(2)
})

test.each<[string, object, Partial<Request>]>([
  ['another value', { page: 2, filter: { from: 1 } }, {}],
  ['another value deep down', { page: 1, filter: { from: 2 } }, {}],
  ['a fresh reply is wanted', { page: 1, filter: { from: 1 } }, { forceUpdate: true }],
  ['no cache is wanted', { page: 1, filter: { from: 1 } }, { cache: undefined }],
])('a request of its own: %s', async (_, data, more) => {
  void coupons({ page: 1, filter: { from: 1 } })
  void coupons(data, more)
  expect(transport).toHaveBeenCalledTimes(2)
})

test('a failed transport reaches all who wait, and is not kept', async () => {
  transport.mockRejectedValueOnce(new Error('offline'))
  // The second call gets the pending promise of the first, so one rejection reaches both. It also
  // deletes the entry, and the third call is sent anew.
  const both = [coupons({}), coupons({})]
  for (const reply of both) await expect(reply).rejects.toThrow('offline')
  await expect(coupons({})).resolves.toEqual({})
})

test('a request can bring a store of its own', () => {
  const store = { get: vi.fn(), set: vi.fn(), delete: vi.fn(), clear: vi.fn() }
  const reply = coupons({ pageSize: 10, pageNum: 1 }, { cache: store })
  // The store receives the pending promise. The key has its fields sorted, and the double `&` is
  // the place of the absent `params`.
  expect(store.set).toHaveBeenCalledWith('post&/api/coupons&&pageNum=1&pageSize=10', reply, 10_000)
})
