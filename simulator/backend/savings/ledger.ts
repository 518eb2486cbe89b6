import dayjs, { type Dayjs } from 'dayjs'
import { rowsOfPage, sum, totalOf } from '../lists'
import { paymentOf, settledOrder, settledOrders } from '../payments'
import { remember } from '../reply'

type Product = 'tillora' | 'spendSave' | 'target' | 'fixed' | 'lockora' | 'wisegain' | 'fund'

/** 'balance' is the Kovalo balance. A single plan or holding is 'target/7'; 'target' includes all of them. */
export type Account = 'balance' | Product | `${Product}/${string}`

export type Status = 'processing' | 'successful' | 'failed'

/** Money that moves from one account to another. If one of them is missing, it is outside the ledger. */
export interface Order {
  kind: 'deposit' | 'withdrawal' | 'interest'
  transType: string
  title: string
  /** In minor units. */
  amount: number
  from?: Account
  to?: Account
  /** More fields of the order for the product's replies. */
  more?: Record<string, unknown>
  /** Only for an example that has to know the number beforehand. */
  orderNo?: string
}

export interface Entry extends Order {
  orderNo: string
  status: Status
  /** In ms. */
  time: number
}

/** An entry from before this start. It is successful by default. */
export type PastEntry = Order & { time: number; status?: Status }

/** The status in the format of histories. */
export const HISTORY_STATUS = { processing: 1, successful: 2, failed: 3 }
/** The status in the format of the replies for result pages. */
export const RESULT_STATUS = { successful: 1, failed: 2, processing: 3 }

/** Data about the member that all savings products use. */
export const saver = remember(() => ({
  /** A new member has no history in any product. */
  isNew: false,
  isTilloraOpen: true,
  isInterestOff: false,
  autoSave: { isAutoTransfer: 0, reserveSet: 0, reserveAmount: 0 },
  /** The amounts in the accounts before their first entry. */
  opening: { balance: 18_425_050, tillora: 6_250_000 } as Partial<Record<Account, number>>,
}))

const book = remember(() => ({
  past: undefined as Entry[] | undefined,
  orders: [] as (Order & { orderNo: string; time: number; status?: Status })[],
}))

/** For an example: a member who has never saved, and has no Tillora account. */
export function beNewMember() {
  Object.assign(saver, { isNew: true, isTilloraOpen: false, opening: { balance: saver.opening.balance } })
  book.past = undefined
}

const pasts: (() => PastEntry[])[] = []

/**
 * Adds a product's earlier entries. They are created when the ledger is first read. Only name the product's account, so
 * that today's Kovalo balance does not change.
 */
export const addPast = (entries: () => PastEntry[]) => void pasts.push(entries)

/** For `addPast`: creates the entries of the last `days` days. `day` is its midnight, `ago` starts with 1. */
export const eachDay = (days: number, entries: (day: Dayjs, ago: number) => (PastEntry | false)[]) =>
  Array.from({ length: days }, (_, index) =>
    entries(
      dayjs()
        .subtract(index + 1, 'day')
        .startOf('day'),
      index + 1,
    ),
  )
    .flat()
    .filter(entry => entry !== false)

const numberOf = ({ transType }: Order, time: number, count: number) =>
  `${transType.toUpperCase()}${dayjs(time).format('YYMMDD')}${String(count).padStart(8, '0')}`

function past() {
  book.past ??= (saver.isNew ? [] : pasts).flatMap(entries =>
    entries().map((entry, index) => ({ status: 'successful', orderNo: numberOf(entry, entry.time, index), ...entry })),
  )
  return book.past
}

/** Creates the earlier entries now. Otherwise the first reply that needs them would take long. */
export const openLedger = () => void past()

/** Returns the order's number. It is booked when it is paid at the checkout, or at once with a `status`. */
export function placeOrder(order: Order, status?: Status) {
  const time = Date.now()
  const orderNo = order.orderNo ?? numberOf(order, time, 70_000_001 + book.orders.length)
  book.orders.push({ ...order, orderNo, time, status })
  return orderNo
}

const STATUS_OF_PAYMENT = { paid: 'successful', refused: 'failed', running: 'processing' } as const

const allEntries = (): Entry[] => [
  ...book.orders.flatMap(order => {
    const payment = paymentOf(order.orderNo)
    const status = order.status ?? (payment && STATUS_OF_PAYMENT[payment])
    return status ? [{ ...order, status, time: settledOrder(order.orderNo)?.paidAt ?? order.time }] : []
  }),
  ...past(),
]

/** Undefined until the order is paid at the checkout. */
export const entryOf = (orderNo: string | undefined) => allEntries().find(entry => entry.orderNo === orderNo)

const isIn = (side: string | undefined, account: Account) => side === account || !!side?.startsWith(`${account}/`)

/** An entry from the view of one account: 1 is money in, 2 money out. */
type Movement = Entry & { direction: 1 | 2 }

/** Times in ms, the end not included. 0 and -1 mean "no limit". */
interface Span {
  startTime?: number
  endTime?: number
}

/** Newest first. */
export const entriesOf = (account: Account, { startTime = 0, endTime = 0 }: Span = {}): Movement[] =>
  allEntries()
    .filter(({ from, to }) => isIn(from, account) || isIn(to, account))
    .filter(({ time }) => time >= startTime && (endTime <= 0 || time < endTime))
    .map((entry): Movement => ({ ...entry, direction: isIn(entry.to, account) ? 1 : 2 }))
    .sort((a, b) => b.time - a.time)

/** Money in transit has left one account, but has not reached the other yet. */
export const totalsOf = (movements: Movement[]) => ({
  moneyIn: totalOf(movements.filter(({ direction, status }) => direction === 1 && status === 'successful')),
  moneyOut: totalOf(movements.filter(({ direction, status }) => direction === 2 && status !== 'failed')),
})

/** The transaction type of a loan's payout. */
const PAYOUT = 'j6'

/** Changes of the Kovalo balance by orders that are not in the ledger: bills, loans, transfers. */
const paidElsewhere = () =>
  sum(
    settledOrders().filter(({ orderNo }) => !book.orders.some(order => order.orderNo === orderNo)),
    ({ transType, outcome, amount }) => {
      if (transType === PAYOUT) return outcome === 'paid' ? -amount : 0
      return outcome === 'refused' ? 0 : amount
    },
  )

/** Now, or just before `endTime`. */
export function balanceOf(account: Account, endTime?: number) {
  const { moneyIn, moneyOut } = totalsOf(entriesOf(account, { endTime }))
  const opening = Object.entries(saver.opening).filter(([name]) => isIn(name, account))
  const balance = opening.reduce((total, [, amount = 0]) => total + amount, 0) + moneyIn - moneyOut
  // The checkout accepts any amount, even if the balance does not cover it.
  return account === 'balance' && !endTime ? Math.max(balance - paidElsewhere(), 0) : balance
}

export const interestOf = (account: Account, span?: Span) =>
  totalsOf(entriesOf(account, span).filter(({ kind }) => kind === 'interest')).moneyIn

/** Interest is booked on the next morning, so this is the latest that the earlier entries include. */
export const yesterdayInterestOf = (account: Account) =>
  interestOf(account, { startTime: dayjs().subtract(1, 'day').startOf('day').valueOf() })

/** One page of a history, with the totals of all pages that the replies contain. */
export const pageOf = <Row>(rows: Row[], pageNum = 1, pageSize = 20) => ({
  list: rowsOfPage(rows, { pageNum, pageSize }),
  curPage: pageNum,
  totalPage: Math.ceil(rows.length / pageSize),
})
