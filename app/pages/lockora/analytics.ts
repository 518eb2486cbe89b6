import RNBridge from 'app/bridge'
import { useEffect } from 'react'

/** The analytics know the key in both spellings, each for its own screens. */
export function useScreenView(screen_name: string, key: 'event_type' | 'evetType' = 'event_type') {
  useEffect(() => {
    RNBridge.logEvent('event_track_activity_screen', { [key]: 'View_Event', screen_name })
  }, [])
}

export const logClick = (event: string) => RNBridge.logEvent(event, { event_type: 'Click_Event' })

/** Some links are counted with those of the targets. */
export const logTargetClick = (element_name: string) => RNBridge.logEvent('TargetSavingsElementClick', { element_name })
