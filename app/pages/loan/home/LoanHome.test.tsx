/*
 * Runs the loan home against a simulated host and backend, and checks what the member sees, which
 * requests go out and which pages open. A test opens the home, mostly for a named example member,
 * acts on it, and then reads the records of host and server. Replies, network faults and host
 * facts are changed before the step that should meet them.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react'
import { ACCOUNT_TYPE } from 'app/constants'
import { resetLastTime } from 'app/utils'
import { afterEach, expect, test } from 'vitest'
import { repay } from '../../../../simulator/backend/loans/book'
import { credit, DECLINED } from '../../../../simulator/backend/loans/credit'
import { decisions } from '../../../../simulator/backend/loans/creditResult'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { stage } from '../../../../simulator/host/stage'
import { enterContainer, host, network, openPage, requests, server } from '../../../../simulator/testing'
import { CreditManager } from '../credit'
import { loadThemeCache, parseLoanHomeThemeResponse } from './theme'

/**
 * The paths serve both to pick recorded requests and to replace replies. They must equal what the
 * page calls, since an expectation of no requests would also hold for a mistyped path.
 */
const HOME = '/api/velto-service/mainLoan/queryLoanHomeData'
const THEME = '/api/velto-service/mainLoan/queryAppMainConfig'
const CHECK = '/api/velto-service/api/231215/queryWithdrawPreCheckV1'
const SIGN = '/api/velto-service/mainLoan/signProtocol'

// The manager is a singleton that outlives the unmounted page, so without this a test could start
// with data of the one before.
afterEach(() => CreditManager.getInstance().clearData())

const open = (example: string) => openPage('LoanHome', {}, { example })
const hasHostLoader = () => stage.getState().loader !== undefined
/**
 * Takes what follows the last `=` of the path as the screen's name, and puts the page's parameters
 * beside it so that one object can be compared.
 */
const opened = () => host.pages.map(({ path, params }) => ({ screen: path.split('=').at(-1), ...params }))

/** Presses the first or a later element with that text, twice at once. */
async function tap(text: string, index = 0) {
  // An index of -1 takes the last match, for a text that stands both on a card and in a dialog
  // above it.
  const element = (await screen.findAllByText(text)).at(index) as HTMLElement
  // Forgets the previous tap, which could otherwise make the guard swallow the first click too.
  // The second click follows without a reset, so expectations of exactly one request or page also
  // test that guard.
  resetLastTime()
  fireEvent.click(element)
  fireEvent.click(element)
}

/**
 * Hides the app and shows it again, for the code that listens with `useOnComeBack`.
 */
async function comeBack() {
  await host.show('another app')
  await host.show('this app')
}

test('a visitor signs in only on wish and with consent; after the sign-in the products load', async () => {
  await open('signedOut')
  // The box starts ticked, so this click withdraws the consent and the button must do nothing. The
  // second click further down gives it back.
  fireEvent.click(await screen.findByRole('checkbox'))
  await tap('Get Money Now')
  expect(host.showing).toBeUndefined()

  fireEvent.click(screen.getByRole('checkbox'))
  await tap('Get Money Now')
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
  expect(requests(HOME)).toEqual([])
  // Completes the sign-in at the host. The page reads the member's id again only on the return
  // that follows.
  await host.answer()
  await comeBack()
  expect(await screen.findByText('₦300,000')).toBeTruthy()
})

test.each([
  ['offline', 'No Network Connection', 'Refresh'],
  ['refuse', 'Loading Failed', 'Retry'],
] as const)('a home that fails (%s) says so, and recovers', async (mode, title, button) => {
  // Set before the page opens, so that the first load already fails; `only` limits the fault to
  // the home's figures.
  Object.assign(network, { mode, only: HOME })
  await openPage('LoanHome')
  await screen.findByText(title)
  expect(screen.queryByText(/queryDataInfo/)).toBeNull()
  network.mode = 'normal'
  await tap(button)
  expect(await screen.findByText('₦300,000')).toBeTruthy()
})

test('back on the home the figures are new; when they cannot be read, the old ones go', async () => {
  await open('overdue')
  await screen.findByText('Overdue 5 Days')
  // Amounts are in hundredths of a naira: 1,000,050 is ₦10,000.50, which leaves ₦39,999.50 of
  // ₦50,000.
  repay(ACCOUNT_TYPE.CASH_LOAN, 1_000_050, 'R1')
  await comeBack()
  await screen.findByText('₦39,999.50')

  server.use(get(HOME, () => fail('VL000500')))
  await comeBack()
  await screen.findByText('Loading Failed')
  // A failed refresh must not leave an outdated debt on the screen, and the failure view makes a
  // toast needless.
  expect([screen.queryByText('₦39,999.50'), host.toasts]).toEqual([null, []])

  server.use(get(HOME, () => fail('CFRONT_000003')))
  await comeBack()
  expect(await screen.findByText('₦500,000')).toBeTruthy()
})

