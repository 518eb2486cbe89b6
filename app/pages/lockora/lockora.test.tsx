/*
 * Drives the Lockora pages from the outside: a test opens a page with `openPage`, presses and
 * types as a member would, and checks the screen, the requests sent and the commands the host
 * received. `server.use` puts a test's own replies in place, and `later` holds a reply back until
 * the test lets it go, which makes races repeatable. `host` plays the phone's side: it answers
 * what a page opened and goes back. Replies and requests count money in cents while the screen
 * shows naira, so 250050 is ₦2,500.50. Order matters: replies set before `openPage` reach the
 * first load, later ones only what is asked afterwards.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { getAmountWithCurrency, resetLastTime } from 'app/utils'
import dayjs from 'dayjs'
import { afterEach, expect, test, vi } from 'vitest'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import { balanceOf } from '../../../simulator/backend/savings/ledger'
import { host, later, layOut, network, openPage, requests, server } from '../../../simulator/testing'
import { feeRule, formatDate, frequencyText, timeText } from './model'

/**
 * `as const` keeps the path a template literal type instead of widening it to a plain string.
 */
const api = (name: string) => `/api/finance-saving-product/v1/lockora/${name}` as const
/**
 * Waits for the text, then takes the last match, because a sheet or a newer page can repeat a text
 * that is still rendered before it.
 */
const press = async (text: string | RegExp) => fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement)
/**
 * Sets the whole value in one change event, so a second call replaces the first amount instead of
 * adding digits to it.
 */
const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } })

// The real clock must come back after a test that moved the date, or the tests after it would run
// on the wrong day.
afterEach(() => void vi.useRealTimers())

// The calls run while the table is built, and the resulting text names the test. The rows hold the
// edges: hour 0 is kept and only a missing hour becomes 6, day 0 of a weekly plan becomes Monday,
// May gets no full stop, and month 13 gives an empty text. `toEqual` is needed for the row with
// `stringContaining`.
test.each([
  [timeText(0), '0:00 AM'],
  [timeText(12), '12:00 PM'],
  [timeText(18), '18:00 PM'],
  [timeText(undefined), '6:00 AM'],
  [frequencyText({ savingFrequencyType: 2, savingFrequencyDate: 0 }), 'Every Monday of the week'],
  [frequencyText({ savingFrequencyType: 4 }), 'Unknown'],
  [formatDate('03-05'), '05 Mar.'],
  [formatDate('5/17'), '17 May'],
  [formatDate('13-01'), ''],
  [feeRule(0.07), expect.stringContaining('fee of 7% of')],
])('%s', (text, expected) => expect(text).toEqual(expected))

// Four presses on two links must leave two pages.
test('a double tap opens a web page once', async () => {
  await openPage('LockoraHome', {}, { example: 'default' })
  for (const link of ['Security Guaranteed', /p\.a\.$/]) {
    // Forgets the last tap, so that the second link is not taken for a repeat of the first. The
    // two presses below then follow each other without a reset.
    resetLastTime()
    for (const _ of [1, 2]) await press(link)
  }
  expect(host.pages).toHaveLength(2)
})

// Follows the money through every unit: 2500.5 typed is 250050 cents in the order and ₦2,500.50 on
// the home page.
test('a first deposit is ordered once, offers a plan, and leads to the saver’s home', async () => {
  await openPage('LockoraHome', {}, { example: 'newMember' })
  await type('Save Amount', '2500.5')
  // This interest belongs to the typed amount, so the trial has come back before the order starts.
  await screen.findByText('₦500.10')
  await press('Start Save Now')
  // With the tap time cleared, the second press cannot be dropped merely for being fast. The
  // single order checked below must hold without that help.
  resetLastTime()
  await press('Start Save Now')
  await host.answer('paid')
  await screen.findByText('90% of users’ choice')
  await press('Enable Now')
  await expect.poll(() => host.toasts).toEqual(['Auto deposit plan saved successfully'])
  await press('Complete')
  await screen.findByText('ON')
  expect(screen.getByText('₦2,500.50')).toBeTruthy()
  // `toMatchObject` also compares the length of an array, so a second order would fail here.
  expect(requests(api('createDepositOrder'))).toMatchObject([{ principal: 250050 }])
  // The plan carries its own amount of 200000, not the 250050 that was just deposited.
  expect(requests(api('enableAutoSave'))).toMatchObject([{ saveAmount: 200000, source: 'lockora_result_page' }])
})

