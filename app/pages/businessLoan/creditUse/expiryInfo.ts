/*
 * Turns a back-end reply into one record on the limit's expiry, whichever of two shapes the reply
 * has. The flat shape is tried first. Only if none of its telling fields is present are the nested
 * records searched, under all the names their fields have had. If that finds nothing either, the
 * result is undefined, which the expiry logic treats as nothing to show.
 */
import type { Json } from 'app/utils'
import { pickBoolean, pickNumber, pickString, readFirstRecord } from './readers'

/** How long the limit is valid. Newer replies have the first group of fields, older ones the second. */
export interface CreditLimitExpiryInfo {
  creditStatus?: number
  /** In ms. */
  creditExpireDate?: number
  /** A `CREDIT_VALIDITY_PHASE`. */
  creditValidityPhase?: number
  /**
   * Wins over `noticeText` wherever a notice is shown.
   */
  creditValidityNotice?: string
  creditValidityNoticeDesc?: string
  /**
   * True gives the reassess button its default label if the reply has none.
   */
  reassessmentVisible?: boolean
  reassessmentJumpUrl?: string
  /** Of a running reassessment. */
  reassessmentApplyId?: string
  /**
   * Hides the borrow button, except for an unused credit, where the button's label alone decides.
   */
  borrowDisabled?: boolean

  /**
   * The most calendar days left at which the limit counts as near its end: with 7, a limit that
   * ends in 7 days is near and one that ends in 8 is not.
   */
  imminentDays?: number
  reassessButtonText?: string
  /**
   * The reassess button stays visible but cannot be pressed.
   */
  lockPeriod?: boolean
  lockPeriodButtonText?: string

  expireTime?: string | number
  noticeText?: string
  secondaryButtonText?: string
  secondaryButtonDisabled?: boolean
}

/**
 * Only undefined counts as silence; false, 0 and an empty string are answers.
 */
const saysSomething = (fields: object) => Object.values(fields).some(value => value !== undefined)

function readFlat(reply: Json): CreditLimitExpiryInfo | undefined {
  // The jump link is left out here and read further down, so a link alone does not make a reply
  // count as flat.
  const fields = {
    creditStatus: pickNumber(reply, ['creditStatus']),
    creditExpireDate: pickNumber(reply, ['creditExpireDate']),
    creditValidityPhase: pickNumber(reply, ['creditValidityPhase']),
    creditValidityNotice: pickString(reply, ['creditValidityNotice']),
    creditValidityNoticeDesc: pickString(reply, ['creditValidityNoticeDesc']),
    reassessmentVisible: pickBoolean(reply, ['reassessmentVisible']),
    reassessmentApplyId: pickString(reply, ['reassessmentApplyId']),
    borrowDisabled: pickBoolean(reply, ['borrowDisabled']),
    secondaryButtonText: pickString(reply, ['secondaryButtonText']),
    secondaryButtonDisabled: pickBoolean(reply, ['secondaryButtonDisabled']),
  }
  if (!saysSomething(fields)) return
  // The date and notice are repeated under their older names, for code that reads those.
  // `imminentDays` stays unset, so only the phase can make such a limit near or expired.
  return {
    ...fields,
    reassessmentJumpUrl: pickString(reply, ['reassessmentJumpUrl']),
    expireTime: fields.creditExpireDate,
    noticeText: fields.creditValidityNotice,
  }
}

const RECORDS = [
  'creditLimitExpiryInfo',
  'guaranteeCreditLimitExpiryInfo',
  'creditLimitExpireInfo',
  'guaranteeCreditLimitExpireInfo',
]

/** All names that each field has had, the preferred one first. */
const KEYS = {
  expiry: [
    'expireTime',
    'expireDate',
    'expiryTime',
    'expiryDate',
    'creditExpireTime',
    'creditExpireDate',
    'creditLimitExpireTime',
    'creditLimitExpireDate',
    'guaranteeCreditLimitExpireTime',
    'guaranteeCreditLimitExpireDate',
    'quotaExpireTime',
    'quotaExpireDate',
  ],
  timestamp: ['expireTimestamp', 'expiryTimestamp'],
  days: [
    'imminentDays',
    'nearExpireDays',
    'expireRemindDays',
    'expiryRemindDays',
    'expireWarningDays',
    'expiryWarningDays',
    '临期天数',
  ],
  notice: [
    'noticeText',
    'tipText',
    'tips',
    'expireTip',
    'expiryTip',
    'expireTips',
    'expiryTips',
    'creditExpireTip',
    'creditLimitExpireTip',
    'guaranteeCreditLimitExpireTip',
    'guaranteeCreditLimitNoticeText',
  ],
  reassess: [
    'reassessButtonText',
    'reassessCreditButtonText',
    'reassessmentButtonText',
    'creditReassessButtonText',
    'creditLimitReassessButtonText',
  ],
  lockText: [
    'lockPeriodButtonText',
    'lockButtonText',
    'closedPeriodButtonText',
    'closurePeriodButtonText',
    'disableButtonText',
    'disabledButtonText',
  ],
  lock: [
    'lockPeriod',
    'inLockPeriod',
    'closedPeriod',
    'inClosedPeriod',
    'closurePeriod',
    'inClosurePeriod',
    'isLockPeriod',
    'isClosedPeriod',
  ],
}

function readNested(reply: Json): CreditLimitExpiryInfo | undefined {
  const common = readFirstRecord(reply.common)
  // The candidates are the reply's own records, then `creditExpireInfo`, then the same records
  // inside `common`.
  const own = readFirstRecord(
    ...RECORDS.map(name => reply[name]),
    reply.creditExpireInfo,
    ...RECORDS.map(name => common[name]),
  )
  // The nested record is spread last and wins over the reply's top level: with `imminentDays` 7
  // outside and 3 inside, the result is 3. A field that is only outside is still found.
  const record = { ...reply, ...own }
  // A numeric timestamp is used only if no name gives a text. The second button's label falls back
  // to the names of the reassess label.
  const fields = {
    expireTime: pickString(record, KEYS.expiry) ?? pickNumber(record, KEYS.timestamp),
    imminentDays: pickNumber(record, KEYS.days),
    noticeText: pickString(record, KEYS.notice),
    reassessButtonText: pickString(record, KEYS.reassess),
    lockPeriodButtonText: pickString(record, KEYS.lockText),
    lockPeriod: pickBoolean(record, KEYS.lock),
    secondaryButtonText: pickString(record, ['secondaryButtonText', ...KEYS.reassess]),
    secondaryButtonDisabled: pickBoolean(record, ['secondaryButtonDisabled']),
  }
  // `lockPeriod` becomes a plain boolean only after the check. Done earlier, its false would count
  // as an answer, and every reply would seem to carry expiry info. A disabled second button also
  // counts as a lock.
  if (saysSomething(fields)) return { ...fields, lockPeriod: !!(fields.lockPeriod || fields.secondaryButtonDisabled) }
}

export const mapCreditLimitExpiryInfo = (reply: Json) => readFlat(reply) ?? readNested(reply)
