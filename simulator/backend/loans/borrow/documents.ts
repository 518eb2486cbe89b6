/*
 * Answers the contract screens and keeps what they upload. The contract requests meet in
 * contractOf: a booked loan passes through contractReply, while a trial is priced on the spot and
 * books nothing. The addendum takes a longer path: issue gives an id and a template address, the
 * page is fetched, an address is requested for the file, and the text is then put into the shared
 * store under its key.
 */
import { ACCOUNT_TYPE, LOAN_TYPE } from 'app/constants'
import type { Contract, TrialParams } from 'app/pages/loan/borrow/contract/service'
import { DAY } from 'app/utils'
import { HttpResponse, http } from 'msw'
import { facts } from '../../../host/facts'
import type { Examples, Pages } from '../..'
import { sum } from '../../lists'
import { fail, get, ok, post, remember } from '../../reply'
import { type Account, accountOf, type Bill, book, priceBills } from '../book'
import { borrowed } from '../members'
import { history } from '../records'

// Contracts, the guarantor addendum, and the private storage for it.

const { CASH_LOAN, INSTALLMENT_LOAN } = ACCOUNT_TYPE

/**
 * The issue handler increments the counter before using it, so the first agreement id is GA5101.
 */
export const documents = remember(() => ({
  issued: 0,
  /** The private storage, by object key. */
  stored: {} as Record<string, string>,
}))

/**
 * The end of this path must keep matching the put handler below, or uploads would miss the store.
 */
const STORE = 'https://private-store.kovalo.example/private-object'
const TEMPLATE = 'https://static.kovalo.example/agreements/guarantor-addendum.html'
/**
 * The page is served with its marks unfilled. The issue reply supplies the two names; the date and
 * month are left to whoever fills the template.
 */
const ADDENDUM =
  '<html><body><h1>Addendum to Loan Agreement</h1><p>Made on {{ addendumDate }} {{ month }} between the Lender and {{borrowerName}}, whose guarantor {{guarantorName}} stands for the temporary limit.</p></body></html>'

/** The name of a photo decides how it is drawn. */
const addressOf = ({ body: { filePath = '' } }: { body: { filePath?: string } }) =>
  ok(filePath.endsWith('.jpg') ? `https://obs.kovalo.example/${filePath}?Expires=3000` : `${STORE}?key=${filePath}`)

/**
 * Builds the contract from the bills alone, so booked and merely priced loans look the same. The
 * bills must be in order of due date, because the last one sets the repayment date.
 */
function contractOf(
  account: Account,
  loanAmount: number,
  bills: Omit<Bill, 'billId'>[],
  signingDate: number,
): Contract {
  // Without bills the loan ends on the day it is signed, and loanDays becomes 0.
  const repaymentDate = bills.at(-1)?.dueAt ?? signingDate
  // Penalties and payments are left out, so a row shows what was agreed, not what is still owed.
  // For example, 2,000,000 principal, 90,000 interest and 20,000 fee give 2,110,000.
  const repaymentPlanList = bills.map(({ dueAt, principal, interest, fee }) => ({
    repaymentDate: dueAt,
    principal,
    outstandingAmount: principal + interest + fee,
  }))
  // Rounding loanDays absorbs the moments between pricing and signing: 29.9999 days still count as
  // 30.
  return {
    ...{ signingDate, loanAmount, repaymentDate, repaymentPlanList },
    borrowerName: String(facts.user?.fullName ?? ''),
    borrowerPhone: String(facts.user?.phoneNumber ?? ''),
    loanDays: Math.round((repaymentDate - signingDate) / DAY),
    interestRatio: account.dailyRate,
    penaltyRatio: 0.01,
    interestSum: sum(bills, bill => bill.interest),
    serviceFeeSum: sum(bills, bill => bill.fee),
    totalAmount: sum(repaymentPlanList, row => row.outstandingAmount),
  }
}

/**
 * Looks the loan up by number and adds the fields from the optional callback. An unknown number,
 * or a loan whose account is gone, gets the same refusal.
 */
