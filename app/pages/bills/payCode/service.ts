import { billRequest } from '../request'

// UNCONFIRMED(back-end): the body and the reply fields of this file. Amounts are in minor units.

interface PayCodeReceiver {
  receiverName?: string
  receiverLogo?: string
  address?: string
}

interface PayCodeOrder {
  orderNo?: string
  orderAmount?: number
  transType?: string
  calculationExtInfo?: string
}

export const queryPayCodeInfo = ({ payCode }: { payCode: string }) =>
  billRequest<PayCodeReceiver>({
    url: `/api/scene-offline-product/payCode/queryReceiveDetail?payCode=${encodeURIComponent(payCode)}`,
  })

export const createPayCodeOrder = (data: { payCode: string; amount: number; isBlackBox: boolean }) =>
  billRequest<PayCodeOrder>({ url: '/api/scene-offline-product/payCode/createPayCodeOrder', method: 'post', data })
