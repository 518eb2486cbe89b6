/*
 * Turns a contract into the text of the agreements and the debit mandate, and into the rows of the
 * key facts and schedule tables. Each wording pairs a title with a `clauses` function that gets
 * the contract and returns headed paragraphs in reading order. Small formatters put a blank line
 * where a value is missing, so the empty contract that the hooks return before loading can be
 * rendered too.
 */
import { accMul, amountFmt, formatLocalTime } from 'app/utils'
import type { Contract } from './service'
import { signingPartsOf } from './useContract'

// UNCONFIRMED(legal): all wording of this file, and the lender's name. The lender has to supply them.

/** Above each document. Empty it with the wording that the lender supplies. */
export const SAMPLE_NOTE = 'Sample wording, not the lender’s agreement'

const LENDER = 'VeltoBank'

const BLANK = '________'
/**
 * Zero and an empty string count as missing as well, so `loanDays: 0` prints the blank line.
 */
const text = (value?: string | number | null) => String(value || BLANK)
const money = (amount?: number) => amountFmt(amount) || BLANK
const date = (time?: number) => formatLocalTime(time, 'MMMM D, YYYY') || BLANK
/**
 * Only `undefined` gives the blank here, so a rate of 0 still reads 0%. A ratio of 0.001 becomes
 * 0.1%.
 */
const rate = (ratio?: number) => `${ratio === undefined ? BLANK : accMul(ratio, 100)}%`

/**
 * The labels only name the positions; a clause is a plain pair with its heading first.
 */
type Clause = [heading: string, text: string]

export interface Wording {
  title: string
  /** `terms` is the number of terms that the route names. */
  clauses(contract: Contract, terms?: number | string | null): Clause[]
  hasSchedule?: boolean
  hasEmail?: boolean
}

/**
 * Without a signing date `signingPartsOf` returns an empty object, so day, month and year each
 * become a blank.
 */
function parties(contract: Contract): Clause {
  const { day, month, year } = signingPartsOf(contract)
  return [
    'Parties',
    `Made on day ${text(day)} of ${text(month)}, ${text(year)}, between ${LENDER} (the Lender) and ${text(contract.borrowerName)}, phone ${text(contract.borrowerPhone)} (the Borrower).`,
  ]
}

const loan = ({ loanAmount, loanDays }: Contract): Clause => [
  'The loan',
  `The Lender lends ${money(loanAmount)} for ${text(loanDays)} days, and pays it into the Borrower's Kovalo account, less any management fee and stamp duty.`,
]

const costs = ({ interestRatio, interestSum, serviceFeeSum, totalAmount }: Contract): Clause => [
  'Interest and fees',
  `Interest runs at ${rate(interestRatio)} a day and comes to ${money(interestSum)}. With a service fee of ${money(serviceFeeSum)}, the Borrower repays ${money(totalAmount)} in all.`,
]

/**
 * The route's number of terms comes first, and a text such as '3' works too. Zero or a text that
 * is no number falls back to the length of the repayment plan, and without a plan the blank is
 * printed.
 */
const inTerms = ({ repaymentPlanList, repaymentDate }: Contract, terms?: number | string | null): Clause => [
  'Repayment',
  `The Borrower repays in ${text(Number(terms) || repaymentPlanList?.length)} term(s) as the schedule below says, the last on ${date(repaymentDate)}, and may repay earlier at any time.`,
]

const lateness = ({ penaltyRatio }: Contract): Clause => [
  'Late repayment',
  `What is not repaid when due costs ${rate(penaltyRatio)} a day. The Lender may then freeze the credit line and report the arrears to licensed credit bureaus.`,
]

const LAW: Clause = ['Governing law', 'The laws of the Federal Republic of Nigeria govern this document.']

export const GENERAL_AGREEMENT: Wording = {
  title: 'LOAN AGREEMENT',
  clauses: (contract, terms) => [
    parties(contract),
    loan(contract),
    costs(contract),
    inTerms(contract, terms),
    lateness(contract),
    LAW,
  ],
  hasSchedule: true,
  hasEmail: true,
}

