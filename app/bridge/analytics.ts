import { useEffect } from 'react'
import RNBridge from './index'

/** A screen was shown. */
export const logViewEvent = (eventName: string) => RNBridge.logEvent(eventName, { event_type: 'View_Event' })

/** An element was pressed; the element comes first. The bridge's own `logClickEvent` takes a name and a record. */
export const logClickEvent = (elementName: string, eventName: string) =>
  RNBridge.logEvent(eventName, { event_type: 'Click_Event', element_name: elementName })

/** The key of an event's kind. Each screen spells it in its own way, and the reports rely on that. */
export type KindKey = 'event_type' | 'evetType' | 'evet_Type'

/** A screen, or a part of one, was shown: for those that the reports count under one event, by their name. */
export const logScreenView = (screen_name: string | undefined, kindKey: KindKey, more?: object) =>
  void RNBridge.logEvent('event_track_activity_screen', {
    [kindKey]: 'View_Event',
    ...(screen_name !== undefined && { screen_name }),
    ...more,
  })

/** The same, once, when the screen opens. */
export function useScreenView(...view: Parameters<typeof logScreenView>) {
  useEffect(() => logScreenView(...view), [])
}
