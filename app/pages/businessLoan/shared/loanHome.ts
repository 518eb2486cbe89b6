import RNBridge from 'app/bridge'
import { isIOS } from 'design-kit'
import { quietly } from './quietly'

export const FINANCE_TAB = { tab: 'finance' }

/** Has the host open its loan home. */
export const leaveForLoanHome = (androidParams?: object) =>
  quietly(() =>
    isIOS() ? RNBridge.navigateToPage('kovalo://yac/tab_home') : RNBridge.navigateToPage('/main/home', androidParams),
  )
