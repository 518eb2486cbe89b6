/*
 * Builds the VeltoPay replies from the bills, repayments and orders held in the loan book and in
 * veltoPay. Bills pass through recordOf, which gives the main page, the bill list and the
 * outstanding info the same shape and the same status rules. Details of a past repayment are not
 * read from storage but worked out by replaying the repayments. The repay handler checks a request
 * and passes it to placeRepayOrder.
 */
import { ACCOUNT_STATUS, ACCOUNT_TYPE, APPLY_STATUS } from 'app/constants'
import { FEE_TYPE, KovaloCardBillDebtStatus, KovaloCardBillIssueStatus } from 'app/pages/loan/cardCredit/constants'
import type { CardBill, CardMainPage, Paging, RepayOrderRequest } from 'app/pages/loan/cardCredit/service'
import { rowsOfPage, sum } from '../lists'
import { fail, get, ok, post } from '../reply'
import { type Account, availableOn, type Bill, book, isOverdue, newAccount, openBills, owedOn } from './book'
import { costsOf } from './records'
import { placeRepayOrder } from './repayOrders'
import { cycleOf, VELTO_PAY_RATES, veltoPay, veltoPayAccount, veltoPayBills } from './veltoPayAccount'

// Replies about VeltoPay for its own screens, the Velto home and the debit-card home.

const { KOVALO_CARD } = ACCOUNT_TYPE
const { PENDING, OVERDUE, SETTLED } = KovaloCardBillDebtStatus
const { UNBILLED, BILLED } = KovaloCardBillIssueStatus

/**
 * A cycle ends 10 days before its due date. A bill due in 34 days is therefore still running for
 * 24 days, while one due in 4 days was closed 6 days ago.
 */
const isRunning = (bill: Bill) => cycleOf(bill).end > Date.now()

function recordOf(bill: Bill): CardBill {
  const { unpaidInterest = 0, unpaidServiceFee = 0, unpaidPenalty = 0 } = costsOf([bill])
  // Overdue is tested before the owed amount, because an overdue bill would otherwise be reported
  // as pending. The principal is what remains of the owed amount after the three unpaid costs, so
  // the four parts always add up to outstandingAmount.
  return {
    id: bill.billId,
    beginTimeStamp: cycleOf(bill).begin,
    endTimeStamp: cycleOf(bill).end,
    repaymentDateStamp: bill.dueAt,
    stauts: isOverdue(bill) ? OVERDUE : owedOn(bill) ? PENDING : SETTLED,
    billStatus: isRunning(bill) ? UNBILLED : BILLED,
    outstandingAmount: owedOn(bill),
    unpaidPrincipal: owedOn(bill) - unpaidInterest - unpaidServiceFee - unpaidPenalty,
    unpaidInterest,
    unpaidServiceFee,
    unpaidPenalty,
  }
}

/**
 * Frozen takes precedence over overdue, as a frozen account can have overdue bills as well. The
 * Velto home uses the same rule.
 */
export function accountStatusOf({ accountType, standing }: Account) {
  if (standing === 'frozen') return ACCOUNT_STATUS.FROZEN
  return openBills(accountType).some(isOverdue) ? ACCOUNT_STATUS.OVERDUE : ACCOUNT_STATUS.NORMAL
}

/**
 * A normal account has no row, so mainPage falls back to a reminder if bills are open and to no
 * prompt otherwise.
 */
const PROMPTS: Record<number, string> = {
  [ACCOUNT_STATUS.OVERDUE]: 'Your bill is overdue. Repay now to stop overdue interest.',
  [ACCOUNT_STATUS.FROZEN]: 'Your limit is frozen. Repay your overdue bill to use it again.',
}

export const feeRatioList = [
  { feeType: FEE_TYPE.INTEREST, interestRate: VELTO_PAY_RATES.daily },
  { feeType: FEE_TYPE.SERVICE_FEE, interestRate: VELTO_PAY_RATES.fee },
  { feeType: FEE_TYPE.PENALTY, interestRate: VELTO_PAY_RATES.late },
]

