import RNBridge, { type Navigation } from 'app/bridge'
import { onAutoCheckKey } from 'app/utils'
import type { FundParams } from './constants'

/** The fund that a screen was opened for, also if the host has put it into a link. */
export const fundOf = (params: FundParams | undefined): FundParams => ({
  fundId: onAutoCheckKey('fundId', params),
  fundName: onAutoCheckKey('fundName', params),
})

/** Closes this many screens, or the whole layer if none would be left. */
export function closeScreens(navigation: Navigation, count: number) {
  if (!navigation.isFocused()) return
  if (navigation.getState().index >= count) navigation.pop(count)
  else RNBridge.exit()
}
