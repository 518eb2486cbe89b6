/*
 * Supplies the savings view with a plan's display name, its status text and the links to the
 * host's pages, which differ in scheme and parameter names between iOS and Android.
 */
import { isIOS } from 'app/utils'
import type { FixedSavingPlan } from '../types'

/**
 * A blank goal or product name is skipped; with both blank, 30 days gives "30-fixed-day".
 */
export const getShowName = ({ goal, productName, durationDay = 0 }: FixedSavingPlan) =>
  [goal, productName].find(name => name?.trim()) ?? `${durationDay}-fixed-day`

const STATUS_TEXTS: Record<number, string> = { 2: 'Active', 3: 'Withheld', 4: 'Paid', 5: 'Broken' }

/**
 * Missing and unlisted statuses, such as 0 or 1, read "Processing".
 */
export const getStatusText = (planStatus = 0) => STATUS_TEXTS[planStatus] ?? 'Processing'

/** The host's savings pages. */
export const savingLinks = {
  create: (productId: number, days: number) =>
    isIOS()
      ? `kovalo://saving/createPage?productId=${productId}&duration_day=${days}`
      : `arouter://manage_money/create_plan_activity?product_id=${productId}&duration_day=${days}`,
  plan: (orderId = '') =>
    isIOS()
      ? `kovalo://saving/plan_detail?orderId=${orderId}&transType=r1`
      : `arouter://manage_money/plan_detail_activity?orderNo=${orderId}&transType=r1`,
  keepEarning: () =>
    isIOS() ? 'kovalo://saving/creatplan' : 'arouter://manage_money/loading_activity?savingNewer=true',
}