function contractReply(loanNo?: string, more?: (contract: Contract) => Contract) {
  const loan = book.loans.find(one => one.loanNo === loanNo)
  const account = accountOf(loan?.accountType)
  if (!loan || !account) return fail('CL000414', 'We cannot find this loan')
  const contract = { loanNo, ...contractOf(account, loan.amount, loan.bills, loan.borrowedAt) }
  // The callback sees the finished contract, and its fields are spread last so that they can
  // replace those of the contract.
  return ok({ ...contract, ...more?.(contract) })
}

/**
 * An extension is signed now instead of on the day of borrowing. For a loan of 4,000,000 the fee
 * is 200,000, and the new date is 14 days after the last due date. The other fields stay as in the
 * original contract.
 */
const extension = ({ body }: { body: { loanNo?: string } }) =>
  contractReply(body.loanNo, ({ repaymentDate = 0, loanAmount = 0 }) => ({
    signingDate: Date.now(),
    extensionFee: loanAmount * 0.05,
    extensionRepaymentDate: repaymentDate + 14 * DAY,
  }))

export const handlers = [
  post('/api/sme-bff-product/merchant/loan/guarantor/agreement/issue', () =>
    ok({
      agreementId: `GA${5100 + ++documents.issued}`,
      templateUrl: TEMPLATE,
      templateParams: { borrowerName: facts.user?.fullName, guarantorName: 'Emeka Obi & Sons' },
    }),
  ),
  post('/api/sme-bff-product/merchant/loan/guarantor/agreement/report', () => ok(true)),
  http.get('*/agreements/guarantor-addendum.html', () => HttpResponse.html(ADDENDUM)),
  post('/api/m-front/obs/generatePresignedUrlForUpload', addressOf),
  post('/obs/generatePresignedUrlForDownload', addressOf),
  http.put('*/private-object', async ({ request }) => {
    // A second upload with the same key replaces the first, and an upload without a key is kept
    // under the empty key.
    documents.stored[new URL(request.url).searchParams.get('key') ?? ''] = await request.text()
    return new HttpResponse()
  }),

  get('/api/velto-service/cashLoan/query/contract_info', ({ query }) => contractReply(query.loanNo)),
  post<TrialParams>('/api/cfront/cashLoan/trial/contract_info', ({ body }) => {
    const account = accountOf(Number(body.accountType))
    if (!account) return fail('CL000415', 'We cannot find this account')
    // A missing or null term becomes one term through the fallback below, as cash loans send null.
    const amount = Number(body.loanAmount)
    return ok(
      contractOf(account, amount, priceBills(account, amount, { terms: Number(body.largeLoanTerm) || 1 }), Date.now()),
    )
  }),
  post('/api/postpay-virtual-bank/v1/velto-cash/query/extension-contract-info', extension),
  post('/api/postpay-virtual-bank/v1/velto-cash/calc/extension-contract-info', extension),
]

const FIRST_LOAN = { loanNo: 'LN260000041001' }

const cashLoan = () => borrowed(CASH_LOAN, 4_000_000, 9)

/** A contract screen for an existing loan, and for one that only has a price so far. */
const contractsOf = (accountType: typeof CASH_LOAN | typeof INSTALLMENT_LOAN, largeLoanTerm: number | null) => ({
  default: { given: () => borrowed(accountType, 4_000_000, 9) },
  trial: { params: { loanNo: undefined, loanAmount: 6_000_000, largeLoanTerm, productSubId: 1, accountType } },
})

export const pages: Pages = {
  NormalLoanAgreement: FIRST_LOAN,
  InstallmentLoanAgreement: FIRST_LOAN,
  KovLoanAgreement: FIRST_LOAN,
  ExtensionLoanContractPage: FIRST_LOAN,
  LoanContractTablePage: FIRST_LOAN,
}

export const examples: Examples = {
  NormalLoanAgreement: contractsOf(CASH_LOAN, null),
  InstallmentLoanAgreement: contractsOf(INSTALLMENT_LOAN, 3),
  KovLoanAgreement: { ...contractsOf(CASH_LOAN, null), mandate: { params: { tab: 1 }, given: cashLoan } },
  LoanContractTablePage: contractsOf(INSTALLMENT_LOAN, 3),
  ExtensionLoanContractPage: {
    default: {
      // The loan has to be borrowed first, because its number is the key of the terms that mark it
      // as an extension.
      given() {
        history.terms[cashLoan().loanNo] = { loanType: LOAN_TYPE.Extension }
      },
    },
    trial: { given: cashLoan },
  },
}
