import { ACCOUNT_TYPE, PRODUCT_TYPE } from 'app/constants'
import { asReceived } from 'app/request'
import { copyOf } from 'app/request/replies'
import { accMul, formatLocalTime, getAmountWithCurrency } from 'app/utils'
import type { PlanReply, RepaymentPlan } from '../service'

/** The plans of one product on one account. Each plan has the product and the account too. */
export interface Group {
  accountType: number
  productSubId: number
  plans: RepaymentPlan[]
}

/** The plans of a reply. `asReceived` returns a plan as the server sent it, with its account. */
export const groupsOf = (reply: PlanReply, loanAmount: number): Group[] =>
  (reply.repayPlanAndCouponList ?? []).filter(Boolean).map(group => {
    const { accountType = reply.accountType ?? 0, productSubId = 0 } = group
    const plans = (group.calcRepayPlanForFCAndCouponDTOS ?? []).filter(Boolean)
    const planOf = (plan: RepaymentPlan) => {
      const copy = copyOf({ ...asReceived(plan), accountType }, { loanAmount, productSubId, ...plan, accountType })
      // UNCONFIRMED(back-end): the unit of a plan's amount. Naira are taken, too.
      if (Math.round(copy.loanAmount * 100) === loanAmount) copy.loanAmount = loanAmount
      return copy
    }
    return { accountType, productSubId, plans: plans.map(planOf) }
  })

export const isBusinessLoanAccount = (accountType?: number) => accountType === ACCOUNT_TYPE.BUSINESS_LOAN

export const isAvailable = (plan: Pick<RepaymentPlan, 'available'>) => plan.available !== false

export const hasPlanCoupon = (plan?: RepaymentPlan) => !!plan?.coupon?.couponId

const isSameProduct = (one: RepaymentPlan, other?: RepaymentPlan) =>
  one.accountType === other?.accountType && one.productSubId === other?.productSubId

/** Whether two plans are the same but for their price. */
export const isSameRepaymentPlan = (one: RepaymentPlan, other?: RepaymentPlan) =>
  isSameProduct(one, other) && one.loanTerm === other?.loanTerm && one.loanDays === other?.loanDays

export const indexOfPlan = (plans: RepaymentPlan[], chosen?: RepaymentPlan) =>
  plans.findIndex(plan => isSameRepaymentPlan(plan, chosen))

const openPlans = (...groups: (Group | undefined)[]) => groups.flatMap(group => group?.plans.filter(isAvailable) ?? [])

const proposedIn = (...groups: (Group | undefined)[]) => openPlans(...groups).find(plan => plan.select)

export const groupFor = (groups: Group[], productSubId: number) =>
  groups.find(group => group.productSubId === productSubId)

const inOrderOfPreference = (groups: Group[]) =>
  [PRODUCT_TYPE.INSTALLMENT, PRODUCT_TYPE.CASH, PRODUCT_TYPE.SHORT_CASH].map(product => groupFor(groups, product))

const samePlanIn = (groups: Group[], chosen?: RepaymentPlan) =>
  openPlans(...groups).find(plan => isSameRepaymentPlan(plan, chosen))

// The cash-loan screen

export const findInitialSelectedRepaymentPlan = (groups: Group[]) =>
  proposedIn(
    ...inOrderOfPreference(groups),
    groups.find(group => group.accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN),
  )

export function pickInitialRepaymentPlanFromResponse(groups: Group[]) {
  const first = groups.find(group => openPlans(group).length)
  return proposedIn(first) ?? openPlans(first)[0]
}

/**
 * The previous plan, or a similar one. Otherwise the first choice, if possible from the account that the member came
 * for.
 */
export function chooseVeltoPlan(groups: Group[], before?: RepaymentPlan, accountType?: number) {
  const own = groups.filter(group => group.accountType === accountType)
  const eligible = openPlans(...own).length ? own : groups
  return (
    samePlanIn(groups, before) ??
    openPlans(...groups).find(plan => isSameProduct(plan, before) && plan.loanTerm === before?.loanTerm) ??
    findInitialSelectedRepaymentPlan(eligible) ??
    pickInitialRepaymentPlanFromResponse(eligible)
  )
}

export const collectLoanTermsByAccountType = (groups: Group[], accountType?: number) =>
  groups
    .filter(group => accountType && group.accountType === accountType)
    .flatMap(group => group.plans.map(({ loanTerm = 0 }) => loanTerm))
    .filter(term => term > 0)
    .sort((one, other) => one - other)

