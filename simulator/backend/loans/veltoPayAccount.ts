import { ACCOUNT_TYPE } from 'app/constants'
import { ORDER_REFUNDED } from 'app/pages/loan/cardCredit/constants'
import type { CardOrder } from 'app/pages/loan/cardCredit/service'
import { DAY } from 'app/utils'
import { sum } from '../lists'
import { remember } from '../reply'
import { accountOf, type Bill, book, lend, loansOf, newAccount, openBills, repay } from './book'

// VeltoPay, the credit line of the member's card. It is an account of the loan book, and each month's bill is a loan.

const { KOVALO_CARD } = ACCOUNT_TYPE

export const VELTO_PAY_RATES = { daily: 0.005, fee: 0.01, late: 0.01 }

/** A cycle has 30 days. Its bill is due 10 days later. */
export const cycleOf = ({ dueAt }: Bill) => ({ begin: dueAt - 39 * DAY, end: dueAt - 10 * DAY })

export const veltoPay = remember(() => ({
  /** By bill, newest first. */
  orders: {} as Record<number, CardOrder[]>,
  /** Merged over the reply of `getQBCardHomeInfo`. */
  homeOther: {} as object,
}))

/** Undefined until the member has opened it. */
export const veltoPayAccount = () => accountOf(KOVALO_CARD)

export function openVeltoPay() {
  const account = veltoPayAccount() ?? newAccount(KOVALO_CARD)
  if (!book.accounts.includes(account)) book.accounts.push(account)
  return account
}

/** Newest first. */
export const veltoPayBills = () =>
  loansOf(KOVALO_CARD)
    .flatMap(({ bills }) => bills)
    .sort((one, other) => other.dueAt - one.dueAt)

const SHOPS = ['Marina Foodmart', 'Airtime top-up', 'Ikeja Fuel Station', 'Electricity bill', 'Yaba Pharmacy']

/** A bill for purchases, due in this many days. A negative amount is a refunded purchase. */
function spent(amounts: number[], dueInDays: number) {
  const dueAt = Date.now() + dueInDays * DAY
  const orders = amounts.map((amount, index) => ({
    orderId: `VP26${veltoPayBills().length + 1}${String(index + 1).padStart(4, '0')}`,
    orderDesc: SHOPS[index % SHOPS.length],
    amount: Math.abs(amount),
    interest: Math.round(Math.max(amount, 0) * VELTO_PAY_RATES.daily * 10),
    serviceFee: index % 2 ? 0 : Math.round(Math.max(amount, 0) * VELTO_PAY_RATES.fee),
    gmtCreated: Math.min(dueAt - 10 * DAY, Date.now()) - (index + 0.3) * 0.6 * DAY,
    orderStatus: amount < 0 ? ORDER_REFUNDED : 1,
  }))
  const principal = sum(amounts, amount => Math.max(amount, 0))
  const costs = {
    interest: sum(orders, order => order.interest),
    fee: sum(orders, order => order.serviceFee),
    penalty: Math.round(principal * VELTO_PAY_RATES.late * Math.max(-dueInDays, 0)),
  }
  const loan = lend(openVeltoPay(), principal, { bills: [{ term: 1, dueAt, principal, ...costs, paid: 0 }] })
  for (const { billId } of loan.bills) veltoPay.orders[billId] = orders
  return loan.bills
}

/** The first purchase with a new credit line. `amount` is in minor units. */
export const spendFirst = (amount: number) => void (veltoPayBills().length || spent([amount], 38))

/** An earlier bill, repaid in twelve parts. */
function settled() {
  for (const bill of spent([1_200_000, 600_000], -56)) bill.penalty = 0
  for (let part = 12; part > 0; part--) {
    const repayment = repay(KOVALO_CARD, 158_500, `RP25${String(part).padStart(10, '0')}`, openBills(KOVALO_CARD))
    repayment.paidAt -= (56 + part * 1.3) * DAY
  }
}

function twoBills(dueInDays: number) {
  settled()
  spent([850_000, 200_000, -320_000, 450_000], dueInDays)
  spent(
    [420_000, 50_000, 300_000, 150_000, 80_000, 95_000, 20_000, 110_000, 60_000, 35_000, 70_000, 10_000],
    dueInDays + 30,
  )
}

/** Types of members with the credit line, for the `given` of an example. In a new book the member has not opened it. */
export const cardHolders = {
  owesNothing: () => void openVeltoPay(),
  twoBills: () => twoBills(4),
  overdue: () => twoBills(-3),
  frozen() {
    twoBills(-18)
    openVeltoPay().standing = 'frozen'
  },
  smallDebt: () => void spent([8_000], 6),
}
