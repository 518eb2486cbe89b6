/*
 * Checks the three ways in which an open sheet asks its owner to close it, and that a hidden sheet
 * neither renders nor answers the back button.
 */
import { fireEvent, screen } from '@testing-library/react'
import { Text } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../../simulator/testing'
import { BottomSheet } from './BottomSheet'

test('a bottom sheet asks to be closed from around it, by its mark and by the back button', async () => {
  const onClose = vi.fn()
  const { rerender } = renderInKit(
    <BottomSheet visible title="Offer" onClose={onClose}>
      <Text>Save more</Text>
    </BottomSheet>,
  )
  fireEvent.click(screen.getByText('Save more'))
  expect(onClose).not.toHaveBeenCalled()
  // The mock never hides the sheet, so one open sheet can take all three requests in turn.
  fireEvent.click(screen.getByTestId('sheet-background'))
  fireEvent.click(screen.getByLabelText('Close'))
  await host.back()
  expect(onClose).toHaveBeenCalledTimes(3)

  rerender(<BottomSheet visible={false} title="Offer" onClose={onClose} />)
  expect(screen.queryByText('Offer')).toBeNull()
  // The count stays at three because hiding the sheet removed its back button listener.
  await host.back()
  expect(onClose).toHaveBeenCalledTimes(3)
})
