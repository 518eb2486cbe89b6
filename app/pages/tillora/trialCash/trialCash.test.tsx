/*
 * Runs the trial cash pages against a simulated host and backend and checks what a member sees and
 * which requests were sent. Handlers set before a page opens shape its first read; those set later
 * affect only what follows. `network` decides whether requests and replies get through, and a test
 * switches it midway to separate a lost reply from a refused request. The last tests call the
 * model's functions directly.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { resetLastTime, wait } from 'app/utils'
import { expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, later, layOut, network, openPage, requests, server } from '../../../../simulator/testing'
import { frequencyLine, splitTasks } from './model'

const HOME = '/api/finance-bff-product/v1/experience/getExperienceHome'
const CLAIM = '/api/finance-saving-product/v1/experience/claim'
const SIGN_UP = '/api/finance-saving-product/v1/experience/config/signUpV2'

/**
 * Waits for the text, and fails if several elements have it. Hence the lists picked by index
 * further down.
 */
const press = async (text: string | RegExp) => fireEvent.click(await screen.findByText(text))

test('a new member accepts the terms and signs up, once', async () => {
  await openPage('TrialCashEntry', {}, { example: 'newMember' })
  await press('Claim Now')
  expect(host.toasts).toEqual(['Please Accept Terms and Conditions'])
  fireEvent.click(screen.getByRole('checkbox'))
  // The element is kept so that both clicks come without a wait between them, while the first
  // sign-up is still under way.
  const claim = screen.getByText('Claim Now')
  fireEvent.click(claim)
  fireEvent.click(claim)
  await screen.findByText('To be updated')
  expect(screen.getByText('₦10,000')).toBeTruthy()
  // One request despite two clicks, with the type for a member who gets a Tillora account too.
  expect(requests(SIGN_UP)).toEqual([{ type: 2 }])
})

test('a sign-up that was made although no reply came is found', async () => {
  await openPage('TrialCashEntry', {}, { example: 'newMember' })
  fireEvent.click(await screen.findByRole('checkbox'))
  // The sign-up reaches the backend but its reply does not come back, so the first press ends in a
  // toast.
  network.mode = 'lost'
  await press('Claim Now')
  await expect.poll(() => host.toasts).toHaveLength(1)
  network.mode = 'normal'
  await press('Claim Now')
  await screen.findByText('To be updated')
  // Still the one toast from the lost reply: the second press led to the member's page without
  // another complaint.
  expect(host.toasts).toHaveLength(1)
})

test('the sign-up asks for its pop-up once the offer stands', async () => {
  await openPage('TrialCashEntry', {}, { example: 'newMemberWithPopUp' })
  await screen.findByText('Claim Now')
  await host.answer()
  expect(host.pages).toHaveLength(1)
})

test('a refused sign-up is told in an alert where the code asks for one', async () => {
  // Replaces only the sign-up; the page itself still loads from the example.
  server.use(post(SIGN_UP, () => fail('fb_open_error_code', 'No account today')))
  await openPage('TrialCashEntry', {}, { example: 'newMember' })
  fireEvent.click(await screen.findByRole('checkbox'))
  await press('Claim Now')
  await screen.findByText('No account today')
  // The reason may appear once only, in the alert and not in a toast as well.
  expect(host.toasts).toEqual([])
})

// The dialog lies over the page, so each outcome of the first read has to end it, failures
// included.
test.each([
  ['a member', ok({ activityIsOpen: true, experienceGoldIsOpen: true }), 'Earn Trial Cash'],
  ['a new member', ok({ activityIsOpen: true }), 'Claim Now'],
  ['the ended event', ok({ activityIsOpen: false, experienceGoldIsOpen: false }), 'This Event Ends'],
  ['a reply without data', ok(), 'Retry'],
  ['a refusal', fail('1', 'No'), 'Retry'],
])('the host’s loading dialog ends for %s', async (_, reply, text) => {
  server.use(get(HOME, () => reply))
  await openPage('TrialCashEntry', { useLoading: true })
  await screen.findByText(text)
  // Polled, because the command may follow the text. The length of 1 also rules out a second
  // command.
  await expect.poll(() => host.commandsSent('loadingDialog/hide')).toHaveLength(1)
})

test('a claimed coin goes into the balance, and a task wins another', async () => {
  // The balance starts at ₦4,300 and the friend's coin brings ₦1,500, which makes ₦5,800.
  await openPage('TrialCashEntry')
  await screen.findByText('₦4,300')
  await press('Invite a Friend')
  await screen.findByText('₦5,800')
  expect(screen.queryByText('Invite a Friend')).toBeNull()
  expect(requests(CLAIM)).toMatchObject([{ virtualCoinId: 'friend', rewardSource: 'FRIEND', isBlackBox: true }])

  // The tap on the coin was just now. Without the reset, the guard against fast clicks would drop
  // the next one.
  resetLastTime()
  fireEvent.click((await screen.findAllByText('Go'))[1] as HTMLElement)
  await host.answer()
  await screen.findByText('+₦500｜1/3 per day')
  // The name then stands twice: in the task's row and under the coin it has won.
  await expect.poll(() => screen.queryAllByText('Buy airtime')).toHaveLength(2)
  expect(requests('/api/market-game2-product/go/marking')).toEqual([{ memberTaskNo: 'airtime' }])
})

