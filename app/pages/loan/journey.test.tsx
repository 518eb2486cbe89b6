/*
 * Plays whole loan journeys through the rendered screens against a simulated back-end and host.
 * The tests first put the simulator into a state, open a page, press buttons with `tap`, move into
 * containers with `enter` and reply for the host with `host.answer`. Checks read mostly what the
 * screens show, and in places the simulator's own books. The simulated state is shared by the
 * whole module, so a test sets what it depends on before it opens a page.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { ACCOUNT_TYPE } from 'app/constants'
import { DAY, resetLastTime } from 'app/utils'
import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import { openBills } from '../../../simulator/backend/loans/book'
import { credit } from '../../../simulator/backend/loans/credit'
import { decisions } from '../../../simulator/backend/loans/creditResult'
import { applicant, savedInfos } from '../../../simulator/backend/loans/creditSteps'
import { borrowed } from '../../../simulator/backend/loans/members'
import { ok, post } from '../../../simulator/backend/reply'
import { balanceOf } from '../../../simulator/backend/savings/ledger'
import { topLayer } from '../../../simulator/host/stage'
import { enterContainer, host, later, openPage, requests, server } from '../../../simulator/testing'
import { resetActionGuards } from './actions/guards'
import { CreditManager } from './credit'
import { CreditType } from './shared/constants'

// The manager is one instance for the whole module, so data left in it would reach the next test.
afterEach(() => CreditManager.getInstance().clearData())

/** Presses the topmost button of that name, once it takes presses. */
async function tap(name: string) {
  // The query runs again until it passes: a missing button throws, and so does one that is still
  // disabled. Of several with the same name the last in the document is taken, as screens beneath
  // stay rendered; `hidden` also admits buttons outside the accessibility tree.
  const button = await waitFor(() => {
    const found = screen.getAllByRole('button', { name, hidden: true }).at(-1) as HTMLElement
    expect(found.getAttribute('aria-disabled')).not.toBe('true')
    return found
  })
  // Both resets come after the wait and directly before the click, so nothing noted by an earlier
  // press can hold this one back.
  resetLastTime()
  resetActionGuards()
  fireEvent.click(button)
}

/** Goes into the container that the host opens for that screen. */
async function enter(pageName: string) {
  // The host opens the layer some time after the press. Entering before its name matches could
  // land in the container that was on top until then.
  await waitFor(() => expect(topLayer()?.pageName).toBe(pageName))
  return within((await enterContainer()).container)
}

