import RNBridge from 'app/bridge'

/** The analytics know the key so spelled. */
export const logScreenView = (screen_name: string, evetType = 'View_Event') =>
  RNBridge.logEvent('event_track_activity_screen', { evetType, screen_name })
