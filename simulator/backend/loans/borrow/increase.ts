/*
 * Raises limits in two ways and sets up the past loans for the records screen. An application is
 * decided at once: its handler changes the cash account, notes the change in the history and uses
 * up one attempt. A reassessment is decided by polling: reassessment reads the applications kept
 * by the credit module, and its first call for a submitted one already updates the accounts. The
 * examples preset the shared state that both read.
 */
import { ACCOUNT_TYPE, APPLY_STATUS, RAISE_JOB_STATUS } from 'app/constants'
import { REASSESSMENT_PRODUCT, type Reassessment } from 'app/pages/loan/api/reassessmentService'
import { DAY } from 'app/utils'
import type { Examples } from '../..'
import { fail, get, ok, post, remember } from '../../reply'
import { accountOf, lend, newAccount, owedOn } from '../book'
import { credit } from '../credit'
import { borrowed } from '../members'
import { history } from '../records'

// Ways to raise the limit, and the member's records.

const { CASH_LOAN, INSTALLMENT_LOAN } = ACCOUNT_TYPE

export const increase = remember(() => ({
  applicationsLeft: 3,
  /** The highest limit that an application can get. */
  granted: 1_000_000,
  /** The status of a premium member's reassessment, until one is submitted. */
  reassessment: { raiseJobStatus: RAISE_JOB_STATUS.NotApplied } as Reassessment,
}))

/**
 * The position gives the key of an option, counted from 1: Business is 1 and Other is 7.
 * Reordering the list changes the keys.
 */
const PURPOSES = ['Business', 'School fees', 'Rent', 'Medical bills', 'Shopping', 'Travel', 'Other']

/**
 * The current values are those after the raise, since grant copies them into the account.
 */
const cashChange = {
  currentCreditLimit: 12_000_000,
  changeCreditLimit: 4_000_000,
  currentRate: 0.005,
  changeRate: 0.001,
}
/**
 * Serves both as the reply and as the source for grant, so the screen and the book show the same
 * figures.
 */
const RAISED: Reassessment = {
  raiseJobStatus: RAISE_JOB_STATUS.Success,
  cashChange,
  installmentChange: {
    currentCreditLimit: 38_000_000,
    changeCreditLimit: 8_000_000,
    currentRate: 0.0025,
    changeRate: 0.0005,
  },
}

/**
 * Changes the account in place, and does nothing if the member lacks that type. The change must be
 * given, because an undefined one would wipe the limit and the rate.
 */
function grant(accountType: number, change: Reassessment['cashChange']) {
  const account = accountOf(accountType)
  if (account) Object.assign(account, { limit: change?.currentCreditLimit, dailyRate: change?.currentRate })
}

/** A submitted application is pending in its first reply, and decided in the next. */
export function reassessment() {
  // The latest application counts, and one without a status is passed over as not submitted.
  const application = credit.applications.findLast(({ product, status }) => product === REASSESSMENT_PRODUCT && status)
  if (!application) return increase.reassessment
  // This test must come before the status is set below, or the pending reply would never be seen.
  if (application.status === APPLY_STATUS.ACTIVE) return RAISED
  // Asking moves the state on: the first call grants and still answers Pending, the second finds
  // ACTIVE and answers with the raise.
  application.status = APPLY_STATUS.ACTIVE
  grant(CASH_LOAN, RAISED.cashChange)
  grant(INSTALLMENT_LOAN, RAISED.installmentChange)
  return { raiseJobStatus: RAISE_JOB_STATUS.Pending }
}

const OPTIONS: Record<string, string[]> = {
  CASH_PURPOSE: PURPOSES,
  CREDIT_LANGUAGE: ['English', 'Pidgin', 'Hausa', 'Yoruba', 'Igbo'],
}

/**
 * An option type that is not listed gives an entry without values, not a failure.
 */
