/*
 * Answers the salary hub's calls: the salary by month, the member's bank, and the savings, funds
 * and loan offered beside them. Salaries come from the fixed PAY table until the member enters
 * one, and salaryOf decides between the two for both the summary and the yearly detail. Entered
 * salaries, the bank and the deposit live in `member`, which the examples also change.
 */
import { staticFile } from 'app/constants'
import type { SalaryInfo, SalaryProducts } from 'app/pages/salaryHub/service'
import dayjs from 'dayjs'
import type { Examples } from '..'
import { sum } from '../lists'
import { get, ok, post, remember } from '../reply'
import { linksTo } from './earnings'

/** In naira, from January: with a raise in May, and a month of unpaid leave. */
const PAY = [95_000, 95_000, 95_000, null, 150_000, 150_000, 0, 150_000, 150_000, 186_400, 186_400, 186_400]

const thisMonth = () => ({ year: dayjs().year(), month: dayjs().month() + 1 })

const member = remember(() => ({
  /** Only has the salaries that were entered since the start. */
  isNew: false,
  /** The keys look like "2026-5". */
  entered: {} as Record<string, number>,
  bank: {
    bankCode: '103',
    bankName: 'Savanna Bank',
    bankIconUrl: staticFile('banks/savanna-bank-logo.png'),
  } as SalaryInfo,
  deposit: 0,
}))

/**
 * An entered salary wins, even for a future month or a new member. It is used as it stands, while
 * PAY is in naira and is multiplied by 100: 150_000 becomes 15_000_000.
 */
function salaryOf(year: number, month: number) {
  // The test uses the first day of the month, so the current month already has its salary and
  // later ones have none.
  const naira = member.isNew || dayjs(new Date(year, month - 1)).isAfter(dayjs()) ? null : PAY[month - 1]
  // Zero and null differ: July's 0 is a known salary of nothing, and April's null means that none
  // is known. Testing for a number, not for truth, keeps them apart.
  return member.entered[`${year}-${month}`] ?? (typeof naira === 'number' ? naira * 100 : null)
}

const monthsOf = (year: number) =>
  PAY.map((_, index) => ({ month: index + 1, salaryAmount: salaryOf(year, index + 1) }))

function enter(amount: string | undefined, { year, month }: { year?: number; month?: number }) {
  // The month has no leading zero, just as in salaryOf; a key such as "2026-05" would never be
  // found. Entering a month again replaces its amount.
  member.entered[`${year}-${month}`] = Number(amount)
  return ok()
}

const icon = (name: string, ink = '6A35FF') => staticFile(`icons/${name}-48x48.png?ink=${ink}`)

const steady = (productName: string, highlight: string, rate: number, picture: string, upTo = false) => ({
  productName,
  highlight,
  rate,
  upTo,
  icon: icon(picture),
  iconDark: icon(picture, 'A385FF'),
  ...linksTo('SavingHome'),
})

/**
 * Rates are fractions of 1 and are written out here, so a change to RATE in lockora.ts does not
 * reach this list.
 */
const products = (): SalaryProducts => ({
  steady: [
    steady('Tillora', 'Daily Interest', 0.16, 'repeat'),
    steady('Target Savings', 'Reach a Goal', 0.12, 'flag', true),
    steady('Lockora', 'Top Returns', 0.2, 'padlock', true),
  ],
  advanced: [
    { riskType: 'Low Risk', fundName: 'Money Market Fund', rate: 0.215, ...linksTo('MutualFundHome') },
    { riskType: 'High Risk', fundName: 'Growth Fund', rate: 0.34, ...linksTo('MutualFundHome') },
  ],
  banners: ['Payday', 'School Fees'].map(productName => ({
    productName,
    picUrl: staticFile(`salary/${productName.replace(' ', '-')}-banner-984x258.png`),
    ...linksTo('TargetSaving'),
  })),
  loan: { productName: 'Salary Advance', upTo: true, loanableAmount: 30_000_000, ...linksTo('LoanHome') },
  moreService: [
    { icon: icon('receipt', '3B3848'), description: 'Monthly Overview', ...linksTo('MonthlyOverviewPage') },
    { icon: icon('limit', '3B3848'), description: 'My Earnings', ...linksTo('FinanceEarnings') },
  ],
})

export const handlers = [
  get('/api/finance-activity-product/v1/salary/hub/salaryInfo', () => {
    const { year, month } = thisMonth()
    const monthlySalary = salaryOf(year, month) ?? 0
    const annualIncome = sum(monthsOf(year), row => row.salaryAmount)
    // The bank's fields come first, so the computed ones win if a saved body has the same names.
    // `depositRate` is 0 without a salary, which avoids dividing by zero; a deposit of 4_500_000
    // against 15_000_000 gives 0.3.
    return ok({
      ...member.bank,
      hasSalaryInput: annualIncome > 0,
      month,
      monthlySalary,
      annualIncome,
      hasDeposit: member.deposit > 0,
      depositAmount: member.deposit,
      depositRate: monthlySalary && member.deposit / monthlySalary,
      suggestedDepositRate: 0.3,
      accountNumber: '8031647725',
    })
  }),
  get('/api/finance-activity-product/v1/salary/hub/recommendProducts', () => ok(products())),
  get('/api/finance-activity-product/v1/salary/hub/salaryDetail', ({ query }) => ok(monthsOf(Number(query.year)))),
  post<SalaryInfo>('/api/finance-activity-product/v1/salary/hub/saveBankInfo', ({ body }) => {
    member.bank = body
    return ok()
  }),
  post('/api/finance-activity-product/v1/salary/hub/depositRecord', () => ok()),
  post<{ monthlySalary: string }>('/api/finance-activity-product/v1/salary/hub/inputSalary', ({ body }) =>
    enter(body.monthlySalary, thisMonth()),
  ),
  post<{ salaryAmount: string; year: number; month: number }>(
    '/api/finance-activity-product/v1/salary/hub/updateMonthlySalary',
    ({ body }) => enter(body.salaryAmount, body),
  ),
]

/**
 * Setting `isNew` hides the PAY table, and the empty object removes the bank's code, name and
 * icon.
 */
const newMember = { given: () => Object.assign(member, { isNew: true, bank: {} }) }

export const examples: Examples = {
  SalaryHubHome: { newMember, hasSaved: { given: () => Object.assign(member, { deposit: 4_500_000 }) } },
  SalaryDetail: { newMember },
}
