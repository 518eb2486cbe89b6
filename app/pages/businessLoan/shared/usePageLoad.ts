import type { Navigation } from 'app/bridge'
import { failureOf, isUntold, markTold, useLoad } from 'app/request'
import { isCreditAlreadyApprovedRespCode } from 'app/request/responseCodes'
import { useRef } from 'react'
import { replaceCurrentWithCreditUseInfo } from './dialogs'
import { ErrorHandlers } from './errors'
import { useInitPageApplicationFailedErrorHandler } from './useInitPageApplicationFailedErrorHandler'
import { useIsScreenInFront } from './useIsScreenInFront'

/** The back-end's refusal to a merchant who has the credit already is an answer too, and may be that to a return. */
const readUnlessApproved = <Data>(ask: () => Promise<Data>) =>
  ask().catch(failure => {
    if (!isCreditAlreadyApprovedRespCode(failureOf(failure).respCode)) throw failure
    markTold(failure)
    return undefined
  })

/**
 * Loads a page, and again unseen each time the merchant comes back. A load that is refused in plain sight has its dialog,
 * and "Application failed" then leaves the page. A merchant whose credit is approved already is led to it.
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
      // A covered page asks again when it is back.
      if (isInFront && !hasRedirected.current) hasRedirected.current = replaceCurrentWithCreditUseInfo(navigation)
    },
    onFailure(failure) {
      if (isInFront && isUntold(failure) && !handleInitPageLoadError(failure)) ErrorHandlers.queryProgress(failure)
    },
  })
  return { ...page, interceptBackIfModalActive }
}
