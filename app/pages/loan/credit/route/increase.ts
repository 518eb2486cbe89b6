import RNBridge, { type Navigation, runTimeRoute } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { LOAN_PRODUCT } from 'app/constants'
import { toastFailure } from 'app/request'
import { type IncreaseRoute, queryLatestStatus, submit } from '../../api/premiumIncreaseService'
import { RNPageMap } from './pages'

/** The steps of a premium increase. They are screens of a credit application, but no route opens them. */

export const CREDIT_INCREASE_SCREEN = {
  PREMIUM_LANDING: 'CreditIncreasePremiumLanding',
  WAITING: 'CreditIncreaseWaiting',
  FAIL: 'CreditIncreaseFail',
} as const
export const CREDIT_INCREASE_FAIL_ROUTE = CREDIT_INCREASE_SCREEN.FAIL
export const CREDIT_INCREASE_REVIEWING_ROUTE = 'LoanReviewing'

/** The token has to equal one of the map's keys; containing one is not enough. */
export function resolveRouteScreenName(pageUrl: unknown) {
  const token = typeof pageUrl === 'string' ? pageUrl.toLowerCase() : ''
  return Object.hasOwn(RNPageMap, token) ? RNPageMap[token] : undefined
}

export const buildCreditIncreaseRouteParams = (applyId: string) => ({
  applyId,
  loanProduct: LOAN_PRODUCT.INSTALLMENT_LOAN,
  isHighValueIncrease: true,
})

export const navigateToCreditIncreaseReviewing = (navigation: Navigation) =>
  navigation.navigate(CREDIT_INCREASE_REVIEWING_ROUTE)

/** Opens the first of the pages, and passes it the others. Returns false if there is no screen for it. */
function openStep(navigation: Navigation, increaseOrderNo: string, [page, ...nextPages]: unknown[]) {
  const screen = resolveRouteScreenName(page)
  if (!screen) return false
  navigation.push(runTimeRoute(screen), { ...buildCreditIncreaseRouteParams(increaseOrderNo), nextPages })
  return true
}

/** Opens the route's first step; each step then opens the next. */
export function navigateByQueryRouteData(navigation: Navigation, increaseOrderNo: string, routeData?: IncreaseRoute) {
  const pages = routeData?.routePages?.map(page => page?.pageUrl) ?? []
  if (!openStep(navigation, increaseOrderNo, pages)) navigateToCreditIncreaseReviewing(navigation)
}

/** Rejects unless the order has been submitted: the reply may have been lost, and a second attempt is refused. */
async function findHandedIn(increaseOrderNo: string, error: unknown) {
  const { data } = await queryLatestStatus().catch(() => ({ data: undefined }))
  if (data?.increaseOrderNo !== increaseOrderNo || !data.status || data.status === 'INIT') throw error
}

/** Submits the order, then replaces the last step with the waiting page. */
async function handInIncrease(navigation: Navigation, increaseOrderNo: string) {
  try {
    await behindHostLoader(() => submit({ increaseOrderNo }).catch(error => findHandedIn(increaseOrderNo, error)))
  } catch (error) {
    return toastFailure(error, undefined, RNBridge.showLongToast)
  }
  if (navigation.isFocused()) navigation.replace(CREDIT_INCREASE_SCREEN.WAITING, { increaseOrderNo })
}

/** Finishes a step: opens the next one, or submits the order. */
export async function goOnWithIncrease(
  navigation: Navigation,
  { applyId = '', nextPages = [] }: { applyId?: string; nextPages?: unknown[] },
) {
  if (!openStep(navigation, applyId, nextPages)) await handInIncrease(navigation, applyId)
}
