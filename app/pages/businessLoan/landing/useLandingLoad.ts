import type { Navigation } from 'app/bridge'
import { handleCreditAlreadyApprovedRedirect } from 'app/dialogs'
import { useLoad } from 'app/request'
import { useRef } from 'react'
import { useOnFrontAgain } from '../shared/useOnFrontAgain'

/** Loads a landing, and again each time it is in front. A merchant whose credit is approved already is led to it. */
export function useLandingLoad<Data>(navigation: Navigation, ask: () => Promise<Data>) {
  const hasRedirected = useRef(false)
  const page = useLoad(ask, {
    onFailure: error => void handleCreditAlreadyApprovedRedirect(error, navigation, hasRedirected),
  })
  useOnFrontAgain(page.refresh)
  return page
}
