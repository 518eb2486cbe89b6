/*
 * Tests the earnings screens in two ways. The first few call the pure helpers for cells, texts and
 * colours directly. The others open a whole page against a simulated back-end and host, and then
 * check the screen, the requests that were sent or the commands and toasts that reached the host.
 * Each such test sets up its replies or its network mode before the step that depends on them,
 * because a page starts to load as soon as it opens.
 */
import { fireEvent, screen } from '@testing-library/react'
import dayjs from 'dayjs'
import { expect, onTestFinished, test, vi } from 'vitest'
import { get, ok, post } from '../../../simulator/backend/reply'
import { facts } from '../../../simulator/host/facts'
import { host, layOut, network, openPage, requests, server } from '../../../simulator/testing'
import { cellOf, dayCellsOf } from './calendars/cells'
import { getColorByType, readMonthText, setProfitDifference } from './model'

const FINANCE = '/api/finance-bff-product/v1/saving/finance'
const RANKING = '/api/finance-bff-product/v1/saving/monthReport/getSavingIncomeRanking'

// Figures are in minor units: 12,345,678 is 123,456.78, shortened to 123.46k, while 1,500.50 is
// written in full. An empty text reads as unknown, and a text such as "/" passes through
// unchanged.
test.each([
  [12_345_678, '+123.46k', 'colorSuccessBackground'],
  [-10_000_000, '-100.00k', 'colorErrorBackground'],
  ['150050', '+1,500.50', 'colorSuccessBackground'],
  [0, '0.00', 'colorSeparateLine'],
  ['', '--', 'colorSeparateLine'],
  ['/', '/', 'colorSuccessBackground'],
])('a cell of %j reads %s', (figure, text, ground) => expect(cellOf(figure, false)).toMatchObject({ text, ground }))

test('a month that begins on a Saturday fills six weeks, and a day without a point has earned nothing', () => {
  // June 2024 has six blank cells before its first day, as weeks begin on Sunday. Six blanks and
  // 30 days make 36 cells, which are filled up to 42.
  const cells = dayCellsOf(dayjs('2024-06-01'), dayjs(), [{ day: 2 }], undefined, () => {})
  expect(cells).toHaveLength(42)
  // The slice holds the last blank, day 1 and day 2. Day 1 has no point and so earned nothing,
  // whereas day 2 has a point without an amount, which is unknown.
  expect(cells.slice(5, 8).map(({ text }) => text)).toEqual([undefined, '0.00', '--'])
})

test('texts of the back-end are read as they are meant', () => {
  expect(readMonthText('20241').format('YYYYMM')).toBe('202401')
  expect([250, '-5000', 0, undefined].map(setProfitDifference)).toEqual(['+₦2.50', '-₦50.00', '+₦0.00', '+₦0.00'])
  // Only a number counts as a product type, so the text "1" gets black, and so does 8, which lies
  // beyond the seven colours.
  expect([1, '1', 8].map(getColorByType)).toEqual(['#6A35FF', '#000000', '#000000'])
})

test('a link opens a month of an earlier year, and the breakdown follows each choice', async () => {
  server.use(
    post(`${FINANCE}/incomeBreakdown`, () => ok({ rows: [{ productName: 'Piggy bank', income: 12_345_678 }] })),
  )
  // Start parameters are texts when they come from a link. The index 1 is the month view, whose
  // requests carry type 2, because types count from 1.
  await openPage('FinanceEarnings', { chooseYear: '2025', chooseMonth: '3', typeIndex: '1' })
  const january = await screen.findByText('Jan.')
  await screen.findByText('+₦123,456.78')
  fireEvent.click(january)
  await screen.findByText('(Jan, 2025)')
  await screen.findByText('Piggy bank')
  // The day view starts from the month of the link and not from the January just chosen. March
  // 2025 is over, so its last day is taken, hence 20250331 in the last request.
  fireEvent.click(screen.getByText('Day'))
  await expect
    .poll(() => requests(`${FINANCE}/incomeBreakdown`))
    .toEqual([
      { date: 202503, type: 2 },
      { date: 202501, type: 2 },
      { date: 20250331, type: 1 },
    ])
})

