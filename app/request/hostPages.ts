/** What a request can make the host open: its sign-in, or the regulator's questions. */
type HostPage = 'signIn' | 'questions'

/** When each was last opened. All times here are `performance.now()`. */
const opened = new Map<HostPage, number>()
let sessionStart = 0

export interface Asker {
  askedAt?: number
  /** The screen sends the request by itself, not because of a press: see `byItself`. */
  isUnasked?: boolean
}

/**
 * A request within so many ms after a failure is the code's reaction to it. While a page of the host opens, the member can
 * press nothing; an unseen failure opens none, and a press may follow at any time.
 */
const FOLLOWS = { opening: 1000, unseen: 50 }
/** The `Asker` of the last request whose reply called for a host page, and until when others are reactions to it. */
let lastFailed: Asker & { until: number } = { until: 0 }

/** The `Asker` of a request that is sent now. A reaction to a failed request takes over that request's. */
export function noteAsking(isUnasked: boolean): Asker {
  const now = performance.now()
  if (now >= lastFailed.until) return { askedAt: now, isUnasked }
  return { askedAt: lastFailed.askedAt, isUnasked: isUnasked || lastFailed.isUnasked }
}

/**
 * Returns true when the caller has to open the page. A request that was already running when the page last opened does
 * not open it again. Requests that a screen sends by itself open it once in a session: the screen sends them again
 * whenever the member returns, so the member could never get out of the page.
 */
export function leadsTo(page: HostPage, { askedAt = performance.now(), isUnasked }: Asker): boolean {
  const now = performance.now()
  const last = opened.get(page) ?? -1
  const isUnseen = isUnasked && last >= sessionStart
  lastFailed = { askedAt, isUnasked, until: now + FOLLOWS[isUnseen ? 'unseen' : 'opening'] }
  if (askedAt < last || isUnseen) return false
  opened.set(page, now)
  return true
}

export function noteNewSession() {
  sessionStart = performance.now()
}

/** For a fresh start in tests. */
export function forgetHostPages() {
  opened.clear()
  lastFailed = { until: 0 }
}
