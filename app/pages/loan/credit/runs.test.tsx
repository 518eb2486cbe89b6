import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react'
import RNBridge from 'app/bridge'
import { clearVersionCode } from 'app/bridge/versionCode'
import { resetLastTime } from 'app/utils'
import { HttpResponse, http } from 'msw'
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { loanBank } from '../../../../simulator/backend/loans/bank'
import { credit, DECLINED } from '../../../../simulator/backend/loans/credit'
import { decisions } from '../../../../simulator/backend/loans/creditResult'
import { network } from '../../../../simulator/backend/modes'
import { fail, ok, post, type Reply } from '../../../../simulator/backend/reply'
import { stage } from '../../../../simulator/host/stage'
import { enterContainer, host, openPage, requests, server } from '../../../../simulator/testing'
import { setBankTokenFailHandler } from '../bank/sdk'
import { CreditType } from '../shared/constants'
import { CreditInfo, CreditManager } from '.'
import { CreditRouteSession } from './route'
import './route/testing.steps'

const CREATE = '/api/cfront/cashLoan/initApplyLog'
const ROUTE = '/api/cfront/yacard/query/loanRoute'
const SUBMIT = '/api/cfront/cashLoan/submit'
const RAISE = '/api/cfront/yacard/queryRaiseAmount'

const manager = CreditManager.getInstance()
const hasLoader = () => stage.getState().loader !== undefined
const faults = () => host.events.flatMap(({ name, record }) => (name.startsWith('event_credit') ? [record] : []))

// Countdowns pass as fast as a test wants.
beforeEach(() => {
  credit.steps = ['SYSTEM_PERMISSION', 'Personal Information', 'Phone Operator', 'Bank Authorization']
  // Submitted applications go to review at once.
  Object.assign(decisions, { verdict: 'review', readsLeft: 0 })
  const timers = ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] as const
  vi.useFakeTimers({
    shouldAdvanceTime: true,
    toFake: [...timers, 'requestAnimationFrame', 'cancelAnimationFrame'],
  })
})
afterEach(() => {
  manager.clearData()
  vi.useRealTimers()
})
const pass = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000))

/** Keeps requests waiting until the test answers them. */
function holdBack(path: `/${string}`) {
  const waiting: ((reply: Reply) => void)[] = []
  server.use(post(path, () => new Promise(resolve => void waiting.push(resolve))))
  const answer = async (reply: Reply) => {
    await waitFor(() => expect(waiting).not.toEqual([]))
    await act(async () => waiting.shift()?.(reply))
  }
  return { waiting, answer }
}

/** Presses the topmost button with that text, twice at once. */
async function tap(text: string) {
  const button = await waitFor(() => {
    const found = screen.getAllByRole('button', { hidden: true }).findLast(({ textContent }) => textContent === text)
    if (!found || found.getAttribute('aria-disabled') === 'true') throw new Error(`No button "${text}" can be pressed`)
    return found
  })
  resetLastTime()
  fireEvent.click(button)
  fireEvent.click(button)
}

/** The screens on which the runs start, and their buttons. */
const STARTS = {
  'Open an Account': { page: 'CreditApplyHome', button: 'Apply(CashLoan)' },
  'Raise the Limit': {
    page: 'CreditApplyHome',
    params: { creditType: CreditType.RaiseAmount },
    button: 'Apply(CashLoan)',
  },
  'Resubmit a Declined Application': { page: 'LoanHome', example: 'declined', button: 'Declined. Tap to apply again' },
  'Prepare a Withdrawal': { page: 'LoanHome', example: 'checkAsksForSteps', button: 'Borrow' },
  'Join a Debit': { page: 'JoinDebitEducation', button: 'Apply Now' },
}

async function begin(run: keyof typeof STARTS, consent = 'Allow') {
  const { page, params, example, button } = { params: {}, example: undefined, ...STARTS[run] }
  await openPage(page, params, { example })
  const element = (await screen.findAllByText(button))[0] as HTMLElement
  resetLastTime()
  fireEvent.click(element)
  fireEvent.click(element)
  await host.answer(consent)
}

async function finishSteps() {
  await screen.findByText('Full Name')
  await tap('Next')
  fireEvent.click(await screen.findByText(/^I agree/))
  await tap('Next')
}

