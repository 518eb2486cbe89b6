/*
 * Sends the view and click events of the premium pages to the host's log. `usePremiumView` logs
 * through `logView` on mount; its empty dependency list keeps later renders from logging again.
 */
import RNBridge from 'app/bridge'
import { useEffect } from 'react'

type EventName = 'KovaloPremium' | 'KovaloPremiumTrial'

/** The typo `evetType` must stay, because the reports use it. */
export const logView = (event: EventName, screen_name: string) =>
  RNBridge.logEvent(event, { evetType: 'View_Event', screen_name })

export function usePremiumView(event: EventName, screenName: string) {
  useEffect(() => {
    logView(event, screenName)
  }, [])
}

export const logClick = (element_name: string, more?: { element_details: string }) =>
  RNBridge.logEvent('KovaloPremium', { event_type: 'Click_Event', element_name, ...more })
