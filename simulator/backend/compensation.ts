/*
 * Simulates the refund of one fixed transfer. The refund page first offers an application;
 * createOrder stores the time in compensation.appliedAt, and from then on the same page returns a
 * refund order made at that time. The detail page does not depend on that state and answers for
 * whatever refund number it is asked about.
 */
import { staticFile } from 'app/constants'
import type { CompensationRefundDetail } from 'app/pages/transactions/compensation/service'
import { HOUR } from 'app/utils'
import type { Pages } from '.'
import { get, ok, post, remember } from './reply'

/** A transfer that reached the wrong person, and its refund once the member has applied for it. */
export const compensation = remember(() => ({ isSafeguarded: false, appliedAt: undefined as number | undefined }))

const TRANSFER = 'TR240618093412775'

/**
 * createTime is fixed when the module loads, while the times in the refund detail are worked out
 * on each request.
 */
const transferOrderDTO = {
  orderNo: TRANSFER,
  payeeName: 'Oluwaseun Adebanjo',
  payAmount: 4_500_000,
  orderStatusDesc: 'Processing',
  orderStatusFontColor: '#FF9900',
  createTime: Date.now() - 26 * HOUR,
  transType: '02',
  singleId: 'SG775310',
  queryId: 'QR093412',
}

/**
 * The refund is spread last, so it can turn isApplyRefund back to true. isSafeguarded is read on
 * each call and follows the current state.
 */
const describe = (refund: Partial<CompensationRefundDetail>): CompensationRefundDetail => ({
  transferOrderDTO,
  isApplyRefund: false,
  guaranteeSuccess: compensation.isSafeguarded,
  compensationIcon: staticFile('light/transfer-safeguard-label.png'),
  darkCompensationIcon: staticFile('dark/transfer-safeguard-label.png'),
  ...refund,
})

/**
 * Refunds the full amount of the transfer. The three deductions in the detail add up to 2,500,050
 * of those 4,500,000, and all are later than the refund 22 hours ago.
 */
const refundOrder = (orderNo: string, createTime: number) => ({
  orderNo,
  payAmount: transferOrderDTO.payAmount,
  orderStatusDesc: 'Successful',
  orderStatusFontColor: '#1BC286',
  createTime,
})

const PATH = '/api/transfer-product/transfer/compensation'

export const handlers = [
  get(`${PATH}/compensationRefundPage`, () =>
    ok(
      describe(
        compensation.appliedAt
          ? { compensationOrderDTO: refundOrder('CP240619113008214', compensation.appliedAt) }
          : { isApplyRefund: true },
      ),
    ),
  ),
  get(`${PATH}/compensationRefundDetail`, ({ query }) =>
    ok(
      describe({
        compensationOrderDTO: refundOrder(query.compensationOrderNo ?? '', Date.now() - 22 * HOUR),
        autoDeductList: [
          { deductAmount: 1_250_000, createTime: Date.now() - 3 * HOUR },
          { deductAmount: 800_050, createTime: Date.now() - 9 * HOUR },
          { deductAmount: 450_000, createTime: Date.now() - 18 * HOUR },
        ],
      }),
    ),
  ),
  post('/api/order-support/compensate/createOrder', () => {
    // Any time is truthy, which is what switches the refund page over. Applying again just moves
    // the time forward.
    compensation.appliedAt = Date.now()
    return ok()
  }),
]

export const pages: Pages = { TransferSafeguardRefundPage: { orderNo: TRANSFER } }
