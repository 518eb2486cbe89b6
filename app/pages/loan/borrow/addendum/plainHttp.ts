/** The borrow order waits for these requests behind a loader, so each has to settle. */
const MOST_WAITING_MS = 30_000

/** A request that bypasses the signed request layer. Also reads the body of a refusal, which may be empty. */
export async function plainRequest(url: string, init: Pick<RequestInit, 'method' | 'headers' | 'body'>) {
  const stop = new AbortController()
  const timer = setTimeout(() => stop.abort(), MOST_WAITING_MS)
  try {
    const response = await fetch(url, { ...init, signal: stop.signal })
    const { ok, status, statusText } = response
    return { ok, status, statusText, body: await (ok ? response.text() : response.text().catch(() => '')) }
  } finally {
    clearTimeout(timer)
  }
}
