import { ACCOUNT_TYPE, staticFile } from 'app/constants'
import { clockOf, counted, is_obj, is_str } from 'app/utils'
import { palette } from 'design-kit'

type WaiverType = 'FULL' | 'PARTIAL'

/** An offer that reduces a debt for a limited time. Amounts are in minor units. */
export interface WaiverInfo {
  readonly waiverType: WaiverType
  readonly waiverEnable: boolean
  readonly originalOutstandingAmount: number
  /** The amount that the borrower pays. */
  readonly currentOutstandingAmount: number
  readonly waiverAmount: number
  /** In ms since the epoch. */
  readonly validUntil: number
  readonly badgeText: string
  readonly amountLabel: string
  readonly summaryText: string
  readonly ctaText?: string
}

/** Times below this one are in seconds. */
const FIRST_IN_MILLISECONDS = 1e12
const SECONDS_OF_A_DAY = 86_400

/** NaN unless it is a finite number, or the text of one. */
function numberOf(value: unknown) {
  const number = is_str(value) && value.trim() ? Number(value) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : Number.NaN
}

const textOf = (value: unknown) => (is_str(value) ? value : '')

/** Parses the server's `waiverInfo`. Undefined if anything but its texts is missing. */
export function parseWaiverInfo(raw: unknown): WaiverInfo | undefined {
  if (!is_obj(raw)) return undefined
  const { waiverType, waiverEnable, ctaText } = raw
  const amounts = {
    originalOutstandingAmount: numberOf(raw.originalOutstandingAmount),
    currentOutstandingAmount: numberOf(raw.currentOutstandingAmount),
    waiverAmount: numberOf(raw.waiverAmount),
  }
  const end = numberOf(raw.validUntil)
  if (waiverType !== 'FULL' && waiverType !== 'PARTIAL') return undefined
  if (typeof waiverEnable !== 'boolean' || !(end > 0)) return undefined
  if (!Object.values(amounts).every(amount => amount >= 0)) return undefined
  return {
    waiverType,
    waiverEnable,
    ...amounts,
    validUntil: end < FIRST_IN_MILLISECONDS ? end * 1000 : end,
    badgeText: textOf(raw.badgeText),
    amountLabel: textOf(raw.amountLabel),
    summaryText: textOf(raw.summaryText),
    ...(is_str(ctaText) && { ctaText }),
  }
}

export const isWaiverInfoComplete = (raw: unknown) => parseWaiverInfo(raw) !== undefined

/** Pass the result of `useWaiverInfo`, which is undefined for an offer that is off or has ended. */
export const isActiveFullWaiver = (waiver: WaiverInfo | null | undefined) => waiver?.waiverType === 'FULL'

export interface WaiverCountdownParts {
  remainingSeconds: number
  days: number
  hours: number
  minutes: number
  seconds: number
  hourText: string
  minuteText: string
  secondText: string
  /** A day or less is left, and the clock shows all of it. */
  usesBoxedHms: boolean
}

/** The remaining time; undefined once the offer has ended. */
export function getWaiverCountdownParts(validUntil: number, now = Date.now()): WaiverCountdownParts | undefined {
  if (!Number.isFinite(validUntil) || validUntil <= now) return undefined
  const remainingSeconds = Math.floor((validUntil - now) / 1000)
  const usesBoxedHms = remainingSeconds <= SECONDS_OF_A_DAY
  const { hours, minutes, seconds } = clockOf(
    (usesBoxedHms ? remainingSeconds : remainingSeconds % SECONDS_OF_A_DAY) * 1000,
  )
  return {
    remainingSeconds,
    days: Math.floor(remainingSeconds / SECONDS_OF_A_DAY),
    hours: Number(hours),
    minutes: Number(minutes),
    seconds: Number(seconds),
    hourText: hours,
    minuteText: minutes,
    secondText: seconds,
    usesBoxedHms,
  }
}

/** "Ends in 2 days 5 hours"; undefined on the last day, which has a clock. */
export function getWaiverHomeCountdownText({ usesBoxedHms, days, hours }: WaiverCountdownParts) {
  if (usesBoxedHms) return undefined
  return `Ends in ${counted(days, 'day')}${hours > 0 ? ` ${counted(hours, 'hour')}` : ''}`
}

/** "Ends in 2 days 03:04:05". */
export function getWaiverNonHomeCountdownText(parts: WaiverCountdownParts, prefix = '') {
  const clock = `${parts.hourText}:${parts.minuteText}:${parts.secondText}`
  return [prefix, 'Ends in', !parts.usesBoxedHms && counted(parts.days, 'day'), clock].filter(Boolean).join(' ')
}

export const WAIVER_HERO_GRADIENT = {
  start: '#DAC6FF',
  startDark: '#302641',
  startGreen: '#C6FFE3',
  end: palette.mist,
  endDark: '#121212',
} as const

export function getWaiverHeroGradient(isDark: boolean, isGreen = false): { start: string; end: string } {
  const { start, startDark, startGreen, end, endDark } = WAIVER_HERO_GRADIENT
  return { start: isGreen ? startGreen : isDark ? startDark : start, end: isDark ? endDark : end }
}

// UNCONFIRMED(operations): the addresses of these three pictures.
export const WAIVER_HERO_IMAGE_URL = {
  FULL: staticFile('loan/cards/waiver-full.png'),
  PARTIAL: staticFile('loan/cards/waiver-partial.png'),
}
export const FULL_WAIVER_CLEARED_PARTY_IMAGE_URL = staticFile('loan/cards/waiver-party.png')

export const getWaiverHeroImageUrl = (type: string | null | undefined) =>
  type === 'FULL' || type === 'PARTIAL' ? WAIVER_HERO_IMAGE_URL[type] : undefined

export interface FullExemptionParams {
  accountType: number
  loanNo?: string
  billId?: number
}

/** Identifies the loan that a full waiver clears: a cash or installment loan by its number, any other by its bill. */
export function buildTriggerFullExemptionParams(loan: {
  accountType?: number | string | null
  loanNo?: string | null
  billId?: number | string | null
}): FullExemptionParams {
  const accountType = Number(loan.accountType)
  if (accountType === ACCOUNT_TYPE.CASH_LOAN || accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN) {
    const loanNo = String(loan.loanNo ?? '').trim()
    return loanNo ? { accountType, loanNo } : { accountType }
  }
  const billId = numberOf(loan.billId)
  return billId > 0 ? { accountType, billId } : { accountType }
}
