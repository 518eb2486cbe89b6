/*
 * Turns presses on the loan tab into their effects: sign-in, an application, borrowing, a page or
 * a debt. Most handlers follow the same order: require sign-in, check that the product allows the
 * action, track the press, then choose a destination by status. Destinations open either in the
 * host or on the navigation stack of this layer. The handlers do not apply the press guard
 * themselves; the hook for it is exported for the caller.
 */
import RNBridge, { type Navigation, runTimeRoute } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { askHostToBorrow, LOAN_HOME_BORROW_SCENE_SOURCE, toBorrow } from '../actions/borrow'
import type { LoanHomeContext } from '../actions/borrowPrepare'
import { toCreditApply } from '../actions/creditApply'
import { openDebt } from '../actions/debts'
import { useActionGuard } from '../actions/guards'
import { parseJumpParams, parseRnModuleLink, pickPlatformLink } from '../actions/jumpLinks'
import { isUserLoggedInLocally } from '../actions/model'
import { LOAN_TAB_HOME_ACTION_GUARD_MS } from '../shared/constants'
import { LOAN_SWITCHES } from '../shared/switches'
import {
  hasLimit,
  isBusinessLoan,
  isCash,
  isEnabled,
  isInstallment,
  isKovaloCard,
  isNeedApply,
  isUnusable,
  isVelto,
  resolveProductSubId,
} from './model'
import type { LoanTabOutstandingInfo, LoanTabProduct } from './service'
import {
  trackKblCard,
  trackLoanHomeRepayClick,
  trackNormalButton2,
  trackNormalPrimary,
  trackSimplePrimary,
} from './tracking'

/** The actions of the loan tab. */

export interface LoanTabActionContext extends LoanHomeContext {
  navigation: Navigation
}

/** One guard for both tabs, shared by all screens: after a press, all others are ignored for `window` ms. */
export const useLoanTabHomeActionGuard = (window = LOAN_TAB_HOME_ACTION_GUARD_MS) => useActionGuard('tabHome', window)

/** Opens the host's sign-in for a visitor. */
export function ensureLogin() {
  // Callers stop on false. The press is not repeated after the sign-in, so the member has to press
  // again.
  const isSignedIn = isUserLoggedInLocally()
  if (!isSignedIn) RNBridge.navigateToLoginOrRegisterPage()
  return isSignedIn
}

/** The host opens the link. With `navigation`, a screen of this layer opens on the caller's stack instead. */
export function gotoPage(link?: string, params?: object, navigation?: Navigation) {
  if (!link) return
  const { moduleName, params: linked } = parseRnModuleLink(link)
  // The caller's `params` are spread last and win over those in the link: a link with a=1 and
  // params of { a: 2 } opens with 2. The host instead receives link and params separately.
  if (moduleName && navigation) navigation.navigate(runTimeRoute(moduleName), { ...linked, ...params })
  else RNBridge.navigateToPage(link, params)
}

const cardLinkOf = (product: LoanTabProduct) =>
  pickPlatformLink({ iosLink: product.iosLinkCard, androidLink: product.androidLinkCard })

export function startBorrowNative(product: LoanTabProduct, { navigation, ...context }: LoanTabActionContext) {
  if (!product.loanProduct) return
  // Every missing term gets a default, so both ways of borrowing below receive a complete offer:
  // an empty path, sub id 1 and amount 0.
  const offer = {
    path: pickPlatformLink(product) ?? '',
    productSubId: resolveProductSubId(product),
    loanAmount: product.amount ?? 0,
  }
  // The switch decides who prepares the loan, the host or this layer. Only the second way uses the
  // navigation and the rest of the context.
  if (!LOAN_SWITCHES.USE_RN_BORROW_PREPARE) void askHostToBorrow(product.loanProduct, offer)
  else toBorrow(navigation, product.loanProduct, { ...context, ...offer, sceneSource: LOAN_HOME_BORROW_SCENE_SOURCE })
}

function applyProduct(product: LoanTabProduct, link: string | undefined, { navigation }: LoanTabActionContext) {
  // These products apply through the credit flow of this layer, where `link` is not used. For
  // others `link` comes first, and the product's own link is the fallback.
  const runsCreditEngine =
    isVelto(product) || product.loanProduct === LOAN_PRODUCT.YA_CARD || isInstallment(product) || isCash(product)
  if (!runsCreditEngine) gotoPage(link ?? pickPlatformLink(product))
  else if (product.loanProduct) void toCreditApply(navigation, product)
}

