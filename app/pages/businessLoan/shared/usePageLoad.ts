import type { Navigation } from 'app/bridge'
import { failureOf, isUntold, markTold, useLoad } from 'app/request'
import { isCreditAlreadyApprovedRespCode } from 'app/request/responseCodes'
import { useRef } from 'react'
import { replaceCurrentWithCreditUseInfo } from './dialogs'
import { ErrorHandlers } from './errors'
import { useInitPageApplicationFailedErrorHandler } from './useInitPageApplicationFailedErrorHandler'
import { useIsScreenInFront } from './useIsScreenInFront'

/** A refusal because the credit is already approved is a valid answer, also when a reload gets it. */
const readUnlessApproved = <Data>(ask: () => Promise<Data>) =>
  ask().catch(failure => {
    if (!isCreditAlreadyApprovedRespCode(failureOf(failure).respCode)) throw failure
    markTold(failure)
    return undefined
  })

/**
 * Loads a page's data, and reloads it in the background each time the merchant comes back. If a load is refused while
 * the page is in front, a dialog shows, and "Application failed" then closes the page. If the credit is already
 * approved, the credit-use screen replaces the page.
 */
export function usePageLoad<Data>(
  navigation: Navigation,
  ask: () => Promise<Data>,
  { onData, ...options }: Parameters<typeof useLoad<Data>>[1] = {},
) {
  const hasRedirected = useRef(false)
  const isInFront = useIsScreenInFront()
  const { handleInitPageLoadError, interceptBackIfModalActive } = useInitPageApplicationFailedErrorHandler(navigation)
  const page = useLoad(() => readUnlessApproved(ask), {
    ...options,
    keepsFresh: true,
    onData(data) {
      if (data !== undefined) return onData?.(data)
      // A covered page loads again when it is back in front.
      if (isInFront && !hasRedirected.current) hasRedirected.current = replaceCurrentWithCreditUseInfo(navigation)
    },
    onFailure(failure) {
      if (isInFront && isUntold(failure) && !handleInitPageLoadError(failure)) ErrorHandlers.queryProgress(failure)
    },
  })
  return { ...page, interceptBackIfModalActive }
}
