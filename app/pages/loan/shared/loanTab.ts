import RNBridge from 'app/bridge'
import { isIOS } from 'app/utils'

export const FINANCE_TAB = { tab: 'finance' }

/** Android's tab for loans. */
export const showFinanceTab = (params?: object) => RNBridge.navigateToPage('/main/home', { ...FINANCE_TAB, ...params })

/** On iOS always the tab for loans; on Android the tab that the parameters name. */
export const openHostHome = (androidParams?: object) =>
  isIOS() ? RNBridge.navigateToPage('kovalo://yac/tab_home') : RNBridge.navigateToPage('/main/home', androidParams)

/** The host's tab for loans, whatever loan home this layer has open. */
export const openLoanTab = () => openHostHome(FINANCE_TAB)
