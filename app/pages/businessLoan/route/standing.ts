import { LOAN_PRODUCT } from 'app/constants'
import { isLeftToHost, isVerdict } from 'app/request'
import { type LandingPageData, queryLoanRouteDetail, queryProgressPageInfo } from '../api'
import { DEFAULT_CHANNEL_ENUM } from '../shared/channels'
import { BusinessLoanApplyStatus, shouldNavigateToResubmit } from '../shared/status'
import { getChannelEnumFromStore } from './channel'

/** "open": the merchant has to submit the application, perhaps again. "handedIn": it is under review, or decided. */
type Standing = 'open' | 'handedIn'

const { NOT_ACTIVATED } = BusinessLoanApplyStatus
/** `checkStatus` of the route detail. */
const RETURNED = 3

/** The application that the landings show. Its record may be the reply itself. */
export async function queryApplyInfo() {
  const reply: { data?: LandingPageData } & LandingPageData = await queryProgressPageInfo({ hideErrorToast: true })
  return reply.data?.applyInfo ?? reply.applyInfo
}

// UNCONFIRMED(back-end): that it returns no detail of an application that was never submitted.
async function standingByDetail(applyId: string): Promise<Standing> {
  const product = LOAN_PRODUCT.KOVALO_BUSINESS_LOAN
  const channelEnum = getChannelEnumFromStore() ?? DEFAULT_CHANNEL_ENUM
  const query = { applyId, product, channelEnum, showButton: false }
  try {
    const { data } = await queryLoanRouteDetail(query, { hideErrorToast: true })
    return data && Number(data.checkStatus) !== RETURNED ? 'handedIn' : 'open'
  } catch (error) {
    if (isVerdict(error)) return 'open'
    throw error
  }
}

/** Rejects if it cannot be found out. */
export async function standingOf(applyId: string): Promise<Standing> {
  const current = await queryApplyInfo().catch(error => {
    if (isLeftToHost(error)) throw error
  })
  const { applyId: currentId, businessLoanStatus = NOT_ACTIVATED } = current ?? {}
  // The landings only know a first application, and none once the credit is approved.
  if (String(currentId) !== applyId) return standingByDetail(applyId)
  const status = Number(businessLoanStatus)
  return status === NOT_ACTIVATED || shouldNavigateToResubmit(status) ? 'open' : 'handedIn'
}
