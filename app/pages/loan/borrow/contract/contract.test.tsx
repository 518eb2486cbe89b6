/*
 * Checks which contract endpoints the pages call, by counting requests to a simulated back end.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { ok, post } from '../../../../../simulator/backend/reply'
import { openPage, requests, server } from '../../../../../simulator/testing'

const EXTENSION = '/api/postpay-virtual-bank/v1/velto-cash'

// Each pair of counts is [query, calc]. Loan type 3 reads a stored contract, type 0 has one
// calculated unless its account type is 14, and type 1 asks for neither.
test.each([
  [{ loanType: 3 }, [1, 0]],
  [{ loanType: 0, accountType: 7 }, [0, 1]],
  [{ loanType: 0, accountType: 14 }, [0, 0]],
  [{ loanType: 1 }, [0, 0]],
])('the extension contract of %j is read or worked out', async (loan, counts) => {
  server.use(post('/api/cfront/cashLoan/query/borrow_detail', () => ok(loan)))
  await openPage('ExtensionLoanContractPage', {}, { example: 'trial' })
  await screen.findByText('LOAN EXTENSION AGREEMENT')
  expect(['query', 'calc'].map(way => requests(`${EXTENSION}/${way}/extension-contract-info`).length)).toEqual(counts)
})

// The ₦40,000.00 has to come from the existing loan, since the route itself only offers a
// `loanAmount` of 100.
test('a loan that exists wins over trial parameters, and the route names the first tab', async () => {
  await openPage('KovLoanAgreement', { loanAmount: 100, tab: '1' }, { example: 'default' })
  await screen.findByText(/on my loan of ₦40,000.00/)
  expect(requests('/api/cfront/cashLoan/trial/contract_info')).toEqual([])
})
