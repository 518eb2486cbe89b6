/*
 * Sends clicks under one shared event name, without waiting for a result.
 */
import RNBridge from 'app/bridge'

export const logClick = (element_name: string) => void RNBridge.logEvent('WisegainElementClick', { element_name })