// The outcome is "running", not "failed", so `Deposit` empties its field. The field must stay
// empty even after the page has loaded a new offer.
test('a first deposit that is under way leaves no amount to order again', async () => {
  await openPage('LockoraHome', {}, { example: 'newMember' })
  await type('Save Amount', '7000')
  // From here on the question whether the member is new hangs until `answer`, while the page
  // opened above has already had its reply.
  const member = later(ok(true))
  // Differs from the first offer so that "21% p.a." proves the reload. A form that started afresh
  // would show this 5,000.00 instead of an empty field.
  const offer = { saveAmount: 500_000, productRate: 0.21 }
  server.use(
    get(api('isNewUser'), member.reply),
    get(api('getNewMemberSaveInfo'), () => ok(offer)),
  )
  await press('Start Save Now')
  await host.answer('running')
  await screen.findByText('90% of users’ choice')
  // The first way back closes the plan's sheet, the second leaves the result page.
  await host.back()
  await expect.poll(() => screen.queryByText('90% of users’ choice')).toBeNull()
  await host.back()
  // Waits until the question has been asked at least twice, so that the answer meets the reloads
  // while they are pending.
  await expect.poll(() => member.reply.mock.calls.length).toBeGreaterThan(1)
  await act(async () => member.answer())
  await screen.findByText('21% p.a.')
  expect(screen.getByLabelText('Save Amount')).toHaveProperty('value', '')
})

// 900000000 and 500000000 cents make ₦14,000,000.00. One of them comes as a text, so they must be
// added as numbers and not joined. The sum is above the limit and is still filled in whole, with
// the limit named beside it.
test('"All" is all the money of the member, and a refusal names the limit', async () => {
  server.use(
    get(api('getBeforeDeposit'), () =>
      ok({
        depositLimitAmount: 999_999_999,
        balanceAmount: '900000000',
        tilloraAmount: 500_000_000,
        defaultAmountList: [],
      }),
    ),
  )
  await openPage('LockoraSave')
  await press('All')
  await screen.findByDisplayValue('14,000,000.00')
  await screen.findByText('Min ₦0.01- Max ₦9,999,999.99')
})

// The limit of 100_000 cents is set only after the page has opened, so ₦1,000.00 can show only if
// the refusal makes the page read the limit again.
test('a refused deposit shows the limit of now', async () => {
  server.use(post(api('createDepositOrder'), () => fail('1', 'Above your limit')))
  await openPage('LockoraSave')
  await type('Save Amount', '5000')
  server.use(get(api('getBeforeDeposit'), () => ok({ depositLimitAmount: 100_000 })))
  await press('Next')
  await screen.findByText('Above your limit')
  await screen.findByPlaceholderText('Min ₦0.01- Max ₦1,000.00')
})

// The page gets a day with a time and must send the day alone, without moving it.
test('the free day of the plan is sent as it stands, also one that has passed', async () => {
  await openPage('LockoraSetFreeWithdrawalDays', { detail: { nextWithdrawDate: '2026-01-05 00:00:00' } })
  await screen.findByText('5th Jan, 2026')
  await press('Submit')
  await expect.poll(() => requests(api('setWithdrawDateConfig'))).toMatchObject([{ firstWithdrawDate: '2026-01-05' }])
})

