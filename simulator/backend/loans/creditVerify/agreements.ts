/*
 * Serves the text of loan agreements and remembers whether the member has signed. A request names
 * an agreement type, which is looked up in the table of titles; a known title is then written out
 * as an HTML document with the member's and the loan's details. Signing changes the remembered
 * sign type, which the next queryDoubleSign request reports.
 */
import { AgreementType, LOAN_PRODUCT } from 'app/constants'
import { getAmountWithCurrency } from 'app/utils'
import { facts } from '../../../host/facts'
import type { Examples, Pages } from '../..'
import { ok, post, remember } from '../../reply'

/**
 * Becomes 0 once the member has signed; the signedBefore example starts from there.
 */
const memory = remember(() => ({ signType: 3 }))

const { BORROW_CONTRACT, DEDUCTION_AGREEMENT, TERMS_AND_CONDITIONS } = AgreementType

/**
 * Also decides which agreements exist: a type without a title gets no content. Both versions of
 * the deduction agreement share one title.
 */
const TITLES: Record<string, string | undefined> = {
  [BORROW_CONTRACT]: 'Loan Agreement',
  [AgreementType.EXTENSION_CONTRACT]: 'Loan Extension Agreement',
  [DEDUCTION_AGREEMENT]: 'Direct Debit Mandate',
  [AgreementType.DEDUCTION_AGREEMENT_V2]: 'Direct Debit Mandate',
  [AgreementType.CREDIT_CONTRACT]: 'Credit Limit Application Agreement',
  [AgreementType.PRIVACY_AGREEMENT]: 'Privacy Policy',
  [AgreementType.VELTO_VOD_AUTHORIZATION]: 'Authorization Agreement',
  [AgreementType.QB_DATA_SHARING_NOTICE]: 'Data Sharing Notice',
  [TERMS_AND_CONDITIONS]: 'Terms and Conditions',
}

interface Asked {
  agreementType: string
  loanNo: string
  trialContractInfoReq: { loanAmount?: number }
}

/**
 * Only the heading and the table depend on the request; the clauses are the same for every type.
 * The fields are all optional, since the body may leave them out.
 */
function write(title: string, { loanNo, trialContractInfoReq: trial }: Partial<Asked>) {
  // Rows without a value are dropped, so an agreement opened without a loan shows just the
  // customer. An amount of 0 is left out as well.
  const rows = [
    ['Customer', facts.user?.fullName],
    ['Loan number', loanNo],
    ['Amount', trial?.loanAmount && getAmountWithCurrency(trial.loanAmount)],
  ].filter(([, value]) => value)
  return `<h1>${title}</h1>
<p>This document is made between Velto VOD ("the Lender") and the customer named below.</p>
<table>${rows.map(([label, value]) => `<tr><th>${label}</th><td>${value}</td></tr>`).join('')}</table>
<h2>1. What you agree to</h2>
<ol><li>The information that you have given is true and complete.</li><li>You repay each bill on or before its date.</li><li>A late bill carries a fee for each day.</li></ol>
<h2>2. Repayment</h2>
<p>What is due may be taken from your balance and your linked cards, as set out in the Automatic Debit Mandate.</p>
<h2>3. Your data</h2>
<p>The Lender keeps your data to assess and serve your loans, and reports overdue loans to the credit bureaus.</p>`
}

export const handlers = [
  post<Asked>('/api/velto-service/agreement/getUserAgreement', ({ body }) => {
    const title = TITLES[body.agreementType ?? '']
    // For an unknown type the request still succeeds, but contractContent is undefined. The
    // notFound example relies on this with 'WITHDRAWN'.
    return ok({ contractContent: title && write(title, body) })
  }),
  post('/api/cfront/cashLoan/queryDoubleSign', () => ok({ type: memory.signType })),
  post('/api/cfront/cashLoan/cashSign', () => {
    memory.signType = 0
    return ok()
  }),
]

/**
 * Parameters for a page with a single agreement, which has a title instead of tabs. The title is
 * passed on unchanged, so a percent-encoded one stays encoded.
 */
const alone = (title: string, type: string) => ({
  showTitle: true,
  title,
  tabTitles: [],
  agreementTypes: [type],
  loanProduct: LOAN_PRODUCT.KOVALO_CARD,
})

/**
 * Tab titles and agreement types are matched by position, so both lists must keep the same order.
 */
export const pages: Pages = {
  AgreementCommonPage: {
    tabTitles: ['Loan Agreement', 'Direct Debit Mandate'],
    agreementTypes: [BORROW_CONTRACT, DEDUCTION_AGREEMENT],
    loanProduct: LOAN_PRODUCT.CASH_LOAN,
    contractInfo: { loanAmount: 2_500_000 },
  },
  AgreementCommonPageV2: alone('AUTOMATIC DEBIT MANDATE', DEDUCTION_AGREEMENT),
  CreditApplyProtocol: { loanProduct: LOAN_PRODUCT.CASH_LOAN },
}

export const examples: Examples = {
  AgreementCommonPage: {
    cardTerms: { params: alone('Terms%20and%20Conditions', TERMS_AND_CONDITIONS) },
    notFound: { params: alone('Agreement', 'WITHDRAWN') },
  },
  CreditApplyProtocol: { signedBefore: { given: () => Object.assign(memory, { signType: 0 }) } },
}
