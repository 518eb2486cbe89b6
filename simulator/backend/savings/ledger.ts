import dayjs, { type Dayjs } from 'dayjs'
import { rowsOfPage, sum, totalOf } from '../lists'
import { paymentOf, settledOrder, settledOrders } from '../payments'
import { remember } from '../reply'

type Product = 'tillora' | 'spendSave' | 'target' | 'fixed' | 'lockora' | 'wisegain' | 'fund'

/** 'balance' is the Kovalo balance. One plan or holding is 'target/7'; asking for 'target' takes in all of them. */
export type Account = 'balance' | Product | `${Product}/${string}`

export type Status = 'processing' | 'successful' | 'failed'

/** Money that goes from one account to another. A side that is missing lies outside the ledger. */
export interface Order {
  kind: 'deposit' | 'withdrawal' | 'interest'
  transType: string
  title: string
  /** In minor units. */
  amount: number
  from?: Account
  to?: Account
  /** Whatever else the product's replies tell of the order. */
  more?: Record<string, unknown>
  /** Only where an example has to know it beforehand. */
  orderNo?: string
}

export interface Entry extends Order {
  orderNo: string
  status: Status
  /** In ms. */
  time: number
}

/** An entry from before this start; successful unless it says otherwise. */
export type PastEntry = Order & { time: number; status?: Status }

/** As histories write a status. */
export const HISTORY_STATUS = { processing: 1, successful: 2, failed: 3 }
/** As the replies for result pages write it. */
export const RESULT_STATUS = { successful: 1, failed: 2, processing: 3 }

/** What all savings products know of the member. */
export const saver = remember(() => ({
  /** Has no past in any product. */
  isNew: false,
  isTilloraOpen: true,
  isInterestOff: false,
  autoSave: { isAutoTransfer: 0, reserveSet: 0, reserveAmount: 0 },
  /** What the accounts held before their first entry. */
  opening: { balance: 18_425_050, tillora: 6_250_000 } as Partial<Record<Account, number>>,
}))

const book = remember(() => ({
  past: undefined as Entry[] | undefined,
  orders: [] as (Order & { orderNo: string; time: number; status?: Status })[],
}))

/** For an example: somebody who has never saved, and has no Tillora account. */
export function beNewMember() {
  Object.assign(saver, { isNew: true, isTilloraOpen: false, opening: { balance: saver.opening.balance } })
  book.past = undefined
}

const pasts: (() => PastEntry[])[] = []

/**
 * Gives a product its past, which is made when the ledger is first read. Name the product's side alone: the Kovalo
 * balance then stays what it is today.
 */
export const addPast = (entries: () => PastEntry[]) => void pasts.push(entries)

/** For `addPast`: what happened on each of so many days before today. `day` is its midnight, `ago` counts from 1. */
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

/** Makes the past now: the first reply that needs it would take long. */
export const openLedger = () => void past()

/** Gives the order's number. It is booked when the checkout has taken it; with a `status` it needs no checkout. */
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

/** Nothing while the order waits for the checkout. */
export const entryOf = (orderNo: string | undefined) => allEntries().find(entry => entry.orderNo === orderNo)

const isIn = (side: string | undefined, account: Account) => side === account || !!side?.startsWith(`${account}/`)

/** An entry as one account sees it: 1 is money in, 2 money out. */
type Movement = Entry & { direction: 1 | 2 }

/** Times in ms, the end not included; 0 and -1 set no bound. */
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

/** Money that is on its way has left one account, and not yet reached the other. */
export const totalsOf = (movements: Movement[]) => ({
  moneyIn: totalOf(movements.filter(({ direction, status }) => direction === 1 && status === 'successful')),
  moneyOut: totalOf(movements.filter(({ direction, status }) => direction === 2 && status !== 'failed')),
})

/** The transaction type of a loan's payout. */
const PAYOUT = 'j6'

/** What the checkout did to the Kovalo balance with orders that are not the ledger's: bills, loans, transfers. */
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
  // The checkout takes any amount, also one that the balance does not cover.
  return account === 'balance' && !endTime ? Math.max(balance - paidElsewhere(), 0) : balance
}

export const interestOf = (account: Account, span?: Span) =>
  totalsOf(entriesOf(account, span).filter(({ kind }) => kind === 'interest')).moneyIn

/** Interest is booked on the morning after, so this is the newest that the past holds. */
export const yesterdayInterestOf = (account: Account) =>
  interestOf(account, { startTime: dayjs().subtract(1, 'day').startOf('day').valueOf() })

/** One page of a history, with what replies tell of the whole. */
export const pageOf = <Row>(rows: Row[], pageNum = 1, pageSize = 20) => ({
  list: rowsOfPage(rows, { pageNum, pageSize }),
  curPage: pageNum,
  totalPage: Math.ceil(rows.length / pageSize),
})