test.each([
  { name: 'Open an Account', hasContainer: true, result: 'Application Submitted', sent: [SUBMIT] },
  { name: 'Raise the Limit', hasContainer: false, result: 'Congratulations!', sent: [RAISE] },
  { name: 'Resubmit a Declined Application', hasContainer: true, result: 'Application Submitted', sent: [SUBMIT] },
  { name: 'Prepare a Withdrawal', hasContainer: true, result: undefined, sent: [] },
  { name: 'Join a Debit', hasContainer: false, result: 'Multiple Loans Unlocked!', sent: [] },
] as const)('"$name" leads through the steps to its result; each tap counts once', async run => {
  await begin(run.name)
  await pass(5)
  if (run.hasContainer) await enterContainer()
  await finishSteps()
  if (run.result) await screen.findByText(run.result)
  else await waitFor(() => expect(host.pages.at(-1)?.path).toMatch(/LoanBorrowVeltoLoan$/))

  expect([SUBMIT, RAISE].flatMap(path => requests(path).map(() => path))).toEqual(run.sent)
  expect(credit.applications).toHaveLength(run.name.startsWith('Resubmit') ? 1 : 2)
  await waitFor(() => expect(credit.applications.at(-1)?.told).toEqual(['location', 'device', 'media']))
  expect(hasLoader()).toBe(false)
  expect(faults()).toEqual([])
})

test('two starts with a moment between them make the host ask twice, and create one application', async () => {
  await openPage('CreditApplyHome')
  await tap('Apply(CashLoan)')
  await pass(0)
  await tap('Apply(CashLoan)')
  await host.answer('Allow')
  await host.answer('Allow')
  await pass(5)
  await enterContainer()
  await screen.findByText('Full Name')
  expect([requests(CREATE).length, host.pages.length, faults()]).toEqual([1, 1, []])
})

test('an application is handed in once however often the last step is confirmed, and again after a failure', async () => {
  const { waiting, answer } = holdBack(SUBMIT)
  await begin('Resubmit a Declined Application')
  await pass(5)
  await enterContainer()
  await finishSteps()
  await waitFor(() => expect(waiting).toHaveLength(1))
  await tap('Next')
  await pass(1)
  expect(waiting).toHaveLength(1)

  for (const [reply, toast] of [
    [fail('CL000500', 'Try again in a minute'), 'Try again in a minute'],
    [ok(), 'Unknown error'],
  ] as const) {
    await answer(reply)
    await waitFor(() => expect(host.toasts.at(-1)).toBe(toast))
    expect(hasLoader()).toBe(false)
    await pass(1)
    await tap('Next')
  }
  Object.assign(credit.applications[0] ?? {}, { status: 1 })
  await answer(ok({ applyStatus: 1 }))
  expect(await screen.findByText('Application Submitted')).toBeTruthy()
  expect(requests(SUBMIT)).toMatchObject(Array(3).fill({ applyId: DECLINED, auditReSubmit: true }))
})

test('an application whose reply was lost reaches its result all the same, and is not handed in again', async () => {
  credit.steps = []
  server.use(
    http.post(`*${SUBMIT}`, () => {
      Object.assign(credit.applications.at(-1) ?? {}, { status: 1 })
      return HttpResponse.error()
    }),
  )
  await begin('Open an Account')
  expect(await screen.findByText('Application Submitted')).toBeTruthy()
  expect(host.toasts).toEqual([])
})

test.each([
  ['granted', 2, 'Congratulations!'],
  ['refused', 3, 'Application Failed'],
])(
  'an application that was %s while nobody could read how it stands still reaches its result',
  async (_, status, text) => {
    await begin('Open an Account')
    await pass(5)
    await enterContainer()
    network.only = '/api/cfront/cashLoan/queryApplyStatusV2'
    network.mode = 'offline'
    server.use(
      http.post(
        `*${SUBMIT}`,
        () => {
          Object.assign(credit.applications.at(-1) ?? {}, { status })
          return HttpResponse.error()
        },
        { once: true },
      ),
    )
    await finishSteps()
    await waitFor(() => expect(host.toasts).toHaveLength(1))
    network.mode = 'normal'
    await pass(1)
    await tap('Next')
    expect(await screen.findByText(text)).toBeTruthy()
    expect(host.toasts).toHaveLength(1)
  },
)

