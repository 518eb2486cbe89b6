/*
 * Checks the decisions behind the alerts without rendering anything: which alert wins, what its
 * payload holds, how often it may show and how its figures read. The tables feed raw answers in,
 * often with strings, nulls or wrong types, and compare the result. The network and the stored
 * values come from the simulator, and a test that needs another reply or another member sets it
 * itself.
 */
import { writeText } from 'app/platform/storage'
import { expect, test } from 'vitest'
import { fail, ok, post } from '../../../../../simulator/backend/reply'
import { host, server } from '../../../../../simulator/testing'
import type { LoanHomePopUps, QuotaLog } from '../../api/financeService'
import {
  fontColorHtmlToSpan,
  isHomePopupReady,
  parseMultiLoanInfo,
  themedPopupSummaryHtml,
} from '../../shared/multiLoan'
import { LOAN_SWITCHES } from '../../shared/switches'
import { resolveAmountIncreasePayload } from './amountPayload'
import { canShowCouponAlert, canShowDueAlert, markDueAlertShown } from './dailyLimits'
import { createLoanDuePayload } from './duePayloads'
import { unwrapPopResult } from './findPopUp'
import { resolveCashLoanOpen } from './openingPayloads'
import { resolveInScopeAlert } from './priority'
import { getDayInfo, loanPeriodsLabel, loanRatioLabel, periodUnit } from './texts'

const DAY = 86_400_000
const owing = (card: object) => ({ repaymentInfo: { cashCardInfo: card } })

// Each row has several reasons for an alert and names the one that wins. The boolean sets both
// daily permissions, so the same debt gives loanDue when it is true and lets the unfreeze alert
// through when it is false. Flags count only as true itself: 'true' and 1 lead to nothing. An
// empty card is enough for loanDue here, although createLoanDuePayload below makes no payload from
// it.
test.each<[object, allowed: boolean, string | undefined]>([
  [{ quotaChange: true, cashOpen: true }, true, 'cashLoanAmountIncrease'],
  [{ installmentLoanOpen: true, cashOpen: true }, true, 'installmentOpen'],
  [{ cashOpen: true, businessInfo: { trafficChannel: 'RETURN_APPLY' } }, true, 'creditRetriveDefaultOpen'],
  [{ veltoOpen: true, prejyMigrateRaiseAmount: true, prejyMigrateBorrowCoupon: true }, true, undefined],
  [{ unloanInactiveUserSendCoupon: true, hasAvailableCoupon: true }, true, 'sendCoupon'],
  [{ hasAvailableCoupon: true, cashOpen: 'true', quotaChange: 1 }, false, undefined],
  [{ ...owing({}), cashUnFrozen: true }, true, 'loanDue'],
  [{ ...owing({}), cashUnFrozen: true }, false, 'cashLoanUnfreeze'],
  [owing({ status: '1', tempQuota: 'abc' }), true, 'couponCheck'],
  [owing({ status: 1, tempQuota: 100 }), false, 'overDueRepayTempQuota'],
])('of %j, with the daily alerts allowed %s, %s shows', (pop, allowed, type) => {
  expect(resolveInScopeAlert(pop as LoanHomePopUps, { allowDue: allowed, canShowCoupon: allowed })).toBe(type)
})

/**
 * Building blocks that the rows spread together. The account types are once a number and once a
 * name, so both spellings are covered.
 */
const cash = { accountType: 7, currQuota: 900 }
const velto = { accountType: 'yaCard', currQuota: 400, changeQuota: 50 }
const up = { changeQuota: 100 }
const interest = { interestRatio: 1, preInterestRatio: 2, exceptSaveAmount: 7 }
const fee = { serviceFeeRatio: 1, preServiceFeeRatio: 2 }

// The last two rows hold the surprising rules. A card entry without any improvement silences the
// raised cash amount beside it. Cash and Velto that both rose fit no type unless both rates fell
// too.
test.each<[QuotaLog[], string | undefined, object?]>([
  [[{ ...cash, ...up, ...interest, ...fee }, velto], 'cashVeltoIncrease', { totalAmount: 900 }],
  [[{ ...cash, ...interest, ...fee }], 'cashInterestAndServiceFeeRateLower'],
  [[{ ...cash, ...up, ...interest, ...fee }], 'cashIncreaseAndInterestAndServiceFeeRateLower'],
  [[{ ...cash, ...up, ...interest }], 'cashIncreaseAndInterestLower'],
  [[{ ...cash, ...up, ...fee }], 'cashIncreaseAndServiceFeeRateLower'],
  [[{ ...cash, ...up, exceptSaveAmount: 7 }], 'cashOnlyIncrease', { saveAmount: 0 }],
  [[{ ...cash, ...interest }], 'cashOnlyInterestLower', { saveAmount: 7 }],
  [[{ ...cash, ...fee }], 'cashOnlyServiceFeeRateLower'],
  [[{ ...cash, ...up, remainingDays: 7 }], 'temporaryIncrease'],
  [[velto], 'veltoOnlyIncrease', { totalAmount: 400, dismissOnly: true, buttonTitle: 'Ok' }],
  [[{ accountType: 14, ...up }], 'kblIncrease', { buttonTitle: 'I known' }],
  [[{ accountType: 13, ...interest }], 'qbcardInterestLower', { dismissOnly: true }],
  [[{ ...cash, ...up }, { accountType: 13 }], undefined],
  [[{ ...cash, ...up }, velto], undefined],
])('the log %j tells of %s', (yaCardQuotaLogList, alertType, fields) => {
  const payload = resolveAmountIncreasePayload({ yaCardQuotaLogList }, {})
  // Spreading an undefined payload adds nothing, so the leading alertType stays undefined and one
  // comparison serves the rows without an alert as well.
  expect({ alertType: undefined, ...payload }).toMatchObject({ alertType, ...fields })
})

