/*
 * Logs page views and clicks under one shared event name, told apart by their event_type.
 */
import RNBridge from 'app/bridge'

export const logPrizeView = (screen_name: string) =>
  RNBridge.logEvent('KovaPrize', { event_type: 'View_Event', screen_name })

export const logPrizeClick = (element_name: string, element_details: string | undefined) =>
  RNBridge.logEvent('KovaPrize', { event_type: 'Click_Event', element_name, element_details })
