import RNBridge, { LOG_ITEM_INFO_KEY } from 'app/bridge'

const itemOf = (item?: string) => (item === undefined ? {} : { [LOG_ITEM_INFO_KEY]: item })

/** Most clicks go out without their kind; those that name it pass `CLICK`. */
export const logClick = (element_name: string, item?: string, more?: object) =>
  RNBridge.logEvent('InsuranceElementClick', { ...more, element_name, ...itemOf(item) })

export const CLICK = { event_type: 'Click_Event' }

/** Each screen spells the key of the kind in its own way, and the reports rely on that. */
export const logView = (kindKey: 'event_type' | 'evet_Type' | 'evetType', names: object, item?: string) =>
  RNBridge.logEvent('event_track_activity_screen', { [kindKey]: 'View_Event', ...names, ...itemOf(item) })
