/*
 * Runs the e-mail page against a simulated back-end and host, from the address status to the PIN
 * check. Helpers find the four PIN cells by label, type into them and read them back. The tests
 * then compare what is on screen, which cell has the focus and which requests were sent.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { loanBank } from '../../../../simulator/backend/loans/bank'
import { identity } from '../../../../simulator/backend/loans/identity'
import { fail, post } from '../../../../simulator/backend/reply'
import { host, openPage, requests, server } from '../../../../simulator/testing'

const CHECK = '/api/cfront/member/checkPin'

const cell = (place: number) => screen.getByLabelText(`Digit ${place} of 4`) as HTMLInputElement
/**
 * Sets the cell's whole text, so a second digit typed into a filled cell is written as '27'.
 */
const type = (place: number, text: string) => fireEvent.change(cell(place), { target: { value: text } })
const digits = () => [1, 2, 3, 4].map(place => cell(place).value)

/**
 * Needs a member whose address is unverified, since no other status offers "Verify".
 */
async function openPin(phone = {}) {
  await openPage('VerifyEmail', {}, phone)
  fireEvent.click(await screen.findByText('Verify'))
  await screen.findByText('Input Kovalo PIN')
}

test.each([
  ['0', 'Email Address', ['Bind Email Address']],
  ['1', 'Your Email Address', ['Change Email Address']],
  ['2', 'Your email has not been verified, do it now', ['Verify', 'Change Email Address']],
])('an address with the status %s', async (status, title, buttons) => {
  // Must be set before the page opens, because the page loads the status when it mounts.
  identity.mailAuthstatus = status
  await openPage('VerifyEmail')
  await screen.findByText(buttons[0] as string)
  // "Email Address" is both the page's title and the heading for status 0, so a query for a single
  // match would throw.
  expect(screen.getAllByText(title)).toBeTruthy()
  // Buttons without text are dropped by the filter below.
  const shown = screen.getAllByRole('button').map(button => button.textContent)
  expect(shown.filter(Boolean)).toEqual(buttons)
})

test('a status that cannot be loaded can be asked for again', async () => {
  server.use(post('/api/cfront/member/queryCurMemberInfo', () => fail('CFRONT_1', 'Try later')))
  await openPage('VerifyEmail')
  const retry = await screen.findByText('Retry')
  // Removes the failing handler, so the retry gets the simulator's regular answer.
  server.resetHandlers()
  fireEvent.click(retry)
  expect(await screen.findByText('Verify')).toBeTruthy()
})

test('the PIN is sent once it is complete, and never in the clear', async () => {
  await openPin()
  // The last cell first: one digit is no PIN.
  cell(4).focus()
  type(4, '4')
  // The last cell gives up the focus even though the PIN is incomplete.
  expect(document.activeElement).toBe(document.body)
  type(1, '1')
  type(2, '2')
  // Cells 1, 2 and 4 are filled: three digits must not trigger the check.
  expect(requests(CHECK)).toEqual([])
  type(3, '3')
  expect(await screen.findByText('Success')).toBeTruthy()
  // MD5 of "1234K-4d".
  expect(requests(CHECK)).toEqual([{ pin: 'B6D9BA3713CDEEE003688061648F9302' }])
  expect(digits()).toEqual(['1', '2', '3', '4'])
  // An extra character in a complete PIN must not send it a second time.
  type(4, '4x')
  expect(requests(CHECK)).toHaveLength(1)
})

test('a wrong PIN is told and typed anew; a digit that was taken back can be typed again', async () => {
  await openPin()
  for (const place of [1, 2, 3, 4]) type(place, '0')
  expect(await screen.findByText('Incorrect PIN. You have 4 attempts left.')).toBeTruthy()
  // A rejected PIN empties the cells.
  expect(digits()).toEqual(['', '', '', ''])

  for (const place of [1, 2, 3]) type(place, String(place))
  expect(document.activeElement).toBe(cell(4))
  // Clearing a cell moves the focus to the one before it, and the old error is gone by then.
  type(3, '')
  expect(document.activeElement).toBe(cell(2))
  expect(screen.queryByText(/Incorrect PIN/)).toBeNull()
  // Cell 2 keeps the 2, the 7 spills over into the empty cell 3, and the focus moves on to cell 4.
  type(2, '27')
  expect(digits()).toEqual(['1', '2', '7', ''])
  expect(document.activeElement).toBe(cell(4))
  // A character that is not a digit leaves the cells as they were.
  type(4, 'x')
  expect(digits()).toEqual(['1', '2', '7', ''])
  // The cell for the next digit is empty, so Backspace deletes the digit before it.
  fireEvent.keyDown(cell(4), { key: 'Backspace' })
  expect(digits()).toEqual(['1', '2', '', ''])
  expect(document.activeElement).toBe(cell(3))
})

test('without the salt no PIN is sent', async () => {
  // The salt comes from the host's storage, so emptying it makes hashing impossible.
  host.facts.storage = {}
  await openPin()
  for (const place of [1, 2, 3, 4]) type(place, '1')
  expect(await screen.findByText('Service busy, please try again later')).toBeTruthy()
  expect(requests(CHECK)).toEqual([])
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull())
})

test('a session that ends during the check leaves no loader behind', async () => {
  Object.assign(loanBank.protocol, { rnEnabled: false, rnNewEnabled: false })
  server.use(post(CHECK, () => fail('CFRONT_000002', 'Signed out')))
  await openPin({ platform: 'ios' })
  for (const place of [1, 2, 3, 4]) type(place, '1')
  // The host's sign-in takes over, and the loader must still go away.
  await waitFor(() => expect(host.showing).toMatchObject({ title: 'Welcome back' }))
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull())
})
