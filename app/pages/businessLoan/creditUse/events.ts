/*
 * Logs two analytics events with fixed names; the caller supplies only the part that varies.
 */
import RNBridge from 'app/bridge'

export const logSpecialClick = (module_name: string) =>
  RNBridge.logEvent('BusinessLoanSpecialClick', { event_type: 'Click_Event', module_name })

export const logUsageShow = (user_status?: number) =>
  RNBridge.logEvent('BusinessLoanMgntPageShow', { module_name: 'UserStatus', user_status })
