/*
 * Checks how a status text becomes an outcome, what a header shows without a status, and when a
 * detail row can be pressed.
 */
import { fireEvent, screen } from '@testing-library/react'
import { Text } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../../simulator/testing'
import { OrderResultHeader, outcomeOf } from './OrderHeader'
import { OrderDetailItem } from './OrderItem'

// "Unsuccessful" also contains "success", so it passes only while "unsuccess" stands earlier in
// the list. "Refund Processing" lacks "refunded" and falls to "processing"; "Reversed" has none of
// the words and gets the default.
test.each([
  ['Refunded', 'fail'],
  ['Refund Processing', 'pending'],
  ['Unsuccessful', 'fail'],
  ['Payment failure', 'fail'],
  ['FAILED', 'fail'],
  ['Completed', 'success'],
  ['Waiting to pay', 'pending'],
  ['Booked', 'pending'],
  ['Cancelled', 'fail'],
  ['Reversed', 'success'],
])('an order that is %s counts as %s', (status, outcome) => {
  expect(outcomeOf(status)).toBe(outcome)
})

test('an order without a status was successful', () => {
  renderInKit(<OrderResultHeader title="Deposit" amount="₦50.00" />)
  screen.getByText('successful')
})

test('a detail row acts only when its icon says so', () => {
  const onPress = vi.fn()
  renderInKit(
    <>
      <OrderDetailItem title="Plain" value="1" itemCallback={onPress} />
      <OrderDetailItem title="With icon" value="2" itemCallback={onPress} rightIconFont={<Text>›</Text>} />
    </>,
  )
  // Both rows get the callback, so only the missing icon can stop this click.
  fireEvent.click(screen.getByText('Plain'))
  expect(onPress).not.toHaveBeenCalled()
  fireEvent.click(screen.getByText('With icon'))
  expect(onPress).toHaveBeenCalledOnce()
})
