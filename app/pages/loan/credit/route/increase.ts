import RNBridge, { type Navigation, runTimeRoute } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { LOAN_PRODUCT } from 'app/constants'
import { toastFailure } from 'app/request'
import { type IncreaseRoute, queryLatestStatus, submit } from '../../api/premiumIncreaseService'
import { RNPageMap } from './pages'

/** The way through the steps of a premium increase. They are those of a credit application, but no route moves them. */

export const CREDIT_INCREASE_SCREEN = {
  PREMIUM_LANDING: 'CreditIncreasePremiumLanding',
  WAITING: 'CreditIncreaseWaiting',
  FAIL: 'CreditIncreaseFail',
} as const
export const CREDIT_INCREASE_FAIL_ROUTE = CREDIT_INCREASE_SCREEN.FAIL
export const CREDIT_INCREASE_REVIEWING_ROUTE = 'LoanReviewing'

/** The token has to be one of the map's keys; holding one is not enough. */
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

/** Opens the first of the pages, and hands it the rest. Tells whether there is a screen for it. */
function openStep(navigation: Navigation, increaseOrderNo: string, [page, ...nextPages]: unknown[]) {
  const screen = resolveRouteScreenName(page)
  if (!screen) return false
  navigation.push(runTimeRoute(screen), { ...buildCreditIncreaseRouteParams(increaseOrderNo), nextPages })
  return true
}

/** Opens the route's first step, which walks the rest itself. */
export function navigateByQueryRouteData(navigation: Navigation, increaseOrderNo: string, routeData?: IncreaseRoute) {
  const pages = routeData?.routePages?.map(page => page?.pageUrl) ?? []
  if (!openStep(navigation, increaseOrderNo, pages)) navigateToCreditIncreaseReviewing(navigation)
}

/** Rejects unless the order has left the member's hands: the reply to a hand-in may be lost, and a second one is refused. */
async function findHandedIn(increaseOrderNo: string, error: unknown) {
  const { data } = await queryLatestStatus().catch(() => ({ data: undefined }))
  if (data?.increaseOrderNo !== increaseOrderNo || !data.status || data.status === 'INIT') throw error
}

/** Hands the order in and puts the waiting page in the last step's place. */
async function handInIncrease(navigation: Navigation, increaseOrderNo: string) {
  try {
    await behindHostLoader(() => submit({ increaseOrderNo }).catch(error => findHandedIn(increaseOrderNo, error)))
  } catch (error) {
    return toastFailure(error, undefined, RNBridge.showLongToast)
  }
  if (navigation.isFocused()) navigation.replace(CREDIT_INCREASE_SCREEN.WAITING, { increaseOrderNo })
}

/** Ends a step: opens the next one, or hands the order in. */
export async function goOnWithIncrease(
  navigation: Navigation,
  { applyId = '', nextPages = [] }: { applyId?: string; nextPages?: unknown[] },
) {
  if (!openStep(navigation, applyId, nextPages)) await handInIncrease(navigation, applyId)
}
