/*
 * Tests the monthly overview against a simulated server and host. The tests drive the page as a
 * member would, by tabs, tiles, the chart and the host's month picker, and then check texts,
 * requests and host commands. Where a case needs special data, it replaces an endpoint with
 * `server.use`. Months are counted back from today, so the tests do not depend on the date they
 * run on.
 */
import { NavigationContainer, useRoute } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import dayjs from 'dayjs'
import { Linking } from 'react-native'
import { expect, test, vi } from 'vitest'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { host, later, layOut, openPage, renderInKit, requests, server } from '../../../../simulator/testing'
import { BreakdownView } from './components/BreakdownView'
import { TabType, WEALTH_EARNING } from './constants'
import { toMonth } from './model'

/**
 * The common prefix of the endpoints. Within this module it hides the global `URL` class.
 */
const URL = '/api/scene-order-history-service/monthly/bill'
/**
 * Goes to the start of the month before subtracting, so `valueOf()` is the exact value that the
 * picker is expected to receive and return.
 */
const monthsAgo = (count: number) => dayjs().startOf('month').subtract(count, 'month')
const monthText = (count: number) => toMonth(monthsAgo(count).valueOf())

/**
 * Only the start of the accessible name has to match, so whatever follows the title is ignored.
 * The title goes into the pattern unescaped: one with brackets or dots would need escaping.
 */
const tile = (title: string) => screen.findByRole('button', { name: new RegExp(`^${title}`) })
const openExpenses = async () => fireEvent.click(await screen.findByRole('tab', { name: 'Expenses' }))
/**
 * The button is found by its text, a month and a year such as "June 2024". The click opens the
 * host's picker, and the answer is the start of the chosen month in ms.
 */
const pickMonth = async (count: number) => {
  resetLastTime()
  fireEvent.click(screen.getByRole('button', { name: /^[A-Z][a-z]+ 20\d\d$/ }))
  await host.answer(monthsAgo(count).valueOf())
}
/** Rows listen a moment after they have changed. */
const press = async (row: HTMLElement | undefined) => {
  await act(async () => {})
  fireEvent.click(row as HTMLElement)
}

test('a member finds out where the money went, down to one transaction', async () => {
  layOut()
  await openPage('MonthlyOverviewPage')
  await openExpenses()
  fireEvent.click(await tile('Betting'))
  expect(host.events).toContainEqual({
    name: 'monthly_overview_click_expense_category',
    record: { category: 'BETTING', evetType: 'Click_Event' },
  })
  await press((await screen.findAllByText('Weekend accumulator'))[0])
  expect(host.commandsSent('orderDetail/open')).toEqual([
    expect.objectContaining({
      title: 'Weekend accumulator',
      transType: '01',
      orderNo: expect.any(String),
      remark: null,
    }),
  ])
  await host.leave()

  fireEvent.click(screen.getByText('All'))
  await screen.findByText('Count:3')
  await screen.findByText(/^Total:₦\d/)
  resetLastTime()
  await press((await screen.findAllByText('Super Eagles to win')).at(-1))
  // Commands add up over the test: one from the overview above, and one from the full list just
  // now.
  expect(host.commandsSent('orderDetail/open')).toHaveLength(2)
  await waitFor(() => expect(screen.queryByText('Transaction Details')).toBeNull())
})

