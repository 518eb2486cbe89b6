/*
 * Drives the pages for raising a loan limit against a simulated back-end and phone host. A typical
 * test sets up shared simulator state or overrides a reply, opens a page by its route name,
 * presses buttons by their labels, and then checks the requests, toasts and texts that follow.
 * State is often changed halfway, so the order of steps within a test matters. A few tests call
 * helpers or a hook directly, without a page.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react'
import { resetLastTime, wait } from 'app/utils'
import { HttpResponse, http } from 'msw'
import { describe, expect, test, vi } from 'vitest'
import { applicant, savedInfos } from '../../../../simulator/backend/loans/creditSteps'
import { amountCentre } from '../../../../simulator/backend/loans/increase/amountCentre'
import { limitCentre } from '../../../../simulator/backend/loans/increase/limitCentre'
import { premium } from '../../../../simulator/backend/loans/increase/premium'
import { network } from '../../../../simulator/backend/modes'
import { get, ok, post } from '../../../../simulator/backend/reply'
import { banks } from '../../../../simulator/host/ready'
import { host, later, openPage, requests, server } from '../../../../simulator/testing'
import { useUpload } from './documents/useUpload'
import { angleOf } from './limitCentre/model'
import { withOpacity } from './model'
import { collectDeviceContext } from './premium/deviceContext'

/**
 * Tasks of the limit centre are sent here, and so are contacts from `AddContactIncrease`. Contacts
 * for the amount centre or the card go to saveContact instead.
 */
const APPLY = '/api/scene-lending-product/creditLimitCenter/creditEnhancement/apply'
const LOOKUP = '/api/pay-route/mmo/name/queryNetwork'
const STATUS = '/api/loan/cashLoan/creditIncrease/queryLatestStatus'
const WRONG_NUMBER = 'Please input a correct number'

/**
 * Waits until a button with this name exists and presses the last one in document order, as
 * several mounted pages may have a button of the same name. It doesn't wait for the effect of the
 * press, so callers look for the next text themselves.
 */
async function tap(name: string | RegExp) {
  const button = (await screen.findAllByRole('button', { name })).at(-1) as HTMLElement
  resetLastTime()
  fireEvent.click(button)
}

/**
 * `place` is the contact's index from 0, and also picks the name. A second call for the same place
 * enters the same name again, so in effect it replaces just the phone number.
 */
async function enter(place: number, phone: string) {
  const type = (fields: HTMLElement[], value: string) =>
    fireEvent.change(fields[place] as HTMLElement, { target: { value } })
  // Only this search waits; once the name fields are there, the phone fields of the same form are
  // too.
  type(await screen.findAllByPlaceholderText('Full name'), place ? 'Tunde Bello' : 'Ngozi Eze')
  type(screen.getAllByPlaceholderText('Phone number'), phone)
}

/**
 * Enters two different numbers, one with the leading zero and one without, and presses "Next"
 * without waiting for their lookups.
 */
async function sendContacts() {
  await enter(0, '08031112222')
  await enter(1, '9051113333')
  await tap('Next')
}

test('colours and angles stay within what can be drawn', () => {
  // Blanks are trimmed and short colours doubled: #0af becomes 00, aa, ff, which is 0, 170, 255.
  // The leading # may be absent, and a colour name passes through without the opacity.
  expect([' #0af ', 'FFFFFF', 'red', undefined].map(color => withOpacity(color, 0.5))).toEqual([
    'rgba(0, 170, 255, 0.5)',
    'rgba(255, 255, 255, 0.5)',
    'red',
    '',
  ])
  // The scale runs from 180 to 360 degrees: 5 of 10 is 180 + 0.5 × 180 = 270. Values beyond either
  // end are held there, and a maximum of 0 gives the start instead of a division by zero.
  expect([angleOf(5, 10), angleOf(20, 10), angleOf(-1, 10), angleOf(5, 0)]).toEqual([270, 360, 180, 180])
})

