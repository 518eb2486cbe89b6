/*
 * Turns the back-end's record of a savings target into the texts, rows and buttons of a detail
 * page. Field initializers copy the raw values out of `data`, and `overrideInitCalculationProps`
 * then derives the display fields from them, so it must run second. Its steps are separate methods
 * and getters so that a subclass can replace one of them. Presses either go to the page as an
 * action name through `handle`, or open a screen or dialog from here. The small model at the end
 * holds a history line and derives nothing further.
 */
import type { Navigation } from 'app/bridge'
import { describeSchedule, scheduleOf } from 'app/components/savings'
import {
  dateFmt,
  fmtAmount,
  formatLocalTime,
  is_obj,
  nn_str,
  obtainDayInMonth,
  ok_any,
  ok_num,
  ok_str,
  VXModel,
} from 'app/utils'
import { type GlyphName, IconFont, Modal, palette, px } from 'design-kit'
import { createElement, type ReactNode } from 'react'
import { ETsStatus, TargetType } from '../constants'
import type { EditParams } from '../create/plan'
import { logElementClick } from '../events'
import { getProgress, interestOf, payoutName } from '../model'
import type { PayoutCode } from '../types'

/** What the model's controls ask of the page. */
type ActionName = 'deposit' | 'create' | 'cancel' | 'Lock' | 'Settings'

/**
 * One label and value row of the facts card.
 */
interface Fact {
  title: string
  /** A small view after the title. */
  child?: ReactNode
  subtitle: string
  /**
   * Marks the row that can be changed, so that a view can recognise it without comparing titles.
   */
  type?: 'payoutPreference'
}

interface HandleButton {
  title: string
  icon: GlyphName
  /** 1 draws it as disabled. */
  status: number
  /**
   * Present even when `status` is 1, so the status alone doesn't stop the action. Whoever draws
   * the button or handles the press has to respect it.
   */
  onAction: () => void
}

interface AdvanceSummary {
  // UNCONFIRMED(back-end): that the summary names its advance.
  advanceNo?: string
  /** 0 while it is unpaid. */
  repayStatus?: number
  /** What was taken from the savings to repay it. */
  autoRepayAmount?: number
}

/**
 * Every field is optional, since the record is cast to this shape after a mere check that it is an
 * object.
 */
export interface KeepSavingOffer {
  title?: string
  desc?: string
  payoutOptionType?: PayoutCode
}

