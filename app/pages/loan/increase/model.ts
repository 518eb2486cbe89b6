import type { Navigation, RouteName } from 'app/bridge'
import { hexToRgba, isValidHexColor } from 'app/utils'
import { openLoanTab } from '../shared/loanTab'

/** Goes back to the topmost screen with that name, or else to the host's loan home. */
export function popToPage(navigation: Navigation, name: RouteName) {
  const routes = navigation.getState()?.routes ?? []
  const place = routes.findLastIndex(route => route.name === name)
  if (place < 0) openLoanTab()
  else if (place < routes.length - 1) navigation.pop(routes.length - 1 - place)
}

/** The "#" may be missing. Returns the text unchanged unless it is a hexadecimal colour. */
export function withOpacity(color: string | undefined, alpha: number) {
  const text = color?.trim() ?? ''
  const hex = text.replace(/^#?/, '#')
  return isValidHexColor(hex) ? hexToRgba(hex, alpha) : text
}