export function getRepaymentMethodLabel({ accountType, loanTerm = 0 }: RepaymentPlan) {
  if (accountType !== ACCOUNT_TYPE.INSTALLMENT_LOAN) return 'Full Payment'
  return `in ${loanTerm} ${loanTerm > 1 ? 'Terms' : 'Term'}`
}

/** One tenure, with the possible ways to repay it. */
type PlanItem = RepaymentPlan & { planVariants?: RepaymentPlan[]; methods?: string[] }

export const findPlanByMethodLabel = (item: PlanItem, label?: string) =>
  item.planVariants?.find(plan => getRepaymentMethodLabel(plan) === label)

export function resolveSelectedPlan(item?: PlanItem, methodIndex = 0): RepaymentPlan | undefined {
  if (!item?.planVariants?.length) return item
  const { planVariants, methods = [] } = item
  return (
    findPlanByMethodLabel(item, methods[methodIndex] ?? methods[0]) ??
    planVariants.find(plan => plan.select) ??
    planVariants[0]
  )
}

/** Plans of the same length share an item, unless one of them is locked or they have the same label. */
export function planItemsOf(groups: Group[]): PlanItem[] {
  const shelves: RepaymentPlan[][] = []
  for (const plan of groups.flatMap(group => group.plans)) {
    const goesWith = (other: RepaymentPlan) =>
      other.loanDays === plan.loanDays &&
      isAvailable(other) &&
      getRepaymentMethodLabel(other) !== getRepaymentMethodLabel(plan)
    const shelf = isAvailable(plan) && shelves.find(plans => plans.every(goesWith))
    if (shelf) shelf.push(plan)
    else shelves.push([plan])
  }
  return shelves
    .map(plans => ({ ...plans[0], planVariants: plans, methods: plans.map(getRepaymentMethodLabel) }))
    .sort((one, other) => (one.loanDays ?? 0) - (other.loanDays ?? 0))
}

// The installment and business-loan screen

/** The previous plan; otherwise the first choice, which on an installment account has the wished number of terms. */
export function chooseHomePlan(groups: Group[], before?: RepaymentPlan, accountType?: number, loanTerm?: number) {
  const [first] = groups
  const same = samePlanIn(groups, before)
  if (same || isBusinessLoanAccount(accountType)) return same ?? proposedIn(first)
  if (accountType !== ACCOUNT_TYPE.INSTALLMENT_LOAN) return proposedIn(...inOrderOfPreference(groups))
  return openPlans(first).find(plan => loanTerm && plan.loanTerm === loanTerm) ?? proposedIn(first)
}

/** The plan that a product view marks while the screen has none. */
export const getInitIndex = (group?: Group, loanTerm?: number) =>
  group?.plans.findIndex(plan => (loanTerm && plan.loanTerm === loanTerm) || plan.select) ?? -1

// Texts of the views

/** A daily rate in per cent, with two decimals unless the second is 0. */
export const formatDailyInterestPct = (rate = 0) => accMul(rate, 100).toFixed(2).replace(/0$/, '')

export type TenureOption = ReturnType<typeof tenureOptionOf>

/** The terms may differ: `byFirstRow` takes the first payment if it is known. Otherwise the payment is the average. */
export function tenureOptionOf(plan: RepaymentPlan, byFirstRow = false) {
  const { loanDays, accountType, productSubId, available, tag = '' } = plan
  const loanTerm = Math.max(plan.loanTerm ?? 1, 1)
  const first = byFirstRow ? plan.repaymentPlanList?.[0]?.outstandingAmount : undefined
  return {
    ...{ loanDays, loanTerm, accountType, productSubId, available, tag },
    daysPerTerm: Math.round((loanDays ?? 0) / loanTerm),
    dailyInterestRate: formatDailyInterestPct(plan.interestRatio),
    paymentPerTerm: first ?? Math.round((plan.outstandingAmountSum ?? 0) / loanTerm),
    isAverage: first === undefined,
    recommend: !!(tag || plan.recommend),
  }
}

export const getFormatRepaymentList = (plan?: RepaymentPlan) =>
  (plan?.repaymentPlanList ?? []).map(row => ({
    date: formatLocalTime(row.repaymentDate, 'DD MMM, YYYY'),
    repay: getAmountWithCurrency(row.outstandingAmount),
    fee: getAmountWithCurrency(row.interest),
  }))
