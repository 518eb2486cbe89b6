import { savingsRequest } from 'app/components/savings/service'

const get = <T>(url: string) => savingsRequest<T>({ url, method: 'get' })

interface CouponDeposit {
  operateName?: string
  principal?: number
  /** The address of its icon. */
  headPortrait?: string
  transactionId?: string
  createDate?: string | number
}

export const cashCouponDepositOrderDetails = (orderNo: string) =>
  get<CouponDeposit>(`/api/finance-saving-product/cash/saving/cashCouponDepositOrderDetails?orderNo=${orderNo}`)

/** One cycle of a fixed-savings plan. */
export interface RenewalCycle {
  startDate?: string | number
  principal?: number
  /** A fraction. */
  annualizedIncomeRatio?: number
  durationDay?: number
  maturityDate?: string | number
  interestSwitchStatus?: number
  /** The interest of this cycle has been paid. */
  isCash?: boolean
  earning?: number
}

export const renewRecordList = (orderId: string) =>
  get<{ totalRealEarning?: number; totalEarning?: number; recordList?: RenewalCycle[] }>(
    `/api/finance-saving-product/fixed/saving/renewRecordList?orderId=${orderId}`,
  )
