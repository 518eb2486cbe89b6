import {
  hasProductButton2,
  isBusinessLoan,
  isProductNeedApply,
  type LoanHomeProduct,
  type OutstandingAccount,
  type OutstandingInfo,
} from '../shared/homeModel'
import { trackLoanClick, trackLoanView } from '../shared/tracking'
import { isPersonalLoanProduct, personalLoanShowKey } from './model'

/** Analytics of the product cards and of the card of outstanding debts: views and presses. */

const element = (name: string) => ({ element_name: name, element_content: name, module_name: name })

const click = (event: string, name: string, extra: object) => trackLoanClick(event, { ...element(name), ...extra })

const productExtra = ({ status, loanProduct, style, productSubId }: LoanHomeProduct) => ({
  status: status ?? '',
  loanProduct: loanProduct ?? '',
  style: style ?? '',
  productSubId: String(productSubId ?? ''),
})

const canRaiseLimit = (product: LoanHomeProduct) => product.status === 'canBorrow' && hasProductButton2(product)

export type PressKind = 'button' | 'card'

export function trackProductPrimaryClick(product: LoanHomeProduct, kind: PressKind = 'button', homeSource = '') {
  const extra = productExtra(product)
  if (isBusinessLoan(product)) {
    if (isProductNeedApply(product)) click('BusinessLoanCreditLoanPageClick', 'Apply', extra)
    else if (canRaiseLimit(product)) click('BusinessLoanIncreaseLimitLoanPageClick', 'Borrow', extra)
    return
  }
  click('loan_product_button_click', (kind === 'button' && product.button?.trim()) || 'card', extra)
  if (!isPersonalLoanProduct(product)) return
  if (isProductNeedApply(product)) trackLoanClick('Old_Loan_Product_Click_Apply', { Home_Source: homeSource })
  else if (product.status === 'canBorrow' || product.status === 'borrowed') {
    trackLoanClick('Old_Loan_Product_Borrow', { Home_Source: homeSource })
  }
}

export function trackProductButton2Click(product: LoanHomeProduct) {
  const extra = { ...productExtra(product), type: 'increase' }
  if (isBusinessLoan(product)) click('BusinessLoanIncreaseLimitLoanPageClick', 'IncreaseLimit', extra)
  else click('loan_product_button_click', 'increase', extra)
}

export const trackKBLCardClick = (product: LoanHomeProduct) =>
  click('BusinessLoanIncreaseLimitLoanPageClick', 'Card', productExtra(product))

type Products = LoanHomeProduct[] | null | undefined

export function trackBusinessLoanProductListShow(items: Products) {
  for (const item of items?.filter(isBusinessLoan) ?? []) {
    if (isProductNeedApply(item)) trackLoanView('BusinessLoanCreditLoanPageShow', element(''))
    else if (canRaiseLimit(item)) trackLoanView('BusinessLoanIncreaseLimitLoanPageShow', element(''))
  }
}

/** `shownKeys` belongs to the caller: products whose key it contains are not reported again. */
export function trackPersonalLoanProductListShow(
  items: Products,
  homeSource: string,
  shownKeys: Set<string>,
  event = 'Old_Personal_Loan_Show',
) {
  for (const key of items?.filter(isPersonalLoanProduct).map(personalLoanShowKey) ?? []) {
    if (shownKeys.has(key)) continue
    shownKeys.add(key)
    trackLoanView(event, { Home_Source: homeSource })
  }
}

export const trackOutstandingAccountClick = ({ loanProduct }: OutstandingAccount) =>
  click('outstanding_loan_item_click', 'item', { loanProduct: loanProduct ?? '' })

function clickOverview(name: string, { outstandingAccounts: accounts }: OutstandingInfo) {
  const loanProduct = accounts && accounts.length > 1 ? 'multiple' : (accounts?.[0]?.loanProduct ?? '')
  click('loan_product_overview_click', name, { loanProduct })
}

export function trackOutstandingAmountClick(info: OutstandingInfo) {
  if (info.outstandingAccounts?.length) clickOverview('amount', info)
}

export interface RepayClickOptions {
  /** False for the button of an alert, which is not the home's own. */
  trackHomeRepayClick?: boolean
}

export function trackOutstandingRepayClick(info: OutstandingInfo, options: RepayClickOptions = {}) {
  if (options.trackHomeRepayClick !== false) trackLoanClick('Loan_Home_Repay_Click')
  clickOverview('repay', info)
}
