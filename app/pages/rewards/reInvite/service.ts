import { rewardsRequest } from '../request'

export interface ReInviteEntry {
  id?: string | number
  phone?: string | number
  name?: string
  /** The kind of transaction that links the member to this person. */
  transType?: string
  transTypeDesc?: string
  /** 1 once the member has invited them. */
  isInvite?: number | string
}

// UNCONFIRMED(back-end): where the list stands.
export const queryReInviteList = () => rewardsRequest<ReInviteEntry[]>({ url: '/api/social-product/re-invite/list' })

export const updateReInviteIsInvite = (id: ReInviteEntry['id']) =>
  rewardsRequest({ url: '/api/social-product/re-invite/updateIsInvite', params: { id } })
