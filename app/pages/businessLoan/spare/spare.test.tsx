import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react'
import { useState } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../../../simulator/testing'
import { peekDraft } from '../route/data/drafts'
import { resetBusinessLoanRoute } from '../route/testing'
import { customConfirmModalManager, GlobalModalContainer } from '../shared/dialogs'
import { createValidationRules, executeValidationRules, exportConfig, importConfig } from '.'
import { PDFUpload } from './businessInfo/proofs/PDFUpload'
import { deepMerge } from './form/preference/deepMerge'
import { extractBusinessLoanFlowSource } from './nodes/face/flowSource'
import { mergeValidationStatuses } from './nodes/presets'
import { createDefaultAddressFields } from './route/constants'
import { createRecoveryStrategy, getErrorStats, handleRouteError } from './route/core'
import { parseRouteNodeApiResponse } from './route/data/parsers'
import { useUnifiedRouteNodeCache } from './route/data/useNodeCache'
import type { PageData } from './route/node/fields'
import { getDialogQueueLength, isDialogShowing, showGeneralDialog } from './shared/generalDialog'

const CAC = { applyId: 'A', nodeId: 'cac' }
const ok = (data: unknown) => ({ respCode: '00000000', respMsg: '', data })

beforeEach(resetBusinessLoanRoute)

test('queued dialogs come in turn, past a failed action and a dialog that was hidden', async () => {
  renderInKit(
    <NavigationContainer>
      <GlobalModalContainer />
    </NavigationContainer>,
  )
  const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))
  act(() => {
    showGeneralDialog({ message: 'One', confirmText: 'OK', onConfirm: () => Promise.reject(new Error('failed')) })
    showGeneralDialog({ message: 'Two' })
    showGeneralDialog({ message: 'Three', cancelText: 'No' })
  })
  expect(getDialogQueueLength()).toBe(2)
  await press('OK')
  await screen.findByText('Two')
  act(() => customConfirmModalManager.hide())
  await press('No')
  await waitFor(() => expect(isDialogShowing()).toBe(false))
})

test('a statement is submitted once, with the file that was just uploaded', async () => {
  host.commands['file/upload'] = () => ({ fileUrl: 'https://files.example/new.pdf' })
  const submit = vi.fn(async () => true)
  renderInKit(<PDFUpload applyId="A1" businessInfo={{ statementProof: 'old' }} submitPDFProof={submit} />)
  fireEvent.click(screen.getByRole('button', { name: 'Bank' }))
  fireEvent.click(await screen.findByTestId('bank-option-0'))
  fireEvent.click(screen.getByRole('button', { name: 'Confirm' }))
  fireEvent.click(screen.getByRole('button', { name: /pdf/i }))
  const button = screen.getByRole('button', { name: 'Submit' })
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'))
  fireEvent.click(button)
  fireEvent.click(button)
  expect(submit.mock.calls).toMatchObject([
    [{ applyId: 'A1', pdfUrlList: ['https://files.example/new.pdf'] }, undefined],
  ])
})

const { required, email, phone, bvn, cac } = createValidationRules

test.each([
  ['  ', [required(), email()], 'This field is required'],
  ['ada@shop', [required(), email()], 'Please enter a valid email address'],
  ['', [required(''), email()], null],
  ['+234 803 123 4567', [phone()], null],
  ['0823 123 4567', [phone()], 'Please enter a valid phone number'],
  ['1234567890', [bvn()], 'Please enter a valid BVN (11 digits)'],
  ['rc1234567', [cac()], null],
])('the rules judge %j', (value, rules, message) => expect(executeValidationRules(value, rules)).toBe(message))

test('records merge, lists replace, and a missing value changes nothing', () => {
  const merged = deepMerge({ a: { b: 1, c: 2 }, d: { e: 1 }, f: 1 }, { a: { c: 3 }, d: [1], f: undefined })
  expect(merged).toEqual({ a: { b: 1, c: 3 }, d: [1], f: 1 })
})

test('only the pre-credit flow has a source', () => {
  expect(extractBusinessLoanFlowSource({ flowSource: 'PRE_CREDIT' })).toBe('PRE_CREDIT')
  expect(extractBusinessLoanFlowSource({ flowSource: 'HOME' })).toBeNull()
})

test('route errors are classified by their first matching word, and the last hundred are kept', () => {
  for (let count = 0; count < 100; count++) handleRouteError('init', new Error('Connection timeout'))
  expect(createRecoveryStrategy(handleRouteError('init', 'Invalid applyId')).fallbackAction).toBe('abort')
  expect(getErrorStats()).toMatchObject({ totalErrors: 100, errorsByCategory: { NETWORK: 99, VALIDATION: 1 } })
})

test('a version configuration that fails its check is not imported', () => {
  const before = exportConfig()
  expect(() => importConfig('{}')).toThrow(/Invalid config JSON: .*features must be an object/)
  expect(exportConfig()).toBe(before)
})

test.each([
  [ok({ title: 'Business Address', nodeData: '{"a":1}' }), { a: 1, ...createDefaultAddressFields() }],
  [ok({ title: 'CAC', curNodeIndex: 2, nodeData: { a: 1 } }), { a: 1 }],
  [ok({ nodeData: 'broken' }), 'broken'],
  [ok('{"a":1}'), { a: 1 }],
  [{ respCode: '00000001', data: { a: 1 } }, undefined],
])('the reply %o is read as %o', (reply, fields) => expect(parseRouteNodeApiResponse(reply)).toEqual(fields))

test("a page's own data is saved when the app leaves, comes back over the server's, and not after the page closed", async () => {
  const config = { apiDataProvider: async () => ok({ a: 'api', b: 'api' }) }
  const { result, unmount } = renderHook(() =>
    useUnifiedRouteNodeCache({ ...CAC, dataState: useState<PageData>(), config }),
  )
  act(() => result.current.updatePageData({ a: 'typed' }))
  await host.show('another app')
  expect(await act(() => result.current.loadFromCache())).toEqual({ a: 'typed', b: 'api' })
  unmount()
  await result.current.clearCache()
  expect(peekDraft(CAC)).toMatchObject({ a: 'typed', saveReason: 'background' })
})

test('of merged statuses the later message holds', () => {
  const first = { isValid: true, fieldErrors: { bvn: 'first' }, lastValidationTime: 7 }
  expect(mergeValidationStatuses([first, { isValid: false, fieldErrors: { bvn: 'second' } }])).toEqual({
    isValid: false,
    fieldErrors: { bvn: 'second' },
    globalErrors: [],
    lastValidationTime: 7,
  })
})
