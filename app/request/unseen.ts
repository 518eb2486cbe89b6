/** A read may be several requests, also one after another: what leaves this soon after a note belongs to it, in ms. */
const AT_ONCE = 50

let until = Number.NEGATIVE_INFINITY

/** What is asked for at once is a read of the screen's own, of which the member must not hear. */
export const noteUnseen = () => {
  until = performance.now() + AT_ONCE
}

/** Whether a request made at `askedAt` (by `performance.now()`) belongs to such a read. */
export const isUnseen = (askedAt: number) => askedAt <= until
