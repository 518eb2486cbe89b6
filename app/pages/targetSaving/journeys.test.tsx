/*
 * Drives whole savings screens against a simulated backend and host, and checks what the member
 * sees, which requests went out and what the host was asked to show. A test opens one page, then
 * presses and types through small helpers that act on the last match. host.answer settles what the
 * host is showing, network.mode and server.use decide how the following calls end, and later holds
 * a reply back until its answer is called. Many steps first wait for a loaded value, so their
 * order matters.
 */
import { fireEvent, screen } from '@testing-library/react'
import { ONE_DAY_INTERVAL as DAY } from 'app/constants'
import { resetLastTime, wait } from 'app/utils'
import dayjs from 'dayjs'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import { beNewMember, saver } from '../../../simulator/backend/savings/ledger'
import { host, later, layOut, network, openPage, requests, server } from '../../../simulator/testing'

const API = '/api/finance-saving-product/v1/targetSaving'

/** The match on the top screen. */
const top = async (text: string | RegExp) => (await screen.findAllByText(text)).at(-1) as HTMLElement
/**
 * Unlike top, this does not wait: it throws at once if no field has the label, so the form must
 * already be on screen.
 */
const field = (label: string) => screen.getAllByLabelText(label).at(-1) as HTMLInputElement
/**
 * One change event replaces the whole value. Typing letter by letter takes one call for each
 * longer text.
 */
const type = (label: string, value: string) => fireEvent.change(field(label), { target: { value } })
const agree = () => fireEvent.click(screen.getAllByRole('checkbox').at(-1) as HTMLElement)

/**
 * Looks the element up once, then clicks it several times without a pause, like an impatient
 * finger. Resetting the last click time before each click keeps the guard against fast clicks from
 * swallowing the second one, so the flow itself has to make sure that it runs once.
 */
async function press(text: string, times = 1) {
  const element = await top(text)
  for (let time = 0; time < times; time++) {
    resetLastTime()
    fireEvent.click(element)
  }
}

// Without fake timers, vi.setSystemTime changes only the date, so waits and polls go on in real
// time. This restores the date even after a failed test.
afterEach(() => void vi.useRealTimers())

// The host is one object shared by all tests here, so the fact is set again before each of them.
beforeEach(() => {
  host.facts.hasPopUpAds = false
  layOut()
})

// One long journey, because each stage needs what the last one left: the created target is the one
// topped up, and that deposit is the balance on the home page at the end.
test('a newcomer creates a target, tops it up, and finds it on the home page', async () => {
  beNewMember()
  await openPage('TargetSaving')
  fireEvent.click((await screen.findAllByText('Create'))[0] as HTMLElement)
  await press('End Date')
  // Local midnight is the base for the dates below: the end is 100 days later, and the begin date
  // that is sent lies 3,600,000 ms, one hour, after it.
  const start = new Date().setHours(0, 0, 0, 0)
  await host.answer(start + 100 * DAY)
  // The goal sent below is ₦600,000. Over 100 days that makes ₦6,000 a day and over 101 days about
  // ₦5,941, so the figure may begin with 6 or 5.
  await top(/^₦[56],\d+$/)
  await press('Next')
  await top('Pay into Tillora')
  // The suggested amount arrives on its own time. Waiting for it keeps it from landing on top of
  // the typed one.
  await expect.poll(() => field('Amount per Deposit').value).not.toBe('')
  type('Amount per Deposit', '7000')
  await press('Create Target')
  expect(host.toasts).toEqual(['Please Accept Terms and Conditions'])
  agree()
  // Two clicks must make one target: toMatchObject also compares the length of an array, so a
  // second createTarget request would fail the check below.
  await press('Create Target', 2)
  await host.answer()
  await expect.poll(() => host.pages.at(-1)?.path).toBe('/coreImpl/risk_control_verify')
  // The data travels as JSON text within the params, so only a piece of that text can be matched.
  const asSent = expect.stringContaining('"checkType":"1","remark":null')
  expect(host.pages.at(-1)).toMatchObject({ params: { extra_rn_data: asSent } })
  // Success must not be announced while the verification page is still open. The next answer
  // completes it.
  expect(screen.queryByText('Target created successfully')).toBeNull()
  await host.answer()
  await top('My Savings')
  // Amounts go out in hundredths of a naira: the typed 7000 becomes the text '700000', while the
  // goal stays a number.
  expect(requests(`${API}/createTarget`)).toMatchObject([
    { targetCategory: 'Rent', targetAmount: 60_000_000, autoSaveAmount: '700000', incomeBeginDate: start + 3_600_000 },
  ])

  await press('Top up')
  await top('Instantly top up this savings target!')
  type('Enter an amount', '2500')
  await press('Top up', 2)
  await expect.poll(() => host.showing?.kind).toBe('checkout')
  await host.answer('paid')
  await top('Successful')
  // The typed 2500 is sent as 250,000 hundredths, once despite two clicks, and comes back as
  // ₦2,500.00 on the home page.
  expect(requests(`${API}/createDepositOrder`)).toMatchObject([{ principal: 250_000 }])
  await press('Turn on Now')
  // Reads the simulated ledger itself, so it proves that the switch reached the backend and not
  // just the screen.
  await expect.poll(() => saver.autoSave.isAutoTransfer).toBe(1)
  await press('Complete')
  await top('Target Savings Balance')
  await top('₦2,500.00')
})

