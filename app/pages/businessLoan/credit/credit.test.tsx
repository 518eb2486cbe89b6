/*
 * Runs the credit pages against a simulated back-end, and tests some of their helpers directly.
 * Pages are opened by name, and a test replaces single replies through the server before the
 * request that needs them. The assertions then read the screen, the requests that were sent, or
 * the events and calls that the host recorded. The loan route is reset before each test, so that
 * no test depends on the one before it.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react'
import { HttpResponse, http } from 'msw'
import { beforeEach, expect, test } from 'vitest'
import { ok, post } from '../../../../simulator/backend/reply'
import { host, later, layOut, openPage, requests, server } from '../../../../simulator/testing'
import { resetBusinessLoanRoute } from '../route/testing'
import { buildCreditValidityDisplayModel } from './guarantee/validity'
import { canOpenBankStepsPage, getBankStepsUrl } from './guide/banks'
import { useCreditLimitRecordPager } from './records/useCreditLimitRecordPager'
import { parseClickable } from './statement/model'

const LOAN = '/api/sme-bff-product/merchant/loan'

/**
 * Waits until the button appears, so it can directly follow the opening of a page that is still
 * loading.
 */
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }))
const eventsNamed = (name: string) => host.events.filter(event => event.name === name).map(({ record }) => record)

beforeEach(resetBusinessLoanRoute)

test('a page that comes after a pull-down is dropped, and no record is lost', async () => {
  await openPage('BusinessLoanCreditIncreaseGuide')
  const { result: pager } = renderHook(() => useCreditLimitRecordPager())
  await waitFor(() => expect(pager.current.list).toHaveLength(10))
  // This reply is held back until it is answered below. It calls itself the last page, 3 of 3, so
  // accepting it would disturb both the list and the paging.
  const late = later(ok({ list: [{ applyId: 'late' }], curPage: 3, totalPage: 3 }))
  server.use(post(`${LOAN}/route/page`, late.reply))
  act(() => pager.current.loadMore())
  // The request must have reached the held handler before the handlers are reset. Otherwise the
  // normal reply would answer it and nothing would be late.
  await waitFor(() => expect(late.reply).toHaveBeenCalled())
  // From here on the refresh and the further pages get the normal replies again.
  server.resetHandlers()
  await act(() => pager.current.refresh())
  await act(async () => late.answer())
  // The refresh leaves 10 records. Two loads bring them to 20 and 25, and the third adds nothing
  // because page 3 is the last.
  for (const count of [20, 25, 25]) {
    act(() => pager.current.loadMore())
    await waitFor(() => expect(pager.current.list).toHaveLength(count))
  }
  expect(pager.current).toMatchObject({ pageNum: 3, loading: false })
})

test('a record tells its state and time, and opens its result', async () => {
  layOut()
  // The back-end's time is in seconds, hence the division. Month 1 is February.
  const applyCreateTime = new Date(2025, 1, 3, 14, 5).getTime() / 1000
  server.use(post(`${LOAN}/route/page`, () => ok({ list: [{ applyId: 77, applyStatus: '3', applyCreateTime }] })))
  await openPage('BusinessLoanCreditLimitRecord', { channelEnum: 'unknown' })
  await screen.findByText('14:05, 3 Feb, 2025')
  await press(/Processing/)
  expect(eventsNamed('BusinessLoanCreditIncreaseLimitRecordClick')).toMatchObject([
    { element_name: '查看', applyId: '77', applyStatus: '3' },
  ])
  // The page was opened with an unknown channel, yet the detail is requested with the channel for
  // an increase.
  await expect
    .poll(() => requests(`${LOAN}/route/detail`))
    .toMatchObject([{ applyId: '77', channelEnum: 'INCREASE_AMOUNT' }])
})

test.each([
  ['BusinessLoanCreditLimitRecord', 'Increase Record'],
  ['BusinessLoanFinancialProofBoostLanding', 'Add my bank statement'],
  ['BusinessLoanGuaranteeCreditLimitDetail', 'Borrow Now'],
])('%s offers a retry', async (page, text) => {
  const paths = /route\/page|creditHome|credit\/usage/
  let isDown = true
  // A handler that returns undefined lets the next matching handler answer. Clearing the flag is
  // therefore enough to bring the normal replies back for the retry.
  server.use(http.all(paths, () => (isDown ? HttpResponse.error() : undefined)))
  await openPage(page)
  const retry = await screen.findByText('Retry')
  isDown = false
  fireEvent.click(retry)
  await screen.findByText(text)
  expect(screen.queryByText('Retry')).toBeNull()
})

test('a statement boost starts in its own channel', async () => {
  await openPage('BusinessLoanFinancialProofBoostLanding')
  await press('Add my bank statement')
  await expect
    .poll(() => requests(`${LOAN}/route/initApply`))
    .toMatchObject([{ channelEnum: 'BANK_STATEMENT_INCREASE_AMOUNT' }])
  expect(eventsNamed('BusinessLoanBankStmtClick')).toMatchObject([{ ModuleName: 'AddMyBankStatement' }])
  expect(['1', 1, true, ' 1 ', '1 day', '0', 2, 'true', null].filter(parseClickable)).toHaveLength(5)
})

// Only a number that is a valid index selects a tab. The text '1' and the number 3, one past the
// end, both fall back to the first.
test.each([
  [2, 'Kovalo Activity'],
  ['1', 'Business Identity'],
  [3, 'Business Identity'],
])('the guide opens with %j on "%s"', async (initialTab, name) => {
  await openPage('BusinessLoanCreditIncreaseGuide', { initialTab })
  await screen.findByRole('tab', { name, selected: true })
})

test('a bank leads to its steps', async () => {
  await openPage('BusinessLoanCreditIncreaseGuide', { initialTab: 1 })
  await press('Others')
  expect(host.calls('navigateToPage')[0]?.[0]).toBe(getBankStepsUrl('Others'))
  expect(getBankStepsUrl('A & B')).toMatch(/nodeBankDesc\?bankType=A%20%26%20B$/)
  expect(canOpenBankStepsPage(' ALAT ')).toBe(false)
})

/**
 * Nigeria is one hour ahead of UTC, so 23:00 UTC on 9 March is midnight on 10 March there. Month 2
 * is March.
 */
const NIGERIAN_MIDNIGHT = Date.UTC(2025, 2, 9, 23)

// The cases cover a description without a title, which is dropped, and a date given as text, which
// yields neither a label nor an expiry. The last two lie on either side of the limit: at the exact
// expiry time the tone is still a warning, one millisecond later it is expired.
test.each([
  [{ creditValidityNoticeDesc: 'Body' }, { tone: 'normal' }],
  [
    { creditExpireDate: '1', creditValidityNotice: 'Soon' },
    { tone: 'warning', noticeTitle: 'Soon' },
  ],
  [
    { creditExpireDate: NIGERIAN_MIDNIGHT, creditValidityNotice: 'Soon' },
    { tone: 'warning', noticeTitle: 'Soon', untilLabel: 'Until 10 Mar, 2025' },
  ],
  [
    { creditExpireDate: NIGERIAN_MIDNIGHT - 1, creditValidityNotice: 'Over' },
    { tone: 'expired', noticeTitle: 'Over', untilLabel: 'Until 09 Mar, 2025' },
  ],
])('the validity %j', (validity, model) => {
  expect(buildCreditValidityDisplayModel({ ...validity, nowMs: NIGERIAN_MIDNIGHT })).toEqual(model)
})
