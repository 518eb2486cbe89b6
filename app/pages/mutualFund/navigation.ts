import RNBridge, { type Navigation } from 'app/bridge'
import { onAutoCheckKey } from 'app/utils'
import type { FundParams } from './constants'

/** Also where a link of the host carries them. */
export const fundOf = (params: FundParams | undefined): FundParams => ({
  fundId: onAutoCheckKey('fundId', params),
  fundName: onAutoCheckKey('fundName', params),
})

/** Closes so many screens; the layer, when none would be left. */
export function closeScreens(navigation: Navigation, count: number) {
  if (!navigation.isFocused()) return
  if (navigation.getState().index >= count) navigation.pop(count)
  else RNBridge.exit()
}