// The steps build on each other: the limit of ₦80,000 falls to ₦30,000 by borrowing ₦50,000,
// returns with the repayment and ends at ₦90,000 after the photo. `expectBothHomes` runs after
// each of these changes.
test.each(['android', 'ios'] as const)(
  'a new member applies, borrows, repays and raises the limit, and both homes agree: %s',
  async platform => {
    applicant.info = savedInfos.onJob
    credit.steps = ['Personal Information']
    decisions.readsLeft = 0
    const { container: home } = await openPage('LoanHome', {}, { platform, example: 'new' })
    // Read before any money moves, for the comparison after the repayment.
    const wallet = balanceOf('balance')

    /** The older home has stayed open all the while. */
    async function expectBothHomes(available: string, owed?: string) {
      // The journey must have come back to the older home first; otherwise the second home would
      // open above a container that is still closing.
      await waitFor(() => expect(topLayer()?.pageName).toBe('LoanHome'))
      const { container: tabs } = await openPage('LoanTabHome', {}, { platform })
      // The two homes word the debt differently, and one pattern group fits each. From "₦59,100 to
      // repay" the match holds the whole text, undefined and "₦59,100"; `findLast` picks the last
      // that is filled. With no match the result is undefined, which equals an omitted `owed`, so
      // leaving it out asserts that no debt is shown.
      const expectFigures = ({ textContent }: HTMLElement) => {
        expect(textContent).toContain(`Available Amount${available}`)
        expect(textContent.match(/Amount to Repay(₦[\d,]+)|(₦[\d,]+) to repay/)?.findLast(Boolean)).toBe(owed)
      }
      await waitFor(() => expectFigures(tabs))
      // The newer home is left before the older one is checked, which is never opened anew and so
      // has to bring its own figures up to date.
      await act(async () => topLayer()?.leave())
      await waitFor(() => expectFigures(home))
    }

    await tap('Get Money Now')
    await host.answer('Allow')
    await enter('PersonalInfoV2')
    await screen.findByDisplayValue('Harbour Foods Limited')
    await tap('Confirm')
    await screen.findByText('Borrow All')
    await tap('Back')
    await expectBothHomes('₦80,000')

    await tap('Borrow')
    const borrowing = await enter('LoanBorrowVeltoLoan')
    fireEvent.change(await borrowing.findByLabelText('Loan amount'), { target: { value: '50000' } })
    // ₦59,100 is what will be owed for ₦50,000. Waiting for it makes sure that the plan for the
    // new amount has arrived before the order.
    await borrowing.findAllByText('₦59,100.00')
    fireEvent.click(borrowing.getByLabelText('I agree'))
    await tap('Borrow')
    await host.answer('paid')
    await enter('LoanBorrowResult')
    await tap('Complete')
    await expectBothHomes('₦30,000', '₦59,100')

    await tap('Repay')
    await (await enter('LoanRepayHome')).findByDisplayValue('59,100')
    await tap('Repay')
    await host.answer('paid')
    await enter('LoanRepayResult')
    await tap('Back to Home')
    await expectBothHomes('₦80,000')
    // In minor units: ₦50,000 came in and ₦59,100 went out, so the wallet is down by ₦9,100, or
    // 910,000.
    expect(wallet - balanceOf('balance')).toBe(910_000)

    // This press finds its text inside the older home and bypasses `tap`, so the guards are reset
    // by hand.
    resetActionGuards()
    fireEvent.click(within(home).getByText('Raise Limit'))
    const centre = await enter('FinanceManager')
    await tap('Take a photo')
    await host.answer()
    await centre.findByText('₦90,000')
    await tap('Back')
    await expectBothHomes('₦90,000')
  },
)

// Both tasks start from the same centre. The first is finished by the host alone, the second goes
// through a form before the host answers, and the centre must show each result without being
// opened again.
test('tasks that are done elsewhere raise the account from whose centre they were begun', async () => {
  await openPage('LoanTabHome')
  fireEvent.click((await screen.findAllByText('Increase Limit'))[0] as HTMLElement)
  await tap('Upgrade to Tier 3: Verify')
  await host.answer()
  await screen.findByText('Your credit limit has been increased by ₦25,000')
  await tap('Confirm')

  await tap('Verify NIN: Verify')
  fireEvent.change(await screen.findByPlaceholderText('Enter your 11-digit NIN'), { target: { value: '22417305816' } })
  await tap('Next')
  await host.answer(true)
  await tap('Continue')
  await screen.findByLabelText('Verify NIN: Approved')
  await screen.findByText('₦335,000')
})

test('the card of an application under review leads to its decision, and the home then offers the credit', async () => {
  decisions.readsLeft = 0
  const { container: home } = await openPage('LoanHome', {}, { example: 'underReview' })
  fireEvent.click(await screen.findByText('Your application is under review'))
  await (await enter('LoanCreditResult')).findByText('Borrow All')
  await tap('Back')
  await within(home).findByText('Available Amount')
})

test('a Velto bill that is repaid on the host’s page is gone from the Velto home', async () => {
  await openPage('LoanVelto', {}, { example: 'withBill' })
  await tap('Repay')
  await host.answer()
  // The new figure is awaited first: while the page still loads, the debt would be missing as well
  // and the next check would prove nothing.
  await screen.findByText('₦50,000.00')
  expect(screen.queryByText('Amount to Repay')).toBeNull()
})

