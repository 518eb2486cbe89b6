/*
 * Drives the error handlers and the refused-address dialog as a merchant would, by pressing the
 * buttons on screen, and checks the text, the callbacks and the returned answer. Dialogs need the
 * mounted `GlobalModalContainer`, so these tests call `openScreen` first. The skip test does
 * without it, since its alert is answered through the simulated host.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../../../simulator/testing'
import { showAddressBusinessErrorModal } from './businessInfo/AddressBusinessErrorModal'
import { customConfirmModalManager, GlobalModalContainer } from './dialogs'
import { ErrorHandlers } from './errors'

const openScreen = () =>
  renderInKit(
    <NavigationContainer>
      <GlobalModalContainer />
    </NavigationContainer>,
  )
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))

// The last column is the returned value: of these codes only FX000004, a validation failure, lets
// the flow go on.
test.each([
  ['FX000007', 'Application failed', /^Network connection failed/, false],
  ['FX000003', 'Request failed', /^You do not have permission/, false],
  ['FX000004', 'Request failed', /^The requested resource/, true],
  ['1003', 'Application failed', /^Request failed/, false],
])('%s is told as "%s"', async (respCode, title, text, goesOn) => {
  openScreen()
  const fallbackAction = vi.fn()
  expect(await act(async () => ErrorHandlers.general({ respCode }, { fallbackAction }))).toBe(goesOn)
  await screen.findByText(title)
  screen.getByText(text)
  // A failure that gets a dialog must not also run the fallback.
  expect(fallbackAction).not.toHaveBeenCalled()
  await press('Confirm')
  await waitFor(() => expect(screen.queryByText(title)).toBeNull())
})

// The rejected `onSkip` must neither surface as an unhandled rejection nor leave the host's loader
// open.
test('a skip is offered also without dialogs, and its loader ends when it fails', async () => {
  const onSkip = vi.fn(() => Promise.reject(new Error('refused')))
  ErrorHandlers.general({ respCode: '50100055' }, { showModal: false, onSkip })
  await host.answer('Skip')
  await waitFor(() => expect(host.calls('dismissVeltoCashLoading')).toHaveLength(1))
  expect(onSkip).toHaveBeenCalledOnce()
})

// The last row hides the dialog from outside, without a button: the promise must still resolve,
// with false and without a callback.
test.each([
  ['Modify contact address', true, 'onOk'],
  ['Quit', false, 'onCancel'],
  ['Close', false, 'onClose'],
  [undefined, false, undefined],
])('a refused address, answered with %s', async (button, modifies, callback) => {
  openScreen()
  const callbacks = { onOk: vi.fn(), onCancel: vi.fn(), onClose: vi.fn() }
  let answer: Promise<boolean> | undefined
  act(() => {
    answer = showAddressBusinessErrorModal('50100053', 'Not there', { ...callbacks, useContactAddressCopy: true })
  })
  if (button) await press(button)
  else act(() => customConfirmModalManager.hide())
  expect(await answer).toBe(modifies)
  expect(screen.queryByText('Not there')).toBeNull()
  // Collects the names of those called, so that a second callback fails the test as well.
  const called = Object.entries(callbacks).filter(([, { mock }]) => mock.calls.length)
  expect(called.map(([name]) => name)).toEqual(callback ? [callback] : [])
})