// The handed-over plan has an amount and a frequency but no status. 12_300 cents show as 123.00.
test('a plan that was handed over shows at once, also without its status', async () => {
  await openPage('LockoraAutoDepositDetail', { autoSaveConfig: { saveAmount: 12_300, savingFrequencyType: 1 } })
  await screen.findByText('123.00')
  // Checked once the plan is visible: it came from the page's parameters and not from a request.
  expect(requests(api('queryAutoSaveConfig'))).toEqual([])
})

// The member comes back without an outcome, so the form is emptied at once. The notice arrives
// while another page is on top and must still take the form away beneath it.
test('an outcome that comes late leaves no form to pay again', async () => {
  await openPage('LockoraSave')
  await type('Save Amount', '1000')
  await press('Next')
  await host.leave()
  await screen.findByDisplayValue('')
  resetLastTime()
  // Matches the link with the next free day, such as "Jan, 5 2026", whatever the date is.
  await press(/^\w{3}, \d+ \d{4}$/)
  await screen.findByText('Set Your Free Withdrawal Days')
  // The order number is taken from the command that opened the cashier, so that the notice speaks
  // of this very order.
  const { orderNo } = host.commandsSent('new_cashier/open')[0] as { orderNo: string }
  const outcome = { resultNoticeName: 'LockoraDeposit', transType: 'bf', orderNo }
  await host.notify('NoticePayResultToRn', { rn_key_params: JSON.stringify(outcome) })
  await screen.findByText('Retry')
  // The query covers the whole screen, so the form may not even remain under the page on top.
  expect(screen.queryByLabelText('Save Amount')).toBeNull()
})

// The first press stores the time of leaving and opens the sheet. The second finds today's date,
// and the sheet already open, and leaves the page.
test('only the first way back of a day is held up', async () => {
  await openPage('LockoraHome', {}, { example: 'newMember' })
  await screen.findByText('Start Save Now')
  fireEvent.click(screen.getByLabelText('Back'))
  await screen.findByText('Not ready to save now?')
  expect(host.showsLayer).toBe(true)
  fireEvent.click(screen.getByLabelText('Back'))
  // Leaving waits for the host's storage, so the result has to be polled.
  await expect.poll(() => host.showsLayer).toBe(false)
})

// Two fee requests overlap and the older one is answered last. The fee on screen must stay that of
// the amount in the field: 200000 less 3000 cents is ₦1,970.00.
test('a withdrawal shows the fee of the typed amount alone, and opens Tillora first', async () => {
  const slow = later(ok({ withdrawFee: 99_900 }))
  const askSlowly = vi.fn(slow.reply)
  server.use(
    post<{ withdrawAmount: number }>(api('withdrawTrialCal'), ({ body }) =>
      body.withdrawAmount === 100_000 ? askSlowly() : ok({ withdrawFee: 3000 }),
    ),
  )
  await openPage('LockoraWithdraw', {}, { example: 'tilloraNewcomer' })
  // Read before paying, because the payment changes the ledger.
  const before = balanceOf('lockora')
  await type('Withdrawal Amount', '1000')
  // The first request must be on its way before the amount changes, or there would be no late
  // answer to ignore.
  await expect.poll(() => askSlowly).toHaveBeenCalled()
  await type('Withdrawal Amount', '2000')
  await screen.findByText('₦1,970.00')
  await act(async () => slow.answer())
  // 99_900 cents is the fee of the amount typed first.
  expect(screen.queryByText('₦999.00')).toBeNull()
  await press('Withdraw')
  await host.answer('paid')
  await screen.findByText('Lockora Withdraw')
  expect(host.commandsSent('new_withdrawal_cashier/open')).toMatchObject([
    { orderAmount: 200_000, transType: 'bg', payerAccountType: '58', payeeAccountType: '40' },
  ])
  // The ledger falls by the typed amount alone: the fee comes out of it and not on top.
  expect(balanceOf('lockora')).toBe(before - 200_000)
})

