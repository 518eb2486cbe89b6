import RNBridge from 'app/bridge'
import { isIOS } from 'design-kit'
import { openLoanTab, showFinanceTab } from './loanTab'

/** Opens the home of a financed phone, which belongs to the host. */

export const MOBILE_INSTALLMENT_STANDALONE_PATH =
  'arouter://credit_score/ya_home_mobile_installment_standalone_activity'

let support: Promise<boolean> | undefined

/** Whether the host has a separate page for that home. Asked only once. */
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
