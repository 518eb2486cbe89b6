/*
 * Chooses how the page is left: to the loan home when a limit is raised, through the host's route
 * when that handles the product, and otherwise by popping the screen. The hook of the same name in
 * hooks.ts has the same branches, so keep the two alike.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useVersion } from 'app/components/brand'
import { isHostBusinessRoute, navigatePre } from '../../../loan/credit/route/host'
import { leaveForLoanHome } from '../../shared/loanHome'

const backToLoanHome = () => leaveForLoanHome()

interface Way {
  navigation: Navigation
  routeInfo?: unknown
  loanProduct?: string
  isAddCredit?: boolean
}

/** Going back leaves the page from every step. */
export function useBusinessInfoNavigation({ navigation, routeInfo, loanProduct, isAddCredit }: Way) {
  const versionCode = useVersion()
  function handleBack() {
    if (isAddCredit) backToLoanHome()
    else if (isHostBusinessRoute(loanProduct, versionCode)) navigatePre(routeInfo)
    else RNBridge.pop(navigation)
  }
  return { handleBack, backToLoanHome }
}
