/*
 * Checks which agreements, product and account type `onPressPolicy` passes on for business,
 * extension, installment and cash loans.
 */
import { expect, test, vi } from 'vitest'
import { onPressPolicy } from './agreements'

// In the third row the product turns account type 7 into 9.
test.each([
  [{ accountType: 14, loanType: 2 }, ['BORROW_CONTRACT', 'DEDUCTION_AGREEMENT_V2'], 'KOVALO_BUSINESS_LOAN', 14],
  [{ loanType: 2 }, ['EXTENSION_CONTRACT ', 'DEDUCTION_AGREEMENT'], 'CASH_LOAN', 9],
  [{ accountType: 7, productSubId: 2 }, ['BORROW_CONTRACT', 'DEDUCTION_AGREEMENT'], 'INSTALLMENT_LOAN', 9],
  [{ accountType: 7, productSubId: 3 }, ['BORROW_CONTRACT', 'DEDUCTION_AGREEMENT'], 'CASH_LOAN', 7],
])('the agreements of %j', (loan, agreementTypes, loanProduct, accountType) => {
  const navigate = vi.fn()
  // An amount of 0 must not navigate, so the single recorded call comes from the next line.
  onPressPolicy({ navigate }, { ...loan, loanNo: 'LN1', loanAmount: 0 })
  onPressPolicy({ navigate }, { ...loan, loanNo: 'LN1', loanAmount: 100 }, 'weekly')
  expect(navigate.mock.calls).toMatchObject([
    ['AgreementCommonPage', { agreementTypes, loanProduct, contractInfo: { accountType } }],
  ])
})
