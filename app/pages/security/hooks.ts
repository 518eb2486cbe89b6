import { type Navigation, useOnPageResume } from 'app/bridge'
import { useOnRefocus } from 'app/utils'

/** Calls back when the member returns to this screen, from another one or from a page of the host. */
export function useOnReturn(navigation: Navigation, callback: () => unknown) {
  useOnRefocus(callback)
  useOnPageResume(() => navigation.isFocused() && callback())
}
