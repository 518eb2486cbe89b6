/*
 * Turns a fund order into the model of its result screen and logs a view when the result is read.
 * `useFundResult` takes the transaction type and order id from the route and gives
 * `useTransResult` a callback, which goes through `obtainResultModel` to pick a builder by type.
 * The purchase, redemption and withdrawal builders start from `commonFields` and add their own
 * rows, tips and closing step, while the `T8` builder hands the detail straight on.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { ADMapping } from 'app/components'
import {
  BALANCE_LIMIT_TIP,
  buildOrderResult,
  buildResultModel,
  LOW_BALANCE_TIP,
  PURCHASE_PROCESSING_TIP,
  resultRow,
  useTransResult,
} from 'app/components/savings'
import { amountFmt, formatLocalTime, isIOS, onAutoCheckKey, type Time } from 'app/utils'
import { logFundView } from '../analytics'
import { closeScreens } from '../navigation'

/** Amounts in minor units. */
interface FundOrder {
  /** 1 successful, 2 failed, 3 processing. */
  status?: number
  fundName?: string
  purchaseAmount?: number
  processingFee?: number
  paymentAmount?: number
  failReason?: string
  createTime?: Time
  transType?: string
  units?: number | string
}

type Builder = (
  transType: string,
  orderId: string,
  detail: FundOrder,
  navigation: Navigation,
) => ReturnType<typeof buildResultModel>

const REDEEM_DETAIL = '/api/finance-fund-product/v1/order/redeemDetail'

/**
 * A missing `status` becomes 0, which is none of the three listed states. Builders spread these
 * fields first, so one they set afterwards wins, as `detailTransType` does for purchases.
 */
const commonFields = (orderId: string, { status = 0, paymentAmount, transType }: FundOrder) => ({
  orderId,
  status,
  header_amount: amountFmt(paymentAmount),
  detailTransType: transType,
  banner_solts: [isIOS() ? '2ECC95CD7441451DB39759904D9B4ABC' : ADMapping.fundResultAd.slotId],
})

/**
 * Looks from the top of the stack down for the nearest `FundPurchase`. With the routes Home,
 * FundPurchase, Result the reversed index is 1, so the count passed is 2: the result and the form
 * below it. If the form is not in the stack the index is -1, and a single `pop` is made instead.
 */
function closePurchase(navigation: Navigation) {
  const distance = navigation
    .getState()
    .routes.map(({ name }) => name)
    .reverse()
    .indexOf('FundPurchase')
  if (distance < 0) RNBridge.pop(navigation)
  else closeScreens(navigation, distance + 1)
}

const onBuildPurchaseResultModel: Builder = (transType, orderId, detail, navigation) =>
  buildOrderResult(detail, {
    ...commonFields(orderId, detail),
    request_api: '/api/finance-fund-product/v1/order/purchaseDetail',
    detailTransType: transType,
    content_kvs: [
      resultRow('Fund Name', detail.fundName),
      resultRow('Purchased Amount', amountFmt(detail.purchaseAmount)),
      resultRow('Processing Fee', amountFmt(detail.processingFee)),
    ],
    tips: {
      failed: detail.failReason || LOW_BALANCE_TIP,
      processing: PURCHASE_PROCESSING_TIP,
    },
    onComplete: () => closePurchase(navigation),
  })

/**
 * `units` may arrive as a number or as text, so it is turned into a string, and reads '0' when
 * absent.
 */
const onBuildRedeemResultModel: Builder = (_, orderId, detail, navigation) =>
  buildOrderResult(detail, {
    ...commonFields(orderId, detail),
    request_api: REDEEM_DETAIL,
    units: String(detail.units ?? 0),
    content_kvs: [
      resultRow('Fund Name', detail.fundName),
      resultRow('Creation Time', formatLocalTime(detail.createTime, 'HH:mm, MMM DD, YYYY')),
    ],
    tips: {
      failed: detail.failReason || LOW_BALANCE_TIP,
      processing: 'The redemption amount is expected to be received within 24 hours on working day.',
    },
    onComplete: () => closeScreens(navigation, 2),
  })

const onBuildWithdrawResultModel: Builder = (_, orderId, detail, navigation) =>
  buildOrderResult(detail, {
    ...commonFields(orderId, detail),
    request_api: REDEEM_DETAIL,
    content_kvs: [
      resultRow('Payment Type', 'Fund Balance Withdraw'),
      resultRow('Amount', amountFmt(detail.paymentAmount)),
    ],
    tips: {
      failed: detail.failReason || BALANCE_LIMIT_TIP,
      processing:
        'Your withdrawal request has been sent for processing. You will get an update within 24hours on working day.',
    },
    // This result has replaced its form. The screen below closes too, unless it is the first.
    onComplete: () => closeScreens(navigation, navigation.getState().index > 1 ? 2 : 1),
  })

const onBuildAutoPlanResultModel: Builder = (_type, _order, detail) => buildResultModel(detail)

/**
 * An unlisted type yields undefined here, and `obtainResultModel` relies on that for its fallback.
 * `x6` and `T5` share a builder, which is why that one passes on the type it was called with.
 */
const BUILDERS = new Map([
  ['x6', onBuildPurchaseResultModel],
  ['T5', onBuildPurchaseResultModel],
  ['x7', onBuildRedeemResultModel],
  ['T7', onBuildWithdrawResultModel],
  ['T8', onBuildAutoPlanResultModel],
])

/**
 * Accepts a detail that has not arrived: the builder then works on an empty order, so the fields
 * of `detail` must stay optional.
 */
export const obtainResultModel = (
  transType: string,
  orderId: string,
  detail: FundOrder | undefined,
  navigation: Navigation,
) => BUILDERS.get(transType)?.(transType, orderId, detail ?? {}, navigation) ?? buildResultModel({})

export interface ResultParams {
  transType?: string
  orderId?: string
}

/**
 * A key without a value becomes an empty string, and an empty type ends in the fallback model. The
 * caller's `onRead` runs after the view has been logged.
 */
export function useFundResult(navigation: Navigation, params: ResultParams | undefined, onRead?: () => void) {
  const transType = onAutoCheckKey('transType', params) ?? ''
  const orderId = String(onAutoCheckKey('orderId', params) ?? '')
  const screenName = transType === 'x7' ? 'Mutualfunds_redeem_withdrawOnHold_Result' : 'Mutualfunds_FundPurchase_Result'
  return useTransResult((detail?: FundOrder) => obtainResultModel(transType, orderId, detail, navigation), {
    onRead: ({ status }) => {
      logFundView(screenName, status)
      onRead?.()
    },
  })
}
