/*
 * Checks the bubble's position as plain arithmetic, without rendering, and then the menu as a user
 * meets it: open, choose, closed again.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { Popover } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../simulator/testing'
import { type Placement, placeBubble } from './place'

const screenSize = { width: 360, height: 640 }
const at = (x: number, y: number) => ({ x, y, width: 24, height: 24 })

// In the first row the trigger's middle is 168 + 12 = 180, so a bubble 200 wide starts at 80 and
// its caret sits at 100. In the last, 612 + 100 would pass the limit of 632, so the bubble goes
// above, at 580 - 8 - 100 = 472.
test.each<[string, { x: number; y: number }, Placement, object]>([
  ['under the middle', { x: 168, y: 100 }, 'bottom', { left: 80, top: 132, caret: 100, isAbove: false }],
  ['inside the left edge', { x: 16, y: 100 }, 'bottom', { left: 8, caret: 20 }],
  ['inside the right edge', { x: 330, y: 100 }, 'bottom', { left: 152, caret: 180 }],
  ['flush with the trigger', { x: 320, y: 16 }, 'bottom-right', { left: 144, top: 48, caret: 180 }],
  ['above, where there is no room below', { x: 168, y: 580 }, 'bottom', { top: 472, isAbove: true }],
])('a bubble opens %s', (_, { x, y }, placement, place) => {
  const bubble = { width: 200, height: 100 }
  // Compares only the fields that a row names.
  expect(placeBubble({ trigger: at(x, y), bubble, screen: screenSize, placement, offset: 0 })).toMatchObject(place)
})

test('a menu tells what was chosen and closes; the back button closes it too', async () => {
  const clickItem = vi.fn()
  const items = [{ title: 'Coupons' }, { title: 'Loans', key: 'loans' }, { title: <b>Help</b> }]
  renderInKit(
    <Popover.Items items={items} clickItem={clickItem}>
      <b>Menu</b>
    </Popover.Items>,
  )
  // The bubble is drawn only once the trigger has been measured, so opening waits for a row to
  // appear.
  const open = async () => {
    fireEvent.click(screen.getByText('Menu'))
    await screen.findByText('Coupons')
  }
  // Each round opens the menu again, which also shows that closing leaves the trigger usable.
  for (const title of ['Coupons', 'Loans', 'Help']) {
    await open()
    await act(async () => void fireEvent.click(screen.getByText(title)))
    expect(screen.queryByText('Coupons')).toBeNull()
  }
  expect(clickItem.mock.calls).toEqual([
    [{ title: 'Coupons', key: 'Coupons_0', index: 0 }],
    [{ title: 'Loans', key: 'loans', index: 1 }],
    [{ index: 2 }],
  ])

  await open()
  await host.back()
  expect(screen.queryByText('Coupons')).toBeNull()
})
