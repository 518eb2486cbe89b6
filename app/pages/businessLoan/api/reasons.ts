import { post } from './send'

// UNCONFIRMED(back-end): the paths of this file.

/** What a merchant was about when they are asked why they leave, or reminded of something. */
// UNCONFIRMED(back-end): the values.
export const BizType = { MERCHANT_LOAN: 'MERCHANT_LOAN', CREDIT: 'CREDIT', INCREASE_AMOUNT: 'INCREASE_AMOUNT' } as const
export type BizType = keyof typeof BizType

/** From a page's scenario word, in any case. */
export function bizTypeOf(scenario?: string | null): BizType {
  const word = scenario?.toUpperCase() ?? ''
  if (['APPLYFORCREDIT', 'CREDIT_APPROVAL', 'CREDIT'].includes(word)) return BizType.CREDIT
  if (['INCREASEAMOUNT', 'INCREASE_AMOUNT', 'INCREASE'].includes(word)) return BizType.INCREASE_AMOUNT
  return BizType.MERCHANT_LOAN
}

export interface KBLReason {
  /** 4 takes the merchant's own words as its `reason`. */
  type?: number
  reason?: string
}

export const queryKBLReasonList = (query: { bizType: BizType }) =>
  post<KBLReason[]>('/api/business-bff-product/merchant/loan/reason/list', query)

/** Saved only when `data` is true. */
export const saveReasonForKBL = (body: { bizType: BizType; reasonList: KBLReason[] }) =>
  post<boolean>('/api/business-bff-product/merchant/loan/reason/save', body)

export type BusinessValidation = Partial<
  Record<'title' | 'message' | 'picture' | `${'jump' | 'ignore'}Btn${'Text' | 'IosLink' | 'AndroidLink'}`, string>
>

/** A reminder is due when the reply has both fields. */
export const queryRemainUserInfoForBusinessLoan = (query: { bizType: BizType }) =>
  post<{ need?: boolean; businessValidation?: BusinessValidation }>(
    '/api/business-bff-product/merchant/loan/remainUserInfo',
    query,
  )