// The old balance is kept as text to look for later. Once the withdrawal is paid that figure is
// wrong, so a failed read must show an error and not the old value.
test('the balance from before a withdrawal does not stay when it cannot be read again', async () => {
  await openPage('LockoraHome', {}, { example: 'default' })
  const before = getAmountWithCurrency(balanceOf('lockora'))
  await screen.findByText(before)
  await press('Withdraw')
  await type('Withdrawal Amount', '1000')
  await screen.findByText('₦985.00')
  await press('Withdraw')
  await host.answer('paid')
  await screen.findByText('Lockora Withdraw')
  // Set only after the payment, so the reads that the withdrawal needs still succeed.
  server.use(get(api('getBeforeWithdraw'), () => fail('1')))
  await host.back()
  await screen.findByText('Retry')
  expect(screen.queryByText(before)).toBeNull()
})

// Each row names what is lost, the requests that fail, and how often the balance may show. Losing
// the interest alone leaves the balance in place once.
test.each([
  ['the interest', ['queryAccountInfo'], 1],
  ['the balance and the interest', ['queryAccountInfo', 'getBeforeWithdraw'], 0],
])('a member saves and withdraws although %s cannot be read', async (_, lost, balances) => {
  server.use(...lost.map(name => get(api(name), () => fail('1', 'No'))))
  await openPage('LockoraHome', {}, { example: 'default' })
  await expect.poll(() => screen.queryAllByText(getAmountWithCurrency(balanceOf('lockora')))).toHaveLength(balances)
  // Both rows expect two dashes, so a lost balance adds none.
  expect(screen.getAllByText('--')).toHaveLength(2)
  expect(screen.getByText('Withdraw')).toBeTruthy()
  await press('Save')
  await screen.findByLabelText('Save Amount')
})

// The list is called `months` here, and its 123 cents must still be found.
test('the months of interest show whatever name their list has', async () => {
  server.use(get(api('queryInterestDetail'), () => ok({ totalInterest: 500, months: [{ totalIncome: 123 }] })))
  await openPage('LockoraTotalInterest')
  await screen.findByText('₦1.23')
})

// The first press meets an old price: it asks again and orders nothing. Only the second press,
// made with the new price in view, orders.
test('a withdrawal that was priced yesterday is priced again before it is ordered', async () => {
  await openPage('LockoraWithdraw')
  await type('Withdrawal Amount', '1000')
  await screen.findByText('₦985.00')
  // Without fake timers this moves only the date. Real timers go on, so the waits below still
  // work.
  vi.setSystemTime(dayjs().add(1, 'day').valueOf())
  // A fee other than before makes the new price visible: 100000 less 2000 cents is ₦980.00.
  server.use(post(api('withdrawTrialCal'), () => ok({ withdrawFee: 2000 })))
  await press('Withdraw')
  await screen.findByText('₦980.00')
  expect(requests(api('createWithdrawOrder'))).toEqual([])
  await press('Withdraw')
  await expect.poll(() => requests(api('createWithdrawOrder'))).toHaveLength(1)
})

// The change arrives although its reply is lost, so the page cannot tell whether it succeeded. It
// has to show the plan as it now is.
test('a plan that was changed although no reply came shows as it is', async () => {
  await openPage('LockoraAutoDepositDetail', {}, { example: 'default' })
  await press('Edit')
  await type('Amount to deposit per time', '777')
  network.mode = 'lost'
  await press('Submit')
  await host.answer()
  await screen.findByText('Confirm')
  // Replies must flow again before the plan can be read anew.
  network.mode = 'normal'
  await press('Confirm')
  await host.back()
  await screen.findByText('777.00')
})

// With no active plan, the same form must enable one instead of updating.
test('the page of a plan that is off offers a new one', async () => {
  await openPage('LockoraAutoDepositDetail')
  await press('Submit')
  await host.answer()
  await expect.poll(() => requests(api('enableAutoSave'))).toHaveLength(1)
})