test('the figures fall when the container of a repayment closes, which brings no resume', async () => {
  await open('overdue')
  await tap('Repay')
  const repayment = await enterContainer()
  repay(ACCOUNT_TYPE.CASH_LOAN, 1_000_050, 'R1')
  // Closing the container has to trigger the reload by itself, hence no `comeBack()` here.
  repayment.unmount()
  expect(await screen.findByText('₦39,999.50')).toBeTruthy()
})

test('the server’s theme is kept for the next start; what cannot be read stays the layer’s own', async () => {
  await open('canBorrow')
  await screen.findByText('Invite Friends')
  // Polled, because the theme is stored asynchronously and may come after the cards.
  await expect.poll(loadThemeCache).toMatchObject({ domain: 'bank', version: 'network' })
  expect((await loadThemeCache())?.payload.themeConfig.dark).not.toEqual([])
  expect(parseLoanHomeThemeResponse({ MAIN_LOAN_STYLE_CONFIG_GT690: '{', MAIN_LOAN_ACTIVITY_CONFIG: 'null' })).toEqual({
    themeConfig: { light: [], dark: [] },
    kingkongContentConfig: [],
    mainConfig: {},
  })

  // One half can be used and the other cannot, which shows that the parts are judged separately
  // and not as a whole.
  const half = '{"light":[{"style":"normal"}],"dark":null}'
  server.use(post(THEME, () => ok({ APP_MAIN_CONFIG_250715: '{', MAIN_LOAN_STYLE_CONFIG_GT690: half })))
  // Unmounts the first home, so that the next one starts with the theme stored by it.
  cleanup()
  await open('canBorrow')
  await screen.findByText('₦300,000')
  await waitFor(() => expect(screen.queryByText('Invite Friends')).toBeNull())
  const kept = (await loadThemeCache())?.payload
  // For broken input the parser alone gives `{}` and `[]`, as checked above. Values that are not
  // empty here show that a fallback was filled in before the theme was stored.
  expect(kept?.mainConfig).not.toEqual({})
  expect(kept?.themeConfig.light).toEqual([{ style: 'normal' }])
  expect(kept?.themeConfig.dark).not.toEqual([])
})

test.each([
  ['new', 'Get Money Now', { key: 'startCreditApply', style: 'extraWithButton' }],
  ['declined', 'Declined. Tap to apply again', { key: 'startCreditApplyWithReview', applyId: DECLINED }],
])('below 7.19.0 the host takes the application of a member who is %s', async (example, button, command) => {
  // The last step below the limit of 7.19.0, set before the page can read the version.
  host.facts.version = '7.18.9'
  await open(example)
  await tap(button)
  await expect
    .poll(() => host.commandsSent('credit/routeManager'))
    .toEqual([{ ...command, loanProduct: 'CASH_LOAN', source: 'HOME' }])
})

test.each([
  ['new', 'Get Money Now'],
  ['declined', 'Declined. Tap to apply again'],
])('a member who is %s applies, and the card shows the review', async (example, button) => {
  credit.steps = []
  Object.assign(decisions, { verdict: 'review', readsLeft: 0 })
  await open(example)
  await tap(button)
  await host.answer('Allow')
  // Polled until the request is recorded; a length of one also rules out a second application from
  // the double tap.
  await expect.poll(() => requests('/api/cfront/cashLoan/submit')).toHaveLength(1)
  await tap('Done')
  expect(await screen.findByText('Your application is under review')).toBeTruthy()
})

test.each([
  ['canBorrow', 'INSTALLMENT_LOAN', 30_000_000, { pageName: 'LoanBorrowVeltoLoan', params: { accountType: 9 } }],
  ['merchant', 'KOVALO_BUSINESS_LOAN', 250_000_000, { pageName: 'LoanBorrowHome', params: { accountType: 14 } }],
])('the host checks the borrowing of "%s"', async (example, loanProduct, availableBalance, page) => {
  await open(example)
  await tap('Borrow')
  // Skips the first surface, which is the home itself.
  await expect.poll(() => stage.getState().surfaces.slice(1)).toMatchObject([page])
  expect(host.commandsSent('credit/routeManager')).toEqual([
    { key: 'borrowPermissonCheck', loanProduct, availableBalance, path: '', productSubId: 1, sceneSource: 2 },
  ])
})

