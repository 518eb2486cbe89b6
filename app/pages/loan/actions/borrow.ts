import RNBridge, { type Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { is_str, nn_num, ok_str } from 'app/utils'
import type { LoanHomePopUps } from '../api/financeService'
import { queryBorrowLoanProduct } from '../api/homeService'
import type { LoanHomeProduct } from '../shared/homeModel'
import { LOAN_SWITCHES } from '../shared/switches'
import { type BorrowPrepareOptions, type LoanHomeContext, runBorrowPrepare } from './borrowPrepare'
import { tryBorrowPrepareAction } from './guards'
import { innerData } from './model'
import { tellHost } from './tellHost'

/** The value of `sceneSource` by which the host's check recognises the loan homes. */
export const LOAN_HOME_BORROW_SCENE_SOURCE = 2

/** Asks the host to check whether the member may borrow. The host also opens the next page. */
export const askHostToBorrow = (
  loanProduct: string,
  { path, productSubId, loanAmount }: Pick<BorrowPrepareOptions, 'path' | 'productSubId' | 'loanAmount'>,
) =>
  tellHost('borrowPermissonCheck', {
    loanProduct,
    path: path ?? '',
    productSubId: productSubId ?? 1,
    availableBalance: loanAmount ?? 0,
    sceneSource: LOAN_HOME_BORROW_SCENE_SOURCE,
  })

/** Starts a borrowing. Every "Borrow" button of the layer uses this. */
export const toBorrow = (navigation: Navigation, loanProduct: string, options: BorrowPrepareOptions) =>
  tryBorrowPrepareAction(() => {
    if (!LOAN_SWITCHES.USE_RN_BORROW_PREPARE) void askHostToBorrow(loanProduct, options)
    else runBorrowPrepare(navigation, loanProduct, options).catch(RNBridge.dismissVeltoCashLoading)
  })

/** The offer of a product's card, as options for `toBorrow`. */
export const offerOf = (product: LoanHomeProduct | undefined) => ({
  loanAmount: product?.availableBalance ?? product?.amount ?? 0,
  productSubId: nn_num(product?.productSubId, 1),
  path: product?.jumpPath ?? '',
  sceneSource: LOAN_HOME_BORROW_SCENE_SOURCE,
})

/** For a member who accepts the multi-loan offer: borrows on the terms of that product's card. */
export function claimMultiLoan(
  navigation: Navigation,
  loanProduct: string,
  products: LoanHomeProduct[] | undefined,
  context: LoanHomeContext,
) {
  const product = products?.find(item => item.loanProduct === loanProduct)
  toBorrow(navigation, loanProduct, { ...context, ...offerOf(product) })
}

export interface LoanHomeAlertContext extends LoanHomeContext {
  fallbackLoanProduct?: string
}

/** "Borrow" of a pop-up alert. */
export const actionBorrow = (
  navigation: Navigation,
  popUps: LoanHomePopUps,
  { fallbackLoanProduct, ...context }: LoanHomeAlertContext,
) => toBorrow(navigation, popUps.loanProduct || fallbackLoanProduct || LOAN_PRODUCT.CASH_LOAN, context)

/** Host notice: the user wants to borrow. The back-end knows which product. */
export const NOTICE_LOAN_HOME_WANT_BORROW = 'NoticeLoanHomeWantBorrow'

export async function queryLoanProductAndBorrowPreCheck(navigation: Navigation, options: BorrowPrepareOptions) {
  const answer: unknown = await queryBorrowLoanProduct().then(innerData, () => undefined)
  const loanProduct = is_str(answer) ? answer : ok_str(answer, 'loanProduct')
  if (loanProduct) toBorrow(navigation, loanProduct, options)
}