test('an account that is unfrozen on the host’s page can borrow again', async () => {
  await openPage('LoanHome', {}, { example: 'frozen' })
  await tap('Unfreeze')
  await host.answer()
  await screen.findByRole('button', { name: 'Borrow' })
  expect(screen.queryByText('Frozen')).toBeNull()
})

test.each(['android', 'ios'] as const)(
  'a loan that is extended on the host’s page is due later: %s',
  async platform => {
    const { loanNo } = borrowed(ACCOUNT_TYPE.CASH_LOAN, 2_500_000, 3)
    await openPage('LoanRepayHome', { loanNo, accountType: ACCOUNT_TYPE.CASH_LOAN }, { platform })
    // Reads the simulator's book, not the screen. Without an open bill it gives 0, so a loan that
    // vanished could not pass as one extended by seven days.
    const dueAt = () => openBills(ACCOUNT_TYPE.CASH_LOAN)[0]?.dueAt ?? 0
    const before = dueAt()
    fireEvent.click(await screen.findByText('Extend Due Date'))
    await host.answer()
    expect(dueAt() - before).toBe(7 * DAY)
  },
)

test.each(['LoanHome', 'LoanTabHome'])('%s tells of a business application under review', async page => {
  await openPage(page, {}, { example: 'merchantUnderReview' })
  await screen.findByText(/under review|reviewing your application/)
})

test('a run for a higher limit shows the raised limit as loanable and as available', async () => {
  applicant.info = savedInfos.onJob
  credit.steps = ['Personal Information']
  await openPage('CreditApplyHome', { creditType: CreditType.RaiseAmount })
  await tap('Apply(InstallmentLoan)')
  await host.answer('Allow')
  await screen.findByDisplayValue('Harbour Foods Limited')
  await tap('Confirm')
  // Text queries match the whole string, so the amounts with and without decimals are two
  // different elements.
  await screen.findByText('₦370,000.00')
  await screen.findByText('₦370,000')
})

// Each page is paired with the request that brings its price. Coming back on the same day must not
// repeat that request; coming back a day later must, and the button stays off until a new price is
// known.
test.each([
  ['LoanBorrowHome', '/api/velto-service/v4/velto/repayment-plan'],
  ['LoanRepayHome', '/api/cfront/cashLoan/queryCurrentRepay'],
  ['MobileInstallmentRepayHome', '/api/velto-service/hirePurchase/queryRepaymentInfo'],
  ['MobileInstallmentDailyRepaymentHome', '/api/velto-service/hirePurchase/queryCurrentRepaymentPlan'],
] as const)('%s does not order at the price of yesterday', async (page, path) => {
  await openPage(page, {}, { example: 'default' })
  // A page may drop its button while it loads, so a missing one counts as off too.
  const isOff = () => {
    const button = screen.queryByRole('button', { name: /^(Borrow|Repay|Confirm)$/ })
    return !button || button.getAttribute('aria-disabled') === 'true'
  }
  async function comeBack() {
    await host.show('another app')
    await host.show('this app')
  }
  // The borrowing page keeps its button off until the terms are accepted.
  if (page === 'LoanBorrowHome') fireEvent.click(await screen.findByLabelText('I agree'))
  await waitFor(() => expect(isOff()).toBe(false))
  await comeBack()
  expect([requests(path).length, isOff()]).toEqual([1, false])

  // Only `Date` is faked. The real timers go on running, which the polling below relies on, and
  // the clock is restored even if the test fails.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + DAY })
  onTestFinished(() => void vi.useRealTimers())
  // This reply is held back until `answer` is called. It is installed after the first load, so it
  // catches just the request made on the next day.
  const late = later(ok())
  server.use(post(path, late.reply))
  await comeBack()
  // Once the handler has been called, the request is under way but unanswered, which is the moment
  // to check that the old price cannot be ordered.
  await expect.poll(() => late.reply.mock.calls).toHaveLength(1)
  expect(isOff()).toBe(true)
  // Without data the new price is not known either.
  await act(async () => late.answer())
  expect(isOff()).toBe(true)
})
