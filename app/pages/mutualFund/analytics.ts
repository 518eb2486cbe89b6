/*
 * Logs views and clicks of the fund screens, with an optional item under one shared key.
 */
import RNBridge, { LOG_ITEM_INFO_KEY } from 'app/bridge'
import { type KindKey, logScreenView, useScreenView } from 'app/bridge/analytics'

type Item = string | number

/**
 * Tests for undefined and not for falsy, so an item of 0 is still logged. Spreading the empty
 * object adds no key.
 */
const about = (item?: Item) => (item === undefined ? {} : { [LOG_ITEM_INFO_KEY]: item })

/** Most fund screens log their kind under the key `evet_Type`, in this spelling. */
export const logFundView = (name: string, item?: Item, kindKey: KindKey = 'evet_Type') =>
  logScreenView(name, kindKey, about(item))

export function useFundView(name: string, item?: Item, kindKey: KindKey = 'evet_Type') {
  useScreenView(name, kindKey, about(item))
}

export const logFundClick = (element_name: string, item?: Item) =>
  RNBridge.logEvent('MutualfundsElementClick', { element_name, ...about(item) })
