import { FeedbackStatusEnum } from 'app/constants'
import { amountFormat, formatLocalTime } from 'app/utils'
import type { Claim, ClaimStatus } from './service'

/** Open claims, and those that have ended. */
// UNCONFIRMED(back-end): the tabs' `closeFlag`.
export const TABS = [
  { closeFlag: 0, title: 'In Progress' },
  { closeFlag: 1, title: 'Completed' },
]

const SUCCESS = { icon: 'confirm', color: 'colorSuccess' } as const
const FAILURE = { icon: 'close', color: 'colorError' } as const
const WAITING = { icon: 'Schedule', color: 'colorAssist' } as const
const WARNING = { icon: 'WarningOutline', color: 'colorAssist' } as const

const looks = {
  'Under Review': WAITING,
  'Awaiting Additional Information': WARNING,
  Successful: SUCCESS,
  Rejected: FAILURE,
} satisfies Record<keyof typeof FeedbackStatusEnum, object>

/**
 * The look of a status. An unknown one counts as in progress, and so does an end that the granted amount contradicts:
 * only money is a success.
 */
export function lookOf(status: ClaimStatus, granted = 0) {
  const names = Object.keys(FeedbackStatusEnum) as (keyof typeof FeedbackStatusEnum)[]
  const name = names.find(each => FeedbackStatusEnum[each] === status)
  const isContradicted = name === (granted > 0 ? 'Rejected' : 'Successful')
  return name && !isContradicted ? { name, ...looks[name] } : { name: 'Processing', ...WAITING }
}

/** The data of a claim for the list. */
export const describeRecord = (claim: Claim) => ({
  ...claim,
  createTime: formatLocalTime(claim.gmtCreated, ' MMM DD, YYYY hh:mm a'),
  applicationDate: formatLocalTime(claim.gmtCreated, 'MMM DD, YYYY'),
  applicationAmount: `₦${amountFormat(claim.totalAmount, 2, false)}`,
})
export type ApplicationRecord = ReturnType<typeof describeRecord>
