/*
 * Runs the storage functions against AsyncStorage, working and failing. A failure has to come back
 * as a value, except from `load`, which rejects when it has no valid record.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import { fireEvent, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { openPage } from '../../simulator/testing'
import { load, readJson, readText, removeText, save, writeJson, writeText } from './storage'

afterEach(async () => {
  vi.useRealTimers()
  vi.restoreAllMocks()
  // This empties the storage, but not the map of unstored texts in the module: a text whose write
  // failed is still read under its key in later tests.
  await AsyncStorage.clear()
})

test('a record lives as long as it was saved for', async () => {
  vi.useFakeTimers({ now: 1000 })
  await save({ key: 'offer', data: { seen: true }, expires: 500 })
  await save({ key: 'draft', data: [1, 2], expires: null })
  // Saved at 1000 for 500 ms, the offer expires at 1500. `load` wants the expiry to be later than
  // now, so 1499 is the last valid millisecond.
  vi.setSystemTime(1499)
  expect(await load({ key: 'offer', autoSync: false })).toEqual({ seen: true })
  vi.setSystemTime(1500)
  await expect(load({ key: 'offer' })).rejects.toThrow('expired')
  vi.setSystemTime(1e13)
  expect(await load({ key: 'draft' })).toEqual([1, 2])
})

// The last text does have `data`, but no `expiresAt`: undefined is not null and not greater than
// now, so it counts as expired.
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
  // The read has to come first. Once the write has failed, '1' is in the map and would be read
  // from there.
  expect([await readText('tree'), await writeText('tree', '1')]).toEqual([undefined, false])
})

test('what a full phone cannot store or remove lasts until the app ends', async () => {
  await writeText('order', 'A1')
  const full = vi.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('The disk is full'))
  const stuck = vi.spyOn(AsyncStorage, 'removeItem').mockRejectedValue(new Error('The disk is full'))
  expect([await writeText('order', 'A2'), await readText('order')]).toEqual([false, 'A2'])
  // 'A1' is still in the storage. The null in the map hides it, so the removed text does not come
  // back.
  expect([await removeText('order'), await readText('order')]).toEqual([false, null])

  full.mockRestore()
  expect([await writeText('order', 'A3'), await readText('order')]).toEqual([true, 'A3'])
  // This removal still fails, so 'A3' stays in the storage behind a null. Only a direct look at
  // AsyncStorage shows that the next removal gets through.
  await removeText('order')
  stuck.mockRestore()
  expect([await removeText('order'), await AsyncStorage.getItem('order')]).toEqual([true, null])
})

test('on a full phone, a loan step can be left after its offer', async () => {
  vi.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('The disk is full'))
  await openPage('LoanOtpVerify', { applyId: 'A1', loanProduct: 'INSTALLMENT_LOAN' })
  const goBack = () => fireEvent.click(screen.getAllByRole('button', { name: 'Back' })[0] as HTMLElement)
  goBack()
  await screen.findByText('Claim')
  goBack()
  await screen.findByText('Are you sure want to exit?')
})
