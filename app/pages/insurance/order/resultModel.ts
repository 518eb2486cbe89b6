/*
 * Turns the reply about an order into the model that the result page draws. It starts from values
 * common to all statuses and lays the entry for the order's status over them, so a status without
 * an entry keeps just the common part. Another transaction type leaves early with a model built
 * from the order id alone.
 */
import RNBridge, { type Navigation, resetTo } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import {
  buildResultModel,
  type MFTransResultModel,
  openTransactionDetail,
  ResultStatus,
  resultRow,
} from 'app/components/savings'
import { amountFmt } from 'app/utils'
import { HELP_PAGE, INSURANCE_TRANS_TYPE } from '../constants'

export const CASHIER_RESULT = '/api/finance-insure-product/v1/insure/order/cashierResultInfo'

export interface OrderResult {
  orderStatus?: number
  durationNum?: number
  durationType?: number
  insuranceCode?: string
  insuranceName?: string
  paymentAmount?: number
  payerAccountType?: number
  policyNo?: string
}

/** The products that have a page on how to use them. */
const EXPLAINED = ['nem_jkx_010', 'aco_ywx_053', 'axa_jkx_001', 'axa_jkx_002', 'lw_jkx_030']

/**
 * The type sets the unit of the number: type 2 counts quarters, so 2 becomes "6 Months", while
 * type 3 with 1 gives "1 Year". Type 4 ignores the number, and an unknown type shows it without a
 * unit.
 */
function durationText({ durationType = 0, durationNum = 0 }: OrderResult) {
  if (durationType === 4) return 'Half Year'
  if (durationType === 2) return `${durationNum * 3} Months`
  return `${durationNum} ${{ 1: 'Month', 3: 'Year' }[durationType] ?? ''}`
}

/** The result of a purchase or a renewal. */
export function obtainResultModel(
  transType: string | undefined,
  orderId: string,
  data: OrderResult | undefined,
  navigation: Navigation,
): MFTransResultModel {
  if (transType !== INSURANCE_TRANS_TYPE) return buildResultModel(undefined, { orderId })

  const { orderStatus: status = 0, insuranceCode = '', insuranceName, paymentAmount, policyNo } = data ?? {}
  // Without a reply there are no rows at all, instead of rows with blank values.
  const rows = data ? [resultRow('Service', insuranceName), resultRow('Duration', durationText(data))] : []
  const toHome = (text: string) => ({ text, type: 2, onAction: () => resetTo(navigation, 'InsuranceHome') })
  const explain = () => pageToWebView(`/tillora/insurance/how-to-use?insuranceCode=${insuranceCode}`)
  // For other products this is an empty array, so spreading it into the buttons adds nothing.
  const howToUse = EXPLAINED.includes(insuranceCode) ? [{ text: 'How to Use', type: 1, onAction: explain }] : []

  // An entry's field replaces the common one and is not merged with it, which is why the
  // successful entry repeats `rows` before adding the policy number.
  const byStatus: Record<number, Partial<MFTransResultModel>> = {
    [ResultStatus.Successful]: {
      header_image: 'success',
      header_desc: 'Successful',
      content_kvs: [...rows, resultRow('Policy Number', policyNo, true)],
      bottom_kvs: [toHome('Complete'), ...howToUse],
    },
    [ResultStatus.Failed]: {
      header_image: 'fail',
      header_desc: 'Failed',
      header_tip: ' Failed due to risk factor violation.',
      bottom_kvs: [toHome('Complete'), { text: 'Try Again', type: 1, onAction: () => RNBridge.pop(navigation) }],
    },
    [ResultStatus.Processing]: {
      header_image: 'pending',
      header_desc: 'Processing',
      header_tip: 'Your purchase request has been sent for processing.Kindly wait for a status update within 48 hours.',
      bottom_kvs: [toHome('Confirm'), ...howToUse],
    },
  }

  // The status entry is spread last because later keys win; placed earlier, its `content_kvs`
  // would be overwritten by the common rows. A status without an entry spreads undefined, which
  // adds nothing, so the "View Detail" link is left out too.
  return buildResultModel(data, {
    orderId,
    status,
    request_api: CASHIER_RESULT,
    request_params: { orderId },
    nav_service_key: HELP_PAGE,
    header_amount: amountFmt(paymentAmount),
    content_kvs: rows,
    ...(byStatus[status] && {
      content_view: { text: 'View Detail', onAction: () => openTransactionDetail(transType, orderId) },
      ...byStatus[status],
    }),
  })
}
