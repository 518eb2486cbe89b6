/*
 * Turns a loaded target into what its detail page says and offers: the main button, the tips, the
 * schedule line, the terms and the controls. The functions are pure and read nothing but their
 * arguments, so they can run on each render. Status decides most answers, with the member's own
 * tsId and the advance data refining them. Buttons and facts carry a TargetAction name instead of
 * a callback, which keeps this logic apart from the code that acts.
 */
import { describeSchedule, scheduleOf } from 'app/components/savings'
import { formatLocalTime, getAmountWithCurrency } from 'app/utils'
import { type GlyphName, palette } from 'design-kit'
import { ETsStatus, TargetType } from '../constants'
import { payoutName } from '../model'
import type { TargetDetail } from '../types'

/** The actions of a detail page. `useTargetDetail` runs them. */
export type TargetAction =
  'deposit' | 'create' | 'Settings' | 'Lock' | 'advance' | 'break' | 'cancel' | 'payoutPreference' | 'deduction'

const dayText = (time?: number) => formatLocalTime(time, 'MMM DD, YYYY') || '--'

/** The creator decides the goal and the picture of a public target. All types except the private one are public. */
export const isPublic = ({ targetType = TargetType.Private }: TargetDetail) => targetType > TargetType.Private
/**
 * A private target counts as the member's own without looking at isCreator. A missing targetType
 * is taken as private.
 */
export const isOwner = (target: TargetDetail) => !isPublic(target) || !!target.isCreator

/**
 * InRedemption is left out, because that money is still on its way.
 */
export const isPaidOut = (status = 0) =>
  [ETsStatus.UnReachRedemption, ETsStatus.ReachRedemption, ETsStatus.Break].includes(status)

/**
 * Strictly 0: a target without an advanceSummary yields undefined here, which must not count as
 * unpaid.
 */
export const hasUnpaidAdvance = ({ advanceSummary }: TargetDetail) => advanceSummary?.repayStatus === 0
export const offersAdvance = ({ preAdvance }: TargetDetail) => (preAdvance?.maxAdvanceAmount ?? 0) > 0

/**
 * A missing status falls to the second case, so an empty target gets 'Create a New Target'.
 */
export const mainButtonOf = ({ status }: TargetDetail): { title: string; action: TargetAction } =>
  status === ETsStatus.Active
    ? { title: 'Top up', action: 'deposit' }
    : { title: 'Create a New Target', action: 'create' }

/**
 * Without an end date there is no tip, rather than a sentence ending in '--'.
 */
export const payoutTip = ({ status, incomeEndDate, payoutOptionType }: TargetDetail) =>
  status === ETsStatus.Active && incomeEndDate
    ? `Your savings will be paid into ${payoutName(payoutOptionType)} on ${dayText(incomeEndDate)}`
    : ''

export const disbursingTip = ({ status, payoutOptionType }: TargetDetail) =>
  status === ETsStatus.InRedemption ? `Your savings are on their way to ${payoutName(payoutOptionType)}` : ''

/** Indexed by `targetSchedule`: behind, on track, ahead. */
export const SCHEDULE_LINES = [
  {
    str: 'Your savings is behind schedule due to failed auto-saves from low balance. Top up now to keep up!',
    color: palette.orange,
  },
  {
    str: 'Great! Your Target progress is on track of schedule. Make an extra deposit to earn more interest.',
    color: palette.green,
  },
  {
    str: 'Great! Your Target progress is is ahead of schedule. Make an extra deposit to earn more interest.',
    color: palette.green,
  },
]

export const paidOutLine = (breakDate?: number) => ({
  str: `Funds were paid into your Tillora on ${formatLocalTime(breakDate, 'DD MMM YYYY')}`,
  color: palette.grey,
})

/**
 * The progress of a running target compared with its schedule. For a public target that has missed its goal, the date
 * of the payout.
 */
