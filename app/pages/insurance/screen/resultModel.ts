/*
 * Turns the reply about a warranty's registration into the model that the result page draws.
 * `obtainResultModel` picks the fields by transaction type, from `orderFields` or `auditFields`,
 * and lays them over the defaults of `buildResultModel`. The buttons carry their own navigation,
 * and `leaveTwo` is shared with the result screen so that its button and going back end in the
 * same place.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { buildResultModel, type MFTransResultModel, ResultStatus, resultRow } from 'app/components/savings'
import { SourceType } from 'app/constants'
import { amountFmt } from 'app/utils'
import { HELP_PAGE, INSURANCE_TRANS_TYPE } from '../constants'
import { CASHIER_RESULT, type OrderResult } from '../order/resultModel'

export const AUDIT = 'x90'

export type WarrantyResult = OrderResult & { auditReason?: string }

type Fields = Partial<MFTransResultModel>

const UNCLEAR =
  'Your device details are missing or unclear.Please review the auditor notes and re-upload the device information'
const WAIT = 'Please waiting for 2-10 minutes.'
const PAYERS: Record<number, string> = { 1: 'Balance', 40: 'Tillora' }

/** Goes back beyond the page where the registration started. If there is nothing below it, closes the layer. */
export function leaveTwo(navigation: Navigation) {
  // A screen that has already lost the focus must not pop again, or a second tap would remove two
  // more pages.
  if (!navigation.isFocused()) return
  // With three routes, popping two leaves the first one. With two there would be nothing left to
  // show, so the layer closes.
  if (navigation.getState().routes.length > 2) navigation.pop(2)
  else RNBridge.exit()
}

function orderFields(orderId: string, data: WarrantyResult, navigation: Navigation): Fields {
  // Before the first reply `data` is an empty object, so the status and the payer fall back to 0.
  const { orderStatus: status = 0, paymentAmount, payerAccountType = 0 } = data
  const amount = amountFmt(paymentAmount)
  const byStatus: Record<number, Fields> = {
    [ResultStatus.Successful]: {
      header_image: 'success',
      header_desc: 'Successful',
      content_kvs: [
        resultRow('Amount', amount || '--'),
        resultRow('Payment Method', PAYERS[payerAccountType] ?? SourceType.ALL),
        resultRow('Transaction ID', orderId, true),
      ],
    },
    [ResultStatus.Failed]: { header_image: 'fail', header_desc: UNCLEAR, header_tip: WAIT },
    [ResultStatus.Processing]: {
      header_image: 'pending',
      header_desc: 'The back officer is currently reviewing your phone condition',
      header_tip: WAIT,
    },
  }
  // A status without an entry in the table gets no button and no texts of its own, only the status
  // and the amount.
  const bottom_kvs = byStatus[status] ? [{ text: 'Complete', type: 1, onAction: () => leaveTwo(navigation) }] : []
  return { request_api: CASHIER_RESULT, status, header_amount: amount, bottom_kvs, ...byStatus[status] }
}

/**
 * The status is fixed as failed, as this model explains a rejection. Its first button reopens the
 * device form for the same order, the second goes back a single page.
 */
const auditFields = (orderId: string, navigation: Navigation): Fields => ({
  request_api: '/api/finance-insure-product/v1/screen/insurance/getScreenAudit',
  status: ResultStatus.Failed,
  header_image: 'fail',
  header_desc: UNCLEAR,
  bottom_kvs: [
    { text: 'Modify Device Detail', type: 1, onAction: () => navigation.navigate('ScreenInsuranceInfo', { orderId }) },
    { text: 'Later', type: 2, onAction: () => RNBridge.pop(navigation) },
  ],
})

/** The status of a warranty's registration ("x9"), or why it was rejected ("x90"). */
export function obtainResultModel(
  transType: string,
  orderId: string,
  data: WarrantyResult | undefined,
  navigation: Navigation,
): MFTransResultModel & { auditReason?: string } {
  // Any other transaction type gets a plain model with the order's number, without a request
  // address from here.
  if (transType !== INSURANCE_TRANS_TYPE && transType !== AUDIT) return buildResultModel(undefined, { orderId })
  const fields = transType === AUDIT ? auditFields(orderId, navigation) : orderFields(orderId, data ?? {}, navigation)
  const model = buildResultModel(data, { orderId, request_params: { orderId }, nav_service_key: HELP_PAGE, ...fields })
  // `auditReason` is no part of the common model, so it is added to the finished object.
  return Object.assign(model, { auditReason: data?.auditReason })
}
