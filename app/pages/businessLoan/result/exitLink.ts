import RNBridge from 'app/bridge'
import { readJson, removeText } from 'app/platform/storage'

const KEY = '@business_loan/pending_exit_url_v1'
const LIFETIME_MS = 10_000

/** Names under which the same screen is known, by the name asked for. */
const ALIASES: Record<string, string[]> = {
  BusinessLoanPreEntry: ['BusinessLoanPreEntry', 'BusinessLoanPre'],
  BusinessLoanPre: ['BusinessLoanPre', 'BusinessLoanPreEntry'],
  BusinessLoanCreditApplyCompt: ['BusinessLoanCreditApplyCompt', 'BusinessLoanPreEntry', 'BusinessLoanPre'],
}
export const resolveBusinessLoanRouteAliases = (routeName: string) => ALIASES[routeName] ?? [routeName]

/** The screen of this layer that a host link names, if it names one. */
export function parseRnModuleName(url: string) {
  const value = /[?&]rn_module_name=([^&]*)/i.exec(url)?.[1]
  if (!value) return undefined
  try {
    return decodeURIComponent(value).trim() || undefined
  } catch {
    return value.trim() || undefined
  }
}

/** The link is used at most once, and a broken record does not stay. */
export async function takePendingBusinessLoanExitUrl(): Promise<string | undefined> {
  const { url, ts } = (await readJson<{ url?: unknown; ts?: unknown }>(KEY)) ?? {}
  await removeText(KEY)
  const isValid = typeof url === 'string' && typeof ts === 'number' && Date.now() - ts <= LIFETIME_MS
  return isValid ? url.trim() || undefined : undefined
}

/**
 * A business-loan result that left for another screen of this layer may have closed the layer on its way: opens that
 * screen now, unless the layer was started on it. Returns what calls this off.
 */
export function consumePendingBusinessLoanExitUrlOnAppStart(pageName?: string) {
  let isCancelled = false
  takePendingBusinessLoanExitUrl()
    .then(url => {
      const target = url && parseRnModuleName(url)
      if (isCancelled || !url || !target) return
      if (pageName && [target, ...resolveBusinessLoanRouteAliases(target)].includes(pageName)) return
      RNBridge.navigateToPage(url)
    })
    .catch(() => {})
  return () => {
    isCancelled = true
  }
}
