/** A read may be several requests, also one after another: what leaves this soon after a note belongs to it, in ms. */
const AT_ONCE = 50

/** The last notes; a press that left before them is no part of the read. */
let notes: number[] = []

/** What is asked for at once is a read of the screen's own, of which the member must not hear. */
export const noteUnseen = () => {
  notes = [...notes.slice(-99), performance.now()]
}

/**
 * For the answer to a request that was made at `askedAt` (by `performance.now()`): whether it belongs to such a read. What
 * follows it at once then does so too.
 */
export function answersUnseen(askedAt: number) {
  const isUnseen = notes.some(note => note <= askedAt && askedAt <= note + AT_ONCE)
  if (isUnseen) noteUnseen()
  return isUnseen
}

/** For a fresh start in tests. */
export function forgetUnseen() {
  notes = []
}