function mainPage(): CardMainPage {
  const account = veltoPayAccount()
  if (!account) return { applyStatus: APPLY_STATUS.INACTIVE, remainingDate: 0 }
  const bills = openBills(KOVALO_CARD)
  const accountStatus = accountStatusOf(account)
  // The open bills are split by cycle: the running one becomes currentBillInfo and the closed ones
  // go to the billed list, while unpaidAmount covers both. In the twoBills example, the bill due
  // in 4 days is billed and the one due in 34 days is current.
  return {
    applyStatus: APPLY_STATUS.ACTIVE,
    cardInfo: {
      cardNo: account.cardNo,
      availableBalance: availableOn(account),
      creditQuota: account.limit,
      accountStatus,
      accountPrompt: PROMPTS[accountStatus] ?? (bills.length ? 'Repay on time to raise your limit.' : undefined),
    },
    feeRatioInfo: { feeRatioList },
    arrearsDetail: {
      unpaidAmount: sum(bills, owedOn),
      currentBillInfo: bills.filter(isRunning).map(recordOf)[0],
      billedTotalArrears: { unpaidBillList: bills.filter(bill => !isRunning(bill)).map(recordOf) },
    },
  }
}

/** The debit cards' stand-in adds fields with `Object.assign(homeOtherParts, { cards: () => ({ … }) })`. */
export const homeOtherParts: Record<string, () => object> = {}

function homeOther() {
  const account = veltoPayAccount()
  // Before the line is opened, a new account supplies the limit to advertise. It is not added to
  // the book here; openVeltoPay does that.
  const offer = account ?? newAccount(KOVALO_CARD)
  const bills = openBills(KOVALO_CARD)
  // Stays undefined without an account, and spreading undefined adds no fields. The repayment date
  // is moved to midnight, local time, of the day on which the first open bill is due.
  const debts = account && {
    availableBalance: availableOn(account),
    unpaidAmount: sum(bills, owedOn),
    overduePenalty: costsOf(bills).unpaidPenalty,
    repaymentDateStamp: bills[0] && new Date(bills[0].dueAt).setHours(0, 0, 0, 0),
    freeze: account.standing === 'frozen',
  }
  const line = {
    hasContactH5: false,
    canOpenVeltoAccount: !account,
    creditLimitAmount: offer.limit,
    defaultCreditLimitAmount: offer.limit,
    cardCreditDTO: { interestRate: VELTO_PAY_RATES.daily, defaultInterestRate: VELTO_PAY_RATES.daily, ...debts },
  }
  // Later sources win, so veltoPay.homeOther can override both the line and the registered parts.
  // The merge is shallow: a source with its own cardCreditDTO replaces the whole object.
  return Object.assign(line, ...Object.values(homeOtherParts).map(part => part()), veltoPay.homeOther)
}

/**
 * Requests may carry the id as a number or as text, so it is converted with Number before it is
 * compared with the ids in the book.
 */
type BillId = { billId: number | string }

/** Bill 0 means all of them. */
const unpaid = (billId?: number | string) =>
  openBills(KOVALO_CARD).filter(bill => !Number(billId) || bill.billId === Number(billId))

/**
 * total counts all rows and not just those of the page, so the caller can tell whether more pages
 * follow.
 */
const pageOf = <Row>(rows: Row[], { pageNum = 1, pageSize = 10 }: Partial<Paging>) =>
  ok({ list: rowsOfPage(rows, { pageNum, pageSize }), total: rows.length })

const repayments = () =>
  book.repayments.filter(one => one.accountType === KOVALO_CARD).sort((one, other) => one.paidAt - other.paidAt)

/** How much of the costs the repayments so far have paid. Calculated by applying them to the bills again. */
function costsPaidBy(count: number) {
  // Works on copies with nothing paid, so the replay leaves the bills in the book untouched.
  const bills = veltoPayBills().map(bill => ({ ...bill, paid: 0 }))
  for (const { amount, billIds } of repayments().slice(0, count)) {
    let left = amount
    for (const bill of billIds.flatMap(id => bills.filter(({ billId }) => billId === id))) {
      // A repayment fills its bills in the order of billIds. If two bills owe 1,000 each, a
      // repayment of 1,500 puts 1,000 on the first and 500 on the second.
      const part = Math.min(left, owedOn(bill))
      bill.paid += part
      left -= part
    }
  }
  return costsOf(bills)
}

const KIND = 'Manual repayment'