test.each(['offline', 'refuse'] as const)(
  'a higher limit whose reply is lost or busy is asked for again: %s',
  async mode => {
    await begin('Raise the Limit')
    await pass(5)
    Object.assign(network, { mode, only: RAISE })
    await finishSteps()
    await waitFor(() => expect(host.toasts).toHaveLength(1))
    expect(screen.queryByText('Result')).toBeNull()
    network.mode = 'normal'
    await pass(1)
    await tap('Next')
    expect(await screen.findByText('Congratulations!')).toBeTruthy()
  },
)

test.each([
  ['is still open', 1],
  ['has led to an open account', 2],
])('a refusal is told although the application %s', async (_, status) => {
  credit.steps = []
  server.use(
    post(SUBMIT, () => {
      Object.assign(credit.applications.at(-1) ?? {}, { status })
      return fail('CL000403', 'This is not your account')
    }),
  )
  await begin('Open an Account')
  await waitFor(() => expect(host.toasts).toEqual(['This is not your account']))
  expect(screen.queryByText('Result')).toBeNull()
})

test('a host that never tells its version holds no application up', async () => {
  const version = vi.spyOn(RNBridge, 'getVersionToNumber').mockReturnValue(new Promise(() => {}))
  onTestFinished(() => version.mockRestore())
  clearVersionCode()
  credit.steps = []
  await begin('Open an Account')
  await pass(4)
  expect(await screen.findByText('Application Submitted')).toBeTruthy()
})

test('the result finds a user who has closed the steps meanwhile', async () => {
  const { answer } = holdBack(SUBMIT)
  await begin('Open an Account')
  await pass(5)
  await enterContainer()
  await finishSteps()
  await waitFor(() => expect(hasLoader()).toBe(true))
  act(RNBridge.exit)
  await answer(ok({ applyStatus: 1 }))
  await waitFor(() => expect(host.pages.at(-1)?.path).toMatch(/LoanCreditResult$/))
  await enterContainer()
  expect(await screen.findByText('Application Submitted')).toBeTruthy()
})

test('who does not agree is told so, and nothing is created', async () => {
  await begin('Open an Account', 'Refuse')
  expect(await screen.findByText('Authorization failed. Please try again.')).toBeTruthy()
  expect(hasLoader()).toBe(false)
  expect(faults()).toHaveLength(1)
  expect(credit.applications).toHaveLength(1)
})

const blockItem = { title: 'One Account Only', phoneNumList: ['0700 1', '0700 2', '0700 3'], button: 'Call Us' }

test.each([
  ['a reason', CREATE, fail('FX000007', 'Not open yet'), 'Not open yet'],
  ['no reason', CREATE, fail('CL000500'), 'Service busy, please try again later'],
  ['no answer', CREATE, new Error('Network Error'), 'Network error, please try again.'],
  ['no application', CREATE, ok({}), 'Service busy, please try again later'],
  ['a way out', CREATE, fail('FB_OPEN_ACCOUNT_NOT_ALLOW', '', { data: { blockItem } }), 'Call Us'],
  ['no way out', CREATE, fail('FB_OPEN_ACCOUNT_NOT_ALLOW', 'Not for you'), 'Not for you'],
  ['no steps', ROUTE, fail('CL000500', ' '), 'Service busy, please try again later'],
])('an application that cannot begin, with %s, says so and ends the run', async (_, path, reply, text) => {
  if (reply instanceof Error) server.use(http.post(`*${path}`, () => HttpResponse.error()))
  else server.use(post(path as `/${string}`, () => reply))
  await begin('Open an Account')
  expect(await screen.findByText(text)).toBeTruthy()
  expect(screen.queryByText('0700 3')).toBeNull()
  expect(hasLoader()).toBe(false)
  expect(manager.hasRun()).toBe(false)
})

test('a late answer for a run that was given up touches nothing of the next one', async () => {
  const { answer } = holdBack(ROUTE)
  await openPage('CreditApplyHome')
  await tap('Apply(InstallmentLoan)')
  await host.answer('Allow')
  await waitFor(() => expect(requests(CREATE)).toHaveLength(1))
  await tap('Apply(CashLoan)')
  await host.answer('Allow')
  await answer(fail('CL000500', 'Too late'))
  expect(screen.queryByText('Too late')).toBeNull()
  expect(hasLoader()).toBe(true)
  expect(manager.creditProduct()).toBe('CASH_LOAN')
  await answer(ok({ customerTag: 'NORMAL', routeInfoList: [] }))
  expect(await screen.findByText('Application Submitted')).toBeTruthy()
})

