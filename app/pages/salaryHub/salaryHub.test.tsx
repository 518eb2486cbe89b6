/*
 * Checks the two pure helpers of the model directly, then drives the salary pages against a
 * simulated host, server and network. A page test opens a screen by name, taps and pastes as a
 * member would, and compares the recorded requests, the toasts or the visible text with what is
 * expected. Handlers given to `server.use` and changes to `network` have to come before the tap or
 * the load that they are meant to affect. Two tests also replace the clock, because the year of a
 * salary depends on today's date.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { wait } from 'app/utils'
import dayjs from 'dayjs'
import { expect, onTestFinished, test, vi } from 'vitest'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import { host, network, openPage, paste, requests, server } from '../../../simulator/testing'
import { acceptTypedSalary, setFontSize } from './model'

/**
 * Has to match the start of the urls in service.ts, because both the replaced replies and the
 * recorded requests are looked up by it.
 */
const HUB = '/api/finance-activity-product/v1/salary/hub'

/**
 * Taps Confirm twice on purpose. Tests that then expect a list with exactly one request also prove
 * that the second tap saves nothing.
 */
async function enter(naira: string) {
  paste(await screen.findByPlaceholderText('Please enter amount'), naira)
  const confirm = screen.getByText('Confirm')
  fireEvent.click(confirm)
  fireEvent.click(confirm)
}

// The limit is 9,999,999,999 minor units: 99999999.99 naira is exactly that and passes, while
// 100000000 naira is 10,000,000,000 and is refused. A refusal is undefined, so the field keeps its
// text, whereas a leading zero gives an empty text and clears it.
test.each([
  ['1500.5', '1,500.5'],
  ['99999999.99', '99,999,999.99'],
  ['100000000', undefined],
  ['05', ''],
  ['.5', undefined],
  ['1.234', undefined],
])('typing %s gives %s', (typed, shown) => expect(acceptTypedSalary(typed)).toBe(shown))

test('larger amounts take smaller fonts', () => {
  // The limits are exclusive, so exactly 10,000,000,000 still gets size 20. Text with spaces
  // around it counts as its number, and 'x', which has none, counts as 0.
  expect([10_000_000_000, ' 20000000000 ', 100_000_000_001, 'x'].map(setFontSize)).toEqual([20, 16, 12, 20])
})

test('a new member enters a salary once, and chooses a bank', async () => {
  await openPage('SalaryHubHome', {}, { example: 'newMember' })
  fireEvent.click(await screen.findByText('Enter your salary'))
  await enter('₦1,250,000.50')
  fireEvent.click(await screen.findByText('Select your bank'))
  // ₦1,250,000.50 travels as 125000050 minor units in text form. The request goes to
  // `inputSalary`, the way for a first salary, and not to `updateMonthlySalary`.
  expect(requests(`${HUB}/inputSalary`)).toEqual([{ monthlySalary: '125000050' }])
  await host.answer('Savanna Bank')
  await screen.findByText('Savanna Bank')
})

test.each([
  ['8031647725', 'copy successful'],
  [undefined, 'copy failed, please try again'],
])('copying the number %s tells "%s"', async (accountNumber, toast) => {
  server.use(
    get(`${HUB}/salaryInfo`, () =>
      ok({ monthlySalary: 100, hasDeposit: false, suggestedDepositRate: 0.07, accountNumber }),
    ),
  )
  await openPage('SalaryHubHome')
  // The rate 0.07 is shown as 7%. Waiting for this tip makes sure that the replaced salary info
  // has arrived before the copy is tried.
  await screen.findByText(/^Deposit 7% of/)
  fireEvent.click(screen.getByText('Add Money'))
  fireEvent.click(await screen.findByText('Copy Number'))
  await screen.findByText(toast)
})

