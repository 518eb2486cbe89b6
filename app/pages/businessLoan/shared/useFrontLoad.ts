import type { Navigation } from 'app/bridge'
import { isUntold, useLoad } from 'app/request'
import { useRef } from 'react'
import { handleCreditAlreadyApprovedRedirect } from './dialogs'
import { ErrorHandlers } from './errors'
import { useInitPageApplicationFailedErrorHandler } from './useInitPageApplicationFailedErrorHandler'
import { useIsScreenInFront, useOnFrontAgain } from './useOnFrontAgain'

/**
 * Loads a page, and again each time it is in front. A refusal that leaves nothing to show has its dialog, and "Application
 * failed" then leaves the page. A merchant whose credit is approved already is led to it.
 */
export function useFrontLoad<Data>(
  navigation: Navigation,
  ask: () => Promise<Data>,
  options: Parameters<typeof useLoad<Data>>[1] = {},
) {
  const hasRedirected = useRef(false)
  const isInFront = useIsScreenInFront()
  const { handleInitPageLoadError, interceptBackIfModalActive } = useInitPageApplicationFailedErrorHandler(navigation)
  const page = useLoad(ask, {
    ...options,
    onFailure(failure) {
      // A covered page loads again when it is back.
      if (!isInFront || handleCreditAlreadyApprovedRedirect(failure, navigation, hasRedirected)) return
      const showsMore = page.data !== undefined && !options.emptiesOnFailure
      if (showsMore || !isUntold(failure) || handleInitPageLoadError(failure)) return
      ErrorHandlers.queryProgress(failure)
    },
  })
  useOnFrontAgain(page.refresh)
  return { ...page, interceptBackIfModalActive }
}