test('a target starts on the day on which it is created, however long its forms were open', async () => {
  await openPage('CreateStartProcess', {}, { example: 'template' })
  await press('End Date')
  const start = new Date().setHours(0, 0, 0, 0)
  await host.answer(start + 100 * DAY)
  await top(/^₦[56],\d+$/)
  const dayText = (days: number) => dayjs(start).add(days, 'day').format('MMM DD, YYYY')

  // One and a half days after midnight is noon tomorrow, well away from a change of day, so the
  // next form must start on day 1.
  vi.setSystemTime(start + 1.5 * DAY)
  await press('Next')
  await expect.poll(() => field('Start Date').value).toBe(dayText(1))
  await press('Next')
  await top('Pay into Tillora')
  agree()
  vi.setSystemTime(start + 2.5 * DAY)
  // The day has turned again since this form worked out its start. The first press therefore only
  // shows the new date and opens nothing at the host; the second press, once the amount is back,
  // creates the target.
  await press('Create Target')
  await top(new RegExp(dayText(2)))
  expect(host.showing).toBeUndefined()
  await expect.poll(() => field('Amount per Deposit').value).not.toBe('')
  await press('Create Target')
  await host.answer()
  await expect
    .poll(() => requests(`${API}/createTarget`))
    .toMatchObject([{ incomeBeginDate: start + 2 * DAY + 3_600_000 }])
  // Lets the navigation that follows the creation settle before going back.
  await wait(100)
  // Going back right after it does not show the forms again.
  await host.back()
  await top(/My Savings|Target Savings Balance/)
  expect(screen.queryByText('Create a Private Target')).toBeNull()
})

// From yesterday to the end date there are 31 days. Once the start has moved to today only 30 are
// left, and that is refused.
test('a target whose start has moved on is not created with too short a time to save', async () => {
  const today = new Date().setHours(0, 0, 0, 0)
  const dates = { incomeBeginDate: today - DAY, incomeEndDate: today + 30 * DAY }
  await openPage('CreateThirdProcess', dates, { example: 'default' })
  await top('Pay into Tillora')
  agree()
  // This press only moves the start to today. It takes the next one to run into the check of the
  // interval.
  await press('Create Target')
  await top(new RegExp(dayjs(today).format('MMM DD, YYYY')))
  await press('Create Target')
  expect(host.toasts).toEqual(['Set Correct End Date Interval'])
  expect(host.showing).toBeUndefined()
})