// Each row pairs a page with its own endpoint and its own shape of task, since the two back-ends
// name the fields differently.
test.each([
  [
    'LoanLimitCenter',
    '/api/scene-lending-product/creditLimitCenter/home',
    { code: 'PAYSLIP', name: 'Payslips', applySimpleStatus: 'VERIFY' },
    'Boost Your Limit',
  ],
  [
    'FinanceManager',
    '/api/velto-service/api/cfront/yacard/query/raiseMissionV2',
    { type: 5, title: 'Payslips', jobStatus: 0 },
    'Complete Tasks to Get More',
  ],
] as const)(
  '%s finds its tasks under any name, and says nothing of them without a list',
  async (page, path, task, title) => {
    // The list is called `tasks` here, though `LoanLimitCenter` reads `materialList`. The banners
    // are a second list in the same reply that must not be mistaken for it.
    server.use(post(path, () => ok({ banners: [{ id: 1 }], tasks: [task] })))
    const { unmount } = await openPage(page)
    expect(await screen.findByText('Payslips')).toBeTruthy()
    unmount()
    // The newer handler takes precedence over the one above. An empty banner list must not pass
    // for an empty task list, because the page would then show the card's title with nothing under
    // it.
    server.use(post(path, () => ok({ banners: [] })))
    await openPage(page)
    // Waits for the loaded page first; the title would be absent from a blank one as well.
    await screen.findByText(/Your Credit Limit|Loan Amount/)
    expect(screen.queryByText(title)).toBeNull()
  },
)

