import RNBridge from 'app/bridge'

/** What is pressed and shown on loan screens. */
export const trackLoanClick = (eventName: string, params: object = {}) => RNBridge.logClickEvent(eventName, params)
export const trackLoanView = (eventName: string, params: object = {}) => RNBridge.logViewEvent(eventName, params)
