import { pageRequest } from 'app/request'

// UNCONFIRMED(back-end): the paths of this file, and the name under which the amount is sent.

/** The amount is in minor units. The caller tells of a refusal. */
export const createDepositOrder = (amount: number) =>
  pageRequest<{ orderId?: string }>({
    url: '/api/finance-saving-product/v1/lockora/createDepositOrder',
    method: 'post',
    data: { principal: amount, isBlackBox: true },
    hideErrorToast: true,
  })
