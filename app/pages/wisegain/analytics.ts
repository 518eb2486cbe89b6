import RNBridge from 'app/bridge'
import { useEffect } from 'react'

/** The analytics know the key in both spellings, each for its own screens. */
export function useScreenView(screen_name: string, key: 'evetType' | 'evet_Type') {
  useEffect(() => {
    RNBridge.logEvent('event_track_activity_screen', { [key]: 'View_Event', screen_name })
  }, [])
}

export const logClick = (element_name: string) => void RNBridge.logEvent('WisegainElementClick', { element_name })
