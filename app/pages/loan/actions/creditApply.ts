/*
 * Starts a credit application, or sends a declined one again, by one of two ways: a
 * `CreditManager` run in this layer or a message to the host. The way is chosen anew on each call,
 * from a switch and the app's version code. Both entry points do nothing for a product that
 * resolves to no loan product.
 */
import type { Navigation } from 'app/bridge'
import { knownVersionCode, readHeaderVersionCode } from 'app/bridge/versionCode'
import { APPLY_SOURCE } from 'app/constants'
import { Toast } from 'design-kit'
import { CreditInfo, CreditManager } from '../credit'
import { CreditRouteSession } from '../credit/route'
import { CreditType } from '../shared/constants'
import type { LoanHomeProduct } from '../shared/homeModel'
import { resolveLoanProduct } from '../shared/products'
import { LOAN_SWITCHES } from '../shared/switches'
import { tellHost } from './tellHost'

/** Before 7.19.0 the host runs the whole application itself. */
export const RN_CREDIT_APPLY_REQUIRED_VERSION = 71900

const CHANNEL = 'HOME'

/**
 * A known code of 0 is falsy, so the header's code is used instead.
 */
export const getRnCreditApplyVersionCode = () => knownVersionCode() || readHeaderVersionCode()

/**
 * The limit is inclusive: 71900 runs here, 71899 goes to the host.
 */
export const isRnCreditApplyEnabledAsync = async () =>
  LOAN_SWITCHES.USE_RN_CREDIT_APPLY && getRnCreditApplyVersionCode() >= RN_CREDIT_APPLY_REQUIRED_VERSION

/** The run shows its messages in the sheet that the screen has bound to `CreditRouteSession`. */
function startRun(navigation: Navigation, type: CreditType, loanProduct: string, applyId?: string) {
  const session = CreditRouteSession.getInstance()
  session.bindNavigation(navigation)
  // The screen must have bound its sheet before this call; without one no run starts and the user
  // sees only the toast.
  const sheet = session.getActionSheetRef()
  if (!sheet) return void Toast.middle({ content: 'Credit information is invalid.', duration: Toast.LONG })
  const info = new CreditInfo(type, loanProduct, APPLY_SOURCE.Kovalo, CHANNEL, sheet, false, applyId)
  CreditManager.getInstance().startCredit(info)
}

export async function toCreditApply(navigation: Navigation, product: LoanHomeProduct) {
  const loanProduct = resolveLoanProduct(product)
  if (!loanProduct) return
  if (await isRnCreditApplyEnabledAsync()) startRun(navigation, CreditType.OpenAccount, loanProduct)
  else await tellHost('startCreditApply', { loanProduct, style: product.style ?? '', source: CHANNEL })
}

/** Submits a declined application again. */
export async function toCreditReview(navigation: Navigation, product: LoanHomeProduct) {
  const loanProduct = resolveLoanProduct(product)
  // A blank id such as `"  "` trims to an empty text and stops both ways, since a review needs an
  // application to refer to.
  const applyId = product.applyId?.trim()
  if (!loanProduct || !applyId) return
  if (await isRnCreditApplyEnabledAsync()) startRun(navigation, CreditType.Review, loanProduct, applyId)
  else await tellHost('startCreditApplyWithReview', { loanProduct, applyId, source: CHANNEL })
}
