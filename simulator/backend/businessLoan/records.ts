/*
 * Lists a merchant's applications in one channel and serves them in pages. The list joins the
 * applications of this session with generated older ones, and both take their outcome from
 * `reviewers.cases`. `recordsOf` is also what the credit usage page calls to find the latest
 * reassessment.
 */
import { CHANNEL_ENUM } from 'app/pages/businessLoan/shared/channels'
import { amountFmt, DAY } from 'app/utils'
import type { Examples } from '..'
import { rowsOfPage } from '../lists'
import { ok, post, remember } from '../reply'
import { reviewers } from './decisions'
import { applications } from './nodes'

/** How many applications were decided before today, by channel. */
export const earlier = remember(() => ({ counts: { [CHANNEL_ENUM.INCREASE_AMOUNT]: 25 } as Record<string, number> }))

/** `applyStatus` is 0 until the reviewers have decided, 1 approved, 2 failed. */
function record(applyId: string, applyCreateTime: number) {
  // An application without a case counts as undecided. Any verdict other than `approved` becomes
  // 2, including `returned`. The raise is left undefined when the case has no limits.
  const { verdict, limits } = reviewers.cases[applyId] ?? {}
  const applyStatus = verdict === 'approved' ? 1 : verdict ? 2 : 0
  return {
    applyId,
    applyStatus,
    applyCreateTime,
    raiseCreditLimit: limits && amountFmt(limits.now - limits.before, true),
  }
}

/**
 * The id and the outcome depend on `age` alone, so repeated requests describe the same
 * applications. Age 0 is approved with a raise of 100,000,000, age 1 is rejected, and age 2 is
 * approved with 50,000,000. `before` is never 0 here, otherwise `isNewcomer` would take these
 * cases for a first approval and drop the older records.
 */
function earlierRecord(age: number) {
  const applyId = `BL${2_605_110_418 - age * 10_037}`
  const limits = { before: 150_000_000, now: 150_000_000 + 25_000_000 * (4 - (age % 4)) }
  // `??=` keeps a case that exists already, so a later request does not overwrite its verdict.
  reviewers.cases[applyId] ??=
    age % 3 === 1 ? { verdict: 'rejected', asked: 0 } : { verdict: 'approved', asked: 0, limits }
  return record(applyId, Date.now() - Math.round((age + 1) * 16.37 * DAY))
}

/** A merchant whose credit was approved today has no earlier applications. */
const isNewcomer = () => Object.values(reviewers.cases).some(({ limits }) => limits?.before === 0)

/** Newest first. Applications that were started but not submitted are only included on request. */
export const recordsOf = (channel: string, { withStarted = false } = {}) => [
  ...Object.values(applications.byId)
    .filter(({ channelEnum, isSubmitted, start }) => channelEnum === channel && (isSubmitted || (withStarted && start)))
    .map(({ applyId }) => record(applyId, Date.now()))
    .reverse(),
  ...Array.from({ length: isNewcomer() ? 0 : (earlier.counts[channel] ?? 0) }, (_, age) => earlierRecord(age)),
]

export const handlers = [
  post<{ channelEnum: string; pageNum: number; pageSize: number }>(
    '/api/sme-bff-product/merchant/loan/route/page',
    ({ body: { channelEnum = '', pageNum = 1, pageSize = 10 } }) => {
      // The total is counted before the page is cut out: 25 records at 10 a page give 3 pages, and
      // no records give 0.
      const records = recordsOf(channelEnum, { withStarted: true })
      const list = rowsOfPage(records, { pageNum, pageSize })
      return ok({ list, curPage: pageNum, totalPage: Math.ceil(records.length / pageSize) })
    },
  ),
]

const { BANK_STATEMENT_INCREASE_AMOUNT: STATEMENTS } = CHANNEL_ENUM

/**
 * `empty` replaces the counts of all channels, while `statements` adds one channel and leaves the
 * others.
 */
export const examples: Examples = {
  BusinessLoanCreditLimitRecord: {
    empty: { given: () => Object.assign(earlier, { counts: {} }) },
    statements: {
      params: { channelEnum: STATEMENTS },
      given: () => Object.assign(earlier.counts, { [STATEMENTS]: 4 }),
    },
  },
}
