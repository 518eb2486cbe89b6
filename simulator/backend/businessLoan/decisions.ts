import { CHANNEL_ENUM } from 'app/pages/businessLoan/shared/channels'
import { BusinessLoanApplyStatus } from 'app/pages/businessLoan/shared/status'
import { remember } from '../reply'
import { approvedAccount, hasCredit, TERM_OF_CREDIT, validity } from './account'
import { merchant, setApplication } from './merchant'
import { applicationOf } from './nodes'

export type Verdict = 'approved' | 'returned' | 'rejected' | 'finallyRejected'

interface Case {
  /** Undefined while the reviewers are working on it. */
  verdict?: Verdict
  /** The number of requests for it since it was submitted. */
  asked: number
  /** Only for an approval, in minor units. For a first one, `before` is 0. */
  limits?: { before: number; now: number }
}

/** The result of submitted applications. Examples and tests change it before a page opens. */
export const reviewers = remember(() => ({
  verdict: 'approved' as Verdict,
  /** How many requests for the route detail it takes until the verdict. */
  decideAt: 3,
  /** The link that the detail page closes with. */
  exitUrl: undefined as string | undefined,
  cases: {} as Record<string, Case>,
}))

const RAISE = 100_000_000

/** A first approval opens the account, a reassessment renews it, any other raises its limit. */
function approve(channelEnum: string) {
  const before = hasCredit() ? approvedAccount().limit : 0
  const account = approvedAccount()
  if (channelEnum === CHANNEL_ENUM.CREDIT_REASSESSMENT) validity.daysLeft = TERM_OF_CREDIT
  else if (before) account.limit += RAISE
  return { before, now: account.limit }
}

const STATUS_AFTER = {
  approved: BusinessLoanApplyStatus.NOT_ACTIVATED,
  returned: BusinessLoanApplyStatus.CREDIT_REJECTED,
  rejected: BusinessLoanApplyStatus.CREDIT_FAILED,
  finallyRejected: BusinessLoanApplyStatus.CREDIT_FAILED,
}

export function decide(applyId: string, verdict: Verdict): Case {
  const { channelEnum } = Object.assign(applicationOf(applyId), { isSubmitted: true })
  setApplication(STATUS_AFTER[verdict], applyId)
  if (verdict === 'approved') merchant.routeType = 1
  // A returned application is approved the next time.
  if (verdict === 'returned') reviewers.verdict = 'approved'
  reviewers.cases[applyId] = { verdict, asked: 0, limits: verdict === 'approved' ? approve(channelEnum) : undefined }
  return reviewers.cases[applyId]
}

export function awaitDecision(applyId: string): Case {
  reviewers.cases[applyId] = { asked: 0 }
  return reviewers.cases[applyId]
}

/** Counts a request for the route detail. Returns undefined for an application that was never submitted. */
export function askAbout(applyId: string): Case | undefined {
  const known = reviewers.cases[applyId]
  if (!known) return undefined
  known.asked++
  return !known.verdict && known.asked >= reviewers.decideAt ? decide(applyId, reviewers.verdict) : known
}
