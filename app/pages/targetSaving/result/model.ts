/*
 * Turns an order record into the model of the result page. The kind of order picks one set of
 * constants, DEPOSIT or PAYOUT, and the status picks the header. buildResultModel then gets both,
 * together with the rows, the link to the details and the button that leads back to the target
 * savings home.
 */
import { type Navigation, resetTo } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { buildResultModel, ResultStatus, resultRow } from 'app/components/savings'
import { dateFmt, getAmountWithCurrency, isIOS } from 'app/utils'

/**
 * Any field may be missing; obtainStatusInfo has a substitute for each.
 */
export interface OrderRecord {
  orderStatus?: number
  /** In minor units. */
  paymentAmount?: number
  completionTime?: number
}

/**
 * Must have the same fields as PAYOUT, because obtainStatusInfo destructures whichever applies.
 * The order id is appended to webPage, which is why that ends in "id=".
 */
const DEPOSIT = {
  api: '/api/finance-saving-product/v1/targetSaving/depositOrderDetail',
  paymentType: 'Target Savings Manual Deposit',
  webPage: '/tillora/target-detail-deposit.html?id=',
  iosSlots: ['B6593315C2AF49E2922209A2DAFD6157', '5296A3A8348E48569CE77C985D804900'],
  androidSlots: ['6F2721BD5BB4420EA5D6C3C2DBFFF00A', '22F31B5297774419A239CC90D5C47EB1'],
}

const PAYOUT = {
  api: '/api/finance-saving-product/v1/targetSaving/withdrawOrderDetail',
  paymentType: 'Target Savings Break Payout',
  webPage: '/tillora/target-detail-withdraw.html?id=',
  iosSlots: ['ECE78DE828DC47BAB655DA86EF59DFA4', 'F7BB1CE4E7774FDA8CF40D44EA5CD47E'],
  androidSlots: ['489295AA525043CE85F721BBCADDB8EF', 'F7D1D9A49F9E4230A67E06552072578C'],
}

/**
 * Needs an entry for each of the three statuses that obtainStatusInfo can produce. Success has no
 * tip.
 */
const HEADERS = {
  [ResultStatus.Successful]: { header_image: 'success', header_desc: 'Successful' },
  [ResultStatus.Failed]: {
    header_image: 'fail',
    header_desc: 'Transaction Failed',
    header_tip:
      'Transaction failed due to a system issue. Please try again later or contact customer service for assistance.',
  },
  [ResultStatus.Processing]: {
    header_image: 'pending',
    header_desc: 'Processing',
    header_tip: '92% of transactions completed in 10 seconds',
  },
} as const

/** The result of a top-up or a break. An unknown status counts as processing. */
export function obtainStatusInfo(data: OrderRecord = {}, navigation: Navigation, isDeposit: boolean, orderId: string) {
  const { api, paymentType, webPage, iosSlots, androidSlots } = isDeposit ? DEPOSIT : PAYOUT
  // Two statuses are final. Anything else, a missing status included, becomes Processing on the
  // next line.
  const isSettled = data.orderStatus === ResultStatus.Successful || data.orderStatus === ResultStatus.Failed
  const status = isSettled ? (data.orderStatus as ResultStatus) : ResultStatus.Processing
  // Compared with undefined so that an amount of 0 is shown as money and not as "--".
  const amount = data.paymentAmount === undefined ? '--' : getAmountWithCurrency(data.paymentAmount)
  // Only the label differs; the button does the same for all statuses.
  const text = status === ResultStatus.Successful ? 'Complete' : 'Confirm'
  // The order id comes from the caller and not from the record, so the request and the detail link
  // work even when the record is empty.
  return buildResultModel(data, {
    orderId,
    request_api: api,
    request_params: { orderId },
    status,
    ...HEADERS[status],
    header_amount: amount,
    content_kvs: [
      resultRow('Amount', amount),
      resultRow('Payment Type', paymentType),
      resultRow('Completion Time', dateFmt(data.completionTime) || '--'),
    ],
    content_view: { text: 'View Detail >', onAction: () => pageToWebView(webPage + orderId) },
    banner_solts: isIOS() ? iosSlots : androidSlots,
    bottom_kvs: [{ text, type: 1, onAction: () => resetTo(navigation, 'TargetSaving') }],
  })
}