/** By `targetSchedule`: behind, on track, ahead. */
const SCHEDULE_LINES = [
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

/**
 * The dashes stand in wherever formatting yields an empty text, so a row never loses its value.
 */
const dayText = (time: number) => formatLocalTime(time, 'MMM DD, YYYY') || '--'

/** One of the member's targets, as its detail page shows it. Amounts are minor units, dates ms. */
export class UIModel extends VXModel {
  /**
   * The initializers below need `data` to be set by the base class already.
   */
  tsId = ok_str(this.data, 'tsId')
  status = ok_num(this.data, 'status')
  targetName = ok_str(this.data, 'targetName')
  targetDesc = ok_str(this.data, 'targetDesc')
  targetType = ok_num(this.data, 'targetType')
  isCreator = this.flag('isCreator')
  targetCategory = ok_str(this.data, 'targetCategory')
  targetPic = ok_str(this.data, 'targetPic')
  targetAmount = ok_num(this.data, 'targetAmount')
  autoSaveAmount = ok_num(this.data, 'autoSaveAmount')
  actualSaveTotalAmount = ok_num(this.data, 'actualSaveTotalAmount')
  productRate = ok_str(this.data, 'productRate')
  isShowBreak = this.flag('isShowBreak')
  isShowCancel = this.flag('isShowCancel')
  isShowSetting = this.flag('isShowSetting')
  /**
   * The back-end's switch works the other way round: 1 turns interest off, so this becomes false.
   * A missing switch leaves interest shown.
   */
  isShowInterest = !this.flag('interestSwitchStatus')
  /** The balance will not cover the next scheduled deposit. */
  insufficientBalance = this.flag('insufficientBalance')
  /** The interest that is left after a break. */
  penaltyInterest = ok_num(this.data, 'penaltyInterest')
  remainIncomeDays = ok_num(this.data, 'remainIncomeDays')
  actualTotalIncome = ok_num(this.data, 'actualTotalIncome')
  expectedTotalIncome = ok_num(this.data, 'expectedTotalIncome')
  savingFrequencyType = ok_num(this.data, 'savingFrequencyType')
  savingFrequencyDate = ok_num(this.data, 'savingFrequencyDate')
  incomeBeginDate = ok_num(this.data, 'incomeBeginDate')
  incomeEndDate = ok_num(this.data, 'incomeEndDate')
  /** When the money was paid out. */
  breakDate = ok_num(this.data, 'breakDate')
  /**
   * The fallback is -1 because 0 is a real value here: it would select the line about being behind
   * schedule for a record that says nothing of a schedule.
   */
  targetSchedule = ok_num(this.data, 'targetSchedule', -1)
  /** The target is locked. */
  isShowStrictMode = this.flag('isShowStrictMode')
  hasAdvance = this.flag('hasAdvance')
  advanceSummary = ok_any<AdvanceSummary>(this.data, 'advanceSummary')
  /** The advance that is on offer. */
  preAdvance = ok_any<{ maxAdvanceAmount?: number }>(this.data, 'preAdvance')
  /** The part of the payout that went to Tillora. */
  cashPaymentAmount = ok_num(this.data, 'cashPaymentAmount')
  payoutOptionType = nn_str(this.data.payoutOptionType)
  /**
   * Anything that is not an object becomes undefined, so a reader can test for the offer by its
   * presence.
   */
  popPayOut = is_obj(this.data.popPayOut) ? (this.data.popPayOut as KeepSavingOffer) : undefined

  /**
   * From here on the fields are placeholders, which stay as they are when the record is invalid.
   * Being initializers, they would also overwrite results computed inside the base constructor.
   */
  income_desc = { title: '', value: '' }
  save_progress = 0
  proccess_desc: { str: string; color: string }[] | undefined = undefined
  btn_info: { title: string; onAction: () => void } | undefined = undefined
  payout_tip_info = ''
  redemption_paid_tip = ''
  content_items: Fact[] = []
  handle_btns: HandleButton[] = []

  protected flag(key: string) {
    // Accepts numbers, numeric texts and booleans: 1, "1" and true give true, while 0, "0" and a
    // missing value give false. The text "true" is not a number and so gives false as well.
    return !!Number(this.data[key])
  }

  private action(name: ActionName) {
    // Returns a function so that `handle` runs at the press and not while the buttons are being
    // built.
    return () => this.handle(name)
  }

  private get stack() {
    // May be undefined, so each use is an optional call: without navigation a press simply opens
    // nothing.
    return this.navigation as Navigation | undefined
  }

  get isActive() {
    return this.status === ETsStatus.Active
  }

  get isPaidOut() {
    // Money still on its way, `InRedemption`, is deliberately not in this list; it gets its own
    // tip below.
    return [ETsStatus.UnReachRedemption, ETsStatus.ReachRedemption, ETsStatus.Break].includes(this.status)
  }

  /** Others save towards the same goal. Any type but the private one is public. */
  get isPublic() {
    // Rests on the order of the type numbers, so a new type must be numbered above the private one
    // to count as public.
    return this.targetType > TargetType.Private
  }

  /** The goal and the picture of a public target are its creator's. */
  get isOwner() {
    return !this.isPublic || this.isCreator
  }

  /** Tells of the schedule. */
  get showsSchedule() {
    return this.isActive
  }

  private get hasUnpaidAdvance() {
    // The strict comparison keeps a missing summary or a missing status from passing as an unpaid
    // advance.
    return this.advanceSummary?.repayStatus === 0
  }

  private get offersAdvance() {
    // No offer and an offer of 0 are treated alike.
    return (this.preAdvance?.maxAdvanceAmount ?? 0) > 0
  }

  /**
   * `interestOf` and `getProgress` get the model itself, so they depend on the raw fields being
   * filled. The schedule line, the facts and the controls are then taken from methods, which lets
   * a subclass change one part and keep this sequence.
   */
  override overrideInitCalculationProps() {
    if (!this.isValidData) return
    const { title, amount } = interestOf(this.status, this)
    this.income_desc = { title, value: fmtAmount(amount) }
    this.save_progress = getProgress(this)
    this.isCommonProcess()
    // A running target invites another deposit. In any other state the same button leads to a new
    // target instead.
    this.btn_info = this.isActive
      ? { title: 'Top up', onAction: this.action('deposit') }
      : { title: 'Create a New Target', onAction: this.action('create') }
    const payee = payoutName(this.payoutOptionType)
    // Without an end date there would be dashes in the middle of the sentence, so the tip stays
    // empty.
    if (this.isActive && this.incomeEndDate) {
      this.payout_tip_info = `Your savings will be paid into ${payee} on ${dayText(this.incomeEndDate)}`
    }
    if (this.status === ETsStatus.InRedemption) this.redemption_paid_tip = `Your savings are on their way to ${payee}`
    this.content_items = this.facts()
    // The controls act on a target by its id, so a record without one gets none, and neither does
    // a target that is no longer active.
    this.handle_btns = this.isActive && this.tsId ? this.controls() : []
  }

  isCommonProcess() {
    // A `targetSchedule` of 1 picks the on-track line. A value outside 0 to 2, such as -1, finds
    // no entry, so the description is undefined and not a list with a hole in it.
    const line = SCHEDULE_LINES[this.targetSchedule]
    this.proccess_desc = line && [line]
  }

  /** "22nd"; empty for what is no day of a month. */
  obtainDayInMonth(day: number) {
    // The bare name is the imported helper and not this method, so there is no recursion. Day 0 or
    // 32 gives an empty text.
    return day >= 1 && day <= 31 ? obtainDayInMonth(day) : ''
  }

  /** What anybody may know of the target. */
  protected terms(): Fact[] {
    // A rate of 10% reads "10% p.a.". When interest is off the row says Disabled even if a rate is
    // known.
    const rate = this.productRate ? `${this.productRate} p.a.` : '--'
    return [
      { title: 'Target Amount', subtitle: fmtAmount(this.targetAmount) },
      { title: 'Interest Rate', subtitle: this.isShowInterest ? rate : 'Disabled' },
      { title: 'Start Date', subtitle: dayText(this.incomeBeginDate) },
      { title: 'End Date', subtitle: dayText(this.incomeEndDate) },
    ]
  }

  protected facts(): Fact[] {
    // The order of the pushes is the order of the rows, with the terms first.
    const facts = [
      ...this.terms(),
      { title: 'Amount per Deposit', subtitle: fmtAmount(this.autoSaveAmount) },
      {
        title: 'Frequency',
        subtitle: describeSchedule(scheduleOf(this.savingFrequencyType, this.savingFrequencyDate)),
      },
    ]
    // The icons are built with `createElement` because a `.ts` file can't contain JSX.
    const icon = (name: GlyphName, more?: object) => createElement(IconFont, { name, size: px(12), ...more })
    if (this.isActive) {
      const subtitle = payoutName(this.payoutOptionType)
      facts.push({ title: 'Days Left', subtitle: String(this.remainIncomeDays) })
      facts.push({ title: 'Payout Preference', child: icon('Edit'), subtitle, type: 'payoutPreference' })
    }
    if (this.isPaidOut && this.breakDate) facts.push({ title: 'Paid Out', subtitle: dayText(this.breakDate) })
    // A deduction of 0 or a missing summary adds no row.
    if (this.advanceSummary?.autoRepayAmount) {
      const about = { accessibilityLabel: 'About the deduction', onPress: () => this.explainDeduction() }
      const subtitle = fmtAmount(this.advanceSummary.autoRepayAmount)
      facts.push({ title: 'Advance Deducted', child: icon('InformationOutline', about), subtitle })
    }
    return facts
  }

  private controls(): HandleButton[] {
    // Allowed becomes status 0 and not allowed becomes 1; leaving out the last argument means
    // allowed.
    const control = (title: string, icon: GlyphName, onAction: () => void, isAllowed = true) => ({
      title,
      icon,
      onAction,
      status: isAllowed ? 0 : 1,
    })
    const isLocked = this.isShowStrictMode
    // An unpaid advance takes precedence over an offer. It needs its number, since `openAdvance`
    // passes that on: with `repayStatus` 0 and no `advanceNo` the button is missing even if an
    // offer of 5000 exists.
    const reachesAdvance = this.hasUnpaidAdvance ? !!this.advanceSummary?.advanceNo : this.offersAdvance
    // Settings and Break stay visible but disabled when not permitted, whereas Advance and Cancel
    // disappear.
    return [
      control('Settings', 'Settings', this.action('Settings'), this.isShowSetting),
      control(isLocked ? 'Locked' : 'Lock', isLocked ? 'LockFill' : 'Unlock', this.action('Lock')),
      ...(reachesAdvance ? [control('Advance', 'Assets', () => this.openAdvance())] : []),
      control('Break', 'Withdraw', () => this.breakTarget(), this.isShowBreak),
      ...(this.isShowCancel ? [control('Cancel', 'closeCircle', this.action('cancel'))] : []),
    ]
  }

  /** What the steps of an edit read. */
  editParams(): EditParams {
    const { tsId, targetName, targetCategory, targetPic, targetAmount, actualSaveTotalAmount, payoutOptionType } = this
    const { savingFrequencyType, savingFrequencyDate, incomeBeginDate, incomeEndDate } = this
    const plan = { savingFrequencyType, savingFrequencyDate, incomeBeginDate, incomeEndDate, payoutOptionType }
    const { targetDesc, isCreator: isCreater } = this
    // For a private target this is `false`, and spreading `false` adds no fields. Note the changed
    // spelling of the creator flag, which the edit params expect.
    const shared = this.isPublic && { targetDesc, isCreater, targetType: TargetType.Public }
    return { tsId, targetName, targetCategory, targetPic, targetAmount, actualSaveTotalAmount, ...plan, ...shared }
  }

  private offer() {
    const { tsId, targetName, targetAmount, autoSaveAmount, actualSaveTotalAmount, incomeEndDate } = this
    const target = { tsId, targetName, targetAmount, autoSaveAmount, actualSaveTotalAmount, incomeEndDate }
    // The target's fields are spread last, so they win if the offer has a field of the same name.
    return { tsId, data: { ...this.preAdvance, ...target } }
  }

  private openAdvance() {
    if (!this.hasUnpaidAdvance) this.stack?.navigate('TargetSavingApplyAdvance', this.offer())
    else this.stack?.navigate('TargetSavingAdvanceDetail', { advanceNo: this.advanceSummary?.advanceNo })
  }

  /** Warns of an unpaid advance, or offers one in place of the break. */
  breakTarget() {
    // Repeats the condition of the disabled button, so a press that gets through still does
    // nothing.
    if (!this.isShowBreak) return
    const openBreak = () => this.stack?.navigate('TargetSavingTargetBreak', { tsId: this.tsId })
    // Checked before the offer, matching `openAdvance`. The break then waits for the confirmation
    // in the dialog, which is why `openBreak` is passed on and not called.
    if (this.hasUnpaidAdvance) {
      Modal.alert({
        title: 'You have active Savings Advance',
        content:
          'As you have not repaid your Savings Advance of this target, your total repayable amount will be deducted from your principal if you break this target.',
        okText: 'Continue to Break',
        onPress: openBreak,
      })
      return
    }
    if (this.offersAdvance) this.stack?.navigate('TargetSavingChooseBeforBreak', this.offer())
    else openBreak()
    logElementClick({ screen_name: 'TargetDetail_Break_Click' })
  }

  explainDeduction() {
    // Both amounts are formatted when the dialog opens, one from the summary and the other from
    // the target's own record.
    const [taken, rest] = [fmtAmount(this.advanceSummary?.autoRepayAmount), fmtAmount(this.cashPaymentAmount)]
    Modal.alert({
      content: `As your Savings Advance was not repaid before payback, ${taken} was automatically deducted from your saving plan. The remaining ${rest} was paid into your Tillora on ${dayText(this.incomeEndDate)}.`,
      okText: 'Confirm',
    })
  }
}

/** One line of the history of a target, or of all members of a public one. */
export class UIFooterModel extends VXModel {
  id = nn_str(this.data.id)
  /** Of the member's own target alone. */
  operationActivity = ok_str(this.data, 'operationActivity')
  /** Of a public target alone: the picture of who it was. */
  icon = ok_str(this.data, 'icon')
  showContent = ok_str(this.data, 'showContent')
  time = dateFmt(nn_str(this.data.createTime))
}
