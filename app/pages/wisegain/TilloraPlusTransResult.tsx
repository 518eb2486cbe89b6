/*
 * Shows the outcome of one Wisegain order, either a deposit or a withdrawal. The route's type
 * selects a builder, which turns the order's data into the model for the shared result page. Both
 * builders start from the same common fields and add their own request path, tips and detail type.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { ADMapping } from 'app/components'
import {
  BALANCE_LIMIT_TIP,
  buildOrderResult,
  buildResultModel,
  LOW_BALANCE_TIP,
  PURCHASE_PROCESSING_TIP,
  ResultStatus,
  resultRow,
  TransResultPage,
  useTransResult,
} from 'app/components/savings'
import { amountFmt, isIOS } from 'app/utils'
import { PURCHASE, REDEMPTION } from './constants'
import type { WisegainOrder } from './service'
import { jumpHome } from './steps'

/**
 * Also has to work with an empty order, so a missing status becomes 0.
 */
const commonFields = (orderId: string, data: WisegainOrder, navigation: Navigation, paymentType: string) => ({
  orderId,
  status: data.status ?? 0,
  header_amount: amountFmt(data.paymentAmount),
  content_kvs: [resultRow('Payment Type', paymentType), resultRow('Amount', amountFmt(data.paymentAmount))],
  completionTime: data.completionTime,
  onComplete: () => jumpHome(navigation),
})

/**
 * The server's reason for a failure comes first. `||` also replaces an empty reason with the
 * standard tip.
 */
const onBuildPurchaseResultModel = (orderId: string, data: WisegainOrder, navigation: Navigation) =>
  buildOrderResult(data, {
    ...commonFields(orderId, data, navigation, 'Wisegain Save'),
    request_api: '/api/finance-fund-product/v1/smartSavingOrder/purchaseDetail',
    tips: {
      failed: data.failReason || LOW_BALANCE_TIP,
      processing: PURCHASE_PROCESSING_TIP,
    },
    detailTransType: PURCHASE,
  })

function onBuildWithdrawResultModel(orderId: string, data: WisegainOrder, navigation: Navigation) {
  // The payment type says "Instant" only while a fast order is processing. The same order with any
  // other status reads "Wisegain Withdraw".
  const isUnderWay = data.isFastMode && data.status === ResultStatus.Processing
  return buildOrderResult(data, {
    ...commonFields(orderId, data, navigation, isUnderWay ? 'Wisegain Instant Withdraw' : 'Wisegain Withdraw'),
    request_api: '/api/finance-fund-product/v1/smartSavingOrder/redeemDetail',
    isFastMode: !!data.isFastMode,
    tips: { failed: data.failReason || BALANCE_LIMIT_TIP },
    detailTransType: data.transType,
    banner_solts: [isIOS() ? '2ECC95CD7441451DB39759904D9B4ABC' : ADMapping.fundResultAd.slotId],
  })
}

/**
 * A type that is neither of the two, such as the empty default, gets a model without order data.
 */
function obtainResultModel(transType: string, orderId: string, data: WisegainOrder, navigation: Navigation) {
  if (transType === PURCHASE) return onBuildPurchaseResultModel(orderId, data, navigation)
  return transType === REDEMPTION ? onBuildWithdrawResultModel(orderId, data, navigation) : buildResultModel({})
}

interface Props {
  navigation: Navigation
  route: { params?: { transType?: string; orderId?: string } }
}

export default function TilloraPlusTransResult({ navigation, route }: Props) {
  // The route may come without parameters. Empty texts keep the builders free of undefined.
  const { transType = '', orderId = '' } = route.params ?? {}
  // The default `{}` lets the model be built when there is no order to pass.
  const result = useTransResult((data: WisegainOrder = {}) => obtainResultModel(transType, orderId, data, navigation))
  useScreenView('Wisegain_TransactionResult', 'evetType')
  return <TransResultPage navigation={navigation} result={result} />
}
