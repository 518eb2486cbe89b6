import { isVerdict, type LoadOptions, toastFailure, useLoad } from 'app/request'
import { useState } from 'react'

/**
 * `useLoad` for a page with switches. A change that got no reply may have been made all the same: until the page has been
 * read again it shows nothing, as nobody knows how its switches stand.
 */
export function useSwitchPage<Data>(ask: () => Promise<Data>, options: Omit<LoadOptions<Data>, 'key'> = {}) {
  const [lostReplies, setLostReplies] = useState(0)
  return {
    // What was read, or is being read, from before such a change answers an old key.
    ...useLoad(ask, { ...options, keepsFresh: true, key: lostReplies }),
    answerFailedChange(error: unknown) {
      toastFailure(error)
      if (!isVerdict(error)) setLostReplies(count => count + 1)
    },
  }
}
