/*
 * Drives the action sheet, the action bar and the popup as a user would: it finds buttons by role
 * and name, presses them and reads which callbacks ran. The tables vary only the props, and the
 * expected number of calls follows from the buttons that a row says are there.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { Popup, QBActionBar, QBActionSheet } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../simulator/testing'

/**
 * The async `act` lets updates that follow the click settle before the next expectation.
 * `getByRole` throws unless exactly one button has the name, so a press can't miss unnoticed.
 */
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })))
const names = () => screen.getAllByRole('button').map(button => button.getAttribute('aria-label') ?? button.textContent)

test('an action sheet tells the choice, then asks to be hidden', async () => {
  // Choices and requests to hide share one list, so their order is checked too.
  const done: unknown[] = []
  const sheet = (visible: boolean) => (
    <QBActionSheet
      visible={visible}
      items={[
        { text: 'Voice call' },
        { text: 'Email', type: 'disabled' },
        { text: 'Delete', type: 'danger', render: (text, type) => <b>{`${text} (${type})`}</b> },
      ]}
      onPress={item => done.push(item)}
      onCancel={() => done.push('hide')}
    />
  )
  const { rerender } = renderInKit(sheet(true))
  expect(names()).toEqual(['Voice call', 'Email', 'Delete', 'Cancel'])
  expect(screen.getByText('Delete (danger)')).toBeTruthy()

  await press('Email')
  await press('Delete')
  await press('Cancel')
  fireEvent.click(screen.getByTestId('mask'))
  // Email is disabled and adds nothing, Delete adds its choice and then a 'hide', Cancel and the
  // mask add one 'hide' each. The sheet is still there for the later presses because `visible` has
  // stayed true.
  expect(done).toEqual([{ index: 2, text: 'Delete', type: 'danger' }, 'hide', 'hide', 'hide'])

  rerender(sheet(false))
  await act(async () => {})
  expect(screen.queryByText('Cancel')).toBeNull()
})

test.each([
  ['none', ['Close']],
  ['alert', ['Close', 'Keep it on']],
  ['confirm', ['Close', 'Turn off', 'Keep it on']],
])('an action bar of type "%s" offers %j', async (actionType, buttons) => {
  const actions = { onClose: vi.fn(), onCancel: vi.fn(), onOK: vi.fn() }
  renderInKit(
    <QBActionBar visible actionType={actionType} okText="Keep it on" cancelText="Turn off" content="…" {...actions} />,
  )
  expect(screen.getByRole('heading').textContent).toBe('About')
  expect(names()).toEqual(buttons)
  for (const name of buttons) await press(name)
  // In the order of the object's keys: close, cancel, OK. For 'alert' that makes [1, 0, 1].
  const calls = Object.values(actions).map(action => action.mock.calls.length)
  expect(calls).toEqual([1, buttons.includes('Turn off') ? 1 : 0, buttons.includes('Keep it on') ? 1 : 0])
})

test.each([
  ['a title and a close icon', {}, 'Choose|Close|mask'],
  ['no header', { header: false }, 'mask'],
  ['a header of its own', { header: <b>Own</b> }, 'Own|mask'],
  ['a bar over the full screen', { position: 'fullscreen', header: false }, 'Choose|Close'],
] as const)('a popup with %s', async (_, props, shown) => {
  const onClose = vi.fn()
  renderInKit(<Popup visible title="Choose" onClose={onClose} headerContent="never shown" {...props} />)
  // The order is fixed here and says nothing about the layout.
  const seen = [
    ...['Choose', 'Own', 'never shown'].filter(text => screen.queryByText(text)),
    ...(screen.queryByRole('button', { name: 'Close' }) ? ['Close'] : []),
    ...(screen.queryByTestId('mask') ? ['mask'] : []),
  ]
  expect(seen.join('|')).toBe(shown)
  if (shown.includes('Close')) await press('Close')
  expect(onClose).toHaveBeenCalledTimes(shown.includes('Close') ? 1 : 0)
})
