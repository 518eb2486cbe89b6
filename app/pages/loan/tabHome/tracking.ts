/*
 * Chooses the analytics event for a view or a press on the loan tab and sends it. Personal loans
 * go to the shared trackers with the home source, the other products through `trackTabPU`, which
 * adds the element names. For the primary buttons `eventFor` decides between applying and
 * borrowing, and a product that allows neither sends nothing.
 */
import { isPersonalLoanProduct } from '../actions/model'
import { trackPersonalLoanProductListShow } from '../actions/tracking'
import { trackLoanClick } from '../shared/tracking'
import { hasLimit, isBusinessLoan, isKovaloCard, isNeedApply } from './model'
import type { LoanTabProduct } from './service'

/** Analytics of the loan tab: views and presses. */

export function trackTabPU(event: string, element = '', extra: object = {}) {
  // Drops undefined fields, while null, 0 and false stay. `present` is spread last, so an
  // `element_name` in `extra` would replace the one from `element`.
  const present = Object.fromEntries(Object.entries(extra).filter(([, value]) => value !== undefined))
  trackLoanClick(event, { element_name: element, element_content: element, module_name: element, ...present })
}

/** The event for an application or a borrowing; undefined for a product that allows neither. */
const eventFor = (product: LoanTabProduct, apply: string, borrow: string) =>
  isNeedApply(product) ? apply : hasLimit(product) ? borrow : undefined

/**
 * The business check comes first and wins if a product passes both. A product of neither kind
 * sends nothing.
 */
export function trackNormalPrimary(product: LoanTabProduct, homeSource = '') {
  if (isBusinessLoan(product)) {
    const event = eventFor(product, 'BusinessLoanApply', 'BusinessLoanBorrow')
    if (event) trackTabPU(event)
  } else if (isPersonalLoanProduct(product)) {
    const event = eventFor(product, 'Loan_Product_Click_Apply', 'PersonalLoanBorrow')
    if (event) trackLoanClick(event, { Home_Source: homeSource })
  }
}

export function trackNormalButton2(product: LoanTabProduct, homeSource = '') {
  if (isBusinessLoan(product)) trackTabPU('BusinessLoanIncreaseLimit')
  else if (isPersonalLoanProduct(product)) trackLoanClick('Loan_Product_Limit_Click_Apply', { Home_Source: homeSource })
}

export const trackKblCard = ({ status, loanProduct, style, productSubId }: LoanTabProduct) =>
  trackTabPU('BusinessLoanIncreaseLimitLoanPageClick', 'Card', {
    status,
    loanProduct,
    style,
    productSubId: productSubId?.toString(),
  })

export function trackSimplePrimary(product: LoanTabProduct) {
  // Everything but a Kovalo card counts as Velto here, so a business loan passed in would be sent
  // as `VeltoApply` or `VeltoBorrow`.
  const event = isKovaloCard(product)
    ? eventFor(product, 'CreditPayApply', 'CreditPayBorrow')
    : eventFor(product, 'VeltoApply', 'VeltoBorrow')
  if (event) trackTabPU(event)
}

export const trackLoanHomeRepayClick = () => trackLoanClick('Loan_Home_Repay_Click')

export const trackPersonalLoanCardShow = (
  products: LoanTabProduct[] | undefined,
  homeSource: string,
  seen: Set<string>,
) => trackPersonalLoanProductListShow(products, homeSource, seen, 'PersonalLoanShow')
