// UNCONFIRMED(operations): the travel partner's three hosts.
// UNCONFIRMED(web pages): our own host.
const TEST_HOST = 'test.trips.example'
/** The staging and test hosts are trusted in production too. */
export const TRIP_ALLOWED_HOSTS = new Set(['www.trips.example', 'staging.trips.example', TEST_HOST, 'm.kovalo.example'])

export const TRIP_ORIGINS = [...TRIP_ALLOWED_HOSTS].map(host => `https://${host}`)

/** The booking page opens this address to return the user. */
export const TRIP_EXIT_URL = `https://${TEST_HOST}/`

/**
 * A host name with an optional port, up to the first "/", "?", "#" or backslash; never an "@". Do not use the phone's
 * `URL`: for "https://evil.example/@trusted.example" it returns the trusted host.
 */
const HTTPS_HOST = /^https:\/\/([a-z\d.-]+)(?::\d*)?(?:[/?#\\]|$)/i

export function parseAllowedTripUrl(text: string | undefined) {
  const hostname = HTTPS_HOST.exec(text ?? '')?.[1]?.toLowerCase()
  return hostname && TRIP_ALLOWED_HOSTS.has(hostname) ? { href: text, hostname } : undefined
}

export const isAllowedTripUrl = (text: string | undefined) => !!parseAllowedTripUrl(text)

export const resolveTripWebViewUrl = (text: unknown) =>
  typeof text === 'string' ? parseAllowedTripUrl(text.trim())?.href : undefined

export function isTrustedMessageOrigin(pageUrl: string | undefined, trustedUrl: string | undefined) {
  const page = parseAllowedTripUrl(pageUrl)
  return !!page && page.hostname === parseAllowedTripUrl(trustedUrl)?.hostname
}