test('nothing is created before the payout options have come', async () => {
  // Holding this reply back makes it possible to look at the form while the amount is there and
  // the payout options are not.
  const { answer, reply } = later(ok([{ payoutOptionType: 3, payOutName: 'Move to Fixed Savings', isDefault: true }]))
  server.use(get(`${API}/listPayOut`, reply))
  await openPage('CreateThirdProcess', {}, { example: 'default' })
  await expect.poll(() => field('Amount per Deposit').value).not.toBe('')
  // The one progress bar left after the amount has come belongs to the payout options, as it
  // disappears with their answer.
  await expect.poll(() => screen.getAllByRole('progressbar')).toHaveLength(1)
  expect(screen.getByRole('button', { name: 'Create Target' }).getAttribute('aria-disabled')).toBe('true')
  await answer()
  // The default option in the reply has type 3, so its terms appear without a choice by the
  // member.
  await top('Fixed Savings Terms & Conditions')
  expect(screen.queryByRole('progressbar')).toBeNull()
})

test('who joins saves the amount of the last schedule, and the entry knows of the first target', async () => {
  beNewMember()
  await openPage('TargetSaving')
  await press('Own a Home Challenge')
  await press('Join')
  await top('Pay into Tillora')
  await expect.poll(() => field('Amount per Deposit').value).not.toBe('')
  // Kept to prove that the detour through a monthly schedule leaves no trace in the amount.
  const daily = field('Amount per Deposit').value
  await press('Monthly')
  await press('Day of the Month')
  await host.answer('5th')
  await press('Daily')
  // Gives a monthly trial that might still be pending time to go out. The requests checked next
  // are both of type 1, so none did.
  await wait(500)
  expect(requests(`${API}/trialPeriod`)).toMatchObject([{ savingFrequencyType: 1 }, { savingFrequencyType: 1 }])
  expect(field('Amount per Deposit').value).toBe(daily)
  agree()
  await press('Join Target', 2)
  await host.answer()
  await top('My Progress')
  // The 5th was chosen for the monthly schedule only. A daily one sends 0 as its date.
  expect(requests(`${API}/joinPublicTarget`)).toMatchObject([
    { tsId: 'PT2003', savingFrequencyDate: 0, payoutOptionType: 1 },
  ])
  // The home page was opened as a newcomer's and is still below in the stack, so it must have
  // learned of the target by now.
  await host.back()
  await top('Target Savings Balance')
})

test('an amount that cannot be worked out for another schedule is gone, and the member hears why', async () => {
  await openPage('JoinTargetProcess', {}, { example: 'default' })
  await expect.poll(() => field('Amount per Deposit').value).not.toBe('')
  await press('Monthly')
  await press('Day of the Month')
  // Cut before the day is answered, so that the calculation for the monthly schedule is the call
  // that fails. The amount of the earlier schedule must not stay, since it would be joined with
  // the wrong one.
  network.mode = 'offline'
  await host.answer('5th')
  await expect.poll(() => host.toasts).toEqual(['Network error, please try again.'])
  await expect.poll(() => field('Amount per Deposit').value).toBe('')
})

test('who has joined without hearing of it finds the own progress', async () => {
  await openPage('PublicSavingTargetDetail', { publicTsId: 'PT2003' })
  await press('Join')
  await top('Pay into Tillora')
  await expect.poll(() => field('Amount per Deposit').value).not.toBe('')
  agree()
  await press('Join Target')
  await expect.poll(() => host.showing).toBeTruthy()
  // In this mode the backend carries the request out and just the reply goes missing. Offline
  // would leave nothing joined, and the progress at the end would not appear.
  network.mode = 'lost'
  await host.answer()
  // The message claims neither success nor failure, because the app cannot know which it was.
  await expect
    .poll(() => host.toasts)
    .toEqual(['We could not confirm this. Please check your targets before you try again.'])
  network.mode = 'normal'
  await host.back()
  await top('My Progress')
})

test('who goes back before the PIN page has come joins nothing', async () => {
  await openPage('PublicSavingTargetDetail', { publicTsId: 'PT2003' })
  await press('Join')
  await top('Pay into Tillora')
  await expect.poll(() => field('Amount per Deposit').value).not.toBe('')
  agree()
  await press('Join Target')
  // Follows the press at once, without waiting for the host's page, so the member has left before
  // there is anything to answer.
  fireEvent.click(screen.getAllByLabelText('Back').at(-1) as HTMLElement)
  await host.answer()
  // An absence cannot be polled for, so a stray request gets a moment to show up.
  await wait(50)
  expect(requests(`${API}/joinPublicTarget`)).toEqual([])
})

