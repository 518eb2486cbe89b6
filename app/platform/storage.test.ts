import AsyncStorage from '@react-native-async-storage/async-storage'
import { afterEach, expect, test, vi } from 'vitest'
import { load, readJson, readText, save, writeJson, writeText } from './storage'

afterEach(async () => {
  vi.useRealTimers()
  vi.restoreAllMocks()
  await AsyncStorage.clear()
})

test('a record lives as long as it was saved for', async () => {
  vi.useFakeTimers({ now: 1000 })
  await save({ key: 'offer', data: { seen: true }, expires: 500 })
  await save({ key: 'draft', data: [1, 2], expires: null })
  vi.setSystemTime(1499)
  expect(await load({ key: 'offer', autoSync: false })).toEqual({ seen: true })
  vi.setSystemTime(1500)
  await expect(load({ key: 'offer' })).rejects.toThrow('expired')
  vi.setSystemTime(1e13)
  expect(await load({ key: 'draft' })).toEqual([1, 2])
})

test.each(['{"data":', 'null', '7', '"text"', '{"data":1}'])('the stored text %s is no record', async text => {
  await writeText('offer', text)
  await expect(load({ key: 'offer' })).rejects.toThrow()
})

test('a storage that fails, or holds something else, reads as empty', async () => {
  await writeJson('tree', [{ areaCode: 'LA' }])
  expect(await readJson('tree')).toEqual([{ areaCode: 'LA' }])
  await writeText('tree', '[{')
  expect([await readJson('tree'), await readJson('none'), await readText('none')]).toEqual([undefined, undefined, null])

  vi.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
    throw new Error('The disk is full')
  })
  expect([await readText('tree'), await writeText('tree', '1')]).toEqual([undefined, false])
})
