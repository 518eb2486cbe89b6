import RNBridge from 'app/bridge'
import { pageToWebView, rnPrefix } from 'app/bridge/links'
import { getQueryObject } from 'app/utils'
import { Linking } from 'react-native'

/** Opens the link that the server has set for a button. `jumpParams` is a query text. */
export function gotoPage(jumpType: string, link: string | null | undefined, jumpParams?: string | null) {
  if (!link) return
  const params = jumpParams ? getQueryObject(`?${jumpParams}`) : undefined
  switch (jumpType) {
    case '0':
      return RNBridge.navigateToPage(link, params)
    case '1':
    case '2':
      return pageToWebView(link)
    case '6':
      return RNBridge.navigateToPage(`${rnPrefix()}${link}`, params)
    default:
      Linking.canOpenURL(link)
        .then(canOpen => (canOpen ? Linking.openURL(link) : undefined))
        .catch(() => {})
  }
}

/**
 * A link that came as a start parameter, if it is a path of our own. Anyone can send a link that sets the parameter, and
 * "//host" is a foreign page, too.
 */
export const ownPath = (link: string | undefined) => (/^\/(?![/\\])/.test(link ?? '') ? link : undefined)