// Both rows open the same target, once by its public id and once by the member's own. The trial
// request names TS1003 in either case.
test.each([
  { page: 'PublicSavingTargetDetail', params: { publicTsId: 'PT2001' } },
  // As an advance opens it.
  { page: 'TargetSavingTargetDetail', params: { tsId: 'TS1003' } },
] as const)('who has joined a public target changes only the schedule: $page', async ({ page, params }) => {
  await openPage(page, params)
  await press('Settings')
  expect(screen.queryByLabelText('Change picture')).toBeNull()
  await press('Daily')
  await press('Next')
  await top('Confirm Changes')
  await expect.poll(() => field('Amount per Deposit').value).not.toBe('')
  // The goal still goes into the trial, which needs it to work out the amount, but it must be left
  // out of the update below.
  expect(requests(`${API}/trialPeriodUpdate`).at(-1)).toMatchObject({ tsId: 'TS1003', targetAmount: 50_000_000 })
  agree()
  await press('Save Changes')
  await host.answer()
  await top('Target Savings Balance')
  expect(requests(`${API}/updateTarget`)).toEqual([expect.not.objectContaining({ targetAmount: expect.anything() })])
})

test('who has joined a public target cannot change its goal, whatever type the reply gives it', async () => {
  // The member comes in through the public page while the reply gives a type of its own. Settings
  // must lead to the schedule all the same.
  server.use(get(`${API}/targetSavingDetail`, () => ok({ status: 1, targetType: 1, isShowSetting: 1 })))
  await openPage('PublicSavingTargetDetail', { publicTsId: 'PT2001' })
  await press('Settings')
  await top('Saving Plan')
})

test.each([
  { page: 'PublicSavingTargetDetail', params: { publicTsId: 'PT2003' } },
  { page: 'TargetSavingTargetDetail', params: { tsId: 'TS1001' } },
] as const)('a record of nulls is no target with nothing saved: $page', async ({ page, params }) => {
  // A success whose fields are null has to be treated like a failed read. Both endpoints get the
  // same reply, so one setup serves both pages.
  const nulls = () => ok({ status: null, targetName: null })
  server.use(get(`${API}/targetSavingDetail`, nulls), get(`${API}/publicTargetBaseInfo`, nulls))
  await openPage(page, params)
  await top('Retry')
  expect(screen.queryByText(/₦0/)).toBeNull()
})

test('a payout into fixed savings needs its terms, and a target that cannot be read again is gone', async () => {
  await openPage('TargetSavingTargetDetail', { tsId: 'TS1001' })
  await press('Payout Preference')
  await press('Move to Fixed Savings')
  await press('Confirm')
  expect(host.toasts).toEqual(['Please accept the Fixed Savings Terms & Conditions'])
  // Set only after the page has loaded, so that the read after the update is the one that fails.
  server.use(get(`${API}/targetSavingDetail`, () => fail('BUSY', 'Busy')))
  agree()
  await press('Confirm')
  // The earlier toast about the terms is still in the list, hence toContain and not toEqual.
  await expect.poll(() => host.toasts).toContain('Busy')
  // One request in all: the press without consent sent none, and the failed read did not repeat
  // the update.
  expect(requests(`${API}/updatePayOut`)).toEqual([{ tsId: 'TS1001', payoutOptionType: 3 }])
  await top('Retry')
  expect(screen.queryByText('House Rent')).toBeNull()
})

