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

/** A request within so many ms after a failure is the code's reaction to it: no member is that quick. */
const FOLLOWS = 300
/** The last reply that called for a host page, and the `Asker` of its request. */
let lastReply: Asker & { came: number } = { came: -FOLLOWS }

/** The `Asker` of a request that is sent now. A reaction to a failed request takes over that request's. */
export function noteAsking(isUnasked: boolean): Asker {
  const now = performance.now()
  if (now - lastReply.came >= FOLLOWS) return { askedAt: now, isUnasked }
  return { askedAt: lastReply.askedAt, isUnasked: isUnasked || lastReply.isUnasked }
}

/**
 * Returns true when the caller has to open the page. A request that was already running when the page last opened does
 * not open it again. Requests that a screen sends by itself open it once in a session: the screen sends them again
 * whenever the member returns, so the member could never get out of the page.
 */
export function leadsTo(page: HostPage, { askedAt = performance.now(), isUnasked }: Asker): boolean {
  lastReply = { came: performance.now(), askedAt, isUnasked }
  const last = opened.get(page) ?? -1
  if (askedAt < last || (isUnasked && last >= sessionStart)) return false
  opened.set(page, performance.now())
  return true
}

export function noteNewSession() {
  sessionStart = performance.now()
}

/** For a fresh start in tests. */
export function forgetHostPages() {
  opened.clear()
  lastReply = { came: -FOLLOWS }
}
