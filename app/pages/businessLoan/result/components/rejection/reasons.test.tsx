/*
 * Walks through a list too long for the section: open the sheet, confirm, open it again and
 * resubmit.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { layOut, renderInKit } from '../../../../../../simulator/testing'
import { RejectReasonsSection } from '.'

test('reasons that overflow are all in a sheet, whose right button alone resubmits', async () => {
  layOut()
  const resubmit = vi.fn()
  // Makes 101 reasons, one blank and then 2 to 101. The section lists 100, so the last can appear
  // only in the sheet.
  const reasons = [' ', ...Array.from({ length: 100 }, (_, index) => `Reason ${index + 2}`)]
  renderInKit(<RejectReasonsSection reasons={reasons} onRightButtonPress={resubmit} />)
  expect(screen.getByText('1. Unknown reason')).toBeTruthy()
  expect(screen.queryByText('Reason 101')).toBeNull()

  // Waits for the button, which appears only after the layout has settled.
  fireEvent.click(await screen.findByText('View All'))
  await screen.findByText('Reason 101')
  fireEvent.click(screen.getByText('Confirm'))
  expect(resubmit).not.toHaveBeenCalled()
  fireEvent.click(screen.getByText('View All'))
  fireEvent.click(await screen.findByText('Resubmit'))
  expect(resubmit).toHaveBeenCalledOnce()
})
