import RNBridge from 'app/bridge'

/** The analytics know some screens by the key `evetType`, and others by `event_type`. */
export const logScreen = (screen_name: string, typeKey: 'evetType' | 'event_type', more?: object) =>
  RNBridge.logEvent('event_track_activity_screen', { [typeKey]: 'View_Event', screen_name, ...more })

export const logElementClick = (record: { element_name: string; taskName?: string } | { screen_name: string }) =>
  RNBridge.logEvent('TargetSavingsElementClick', record)
