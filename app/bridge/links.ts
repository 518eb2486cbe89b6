import { isIOS } from 'design-kit/platform'
import { getENVData } from './environment'
import RNBridge, { type Navigation, runTimeRoute } from './index'
import type { RouteArguments, RouteName } from './navigation'

/** Opens a page in the host's web view: a full address, or a path under the product's web pages. */
export function pageToWebView(path: string | null | undefined, params: object = {}) {
  const url = path?.startsWith('http') ? path : getENVData().h5BaseUrl + (path ?? '')
  const extras: Record<string, unknown> = { ...params }
  // A link's own query may hold a pair named `url`; it must not replace the page.
  delete extras.url
  if (extras.extra_title) Object.assign(extras, { title: extras.extra_title, navigationBarHidden: 'false' })
  else extras.navigationBarHidden = 'true'
  RNBridge.navigateToPage('/common/webview', { url, ...extras })
}

const onThisPhone = (path: string) => (isIOS() ? path : `arouter://${path}`)
const screenLink = () => onThisPhone('coreImpl/rn_host')

/** Followed by a route name, this is the link with which the host opens that screen in a container of its own. */
export const rnPrefix = () => `${screenLink()}?rn_module_name=`

/** Has the host open a screen of the layer in a container of its own. */
export const pageToScreen = <Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>) =>
  RNBridge.navigateToPage(`${rnPrefix()}${name}`, params ?? {})

/**
 * The parameters after a link's first "?", not decoded, and cut at a second "=". An address within the link ends at its
 * own "?"; what follows there counts as a parameter of the link.
 */
function pairsOf(link: string): Record<string, string> {
  const query = link.slice(link.indexOf('?') + 1)
  const pairs = query
    .split('&')
    .flatMap(piece => piece.split('?', 2))
    .map(pair => pair.split('=', 2))
  return Object.fromEntries(pairs.filter(([key, value]) => key && value))
}

/** Opens what a link points to: a screen of this layer, a web page or a page of the host. */
export function pageToAppPage(link: string | null | undefined, navigation: Pick<Navigation, 'navigate'>) {
  if (!link) return
  const pairs = pairsOf(link)

  if (link.startsWith(screenLink())) {
    const { rn_module_name: screen, ...params } = pairs
    if (screen) navigation.navigate(runTimeRoute(screen), params)
  } else if (link.startsWith(onThisPhone('common/webview'))) {
    if (pairs.url) pageToWebView(pairs.url, pairs)
  } else if (/^https?:\/\//.test(link)) {
    pageToWebView(link, pairs)
  } else {
    RNBridge.navigateToPage(link)
  }
}

/** The home tab of the host app. */
export function pageToAppHome() {
  if (isIOS()) RNBridge.navigateToPage('kovalo://main/home')
  else RNBridge.navigateToPage('/main/home', { tab: 'home' })
}

/** Where the user puts money into the wallet. */
export const pageToAddMoney = () =>
  RNBridge.navigateToPage(isIOS() ? 'kovalo://main/fundsupport' : '/cashin_out/add_money')

/** The host's customer-service chat. */
export const pageToCustomerService = (extra_type: string) => RNBridge.navigateToPage('/main/echat', { extra_type })

export const pageToOrderCustomerService = (linkUrl: string) => RNBridge.navigateToPage('/main/echat', { linkUrl })

/** The customer-service pages, entered from an order. */
export const pageToOrderDetialCS = () => pageToOrderCS('order')

export const pageToOrderCS = (entryType: string) => pageToWebView(`/customer-service/homePage?entryType=${entryType}`)

export const pageToFeedback = (orderNo: string) =>
  pageToWebView(`/merchant-dispute/dispute-submit.html?platform=c&orderNo=${orderNo}`)

/** A link of the back-end, with one address for each platform. */
export interface PlatformLink {
  iosUrl?: string
  androidUrl?: string
}

/** Opens the address for this phone's platform, if there is one. */
export function pageToPlatformLink({ iosUrl, androidUrl }: PlatformLink) {
  const link = isIOS() ? iosUrl : androidUrl
  if (link) RNBridge.navigateToPage(link)
}