describe('the limit centre', () => {
  test('a payslip is sent once, reviewed, and its approval announced once', async () => {
    host.commands['file/upload'] = () => ({ fileUrl: 'https://files.example/payslip.pdf' })
    await openPage('LoanLimitCenter', { accountType: 13 })
    await tap('Payslips: Verify')
    // Pressed with no file added yet. The single request expected further down shows that this
    // press sent nothing.
    await tap('Submit & Increase Limit')
    await tap('Add file')
    fireEvent.click(await screen.findByText('Select a pdf file'))
    await screen.findByText('1/8')
    // Keeps the element itself, so that it can still be pressed after the next page has opened.
    const submit = screen.getByText('Submit & Increase Limit')
    // Two presses in a row stand for a double tap, of which one request may come.
    await tap('Submit & Increase Limit')
    await tap('Submit & Increase Limit')
    await screen.findByText('Submitted Successfully')
    // The account type was opened as the number 13 and goes out as a string.
    expect(requests(APPLY)).toEqual([
      { accountType: '13', materialType: 'PAYSLIP', fileUrls: ['https://files.example/payslip.pdf'] },
    ])

    // A slow phone may deliver a press when the review has opened.
    fireEvent.click(submit)
    await tap('Done')
    await tap('Payslips: Under Review')
    await screen.findByText(/^Upload on /)
    expect(requests(APPLY)).toHaveLength(1)
    // Set only now, because the task first had to be seen under review. The next read of the
    // centre then brings the decision.
    limitCentre.decidesAfter = 0
    await tap('Back')
    await screen.findByText('Your credit limit has been increased by ₦60,000')
    expect(screen.getByText('₦160,000')).toBeTruthy()
    await tap('Confirm')
    // Leaving for the history and returning gives the centre another occasion to announce the same
    // increase, which it must not take.
    await tap('History')
    await screen.findByText('Limit Increase by ₦60,000')
    await tap('Back')
    expect(screen.queryByText('Congratulations!')).toBeNull()
  }, 15_000)

  test('a return tells of no failure, and keeps what was read', async () => {
    const HOME = '/api/scene-lending-product/creditLimitCenter/home'
    await openPage('LoanLimitCenter')
    await screen.findByText('Boost Your Limit')
    // The refusal starts after the first read has succeeded and covers the home request alone, so
    // only the refresh on return fails.
    Object.assign(network, { mode: 'refuse', only: HOME })
    await host.show('another app')
    await host.show('this app')
    await expect.poll(() => requests(HOME)).toHaveLength(2)
    // The absence of a toast can't be polled for, so the failed reply gets 50 ms to take effect
    // before the checks.
    await act(() => new Promise(resolve => setTimeout(resolve, 50)))
    expect(host.toasts).toEqual([])
    expect(screen.getByText('Boost Your Limit')).toBeTruthy()
  })

  test('an application whose reply was lost is under review all the same', async () => {
    server.use(
      http.post(`*${APPLY}`, () => {
        // The simulated back-end records the application before the connection breaks. The page
        // sees a network error and can learn of the success only by asking for the state
        // afterwards.
        limitCentre.flows.push({
          flowId: 'FL1',
          materialType: 'PERSONAL_INFO',
          state: 'UNDER_REVIEW',
          sentAt: Date.now(),
        })
        return HttpResponse.error()
      }),
    )
    await openPage('PersonalInfoIncrease', {}, { example: 'filled' })
    // The saved address shows that the form has been filled; a press before that would meet an
    // incomplete form.
    await screen.findByDisplayValue('22 Balogun Street, Lagos Island')
    await tap('Submit & Increase Limit')
    await screen.findByText('Submitted Successfully')
    expect(host.toasts).toEqual([])
  })

  // With a new id, the application arrives and is decided, but its reply is lost. Without one, the
  // existing application is put under review and the simulator itself refuses the second.
  test.each([
    ['decided meanwhile', 'LIMIT_UNCHANGED', 'FL2', 'Your Limit Stays the Same', []],
    [
      'refused, as the last one is under review',
      'UNDER_REVIEW',
      undefined,
      undefined,
      ['This task is under review already'],
    ],
  ] as const)('details sent once more, and %s', async (_, state, newId, outcome, toasts) => {
    await openPage('PersonalInfoIncrease', {}, { example: 'filled' })
    await screen.findByDisplayValue('22 Balogun Street, Lagos Island')
    // Read after the page has opened, since the chosen example supplies this earlier application.
    const [flow] = limitCentre.flows
    if (newId) {
      server.use(
        http.post(`*${APPLY}`, () => {
          // The copy differs from the earlier application in id and state only, so the old one
          // must not be taken for the answer to this press.
          if (flow) limitCentre.flows.push({ ...flow, flowId: newId, state })
          return HttpResponse.error()
        }),
      )
    } else Object.assign(flow ?? {}, { state })
    await tap('Submit & Increase Limit')
    if (outcome) await screen.findByText(outcome)
    // Leaves time for a late toast or a success page, either of which would make the checks below
    // fail.
    await act(() => new Promise(resolve => setTimeout(resolve, 300)))
    expect(host.toasts).toEqual(toasts)
    expect(screen.queryByText('Submitted Successfully')).toBeNull()
  })

  test('an answer without an application is no success', async () => {
    // The request succeeds but the reply carries no data, so there is no flow id to go on with.
    server.use(post(APPLY, () => ok()))
    await openPage('PersonalInfoIncrease', {}, { example: 'filled' })
    await screen.findByDisplayValue('22 Balogun Street, Lagos Island')
    await tap('Submit & Increase Limit')
    await expect.poll(() => host.toasts).toEqual(['Failed to apply, please try again later'])
  })

  test('an upload without an address neither enables the button nor goes out', async () => {
    const onUpload = vi.fn(async () => {})
    const { result } = renderHook(() => useUpload({ source: 'Payslips', onUpload }))
    // Success without a link adds an empty entry to `fileUrls`. The hook filters it out of
    // `files`, whose length stays 0, so `canSubmit` is false.
    act(() => result.current.onUploadFile(true, false, true))
    expect(result.current.canSubmit).toBe(false)
    // `result.current` is read anew for each step, because `onSubmit` holds the files of the
    // render it came from.
    await act(async () => result.current.onSubmit())
    act(() => result.current.onUploadFile(false, true, true, 'payslip.pdf'))
    await act(async () => result.current.onSubmit())
    // The outer list holds the calls, the next one the arguments, the inner one the files. One
    // call means that the first submit was ignored, and the empty entry is missing from the
    // second.
    expect(onUpload.mock.calls).toEqual([[['payslip.pdf']]])
  })

  test('documents wait for a file that is still on its way', async () => {
    // The promise below replaces this placeholder at once, as its executor runs synchronously.
    let arrive = (_: object) => {}
    // The first upload has its answer ready, while the second stays open until `arrive` is called.
    const files = [{ fileUrl: 'may.pdf' }, new Promise<object>(resolve => (arrive = resolve))]
    host.commands['file/upload'] = () => files.shift()
    await openPage('Payslips', { accountType: 13, materialType: 'PAYSLIP' })
    // The first round ends with a stored file, the second while its file is still loading.
    for (const count of ['1/8', 'Loading...']) {
      await tap('Add file')
      fireEvent.click(await screen.findByText('Select a pdf file'))
      await screen.findByText(count)
    }
    // One file would be enough to submit, but `isComplete` is false as long as another is
    // uploading.
    await tap('Submit & Increase Limit')
    expect(requests(APPLY)).toEqual([])
    arrive({ fileUrl: 'june.pdf' })
    await screen.findByText('2/8')
    await tap('Submit & Increase Limit')
    // Both files go out in one request, in the order in which they were added.
    await expect.poll(() => requests(APPLY)).toMatchObject([{ fileUrls: ['may.pdf', 'june.pdf'] }])
  })

  test('a refused statement is sent again, once its bank is chosen', async () => {
    const { bankName = '', bankCode } = banks[0] ?? {}
    host.commands['file/upload'] = () => ({ fileUrl: 'https://files.example/new.pdf' })
    await openPage('UnderReview', {}, { example: 'refused' })
    await tap('Add file')
    fireEvent.click(await screen.findByText('Select a pdf file'))
    await screen.findByText('1/8')
    // A file is present but no bank is chosen, so `extraEnabled` is false and this press sends
    // nothing.
    await tap('Submit & Increase Limit')
    fireEvent.click(screen.getByPlaceholderText('Select your bank'))
    fireEvent.click(await screen.findByText(bankName))
    await tap('Confirm')
    await tap('Submit & Increase Limit')
    await screen.findByText('Submitted Successfully')
    // Exactly one request, so the press without a bank left none. The flow id that
    // `useUnderReview` adds to the task is not in the body.
    expect(requests(APPLY)).toEqual([
      {
        accountType: '13',
        materialType: 'BANK_STATEMENT',
        selectedBankCode: bankCode,
        fileUrls: ['https://files.example/new.pdf'],
      },
    ])
  }, 15_000)

  test('details that were loaded go out with their CAC photos', async () => {
    await openPage('PersonalInfoIncrease', {}, { example: 'filled' })
    await screen.findByDisplayValue('22 Balogun Street, Lagos Island')
    await tap('Submit & Increase Limit')
    await screen.findByText('Submitted Successfully')
    // Compares only the named fields. The photo's address may be any string, but there must be
    // exactly one.
    expect(requests(APPLY)).toMatchObject([
      {
        personalInfo: {
          businessAddress: { detail: '22 Balogun Street, Lagos Island' },
          cacImages: [expect.any(String)],
        },
      },
    ])
  })
})

