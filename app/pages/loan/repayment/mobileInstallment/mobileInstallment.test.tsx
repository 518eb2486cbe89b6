/*
 * Drives the repayment pages against a simulated back-end and host app, then checks what was
 * ordered, asked for or shown. Helpers type an amount, wait until the page has a price and collect
 * the orders sent. Tests that depend on timing install a handler whose reply is held back, act
 * meanwhile and then release it. The last tests call the calculations directly, without a page.
 * Amounts in requests and replies are in hundredths of the naira typed on screen.
 */
import { NavigationRouteContext } from '@react-navigation/native'
import { act, fireEvent, renderHook, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { loanBank } from '../../../../../simulator/backend/loans/bank'
import { fail, ok, post } from '../../../../../simulator/backend/reply'
import { prepareExample } from '../../../../../simulator/examples'
import {
  enterContainer,
  host,
  later,
  network,
  openPage,
  paste,
  requests,
  server,
} from '../../../../../simulator/testing'
import { placeKnob } from './components/ProgressBar'
import { calcTempUnlockDays, describeFee, formatVirtualAccountNo, recalculateRepayAmount } from './model'
import { useDailyRepaymentTrial } from './useDailyRepaymentTrial'

const PLAN = '/api/velto-service/hirePurchase/queryCurrentRepaymentPlan'
const ORDER = '/api/velto-service/hirePurchase/createRepayOrder'
const INFO = '/api/velto-service/hirePurchase/queryRepaymentInfo'

const openDaily = (example: string) => openPage('MobileInstallmentDailyRepaymentHome', {}, { example })
const type = async (value: string) =>
  fireEvent.change(await screen.findByPlaceholderText('Enter amount'), { target: { value } })
const button = (name: string) => screen.getByRole('button', { name })
/**
 * Read from `aria-disabled`, so a press can still be fired at a disabled button. The first test
 * does that on purpose to see that nothing is ordered.
 */
const isOff = (name: string) => button(name).getAttribute('aria-disabled') === 'true'
/** A button only reacts to presses after the effects of its render have run. */
async function priced() {
  await waitFor(() => expect(isOff('Confirm')).toBe(false))
  await act(async () => {})
}
/**
 * Unpacks `extensionInfo` beside the amount, so that a test can compare a whole order with
 * `toEqual`, which also fails on a field too many.
 */
const ordered = () =>
  (requests(ORDER) as { amount: number; extensionInfo: string }[]).map(({ amount, extensionInfo }) => ({
    amount,
    ...JSON.parse(extensionInfo),
  }))

test('nothing is ordered above the debt, or before the typed amount has its own plan', async () => {
  await openDaily('default')
  await type('9999999')
  await screen.findByText(/^Exceed outstanding amount/)
  fireEvent.click(button('Confirm'))
  // An array under `toMatchObject` must match in length, so the single entry shows that the amount
  // above the debt asked for no plan of its own.
  expect(requests(PLAN)).toMatchObject([{ calcType: 2, unlockDay: 7 }])

  const { answer, reply } = later(ok({ unpaidAmount: 200_000, unlockDay: 2, lockDate: 1_800_000_000 }))
  server.use(post(PLAN, reply))
  await type('2000')
  expect(isOff('Confirm')).toBe(true)
  fireEvent.click(button('Confirm'))
  answer()
  await priced()
  fireEvent.click(button('Confirm'))
  // Two presses in a row, yet the exact comparison below admits one order. Its days and lock date
  // are those of the released reply, and ₦2,000 is sent as 200,000.
  fireEvent.click(button('Confirm'))
  await expect.poll(() => host.showing).toMatchObject({ order: { amount: 200_000 } })
  expect(ordered()).toEqual([{ amount: 200_000, loanNo: 'LN260000041001', unlockDay: 2, lockDate: 1_800_000_000 }])
})

test('a plan that is asked for by its figures becomes the choice; without them the choice is priced anew', async () => {
  const route = { key: 'daily', name: 'MobileInstallmentDailyRepaymentHome' }
  await prepareExample(route.name, 'default')
  const { result } = renderHook(useDailyRepaymentTrial, {
    wrapper: ({ children }) => <NavigationRouteContext value={route}>{children}</NavigationRouteContext>,
  })
  // The first round just waits for the initial plan, the second names an amount, and the third
  // passes no figures. The third must repeat the request of the second, since the typed amount has
  // become the choice.
  for (const options of [undefined, { amountNaira: '2000' }, { withLoading: true }]) {
    if (options) await act(async () => result.current.fetchPlan({ mode: 'amount', ...options }))
    await waitFor(() => expect(result.current.confirmEnabled).toBe(true))
  }
  const typed = { calcType: 1, repayAmount: 200_000 }
  expect(requests(PLAN)).toMatchObject([{ calcType: 2 }, typed, typed])
  expect(result.current).toMatchObject({ mode: 'amount', repayAmountNaira: '2000' })
})

test('an amount that buys no day does not carry the days of the choice before', async () => {
  await openDaily('default')
  await type('300')
  await priced()
  fireEvent.click(button('Confirm'))
  await expect.poll(ordered).toHaveLength(1)
  // The key itself must be missing, because ₦300 buys no day here and the days proposed at the
  // start belong to another amount.
  expect(ordered()[0]).not.toHaveProperty('unlockDay')
})

// ₦1,560 buys one day. Declining the offer orders that very amount, while accepting it adds ₦2,000
// for two more days, which makes 356,000.
test.each([
  ['Continue with ₦1,560', { amount: 156_000, unlockDay: 1 }],
  ['Pay ₦3,560 for 3 Days', { amount: 356_000, unlockDay: 3 }],
])('one day after a short lock brings the offer of three: "%s"', async (choice, order) => {
  await openDaily('locked3Days')
  await type('1560')
  await priced()
  fireEvent.click(button('Confirm'))
  fireEvent.click(await screen.findByText(choice))
  await expect.poll(ordered).toMatchObject([order])
})

test('back from a payment nothing is ordered by the old figures', async () => {
  const page = await openDaily('locked3Days')
  await priced()
  fireEvent.click(button('Confirm'))
  await host.answer('paid')
  const held = later(ok())
  // Holding this reply keeps the page between the payment and its new figures. Once released it
  // carries no data, which leads to the Retry below.
  server.use(post(INFO, held.reply))
  await enterContainer()
  fireEvent.click(await screen.findByText('Back to Home'))
  await host.leave()
  await expect.poll(() => held.reply).toHaveBeenCalled()
  const { findByText, getByRole } = within(page.container)
  await waitFor(() => expect(getByRole('button', { name: 'Confirm' }).getAttribute('aria-disabled')).toBe('true'))
  held.answer()
  const retry = await findByText('Retry')
  // Drops the held handler, so the retry reaches the simulated back-end again, where the phone now
  // shows as Active.
  server.resetHandlers()
  fireEvent.click(retry)
  await findByText('Active')
  expect(requests(ORDER)).toHaveLength(1)
})

test('where less than three days are owed, the order is the one on the screen', async () => {
  // The plan says 150,000 and the repayment info 190,000. The page proposes the latter as 1,900,
  // and the order must carry that figure with the plan's one day.
  const price = { unpaidAmount: 150_000, dayRepayAmount: 50_000, unlockDay: 1 }
  server.use(
    post(INFO, () => ok({ overDueStatus: 1, lockDay: 3, totalUnpaidAmount: 190_000 })),
    post(PLAN, () => ok(price)),
  )
  await openPage('MobileInstallmentDailyRepaymentHome', { repayAllFlag: true }, { example: 'default' })
  await screen.findByDisplayValue('1,900')
  await priced()
  fireEvent.click(button('Confirm'))
  await expect.poll(ordered).toMatchObject([{ amount: 190_000, unlockDay: 1 }])
})

// Amounts are rounded up to whole naira: 40 becomes ₦1, ordered as 100, and 133,333 becomes
// ₦1,334, ordered as 133,400. Rounding down would leave a rest of the debt.
test.each([
  ['MobileInstallmentDailyRepaymentHome', 'Confirm', 40, '1', 100],
  ['MobileInstallmentRepayHome', 'Repay', 40, '1', 100],
  ['MobileInstallmentDailyRepaymentHome', 'Confirm', 133_333, '1,334', 133_400],
  ['MobileInstallmentRepayHome', 'Repay', 133_333, '1,334', 133_400],
] as const)('%s proposes whole naira that leave no rest (%#)', async (page, name, debt, proposed, amount) => {
  const owed = { unpaidAmount: debt, totalUnpaidAmount: debt }
  server.use(
    post(INFO, () => ok(owed)),
    post(PLAN, () => ok(owed)),
  )
  await openPage(page, {}, { example: 'default' })
  await screen.findByDisplayValue(proposed)
  await waitFor(() => expect(isOff(name)).toBe(false))
  await act(async () => {})
  fireEvent.click(button(name))
  await expect.poll(ordered).toMatchObject([{ amount }])
})

test('what the screen proposes may be typed, also some kobo above the debt', async () => {
  // The debt of ₦1,900.60 rounds up to 1,901, so that figure is accepted although it is 40 kobo
  // too high. 1,902 lies beyond the rounded debt and is refused.
  server.use(post(INFO, () => ok({ totalUnpaidAmount: 190_060 })))
  await openDaily('default')
  await type('1901')
  await priced()
  expect(screen.queryByText(/^Exceed/)).toBeNull()
  await type('1902')
  await screen.findByText('Exceed outstanding amount ₦1,900.60')
})

test('an amount that is pasted with its kobo is not taken for a hundred times as much', async () => {
  await openDaily('default')
  // Dropping the dot along with the other signs would read 250,000 naira. The order must be
  // 250,000 kobo, that is ₦2,500.
  paste(await screen.findByPlaceholderText('Enter amount'), '₦2,500.00')
  await priced()
  fireEvent.click(button('Confirm'))
  await expect.poll(ordered).toMatchObject([{ amount: 250_000 }])
})

test('after a long lock one day is proposed, and ordered as it is', async () => {
  await openDaily('locked20Days')
  await screen.findByText('Unlock Days')
  await priced()
  fireEvent.click(button('Confirm'))
  await expect.poll(ordered).toMatchObject([{ amount: 190_000, unlockDay: 1 }])
})

test('a temporary unlock goes with its order, and the debt is read again after the checkout', async () => {
  await openPage('MobileInstallmentRepayHome', {}, { example: 'default' })
  await type('4998')
  fireEvent.click(button('Repay'))
  await expect.poll(ordered).toEqual([{ amount: 499_800, loanNo: 'LN260000041001', tempUnlockDay: 4, repaySource: 3 }])
  await expect.poll(() => host.showing).toMatchObject({ order: { amount: 499_800 } })
  await host.leave()
  await expect.poll(() => requests('/api/velto-service/hirePurchase/queryRepaymentInfo')).toHaveLength(2)
})

test('a reminder that was switched without a reply is read again', async () => {
  await openPage('MobileInstallmentRepayment', {}, { example: 'default' })
  const [before] = [await screen.findByRole('switch')].map(one => one.getAttribute('aria-checked'))
  // The switch reaches the back-end but its reply is lost, so the page cannot know the state. The
  // last line expects a value other than `before`, which shows that the change had been made.
  network.mode = 'lost'
  fireEvent.click(screen.getByRole('switch'))
  const retry = await screen.findByText('Tap to retry')
  expect(host.toasts).toEqual(['Network error, please try again.'])
  network.mode = 'normal'
  fireEvent.click(retry)
  expect((await screen.findByRole('switch')).getAttribute('aria-checked')).not.toBe(before)
})

test("the transfer guide shows the member's own account, also when a link names another one", async () => {
  const GUIDE = 'MobileInstallmentVaRepaymentGuide'
  const { unmount } = await openPage(GUIDE, { virtualAccountNo: '1234567890' }, { example: 'default' })
  await screen.findByText('7720 418 365')
  unmount()
  await openPage('MobileInstallmentRepayment')
  fireEvent.click(await screen.findByText('Bank Transfer'))
  fireEvent.click(await screen.findByText('Virtual Account Repayment'))
  await screen.findByText('7720 418 365')
})

// All three rows open the guide with 5554443332. A number in the reply beats it, while a reply
// without one and a failed query both fall back to it.
test.each([
  ['beside the debt', ok({ virtualAccountNo: '1234567890' }), '1234 567 890'],
  ['nowhere', ok({ unpaidAmount: 100 }), '5554 443 332'],
  ['in no reply', fail('HP000404', 'Not found'), '5554 443 332'],
])('with an account that the back-end names %s, the guide has a number', async (_, info, shown) => {
  server.use(post(INFO, () => info))
  await openPage('MobileInstallmentVaRepaymentGuide', { virtualAccountNo: '5554443332' })
  await screen.findByText(shown)
})

test.each([
  [{ virtualAccountNo: '1234567890' }, 'You can also repay by bank transfer.', 'Virtual Account Repayment'],
  [{}, 'Keep enough money in your account.', 'The account for bank transfers is not available right now.'],
])('without a date of debit, and with the account %o, only what is known shows', async (info, debit, transfer) => {
  server.use(
    post(INFO, () => ok(info)),
    post('/api/velto-service/autoDebit/queryDeduceDate', () => ok({ creditCardList: [] })),
  )
  const { container } = await openPage('MobileInstallmentRepayment')
  await screen.findByText(debit)
  // The joined text shows that nothing, such as an empty date, stands between the heading and the
  // sentence.
  expect(container.textContent).toContain(`Bank Transfer${debit}`)
  fireEvent.click(screen.getByText('Bank Transfer'))
  await screen.findByText(transfer)
})

test('details that time out are told', async () => {
  await openPage('MobileInstallmentDailyRepaymentHistory', {}, { example: 'default' })
  const [icon] = await screen.findAllByLabelText(/^About ₦/)
  host.commands['vod/VODNetworking'] = () => Promise.reject({ code: 1, message: 'timeout of 60000ms exceeded' })
  fireEvent.click(icon as Element)
  await expect.poll(() => host.toasts).toHaveLength(1)
})

test('a repayment is asked for where its history came from', async () => {
  // With both switches off the history comes from the cash loan path, and the details must be
  // asked for there too.
  Object.assign(loanBank.protocol, { rnEnabled: false, rnNewEnabled: false })
  await openPage('MobileInstallmentDailyRepaymentHistory', {}, { example: 'default' })
  fireEvent.click((await screen.findAllByText('Paid by balance'))[0] as Element)
  await screen.findByText('Repayment Time')
  const toBank = host.commandsSent('vod/VODNetworking') as { path: string }[]
  expect(toBank.map(({ path }) => path)).toEqual([
    '/api/cfront/cashLoan/queryRepayOrder',
    '/api/cfront/cashLoan/query/repayment/detail',
  ])
})

// Days are rounded down: 2499 / 500 is 4.998 and gives 4. Less than one day's price gives
// undefined and not 0, and 9000, enough for 18 days, stops at 10.
test.each([
  ['2499', 4],
  ['400', undefined],
  ['9000', 10],
])('₦%s unlock %s days at ₦500', (amount, days) => {
  expect(calcTempUnlockDays(amount, { tempUnlock: 1, dayRepayAmount: 50_000 })).toBe(days)
})

// Two days at 50,000 make 1000.00. Three would make 1500.00, more than the 120,050 still owed, so
// the rest of the debt is asked.
test.each([
  [2, '1000.00'],
  [3, '1200.50'],
])('%s days of a last term cost %s', (count, naira) => {
  const info = { lastTerm: true, loanTermSpanUnit: 'WEEK', dayRepayAmount: 50_000, totalUnpaidAmount: 120_050 }
  expect(recalculateRepayAmount(count, info)).toBe(naira)
})

// Allowing 5000 of 10,000 sets the limit at 50 percent, which 60 passes only when forced. 0 fails
// the lower bound of 1, and 150 is cut to 100. The track width of 328 affects positions, not
// amounts.
test.each([
  [60, false, undefined],
  [60, true, 6000],
  [0, false, undefined],
  [150, true, 10_000],
])('the slider at %s%% (forced: %s) gives %s', (percent, force, amount) => {
  expect(placeKnob(percent, force, { total: 10_000, allowed: 5000 }, 328)?.amount).toBe(amount)
})

test('texts of the back-end are made readable', () => {
  // A written-out backslash with n and a real line break both separate paragraphs, and doubled
  // ones leave no empty entry between them.
  expect(describeFee('interest', { interestPrompt: 'a\\n\\nb\n\nc' }).content).toEqual(['a', 'b', 'c'])
  expect([' 01 23456789 ', undefined].map(formatVirtualAccountNo)).toEqual(['0123 456 789', '-'])
})
