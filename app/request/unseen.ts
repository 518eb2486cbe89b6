/** A read may be several requests, also one after another: what leaves this soon after a note belongs to it, in ms. */
const AT_ONCE = 50

/** The last notes; a press that left before them is no part of the read. */
let notes: number[] = []

/** What is asked for at once is a read of the screen's own, of which the member must not hear. */
export const noteUnseen = () => {
  notes = [...notes.slice(-99), performance.now()]
}

/** Whether a request made at `askedAt` (by `performance.now()`) belongs to such a read. */
export const isUnseen = (askedAt: number) => notes.some(note => note <= askedAt && askedAt <= note + AT_ONCE)