describe('contacts', () => {
  test.each([
    [true, /Your contacts have been verified/],
    [false, 'Amount Increasing Failed'],
  ])('from the amount centre and back; passing: %s', async (passes, outcome) => {
    // With `decidesAfter` at 0, the result is ready by the time the centre is shown again.
    Object.assign(amountCentre, { passes, decidesAfter: 0 })
    await openPage('FinanceManager')
    await tap('Add two contacts')
    await sendContacts()
    await screen.findByText('Return to Home')
    // The submitted form is no longer in the stack, so the back key also leads to the centre.
    await (passes ? host.back() : tap('Return to Home'))
    await screen.findByText(outcome)
    // The result's popup is reported as read once, whichever way led back.
    await expect.poll(() => requests('/api/loan/api/v1/velto2023/readPopUps')).toHaveLength(1)
    // A single heading means that the return did not stack a second centre on the first.
    expect(screen.getAllByText('Increase Amount')).toHaveLength(1)
    expect(requests('/api/cfront/yacard/saveContact')).toMatchObject([
      { loanProduct: 'CONTACT_VERIFY', contacts: [{ phone: '08031112222' }, { phone: '9051113333' }] },
    ])
  })

  // Numbers are compared without the leading zero, so 08031112222 and 8031112222 are the same.
  // Changing the first contact also clears the error, though the second was the one that repeated
  // it.
  test('one number does not pass as two', async () => {
    await openPage('AddContactIncrease')
    await enter(0, '08031112222')
    await enter(1, '8031112222')
    expect(screen.getByText('You have already used this number. Please use another')).toBeTruthy()
    await enter(0, '08031114444')
    expect(screen.queryByText('You have already used this number. Please use another')).toBeNull()
  })

  test('"Next" waits for the lookup, and a late reply clears no newer error', async () => {
    // `reply` holds its response back until `answer` is called, which lets the test choose when
    // the old lookup ends.
    const { answer, reply } = later(ok({ network: 'MTN' }))
    // Only the first number's lookup is held back. Any other is answered at once without a
    // network, which makes it a wrong number.
    server.use(get(LOOKUP, ({ query }) => (query.phone === '08031112222' ? reply() : ok(null))))
    await openPage('AddContactIncrease')
    await enter(0, '08031112222')
    // Replaces the number while its lookup is still open, so the reply to come belongs to a number
    // no longer in the field.
    await enter(0, '07001112222')
    await enter(1, '07001113333')
    await tap('Next')
    await expect.poll(() => screen.queryAllByText(WRONG_NUMBER)).toHaveLength(2)
    answer()
    // Three lookups: two for the first field, one for the second. The late "MTN" must not clear
    // the error of the number that replaced it.
    await expect.poll(() => requests(LOOKUP)).toHaveLength(3)
    await act(() => new Promise(resolve => setTimeout(resolve, 50)))
    expect(screen.getAllByText(WRONG_NUMBER)).toHaveLength(2)
    expect(requests(APPLY)).toEqual([])
  })

  test('a lookup without an answer is no wrong number, and "Next" asks again', async () => {
    // Only the lookup is cut off. An unanswered lookup says nothing about the number, so no error
    // may appear for it.
    Object.assign(network, { mode: 'offline', only: LOOKUP })
    await openPage('AddContactIncrease')
    await enter(0, '08031112222')
    await enter(1, '07001112222')
    await expect.poll(() => requests(LOOKUP)).toHaveLength(2)
    await act(() => new Promise(resolve => setTimeout(resolve, 50)))
    expect(screen.queryByText(WRONG_NUMBER)).toBeNull()
    network.mode = 'normal'
    await tap('Next')
    // "Next" repeats the lookups, and this search accepts exactly one error: 07001112222 is wrong,
    // 08031112222 is not.
    await screen.findByText(WRONG_NUMBER)
    expect(requests(APPLY)).toEqual([])
  })

  test('a lookup that takes too long keeps nobody', async () => {
    // Only timeouts are faked, and they still advance with real time, so that the polling in the
    // test helpers goes on.
    vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout'] })
    // This lookup never ends, so only the page's own time limit can let the application through.
    server.use(get(LOOKUP, () => new Promise(() => {})))
    await openPage('AddContactIncrease')
    await sendContacts()
    expect(requests(APPLY)).toEqual([])
    await act(() => vi.advanceTimersByTimeAsync(10_000))
    vi.useRealTimers()
    await expect.poll(() => requests(APPLY)).toHaveLength(1)
  })

  test('without a network the page stays and says so', async () => {
    await openPage('AddContactIncrease')
    await enter(0, '08031112222')
    await enter(1, '9051113333')
    // Both lookups must have gone out before the network is cut, so that the failure falls on the
    // submission.
    await expect.poll(() => requests(LOOKUP)).toHaveLength(2)
    network.mode = 'offline'
    await tap('Next')
    await expect.poll(() => host.toasts).toEqual(['Failed to apply, please try again later'])
    expect(host.showsLayer).toBe(true)
  })

  test('a card application that could not be opened is opened with "Next"', async () => {
    // Opening the application fails as the page loads, which gives the single toast. The `applyId`
    // in the saved contacts shows that "Next" opened it afterwards.
    Object.assign(network, { mode: 'offline', only: '/api/cfront/cashLoan/initApplyLog' })
    await openPage('IncreaseContact', { source: 'KOVALO_CARD' })
    await expect.poll(() => host.toasts).toHaveLength(1)
    network.mode = 'normal'
    await sendContacts()
    await expect.poll(() => host.toasts).toContain('Success')
    expect(requests('/api/cfront/yacard/saveContact')).toMatchObject([{ applyId: expect.any(String) }])
  })

  // The source is in lower case here and in upper case in the other card tests; both lead into the
  // card's flow.
  test.each([
    ['android', undefined],
    ['ios', 'AmountCenter'],
    ['ios', undefined],
  ] as const)('the card ends on its web page: %s, from %s', async (platform, from) => {
    await openPage('IncreaseContact', { source: 'kovalo_card', resultUrl: '/result', from }, { platform })
    await expect.poll(() => requests('/api/cfront/yacard/query/loanRoute')).toHaveLength(1)
    // The back button first asks whether to leave, and "Keep on" returns to a form that still
    // works.
    await tap('Back')
    await screen.findByText(/increase your card credit limit to ₦115,000.00/)
    await tap('Keep on')
    await sendContacts()
    await expect.poll(() => JSON.stringify(host.showing)).toMatch(/result\?applyId=CA/)
    expect(host.showsLayer).toBe(false)
  })

  test('the card leaves a page alone that the host has opened over it meanwhile', async () => {
    const { answer, reply } = later(ok({}))
    // Holds back the reply to the saved contacts, so that another page can be opened while the
    // submission is under way.
    server.use(post('/api/cfront/yacard/saveContact', reply))
    await openPage('IncreaseContact', { source: 'KOVALO_CARD', resultUrl: '/result' }, { platform: 'ios' })
    await expect.poll(() => requests('/api/cfront/yacard/query/loanRoute')).toHaveLength(1)
    await sendContacts()
    await expect.poll(() => reply).toHaveBeenCalled()
    await openPage('RemitHome')
    answer()
    await expect.poll(() => requests('/api/cfront/cashLoan/submit')).toHaveLength(1)
    // Gives the finished submission time to navigate, which must not touch the page now on top.
    await act(() => wait(300))
    expect(screen.getByText('Add Recipient')).toBeTruthy()
    // The result page shows up only when the user goes back from the page above it.
    await host.back()
    await expect.poll(() => JSON.stringify(host.showing)).toMatch(/result\?applyId=CA/)
  })
})

