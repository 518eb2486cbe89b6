import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'

export type AccountType = (typeof ACCOUNT_TYPE)[keyof typeof ACCOUNT_TYPE]

/** The products of each account type. `accountTypeToLoanProduct` returns the first one. */
const PRODUCTS: Record<number, string[] | undefined> = {
  [ACCOUNT_TYPE.VELTO]: [LOAN_PRODUCT.YA_CARD],
  [ACCOUNT_TYPE.CASH_LOAN]: [LOAN_PRODUCT.CASH_LOAN, LOAN_PRODUCT.CASH_INSTANT_LOAN],
  [ACCOUNT_TYPE.INSTALLMENT_LOAN]: [LOAN_PRODUCT.INSTALLMENT_LOAN],
  [ACCOUNT_TYPE.MOBILE_INSTALLMENT]: [LOAN_PRODUCT.HIRE_PURCHASE],
  [ACCOUNT_TYPE.KOVALO_CARD]: [LOAN_PRODUCT.KOVALO_CARD],
  [ACCOUNT_TYPE.BUSINESS_LOAN]: [LOAN_PRODUCT.KOVALO_BUSINESS_LOAN],
} satisfies Record<AccountType, string[]>

export const accountTypeToLoanProduct = (accountType: number | null | undefined) => PRODUCTS[accountType ?? 0]?.[0]

export const loanProductToAccountType = (loanProduct: string | null | undefined) =>
  Object.values(ACCOUNT_TYPE).find(type => PRODUCTS[type]?.includes(loanProduct ?? ''))

/** The account type that a record names, or else that of its product. */
export const resolveAccountType = ({ accountType, loanProduct }: { loanProduct?: string; accountType?: number }) =>
  accountType || loanProductToAccountType(loanProduct)

/** The product in a record, or else that of its account; empty if it has neither. */
export const resolveLoanProduct = ({ loanProduct, accountType }: { loanProduct?: string; accountType?: number }) =>
  loanProduct?.trim() || (accountTypeToLoanProduct(accountType) ?? '')
