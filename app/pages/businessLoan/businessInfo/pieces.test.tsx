/*
 * Tests separate parts of the business-information form: the WhatsApp number format, the fields
 * sent for each step, the category sheet, the search, and the retry of a failed dictionary. The
 * first two call plain functions, the next two drive hooks without a screen, and the last renders
 * a picker against the simulated backend.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { merchant } from '../../../../simulator/backend/businessLoan/merchant'
import { renderInKit } from '../../../../simulator/testing'
import type { Category } from './category/model'
import { useCategorySelection } from './category/useCategorySelection'
import { useSearch } from './category/useSearch'
import { isWhatsappLocalLengthInvalid, normalizeWhatsappInPayload } from './phones'
import { PickChainStore } from './pickers/descriptionPickers'
import { filterFieldsByStep, NO_TURNOVER_CATEGORY } from './stepFields'

// A full number is sent as 0234 and eleven local digits, so "+234 803 164 7725" gets its leading 0
// back. Twelve digits are cut to eleven yet still count as invalid, nine are sent as they are, and
// an entry without digits is sent empty and is not reported as invalid.
test.each([
  ['08031647725', '023408031647725', false],
  ['+234 803 164 7725', '023408031647725', false],
  ['023408031647725', '023408031647725', false],
  ['080316477259', '023408031647725', true],
  ['803164772', '0234803164772', true],
  ['none', '', false],
])('the WhatsApp entry "%s" is sent as "%s"', (whatsapp, sent, isInvalid) => {
  expect(normalizeWhatsappInPayload({ whatsapp })).toEqual({ whatsapp: sent })
  expect(isWhatsappLocalLengthInvalid(whatsapp)).toBe(isInvalid)
})

test('a step takes its own fields, and the revenue only when it is valid', () => {
  // The revenue is sent times 100: "250,000" becomes 25,000,000. The state belongs to neither of
  // the two steps checked here, so it must be absent from both results.
  const record = { businessName: 'Shop', stateName: 'Oyo', stateCode: 'NG05', annualTurnover: '250,000' }
  expect(filterFieldsByStep(record, 0)).toEqual({ businessName: 'Shop' })
  expect(filterFieldsByStep(record, 2)).toEqual({ ...NO_TURNOVER_CATEGORY, annualTurnover1: 25_000_000 })
  // This amount does not pass as valid, so `annualTurnover1` is left out altogether.
  expect(filterFieldsByStep({ annualTurnover: '250,500' }, 2)).toEqual(NO_TURNOVER_CATEGORY)
})

test('the category sheet opens on the stored choice, also after another one was abandoned', () => {
  const others = { code: '14', name: 'Others', customInput: 'Beads' }
  const stored = { selectedPrimary: { code: '1', name: 'Fashion', children: [others] }, selectedSubCategory: others }
  const { result, rerender } = renderHook(visible => useCategorySelection({ ...stored, visible, onClose() {} }), {
    initialProps: true,
  })
  // "Pharmacy" has no children, so it can be confirmed without a second choice.
  act(() => result.current.handleSelectPrimary({ code: '4', name: 'Pharmacy' }))
  expect(result.current).toMatchObject({ canConfirm: true, showCustomInput: false })
  // Closing and opening again must bring back the stored choice with its typed text; "Pharmacy"
  // was never confirmed.
  rerender(false)
  rerender(true)
  expect(result.current).toMatchObject({ showSubCategories: true, customInputText: 'Beads', showCustomInput: true })
})

test('a search waits for its source, and drops the answer to an older text', async () => {
  // Keeps the `resolve` function of each request under its text, so the test decides in which
  // order the answers arrive.
  const waiting = new Map<string, (found: Category[]) => void>()
  const onSearch = (text: string) => new Promise<Category[]>(resolve => waiting.set(text, resolve))
  const { result, rerender } = renderHook(
    isReady => useSearch({ onSearch: isReady ? onSearch : undefined, searchDebounceDelay: 1 }),
    { initialProps: false },
  )
  // Typed before there is a source. The request must still go out once `onSearch` is supplied.
  act(() => result.current.handleSearchTextChange('sho'))
  rerender(true)
  await waitFor(() => expect(waiting.has('sho')).toBe(true))
  act(() => result.current.handleSearchTextChange('shoe'))
  await waitFor(() => expect(waiting.has('shoe')).toBe(true))
  // The newer text is answered first. The late answer to "sho" must then leave "Shoes" in place.
  await act(async () => waiting.get('shoe')?.([{ code: '1', name: 'Shoes' }]))
  await act(async () => waiting.get('sho')?.([{ code: '2', name: 'Shops' }]))
  expect(result.current.searchResults).toMatchObject([{ name: 'Shoes' }])
})

test('answers that could not be loaded can be asked for again', async () => {
  // The clock has to be replaced before rendering, so that the timers of the load run on it. The
  // restore is registered at once and also runs when an assertion fails.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  merchant.hasDictionaries = false
  renderInKit(<PickChainStore />)
  // Lets enough time pass for the load to fail and the retry line to appear. The dictionaries are
  // switched back on only after that, so the answers must come from the retry.
  await vi.advanceTimersByTimeAsync(8000)
  merchant.hasDictionaries = true
  fireEvent.click(screen.getByText('Retry'))
  await vi.advanceTimersByTimeAsync(1000)
  expect(screen.getAllByRole('radio').map(({ textContent }) => textContent)).toEqual(['Yes', 'No'])
})
