import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'

/** Which products are kept on which type of account. The first of a type stands for it. */
const PRODUCTS: [accountType: number, loanProduct: string][] = [
  [ACCOUNT_TYPE.VELTO, LOAN_PRODUCT.YA_CARD],
  [ACCOUNT_TYPE.CASH_LOAN, LOAN_PRODUCT.CASH_LOAN],
  [ACCOUNT_TYPE.CASH_LOAN, LOAN_PRODUCT.CASH_INSTANT_LOAN],
  [ACCOUNT_TYPE.INSTALLMENT_LOAN, LOAN_PRODUCT.INSTALLMENT_LOAN],
  [ACCOUNT_TYPE.MOBILE_INSTALLMENT, LOAN_PRODUCT.HIRE_PURCHASE],
  [ACCOUNT_TYPE.KOVALO_CARD, LOAN_PRODUCT.KOVALO_CARD],
  [ACCOUNT_TYPE.BUSINESS_LOAN, LOAN_PRODUCT.KOVALO_BUSINESS_LOAN],
]

export const accountTypeToLoanProduct = (accountType: number | null | undefined) =>
  PRODUCTS.find(([type]) => type === accountType)?.[1]

export const loanProductToAccountType = (loanProduct: string | null | undefined) =>
  PRODUCTS.find(([, product]) => product === loanProduct)?.[0]

/** The product that a record names, or else that of its account. Empty when neither tells. */
export const resolveLoanProduct = ({ loanProduct, accountType }: { loanProduct?: string; accountType?: number }) =>
  loanProduct?.trim() || (accountTypeToLoanProduct(accountType) ?? '')
