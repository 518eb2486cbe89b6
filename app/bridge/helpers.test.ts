import Clipboard from '@react-native-clipboard/clipboard'
import { waitFor } from '@testing-library/react'
import { writeText } from 'app/platform/storage'
import { PixelRatio } from 'react-native'
import { afterEach, expect, test, vi } from 'vitest'
import { host } from '../../simulator/testing'
import { copyToClipboard, tryCopyToClipboard } from './clipboard'
import { getPhoneNumberWithoutCountryCode } from './phone'
import { getAndSetPageScale } from './spare'

afterEach(() => vi.restoreAllMocks())

test('the user hears once whether a text was copied', async () => {
  const setString = vi.spyOn(Clipboard, 'setString').mockImplementation(() => {})
  copyToClipboard('8031647725')
  await waitFor(() => expect(host.toasts).toEqual(['successfully copied to clipboard']))
  expect(setString).toHaveBeenCalledWith('8031647725')

  setString.mockImplementation(() => {
    throw new Error('refused')
  })
  copyToClipboard('8031647725')
  await waitFor(() => expect(host.toasts).toHaveLength(2))
  expect(host.toasts[1]).toBe('failed copied to clipboard, please try again')
  await expect(tryCopyToClipboard('1')).rejects.toThrow('refused')
})

test.each([
  ['NG', '23480316477', '23480316477'],
  ['NG', '2348031647725', '8031647725'],
  ['GH', '0244123456', '0244123456'],
  ['GH', '0244', ''],
])('in %s, %s without its country is %s', (country, number, local) => {
  host.facts.country = country
  expect(getPhoneNumberWithoutCountryCode(number)).toBe(local)
})

test('the display scale is compared with the one first seen, on one brand alone', async () => {
  vi.spyOn(PixelRatio, 'get').mockReturnValue(3)
  const onScale = vi.fn()
  await writeText('ScreenScale', '2.75')
  await getAndSetPageScale(onScale)
  expect(onScale).not.toHaveBeenCalled()

  host.facts.phone.android.manufacturer = 'Xiaomi'
  await getAndSetPageScale(onScale)
  expect(onScale.mock.calls).toEqual([[0.9]])

  localStorage.clear()
  await getAndSetPageScale(onScale)
  expect(onScale).toHaveBeenCalledOnce()
  expect(localStorage.getItem('ScreenScale')).toBe('3')
})
