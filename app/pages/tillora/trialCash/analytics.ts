import RNBridge from 'app/bridge'

/** For the home of a member with trial cash. */
export const logHomeClick = (element_name: string, more?: object) =>
  RNBridge.logEvent('trialcasholdHomePageElementClick', { element_name, ...more })

export const logHomeView = (screen_name: string, more?: object) =>
  RNBridge.logEvent('trialcasholdHomePageElementView', { evetType: 'View_Event', screen_name, ...more })