function repaymentDetail(payId?: string) {
  const index = repayments().findIndex(({ orderNo }) => orderNo === payId)
  // An unknown payId gives index -1, which finds no element and leads to the failure below.
  const repayment = repayments()[index]
  if (!repayment) return fail('VP000404', 'We cannot find this repayment')
  // The share of one repayment is the difference between the costs paid with and without it. This
  // relies on repayments being sorted from oldest to newest, so that index counts exactly the
  // earlier ones.
  const [before, after] = [costsPaidBy(index), costsPaidBy(index + 1)]
  const paid = (cost: keyof typeof after) => Number(after[cost]) - Number(before[cost])
  const costs = { interest: paid('paidInterest'), serviceFee: paid('paidServiceFee'), penalty: paid('paidPenalty') }
  // Whatever did not go to costs is principal, so the parts add up to the repaid amount.
  const principal = repayment.amount - sum(Object.values(costs), Number)
  return ok({ repaymentAmount: repayment.amount, principal, ...costs, bizDec: KIND, repayTime: repayment.paidAt })
}

export const handlers = [
  get('/api/velto-service/kovalo-card/query/main-page', () => ok(mainPage())),
  get('/api/finance-qrc-product/qbCard/getQbCardHomeInfoOther', () => ok(homeOther())),
  post('/api/finance-qrc-product/qbCard/saveOpenVeltoSource', () => ok()),
  post('/api/loan/api/20250219/creditUserSign', () => ok()),
  post('/api/velto-service/kovalo-card/query/used/bills', () => ok({ list: veltoPayBills().map(recordOf) })),
  get('/api/cfront/yacard/querBillById', ({ query }) => {
    const bill = veltoPayBills().find(({ billId }) => billId === Number(query.billId))
    if (!bill) return fail('VP000404', 'We cannot find this bill')
    return ok({ ...recordOf(bill), cardNo: veltoPayAccount()?.cardNo })
  }),
  post<Paging & BillId>('/api/velto-service/kovalo-card/query/business/orders', ({ body }) =>
    pageOf(veltoPay.orders[Number(body.billId)] ?? [], body),
  ),
  get('/api/velto-service/kovalo-card/query/business/order/detail', ({ query }) => {
    const order = Object.values(veltoPay.orders)
      .flat()
      .find(({ orderId }) => orderId === query.orderId)
    if (!order) return fail('VP000404', 'We cannot find this order')
    return ok({ ...order, totalAmount: sum([order.amount, order.interest, order.serviceFee], Number) })
  }),
  post<BillId>('/api/velto-service/kovalo-card/query/outstanding/info', ({ body: { billId } }) =>
    ok({
      unpaidAmount: sum(unpaid(billId), owedOn),
      loanNo: 'VP2600418830',
      cardNo: veltoPayAccount()?.cardNo,
      unpaidBillList: unpaid(billId).map(recordOf),
    }),
  ),
  post<RepayOrderRequest>('/api/cfront/yacard/v2/createOrder', ({ body: { amount = 0, billId, cardNo } }) => {
    const bills = unpaid(billId)
    if (cardNo !== veltoPayAccount()?.cardNo) return fail('VP000404', 'We cannot find this card')
    // A missing amount defaults to 0 and is refused here. The upper limit is the debt of the
    // chosen bill, or of all open bills for id 0.
    if (amount <= 0 || amount > sum(bills, owedOn)) return fail('VP000400', 'This amount cannot be repaid')
    return ok({ orderId: placeRepayOrder({ accountType: KOVALO_CARD, amount, bills }) })
  }),
  post<Paging & BillId>('/api/velto-service/kovalo-card/query/repayment/records', ({ body }) => {
    const rows = repayments()
      .filter(({ billIds }) => !body.billId || billIds.includes(Number(body.billId)))
      .map(({ orderNo, amount, paidAt }) => ({ payId: orderNo, amount, createTime: paidAt, bizDesc: KIND }))
    // Reversed before paging, so that page 1 starts with the latest repayment. The rows are a new
    // array, so the book keeps its order.
    return pageOf(rows.reverse(), body)
  }),
  get('/api/velto-service/kovalo-card/query/repayment/order/detail', ({ query }) => repaymentDetail(query.payId)),
]
