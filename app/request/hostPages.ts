/** What a request can make the host open: its sign-in, or the regulator's questions. */
type HostPage = 'signIn' | 'questions'

/** When each was last opened; by `performance.now()`, as all times here. */
const opened = new Map<HostPage, number>()
let sessionStart = 0

export interface Asker {
  askedAt?: number
  /** The screen asks by itself, and not the member: see `byItself`. */
  isUnasked?: boolean
}

/** What is asked so soon after a failure follows from it, in ms: no member is that quick. */
const FOLLOWS = 300
/** The last reply that called for a page, and who had asked for it. */
let lastReply: Asker & { came: number } = { came: -FOLLOWS }

/** For a request that is asked now. What follows from one that has failed counts as asked together with it. */
export function noteAsking(isUnasked: boolean): Asker {
  const now = performance.now()
  if (now - lastReply.came >= FOLLOWS) return { askedAt: now, isUnasked }
  return { askedAt: lastReply.askedAt, isUnasked: isUnasked || lastReply.isUnasked }
}

/**
 * Whether a request leads to the page; the caller then opens it. One that was under way when the page opened says nothing
 * new. What a screen asks by itself leads there once in a session: it reads again when the member returns, and there would
 * be no way out of a page that this opens anew.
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