export function onLoanTabHomeProductPrimary(product: LoanTabProduct, context: LoanTabActionContext) {
  // Sign-in is checked first, so a visitor is led there even from a disabled product. Tracking
  // comes after the checks and counts only presses that were accepted.
  if (!ensureLogin() || isUnusable(product) || !isEnabled(product.enable)) return
  trackNormalPrimary(product, context.homeSource)
  if (isNeedApply(product)) applyProduct(product, undefined, context)
  else if (hasLimit(product)) startBorrowNative(product, context)
}

export function onLoanTabHomeProductButton2(product: LoanTabProduct, context: LoanTabActionContext) {
  // The second button has its own flag, `enable2`, and works regardless of `enable` and of the
  // status.
  if (!ensureLogin() || !isEnabled(product.enable2)) return
  trackNormalButton2(product, context.homeSource)
  // Renamed to the keys that `pickPlatformLink` reads. This is the one call here that passes
  // `navigation` on, so a screen of this layer opens on the current stack.
  const { iosLink2: iosLink, androidLink2: androidLink, jumpPath2: jumpPath } = product
  gotoPage(pickPlatformLink({ iosLink, androidLink, jumpPath }), undefined, context.navigation)
}

export function onLoanTabHomeProductCardBackground(product: LoanTabProduct, context: LoanTabActionContext) {
  // Only a business loan with a limit has a separate page behind its card. For everything else the
  // background acts as the main button, with the same checks and tracking.
  if (!isBusinessLoan(product) || !hasLimit(product)) return onLoanTabHomeProductPrimary(product, context)
  const link = cardLinkOf(product)
  if (!ensureLogin() || !link) return
  trackKblCard(product)
  gotoPage(link)
}

export function onLoanTabHomeProductSimple(product: LoanTabProduct, context: LoanTabActionContext) {
  if (!ensureLogin() || isUnusable(product)) return
  trackSimplePrimary(product)
  const cardLink = cardLinkOf(product)
  // The order of the links depends on the status. An application prefers the card link; a product
  // with a limit prefers its own link and falls back to the card link. The Kovalo card with a
  // limit uses only the card link.
  if (isNeedApply(product)) applyProduct(product, cardLink, context)
  else if (hasLimit(product)) gotoPage(isKovaloCard(product) ? cardLink : (pickPlatformLink(product) ?? cardLink))
}

/** Several loans without a link of the server: open the repayment tab. */
export function onLoanTabHomeOutstandingPress(info: LoanTabOutstandingInfo): 'switch-repayment' | undefined {
  // The result is a request to the caller, which has to switch the tab itself. Undefined means
  // that there is nothing left for it to do.
  if (!ensureLogin() || !isEnabled(info.enable)) return
  trackLoanHomeRepayClick()
  const link = pickPlatformLink(info)
  // Reading two entries is enough to tell one loan from several. With no link, two accounts ask
  // for the repayment tab, while a single one opens its debt, provided it has a bill, a card
  // number and a product.
  const [account, another] = info.outstandingAccounts ?? []
  if (link) gotoPage(link, parseJumpParams(info.jumpParams))
  else if (another) return 'switch-repayment'
  else if (account?.billId && account.cardNo && account.loanProduct) openDebt('repay', account)
}

/** For a member who accepts the offer of another loan: borrows on the terms of `product`'s card. */
export function onLoanTabHomeMultiLoanClaim(claimed: string, context: LoanTabActionContext, product?: LoanTabProduct) {
  // The claimed product replaces the card's own, and the rest of the card supplies the terms. A
  // claim of spaces only becomes the installment loan. Without a card the offer falls back to an
  // empty path, sub id 1 and amount 0.
  if (ensureLogin())
    startBorrowNative({ ...product, loanProduct: claimed.trim() || LOAN_PRODUCT.INSTALLMENT_LOAN }, context)
}

/** The menu in the header is the same as that of the older home. */
export {
  onLoanHomeCouponsAction as onLoanTabHomeMoreCoupons,
  onLoanHomeLoanAgreementAction as onLoanTabHomeMoreAgreement,
  onLoanHomeLoanRecordsAction as onLoanTabHomeMoreLoanRecords,
  onLoanHomeRepaymentRecordsAction as onLoanTabHomeMoreRepaymentRecords,
  onLoanHomeServiceAction as onLoanTabHomeService,
} from '../actions/menu'
