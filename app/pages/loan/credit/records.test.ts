/*
 * Pins down the host's code for each kind of application, and the defaults of `CreditInfo`.
 */
import { expect, test } from 'vitest'
import { CreditType } from '../shared/constants'
import { CreditInfo, fetchCreditServiceOperate } from './records'

// The product counts only for `OpenAccount` and `Review`: `CASH_LOAN` with `RaiseAmount` still
// gives `YA_CARD_RAISE`. `LOAN_WITHDRAW` is not a key of the product map, so opening an account
// with it gives an empty text.
test.each([
  ['CASH_LOAN', CreditType.OpenAccount, 'CASH_LOAN_APPLY'],
  ['YA_CARD', CreditType.Review, 'YA_CARD_APPLY'],
  ['LOAN_WITHDRAW', CreditType.OpenAccount, ''],
  ['CASH_LOAN', CreditType.RaiseAmount, 'YA_CARD_RAISE'],
  ['CASH_LOAN', CreditType.LoanWithdraw, 'LOAN_WITHDRAW'],
  ['CASH_LOAN', CreditType.JoinDeBit, 'JOIN_DEBIT'],
  ['CASH_LOAN', undefined, ''],
])("the host's code for %s, %s is %o", (product, type, code) => {
  expect(fetchCreditServiceOperate(product, type)).toBe(code)
})

test('what a caller leaves out of the credit information is empty', () => {
  const info = new CreditInfo(CreditType.OpenAccount, 'CASH_LOAN', 2, 'HOME', { current: null })
  expect(info).toMatchObject({ forceSign: false, applyId: undefined, pendingUrl: undefined })
})
