import { formatLocalTime, type Time, VXModel } from 'app/utils'
import { openTransactionDetail } from '../steps'

export enum ResultStatus {
  Successful = 1,
  Failed = 2,
  Processing = 3,
}

export interface ResultRow {
  left: { text: string }
  /** Either flag gives the value a copy icon. */
  right: { text: string; copyable?: boolean; isCanCopy?: boolean }
}

export interface ResultButton {
  text: string
  /** 1 is the filled button, any other the light one. */
  type: number
  onAction: () => void
}

/** Everything that a result page shows. A product's builder creates it twice: without the order's record, and with it. */
export class MFTransResultModel extends VXModel {
  /** If empty, nothing is loaded. */
  orderId = ''
  /** A `ResultStatus`; any other value shows none. */
  status = 0
  nav_remove_page: string[] = []
  /** The entry of the host's chat, or the path of a web page when it begins with "/". Empty hides the button. */
  nav_service_key = 'default'
  /** The endpoint that returns the order's record. If empty, nothing is loaded. */
  request_api = ''
  request_params: object = {}
  header_image: 'success' | 'fail' | 'pending' | '' = ''
  header_desc = ''
  header_amount = ''
  header_tip = ''
  units = ''
  isFastMode = false
  content_kvs: ResultRow[] = []
  /** The link under the rows; it shows when it has a text. */
  content_view = { text: '', onAction: () => {} }
  /** Advertising slots. */
  banner_solts: string[] = []
  bottom_kvs: ResultButton[] = []
}

type ResultFields = Partial<Omit<MFTransResultModel, keyof VXModel>>

export const resultRow = (label: string, value: string | undefined, copyable = false): ResultRow => ({
  left: { text: label },
  right: { text: value ?? '', ...(copyable && { copyable }) },
})

/** A model with just these fields; it is valid when `data` holds something. */
export const buildResultModel = (data: unknown, fields: ResultFields = {}): MFTransResultModel =>
  Object.assign(MFTransResultModel.init(data), fields)

const HEADERS: Record<number, ResultFields> = {
  [ResultStatus.Successful]: { header_image: 'success', header_desc: 'Successful' },
  [ResultStatus.Failed]: { header_image: 'fail', header_desc: 'Transaction Failed' },
  [ResultStatus.Processing]: { header_image: 'pending', header_desc: 'Processing' },
}

export const PURCHASE_PROCESSING_TIP =
  'Your purchase request has been sent for processing. You will receive a status update within 24 hours on working day.'
/** Shown for a failed payout without a reason from the server. */
export const BALANCE_LIMIT_TIP = 'You have exceeded your Kovalo Balance Maximum Limit. Kindly upgrade to withdraw funds'
/** The same for a purchase. */
export const LOW_BALANCE_TIP = 'Transaction failed, please make sure the payment account balance is sufficient.'

interface OrderResult extends ResultFields {
  orderId: string
  request_api: string
  status: number
  tips?: { successful?: string; failed?: string; processing?: string }
  /** Makes the last row of a successful order. */
  completionTime?: Time
  /** With which "View Detail >" opens the order's web page. */
  detailTransType?: string
  onComplete?: () => void
}

/**
 * The result page of most orders: picture, title and tip by status, "View Detail >" and "Complete". An unknown status
 * gets none of these. `result` may override any field of the model.
 */
export function buildOrderResult(data: unknown, result: OrderResult) {
  const { tips = {}, completionTime, detailTransType, onComplete = () => {}, content_kvs = [], ...fields } = result
  const { orderId, status } = fields
  const completed = status === ResultStatus.Successful && formatLocalTime(completionTime, 'HH:mm, MMM DD, YYYY')
  return buildResultModel(data, {
    request_params: { orderId },
    content_kvs: completed ? [...content_kvs, resultRow('Completion Time', completed)] : content_kvs,
    ...(HEADERS[status] && {
      ...HEADERS[status],
      header_tip: [tips.successful, tips.failed, tips.processing][status - 1] ?? '',
      content_view: { text: 'View Detail >', onAction: () => openTransactionDetail(detailTransType, orderId) },
      bottom_kvs: [{ text: 'Complete', type: 1, onAction: onComplete }],
    }),
    ...fields,
  })
}