test('a month that could not be read shows no figures', async () => {
  server.use(post(`${FINANCE}/monthlyIncome`, () => ok([{ day: 3, dailyIncome: 777 }])))
  await openPage('FinanceEarnings', { chooseYear: 2024, chooseMonth: 2 })
  await screen.findByText('+7.77')
  // The network fails only after February has been shown, so the test proves that its figures
  // don't remain under January.
  network.mode = 'offline'
  fireEvent.click(screen.getByLabelText('Earlier'))
  await screen.findByText('Loading failed. Tap to retry')
  // One "--" for each day of January 2024. It is also the earliest month there is, which is why
  // the button for going back is disabled.
  expect(screen.getAllByText('--')).toHaveLength(31)
  expect(screen.getByLabelText('Earlier').getAttribute('aria-disabled')).toBe('true')
})

test('a page that was left open overnight starts anew, and the new year has not ended without earnings', async () => {
  // Hours at which it is the same day in every time zone.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 11, 31, 10), shouldAdvanceTime: true })
  // Registered at once and not called at the end, so the real clock returns even if an expectation
  // fails.
  onTestFinished(() => void vi.useRealTimers())
  await openPage('FinanceEarnings', { typeIndex: 2 })
  await screen.findByText('(2026)')
  await host.show('another app')
  vi.setSystemTime(Date.UTC(2027, 0, 1, 9))
  await host.show('this app')
  await screen.findByText('(2027)')
  await screen.findByText('No earnings recorded yet')
  // One request from the first opening and one from the fresh start after midnight.
  expect(requests(`${FINANCE}/totalIncome`)).toHaveLength(2)
})

test("the year's total counts numeric texts, and leaves out what is no number", async () => {
  const years = [
    { year: 2024, yearIncome: '150' },
    { year: 2025, yearIncome: 200 },
    { year: 2026, yearIncome: '/' },
  ]
  // 150 and 200 add up to 350 minor units, so ₦3.50. If the text were not turned into a number
  // first, a plus would join the digits instead.
  server.use(get(`${FINANCE}/incomeCalendarYear`, () => ok(years)))
  await openPage('FinanceEarnings', { typeIndex: 2 })
  await screen.findByText(/₦3\.50/)
})

test.each([
  ['6.19.0', 0],
  ['6.20.0', 1],
])("on Android %s a failed load hides the host's dialog %i times", async (version, times) => {
  facts.version = version
  await openPage('FinanceEarnings', {}, { backend: 'offline' })
  // Waiting for the button makes sure that the load has failed. Without it, the expectation of no
  // commands would hold before anything had happened.
  await screen.findByText('Retry')
  await expect.poll(() => host.commandsSent('loadingDialog/hide')).toHaveLength(times)
})

test('without the total, the calendars and the breakdown show nevertheless; without its report, the card shows none', async () => {
  // Only the request for the total is refused; the others are answered as usual.
  Object.assign(network, { mode: 'refuse', only: `${FINANCE}/totalIncome` })
  await openPage('FinanceEarnings')
  await screen.findByText('Loading Failed')
  await screen.findByText('Earnings Breakdown')
  await screen.findByText('Details')
  // A text inside a hidden element is found as well, so this checks that no element around the
  // heading is hidden by its inline style.
  expect(screen.getByText('Earnings Breakdown').closest('[style*="display: none"]')).toBeNull()
})

test('months that a success lacks are told as a failure', async () => {
  // The back-end reports success but sends no content, which the page must not take for an empty
  // ranking.
  await openPage('FinanceReportRanking', {}, { backend: 'empty' })
  await screen.findByText('Retry')
  expect(host.toasts).toEqual(['System Error, please try again.'])
})

test('a ranking whose first page failed has not ended, and can be read again', async () => {
  layOut()
  // The handler reads this flag at each request, so changing it later is enough to let the retry
  // succeed.
  let isDown = true
  const incomeRankingList = { list: [{ mobileNo: '0803****001', monthIncome: 100 }], totalCount: 1 }
  server.use(
    post(RANKING, () => (isDown ? { respCode: 'X1', respMsg: 'Down' } : ok({ myRanking: 7, incomeRankingList }))),
  )
  await openPage('FinanceReportRanking')
  const retry = await screen.findByText('Retry')
  // A failed first page must not look like the end of the list, or there would be no reason to try
  // again.
  expect(screen.queryByText('-End-')).toBeNull()
  expect(host.toasts).toEqual([])
  isDown = false
  fireEvent.click(retry)
  await screen.findByText('0803****001')
  // One row is fewer than a full page of 20, so the list ends right after it.
  await screen.findByText('-End-')
})
