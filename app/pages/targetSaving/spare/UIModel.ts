/*
 * Turns the raw record of a target into one flat object that a page can draw from. The first
 * fields read the record; later ones, such as buttons, tips and facts, come from helpers that
 * receive the half-built object, so the order of declaration matters. Once the fields exist,
 * `overrideInitCalculationProps` fills in the interest, the progress and the schedule line. A
 * control either starts its own flow or passes its action on through `handle`. The public variant
 * adds fields and replaces the schedule line after a payout.
 */
import type { Navigation } from 'app/bridge'
import { is_obj, nn_str, obtainDayInMonth, ok_any, ok_arr, ok_num, ok_str, VXModel } from 'app/utils'
import { fmtAmount } from 'app/utils/spare'
import { IconFont, px } from 'design-kit'
import { createElement } from 'react'
import { TargetType } from '../constants'
import { breakTarget, explainDeduction, openAdvance } from '../detail/advance'
import {
  controlsOf,
  disbursingTip,
  factsOf,
  isPaidOut,
  mainButtonOf,
  paidOutLine,
  payoutTip,
  SCHEDULE_LINES,
  type TargetAction,
} from '../detail/target'
import { getProgress, interestOf } from '../model'
import type { KeepSavingOffer, TargetDetail } from '../types'

/** A target as one object with its texts and buttons. All fields are set, except the records of its advances. */
export class UIModel extends VXModel {
  tsId = ok_str(this.data, 'tsId')
  status = ok_num(this.data, 'status')
  targetType = ok_num(this.data, 'targetType')
  targetName = ok_str(this.data, 'targetName')
  targetCategory = ok_str(this.data, 'targetCategory')
  targetPic = ok_str(this.data, 'targetPic')
  targetAmount = ok_num(this.data, 'targetAmount')
  autoSaveAmount = ok_num(this.data, 'autoSaveAmount')
  actualSaveTotalAmount = ok_num(this.data, 'actualSaveTotalAmount')
  productRate = ok_str(this.data, 'productRate')
  isShowBreak = this.flag('isShowBreak')
  isShowCancel = this.flag('isShowCancel')
  isShowSetting = this.flag('isShowSetting')
  isShowStrictMode = this.flag('isShowStrictMode')
  interestSwitchStatus = ok_num(this.data, 'interestSwitchStatus')
  /**
   * The switch counts the other way round: 0 or a missing value shows interest, 1 hides it.
   */
  isShowInterest = !this.interestSwitchStatus
  insufficientBalance = this.flag('insufficientBalance')
  penaltyInterest = ok_num(this.data, 'penaltyInterest')
  remainIncomeDays = ok_num(this.data, 'remainIncomeDays')
  actualTotalIncome = ok_num(this.data, 'actualTotalIncome')
  expectedTotalIncome = ok_num(this.data, 'expectedTotalIncome')
  savingFrequencyType = ok_num(this.data, 'savingFrequencyType')
  savingFrequencyDate = ok_num(this.data, 'savingFrequencyDate')
  incomeBeginDate = ok_num(this.data, 'incomeBeginDate')
  incomeEndDate = ok_num(this.data, 'incomeEndDate')
  breakDate = ok_num(this.data, 'breakDate')
  /**
   * 0 is a real schedule, so a missing one becomes -1, for which `isCommonProcess` finds no line.
   */
  targetSchedule = ok_num(this.data, 'targetSchedule', -1)
  hasAdvance = this.flag('hasAdvance')
  advanceSummary = ok_any<TargetDetail['advanceSummary']>(this.data, 'advanceSummary')
  preAdvance = ok_any<TargetDetail['preAdvance']>(this.data, 'preAdvance')
  cashPaymentAmount = ok_num(this.data, 'cashPaymentAmount')
  payoutOptionType = nn_str(this.data.payoutOptionType)
  popPayOut = is_obj(this.data.popPayOut) ? (this.data.popPayOut as KeepSavingOffer) : undefined

