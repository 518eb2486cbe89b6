import RNBridge from 'app/bridge'
import { isIOS } from 'app/utils'

export const FINANCE_TAB = { tab: 'finance' }

/** Android's tab for loans. */
export const showFinanceTab = (params?: object) => RNBridge.navigateToPage('/main/home', { ...FINANCE_TAB, ...params })

/** On iOS always opens the tab for loans; on Android the tab in the parameters. */
export const openHostHome = (androidParams?: object) =>
  isIOS() ? RNBridge.navigateToPage('kovalo://yac/tab_home') : RNBridge.navigateToPage('/main/home', androidParams)

/** Opens the host's tab for loans, even if this layer has a loan home open. */
export const openLoanTab = () => openHostHome(FINANCE_TAB)