test('a lock whose reply is lost shows, and a top-up does not wait for the target to be read again', async () => {
  await openPage('TargetSavingTargetDetail', { tsId: 'TS1001' })
  await press('Lock')
  // The lock takes effect and its reply is lost. That is why a mere read after Retry finds the
  // target locked.
  network.mode = 'lost'
  await press('Confirm')
  await top('Retry')
  expect(host.toasts).toEqual(['Please try again later.'])
  network.mode = 'normal'
  await press('Retry')
  await top('Locked')

  await press('Payout Preference')
  await press('Pay into Tillora')
  // Only the reply is taken from later, so this read stays open to the end of the test and Top up
  // has to work meanwhile.
  const { reply } = later(ok({}))
  server.use(get(`${API}/targetSavingDetail`, reply))
  await press('Confirm')
  // The update must have gone out first, or the top-up would not overlap with the read after it.
  await expect.poll(() => requests(`${API}/updatePayOut`)).toHaveLength(1)
  await press('Top up')
  await top('Instantly top up this savings target!')
  type('Enter an amount', '2500')
  await press('Top up')
  await expect.poll(() => host.showing?.kind).toBe('checkout')
})

test('the screen waits for a new picture, also while the host uploads it', async () => {
  await openPage('TargetSavingTargetDetail', { tsId: 'TS1001' }, { platform: 'ios' })
  fireEvent.click(await screen.findByLabelText('Change picture'))
  await press('Choose from Album')
  // The whole list of calls is compared: one true so far, and the false may come only after the
  // upload.
  expect(host.calls('showHud')).toEqual([[true]])
  // Picks the first entry of the host's list. The test of kind is also what lets TypeScript read
  // the options.
  await host.answer(host.showing?.kind === 'list' && host.showing.options[0]?.label)
  await expect.poll(() => host.toasts).toEqual(['Target picture updated successfully'])
  await expect.poll(() => host.calls('showHud')).toEqual([[true], [false]])
})

test('"Keep Target" keeps it, and "Cancel Target" cancels it', async () => {
  await openPage('TargetSavingTargetDetail', { tsId: 'TS1007' })
  // A string matches the full text of an element, so this finds the page's button and not "Cancel
  // Target" in the dialog.
  await press('Cancel')
  await press('Keep Target')
  await expect.poll(() => screen.queryByText('Keep Target')).toBeNull()
  expect(requests(`${API}/cancelTarget`)).toEqual([])
  await press('Cancel')
  await press('Cancel Target')
  await top('Cancelled')
})

test('the deposit reminder comes once a day', async () => {
  await openPage('TargetSavingTargetDetail', {}, { example: 'depositReminder' })
  await press('Add Money')
  // Leaving the page and locking the target are two occasions on which the reminder could come
  // again. The event must still have been logged once.
  await host.leave()
  await press('Lock')
  await press('Confirm')
  await top('Locked')
  await wait(100)
  expect(host.events.filter(({ name }) => name === 'TragetSaving_Add_Money_Pop')).toHaveLength(1)
})

test('a break that finds no network says so', async () => {
  await openPage('TargetSavingTargetBreak', { tsId: 'TS1001' })
  // Dashes stand in for figures that are still loading. Waiting for them makes the break itself
  // the first call to meet the dead network.
  await expect.poll(() => screen.queryAllByText('--')).toHaveLength(0)
  await press('Reasons for Breaking')
  await press('I have an emergency')
  network.mode = 'offline'
  await press('Break Target')
  await expect.poll(() => host.toasts).toContain('Network error, please try again.')
})

test('a break orders nothing while nobody can tell whether there is a Tillora account', async () => {
  // A success without data says neither yes nor no. The break must stop there with a message and
  // must not order on a guess.
  server.use(get('/api/postpay-virtual-bank/v1/postpay/account/isTilloraNewcomer', () => ok()))
  await openPage('TargetSavingTargetBreak', { tsId: 'TS1001' })
  await expect.poll(() => screen.queryAllByText('--')).toHaveLength(0)
  await press('Reasons for Breaking')
  await press('I have an emergency')
  await press('Break Target')
  await expect.poll(() => host.toasts).toContain('Network error, please try again.')
  expect(requests(`${API}/createWithdrawOrder`)).toEqual([])
})

