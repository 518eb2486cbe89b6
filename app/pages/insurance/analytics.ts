import RNBridge, { LOG_ITEM_INFO_KEY } from 'app/bridge'

import { type KindKey, logScreenView } from 'app/bridge/analytics'

const itemOf = (item?: string) => (item === undefined ? {} : { [LOG_ITEM_INFO_KEY]: item })

/** Most click events have no type. Those that need one pass `CLICK`. */
export const logClick = (element_name: string, item?: string, more?: object) =>
  RNBridge.logEvent('InsuranceElementClick', { ...more, element_name, ...itemOf(item) })

export const CLICK = { event_type: 'Click_Event' }

export const logView = (kindKey: KindKey, names: object, item?: string) =>
  logScreenView(undefined, kindKey, { ...names, ...itemOf(item) })
