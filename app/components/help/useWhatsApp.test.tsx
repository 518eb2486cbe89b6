/*
 * Runs the hook against a phone faked by two spies on Linking: canOpenURL decides which apps seem
 * installed, and openURL records the links. The table follows each operation from those answers to
 * the one link it opens. The later tests cover a missing app, which resolves with an error text,
 * and failures, which reject. The spies are shared, so beforeEach sets them afresh.
 */
import { act, renderHook, screen } from '@testing-library/react'
import { Linking, View } from 'react-native'
import { beforeEach, expect, test, vi } from 'vitest'
import { renderInKit } from '../../../simulator/testing'
import { useWhatsApp, type WhatsAppOptions } from './useWhatsApp'

const opened = vi.spyOn(Linking, 'openURL')
/** The phone opens links that begin like this; "" stands for a phone with every app. */
const phoneOpens = (scheme?: string) =>
  vi.spyOn(Linking, 'canOpenURL').mockImplementation(async link => scheme !== undefined && link.startsWith(scheme))

beforeEach(() => {
  // Also drops a rejection set by an earlier test, which would otherwise carry over.
  opened.mockReset().mockResolvedValue(undefined)
  phoneOpens('')
})

/**
 * The space, hyphen and ampersand show that numbers are cleaned and texts encoded.
 */
const chat = { phoneNumber: '+234 803-164', message: 'Hi & bye' }

test.each<[string | undefined, 'openWhatsApp' | 'openWhatsAppBusiness', WhatsAppOptions | undefined, string]>([
  ['', 'openWhatsApp', undefined, 'whatsapp://'],
  ['', 'openWhatsApp', chat, 'whatsapp://send?phone=+234803164&text=Hi%20%26%20bye'],
  ['', 'openWhatsAppBusiness', { message: 'Hi' }, 'whatsapp-business://send?text=Hi'],
  ['whatsapp://', 'openWhatsAppBusiness', { message: 'Hi' }, 'whatsapp://send?text=Hi'],
  [undefined, 'openWhatsApp', { ...chat, useWebFallback: true }, 'https://wa.me/+234803164?text=Hi%20%26%20bye'],
  [undefined, 'openWhatsAppBusiness', undefined, 'https://web.whatsapp.com'],
])('on a phone that opens "%s", %s(%o) opens %s', async (scheme, operation, options, link) => {
  phoneOpens(scheme)
  const { result } = renderHook(useWhatsApp)
  await act(() => result.current[operation](options))
  // Exactly one link: a fallback must not open a second.
  expect(opened.mock.calls).toEqual([[link]])
  expect(result.current.isLoading).toBe(false)
})

test('a missing app is told and is no failure', async () => {
  phoneOpens(undefined)
  renderInKit(<View />)
  const { result } = renderHook(useWhatsApp)
  await act(() => result.current.openWhatsApp())
  expect(screen.getByText('WhatsApp is not installed on this device')).toBeTruthy()
  expect(result.current.error).toBe('WhatsApp is not installed on this device')
  expect(opened).not.toHaveBeenCalled()
})

test('failures reach the caller with a text to show', async () => {
  const { result } = renderHook(useWhatsApp)
  // Needs no act, as an empty number rejects before any state is set.
  await expect(result.current.sendMessage('', 'Hi')).rejects.toThrow('Phone number is required')

  opened.mockRejectedValue(new Error('No activity'))
  await act(() => expect(result.current.openWhatsApp(chat)).rejects.toThrow('No activity'))
  // openURL still rejects here, so the Business link and the retry through openWhatsApp both fail.
  await act(() => expect(result.current.openWhatsAppBusiness()).rejects.toThrow('Failed to open WhatsApp Business'))
  expect(result.current.isLoading).toBe(false)
})
