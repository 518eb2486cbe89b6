import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, screen } from '@testing-library/react'
import { Alert } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { renderInKit } from '../../../../../../simulator/testing'
import { GlobalModalContainer } from './GlobalModalContainer'
import { ReliableModal } from './reliableModal'

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))
const press = async (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }))
  await pass(0)
}
const openPage = () => {
  renderInKit(
    <NavigationContainer>
      <GlobalModalContainer />
    </NavigationContainer>,
  )
  return pass(0)
}

/** What became of a promise so far. */
const follow = (promise: Promise<unknown>) => {
  const result: { value?: unknown } = {}
  promise.then(
    value => Object.assign(result, { value }),
    error => Object.assign(result, { value: error.message }),
  )
  return result
}

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  ReliableModal.destroyAll()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('queued dialogs show one after the other', async () => {
  await openPage()
  const first = follow(ReliableModal.confirm({ content: 'First', cancelText: '' }))
  const second = follow(ReliableModal.confirm({ content: 'Second' }))
  await pass(1000)
  expect(screen.getByText('First')).toBeTruthy()
  await press('Cancel')
  await pass(200)
  expect(screen.getByText('Second')).toBeTruthy()
  await press('Close')
  expect([first, second]).toEqual([{ value: false }, { value: 'MODAL_CLOSED_BY_X_BUTTON' }])
  expect(ReliableModal.hasModalShowing()).toBe(false)
})

test('queued dialogs that nobody answers make room, and end', async () => {
  await openPage()
  const onOk = vi.fn()
  const results = ['1', '2', '3', '4'].map(content => follow(ReliableModal.confirm({ content, onOk })))
  await pass(10_500)
  expect(screen.getByText('2')).toBeTruthy()
  expect(results).toEqual([{ value: false }, {}, {}, {}])
  expect(ReliableModal.getActiveModalCount()).toBe(2)

  // The fourth has ended before its turn came.
  await pass(30_000)
  expect(results).toEqual([{ value: false }, { value: false }, { value: false }, { value: false }])
  expect(screen.getByText('3')).toBeTruthy()
  expect(ReliableModal.hasModalShowing()).toBe(false)
  await press('Confirm')
  expect(onOk).toHaveBeenCalledTimes(1)
})

test('without a screen that can show it, a queued dialog is an alert of the platform', async () => {
  const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {})
  const result = follow(ReliableModal.confirm({ title: 'Leave?', cancelText: 'No' }))
  await pass(1000)
  const [title, message, buttons] = alert.mock.lastCall ?? []
  expect([title, message, buttons?.map(({ text }) => text)]).toEqual(['Leave?', 'Leave?', ['No', 'Confirm']])
  buttons?.[1]?.onPress?.()
  await pass(0)
  expect(result).toEqual({ value: true })
})
