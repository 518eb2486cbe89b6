import RNBridge from 'app/bridge'

/** Of the home of a member who holds trial cash. */
export const logHomeClick = (element_name: string, more?: object) =>
  RNBridge.logEvent('trialcasholdHomePageElementClick', { element_name, ...more })

export const logHomeView = (screen_name: string, more?: object) =>
  RNBridge.logEvent('trialcasholdHomePageElementView', { evetType: 'View_Event', screen_name, ...more })