test('the wallet task asks for its route without the application', async () => {
  await openPage('FinanceManager')
  await tap('Verify your OPay account')
  await screen.findByText('Opay account number')
  // The comparison is exact, so an application id in the body would fail it.
  expect(requests('/api/cfront/yacard/query/loanRoute')).toEqual([{ applySource: 2, loanProduct: 'OUPAY_INFO_AUTH' }])
})

describe('the premium increase', () => {
  // The number is how many orders the press creates. Only a review left from the day before leads
  // to a new order; the other examples go on with what is there.
  test.each([
    ['reviewingSinceYesterday', 'Personal Information', 1],
    ['openOrder', 'Personal Information', 0],
    ['reviewing', 'Application Submitted', 0],
    ['failedToday', 'Your credit limit is failed', 0],
  ])('%s leads to "%s"', async (example, text, orders) => {
    await openPage('CreditIncreasePremiumLanding', {}, { example })
    await tap('Unlock Super Large amount')
    await screen.findByText(text)
    expect(requests('/api/loan/cashLoan/creditIncrease/createOrder')).toHaveLength(orders)
  })

  test.each(['android', 'ios'] as const)(
    'its steps lead to one another, and the last one hands it in: %s',
    async platform => {
      applicant.info = savedInfos.onJob
      // Two steps make the shortest chain that has both a passage from one to the next and a last
      // one that submits.
      premium.steps = ['YA_PERSON_INFO_ROUTER', 'YA_VERIFY_OTP_RN_ROUTER']
      await openPage('CreditIncreasePremiumLanding', {}, { platform })
      await tap('Unlock Super Large amount')
      await screen.findByDisplayValue('Harbour Foods Limited')
      expect(screen.queryByLabelText(/^Step/)).toBeNull()
      await tap('Confirm')
      await screen.findByText('Verify Your Phone Number')
      await screen.findByText(/^Enter the 4-digit code/)
      // The fourth digit submits the code by itself; no button is pressed.
      fireEvent.change(screen.getByLabelText(/code/i), { target: { value: '1234' } })
      await screen.findByText('Under Review...')
      expect(premium.order?.status).toBe('SUCCESS')
    },
  )

  test('the expectation hands the order in; a refusal is told, and the step stays', async () => {
    // The simulator has no open order CI1 yet, so the first "Confirm" is refused and the step
    // stays for a second try.
    const step = { applyId: 'CI1', isHighValueIncrease: true }
    await openPage('LoanExpectation', step, { example: 'highestBand' })
    await screen.findByText('Verification Date')
    fireEvent.click(screen.getByText('< ₦30,000'))
    await tap('Confirm')
    await expect.poll(() => host.toasts).toEqual(['This order is not open'])
    // Creates the open order that the step's `applyId` names, and the same button then succeeds.
    premium.order = { increaseOrderNo: 'CI1', status: 'INIT', gmtCreated: Date.now() }
    await tap('Confirm')
    await screen.findByText('Under Review...')
    expect(screen.queryByText('Loan Expectation')).toBeNull()
  })

  test('an order whose reply was lost is under review all the same', async () => {
    premium.order = { increaseOrderNo: 'CI1', status: 'INIT', gmtCreated: Date.now() }
    server.use(
      http.post('*/api/loan/cashLoan/creditIncrease/submit', () => {
        // The order moves on before the connection breaks, so its status alone tells the page that
        // the submission arrived.
        Object.assign(premium.order ?? {}, { status: 'REVIEWING' })
        return HttpResponse.error()
      }),
    )
    await openPage('PersonalInfoV2', { applyId: 'CI1', isHighValueIncrease: true }, { example: 'onJob' })
    await screen.findByDisplayValue('Harbour Foods Limited')
    await tap('Confirm')
    await screen.findByText('Under Review...')
    expect(host.toasts).toEqual([])
  })

  test('an answer that leads nowhere is told', async () => {
    // A valid reply whose status the landing page has no destination for; the user gets a toast
    // and not silence.
    server.use(post(STATUS, () => ok({ status: 'PAUSED', gmtCreated: Date.now() })))
    await openPage('CreditIncreasePremiumLanding')
    await tap('Unlock Super Large amount')
    await expect.poll(() => host.toasts).toEqual(['Service busy, please try again later'])
  })

  test("the position wins over the device's record, each coordinate by itself", async () => {
    // The device's record is a JSON text that mixes numbers and strings. Latitude 6.5 from the
    // position replaces its 1, while the longitude falls back to the record's "0", which counts as
    // a coordinate and becomes the number 0. The record's device type 7 gives way to 1.
    host.commands['businessLoan/getDeviceInfo'] = () => '{"model":"A1","deviceType":7,"latitude":1,"longitude":"0"}'
    host.commands['location/get'] = () => ({ latitude: '6.5', longitude: '' })
    expect(await collectDeviceContext('CI1')).toEqual({
      collectBody: { model: 'A1', increaseOrderNo: 'CI1', deviceType: 1, latitude: 6.5, longitude: 0 },
      routeBody: { increaseOrderNo: 'CI1', applicationLatitude: 6.5, applicationLongitude: 0 },
    })
  })

  test.each([false, true])('the waiting page decides on its third reply; lost and asked again: %s', async isLost => {
    vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout'] })
    await openPage('CreditIncreaseWaiting', {}, { example: 'granted' })
    // Each round waits for its request to be counted before 5 seconds pass, so the polls can't run
    // together.
    for (const reads of [1, 2]) {
      await expect.poll(() => requests(STATUS)).toHaveLength(reads)
      // The order fails only once the second read has been counted, which leaves the decision to
      // the third. In the lost case, one further request breaks off first and has to be repeated.
      if (reads === 2) Object.assign(premium.order ?? {}, { status: 'FAIL' })
      if (reads === 2 && isLost) server.use(http.post(`*${STATUS}`, () => HttpResponse.error(), { once: true }))
      await act(() => vi.advanceTimersByTimeAsync(5000))
    }
    await screen.findByText('Your credit limit is failed')
    // Several more intervals pass without another request, so polling has ended with the decision.
    await act(() => vi.advanceTimersByTimeAsync(20_000))
    vi.useRealTimers()
    // A lost one leaves no trace.
    expect(requests(STATUS)).toHaveLength(3)
  })
})
