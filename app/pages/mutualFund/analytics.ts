import RNBridge, { LOG_ITEM_INFO_KEY } from 'app/bridge'
import { useEffect } from 'react'

type Item = string | number

const about = (item?: Item) => item !== undefined && { [LOG_ITEM_INFO_KEY]: item }

/** The analytics know the type's key of most fund screens as `evet_Type`. */
export const logScreenView = (screen_name: string, item?: Item, typeKey: 'evet_Type' | 'event_type' = 'evet_Type') =>
  RNBridge.logEvent('event_track_activity_screen', { [typeKey]: 'View_Event', screen_name, ...about(item) })

/** Once, when the screen opens. */
export function useScreenView(...view: Parameters<typeof logScreenView>) {
  useEffect(() => {
    logScreenView(...view)
  }, [])
}

export const logFundClick = (element_name: string, item?: Item) =>
  RNBridge.logEvent('MutualfundsElementClick', { element_name, ...about(item) })