test('no withdrawal is ordered above the balance, or while its fee is not known', async () => {
  server.use(post(api('withdrawTrialCal'), () => fail('1', 'No price')))
  await openPage('LockoraWithdraw')
  await type('Withdrawal Amount', '10')
  await expect.poll(() => host.toasts).toEqual(['No price'])
  // Waits until the button is no longer busy, so that the press meets a page whose fee request has
  // failed.
  fireEvent.click(await screen.findByRole('button', { name: 'Withdraw', busy: false }))
  // The press without a fee brings a second message in place of an order.
  await expect.poll(() => host.toasts).toHaveLength(2)
  // One cent more than the balance, turned into naira for the field.
  await type('Withdrawal Amount', String((balanceOf('lockora') + 1) / 100))
  await screen.findByText(`Please enter an amount between ₦0.02 - ${getAmountWithCurrency(balanceOf('lockora'))}`)
  expect(requests(api('createWithdrawOrder'))).toEqual([])
})

// Only the amount is changed, yet day, hour and way of paying must be sent along with it.
test('an edit starts from the whole plan, and a failed turn-off is told', async () => {
  server.use(post(api('disableAutoSave'), () => fail('1', 'A deposit is under way')))
  await openPage('LockoraHome', {}, { example: 'planOn' })
  await press('ON')
  await press('Edit')
  await press('₦5,000')
  await press('Submit')
  await host.answer()
  await screen.findByText(/^₦5,000.00 will be Auto deposited/)
  expect(requests(api('updateAutoSaveConfig'))).toMatchObject([
    { saveAmount: 500_000, savingFrequencyType: 2, savingFrequencyDate: '5', savingTimeHour: '8', payType: '3' },
  ])
  await press('I would like to Turn Off Auto Deposit')
  await press('Confirm')
  await expect.poll(() => host.toasts.at(-1)).toBe('A deposit is under way')
  // The page of the plan closes even though turning it off was refused, so the message has to
  // outlive it.
  await expect.poll(() => screen.queryByText('Set AutoSave Deposit')).toBeNull()
})

// The button is pressed while the proposal is still loading, which must send nothing. The single
// request at the end comes from the press after it.
test('a plan is enabled only once it shows', async () => {
  const proposal = later(ok({ saveAmount: 300_000, savingFrequencyType: 1 }))
  server.use(get(api('getDefaultAutoConfig'), proposal.reply))
  await openPage('LockoraTransResult', {}, { example: 'default' })
  await screen.findByText('Want to Make Saving Effortless?')
  fireEvent.click(await screen.findByRole('button', { busy: true }))
  await act(async () => proposal.answer())
  await press('Enable Now')
  await expect.poll(() => requests(api('enableAutoSave'))).toMatchObject([{ saveAmount: 300_000 }])
})

// The refusal must be readable although the sheet that sent the request is gone.
test('a plan that is refused after its sheet has closed is reported', async () => {
  server.use(post(api('enableAutoSave'), () => fail('1', 'Your limit is reached')))
  await openPage('LockoraTransResult', {}, { example: 'default' })
  await screen.findByText('90% of users’ choice')
  await press('Enable Now')
  await screen.findByText('Your limit is reached')
  expect(screen.queryByText('Want to Make Saving Effortless?')).toBeNull()
})

// The path is written out because this setting does not lie under the prefix of `api`.
test('an interest switch that cannot be read stays as the page gave it', async () => {
  const config = later(fail('1'))
  server.use(get('/api/finance-saving-product/v1/interestSwitch/config/get', config.reply))
  await openPage('LockoraSave')
  await screen.findByRole('switch', { checked: false })
  // The switch is seen off before the failure arrives, so the check below compares the state on
  // both sides of it.
  await act(async () => config.answer())
  expect(screen.getByRole('switch', { checked: false })).toBeTruthy()
})

