import { DAY, parseFiniteNumber } from 'app/utils'
import dayjs from 'dayjs'
import type { CreditLimitExpiryInfo as Info } from './expiryInfo'
import { CREDIT_USAGE_STATUS } from './model'
import { filled } from './readers'

export const CREDIT_VALIDITY_PHASE = { UNLIMITED: 0, NORMAL: 1, NEAR_EXPIRY: 2, EXPIRED: 3 } as const

export const CREDIT_LIMIT_REASSESS_DEFAULT_TEXT = 'Reassess Credit'

interface ActiveState {
  kind: 'expired_without_borrowing' | 'lock_period' | 'near_or_expired'
  noticeText: string
  noticeTone: 'error' | 'warning'
  /** Whether the button to borrow shows. */
  showPrimary: boolean
  /** The label of the reassess button if it replaces the borrow button, and if it is the second one. */
  primaryOverrideText?: string
  secondaryText?: string
  secondaryDisabled: boolean
  reassessmentJumpUrl?: string
}

/** "legacy": the page shows nothing about an expiry. */
export type CreditLimitExpiryCtaState = { kind: 'legacy' } | ActiveState

const LEGACY = { kind: 'legacy' } as const

const DATE_ONLY = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})$/
const DATE_TIME = /^\d{4}-\d\d-\d\d[T ]\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?$/

/**
 * The last millisecond of the limit. A date without a time is valid until the end of that day, on the phone's clock.
 */
function parseExpireDate(value?: string | number) {
  const text = String(value ?? '').trim()
  const [, year, month, day] = text.match(DATE_ONLY)?.map(Number) ?? []
  if (year && month && day) {
    const end = new Date(year, month - 1, day, 23, 59, 59, 999)
    return end.getFullYear() === year && end.getMonth() === month - 1 ? end.getTime() : undefined
  }
  if (typeof value === 'number' || /^\d{13}$/.test(text)) return parseFiniteNumber(new Date(Number(text)).getTime())
  return DATE_TIME.test(text) ? parseFiniteNumber(Date.parse(text.replace(' ', 'T'))) : undefined
}

/** Rounded, because a day with a clock change is shorter or longer. */
const daysUntilByCalendar = (time: number, now: Date) =>
  Math.round(dayjs(time).startOf('day').diff(dayjs(now).startOf('day')) / DAY)

const getNoticeText = (info: Info) => filled(info.creditValidityNotice ?? info.noticeText)

/** Decided by the server's phase. Older replies have a date and a number of days instead. */
function standingOf(info: Info, now: Date): 'valid' | 'near' | 'expired' {
  const { UNLIMITED, NORMAL, NEAR_EXPIRY, EXPIRED } = CREDIT_VALIDITY_PHASE
  const phase = parseFiniteNumber(info.creditValidityPhase)
  if (phase === UNLIMITED || phase === NORMAL) return 'valid'
  if (phase === EXPIRED) return 'expired'
  if (phase !== undefined) return phase === NEAR_EXPIRY || getNoticeText(info) ? 'near' : 'valid'

  const end = parseExpireDate(info.expireTime ?? info.creditExpireDate)
  const imminentDays = parseFiniteNumber(info.imminentDays)
  if (end === undefined || imminentDays === undefined || !getNoticeText(info)) return 'valid'
  if (now.getTime() > end) return 'expired'
  return daysUntilByCalendar(end, now) <= imminentDays ? 'near' : 'valid'
}

/** The button only shows if it has a label. */
const getSecondaryButtonText = (info: Info) =>
  filled(info.secondaryButtonText) ??
  filled(info.reassessButtonText) ??
  filled(info.lockPeriodButtonText) ??
  (info.reassessmentVisible || info.secondaryButtonDisabled ? CREDIT_LIMIT_REASSESS_DEFAULT_TEXT : undefined)

interface Credit {
  info?: Info
  creditUsageStatus?: number
  primaryCtaText?: string
  now?: Date
}

export function resolveCreditLimitExpiryCtaState({
  info,
  creditUsageStatus,
  primaryCtaText,
  now = new Date(),
}: Credit): CreditLimitExpiryCtaState {
  const standing = info && standingOf(info, now)
  if (!info || standing === 'valid') return LEGACY
  const noticeText = getNoticeText(info) ?? ''
  const label = getSecondaryButtonText(info)
  if (!noticeText && !label) return LEGACY

  const isUnused = creditUsageStatus === CREDIT_USAGE_STATUS.UNUSED
  const state = {
    noticeText,
    noticeTone: standing === 'expired' ? ('error' as const) : ('warning' as const),
    showPrimary: isUnused ? !!filled(primaryCtaText) : !info.borrowDisabled,
    secondaryDisabled: !!info.secondaryButtonDisabled,
    reassessmentJumpUrl: filled(info.reassessmentJumpUrl),
  }
  if (isUnused && !state.showPrimary && label)
    return { ...state, kind: 'expired_without_borrowing', primaryOverrideText: label }
  if (info.secondaryButtonDisabled || info.lockPeriod)
    return { ...state, kind: 'lock_period', secondaryText: label, secondaryDisabled: true }
  return { ...state, kind: 'near_or_expired', secondaryText: label }
}

export const getCreditLimitExpiryNoticeText = (state: CreditLimitExpiryCtaState) =>
  state.kind === 'legacy' ? undefined : filled(state.noticeText)

export const shouldUseExpiryPrimaryCardLayout = (state: CreditLimitExpiryCtaState) =>
  state.kind === 'expired_without_borrowing' || !!getCreditLimitExpiryNoticeText(state)
