import RNBridge from 'app/bridge'
import { sendNotifyByKey } from 'app/bridge/commands'
import { LOAN_PRODUCT } from 'app/constants'
import { isIOS } from 'design-kit'
import { openLoanHome } from '../../credit/loanHome'

export enum NavigationSource {
  DEFAULT = 'DEFAULT',
  CREDIT_APPLICATION = 'CREDIT_APPLICATION',
  CREDIT_LIMIT_INCREASE = 'CREDIT_LIMIT_INCREASE',
  BUSINESS_LOAN = 'BUSINESS_LOAN',
}

interface NavigationOptions {
  source?: NavigationSource
  /** A host path that replaces the landing page, with its parameters. */
  fallbackPage?: string
  params?: object
  loanProduct?: string
}

/** Tells the host that a member has left a loan product, and may get a coupon. */
const SEND_COUPON_EVENT = 565

/** The exits of the business loan's pages. */
export function useBusinessLoanNavigation({
  source,
  fallbackPage,
  params = {},
  loanProduct = LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
}: NavigationOptions = {}) {
  function navigateToLoanHome() {
    if (isIOS()) RNBridge.nativeBridge(sendNotifyByKey('sendCoupon', loanProduct)).catch(() => {})
    else RNBridge.postEventBus({ eventType: SEND_COUPON_EVENT, eventContent: { loanProduct } })
    void openLoanHome()
  }
  const navigateToLandingPage = () =>
    fallbackPage ? RNBridge.navigateToPage(fallbackPage, params) : void openLoanHome()
  const cameFromLanding =
    source === NavigationSource.CREDIT_APPLICATION || source === NavigationSource.CREDIT_LIMIT_INCREASE
  return {
    navigateToLoanHome,
    navigateToLandingPage,
    navigateBack: cameFromLanding ? navigateToLandingPage : navigateToLoanHome,
  }
}
