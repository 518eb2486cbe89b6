import { LOAN_PRODUCT } from 'app/constants'
import { dataOf, isLeftToHost, isVerdict } from 'app/request'
import { type LandingPageData, queryLoanRouteDetail, queryProgressPageInfo } from '../api'
import { DEFAULT_CHANNEL_ENUM } from '../shared/channels'
import { BusinessLoanApplyStatus, isDecided, shouldNavigateToResubmit } from '../shared/status'
import { getChannelEnumFromStore } from './channel'

/**
 * "open" until the application is submitted, "returned" if it has to be submitted again. "handedIn": the reviewers have
 * it, or have decided.
 */
type Standing = 'open' | 'returned' | 'handedIn'

const { NOT_ACTIVATED } = BusinessLoanApplyStatus
/** `checkStatus` of the route detail. */
const RETURNED = 3

/** The application that the landings show. Its record may be the reply itself. */
export async function queryApplyInfo() {
  const reply: { data?: LandingPageData } & LandingPageData = await queryProgressPageInfo({ hideErrorToast: true })
  return reply.data?.applyInfo ?? reply.applyInfo
}

// UNCONFIRMED(back-end): that it refuses the detail of an application that was never submitted.
async function standingByDetail(applyId: string, needsVerdict: boolean): Promise<Standing> {
  const product = LOAN_PRODUCT.KOVALO_BUSINESS_LOAN
  const channelEnum = getChannelEnumFromStore() ?? DEFAULT_CHANNEL_ENUM
  const query = { applyId, product, channelEnum, showButton: false }
  try {
    const { checkStatus, riskResultReceived } = dataOf(await queryLoanRouteDetail(query, { hideErrorToast: true }))
    if (needsVerdict && riskResultReceived !== true && !isDecided(checkStatus)) return 'open'
    return Number(checkStatus) === RETURNED ? 'returned' : 'handedIn'
  } catch (error) {
    if (isVerdict(error)) return 'open'
    throw error
  }
}

/**
 * Rejects if it cannot be found out. With `needsVerdict`, a detail without the reviewers' verdict does not prove that the
 * application was submitted.
 */
export async function standingOf(applyId: string, needsVerdict = false): Promise<Standing> {
  const current = await queryApplyInfo().catch(error => {
    if (isLeftToHost(error)) throw error
  })
  const { applyId: currentId, businessLoanStatus = NOT_ACTIVATED } = current ?? {}
  // The landings only know a first application, and none once the credit is approved.
  if (String(currentId) !== applyId) return standingByDetail(applyId, needsVerdict)
  const status = Number(businessLoanStatus)
  if (status === NOT_ACTIVATED) return 'open'
  return shouldNavigateToResubmit(status) ? 'returned' : 'handedIn'
}