test('a break waits for its figures, opens Tillora first, and orders once', async () => {
  saver.isTilloraOpen = false
  await openPage('TargetSavingTargetBreak', { tsId: 'TS1001' }, { backend: 'offline' })
  await top('Loading failed. Retry')
  await press('Reasons for Breaking')
  await press('I have an emergency')
  network.mode = 'normal'
  await press('Break Target')
  // The press above had a reason but no figures to go by, so it changed nothing: the three dashes
  // are still there.
  expect(screen.getAllByText('--')).toHaveLength(3)

  server.use(get(`${API}/preWithdrawOrderDetail`, () => ok({ paymentAmount: 90_000, advanceRepayAmount: 5000 })))
  await press('Loading failed. Retry')
  await top('Savings Advance Repayment')
  await press('Break Target', 2)
  await host.answer('paid')
  await top('Target Savings Break Payout')
  // The account was closed at the start, so it is the flow that has opened it on the way to the
  // order.
  expect(saver.isTilloraOpen).toBe(true)
  expect(requests(`${API}/createWithdrawOrder`)).toEqual([{ tsId: 'TS1001', breakReason: 'I have an emergency' }])
  // The cashier gets paymentAmount as it came, 90,000. The 5,000 of the advance is not taken off
  // again.
  expect(host.commandsSent('new_withdrawal_cashier/open')).toMatchObject([
    { orderAmount: 90_000, transType: 'x5', subTransType: 'x5_02', payerAccountType: '55', payeeAccountType: '40' },
  ])
})

test('an unpaid advance is reached also where its target does not name it', async () => {
  // The summary says that an advance is unpaid but carries no id of it. The page must still open
  // on the Repay tab.
  server.use(get(`${API}/targetSavingDetail`, () => ok({ status: 1, advanceSummary: { repayStatus: 0 } })))
  await openPage('TargetSavingTargetDetail', { tsId: 'TS1008' })
  await press('Advance')
  await screen.findByRole('tab', { name: 'Repay', selected: true })
  await top('Total Repayable Amount')
})

test('a refused advance shows what the target can back now', async () => {
  // The limit in this reply is 2,000,000 hundredths, or ₦20,000, below the ₦30,000 typed later.
  // After the refusal the placeholder must show the new limit.
  server.use(
    post('/api/finance-saving-product/v1/targetAdvance/createOrder', () => fail('TS1', 'The limit has changed')),
    get(`${API}/targetSavingDetail`, () =>
      ok({ targetName: 'House Rent', preAdvance: { maxAdvanceAmount: 2_000_000 } }),
    ),
  )
  await openPage('TargetSavingApplyAdvance', {}, { example: 'default' })
  await top('Confirm')
  type('Advance Amount', '30000')
  agree()
  // Waits for a figure with two decimals, worked out for the typed amount, before confirming.
  await top(/^₦\d+\.\d\d$/)
  await press('Confirm')
  await expect.poll(() => host.toasts).toEqual(['The limit has changed'])
  await expect.poll(() => field('Advance Amount').placeholder).toContain('20,000.00')
})

test('the dialog about a hidden target can be silenced', async () => {
  await openPage('TargetSaving')
  await press('Ended Targets')
  // Takes the first button each time. Once a target is gone from the list, the next one has moved
  // up to that place.
  const hideFirst = async () => fireEvent.click((await screen.findAllByLabelText('Hide'))[0] as HTMLElement)
  await hideFirst()
  await press('Don’t show again in 7 days')
  await expect.poll(() => screen.queryByText('Last Year’s Rent')).toBeNull()
  // The second target is hidden after the choice to silence the dialog, so it must vanish without
  // the dialog staying on screen.
  await hideFirst()
  await expect.poll(() => screen.queryByText('Laptop')).toBeNull()
  await expect.poll(() => screen.queryByText('Target Hidden Successfully')).toBeNull()
})

test('of two targets restored one after the other neither stays hidden', async () => {
  await openPage('TargetHiddenList')
  const unhide = async () => fireEvent.click(await top('Unhide'))
  await top('Baby Things')
  // This answer still lists one hidden target and is held back, so that it is out of date by the
  // time it arrives.
  const { answer, reply } = later(ok({ list: [{ tsId: 'TS1016', targetName: 'Old Phone Upgrade' }], totalPage: 1 }))
  server.use(post(`${API}/targetList`, reply))
  await unhide()
  await expect.poll(() => reply.mock.calls).toHaveLength(1)
  // Drops the override for later calls only. The request that is already running keeps waiting for
  // its own answer.
  server.resetHandlers()
  fireEvent.click(screen.getAllByText('Unhide')[0] as HTMLElement)
  await top('No hidden targets')
  // The late list must not bring back the target that was restored in the meantime.
  await answer()
  await wait(50)
  await top('No hidden targets')
})

