import { is_obj } from './readers'

/** Names and decoded values of a query text. Throws on a malformed escape. */
export function getParamsByQueryUrl(query: string): Record<string, string> {
  return Object.fromEntries(
    query.split('&').map(pair => {
      const [name, value = ''] = pair.split('=')
      return [name, decodeURIComponent(value)]
    }),
  )
}

/** The query of a link, as the back-end and the host write it; empty when it has none. */
export function getQueryObject(link: string | null | undefined): Record<string, string> {
  const query = link?.split('?').slice(1).join('?')
  if (!query) return {}
  try {
    return getParamsByQueryUrl(query)
  } catch {
    return Object.fromEntries(new URLSearchParams(query))
  }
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