test.each([ok({ applyStatus: 1 }), fail('CL000500', 'Too late')])(
  'what became of a run is not told over the next one: %o',
  async reply => {
    credit.steps = []
    const { waiting, answer } = holdBack(SUBMIT)
    await openPage('CreditApplyHome')
    await tap('Apply(InstallmentLoan)')
    await host.answer('Allow')
    await waitFor(() => expect(waiting).toHaveLength(1))
    await tap('Apply(CashLoan)')
    await answer(reply)
    await pass(1)
    expect(host.toasts).toEqual([])
    expect(CreditRouteSession.getInstance().getNavigation()?.getState().routes).toHaveLength(1)
  },
)

/** Starts a run as a loan screen without sheets does. */
async function start(type: CreditType, loanProduct = 'CASH_LOAN', more: Partial<CreditInfo> = {}) {
  await openPage('LoanHome')
  const info = Object.assign(new CreditInfo(type, loanProduct, 2, 'HOME', { current: null }), more)
  const callback = { onSuccess: vi.fn(), onFail: vi.fn() }
  manager.startCredit(info, callback)
  await host.answer('Allow')
  return callback
}

test.each([
  ['an ended session', CREATE, { protocol: { rnEnabled: false } }],
  ['an ended session', SUBMIT, { protocol: { rnEnabled: false } }],
  ['a lost bank token', CREATE, { hasExpired: true, tokenFail: 'BusFail' }],
])('%s shows a page of its own at %s: no loader lies over it, and no other message', async (_, path, bank) => {
  Object.assign(loanBank, bank)
  credit.steps = []
  server.use(post(path as `/${string}`, () => fail('CFRONT_000002', 'Signed out')))
  const showFailurePage = vi.fn()
  onTestFinished(setBankTokenFailHandler(showFailurePage))
  await openPage('LoanHome', {}, { platform: 'ios' })
  manager.startCredit(new CreditInfo(CreditType.OpenAccount, 'CASH_LOAN', 2, 'HOME', { current: null }))
  await host.answer('Allow')
  await waitFor(() => expect(showFailurePage.mock.calls.length || host.showing).toBeTruthy())
  await waitFor(() => expect(hasLoader()).toBe(false))
  expect(host.toasts).toEqual([])
  expect(screen.queryByText(/busy|Signed out/)).toBeNull()
})

test('without a place for the preview the first step opens at once, unless the run is given up before', async () => {
  await start(CreditType.OpenAccount)
  await waitFor(() => expect(CreditRouteSession.getInstance().getStepsSnapshot().routeInfoList).toHaveLength(2))
  manager.clearData()
  await pass(1)
  expect(host.pages).toEqual([])

  await start(CreditType.OpenAccount)
  await pass(1)
  await waitFor(() => expect(host.pages).toMatchObject([{ path: expect.stringContaining('PersonalInfoV2') }]))
  expect(requests(SUBMIT)).toEqual([])
})

test('an account is linked only with consent, and not more often a day than allowed', async () => {
  credit.linkAttempts = 1
  const link = async () => {
    await begin('Open an Account')
    await screen.findByText('Verify Loan Account')
    expect(screen.getByRole('button', { name: 'Agree' }).getAttribute('aria-disabled')).toBe('true')
    fireEvent.click(screen.getByRole('checkbox'))
    await tap('Agree')
    await pass(1)
  }
  await link()
  expect(host.pages).toHaveLength(1)
  cleanup()
  await link()
  expect(await screen.findByText(/daily verification limit/)).toBeTruthy()
  expect(host.pages).toHaveLength(1)
  cleanup()
  vi.setSystemTime(Date.now() + 24 * 3_600_000)
  await link()
  expect(host.pages).toHaveLength(2)
  cleanup()

  const { onFail } = await start(CreditType.OpenAccount)
  await waitFor(() => expect(onFail).toHaveBeenCalled())
  expect(manager.hasRun()).toBe(false)
})

test('the hint before a withdrawal can be closed; then no step opens', async () => {
  await begin('Prepare a Withdrawal')
  expect(await screen.findByText('Borrow Now (3s)')).toBeTruthy()
  await pass(1.1)
  expect(screen.getByText('Borrow Now (2s)')).toBeTruthy()
  fireEvent.click(screen.getByRole('button', { name: 'Close' }))
  await pass(5)
  expect(host.pages).toEqual([])
})

