/*
 * Presses small shared widgets as a member would and counts the calls that reach mock callbacks.
 * `host` plays the app around them: it presses the back button and records the pages that were
 * opened. The outcome of an order's status is checked without rendering.
 */
import { fireEvent, screen } from '@testing-library/react'
import { Text } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../simulator/testing'
import { Agreement } from './Agreement'
import { BottomSheet } from './BottomSheet'
import { CheckBox } from './CheckBox'
import { GridView } from './GridView'
import { OrderResultHeader, outcomeOf } from './OrderHeader'
import { OrderDetailItem } from './OrderItem'

// The order of the checks behind this table matters: "Unsuccessful" contains "success" yet is a
// failure, and "Refund Processing" is still in progress although "Refunded" is a failure. Letter
// case makes no difference to "FAILED".
test.each([
  ['Refunded', 'failure'],
  ['Refund Processing', 'processing'],
  ['Unsuccessful', 'failure'],
  ['Payment failure', 'failure'],
  ['FAILED', 'failure'],
  ['Completed', 'success'],
  ['Waiting to pay', 'processing'],
  ['Booked', 'processing'],
  ['Cancelled', 'failure'],
  ['Reversed', 'success'],
])('an order that is %s counts as %s', (status, outcome) => {
  expect(outcomeOf(status)).toBe(outcome)
})

// `getByText` throws if nothing matches, so the lookup itself is the assertion.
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
  // Both rows get the same callback; only `rightIconFont` differs.
  fireEvent.click(screen.getByText('Plain'))
  expect(onPress).not.toHaveBeenCalled()
  fireEvent.click(screen.getByText('With icon'))
  expect(onPress).toHaveBeenCalledOnce()
})

test('an agreement is ticked by its box alone, and opened by its link', () => {
  const onChange = vi.fn()
  const onLinkClick = vi.fn()
  renderInKit(
    <CheckBox onChange={onChange}>
      <Text>
        I agree to <Agreement linkDescribe="Terms" link="/h5/terms" onLinkClick={onLinkClick} />
        <Agreement linkDescribe="Rules" onLinkClick={onLinkClick} />
      </Text>
    </CheckBox>,
  )
  fireEvent.click(screen.getByText(/I agree to/))
  fireEvent.click(screen.getByText('Terms'))
  // Neither the sentence nor the link ticks the box. "Terms" has a `link`, so it opens the web
  // page and leaves `onLinkClick` alone.
  expect([onChange, onLinkClick].map(({ mock }) => mock.calls.length)).toEqual([0, 0])
  expect(host.calls('navigateToPage')).toMatchObject([
    ['/common/webview', { url: expect.stringContaining('/h5/terms') }],
  ])
  // Without a `link`, the press goes to `onLinkClick` instead.
  fireEvent.click(screen.getByText('Rules'))
  expect(onLinkClick).toHaveBeenCalledOnce()
  fireEvent.click(screen.getByRole('checkbox'))
  expect(onChange).toHaveBeenCalledWith(true)
})

test('the last row of a grid keeps the width of its cells, but a missing entry gives way to the others', () => {
  const { container } = renderInKit(
    <GridView
      numColumns={4}
      data={['a', 'b', 'c', 'd', 'e', null]}
      renderItem={(item, index) => <Text>{item + index}</Text>}
    />,
  )
  // Rows are recognised by having more than two children, so a last row without its empty cells
  // would drop out of the result.
  const rows = [...container.querySelectorAll('*')].filter(({ children }) => children.length > 2)
  // Six entries in rows of four leave two places over. The second row counts 3: the cell of "e"
  // and those two places, with nothing for the null.
  expect(rows.map(({ textContent, children }) => [textContent, children.length])).toEqual([
    ['a0b1c2d3', 4],
    ['e4', 3],
  ])
})

test('a bottom sheet asks to be closed from around it, by its mark and by the back button', async () => {
  const onClose = vi.fn()
  const { rerender } = renderInKit(
    <BottomSheet visible title="Offer" onClose={onClose}>
      <Text>Save more</Text>
    </BottomSheet>,
  )
  fireEvent.click(screen.getByText('Save more'))
  expect(onClose).not.toHaveBeenCalled()
  fireEvent.click(screen.getByTestId('sheet-background'))
  fireEvent.click(screen.getByLabelText('Close'))
  await host.back()
  // One call for each way of closing. `visible` stays true in between, so the sheet is still there
  // to ask again.
  expect(onClose).toHaveBeenCalledTimes(3)

  rerender(<BottomSheet visible={false} title="Offer" onClose={onClose} />)
  expect(screen.queryByText('Offer')).toBeNull()
  // A hidden sheet must no longer react to the back button, so the count stays at three.
  await host.back()
  expect(onClose).toHaveBeenCalledTimes(3)
})
