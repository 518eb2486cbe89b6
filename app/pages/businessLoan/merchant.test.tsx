/*
 * Walks one merchant through the whole journey against the simulated back-end: apply, verify the
 * BVN, borrow, add a guarantor, then look at the loan home. The steps share the simulator's state,
 * so their order matters and each amount follows from those before it. The helpers wait for the
 * page instead of assuming that it has rendered.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { beforeEach, expect, test } from 'vitest'
import { reviewers } from '../../../simulator/backend/businessLoan/decisions'
import { applications } from '../../../simulator/backend/businessLoan/nodes'
import { enterContainer, host, openPage, requests } from '../../../simulator/testing'
import { resetBusinessLoanRoute } from './route/testing'

const PATIENT = { timeout: 10_000 }

beforeEach(resetBusinessLoanRoute)

/**
 * Earlier screens stay mounted, so a text can occur more than once. The last match in the document
 * is taken.
 */
const last = async (text: string | RegExp) => (await screen.findAllByText(text, {}, PATIENT)).at(-1) as HTMLElement

async function tap(text: string | RegExp) {
  // Waits until no ancestor is disabled, then looks the element up again, since a render may have
  // replaced it meanwhile.
  await waitFor(async () => expect((await last(text)).closest('[aria-disabled="true"]')).toBeNull(), PATIENT)
  const target = await last(text)
  resetLastTime()
  fireEvent.click(target)
}

async function type(placeholder: string, value: string) {
  const fields = await screen.findAllByPlaceholderText(placeholder, {}, PATIENT)
  fireEvent.change(fields.at(-1) as HTMLElement, { target: { value } })
}

/** Taps a text that makes the host open a screen in a new container, and continues there. */
async function follow(text: string) {
  const opened = () => host.pages.length + host.commandsSent('page/open').length
  // Counted before the tap; otherwise a screen that opens at once would already be included and
  // the poll would never see an increase.
  const before = opened()
  await tap(text)
  await expect.poll(opened, PATIENT).toBeGreaterThan(before)
  return enterContainer()
}

test('a merchant is approved, borrows, and gets more; the entry and the loan home know of it', async () => {
  // Leaves the BVN page as the application's only node, so one "Confirm" there completes it.
  applications.nodeIds = ['bvnCredit']
  reviewers.decideAt = 1
  const entry = await openPage('BusinessLoanPreEntry')
  await tap('Apply Now')
  expect(requests('/api/sme-bff-product/merchant/loan/queryProgressPageInfo')).toHaveLength(1)
  await type('Enter your expected amount', '750000')
  await tap('Monthly')
  await tap('91 - 120 days')
  fireEvent.click(screen.getByPlaceholderText('Select Loan Purpose'))
  await tap('Purchase Inventory')
  await tap('Confirm')
  // The picker has a "Confirm" too. Its options must be gone before the next tap, or that tap
  // could hit the picker instead of the page.
  await waitFor(() => expect(screen.queryByText('Pay off existing debt')).toBeNull())
  const node = await follow('Confirm')
  await type('Enter your 11-digit BVN', '22190418773')
  await tap('Confirm')
  await last('₦2,500,000')
  expect(screen.queryByText('Before')).toBeNull()

  const borrowing = await follow('Borrow Now')
  fireEvent.change(await screen.findByLabelText('Loan amount'), { target: { value: '900000' } })
  await last(/890,950/)
  await tap('Pay on due date')
  fireEvent.click(screen.getAllByRole('checkbox').at(-1) as HTMLElement)
  await tap('Borrow')
  await tap('I Know')
  await host.answer('paid')
  // Removes the old screens, so that the searches below cannot match their texts.
  for (const { unmount } of [borrowing, node, entry]) unmount()

  await openPage('BusinessLoanPreEntry')
  await last('Used ₦900,000')
  // The limit of 2,500,000 less the 900,000 borrowed.
  await last('₦1,600,000')
  await openPage('BusinessLoanGuarantorStatus')
  await follow('Add a Guarantor')
  await type('Enter your 11-digit BVN', '22190418773')
  await tap('Confirm')
  await last('₦3,500,000')

  // The guarantor raised the limit to 3,500,000; less the 900,000 still in use, 2,600,000 remains.
  const home = await openPage('LoanTabHome')
  await waitFor(() => expect(home.container.textContent).toContain('₦2,600,000'), PATIENT)
})