export const handlers = [
  get('/api/velto-service/api/v1/velto/querySysConfig', ({ query }) =>
    ok([{ values: OPTIONS[query.type ?? '']?.map((keyText, at) => ({ keyValue: at + 1, keyText })) }]),
  ),
  get('/api/loan/api/v2/cashLoan/checkApplyIncreaseQuota', () => ok({ residueApplyNumber: increase.applicationsLeft })),
  post<{ expectedIncreaseAmount: number }>('/api/loan/api/v2/cashLoan/applyIncreaseQuota', ({ body }) => {
    const { expectedIncreaseAmount = 0 } = body
    const account = accountOf(CASH_LOAN)
    if (!account || !increase.applicationsLeft) return fail('CL000451', 'You cannot apply again this month')
    // Asking for 3,000,000 when 1,000,000 can be granted gives 1,000,000; asking for 400,000 gives
    // 400,000.
    const increaseQuota = Math.min(expectedIncreaseAmount, increase.granted)
    // Read before the limit changes, since the reply shows both the old and the new sum.
    const beforeCreditSum = account.limit
    account.limit += increaseQuota
    // A refused application leaves no record in the history, but it still costs an attempt.
    if (increaseQuota) {
      history.limitChanges.unshift({
        desc: 'Increase on application',
        createTime: Date.now(),
        changeQuota: increaseQuota,
      })
    }
    // The attempt is taken while the reply is built. With 3 left it drops to 2 and lastCountResult
    // is false; with 1 left it drops to 0 and the flag is true.
    return ok({
      ...{ result: increaseQuota > 0, increaseQuota, expectedIncreaseAmount, beforeCreditSum, validityPeriod: 30 },
      afterCreditSum: account.limit,
      lastCountResult: --increase.applicationsLeft === 0,
    })
  }),
  post('/api/loan/cashLoan/creditIncrease/queryHighValueUser', () => ok(reassessment())),
]

/** Past loans, all repaid, one every five weeks. */
function repaid(count: number) {
  // Counting starts at 1, so amounts run from 950,000 up to 3,200,000 at the sixth loan, then drop
  // to 500,000 at the seventh and repeat.
  for (let index = 1; index <= count; index++) {
    const amount = 500_000 + (index % 7) * 450_000
    // The extra 20 days keep the newest loan in the past too: it was borrowed 55.3 days ago, the
    // next one 90.6.
    const { bills } = lend(newAccount(CASH_LOAN), amount, { borrowedAt: Date.now() - index * 35.3 * DAY - 20 * DAY })
    for (const bill of bills) bill.paid = owedOn(bill)
  }
}

/**
 * Replaces the preset answer, which shows only while no application has been submitted.
 */
const stands = (reassessment: Reassessment) => ({ given: () => Object.assign(increase, { reassessment }) })

const nextApplyTimestamp = Date.now() + 27 * DAY

/**
 * In lastTry nothing is granted and one attempt is left, so a single application shows both the
 * refusal and the end of the attempts.
 */
export const examples: Examples = {
  LoanBorrowRecords: {
    default: {
      given() {
        repaid(3)
        borrowed(CASH_LOAN, 2_500_000, -2)
        borrowed(INSTALLMENT_LOAN, 12_000_000, 12)
      },
    },
    hundred: { given: () => repaid(120) },
    empty: {},
  },
  CreditManagement: { empty: { given: () => Object.assign(history, { limitChanges: [] }) } },
  LoanAmountApply: {
    refused: { given: () => Object.assign(increase, { granted: 0 }) },
    lastTry: { given: () => Object.assign(increase, { granted: 0, applicationsLeft: 1 }) },
  },
  HighValueUser: {
    pending: { ...stands({ raiseJobStatus: RAISE_JOB_STATUS.Pending }), keepsLoading: true },
    raised: stands(RAISED),
    cashRaised: stands({ raiseJobStatus: RAISE_JOB_STATUS.Success, cashChange }),
    locked: stands({ ...RAISED, nextApplyTimestamp }),
    failed: stands({ raiseJobStatus: RAISE_JOB_STATUS.Failed, nextApplyTimestamp }),
  },
}
