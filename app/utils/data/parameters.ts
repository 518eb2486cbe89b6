import { is_obj } from './readers'

const pairsOf = (query: string, decode: (value: string) => string): Record<string, string> =>
  Object.fromEntries(
    query.split('&').map(pair => {
      const [name, value = ''] = pair.split('=')
      return [name, decode(value)]
    }),
  )

/** Names and decoded values of a query text. Throws on a malformed escape. */
export const getParamsByQueryUrl = (query: string) => pairsOf(query, decodeURIComponent)

/** The query of a link; empty when it has none. A value with a malformed escape stays as it is. */
export function getQueryObject(link: string | null | undefined): Record<string, string> {
  const start = link?.indexOf('?') ?? -1
  if (!link || start < 0) return {}
  return pairsOf(link.slice(start + 1), value => {
    try {
      return decodeURIComponent(value)
    } catch {
      return value
    }
  })
}

/**
 * A start or route parameter as the screen was given it. The host may hand the parameters over in a record of their own
 * or as the query of a link; the screen's own parameters come first.
 */
export function onAutoCheckKey<T = string>(key: string, params: object | null | undefined): T | undefined {
  const own: Record<string, unknown> = { ...params }
  if (own[key] !== undefined && own[key] !== null) return own[key] as T
  for (const value of Object.values(own)) {
    const nested = typeof value === 'string' ? getQueryObject(value) : is_obj(value) ? value : {}
    if (nested[key] !== undefined && nested[key] !== null) return nested[key] as T
  }
  return undefined
}

/** Whether a start or route parameter is set to true; links carry it as text. */
export const onCheckBoolean = (key: string, params: object | null | undefined) =>
  String(onAutoCheckKey<unknown>(key, params)) === 'true'