// Being overdue wins over a date still to come: Velto with status 1 and day 1 hides the cash loan
// due in 2 days. A day of null reads as today, and the penalties of both accounts are added, 30 +
// 5 = 35.
test.each([
  [
    { cashCardInfo: { day: 2 }, veltoCardInfo: { day: 1, status: 1 } },
    { variant: 'overdue', days: 1 },
  ],
  [
    { cashCardInfo: { day: null, penalty: 30 }, veltoCardInfo: { day: 9, penalty: 5 } },
    { variant: 'today', feeCents: 35 },
  ],
  [{ cashCardInfo: { day: '3' } }, { variant: 'countdown', days: 3 }],
  [{ cashCardInfo: {} }, undefined],
])('the due dates %j', (info, payload) => expect(createLoanDuePayload(info)).toEqual(payload))

// With 8,000,000 the plan is asked for and brings interest of 1,440,000. With 7,000,000, or when
// the pre-check answers nothing useful, the simple variant shows only the amount. A plan that
// fails leaves the alert but without costs.
test.each([
  [8_000_000, undefined, { hasRepaymentPlan: true, interestAmount: 1_440_000 }],
  [7_000_000, undefined, { variant: 'simple', amount: 7_000_000 }],
  [8_000_000, post('/api/velto-service/v3/velto/cash/repayment-plan', () => fail('X')), { hasRepaymentPlan: false }],
  [8_000_000, post('/api/velto-service/api/231215/queryWithdrawPreCheckV3', () => ok({})), { variant: 'simple' }],
])(
  'a cash loan opened with %d has costs only when it can be taken at once',
  async (cashCreditQuota, reply, payload) => {
    // Rows without a reply keep the simulator's normal answers.
    if (reply) server.use(reply)
    expect(await resolveCashLoanOpen({ businessInfo: { cashCreditQuota } })).toMatchObject(payload)
  },
)

test('the daily limit holds for one alert, one member and one day, and only when it is switched on', async () => {
  // Marked while the limit is off, to show that this mark does not block the alert once the limit
  // is on.
  await markDueAlertShown()
  LOAN_SWITCHES.ENABLE_LOAN_HOME_ALERT_DAILY_LIMIT = true
  expect(await canShowDueAlert()).toBe(true)
  await markDueAlertShown()
  // Puts the last coupon alert one full day back. The due alert was marked just now, so the two
  // limits must give different answers.
  await writeText('keep_256621090418_LastShowCouponTimeKey', String(Date.now() - DAY))
  expect([await canShowDueAlert(), await canShowCouponAlert()]).toEqual([false, true])
  // The mark belongs to the member, so another member is not held back by it.
  host.facts.user = { memberID: 'other' }
  expect(await canShowDueAlert()).toBe(true)
})

// In the first row 180 differs from the term of 6, and the days are shown. In the second both are
// 6, and the term is shown in its own unit. Without a maximum the length is worked out: 4 terms of
// 30 days make 120.
test.each([
  [{ maxLoanDays: 180, term: 6, termSpan: 1, termSpanUnit: 'M' }, '180 days'],
  [{ maxLoanDays: 6, term: 6, termSpan: 1, termSpanUnit: 'M' }, '6 month'],
  [{ term: 4, termSpan: 30, termSpanUnit: 'D' }, '120 days'],
])('the loan period of %o reads %s', (terms, text) => {
  const payload = { amount: 0, ...terms }
  expect(`${loanPeriodsLabel(payload)} ${periodUnit(payload)}`).toBe(text)
})

test('rates, due dates and wrapped records are read', () => {
  // A number below 1 is a fraction, so 0.3 reads 30%, while 2 is taken as a percentage already.
  // Text that is no number gives the same label as 0.003.
  const rates = [0.003, '0.0125', 0.3, 2, 'abc'].map(interestRatio => loanRatioLabel({ amount: 0, interestRatio }))
  expect(rates).toEqual(['0.3%', '1.25%', '30%', '2%', '0.3%'])
  // The slice cuts off the date and leaves the remark after it. The remark ends after 3 days, and
  // a date in the past gives no info at all.
  const ends = [-1, 0, 1, 3, 4].map(days => getDayInfo(Date.now() + days * DAY, Date.now())?.text.slice(15))
  expect(ends).toEqual([undefined, ' (Today)', ' (in 1 Day)', ' (in 3 Days)', ''])
  expect(unwrapPopResult({ data: { data: { cashOpen: true } } })).toEqual({ cashOpen: true })
})

test('the multi-loan offer is read strictly, and its summary follows the theme', () => {
  // Numbers may come as text with spaces, but true is not taken for the number 1, and the text
  // 'true' does not make the offer ready to show.
  const offer = parseMultiLoanInfo({
    availableAmount: ' 50 ',
    remainingBorrowCount: true,
    showPopup: 'true',
    popupSummary: 'a',
  })
  expect([offer?.availableAmount, offer?.remainingBorrowCount, isHomePopupReady(offer)]).toEqual([50, 0, false])
  // The tag has capitals and a line break, so both functions must match across case and lines. In
  // the dark theme #202046 becomes white; the red tag in single quotes stays as it is.
  const summary = themedPopupSummaryHtml(`<FONT\ncolor="#202046">a\nb</font><font color='red'>c</font>`, true)
  expect(fontColorHtmlToSpan(summary)).toBe(`<span style="color:#FFFFFF">a\nb</span><font color='red'>c</font>`)
})
