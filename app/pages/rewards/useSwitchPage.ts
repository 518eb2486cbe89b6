import { failureOf, toastFailure, useLoad } from 'app/request'
import type { LoadOptions } from 'design-kit/data/useLoad'
import { useState } from 'react'

/**
 * `useLoad` for a page with switches. A change that got no reply may have been made all the same: until the page has been
 * read again it shows nothing, as nobody knows how its switches stand.
 */
export function useSwitchPage<Data>(ask: () => Promise<Data>, options: LoadOptions<Data> = {}) {
  const [isUnsure, setIsUnsure] = useState(false)
  const page = useLoad(ask, { ...options, onData: () => setIsUnsure(false) })
  return {
    ...page,
    data: isUnsure ? undefined : page.data,
    hasFailed: page.hasFailed || (isUnsure && !!page.error),
    answerFailedChange(error: unknown) {
      toastFailure(error)
      if (failureOf(error).respCode) return
      setIsUnsure(true)
      void page.reload()
    },
  }
}
