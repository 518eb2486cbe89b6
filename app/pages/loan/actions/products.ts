/*
 * Turns a press on a product's card into its next step. `onProductPrimaryAction` tracks the press
 * and dispatches on the product's status; only if the dispatch returns false does it open the
 * product's own link. `true` therefore means "handled", even where nothing opened. The second
 * button, the increase link and the press on a business loan's card go straight to their links,
 * outside that dispatch.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { currentWebHost, KovaloCard_WebHost } from 'app/bridge/environment'
import { pageToWebView, rnPrefix } from 'app/bridge/links'
import { ACCOUNT_TYPE } from 'app/constants'
import { isIOS, Toast } from 'design-kit'
import { isBusinessLoan, isKovaloCard, type LoanHomeProduct } from '../shared/homeModel'
import { gotoPage } from '../shared/links'
import { resolveLoanProduct } from '../shared/products'
import { LOAN_SWITCHES } from '../shared/switches'
import { offerOf, toBorrow } from './borrow'
import { type BorrowPrepareOptions, tellUnableToContinue } from './borrowPrepare'
import { toCreditApply, toCreditReview } from './creditApply'
import { onThisPhone, parseJumpParams as parseQuery, pickPlatformLink } from './jumpLinks'
import { type PressKind, trackProductPrimaryClick } from './tracking'

/** The actions of a product's card. */

/** As in `jumpLinks`, but returns an empty record instead of undefined. */
export const parseJumpParams = (text: string | null | undefined) => parseQuery(text) ?? {}

/**
 * A missing or empty link does nothing, so callers may pass one on untested.
 */
const open = (link: string | undefined, params?: object) => {
  if (link) RNBridge.navigateToPage(link, params)
}

const productLink = ({ iosLink, androidLink }: LoanHomeProduct) => onThisPhone(iosLink, androidLink)

export function onProductPrimaryAction(
  navigation: Navigation,
  product: LoanHomeProduct,
  kind: PressKind = 'button',
  options?: BorrowPrepareOptions,
  homeSource = '',
) {
  // Comes before the dispatch, so presses on disabled products are reported as well.
  trackProductPrimaryClick(product, kind, homeSource)
  if (dispatchLoanHomeProductPrimaryAction(navigation, product, options)) return
  // `productLink` gives an empty text when there is no link, so `||` moves on to `jumpPath`.
  // Parameters such as `a=1&b=2` arrive as `{ a: '1', b: '2' }`.
  open(productLink(product) || product.jumpPath, parseJumpParams(product.jumpParams))
}

/** Runs the action for the product's status. Returns false when the status has none. */
export function dispatchLoanHomeProductPrimaryAction(
  navigation: Navigation,
  product: LoanHomeProduct,
  options?: BorrowPrepareOptions,
): boolean {
  // Only 0 disables; a missing `enable` does not. Returning `true` also keeps the fallback link
  // closed.
  if (product.enable === 0) return true
  switch (product.status) {
    case 'canBorrow':
      // Either call can return false, which sends the press to the fallback link.
      return isCreditLineRow(product) ? openCreditLine(product) : borrow(navigation, product, options)
    case 'needApply':
      apply(navigation, product)
      return true
    case 'frozen':
      unfreeze(product)
      return true
    case 'underReview':
      if (productLink(product)) open(`${rnPrefix()}${productLink(product)}`)
      return true
    case 'declined':
      void toCreditReview(navigation, product)
      return true
    default:
      return false
  }
}

/** The credit of a card is spent, not borrowed, so its row opens a page of its own. */
const isCreditLineRow = (product: LoanHomeProduct) =>
  (product.style === 'simple' || product.style === 'simpleWithFrozen') &&
  (product.accountType === ACCOUNT_TYPE.VELTO || isKovaloCard(product))

function openCreditLine(product: LoanHomeProduct) {
  const link = pickPlatformLink(product)
  gotoPage(product.jumpType ?? '', link, product.jumpParams)
  return !!link
}

function borrow(navigation: Navigation, product: LoanHomeProduct, options?: BorrowPrepareOptions) {
  const loanProduct = resolveLoanProduct(product)
  if (!loanProduct) return false
  // Only the check in this layer needs the two refs. The member has been told by the toast, so
  // `true` stops the fallback link from opening on top of it.
  if (LOAN_SWITCHES.USE_RN_BORROW_PREPARE && !(options?.actionSheetRef && options.overHeaderAlertRef)) {
    tellUnableToContinue()
    return true
  }
  // Spread after `options`, so the offer's fields win over the caller's. Two fields are then set
  // by hand: the product's `accountType` comes before the caller's, but the caller's `sceneSource`
  // comes before the offer's.
  const offer = offerOf(product)
  // The refs may be missing: the host's own check does not use them.
  toBorrow(navigation, loanProduct, {
    ...(options as BorrowPrepareOptions),
    ...offer,
    accountType: product.accountType ?? options?.accountType,
    sceneSource: options?.sceneSource ?? offer.sceneSource,
  })
  return true
}

function apply(navigation: Navigation, product: LoanHomeProduct) {
  // The card's links are passed under the names that `pickPlatformLink` reads. `jumpPath` is left
  // out, so it cannot stand in for a missing card link.
  const link = pickPlatformLink({ iosLink: product.iosLinkCard, androidLink: product.androidLinkCard })
  if (link) open(link)
  else if (isBusinessLoan(product)) toBusinessLoanApply(navigation, product)
  else void toCreditApply(navigation, product)
}

function unfreeze(product: LoanHomeProduct) {
  const link = productLink(product)
  if (isKovaloCard(product)) {
    // `card/x` and `/card/x` both end up as the web host plus `/card/x`. With no link the path
    // stays empty and the host's root opens. A full address skips the host.
    const path = link && !link.startsWith('/') ? `/${link}` : link
    const isAddress = /^https?:\/\//i.test(link)
    // The web view only recognises a scheme in lower case.
    pageToWebView(
      isAddress ? link.replace(/^\w+/, scheme => scheme.toLowerCase()) : currentWebHost(KovaloCard_WebHost) + path,
    )
  } else if (link) open(link)
  else Toast.middle({ content: 'Please contact customer service to\nunfreeze' })
}

/**
 * The picked link is a screen name that gets the prefix; without one nothing opens.
 */
export function toBusinessLoanApply(_navigation: Navigation, product: LoanHomeProduct) {
  const screen = pickPlatformLink(product)
  if (screen) open(`${rnPrefix()}${screen}`, parseJumpParams(product.jumpParams))
}

/**
 * As with `enable`, only 0 blocks the press. Android takes `jumpPath2`, and neither platform falls
 * back to the other's link.
 */
export function toButton2({ enable2, iosLink2, jumpPath2, jumpType2, jumpParams2 }: LoanHomeProduct) {
  if (enable2 !== 0) gotoPage(jumpType2 ?? '', isIOS() ? iosLink2 : jumpPath2, jumpParams2)
}

export const toIncrease = (product: LoanHomeProduct) =>
  open(onThisPhone(product.increaseIOSLink, product.increaseAndroidLink))

/** For a press on a business loan's card outside its buttons. */
export const toKBLCard = (product: LoanHomeProduct) => open(onThisPhone(product.iosLinkCard, product.androidLinkCard))