export const INSTALLMENT_AGREEMENT: Wording = {
  title: 'INSTALLMENT LOAN AGREEMENT',
  clauses: (contract, terms) => [
    ...[parties(contract), loan(contract), costs(contract), inTerms(contract, terms)],
    ['Order of payments', 'A payment goes to late fees first, then to interest, the service fee and the principal.'],
    ...[lateness(contract), LAW],
  ],
  hasSchedule: true,
}

export const SHORT_TERM_AGREEMENT: Wording = {
  title: 'SHORT-TERM LOAN AGREEMENT',
  // Leaves out `terms`, because this loan is repaid in one sum on a single date.
  clauses: contract => [
    ...[parties(contract), loan(contract), costs(contract)],
    ['Repayment', `The Borrower repays in one sum on or before ${date(contract.repaymentDate)}.`],
    ...[lateness(contract), LAW],
  ],
  hasEmail: true,
}

export const EXTENSION_AGREEMENT: Wording = {
  title: 'LOAN EXTENSION AGREEMENT',
  // `repaymentDate` is the old due date here and `extensionRepaymentDate` the new one.
  clauses: contract => [
    parties(contract),
    [
      'The extension',
      `Loan ${text(contract.loanNo)} of ${money(contract.loanAmount)}, due on ${date(contract.repaymentDate)}, is now due on ${date(contract.extensionRepaymentDate)}.`,
    ],
    ['Extension fee', `The Borrower pays ${money(contract.extensionFee)} for the extension.`],
    ['The loan agreement', 'In all other points the loan agreement stays in force.'],
    ...[lateness(contract), LAW],
  ],
  hasEmail: true,
}

export const MANDATE: Wording = {
  title: 'DIRECT DEBIT MANDATE',
  clauses: ({ borrowerName, loanAmount }) => [
    [
      'Authority',
      `I, ${text(borrowerName)}, authorise ${LENDER} to debit what is due on my loan of ${money(loanAmount)} from my Kovalo balance, my Tillora and the bank cards that I have linked.`,
    ],
    ['When', 'The Lender may debit on each due date and, for what then stays unpaid, on any later day, also in parts.'],
    ['End of the mandate', 'This mandate ends when the loan has been repaid in full.'],
    LAW,
  ],
}

/**
 * These headings double as field names: `Table` looks up each cell by them, so they must match the
 * keys that `scheduleOf` writes, letter for letter.
 */
export const SCHEDULE_COLUMNS = ['Term', 'Due Date', 'Principal', 'Amount Due']

/**
 * A term's number is its place in the list plus one, so the plan has to arrive in order of
 * payment. Without a plan there are no rows, and the table shows its headings only.
 */
export const scheduleOf = ({ repaymentPlanList = [] }: Contract) =>
  repaymentPlanList.map((row, index) => ({
    Term: index + 1,
    'Due Date': formatLocalTime(row.repaymentDate, 'MMM DD, YYYY'),
    Principal: amountFmt(row.principal),
    'Amount Due': amountFmt(row.outstandingAmount),
  }))

/**
 * The rows keep the order in which the properties are written, and each becomes an `Item` and
 * `Detail` record to match the table's headings.
 */
export const keyFactsOf = (contract: Contract) =>
  Object.entries({
    Lender: LENDER,
    Borrower: text(contract.borrowerName),
    'Loan amount': money(contract.loanAmount),
    'Daily interest': rate(contract.interestRatio),
    'Total interest': money(contract.interestSum),
    'Service fee': money(contract.serviceFeeSum),
    'Total repayment': money(contract.totalAmount),
    'Last due date': date(contract.repaymentDate),
    'Daily late fee': rate(contract.penaltyRatio),
  }).map(([Item, Detail]) => ({ Item, Detail }))
