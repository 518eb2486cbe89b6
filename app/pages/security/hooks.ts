import type { Navigation } from 'app/bridge'
import { useLoadOnResume } from 'app/request'
import { useOnRefocus } from 'app/utils'

/**
 * Calls back when the member returns to this screen, from another one or from a page of the host. Not after `lastError`
 * has led to the host's sign-in: who leaves that would be sent there again.
 */
export function useOnReturn(navigation: Navigation, callback: () => unknown, lastError?: unknown) {
  useOnRefocus(callback)
  useLoadOnResume(() => navigation.isFocused() && callback(), lastError)
}
