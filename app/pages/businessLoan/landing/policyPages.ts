/*
 * Opens the privacy policy and the credit agreement. An address given by the caller goes straight
 * to RNBridge.navigateToPage; without one, the kind and the scope select a built-in document that
 * opens in the web view. The hooks hold no state and only bind a kind and a scope.
 */
import RNBridge from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { isFastClick, isIOS } from 'app/utils'
import { quietly } from '../shared/quietly'

type Kind = 'privacy-policy' | 'credit-agreement'
type Scope = 'business-loan' | 'general'
type Params = Record<string, unknown>

/**
 * The Record type demands an entry for each pair of kind and scope, so openDocument can look one
 * up without a check. defaults are the weakest values and give way to all others.
 */
const DOCUMENTS: Record<Kind, Record<Scope, { path: string; defaults?: Params }>> = {
  'privacy-policy': {
    'business-loan': { path: '/velto/ng/protocol/business/pp' },
    general: { path: '/h5/policy/ng/privacy-policy' },
  },
  'credit-agreement': {
    'business-loan': { path: '/velto/ng/protocol/business/credit-limit-application' },
    general: { path: '/h5/protocol/credit-agreement', defaults: { loanAmount: 10000, accountType: '6' } },
  },
}

/** The business loan's documents are on the partner bank's site. */
const baseOf = (scope: Scope) => (scope === 'business-loan' ? RNBridge.getVeltoBaseURL() : RNBridge.getBaseURL())

/**
 * The platform's own address comes first, then the common one. Empty texts count as absent, so the
 * result is a usable text or undefined.
 */
export const selectPlatformUrl = (androidUrl?: string, iosUrl?: string, commonUrl?: string) =>
  (isIOS() ? iosUrl : androidUrl) || commonUrl || undefined

/** Parses the query of a URL. Values that look like numbers become numbers. */
export function parseApiUrl(text: string): { url: string; params: Params } {
  // Only the first question mark separates the query; later ones are joined back. "page?a=1&b=x?y"
  // gives the url "page", a as the number 1 and b as "x?y".
  const [url = '', ...query] = text.trim().split('?')
  try {
    const pairs = query
      .join('?')
      .split('&')
      .flatMap(piece => {
        const [name, encoded] = piece.split('=')
        // Skips pieces without a name or an equals sign, such as the empty piece of a URL without
        // a query. "a=" is kept, with an empty text.
        if (!name || encoded === undefined) return []
        const value = decodeURIComponent(encoded)
        // The empty text is tested first, because Number('') is 0 and would turn a blank value
        // into a number.
        return [[decodeURIComponent(name), value === '' || Number.isNaN(Number(value)) ? value : Number(value)]]
      })
    // If a name occurs twice, the last one wins.
    return { url, params: Object.fromEntries(pairs) }
  } catch {
    // decodeURIComponent throws on a malformed percent sequence. The whole text then serves as the
    // address, without parameters.
    return { url: text, params: {} }
  }
}

/**
 * For the agreement, later sources win: the document's defaults, the custom URL's query, the
 * caller's values, and last repaymentDate, which is always the current time. So a default
 * loanAmount of 10000 gives way to 500 from the query, and that to the caller's own.
 */
function openDocument(kind: Kind, scope: Scope, { customUrl, ...own }: Params & { customUrl?: string }) {
  const { path, defaults } = DOCUMENTS[kind][scope]
  const { url, params } = customUrl ? parseApiUrl(customUrl) : { url: baseOf(scope) + path, params: {} }
  if (kind === 'privacy-policy') pageToWebView(url)
  else pageToWebView(url, { ...defaults, ...params, ...own, repaymentDate: new Date().toISOString() })
}

export function useWebViewNavigation(kind: Kind, scope: Scope = 'general') {
  return {
    navigate: (options: Params & { customUrl?: string } = {}) => quietly(() => openDocument(kind, scope, options)),
  }
}

export default useWebViewNavigation

/**
 * The default scope is general here but business-loan for the credit agreement, so name the scope
 * where it matters.
 */
export function usePrivacyPolicyNavigation(scope: Scope = 'general') {
  const { navigate } = useWebViewNavigation('privacy-policy', scope)
  const navigateToPrivacyPolicy = (url?: string, params: Params = {}, androidUrl?: string, iosUrl?: string) => {
    const given = selectPlatformUrl(androidUrl, iosUrl, url)
    if (given) RNBridge.navigateToPage(given, params)
    else navigate(params)
  }
  return { navigateToPrivacyPolicy }
}

type Addresses = { apiUrl?: string; apiUrlAndroid?: string; apiUrliOS?: string }

export function useCreditAgreementNavigation(scope: Scope = 'business-loan') {
  const { navigate } = useWebViewNavigation('credit-agreement', scope)
  const navigateToCreditAgreement = (record: Addresses & Params = {}) => {
    // Takes the addresses out, so that only the remaining fields travel on as parameters of the
    // document.
    const { apiUrl, apiUrlAndroid, apiUrliOS, ...params } = record
    const given = selectPlatformUrl(apiUrlAndroid, apiUrliOS, apiUrl)
    if (given) RNBridge.navigateToPage(given, params)
    else navigate(params)
  }
  return { navigateToCreditAgreement }
}

/** The two actions of a landing's consent line. */
export function useConsentLinks() {
  const { navigateToCreditAgreement } = useCreditAgreementNavigation('business-loan')
  const { navigateToPrivacyPolicy } = usePrivacyPolicyNavigation('business-loan')
  // Called without an address, so both open the built-in business-loan documents. A fast second
  // tap stops at the first operand, and void keeps the handlers from returning anything.
  return {
    onShowAgreement: () => void (isFastClick() || navigateToCreditAgreement()),
    onShowPrivacyPolicy: () => void (isFastClick() || navigateToPrivacyPolicy()),
  }
}
