/*
 * Drives the loan tab home through the simulator: a test opens the page with a named example
 * account, acts as the user or the host, then looks at the screen, the requests and the host's
 * record. Handlers set with `server.use` replace the simulated reply, and `repay` changes the
 * simulated debt behind the page's back. The last tables call the repayment actions, the due-date
 * model and the theme parser directly, without a page.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { ACCOUNT_TYPE } from 'app/constants'
import { wait } from 'app/utils'
import { expect, test } from 'vitest'
import { repay } from '../../../../simulator/backend/loans/book'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { host, later, openPage, requests, server } from '../../../../simulator/testing'
import { MOBILE_INSTALLMENT_STANDALONE_PATH } from '../shared/mobileInstallmentHome'
import { calcDueStatus, dueCopy } from './model'
import { onLoanTabHomeRepay, onLoanTabHomeRepayAmount } from './repaymentActions'
import { parseProductTheme } from './theme'

const HOME = '/api/scene-lending-product/loanTab/home'
const DAY = 86_400_000

/**
 * The platform is passed on just when given, so that `openPage` otherwise applies its own default.
 */
const open = (example: string, platform?: 'ios') =>
  openPage('LoanTabHome', {}, { example, ...(platform && { platform }) })
/**
 * Looks the tab up at once and throws if it is missing, so the page must have been awaited before.
 */
const select = (name: string) => fireEvent.click(screen.getByRole('tab', { name }))

test('a visitor sees offers without a request, and a press opens the sign-in', async () => {
  await open('signedOut')
  await screen.findByText('Get Money Now')
  expect(screen.queryByText(/₦/)).toBeNull()
  fireEvent.click(screen.getByText('Get Money Now'))
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
  expect(requests(HOME)).toEqual([])
})

test('a visitor stays on the tab of their choice', async () => {
  await open('signedOut')
  await screen.findByText('Get Money Now')
  select('Repayment')
  // For a signed-in member this notice brings the loan tab to the front; a visitor must stay where
  // they are.
  await host.notify('NoticeLoanTabHomeSyncTabFromRepayment')
  await host.show('another app')
  await host.show('this app')
  // Nothing visible is expected to change, so there is nothing to poll for; the pause gives an
  // unwanted switch time to show.
  await wait(300)
  expect(screen.getByRole('tab', { name: 'Repayment' }).getAttribute('aria-selected')).toBe('true')
})

test.each(['CFRONT_000003', 'CFRONT_000009'])('the code %s leads to the guest view', async code => {
  server.use(post(HOME, () => fail(code)))
  await open('oneLoan')
  fireEvent.click(await screen.findByText('Get Money Now'))
  // The press must lead to the sign-in and must not start a credit application at the host.
  expect([host.calls('navigateToLoginOrRegisterPage').length, host.commandsSent('credit/auth')]).toEqual([1, []])
  select('Repayment')
  expect(await screen.findByText('No Repayment Records')).toBeTruthy()
})

test('two presses ask the host for one borrowing', async () => {
  await open('canBorrow')
  // The presses follow one another without a pause, so the second comes while the first is still
  // being handled.
  for (const button of await screen.findAllByRole('button', { name: 'Borrow' })) fireEvent.click(button)
  await expect
    .poll(() => host.commandsSent('credit/routeManager'))
    .toEqual([
      {
        key: 'borrowPermissonCheck',
        loanProduct: 'INSTALLMENT_LOAN',
        productSubId: 1,
        availableBalance: 30_000_000,
        path: '',
        sceneSource: 2,
      },
    ])
})

test.each([
  ['needApply', 'Apply'],
  ['borrowed', 'Borrow'],
])('an offer with the status %s has a button although the reply names none', async (status, button) => {
  // The record carries a status but no button text, so the label has to come from the status.
  server.use(post(HOME, () => ok({ productContentInfo: [{ loanProduct: 'CASH_LOAN', status, enable: 1 }] })))
  await open('canBorrow')
  expect(await screen.findByRole('button', { name: button })).toBeTruthy()
})

test('a tab fails by itself, and recovers where the user is', async () => {
  await open('repaymentTabOffline')
  await screen.findByText('Cash Loan')
  select('Repayment')
  fireEvent.click(await screen.findByText('Refresh'))
  // This text belongs to the repayment tab, so the refresh must load it without leading back to
  // the loans.
  expect(await screen.findByText('Total Outstanding')).toBeTruthy()
})

test('the notice after a repayment brings new figures and the loan tab', async () => {
  await open('overdue')
  await screen.findByText('₦50,000 to repay')
  select('Repayment')
  // Amounts are in minor units: 1,000,000 is ₦10,000, which takes the debt from ₦50,000 to
  // ₦40,000.
  repay(ACCOUNT_TYPE.CASH_LOAN, 1_000_000, 'RP1')
  await host.notify('NoticeLoanTabHomeSyncTabFromRepayment')
  expect(await screen.findByText('₦40,000 to repay')).toBeTruthy()
})

test('a return without an answer leaves what was read', async () => {
  await open('overdue')
  await screen.findByText('₦50,000 to repay')
  // Replaced after the first reading, so just the request made on return fails.
  server.use(post(HOME, () => fail('SYS_0500', 'Busy')))
  await host.show('another app')
  await host.show('this app')
  // One request came from opening and one from the return. Waiting for the second keeps the check
  // below from passing before the failure.
  await expect.poll(() => requests(HOME)).toHaveLength(2)
  expect([!!screen.queryByText('₦50,000 to repay'), host.toasts]).toEqual([true, []])
})

