import { ACCOUNT_TYPE } from 'app/constants'
import { loanProductToAccountType } from 'app/pages/loan/shared/products'
import { stage } from './stage'

/** Closes everything above the lowest container of one of these pages. Returns whether there is one. */
export function returnToLayer(pageNames: string[]) {
  const { surfaces } = stage.getState()
  const found = surfaces.findIndex(surface => surface.kind === 'layer' && pageNames.includes(surface.pageName))
  if (found >= 0) for (const surface of surfaces.slice(found + 1)) surface.leave()
  return found >= 0
}

export const returnToLoanHome = () => returnToLayer(['LoanTabHome', 'LoanHome'])

/** The borrow screen that the host opens after its own check. */
export function borrowScreenOf(loanProduct?: string) {
  const accountType = loanProductToAccountType(loanProduct)
  const screen = accountType === ACCOUNT_TYPE.BUSINESS_LOAN ? 'LoanBorrowHome' : 'LoanBorrowVeltoLoan'
  return { rn_module_name: screen, accountType }
}
