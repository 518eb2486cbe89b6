import { StackActions } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { showFinanceTab } from 'app/pages/loan/shared/loanTab'
import { readJson, removeText, writeJson } from 'app/platform/storage'
import { ageOf, isIOS, wait } from 'app/utils'

// The root view loads this file at every start: do not import screens or stores.

const KEY = '@business_loan/pending_exit_url_v1'
const LIFETIME_MS = 10_000

/** Other names of the same screen, in the order to look for them. */
const ALIASES: Record<string, string[]> = {
  BusinessLoanPreEntry: ['BusinessLoanPreEntry', 'BusinessLoanPre'],
  BusinessLoanPre: ['BusinessLoanPre', 'BusinessLoanPreEntry'],
  BusinessLoanCreditApplyCompt: ['BusinessLoanCreditApplyCompt', 'BusinessLoanPreEntry', 'BusinessLoanPre'],
}
export const resolveBusinessLoanRouteAliases = (routeName: string) => ALIASES[routeName] ?? [routeName]

/** The screen of this layer in a host link; undefined if there is none. */
export function parseRnModuleName(url: string) {
  const value = /[?&]rn_module_name=([^&]*)/i.exec(url)?.[1]
  if (!value) return undefined
  try {
    return decodeURIComponent(value).trim() || undefined
  } catch {
    return value.trim() || undefined
  }
}

export const stashPendingBusinessLoanExitUrl = (url: string) => writeJson(KEY, { url, ts: Date.now() })

/** Returns the link only once. A broken record is removed too. */
export async function takePendingBusinessLoanExitUrl(): Promise<string | undefined> {
  const { url, ts } = (await readJson<{ url?: unknown; ts?: unknown }>(KEY)) ?? {}
  await removeText(KEY)
  const isValid = typeof url === 'string' && typeof ts === 'number' && ageOf(ts) <= LIFETIME_MS
  return isValid ? url.trim() || undefined : undefined
}

/**
 * On Android the home tab may be a container of this layer too. It starts just before the link's own container and
 * finds the link first. So if this run has passed the link to the host, wait this long for its screen.
 */
const OPENING_TAKES_MS = 1500
const thisRun: { handedOver?: string; startedSince: unknown[] } = { startedSince: [] }

/**
 * If a business-loan result has left for another screen of this layer, that may have closed the layer first. Then this
 * opens the screen, unless the layer was started with it. Returns the function that cancels this.
 */
export function consumePendingBusinessLoanExitUrlOnAppStart(pageName?: string) {
  let isCancelled = false
  thisRun.startedSince.push(pageName)
  takePendingBusinessLoanExitUrl()
    .then(async url => {
      const isUnderWay = !!url && url === thisRun.handedOver
      if (isUnderWay) await wait(OPENING_TAKES_MS)
      const started = isUnderWay ? thisRun.startedSince : [pageName]
      const target = url && parseRnModuleName(url)
      if (isCancelled || !url || !target) return
      if (resolveBusinessLoanRouteAliases(target).some(name => started.includes(name))) return
      RNBridge.navigateToPage(url)
    })
    .catch(() => {})
  return () => {
    isCancelled = true
  }
}

/** Closes the business loan's screens, and asks the host to open the link. */
export async function navigateBusinessLoanExitUrlClearingHosts(url: string, navigation: Navigation) {
  if (parseRnModuleName(url)) await stashPendingBusinessLoanExitUrl(url)
  Object.assign(thisRun, { handedOver: url.trim(), startedSince: [] })
  if (isIOS()) {
    RNBridge.popToNativeRoot(navigation)
    RNBridge.navigateToPage(url, { closeSelf: true })
  } else {
    showFinanceTab({ closeSelf: true })
    RNBridge.navigateToPage(url)
  }
}

export const isRefreshBottomButtonText = (text: unknown) =>
  typeof text === 'string' && text.trim().toLowerCase() === 'refresh'

interface NavigatorState {
  routes?: readonly { name: string; state?: NavigatorState }[]
}

/** Looks into nested navigators too. */
export const findRouteNameInNavigationState = (state: NavigatorState | undefined, routeName: string): boolean =>
  !!state?.routes?.some(route => route.name === routeName || findRouteNameInNavigationState(route.state, routeName))

type Navigator = Pick<Navigation, 'getState' | 'dispatch'> & { getParent?(): Navigator | undefined }

/** Pops to the screen, or to one of its aliases. Returns false if neither this navigator nor a parent has it. */
export function tryPopToRouteInNavigation(navigation: Navigator | undefined, routeName: string): boolean {
  if (!navigation) return false
  const names: string[] = navigation.getState()?.routes.map(({ name }) => name) ?? []
  const found = resolveBusinessLoanRouteAliases(routeName).find(alias => names.includes(alias))
  if (!found) return tryPopToRouteInNavigation(navigation.getParent?.(), routeName)
  const above = names.length - 1 - names.indexOf(found)
  if (above > 0) navigation.dispatch(StackActions.pop(above))
  return true
}
