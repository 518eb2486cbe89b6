/*
 * Shows how a withdrawal ended, or that it is still being checked. The order's status is followed
 * by useOrderStatus and mapped to one of three results, from which a model of texts, rows and
 * buttons is built for the shared result page. The order itself supplies the details.
 */
import type { Navigation } from 'app/bridge'
import { ADMapping } from 'app/components'
import { buildOrderResult, ResultStatus, resultRow, TransResultPage, useTransResult } from 'app/components/savings'
import { TRANS_TYPE } from 'app/constants'
import { amountFmt } from 'app/utils'
import { TransactionStatusType } from './constants'
import { useOrderStatus } from './orders'
import { type Order, WITHDRAW_ORDER_PATH } from './service'

/**
 * A refund counts as a failure here. Any status not listed is shown as still processing, so a new
 * final status must be added to this table.
 */
const RESULTS: Record<number, ResultStatus> = {
  [TransactionStatusType.SUCCESS]: ResultStatus.Successful,
  [TransactionStatusType.FAILED]: ResultStatus.Failed,
  [TransactionStatusType.REFUNDED]: ResultStatus.Failed,
}

/**
 * The order may be absent, in which case the model is built from an empty one and its details stay
 * undefined.
 */
function obtainResultModel(orderNo: string, navigation: Navigation, status: ResultStatus, order: Order = {}) {
  // A failed withdrawal without a reason gets the fallback tip and offers a retry. Retry and
  // history replace this page, so going back does not return to an outdated result.
  return buildOrderResult(order, {
    orderId: orderNo,
    request_api: WITHDRAW_ORDER_PATH,
    request_params: { orderNo },
    nav_service_key: 'spendSave',
    status,
    header_amount: amountFmt(order.amount),
    tips: {
      successful: order.rewardTips,
      failed: order.failReason || 'Your money is still in your Spend & Save account.',
      processing: 'We are checking your withdrawal. You can follow it in your transaction history.',
    },
    content_kvs: [
      resultRow('Payment Type', 'Spend & Save Withdrawal'),
      resultRow('Withdraw to', order.payeeAccountName),
    ],
    completionTime: order.completeTime,
    content_view: {
      text: 'View Detail >',
      // Opens on top instead of replacing, so going back from the detail returns to the result.
      onAction: () => navigation.navigate('SpendSaveDetail', { orderNo, transType: TRANS_TYPE.SPEND_SAVE_WITHDRAW }),
    },
    banner_solts: [ADMapping.spendSaveWithdrawResultBannner1.slotId, ADMapping.spendSaveWithdrawResultBannner2.slotId],
    bottom_kvs: [
      status === ResultStatus.Failed
        ? { text: 'Try Again', type: 2, onAction: () => navigation.replace('SpendSaveWithdraw') }
        : { text: 'View History', type: 2, onAction: () => navigation.replace('SpendSaveHistoryPage') },
      { text: 'Complete', type: 1, onAction: () => navigation.popTo('SpendSaveHome') },
    ],
  })
}

/** How a withdrawal ended. */
export default function SpendSaveResult({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { orderNo?: string } }
}) {
  const orderNo = params?.orderNo ?? ''
  // No status yet looks up key 0. A lookup that finds nothing falls through to Processing, so
  // success or failure is claimed only for a listed status.
  const status = RESULTS[useOrderStatus(orderNo) ?? 0] ?? ResultStatus.Processing
  const result = useTransResult((order?: Order) => obtainResultModel(orderNo, navigation, status, order))
  return <TransResultPage navigation={navigation} result={result} />
}
