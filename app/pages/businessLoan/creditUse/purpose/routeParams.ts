/*
 * Turns the loose parameters of a route into a fixed record of texts plus the parsed routeInfo,
 * and keeps recent results so that equal input gives the same object.
 */
import { fromJson, type Json } from 'app/utils'
import { readFirstRecord } from '../readers'

export interface PurposeRouteParams
  extends Record<'applyId' | 'customerTag' | 'routePath' | 'routeId' | 'loanProduct', string> {
  routeInfo: Json
  _rawParams: Json
}

function read(raw: Json): PurposeRouteParams {
  const nested = readFirstRecord(raw.rn_key_params)
  // The top level wins over the nested record; null, undefined and empty texts are passed over.
  // With applyId '' outside and 12 inside, text gives '12'.
  const given = (name: string) => [raw[name], nested[name]].find(value => value != null && value !== '')
  const text = (name: string) => String(given(name) ?? '')
  return {
    applyId: text('applyId'),
    customerTag: text('customerTag'),
    routePath: text('routePath'),
    routeId: text('routeId'),
    loanProduct: text('loanProduct'),
    routeInfo: readFirstRecord(fromJson(given('routeInfo'))),
    _rawParams: raw,
  }
}

const CACHE_SIZE = 51
const cache = new Map<string, PurposeRouteParams>()

/** Returns the same object for equal parameters. */
export function processRouteParams(raw?: Json) {
  const key = JSON.stringify(raw ?? {})
  const params = cache.get(key) ?? read(raw ?? {})
  cache.set(key, params)
  // A Map keeps insertion order and a hit does not move its key, so the 52nd distinct key drops
  // the one that was first stored.
  const [oldest = ''] = cache.keys()
  if (cache.size > CACHE_SIZE) cache.delete(oldest)
  return params
}

export const clearRouteParamsCache = () => cache.clear()

type Params = Partial<PurposeRouteParams>

export const hasValidBusinessParams = ({ applyId, routeId }: Params) => !!applyId && !!routeId