test("the chart and the host's picker choose the month; the category stays, wherever it then stands", async () => {
  layOut()
  await openPage('MonthlyOverviewPage')
  expect((await tile('Salary')).getAttribute('aria-selected')).toBe('true')
  fireEvent.click(screen.getByText(monthsAgo(2).format('MMM')))
  await waitFor(() => expect(requests(`${URL}/incomeOverview`)).toContainEqual({ selectDate: monthText(2) }))
  // Still a single request, for the current month: choosing another month loads its details but
  // not the chart again.
  expect(requests(`${URL}/totalOverview`)).toEqual([{ selectDate: monthText(0) }])

  // Land was sold in this month: transfers come before the salary.
  await pickMonth(6)
  await screen.findByText(/^₦48,\d{3}/)
  // The salary is no longer first, yet it stays selected. The choice is therefore kept by category
  // and not by position.
  expect((await tile('Salary')).getAttribute('aria-selected')).toBe('true')
  expect(requests(`${URL}/listTransactionDetail`).at(-1)).toMatchObject({
    businessFlag: 'SALARY',
    selectDate: monthText(6),
  })
  // The range starts 11 months back, so it spans 12 months with the current one. `selectDate` is 2
  // months back, as the chart had chosen that month before the picker opened.
  expect(host.calls('showDatePicker')).toEqual([
    [
      expect.objectContaining({
        title: 'Select Month',
        startDate: monthsAgo(11).valueOf(),
        selectDate: monthsAgo(2).valueOf(),
      }),
    ],
  ])
})

test.each([
  ['the data itself', (months: object[]) => months],
  ['under another name', (months: object[]) => ({ months })],
])('the chart shows months that are %s', async (_, dataOf) => {
  // Amounts are in minor units, so 5 shows as ₦0.05.
  server.use(post(`${URL}/totalOverview`, () => ok(dataOf([{ yearMonth: monthsAgo(0).valueOf(), monthlyIncome: 5 }]))))
  await openPage('MonthlyOverviewPage')
  await screen.findByText('₦0.05')
})

test('a month without the chosen category shows its first one, and leaves the choice alone', async () => {
  // Last month has no category in common with the others, which fall back to MARKET and BILLS. A
  // choice of BILLS can therefore not be met there.
  const CODES: Record<string, string[]> = { [monthText(1)]: ['GIFTS', 'RENT'] }
  server.use(
    post<{ selectDate: string }>(`${URL}/expenseOverview`, ({ body: { selectDate = '' } }) => {
      const codes = CODES[selectDate] ?? ['MARKET', 'BILLS']
      return ok({ commonExpenseOverviewDTOList: codes.map(code => ({ businessFlag: code, title: code })) })
    }),
    post(`${URL}/listTransactionDetail`, ({ body }) =>
      ok({ transactionDetailDTOList: [{ title: `One of ${body.businessFlag}`, amount: 100 }] }),
    ),
  )
  await openPage('MonthlyOverviewPage')
  await openExpenses()
  fireEvent.click(await tile('BILLS'))
  await pickMonth(1)
  await screen.findByText('One of GIFTS')
  expect((await tile('GIFTS')).getAttribute('aria-selected')).toBe('true')
  // Nobody taps BILLS again. It comes back because showing GIFTS in its place did not overwrite
  // the choice.
  await pickMonth(0)
  await screen.findByText('One of BILLS')
})

test('late answers for another month or category change nothing', async () => {
  // The titles carry the month, so the test can tell whose answer is on the screen: the codes
  // alone are the same in every month.
  const overviewOf = (month: unknown) => {
    const categories = ['MARKET', 'BILLS'].map(code => ({ businessFlag: code, title: `${code} ${month}` }))
    return ok({ commonExpenseOverviewDTOList: categories, couponList: [] })
  }
  // Both replies are held until `answer()` is called: the overview of last month, and a failure
  // for the MARKET list, which the page asks for before BILLS is tapped.
  const month = later(overviewOf(monthText(1)))
  const list = later(fail('BILL_0001'))
  server.use(
    post(`${URL}/expenseOverview`, ({ body: { selectDate } }) =>
      selectDate === monthText(1) ? month.reply() : overviewOf(selectDate),
    ),
    post(`${URL}/listTransactionDetail`, ({ body: { businessFlag } }) =>
      businessFlag === 'MARKET'
        ? list.reply()
        : ok({ transactionDetailDTOList: [{ title: `One of ${businessFlag}`, amount: 100 }] }),
    ),
  )
  await openPage('MonthlyOverviewPage')
  await openExpenses()
  fireEvent.click(await tile('BILLS'))
  await screen.findByText('One of BILLS')
  await pickMonth(1)
  // The request for last month must be on its way before the next month is picked. Otherwise there
  // might be no late answer to test.
  await waitFor(() => expect(month.reply).toHaveBeenCalledOnce())
  await pickMonth(2)
  await tile(`BILLS ${monthText(2)}`)

  // Releases both held replies when neither is wanted any more. The 50 ms give a wrong update time
  // to reach the screen; without them the checks below could pass too early.
  await act(async () => {
    month.answer()
    list.answer()
    await new Promise(resolve => setTimeout(resolve, 50))
  })
  await tile(`BILLS ${monthText(2)}`)
  screen.getByText('One of BILLS')
})

