import { useOpeningLoader } from 'app/bridge/hostLoader'
import { isAndroid } from 'app/utils'

/** True while the host's opening dialog covers the screen, so that no other loader is needed. */
export function useOpeningCover(params: object | undefined, isLoading: boolean) {
  return useOpeningLoader(params, isLoading) && isAndroid()
}
