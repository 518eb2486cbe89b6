/*
 * Checks that cacheFailTimes stops at its limit and refuses when the stored count cannot be read.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import { expect, test, vi } from 'vitest'
import { cacheFailTimes } from './verificationLimit'

test('a count that cannot be read allows no further attempt', async () => {
  expect([await cacheFailTimes(2), await cacheFailTimes(2), await cacheFailTimes(2)]).toEqual([true, true, false])
  vi.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('The storage is locked'))
  expect(await cacheFailTimes(3)).toBe(false)
  // The failed read has written nothing, so the count is still 2, which is below 3.
  expect(await cacheFailTimes(3)).toBe(true)
})
