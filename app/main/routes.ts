/*
 * Joins the route records of all features into one table and derives from it what `MainStack`
 * needs. `joinRoutes` takes each feature's list by itself and throws when two screens answer to
 * the same name. The result is used under two types: `records` keeps the exact names for the type
 * check, while `routes` is the same object for a lookup by any text. `routerMap` leads from each
 * name to its route, and `MainStack` registers one screen for each of its entries;
 * `switchThemeRoutes` decides which of them may turn dark. Both are computed once on import and
 * don't notice a route added to `routes` afterwards.
 */
import { bettingRoutes } from 'app/pages/bills/betting/routes'
import { dataSharingRoutes } from 'app/pages/bills/dataSharing/routes'
import { flashSaleRoutes } from 'app/pages/bills/flashSale/routes'
import { giftCardRoutes } from 'app/pages/bills/giftCard/routes'
import { billHistoryRoutes } from 'app/pages/bills/history/routes'
import { payCodeRoutes } from 'app/pages/bills/payCode/routes'
import { quickRechargeRoutes } from 'app/pages/bills/quickRecharge/routes'
import { tariffPlanRoutes } from 'app/pages/bills/tariffPlan/routes'
import { tripRoutes } from 'app/pages/bills/trip/routes'
import { ussdRoutes } from 'app/pages/bills/ussd/routes'
import { ussdOrderRoutes } from 'app/pages/bills/ussdOrder/routes'
import { businessInfoRoutes } from 'app/pages/businessLoan/businessInfo/routes'
import { businessCreditRoutes } from 'app/pages/businessLoan/credit/routes'
import { creditUseRoutes } from 'app/pages/businessLoan/creditUse/routes'
import { businessLoanFormRoutes } from 'app/pages/businessLoan/form/routes'
import { businessLoanLandingRoutes } from 'app/pages/businessLoan/landing/routes'
import { businessLoanNodeRoutes } from 'app/pages/businessLoan/nodes/routes'
import { businessLoanResultRoutes } from 'app/pages/businessLoan/result/routes'
import { cardAgentRoutes } from 'app/pages/cards/agent/routes'
import { debitCardRoutes } from 'app/pages/cards/debit/routes'
import { developerRoutes } from 'app/pages/developer/routes'
import { earningsRoutes } from 'app/pages/earnings/routes'
import { insuranceRoutes } from 'app/pages/insurance/routes'
import { borrowRoutes } from 'app/pages/loan/borrow/routes'
import { cardCreditRoutes } from 'app/pages/loan/cardCredit/routes'
import { creditRoutes } from 'app/pages/loan/credit/routes'
import { creditNodesRoutes } from 'app/pages/loan/creditNodes/routes'
import { creditVerifyRoutes } from 'app/pages/loan/creditVerify/routes'
import { loanBankRoutes } from 'app/pages/loan/gate/routes'
import { loanHomeRoutes } from 'app/pages/loan/home/routes'
import { identityRoutes } from 'app/pages/loan/identity/routes'
import { increaseRoutes } from 'app/pages/loan/increase/routes'
import { repaymentRoutes } from 'app/pages/loan/repayment/routes'
import { loanTabHomeRoutes } from 'app/pages/loan/tabHome/routes'
import { veltoRoutes } from 'app/pages/loan/velto/routes'
import { lockoraRoutes } from 'app/pages/lockora/routes'
import { mutualFundRoutes } from 'app/pages/mutualFund/routes'
import { premiumRoutes } from 'app/pages/premium/routes'
import { remitRoutes } from 'app/pages/remit/routes'
import { checkInRoutes } from 'app/pages/rewards/checkIn/routes'
import { couponRoutes } from 'app/pages/rewards/coupons/routes'
import { couponPackageRoutes } from 'app/pages/rewards/packages/routes'
import { pointRoutes } from 'app/pages/rewards/points/routes'
import { prizeRoutes } from 'app/pages/rewards/prize/routes'
import { reInviteRoutes } from 'app/pages/rewards/reInvite/routes'
import { joinRoutes, type RouteRecord } from 'app/pages/route'
import { salaryHubRoutes } from 'app/pages/salaryHub/routes'
import { savingHomeRoutes } from 'app/pages/savingHome/routes'
import { savingsAdvanceRoutes } from 'app/pages/savingsAdvance/routes'
import { appealRoutes } from 'app/pages/security/appeals/routes'
import { securityCenterRoutes } from 'app/pages/security/center/routes'
import { accountIdentityRoutes } from 'app/pages/security/identity/routes'
import { protectionRoutes } from 'app/pages/security/protection/routes'
import { memberSettingsRoutes } from 'app/pages/security/settings/routes'
import { targetSavingRoutes } from 'app/pages/targetSaving/routes'
import { tilloraAccountRoutes } from 'app/pages/tillora/account/routes'
import { spendSaveRoutes } from 'app/pages/tillora/spendSave/routes'
import { trialCashRoutes } from 'app/pages/tillora/trialCash/routes'
import { compensationRoutes } from 'app/pages/transactions/compensation/routes'
import { transactionDetailsRoutes } from 'app/pages/transactions/details/routes'
import { guaranteeRoutes } from 'app/pages/transactions/guarantee/routes'
import { monthlyOverviewRoutes } from 'app/pages/transactions/overview/routes'
import { transactionReceiptRoutes } from 'app/pages/transactions/receipt/routes'
import { splitBillRoutes } from 'app/pages/transactions/splitBill/routes'
import { vozuRirRoutes } from 'app/pages/vozurir/routes'
import { wisegainRoutes } from 'app/pages/wisegain/routes'