  income_desc = { title: '', value: '' }
  save_progress = 0
  proccess_desc: { str: string; color: string }[] | undefined = undefined
  /**
   * From here on, helpers receive `this` while it is still being built. A field that they read has
   * to be declared above, or they would see undefined.
   */
  btn_info = this.controlOf(mainButtonOf(this))
  payout_tip_info = payoutTip(this)
  redemption_paid_tip = disbursingTip(this)
  handle_btns = controlsOf(this).map(({ icon, isOff, ...control }) => ({
    ...this.controlOf(control),
    icon,
    status: isOff ? 1 : 0,
  }))
  /**
   * An entry without an icon gets no child. Its icon reacts to a press only for 'deduction';
   * 'payoutPreference' is passed on as the type instead, and other actions are dropped.
   */
  content_items = factsOf(this).map(({ title, subtitle, icon, action }) => ({
    title,
    subtitle,
    child:
      icon &&
      createElement(IconFont, {
        name: icon,
        size: px(12),
        onPress: action === 'deduction' ? () => explainDeduction(this) : undefined,
      }),
    type: action === 'payoutPreference' ? action : undefined,
  }))

  /**
   * Goes through Number because flags may come as text: '1' is true and '0' false, although '0' is
   * truthy by itself. A missing flag becomes NaN and so false.
   */
  protected flag(key: string) {
    return !!Number(this.data[key])
  }

  /**
   * The navigation is read when the control is built, which happens during field initialization,
   * so the base constructor must have set it by then. Breaking and advances need it; other actions
   * go to the page by name.
   */
  private controlOf({ title, action }: { title: string; action: TargetAction }) {
    const navigation = this.navigation as Navigation
    const onAction = () => {
      if (action === 'break') breakTarget(this, navigation)
      else if (action === 'advance') openAdvance(this, navigation)
      else this.handle(action)
    }
    return { title, onAction }
  }

  /**
   * Has to run after construction, because the initializers of `income_desc`, `save_progress` and
   * `proccess_desc` would overwrite its results. The call of `isCommonProcess` reaches the
   * override of a subclass.
   */
  override overrideInitCalculationProps() {
    const { title, amount } = interestOf(this.status, this)
    this.income_desc = { title, value: fmtAmount(amount) }
    this.save_progress = getProgress(this)
    this.isCommonProcess()
  }

  isCommonProcess() {
    const line = SCHEDULE_LINES[this.targetSchedule]
    this.proccess_desc = line && [line]
  }

  /** "22nd"; empty unless it is a day of a month. */
  obtainDayInMonth(day: number) {
    // Calls the imported function of the same name, not itself. The method doesn't use `this`, so
    // it can be handed to `map` unbound. 22 gives "22nd"; 0 and 32 give an empty text.
    return day >= 1 && day <= 31 ? obtainDayInMonth(day) : ''
  }
}

/** A public target. With a `tsId` as its members see it, otherwise as other people do. */
export class PublicUIModel extends UIModel {
  /**
   * A falsy type, such as 0, becomes Public. Subclass fields are set after those of `UIModel`, so
   * the buttons and facts built there read the type as the record gave it.
   */
  override targetType = ok_num(this.data, 'targetType') || TargetType.Public
  targetDesc = ok_str(this.data, 'targetDesc')
  joinCount = ok_num(this.data, 'joinCount')
  saveTotalAmount = ok_num(this.data, 'saveTotalAmount')
  isCreator = this.flag('isCreator')
  isShowInvite = this.flag('isShowInvite')
  isShowJoin = this.flag('isShowJoin')
  targetActUrl = ok_str(this.data, 'oneLinkUrl')
  iconList = ok_arr<string>(this.data, 'iconList')
  /** Set by the page. */
  publicTsId: string | 0 = 0
  isJoined = false

  /**
   * The schedule line is set first and stays unless the target is paid out; then the line with the
   * payout date takes its place, even if the record still has a schedule.
   */
  override isCommonProcess() {
    super.isCommonProcess()
    if (isPaidOut(this.status)) this.proccess_desc = [paidOutLine(this.breakDate)]
  }
}
