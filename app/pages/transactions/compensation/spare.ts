/*
 * Posts the caller's object as it is and returns the pending reply.
 */
import { post } from '../service'

export const getRefund2Detail = (body: object) => post('/api/cfront/bill/traHisRefundDetailNew', body)