test('a month is saved for its year, and a save without a network is told', async () => {
  await openPage('SalaryDetail', {}, { example: 'newMember' })
  fireEvent.click(await screen.findByText('Jan.'))
  await enter('80000')
  await screen.findByText('80,000.00')
  await screen.findAllByText('₦80,000')
  // The card of January sends month 1, not 0, and ₦80,000 becomes 8000000 minor units.
  expect(requests(`${HUB}/updateMonthlySalary`)).toEqual([{ salaryAmount: '8000000', year: dayjs().year(), month: 1 }])
  // The card takes no second tap for a moment.
  await act(() => wait(300))
  // What was saved, and cannot be read again, does not leave the old figure.
  Object.assign(network, { mode: 'offline', only: `${HUB}/salaryDetail` })
  // With `only` set to the detail url, the save itself still gets through and just the reading
  // after it fails. The page then has to offer Retry instead of the outdated 80,000.00.
  fireEvent.click(screen.getByText('Jan.'))
  await enter('90000')
  const retry = await screen.findByText('Retry')
  Object.assign(network, { mode: 'normal', only: '' })
  fireEvent.click(retry)
  await screen.findByText('90,000.00')
  // From here the whole network is down, so this time the save fails and not the reading after it.
  network.mode = 'offline'
  fireEvent.click(screen.getByText('Feb.'))
  await enter('5')
  await screen.findByText('Network error, please try again.')
})

test("in January, December's salary belongs to the year before", async () => {
  // Just `Date` is faked: real timers keep running, so the waits and polls of the test still
  // finish. On 2 January 2027 month 12 is later than the current month 1, which gives 2026.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 0, 2), shouldAdvanceTime: true })
  // Registered before anything can fail, so that the fake date does not leak into later tests.
  onTestFinished(() => void vi.useRealTimers())
  server.use(get(`${HUB}/salaryInfo`, () => ok({ hasSalaryInput: true, month: 12, monthlySalary: 100 })))
  await openPage('SalaryHubHome')
  fireEvent.click(await screen.findByText('December Salary'))
  await enter('80000')
  await expect
    .poll(() => requests(`${HUB}/updateMonthlySalary`))
    .toEqual([{ salaryAmount: '8000000', year: 2026, month: 12 }])
})

test('all bars of the chart have one scale', async () => {
  // The highest salary sets the scale: 10,100,000 / 12,000,000 is 84.2%, 10,000,000 gives 83.3%
  // and 6,000,000 gives 50%, all rounded below.
  const salaries = [12_000_000, 10_100_000, 10_000_000, 6_000_000]
  server.use(
    get(`${HUB}/salaryDetail`, () => ok(salaries.map((salaryAmount, at) => ({ month: at + 1, salaryAmount })))),
  )
  await openPage('SalaryDetail')
  const heights = (await screen.findAllByTestId('bar')).map(bar => Math.round(Number.parseFloat(bar.style.height)))
  expect(heights).toEqual([100, 84, 83, 50])
})

test('a refused save is told once', async () => {
  server.use(post(`${HUB}/updateMonthlySalary`, () => fail('SAL_1', 'Not this month')))
  await openPage('SalaryDetail')
  fireEvent.click(await screen.findByText('Jan.'))
  await enter('80000')
  await expect.poll(() => host.toasts).toEqual(['Not this month'])
  // The toast of the host is the one place for the message; the page must not repeat it.
  expect(screen.queryByText('Not this month')).toBeNull()
})

test('a member without a record is neither welcomed as a new one, nor told of a failure', async () => {
  server.use(get(`${HUB}/salaryInfo`, () => ok()))
  await openPage('SalaryHubHome')
  // Waits for something that does appear, since the absence checked next would also hold on a page
  // that has not been drawn yet.
  await screen.findByText('More Service')
  expect(screen.queryByText(/Enter your salary|Retry/)).toBeNull()
})

test("a year that could not be read does not show another year's salaries", async () => {
  // A date in 2027 leaves one earlier year to go to, because salaries start in 2026.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 5, 15), shouldAdvanceTime: true })
  onTestFinished(() => void vi.useRealTimers())
  await openPage('SalaryDetail')
  await screen.findByText('Jan.')
  // Goes offline after the first year is on screen, so there are old months that could wrongly
  // stay visible.
  network.mode = 'offline'
  fireEvent.click(screen.getByLabelText('Earlier'))
  await screen.findByText('Retry')
  expect(screen.queryByText('Jan.')).toBeNull()
})