// The change was made but its reply lost. Retry must find the new state, and the save page beneath
// must drop its interest estimate.
test('a switch that was changed although no reply came counts for the save page too', async () => {
  await openPage('LockoraSave')
  await screen.findByText('Estimated interest return')
  await press('Disable interest on savings')
  network.mode = 'lost'
  await press('Confirm')
  await screen.findByText('Retry')
  network.mode = 'normal'
  await press('Retry')
  await expect.poll(() => screen.queryByText('Estimated interest return')).toBeNull()
})

// Both days are picked at 15:00. The start goes back to midnight, and the end runs to one
// millisecond before 1 April. Months count from 0, so 2 is March.
test('a statement covers the chosen days to their last moment', async () => {
  await openPage('LockoraHome', {}, { example: 'default' })
  fireEvent.click(await screen.findByLabelText('More'))
  await press('Download Statement')
  await press('Custom Range')
  await press('Start Date')
  await host.answer(new Date(2026, 2, 1, 15).getTime())
  await press('End Date')
  await host.answer(new Date(2026, 2, 31, 15).getTime())
  await press('Confirm')
  await screen.findByText('Confirm Email Address')
  await press('Confirm')
  await screen.findByText('Submit Successful')
  // `toEqual` allows no further fields, unlike `toMatchObject` elsewhere.
  expect(requests(api('exportStatement'))).toEqual([
    {
      email: expect.stringContaining('@'),
      rangeType: 2,
      startTime: new Date(2026, 2, 1).getTime(),
      endTime: new Date(2026, 3, 1).getTime() - 1,
    },
  ])
  await press('Confirm')
  await screen.findByText('Balance Statement')
})

// Two changes made on other pages must reach the save page while it stays open.
test('the save page follows the interest switch and the new free day', async () => {
  await openPage('LockoraSave')
  await screen.findByText('Estimated interest return')
  await press('Disable interest on savings')
  await press('Confirm')
  await expect.poll(() => screen.queryByText('Estimated interest return')).toBeNull()
  expect(host.commandsSent('setRequestInterestDisable/set')).toEqual([{ param: 1 }])

  // Taken once, so that the picked day and the expected text agree.
  const day = dayjs().add(40, 'day')
  await press(/^\w{3}, \d+ \d{4}$/)
  await press('Set Your Free Withdrawal Days')
  // Matches a day such as "5th Mar, 2025".
  await press(/^\d+\w\w \w{3}, \d{4}$/)
  await host.answer(day.valueOf())
  await screen.findByText('40 Days left for next Free Withdrawal Day')
  await press('Submit')
  await screen.findByText(day.format('MMM, D YYYY'))
})

// The unfiltered load hangs while two filters are chosen. "Money In" comes back empty, which must
// not block the next load, and the late unfiltered list must not replace "Out".
test('a filter chosen during a load wins, and an empty page holds nothing back', async () => {
  layOut()
  const slow = later(ok({ list: [{ orderNo: '1', title: 'Late' }], totalCount: 1 }))
  server.use(
    post<{ transactionDirection: string }>(api('queryAccountFlow'), ({ body: { transactionDirection: direction } }) =>
      direction === '0' ? slow.reply() : ok({ list: direction === '1' ? [] : [{ orderNo: '2', title: 'Out' }] }),
    ),
  )
  await openPage('LockoraTransationHistory')
  // The first match is the filter itself, where `press` would take the last.
  fireEvent.click((await screen.findAllByText('All'))[0] as HTMLElement)
  await press('Money In')
  await screen.findByText('No Transaction')
  await press('Money In')
  await press('Money Out')
  await screen.findByText('Out')
  await act(async () => slow.answer())
  expect(screen.queryByText('Late')).toBeNull()

  // A new month starts again at page 1 and keeps the direction. The picked 10 March only stands
  // for its month, so the request ends on the 31st.
  await press(dayjs().format('MMM'))
  await host.answer(new Date(2026, 2, 10).valueOf())
  await expect
    .poll(() => requests(api('queryAccountFlow')).at(-1))
    .toMatchObject({ pageNum: 1, transactionDirection: '2', endTime: new Date(2026, 2, 31).valueOf() })
})
