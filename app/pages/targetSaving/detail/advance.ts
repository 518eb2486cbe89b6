/*
 * Decides where a member goes when they ask for an advance on a target or want to break it, and
 * explains an advance that was deducted at payback. Both openAdvance and breakTarget test for an
 * unpaid advance before they consider a new offer, and both build the offer's route data with the
 * same helper. The results are navigation and alerts; nothing is returned or kept.
 */
import type { Navigation } from 'app/bridge'
import { formatLocalTime, getAmountWithCurrency } from 'app/utils'
import { Modal } from 'design-kit'
import { logElementClick } from '../events'
import type { TargetDetail } from '../types'
import { hasUnpaidAdvance, offersAdvance } from './target'

/**
 * The target's own fields are spread last, so they win over fields of the same name in preAdvance,
 * even when undefined. A missing preAdvance adds nothing, and a missing saved total becomes 0.
 */
function offerOf({ preAdvance, ...target }: TargetDetail) {
  const { tsId, targetName, targetAmount, autoSaveAmount, actualSaveTotalAmount = 0, incomeEndDate } = target
  const own = { tsId, targetName, targetAmount, autoSaveAmount, actualSaveTotalAmount, incomeEndDate }
  return { tsId, data: { ...preAdvance, ...own } }
}

/** Opens the advance on a target, or the form for one. Without its number, an advance is among all unpaid ones. */
export function openAdvance(target: TargetDetail, navigation: Navigation) {
  const advanceNo = target.advanceSummary?.advanceNo
  if (!hasUnpaidAdvance(target)) navigation.navigate('TargetSavingApplyAdvance', offerOf(target))
  else if (advanceNo) navigation.navigate('TargetSavingAdvanceDetail', { advanceNo })
  else navigation.navigate('SavingsAdvanceHome', { tabIndex: 1 })
}

/** Before a target is broken: warns of an unpaid advance, or offers one instead. */
export function breakTarget(target: TargetDetail, navigation: Navigation) {
  // The Break control can still be pressed while it looks disabled, so this check is what stops
  // it.
  if (!target.isShowBreak) return
  const openBreak = () => navigation.navigate('TargetSavingTargetBreak', { tsId: target.tsId })
  // With an unpaid advance, the break page opens only from the alert's button.
  if (hasUnpaidAdvance(target)) {
    Modal.alert({
      title: 'You have active Savings Advance',
      content:
        'As you have not repaid your Savings Advance of this target, your total repayable amount will be deducted from your principal if you break this target.',
      okText: 'Continue to Break',
      onPress: openBreak,
    })
    return
  }
  if (offersAdvance(target)) navigation.navigate('TargetSavingChooseBeforBreak', offerOf(target))
  else openBreak()
  logElementClick({ screen_name: 'TargetDetail_Break_Click' })
}

export function explainDeduction({ advanceSummary, cashPaymentAmount, incomeEndDate }: TargetDetail) {
  const [taken, rest] = [
    getAmountWithCurrency(advanceSummary?.autoRepayAmount),
    getAmountWithCurrency(cashPaymentAmount),
  ]
  // A date that formats to nothing shows as '--'.
  const day = formatLocalTime(incomeEndDate, 'MMM DD, YYYY') || '--'
  Modal.alert({
    content: `As your Savings Advance was not repaid before payback, ${taken} was automatically deducted from your saving plan. The remaining ${rest} was paid into your Tillora on ${day}.`,
    okText: 'Confirm',
  })
}
