/*
 * Turns the market's reply and the member's policies into what the screens show, and opens the
 * right screen for a product or a policy.
 */
import type { Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { ok_str } from 'app/utils'
import { CLICK, logClick } from './analytics'
import { InsuranceType, PolicyStatus, warrantyPage } from './constants'
import { openProduct } from './navigation'
import { dayText } from './rules'
import type { Category, Policy, Product } from './types'

/** The lists of products in the market's reply, wherever they stand, each with the title beside it. */
export function categoriesIn(held: unknown, title = 'Insurance'): Category[] {
  // Ends the recursion at text, numbers and missing parts.
  if (typeof held !== 'object' || held === null) return []
  // One entry with a code is enough for the whole array to count as a product list, and the search
  // goes no deeper there.
  if (Array.isArray(held) && held.some(entry => ok_str(entry, 'insuranceCode'))) return [{ title, products: held }]
  // `{ title: 'Health', list: [{ insuranceCode: 'a' }] }` gives one category titled "Health". A
  // title reaches only the level directly below it; without one, `undefined` brings back the
  // default "Insurance".
  return Object.values(held).flatMap(part => categoriesIn(part, ok_str(held, 'title') || undefined))
}

export function openOffer(navigation: Navigation | undefined, product: Product) {
  const { insuranceType, insuranceCode, insuranceName, orgLogoImageUrl: topIconUrl } = product
  openProduct(navigation, insuranceType, { insuranceCode, insuranceName, topIconUrl })
  logClick('InsuranceMarket_Get', insuranceName, CLICK)
}

const STATUSES: Record<number, string> = {
  [PolicyStatus.Inactive]: 'Inactive',
  [PolicyStatus.Active]: 'Active',
  [PolicyStatus.Expired]: 'Expired',
  [PolicyStatus.Pending]: 'Pending',
  [PolicyStatus.Suspension]: 'Suspension',
}

/**
 * An unknown status gives empty text.
 */
export const statusText = (status = 0) => STATUSES[status] ?? ''

/**
 * Both dates are needed; with only one the period still reads "Updating...".
 */
export const coverPeriod = ({ effectDate, expireDate }: Policy) =>
  effectDate && expireDate ? `${dayText(effectDate)} - ${dayText(expireDate)}` : 'Updating...'

export const openDetail = (navigation: Navigation | undefined, { policyNo, orderId, insuranceName }: Policy) =>
  navigation?.navigate('MyPolicies', { policyNo, orderId, insuranceName, isLocalJump: true })

/**
 * Screen warranties leave before the click is logged. Other policies are logged in any case, but
 * open only if their type is a key of `InsuranceType`; a missing type counts as 0.
 */
export function openPolicy(navigation: Navigation | undefined, policy: Policy) {
  const { insuranceCode, insuranceName, insuranceType = 0, orderId } = policy
  // A screen warranty is managed on the web.
  if (insuranceCode?.includes('spx')) return pageToWebView(warrantyPage(orderId))
  logClick('InsuranceMyPolicy_Detail', insuranceName, CLICK)
  if (insuranceType in InsuranceType) openDetail(navigation, policy)
}
