import { bettingRoutes } from '../pages/bills/betting/routes'
import { quickRechargeRoutes } from '../pages/bills/quickRecharge/routes'
import { tariffPlanRoutes } from '../pages/bills/tariffPlan/routes'
import { ussdRoutes } from '../pages/bills/ussd/routes'
import { developerRoutes } from '../pages/developer/routes'
import { loanBankRoutes } from '../pages/loan/bank/routes'
import { creditRoutes } from '../pages/loan/credit/routes'
import { creditNodesRoutes } from '../pages/loan/creditNodes/routes'
import { creditVerifyRoutes } from '../pages/loan/creditVerify/routes'
import { identityRoutes } from '../pages/loan/identity/routes'
import { remitRoutes } from '../pages/remit/routes'
import type { Routes } from '../pages/route'
import { compensationRoutes } from '../pages/transactions/compensation/routes'
import { transactionDetailsRoutes } from '../pages/transactions/details/routes'
import { guaranteeRoutes } from '../pages/transactions/guarantee/routes'
import { monthlyOverviewRoutes } from '../pages/transactions/overview/routes'
import { transactionReceiptRoutes } from '../pages/transactions/receipt/routes'
import { splitBillRoutes } from '../pages/transactions/splitBill/routes'
import { vozuRirRoutes } from '../pages/vozurir/routes'

/** All screens of the layer. Every feature adds its routes here, and nowhere else. */
export const routes: Routes = {
  ...bettingRoutes,
  ...quickRechargeRoutes,
  ...tariffPlanRoutes,
  ...ussdRoutes,
  ...loanBankRoutes,
  ...creditRoutes,
  ...creditNodesRoutes,
  ...creditVerifyRoutes,
  ...identityRoutes,
  ...remitRoutes,
  ...compensationRoutes,
  ...transactionDetailsRoutes,
  ...guaranteeRoutes,
  ...monthlyOverviewRoutes,
  ...transactionReceiptRoutes,
  ...splitBillRoutes,
  ...vozuRirRoutes,
  ...developerRoutes,
  NotFoundPage: { screen: () => import('../components/NotFoundPage') },
}

/** From the page names that the host sends to route names. */
export const routerMap = new Map(
  Object.entries(routes).flatMap(([route, { pageNames = [] }]) => [route, ...pageNames].map(page => [page, route])),
)

/** Route names, and the host's names for them, of the screens that follow dark mode. */
export const switchThemeRoutes = Object.entries(routes).flatMap(([route, { followsDarkMode, pageNames = [] }]) =>
  followsDarkMode ? [route, ...pageNames] : [],
)