test.each([
  ['oneLoan', 'Repay', { screen: 'LoanRepayHome', billId: 7001, loanProduct: 'INSTALLMENT_LOAN' }],
  ['oneLoan', '₦43,200', { screen: 'LoanOutstandingBill', billId: 7001, accountType: 9 }],
  ['severalLoans', 'Repay', { screen: 'LoanRepayMix' }],
  ['waiver', 'Settle Now', { screen: 'LoanRepayHome', loanProduct: 'CASH_LOAN' }],
])('%s: "%s" opens its screen once', async (example, text, page) => {
  await open(example)
  await tap(text)
  // `toMatchObject` tolerates further parameters but compares the length of an array, so a page
  // opened twice would fail.
  expect(opened()).toMatchObject([page])
})

test('the layer’s own check lets a member through to the borrow page', async () => {
  await open('checkPasses')
  await tap('Borrow')
  // The strict `toEqual` also fixes the parameters: no others may be passed to the borrow page.
  await expect.poll(opened).toEqual([{ screen: 'LoanBorrowVeltoLoan', accountType: 9, Home_Source: 'finance_tab' }])
  expect(requests(CHECK)).toEqual([
    {
      loanProduct: 'INSTALLMENT_LOAN',
      queryFirstLoan: false,
      loanSource: 23,
      protocolType: 1,
      loanAmount: 30_000_000,
      productSubId: 1,
    },
  ])
  expect(hasHostLoader()).toBe(false)
})

test('no loader covers the authorisation; agreeing signs it, and the steps lead to the borrow page', async () => {
  credit.steps = []
  await open('checkAsksToSign')
  await tap('Borrow')
  await screen.findByText('Automatic Repayment Authorization')
  // A loader still showing would lie over the sheet that the member has to answer.
  expect(hasHostLoader()).toBe(false)
  await tap('Agree')
  await host.answer('Allow')
  await expect.poll(opened).toMatchObject([{ screen: 'LoanBorrowVeltoLoan' }])
  expect(requests(SIGN)).toEqual([{ protocolType: 1 }])
  expect(hasHostLoader()).toBe(false)
})

test('who closes the authorisation signs nothing', async () => {
  await open('checkAsksToSign')
  await tap('Borrow')
  const close = await screen.findByLabelText('Close')
  // The asynchronous `act` lets promises settled by the closing run on before the next line claims
  // that nothing happened.
  await act(async () => fireEvent.click(close))
  expect([requests(SIGN), opened(), host.showing, hasHostLoader()]).toEqual([[], [], undefined, false])
})

test.each([
  ['checkFindsLoan', 'Loan_Block_Pop_Show', true],
  ['checkFindsArrears', 'Loan_Overdue_Pop_Show', false],
])('%s: a reminder leads to the repayment', async (example, name, canCancel) => {
  await open(example)
  await tap('Borrow', -1)
  await screen.findByText('Reminder')
  expect([!!screen.queryByText('Cancel'), hasHostLoader()]).toEqual([canCancel, false])
  // The last match is the reminder's button, since a card of the home may carry the same text.
  await tap('Repay', -1)
  expect(opened()).toMatchObject([{ screen: 'LoanRepayHome', loanProduct: 'CASH_LOAN' }])
  expect(host.events).toContainEqual({ name, record: { accountType: '7' } })
  // The same repayment can start from the home's card; a press in the reminder must not be counted
  // as that.
  expect(host.events.map(event => event.name)).not.toContain('Loan_Home_Repay_Click')
})

// Three ways to say no: a successful reply that forbids the credit, a failure with its own
// message, and a failure without one, for which a general text appears.
test.each([
  [ok({ canCredit: { can: false, msg: 'Not before 6:00 AM' } }), 'Not before 6:00 AM'],
  [fail('VL000420', 'This account is closed'), 'This account is closed'],
  [fail('VL000420'), 'The network is busy, please try again later.'],
])('a check that says no tells why, and ends the loader', async (reply, text) => {
  server.use(post(CHECK, () => reply))
  await open('checkPasses')
  await tap('Borrow')
  await screen.findByText(text)
  // Both are awaited together, as the loader may end slightly after the text appears.
  await waitFor(() => expect([opened(), hasHostLoader()]).toEqual([[], false]))
})
