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

/** How the host's check knows the loan homes. */
export const LOAN_HOME_BORROW_SCENE_SOURCE = 2

/** The host checks whether the member may borrow, and opens what comes next. */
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

/** Starts a borrowing, from wherever the wish comes. */
export const toBorrow = (navigation: Navigation, loanProduct: string, options: BorrowPrepareOptions) =>
  tryBorrowPrepareAction(() => {
    if (!LOAN_SWITCHES.USE_RN_BORROW_PREPARE) void askHostToBorrow(loanProduct, options)
    else runBorrowPrepare(navigation, loanProduct, options).catch(RNBridge.dismissVeltoCashLoading)
  })

/** What a product's card offers. */
export const offerOf = (product: LoanHomeProduct | undefined) => ({
  loanAmount: product?.availableBalance ?? product?.amount ?? 0,
  productSubId: nn_num(product?.productSubId, 1),
  path: product?.jumpPath ?? '',
  sceneSource: LOAN_HOME_BORROW_SCENE_SOURCE,
})

/** The member takes the multi-loan offer, on the terms of that product's card. */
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

/** Host notice: the user wants to borrow, and the back-end knows from which product. */
export const NOTICE_LOAN_HOME_WANT_BORROW = 'NoticeLoanHomeWantBorrow'

export async function queryLoanProductAndBorrowPreCheck(navigation: Navigation, options: BorrowPrepareOptions) {
  const answer: unknown = await queryBorrowLoanProduct().then(innerData, () => undefined)
  const loanProduct = is_str(answer) ? answer : ok_str(answer, 'loanProduct')
  if (loanProduct) toBorrow(navigation, loanProduct, options)
}
