/*
 * Supplies fixed data in the same shape as the server's replies, so the tabs can draw a visitor's
 * home with the same components. The products are built from one shared offer plus what differs in
 * each.
 */
import { ACCOUNT_TYPE, LOAN_PRODUCT, staticFile } from 'app/constants'
import { PRODUCT_STYLE_SIMPLE } from '../shared/constants'
import type { LoanTabHomeData, LoanTabRepaymentData } from './service'

/** Replaces the replies while nobody is signed in. */

const picture = (name: string) => staticFile(`loan/cards/${name}.png`)
/**
 * For 'cash' this gives loan/cards/cash-icon.png and loan/cards/cash-icon-dark.png, so both files
 * must exist for every name used.
 */
const icons = (product: string) => ({
  productIcon: picture(`${product}-icon`),
  productIconDark: picture(`${product}-icon-dark`),
})
/**
 * Spread first in each product, so later fields win: the cash loan replaces the simple style with
 * 'normal'. The card product adds no icons because the layer draws its own for it.
 */
const offer = { status: 'needApply', enable: 1, style: PRODUCT_STYLE_SIMPLE, applySubTitle: 'Apply' }

// UNCONFIRMED(operations): the products that a visitor is shown.
export const GUEST_HOME: LoanTabHomeData = {
  productContentInfo: [
    {
      ...offer,
      ...icons('cash'),
      style: 'normal',
      loanProduct: LOAN_PRODUCT.CASH_LOAN,
      accountType: ACCOUNT_TYPE.CASH_LOAN,
      productTitle: 'Cash Loan',
      button: 'Get Money Now',
    },
    {
      ...offer,
      ...icons('business'),
      loanProduct: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
      accountType: ACCOUNT_TYPE.BUSINESS_LOAN,
      productTitle: 'Business Loan',
    },
    {
      ...offer,
      loanProduct: LOAN_PRODUCT.KOVALO_CARD,
      accountType: ACCOUNT_TYPE.KOVALO_CARD,
      productTitle: 'VeltoPay',
    },
  ],
  topVMB: picture('velto-logo'),
  topVMBDark: picture('velto-logo-dark'),
  bottomVMB: picture('provided-by'),
  bottomVMBDark: picture('provided-by-dark'),
}

export const GUEST_REPAYMENT: LoanTabRepaymentData = { repaymentList: [] }