test('earnings have a page of their own', async () => {
  // A small navigator with a screen that prints its route params as JSON, so the last check can
  // read exactly what was passed.
  const Stack = createNativeStackNavigator()
  const Overview = () => <BreakdownView businessFlag={WEALTH_EARNING} tabType={TabType.INCOME} selectDate="202603" />
  const Earnings = () => JSON.stringify(useRoute().params)
  renderInKit(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Overview" component={Overview} />
        <Stack.Screen name="FinanceEarnings" component={Earnings} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  fireEvent.click(await screen.findByText('All'))
  // "202603" is split into the year 2026 and the month 3, so months count from 1 here.
  await screen.findByText('{"chooseMonth":3,"chooseYear":2026,"typeIndex":1}')
})

test('rewards are up to date when the member comes back from using one', async () => {
  await openPage('MonthlyOverviewPage', {}, { platform: 'ios' })
  await openExpenses()
  await press((await screen.findAllByRole('button', { name: 'Use' }))[0])
  expect(host.pages).toEqual([{ path: 'kovalo://airtime/home', params: {} }])
  // The new reply is set while the member is still away. Only a fresh request on return can
  // therefore show 123,400 minor units as ₦1,234.00 and make the "Use" buttons disappear.
  server.use(post(`${URL}/expenseOverview`, () => ok({ couponList: [], rewardUsed: 123_400 })))
  await host.leave()
  await screen.findByText('₦1,234.00')
  expect(screen.queryByRole('button', { name: 'Use' })).toBeNull()
})

test('the month can be shared by WhatsApp', async () => {
  // Used up in this order, one for each request: a failure, a success without content, and the
  // text twice, once for each attempt to share below.
  const answers = [fail('BILL_0001', 'Busy'), ok(), ok({ shareContent: 'My June' }), ok({ shareContent: 'My June' })]
  server.use(post(`${URL}/overviewShareContent`, () => answers.shift() ?? fail('BILL_0002')))
  await openPage('MonthlyOverviewPage')
  // Taps twice but expects just one answer to be used, so a second tap during a request must not
  // send another. The empty `act` then lets the page take in the reply.
  const loadContent = async () => {
    const open = answers.length
    fireEvent.click(screen.getByLabelText('Share'))
    fireEvent.click(screen.getByLabelText('Share'))
    await waitFor(() => expect(answers).toHaveLength(open - 1))
    await act(async () => {})
  }
  await loadContent()
  await loadContent()
  // The failure shows its message and the reply without content shows nothing, so there is one
  // toast after two attempts and no share dialog.
  expect([screen.queryByText('Share on WhatsApp'), host.toasts]).toEqual([null, ['Busy']])

  await loadContent()
  await press(await screen.findByText('Share on WhatsApp'))
  await waitFor(() => expect(host.showing).toMatchObject({ title: 'whatsapp://send', params: { text: 'My June' } }))
  await host.leave()

  // Each of these values serves one call, so up to three checks for an app that can open the link
  // are told no. After that the usual behaviour returns.
  vi.spyOn(Linking, 'canOpenURL').mockResolvedValueOnce(false).mockResolvedValueOnce(false).mockResolvedValueOnce(false)
  await loadContent()
  await press(await screen.findByText('Share on WhatsApp'))
  await screen.findByText('WhatsApp is not installed on this device')
  expect(screen.queryByText('Share on WhatsApp')).toBeNull()
})
