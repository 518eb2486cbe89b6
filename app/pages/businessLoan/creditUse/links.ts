import RNBridge, { type Navigation } from 'app/bridge'
import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { queryCommonOutstanding } from 'app/pages/loan/api/homeService'
import { isFastClick } from 'app/utils'
import { behindHostLoader } from '../shared/host'
import { filled } from './readers'

export const fetchKblRepayBillId = () =>
  queryCommonOutstanding({ productId: 'KBL' }, { hideErrorToast: true }).then(
    ({ data }) => filled(data?.currentLoanCardInfo?.billId ?? data?.currentRepaymentDetail?.cashRepaymentInfo?.billId),
    () => undefined,
  )

/** Opens the repayment of the business loan's current bill, or reports that this is not possible. Never rejects. */
export const navigateToKblLoanRepayHome = (navigation: Navigation) =>
  behindHostLoader(async () => {
    const billId = await fetchKblRepayBillId()
    if (!navigation.isFocused()) return
    if (!billId) return RNBridge.showLongToast('Unable to load repayment information. Please try again.')
    navigation.navigate('LoanRepayHome', {
      repayAllFlag: false,
      billId,
      loanProduct: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
    })
  }).catch(() => {})

function valueIn(link: string, name: 'applyId' | 'channelEnum') {
  const raw = link.match(`^[^?]*\\?(?:[^&]*&)*?${name}=([^&]*)`)?.[1] ?? ''
  try {
    return decodeURIComponent(raw.replaceAll('+', ' ')).trim()
  } catch {
    return raw.trim()
  }
}

interface JumpOptions {
  /** The application's channel, if the link has none. */
  channelEnum?: string
  fromPage?: string
  source?: string
}

export const openResultDetail = (
  navigation: Navigation,
  applyId: string,
  { channelEnum, fromPage, source = 'jumpUrl' }: JumpOptions = {},
) =>
  navigation.navigate('BusinessLoanResultDetail', {
    applyId,
    source,
    pageMode: 'Detail',
    needBack: true,
    ...(channelEnum && { channelEnum }),
    ...(fromPage && { fromPage }),
  })

/**
 * Opens a link of the server: borrowing, repaying and a result on this stack, all others in the host. Returns false for
 * a blank link.
 */
export function handleBusinessLoanJumpUrl(
  url: string | null | undefined,
  navigation?: Navigation,
  options?: JumpOptions,
) {
  const link = filled(url)
  if (!link) return false
  const applyId = link.includes('BusinessLoanResultDetail') && valueIn(link, 'applyId')
  if (!navigation) RNBridge.navigateToPage(link)
  else if (link.includes('LoanBorrowHome'))
    navigation.navigate('LoanBorrowHome', { accountType: ACCOUNT_TYPE.BUSINESS_LOAN })
  else if (link.includes('LoanRepayHome')) void navigateToKblLoanRepayHome(navigation)
  else if (applyId)
    openResultDetail(navigation, applyId, {
      ...options,
      channelEnum: valueIn(link, 'channelEnum') || options?.channelEnum,
    })
  else RNBridge.navigateToPage(link)
  return true
}

/** The `onPress` for a link; undefined without one. */
export const pressFor = (url: string | undefined, navigation?: Navigation, options?: JumpOptions) =>
  filled(url) ? () => void (isFastClick() || handleBusinessLoanJumpUrl(url, navigation, options)) : undefined
