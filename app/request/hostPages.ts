import { onPageResume } from 'app/bridge/notices'

/** What a request can make the host open: its sign-in, or the regulator's questions. */
type HostPage = 'signIn' | 'questions'

/** What is asked this soon after a return, or after the answer to such a request, is a screen's reloading and no tap. */
const AFTER_RETURN_MS = 1000
const AFTER_ANSWER_MS = 100

const awaitedReturns = new Map<HostPage, () => void>()
const closedUntil = new Map<HostPage, number>()

/**
 * Whether a request made at `askedAt` (by `performance.now()`) leads to the page; the caller then opens it. Screens reload
 * when the member returns: that must not open the page just left, or there would be no way out of it.
 */
export function leadsTo(page: HostPage, askedAt: number): boolean {
  if (askedAt <= (closedUntil.get(page) ?? -1)) return false
  awaitedReturns.get(page)?.()
  const stop = onPageResume(() => {
    stop()
    awaitedReturns.delete(page)
    closedUntil.set(page, performance.now() + AFTER_RETURN_MS)
  })
  awaitedReturns.set(page, stop)
  return true
}

/** A reload may be several requests in a row, however slow the network is. */
export function noteAnswer(askedAt: number) {
  for (const [page, until] of closedUntil) {
    if (askedAt <= until) closedUntil.set(page, Math.max(until, performance.now() + AFTER_ANSWER_MS))
  }
}

/** For a fresh start in tests. */
export function forgetHostPages() {
  for (const stop of awaitedReturns.values()) stop()
  awaitedReturns.clear()
  closedUntil.clear()
}
