import { isVerdict, type LoadOptions, toastFailure, useLoad } from 'app/request'
import { useState } from 'react'

/**
 * `useLoad` for a page with switches. A change without a reply may have been made nevertheless. The state of the
 * switches is then unknown, so the data is removed until the page has reloaded.
 */
export function useSwitchPage<Data>(ask: () => Promise<Data>, options: Omit<LoadOptions<Data>, 'key'> = {}) {
  const [lostReplies, setLostReplies] = useState(0)
  return {
    // The new key makes earlier answers, and loads that are still running, count no more.
    ...useLoad(ask, { ...options, keepsFresh: true, key: lostReplies }),
    answerFailedChange(error: unknown) {
      toastFailure(error)
      if (!isVerdict(error)) setLostReplies(count => count + 1)
    },
  }
}
