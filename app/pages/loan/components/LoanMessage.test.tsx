/*
 * Checks how loan messages behave around their actions: when a press closes them, when they look
 * busy, and what agreements block. Each test mounts one of the two hosts, opens a message through
 * its ref as a screen would, and then works with it by roles and texts. The title "Shall we?"
 * stands for the message, so its absence means that the message has closed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../../../simulator/testing'
import { CreditAlertDialog, LoanActionSheet } from './LoanMessage'
import type { LoanMessageOptions, MessageHost } from './loanMessages'

const hosts = { sheet: LoanActionSheet, alert: CreditAlertDialog }

/**
 * The given options override the default title and button text. The ref is returned so that a test
 * can show a second message or hide the first.
 */
async function show(kind: keyof typeof hosts, options: LoanMessageOptions) {
  const ref = createRef<MessageHost>()
  const Host = hosts[kind]
  renderInKit(<Host ref={ref} />)
  // The call below uses `?.`, so without the handle it would silently show nothing.
  await waitFor(() => expect(ref.current).toBeTruthy())
  await act(async () => ref.current?.show({ title: 'Shall we?', okText: 'Agree', ...options }))
  return ref
}

const press = (name = 'Agree') => act(async () => void fireEvent.click(screen.getByRole('button', { name })))
const closes = () => waitFor(() => expect(screen.queryByText('Shall we?')).toBeNull())

const reason = new Error('no')

// An action's result decides: a synchronous `false` still closes, but a promise must give `true`.
// A rejection closes only if it carries a reason.
test.each<[string, boolean, (() => unknown) | undefined]>([
  ['without an action', true, undefined],
  ['false at once', true, () => false],
  ['true later', true, async () => true],
  ['false later', false, async () => false],
  ['nothing later', false, async () => {}],
  ['a refusal with a reason', true, () => Promise.reject(reason)],
  ['a refusal without one', false, () => Promise.reject()],
])('an action that gives %s closes the message: %s', async (_, isClosed, onPress) => {
  await show('alert', { onPress })
  await press()
  if (isClosed) return closes()
  // Staying open can't be waited for as an event, so this gives a wrong closing time to happen
  // first. The button must also have stopped being busy, ready for another try.
  await new Promise(resolve => setTimeout(resolve, 400))
  expect(screen.getByRole('button', { name: 'Agree' }).getAttribute('aria-busy')).toBe('false')
})

// The alert is busy without being asked; the sheet needs `needShowLoading`. The second press is
// ignored in all three cases, even where no loader shows it.
test.each([
  ['alert', undefined, 'true'],
  ['sheet', undefined, 'false'],
  ['sheet', true, 'true'],
] as const)(
  'while an action runs, the %s with needShowLoading %s is busy: %s, and takes no second press',
  async (kind, needShowLoading, isBusy) => {
    // Keeps each promise's `resolve`, so the test decides when the action ends.
    const ends: ((closes: boolean) => void)[] = []
    const onPress = vi.fn(() => new Promise(resolve => void ends.push(resolve)))
    const ref = await show(kind, { onPress, needShowLoading })
    await press()
    expect(screen.getByRole('button', { name: 'Agree' }).getAttribute('aria-busy')).toBe(isBusy)
    await press()
    expect(onPress).toHaveBeenCalledTimes(1)

    // What was shown meanwhile stays.
    await act(async () => ref.current?.show({ title: 'Sorry' }))
    // Ends the first message's action after the second message has replaced it; "Sorry" must
    // survive that.
    await act(async () => ends[0]?.(true))
    await closes()
    expect(screen.getByText('Sorry')).toBeTruthy()
  },
)

test('agreements have to be accepted first, and open on a tap', async () => {
  const onPress = vi.fn()
  const onClose = vi.fn()
  const protocols = { protocolContent: 'terms', protocolLink: 'rn?Terms', protocolContent2: 'policy' }
  const ref = await show('sheet', { onPress, onClose, needCheckProtocol: true, ...protocols })
  // Nothing is ticked yet, so this press must not reach the action.
  await press()
  expect(onPress).not.toHaveBeenCalled()
  fireEvent.click(screen.getByText('terms'))
  expect(host.pages).toMatchObject([{ path: 'rn?Terms' }])
  fireEvent.click(screen.getByRole('checkbox'))
  await press()
  expect(onPress).toHaveBeenCalled()
  await act(async () => ref.current?.hide())
  await closes()
  // Neither confirming nor `hide` may be reported as a closing by the user.
  expect(onClose).not.toHaveBeenCalled()
})
