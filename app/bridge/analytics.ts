import RNBridge from './index'

/** A screen was shown. */
export const logViewEvent = (eventName: string) => RNBridge.logEvent(eventName, { event_type: 'View_Event' })

/** An element was pressed; the element comes first. The bridge's own `logClickEvent` takes a name and a record. */
export const logClickEvent = (elementName: string, eventName: string) =>
  RNBridge.logEvent(eventName, { event_type: 'Click_Event', element_name: elementName })