test('an application handed in unseen tells its caller alone; the end of the steps still shows the result', async () => {
  await start(CreditType.OpenAccount, 'INSTALLMENT_LOAN')
  await pass(1)
  const tellStatus = vi.fn()
  const { answer } = holdBack(SUBMIT)
  manager.goOnOpenAccountWithReturnApply(tellStatus)
  await answer(fail('CL000500', 'Not now'))
  manager.goOnOpenAccountWithReturnApply(tellStatus)
  await answer(ok())
  manager.goOnOpenAccountWithReturnApply(tellStatus)
  await answer(ok({ applyStatus: 3 }))
  expect(tellStatus.mock.calls).toEqual([[credit.applications.at(-1)?.applyId, 3]])
  expect(host.pages).toHaveLength(1)

  void manager.onRouteEndAction('RouteEnd')
  await answer(ok({ applyStatus: 1 }))
  expect(requests(SUBMIT)).toMatchObject([
    { channelEnum: 'RETURN_APPLY' },
    { channelEnum: 'RETURN_APPLY' },
    { channelEnum: 'RETURN_APPLY' },
    { channelEnum: 'HOME' },
  ])
  await waitFor(() => expect(host.pages).toHaveLength(2))
  expect(host.pages[1]).toMatchObject({
    path: expect.stringMatching(/LoanCreditResult$/),
    params: { submitData: '{"applyStatus":1}' },
  })
})

test('a run that cannot start ends the one before, with its loader', async () => {
  await openPage('CreditApplyHome')
  await tap('Apply(CashLoan)')
  expect(hasLoader()).toBe(true)
  await act(async () => manager.startCredit(new CreditInfo(CreditType.OpenAccount, '', 2, 'HOME', { current: null })))
  expect(screen.getByText('Credit information is invalid.')).toBeTruthy()
  expect(hasLoader()).toBe(false)
})

test('a withdrawal without steps goes on at once, and the phone is told of although the caller ends the run', async () => {
  credit.steps = []
  const { onSuccess } = await start(CreditType.LoanWithdraw, 'LOAN_WITHDRAW')
  await waitFor(() => expect(onSuccess).toHaveBeenCalledWith(credit.applications.at(-1)?.applyId))
  manager.clearData()
  await waitFor(() => expect(credit.applications.at(-1)?.told).toEqual(['location', 'device', 'media']))
})

test.each([
  [undefined, { path: expect.stringMatching(/LoanReviewing$/) }],
  ['/card/pending', { path: '/common/webview', params: { url: expect.stringMatching(/card.pending$/) } }],
  ['coreImpl/rn_host?rn_module_name=CardPending', { path: expect.stringMatching(/CardPending$/) }],
])('an application for the card ends on its own page, %s', async (pendingUrl, page) => {
  credit.steps = []
  await start(CreditType.OpenAccount, 'KOVALO_CARD', { pendingUrl })
  await waitFor(() => expect(host.pages).toMatchObject([page]))
})

/** What the back-end answers, with what this layer would read as missing or as a number. */
const OPENED = { applyStatus: '2', creditLimit: null }

test.each([
  ['YA_CARD', CreditType.OpenAccount, { creditSuccess: true, allowConfig: true, creditResult: OPENED }],
  ['INSTALLMENT_RAISE_AMOUNT', CreditType.RaiseAmount, { creditSuccess: false, errorMsg: 'Not yet' }],
])("the result for %s is the host's", async (product, type, result) => {
  credit.steps = []
  server.use(
    post(RAISE, () => fail('CL000500', 'Not yet')),
    post('/api/cfront/yacard/openAccount', () => ok(OPENED)),
  )
  await start(type, product)
  await waitFor(() => expect(host.commandsSent('credit/result')).toMatchObject([result]))
})

test('a result that cannot be opened is reported, and leaves no loader', async () => {
  credit.steps = []
  const open = vi.spyOn(CreditRouteSession.getInstance(), 'getNavigation').mockImplementation(() => {
    throw new Error('gone')
  })
  onTestFinished(() => open.mockRestore())
  await start(CreditType.RaiseAmount)
  const report = (context: string) => expect.objectContaining({ errorMessage: `${context} error>>>: gone` })
  await waitFor(() => expect(faults()).toContainEqual(report('RaiseAmountCreditHandler executeBusinessLogic')))
  expect(faults()).toContainEqual(report('ResultService gotoCreditRaiseResult'))
  expect(hasLoader()).toBe(false)
})
