import { APPLY_SOURCE } from 'app/constants'
import { loanRequest } from '../bank/request'
import { initApplyLog, submit } from './applicationService'

/** The credit offer of a premium member, and its reassessment. */

export const REASSESSMENT_PRODUCT = 'PREMIUM_MEMBER_QUOTA_REASSESSMENT'

// UNCONFIRMED(back-end): that `submit` takes these applications, too.
/** Opens an application and submits it; `between` runs in between. Rejects when any step fails. */
export async function startReassessment(between?: () => Promise<unknown>) {
  const { data } = await initApplyLog({
    product: REASSESSMENT_PRODUCT,
    applySource: APPLY_SOURCE.Kovalo,
    sn: null,
    phoneLockIsInstall: false,
  })
  if (!data?.applyId) throw new Error('The reassessment has no application')
  await between?.()
  await submit({ phoneLockIsActive: false, phoneLockIsInstall: false, applyId: data.applyId })
}

/** Limits in minor units, rates as fractions. */
export interface OfferChange {
  currentCreditLimit?: number
  changeCreditLimit?: number
  currentRate?: number
  /** By how much the rate has fallen. */
  changeRate?: number
}

export interface Reassessment {
  cashChange?: OfferChange
  installmentChange?: OfferChange
  /** No further reassessment is possible before this time, in ms. */
  nextApplyTimestamp?: number
  /** One of `RAISE_JOB_STATUS`. */
  raiseJobStatus?: number
}

// UNCONFIRMED(back-end): the path of `queryHighValueUser`.
export const queryHighValueUser = () =>
  loanRequest<Reassessment>({
    url: '/api/loan/cashLoan/creditIncrease/queryHighValueUser',
    method: 'post',
    alwaysSettles: true,
  })

/** The premium member's status for the cash loan. Amounts are in minor units. */
export interface PremiumLoanTag {
  ifPremiumUserFlag?: boolean
  /** A cash loan is outstanding. */
  ifCashInCreditFlag?: boolean
  ifOpenedCashAccountFlag?: boolean
  ifPreCreditPremiumUserFlag?: boolean
  ifFirstLoanFlag?: boolean
  ifCanReevaluate?: boolean
  cashAvailableAmount?: number
  cashInterestRatio?: number
  outstandingAmount?: number
  repaymentDateStamp?: number
}

// UNCONFIRMED(back-end): the path of `queryPremiumUserTag`.
export const queryPremiumUserTag = () =>
  loanRequest<PremiumLoanTag>({ url: '/api/loan/cashLoan/queryPremiumUserTag', method: 'post', alwaysSettles: true })

// UNCONFIRMED(back-end): the body, and the field of the reply.
export const ocrUtilityBill = (data: { applyFlowId: string; fileUrl: string }) =>
  loanRequest<{ readable?: boolean }>({
    url: '/api/loan/credit/address/ocrUtilityBill',
    method: 'post',
    data,
    alwaysSettles: true,
    hideErrorToast: true,
  })

export const queryMemberAddress = () =>
  loanRequest<object>({ url: '/api/loan/credit/address/queryMemberAddress', method: 'post', alwaysSettles: true })

// UNCONFIRMED(back-end): the body: the form's fields, with `applyFlowId` and `bizScene`.
export const saveAddressVerify = (data: object) =>
  loanRequest<unknown>({ url: '/api/loan/credit/address/save', method: 'post', data, alwaysSettles: true })
