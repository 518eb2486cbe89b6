import { LOAN_PRODUCT } from 'app/constants'
import { dataOf, isLeftToHost, isVerdict } from 'app/request'
import { queryLoanRouteDetail, queryProgressPageInfo } from '../api'
import { DEFAULT_CHANNEL_ENUM } from '../shared/channels'
import { BusinessLoanApplyStatus, shouldNavigateToResubmit } from '../shared/status'
import { getChannelEnumFromStore } from './channel'

/**
 * "open" until the application is submitted, "returned" if it has to be submitted again. "handedIn": the reviewers have
 * it, or have decided.
 */
type Standing = 'open' | 'returned' | 'handedIn'

const { NOT_ACTIVATED } = BusinessLoanApplyStatus
/** `checkStatus` of the route detail. */
const RETURNED = 3

// UNCONFIRMED(back-end): that it refuses the detail of an application that was never submitted.
async function standingByDetail(applyId: string): Promise<Standing> {
  const product = LOAN_PRODUCT.KOVALO_BUSINESS_LOAN
  const channelEnum = getChannelEnumFromStore() ?? DEFAULT_CHANNEL_ENUM
  const query = { applyId, product, channelEnum, showButton: false }
  try {
    const { checkStatus } = dataOf(await queryLoanRouteDetail(query, { hideErrorToast: true }))
    return Number(checkStatus) === RETURNED ? 'returned' : 'handedIn'
  } catch (error) {
    if (isVerdict(error)) return 'open'
    throw error
  }
}

/** Rejects if it cannot be found out. */
export async function standingOf(applyId: string): Promise<Standing> {
  const progress = await queryProgressPageInfo({ hideErrorToast: true }).catch(error => {
    if (isLeftToHost(error)) throw error
  })
  const { applyId: currentId, businessLoanStatus = NOT_ACTIVATED } = progress?.data?.applyInfo ?? {}
  // The landings only know a first application, and none once the credit is approved.
  if (String(currentId) !== applyId) return standingByDetail(applyId)
  const status = Number(businessLoanStatus)
  if (status === NOT_ACTIVATED) return 'open'
  return shouldNavigateToResubmit(status) ? 'returned' : 'handedIn'
}