/** All screens of the layer. Every feature adds its routes here, and nowhere else. */
const records = joinRoutes(
  bettingRoutes,
  quickRechargeRoutes,
  tariffPlanRoutes,
  ussdRoutes,
  dataSharingRoutes,
  flashSaleRoutes,
  giftCardRoutes,
  billHistoryRoutes,
  payCodeRoutes,
  tripRoutes,
  ussdOrderRoutes,
  loanHomeRoutes,
  loanTabHomeRoutes,
  repaymentRoutes,
  cardCreditRoutes,
  veltoRoutes,
  borrowRoutes,
  increaseRoutes,
  loanBankRoutes,
  creditRoutes,
  creditNodesRoutes,
  creditVerifyRoutes,
  identityRoutes,
  businessLoanLandingRoutes,
  businessLoanFormRoutes,
  businessInfoRoutes,
  businessLoanNodeRoutes,
  businessLoanResultRoutes,
  creditUseRoutes,
  businessCreditRoutes,
  remitRoutes,
  debitCardRoutes,
  savingHomeRoutes,
  lockoraRoutes,
  wisegainRoutes,
  targetSavingRoutes,
  savingsAdvanceRoutes,
  earningsRoutes,
  salaryHubRoutes,
  checkInRoutes,
  couponRoutes,
  couponPackageRoutes,
  pointRoutes,
  prizeRoutes,
  reInviteRoutes,
  premiumRoutes,
  spendSaveRoutes,
  trialCashRoutes,
  tilloraAccountRoutes,
  mutualFundRoutes,
  insuranceRoutes,
  appealRoutes,
  securityCenterRoutes,
  accountIdentityRoutes,
  protectionRoutes,
  memberSettingsRoutes,
  compensationRoutes,
  transactionDetailsRoutes,
  guaranteeRoutes,
  monthlyOverviewRoutes,
  transactionReceiptRoutes,
  splitBillRoutes,
  vozuRirRoutes,
  cardAgentRoutes,
  developerRoutes,
  { NotFoundPage: { screen: () => import('app/components/states/NotFoundPage') } },
)

/**
 * Tells the bridge's types which screens exist, so that `navigate`, `push`, `replace`, `popTo` and
 * `resetTo` check names and parameters. Because this file has imports of its own, the block adds
 * to the existing module instead of declaring a new one; the path must therefore stay that of the
 * bridge's module. It exists for the type check alone and leaves nothing in the running program,
 * so a wrong table here shows up in type errors and not in a failing screen.
 */
declare module 'app/bridge/navigation' {
  // Interfaces of the same name in one module merge, which a type alias could not do: it would be
  // refused as a duplicate. The name must match the bridge's interface exactly, or this would
  // declare a new one that nothing reads, and the checks would lose the table without an error on
  // this line.
  interface Register {
    /**
     * The type of `records`, not of `routes`: the latter has `string` for its keys, so every name
     * would pass. With the exact keys, 'RemitHomme' is refused, and so is `{ back: 1 }` for
     * 'RemitHome', as the type check in `routes.test.ts` demands. A list widened to `Routes` would
     * lose the names in the same way, which is why `joinRoutes` refuses it. A name known only at
     * run time has to go through `runTimeRoute`.
     */
    routes: typeof records
  }
}

/** The same, typed for a lookup by any name. */
export const routes: Record<string, RouteRecord> = records

/** From every name of a screen to its route name. */
// UNCONFIRMED(host): the names of the pages that it opens; where its own differ, they go into `pageNames`.
export const routerMap = new Map(
  Object.entries(routes).flatMap(([route, { pageNames = [] }]) => [route, ...pageNames].map(page => [page, route])),
)

/** Route names, and the host's names for them, of the screens that follow dark mode. */
export const switchThemeRoutes = Object.entries(routes).flatMap(([route, { followsDarkMode, pageNames = [] }]) =>
  followsDarkMode ? [route, ...pageNames] : [],
)
