import RNBridge from 'app/bridge'
import { isIOS } from 'design-kit'
import { openLoanTab, showFinanceTab } from './loanTab'

/** The ways to the home of a financed phone, which is the host's. */

export const MOBILE_INSTALLMENT_STANDALONE_PATH =
  'arouter://credit_score/ya_home_mobile_installment_standalone_activity'

let support: Promise<boolean> | undefined

/** Whether the host has that home as a page of its own. It is asked once in a run. */
export async function isMobileInstallmentStandaloneSupported() {
  if (isIOS()) return false
  support ??= RNBridge.isMobileInstallmentStandaloneAvailable().catch(() => false)
  return support
}

export async function navigateToMobileInstallmentHomeOnAndroid({ closeSelf }: { closeSelf?: boolean } = {}) {
  if (await isMobileInstallmentStandaloneSupported()) {
    RNBridge.navigateToPage(MOBILE_INSTALLMENT_STANDALONE_PATH, closeSelf ? { closeSelf } : {})
  } else showFinanceTab({ action: 'mobileInstallmentTab' })
}

export async function navigateToMobileInstallmentHome(options?: { closeSelf?: boolean }) {
  if (isIOS()) openLoanTab()
  else await navigateToMobileInstallmentHomeOnAndroid(options)
}