test('who returns while the figures are still on their way sees those of the second return', async () => {
  await open('overdue')
  await screen.findByText('₦50,000 to repay')
  // `reply` holds its failure back until `answer` is called.
  const { answer, reply } = later(fail('SYS_0500', 'Busy'))
  const comeBack = async () => {
    await host.show('another app')
    await host.show('this app')
  }
  server.use(post(HOME, reply))
  await comeBack()
  // The first return's request must have reached the held handler before the handlers are reset,
  // or it would get the normal reply.
  await expect.poll(() => reply).toHaveBeenCalled()
  repay(ACCOUNT_TYPE.CASH_LOAN, 1_000_000, 'RP1')
  server.resetHandlers()
  await comeBack()
  // The held request now fails, after the second return. ₦40,000 can therefore come just from a
  // later reading, not from the one already under way.
  answer()
  await screen.findByText('₦40,000 to repay')
})

test('the guide is tapped through once', async () => {
  await open('guide')
  fireEvent.click(await screen.findByRole('button', { name: 'Next' }))
  // The button is looked up again, as the first press may have replaced it with the next step's.
  fireEvent.click(screen.getByRole('button', { name: 'Next' }))
  await expect.poll(() => requests('/api/scene-lending-product/loanTab/onboarding/read')).toHaveLength(1)
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Next' })).toBeNull())
})

test('iOS lists no phone financing', async () => {
  await open('allProducts', 'ios')
  await screen.findByText('Cash Loan')
  select('Repayment')
  // Waits for the tab's content first: on an unloaded tab the missing text would prove nothing.
  await screen.findByText('Loan History')
  expect(screen.queryByText('Phone Financing')).toBeNull()
})

/**
 * Bill 7 is cleared, so a target with `billId` 8 shows that the first open bill was picked.
 */
const bill = {
  cardNo: '62',
  detailList: [
    { billId: 7, currentCleared: true },
    { billId: 8, currentCleared: false },
  ],
}

// The number is the count of outstanding bills. For the amount press on `KOVALO_CARD`, 1 opens
// that bill and 2 opens the list of terms. An unknown product still gets the general page from one
// action, but nothing from the other.
test.each([
  [onLoanTabHomeRepay, 'CASH_INSTANT_LOAN', 0, { screen: 'LoanRepayHome', billId: 8, loanProduct: 'CASH_LOAN' }],
  [onLoanTabHomeRepay, 'KOVALO_CARD', 1, { screen: 'KovaloCardRepaymentHome', billId: 0 }],
  [onLoanTabHomeRepay, 'YA_CARD', 0, { screen: 'LoanVelto' }],
  [onLoanTabHomeRepayAmount, 'KOVALO_CARD', 1, { screen: 'KovaloCardRepayment', billId: 8 }],
  [onLoanTabHomeRepayAmount, 'KOVALO_CARD', 2, { screen: 'KovaloCardMultiTerms' }],
  [onLoanTabHomeRepayAmount, 'KOVALO_BUSINESS_LOAN', 0, { screen: 'LoanOutstandingBill', accountType: 14 }],
  [onLoanTabHomeRepay, 'HIRE_PURCHASE', 0, { screen: MOBILE_INSTALLMENT_STANDALONE_PATH }],
  [onLoanTabHomeRepay, 'OTHER', 0, { screen: 'LoanRepayHome', billId: 8, loanProduct: 'OTHER' }],
  [onLoanTabHomeRepayAmount, 'OTHER', 0, undefined],
])('press %# leads to its screen', (press, loanProduct, outstandingBillCount, target) => {
  press({ ...bill, loanProduct, outstandingBillCount })
  // A screen of the layer is the text after the last "=" of its path; a host path without "="
  // stays whole and is compared as it is.
  const opened = host.pages.map(({ path, params }) => ({ screen: path.split('=').at(-1), ...params }))
  // An empty list matches just an empty list, so a missing target means that no page opened.
  expect(opened).toMatchObject(target ? [target] : [])
})

// 7 and 8 are the two sides of the limit at which the wording changes from a count of days to a
// date. The fee of 50,000 minor units reads ₦500 and appears just in the late row.
test.each([
  [-1, /^Due on \w+ \d\d, Late Repayment Fee ₦500 for 1 day$/],
  [0, /^Today$/],
  [7, /^In 7 days$/],
  [8, /^Due on \w+ \d\d \(in 8 days\)$/],
])('due in %i days reads %s', (inDays, text) => {
  const { kind, days, dateText } = calcDueStatus(Date.now() + inDays * DAY, Date.now())
  expect(dueCopy(kind, days, dateText, 50_000)).toMatch(text)
})

test("a bad value in the server's theme keeps its default", () => {
  // A zero height, a blank colour and a list as radius are refused, while the text "24" is
  // accepted as a number. `titleFont` has a size but no colour, so just its colour falls back.
  const themeConfig = { cardHeight: 0, iconSize: '24', cardBg: ' ', statusTagRadius: [1], titleFont: { fontSize: 18 } }
  expect(parseProductTheme({ themeConfig })).toMatchObject({
    cardHeight: 202,
    iconSize: 24,
    cardBg: '#FFFFFF',
    statusTagRadius: { topLeft: 12 },
    titleSize: 18,
    titleColor: '#202046',
  })
})