export function scheduleLineOf(target: TargetDetail) {
  // With -1 for a missing value, the lookup in SCHEDULE_LINES gives undefined and the >= 0 test
  // below fails, so both paths end without a line.
  const { status, targetSchedule = -1 } = target
  if (status === ETsStatus.Active) return SCHEDULE_LINES[targetSchedule]
  // ReachRedemption is absent, so a target that met its goal gets no line. A broken public target
  // with targetSchedule 0 gets the payout date; a private one gets nothing.
  const hasMissedGoal = status === ETsStatus.UnReachRedemption || status === ETsStatus.Break
  return targetSchedule >= 0 && hasMissedGoal && isPublic(target) ? paidOutLine(target.breakDate) : undefined
}

interface Fact {
  /**
   * Also the React key in FactsCard, so no two facts of a target may share it.
   */
  title: string
  subtitle: string
  /** Shown after the title. */
  icon?: GlyphName
  /**
   * Makes the fact pressable; without it the fact is plain text.
   */
  action?: TargetAction
}

/** The terms of a target and, if the member saves towards it, their own plan. */
export function factsOf(target: TargetDetail): Fact[] {
  const { status, productRate, breakDate, advanceSummary } = target
  // A productRate of '10%' reads '10% p.a.'.
  const rate = productRate ? `${productRate} p.a.` : '--'
  const facts: Fact[] = [
    { title: 'Target Amount', subtitle: getAmountWithCurrency(target.targetAmount) },
    { title: 'Interest Rate', subtitle: target.interestSwitchStatus ? 'Disabled' : rate },
    { title: 'Start Date', subtitle: dayText(target.incomeBeginDate) },
    { title: 'End Date', subtitle: dayText(target.incomeEndDate) },
  ]
  // Without a tsId the member has no plan of their own, so only the four general facts remain.
  if (!target.tsId) return facts
  const schedule = scheduleOf(target.savingFrequencyType, target.savingFrequencyDate)
  facts.push({ title: 'Amount per Deposit', subtitle: getAmountWithCurrency(target.autoSaveAmount) })
  facts.push({ title: 'Frequency', subtitle: describeSchedule(schedule) })
  // Days left and payout choice make sense only while saving runs. Together with the six facts
  // above they make eight.
  if (status === ETsStatus.Active) {
    const subtitle = payoutName(target.payoutOptionType)
    facts.push({ title: 'Days Left', subtitle: String(target.remainIncomeDays ?? 0) })
    facts.push({ title: 'Payout Preference', subtitle, icon: 'Edit', action: 'payoutPreference' })
  } else if (breakDate && isPaidOut(status)) {
    facts.push({ title: 'Paid Out', subtitle: dayText(breakDate) })
  }
  // Checked apart from the status; an amount of 0 adds no fact, just like a missing one.
  if (advanceSummary?.autoRepayAmount) {
    const subtitle = getAmountWithCurrency(advanceSummary.autoRepayAmount)
    facts.push({ title: 'Advance Deducted', subtitle, icon: 'InformationOutline', action: 'deduction' })
  }
  return facts
}

interface Control {
  title: string
  icon: GlyphName
  action: TargetAction
  /** Looks disabled. */
  isOff?: boolean
}

/** The possible actions for a running target of the member. */
export function controlsOf(target: TargetDetail): Control[] {
  // No controls at all makes FactsCard leave out the separator too.
  if (target.status !== ETsStatus.Active || !target.tsId) return []
  // Settings, the lock and Break are there in each case, so the row holds three to five controls.
  // The !! on isShowCancel matters: the filter below removes only false, and an undefined entry
  // would get through.
  const controls: (Control | false)[] = [
    { title: 'Settings', icon: 'Settings', action: 'Settings', isOff: !target.isShowSetting },
    target.isShowStrictMode
      ? { title: 'Locked', icon: 'LockFill', action: 'Lock' }
      : { title: 'Lock', icon: 'Unlock', action: 'Lock' },
    (hasUnpaidAdvance(target) || offersAdvance(target)) && { title: 'Advance', icon: 'Assets', action: 'advance' },
    { title: 'Break', icon: 'Withdraw', action: 'break', isOff: !target.isShowBreak },
    !!target.isShowCancel && { title: 'Cancel', icon: 'closeCircle', action: 'cancel' },
  ]
  return controls.filter(control => control !== false)
}