test('a refused claim is told, and its coin stays', async () => {
  await openPage('TrialCashEntry', {}, { example: 'refusedClaim' })
  await press('Buy Data')
  await screen.findByText('Failure to collect')
  expect(screen.getByText('Buy Data')).toBeTruthy()
})

// A read that began before the claim is held back and answered after it. Its old list still has
// the claimed coin and must not replace the newer one.
test('a claimed coin does not come back with what was read before', async () => {
  await openPage('TrialCashEntry')
  await screen.findByText('₦4,300')
  const { answer, reply } = later(
    ok({ unclaimedList: [{ virtualCoinId: 'friend', rewardSourceName: 'Invite a Friend' }] }),
  )
  server.use(get(HOME, reply))
  // Leaving the app and coming back makes the page read its data again.
  await host.show('another app')
  await host.show('this app')
  // The read must have reached the held handler before the handlers are reset, or the usual
  // backend would answer it.
  await expect.poll(() => reply.mock.calls.length).toBe(1)
  // The claim's own refresh now gets a current reply, while the earlier one stays held.
  server.resetHandlers()
  await press('Invite a Friend')
  await screen.findByText('₦5,800')
  answer()
  resetLastTime()
  await press('Buy Data')
  // ₦5,800 and the ₦500 of this coin. Had the late reply been taken, this coin would have gone, as
  // that reply lists only the friend's.
  await screen.findByText('₦6,300')
  expect(screen.queryByText('Invite a Friend')).toBeNull()
})

test('a claimed coin goes, also when the balance cannot be read again', async () => {
  await openPage('TrialCashEntry')
  await screen.findByText('Invite a Friend')
  // Only the read of the balance fails. The claim gets through, so its coin is removed locally,
  // and the balance stays at the last known ₦4,300.
  Object.assign(network, { mode: 'offline', only: HOME })
  await press('Invite a Friend')
  await expect.poll(() => screen.queryByText('Invite a Friend')).toBeNull()
  expect(screen.getByText('₦4,300')).toBeTruthy()
})

test('a claim that was made although no reply came is no failure', async () => {
  await openPage('TrialCashEntry')
  const coin = await screen.findByText('Invite a Friend')
  network.mode = 'lost'
  server.use(
    post(CLAIM, () => {
      // Back to normal while the claim is being handled, so that only its reply is lost and the
      // read that checks on it succeeds.
      network.mode = 'normal'
      return ok(true)
    }),
    get(HOME, () => ok({ experienceGoldBalance: 580_000 })),
  )
  // The claim fails without a verdict, so the page reads again. That reply no longer lists the
  // coin, which counts as claimed, and its 580,000 minor units show as ₦5,800.
  fireEvent.click(coin)
  await screen.findByText('₦5,800')
  // Longer than the pause of 100 before the failure alert, so a wrong alert would be on screen by
  // now.
  await act(() => wait(200))
  expect(screen.queryByText('Failure to collect')).toBeNull()
})

test('a member whom the network kept out is not offered the welcome gift again', async () => {
  await openPage('TrialCashEntry', {}, { backend: 'offline' })
  const retry = await screen.findByText('Retry')
  // Until here it is unknown whether this is a member. The page has to offer a retry, not the
  // sign-up.
  network.mode = 'normal'
  fireEvent.click(retry)
  await screen.findByText('Earn Trial Cash')
})

test('the statement leads to the interest, and a day to its order', async () => {
  layOut()
  await openPage('TrialCashHistory', { experienceGoldTotalIncome: 250 })
  await screen.findByText('+2,000')
  await press('Check your interest earned >>')
  await screen.findByText('₦2.50')
  expect(host.showsLayer).toBe(true)
  // The anchors tell the two kinds of line apart: a month starts with its three letters, a day
  // with two digits.
  fireEvent.click((await screen.findAllByText(/^\w{3}, \d{4}$/))[0] as HTMLElement)
  resetLastTime()
  fireEvent.click(screen.getAllByText(/^\d\d \w{3}, \d{4}$/)[0] as HTMLElement)
  await screen.findByText('View Tillora Account')
})

// A refused read also leaves no entries, but it says nothing about the member's interest, so it
// must not open the notice.
test.each([
  ['empty', 'No Transaction', true],
  ['refuse', 'Retry', false],
] as const)('the notice opens only for a list that was read empty: %s', async (backend, text, hasNotice) => {
  await openPage('TotalInterest', {}, { backend })
  await screen.findByText(text)
  await expect.poll(() => !!screen.queryByText('Notice')).toBe(hasNotice)
})

test('only the tasks that lead the list are featured', () => {
  // The index serves as the id. The task with id 3 is flagged but comes after an unflagged one, so
  // it stays ordinary.
  const { featured, ordinary } = splitTasks([1, 1, 0, 1].map((featuredFirst, id) => ({ featuredFirst, id })))
  expect([featured, ordinary].map(tasks => tasks.map(({ id }) => id))).toEqual([
    [0, 1],
    [2, 3],
  ])
})

// An unknown type has no frequency, which leaves the subtask's name alone. An empty name is not
// nullish, so it is kept and "unlimited" does not replace it.
test.each([
  [{ taskType: 6, curMonthCompletionTimes: 2, perMonthMax: 4 }, '2/4 per month'],
  [{ taskType: 9, subtaskName: 'Save ₦100' }, 'Save ₦100'],
  [{ taskType: 5, subtaskName: '' }, ''],
])('the line under a task: %o', (task, line) => expect(frequencyLine(task)).toBe(line))
