/*
 * Turns an order record into the model of the result page. The kind fixes the payout code, the
 * endpoint and the tip on repaying; the transaction code then decides between a payout and a
 * repayment. Both builders start from the same shared fields and add their own header amount,
 * endpoint and action on completion.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { BALANCE_LIMIT_TIP, buildOrderResult, buildResultModel, resultRow } from 'app/components/savings'
import { amountFmt } from 'app/utils'
import { FIXED_REPAYMENT_API } from '../fixedService'
import { ADVANCE_APPLY_CONFIG, ADVANCE_DETAIL_PAGE, ADVANCE_REPAY_CONFIG } from '../kinds'
import type { AdvanceKind, OrderRecord } from '../types'

/** The functions that build the result page for one kind of advance. */
export function resultModelsOf(kind: AdvanceKind) {
  const { checkout, resultApi, repayTip } = ADVANCE_APPLY_CONFIG[kind]

  // A missing payStatus becomes 0, which counts as still running. An empty failReason is replaced
  // by the general tip too, as || is used there.
  const sharedFields = (orderId: string, data: OrderRecord) => ({
    orderId,
    status: data.payStatus ?? 0,
    content_kvs: [resultRow('Amount', amountFmt(data.amount)), resultRow('Payment Type', 'Savings Advance')],
    tips: { successful: repayTip, failed: data.failReason || BALANCE_LIMIT_TIP },
    completionTime: data.completionTime,
  })

  /** A payout without an advance has no detail page. */
  const jumpHome = (navigation: Navigation, advanceNo: string | undefined) =>
    advanceNo ? navigation.replace(ADVANCE_DETAIL_PAGE[kind], { advanceNo }) : RNBridge.pop(navigation)

  const onBuildApplyAdvanceResultModel = (orderId: string, data: OrderRecord, navigation: Navigation) =>
    buildOrderResult(data, {
      ...sharedFields(orderId, data),
      request_api: resultApi,
      header_amount: amountFmt(data.amount),
      detailTransType: checkout.transType,
      // The result page is replaced by the new advance, so going back from there does not lead to
      // the result again.
      onComplete: () => jumpHome(navigation, data.advanceNo),
    })

  /** Both kinds use the code and the endpoint of fixed savings. */
  const onBuildRepayAdvanceResultModel = (orderId: string, data: OrderRecord, navigation: Navigation) =>
    buildOrderResult(data, {
      ...sharedFields(orderId, data),
      request_api: FIXED_REPAYMENT_API,
      header_amount: amountFmt(data.paymentAmount),
      detailTransType: data.transType,
      onComplete: () => RNBridge.pop(navigation),
    })

  // For the TARGET kind, 'cp' builds a payout and 'cn' a repayment, while 'cm' and 'cq' give the
  // model built from an empty object. An order that has not been read yet is treated as an empty
  // record, so the builders need no check for it.
  function obtainResultModel(
    transType: string,
    orderId: string,
    data: OrderRecord | undefined,
    navigation: Navigation,
  ) {
    if (transType === checkout.transType) return onBuildApplyAdvanceResultModel(orderId, data ?? {}, navigation)
    if (transType !== ADVANCE_REPAY_CONFIG.FIXED.transType) return buildResultModel({})
    return onBuildRepayAdvanceResultModel(orderId, data ?? {}, navigation)
  }

  return { obtainResultModel, onBuildApplyAdvanceResultModel, onBuildRepayAdvanceResultModel, jumpHome }
}