// The two ways to fail differ in their toast, but both must end in Retry, with no offer for
// newcomers and no amount on the page.
test.each([
  ['offline', 'Network error, please try again.'],
  ['empty', 'System Error, please try again.'],
] as const)('nobody is taken for a newcomer while the savings cannot be read: %s', async (backend, reason) => {
  await openPage('TargetSaving', {}, { backend })
  const retry = await top('Retry')
  expect(host.toasts).toEqual([reason])
  expect(screen.queryByText(/Custom Target|₦/)).toBeNull()
  network.mode = 'normal'
  fireEvent.click(retry)
  await top('Target Savings Balance')
})

test('the balance on a return is that of the last answer that was asked for', async () => {
  const balanceOf = (totalAmount: number) => ok({ accountInfo: { totalAmount } })
  const leaveAndReturn = async () => {
    await press('More')
    await top('My Targets')
    await host.back()
  }
  await openPage('TargetSaving')
  await top('House Rent')
  // The first return gets ₦1.00 but has to wait for it, while the second is answered at once with
  // ₦2.00. When the older answer comes last, the newer balance must stay.
  const { answer, reply } = later(balanceOf(100))
  server.use(get(`${API}/customerInfoHome`, reply))
  await leaveAndReturn()
  server.use(get(`${API}/customerInfoHome`, () => balanceOf(200)))
  await leaveAndReturn()
  await top('₦2.00')
  await answer()
  await wait(50)
  await top('₦2.00')
})

test('a chip overrules the load that is running', async () => {
  await openPage('PromotedPublicTargets')
  await top('Detty December Fund')
  const { answer, reply } = later(ok([{ publicTsId: 'late', targetName: 'Late' }]))
  // Rent hangs until it is released, and the other category answers at once. It has one target on
  // its first page and none later, so that paging comes to an end.
  server.use(
    post<{ targetCategory: string; startIndex: number }>(`${API}/publicTargetsByCategory`, ({ body }) =>
      body.targetCategory === 'Rent'
        ? reply()
        : ok(body.startIndex === 1 ? [{ publicTsId: 'own', targetName: 'Own' }] : []),
    ),
  )
  await press('Rent')
  await press('Business')
  await top('Own')
  await answer()
  await wait(50)
  expect(screen.queryByText('Late')).toBeNull()
})

test('categories that could not be read come with the targets that are asked for again', async () => {
  // Both reads are refused, so a single Retry has to bring the chips as well as the targets.
  const refuse = () => fail('1', 'Busy')
  server.use(get(`${API}/categorySearchList`, refuse), post(`${API}/publicTargetsByCategory`, refuse))
  await openPage('PromotedPublicTargets')
  const retry = await top('Retry')
  server.resetHandlers()
  fireEvent.click(retry)
  await top('Detty December Fund')
  await top('Rent')
})

test('a history without a target is empty, and asks for none', async () => {
  await openPage('TargetSavingTargetActivities')
  await top('No activities yet')
  // The page was opened without an id, so it has to tell by itself that there is nothing to ask
  // for.
  expect(requests(`${API}/operationLogList`)).toEqual([])
})

test('five quick letters make one search, and no match offers a new target', async () => {
  await openPage('SearchPublicTargets')
  // The loop runs without a pause, so no delay between letters can elapse and only the last text
  // may be searched for.
  for (const text of ['y', 'ya', 'yac', 'yach', 'yacht']) type('Search', text)
  await press('Create Target')
  expect(requests(`${API}/publicTargetsByName`)).toEqual([{ targetName: 'yacht' }])
  await press('Public Target')
  await top('Create a Public Target')
})
