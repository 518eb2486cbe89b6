import RNBridge, { type Navigation } from 'app/bridge'
import { sendNotifyByKey } from 'app/bridge/commands'
import { tellRefusal } from 'app/components/savings'
import { TRY_LATER } from 'app/pages/targetSaving/constants'
import { isIOS } from 'app/utils'
import { FIXED_PLAN_TRANS_TYPE } from './constants'
import { getRepayConfig } from './kinds'
import type { AdvanceKey, AdvanceKind } from './types'

/** For an order or its result: a failure always shows a toast, even without a message. */
export const tellAdvanceFailure = (error: unknown) => tellRefusal(error, TRY_LATER)

export const refreshFixedSavingsPlans = () =>
  void RNBridge.nativeBridge(sendNotifyByKey('refreshFixedSavingsPlans')).catch(() => {})

export const jumpDetail = (navigation: Navigation, advance: AdvanceKey) =>
  navigation.push(getRepayConfig(advance).detailPage, { advanceNo: advance.advanceNo ?? '' })

/** Opens the plan of an advance. Fixed plans are pages of the host. */
export function jumpProduct(navigation: Navigation, kind: AdvanceKind, id: string | undefined) {
  if (!id) return
  if (kind === 'TARGET') return navigation.push('TargetSavingTargetDetail', { tsId: id })
  const page = isIOS() ? 'kovalo://saving/plan_detail?orderId=' : 'arouter://manage_money/plan_detail_activity?orderNo='
  RNBridge.navigateToPage(`${page}${id}&transType=${FIXED_PLAN_TRANS_TYPE}`)
}
