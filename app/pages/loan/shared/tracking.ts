import RNBridge from 'app/bridge'

/** Analytics of the loan screens: presses and views. */
export const trackLoanClick = (eventName: string, params: object = {}) => RNBridge.logClickEvent(eventName, params)
export const trackLoanView = (eventName: string, params: object = {}) => RNBridge.logViewEvent(eventName, params)
