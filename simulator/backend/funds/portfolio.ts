/*
 * Answers the requests about a member's fund account: its totals, the funds held, the daily income
 * and the past orders. Amounts come from the book of holdings, while `history` turns ledger
 * entries into order rows. The account summary and the order list share `history`, so the number
 * of orders in progress follows the same rules as the list.
 */
import dayjs from 'dayjs'
import type { Examples, Pages } from '..'
import { get, ok, post } from '../reply'
import { beNewMember, entriesOf, HISTORY_STATUS, pageOf, saver } from '../savings/ledger'
import { cashOnHold, dailyIncomesOf, fundOf, holdingAmount, holdingOf, holdings, totalOf, tradeOf } from './book'
import { named } from './market'

interface Query {
  fundId: string
  pageNum: number
  pageSize: number
  subTransType: string
  transactionStatus: string
  endTime: number
}

/**
 * Filters that are missing let rows through: without a fund, without a type and with status '0',
 * nothing is dropped.
 */
function history({ fundId, subTransType, transactionStatus = '0', endTime = -1 }: Partial<Query>) {
  // A positive `endTime` is moved one day later for the ledger; a missing, zero or negative one
  // becomes 0.
  return entriesOf('fund', { endTime: endTime > 0 ? dayjs(endTime).add(1, 'day').valueOf() : 0 })
    .map(entry => ({
      ...tradeOf(entry),
      gmtCreated: entry.time,
      transactionName: entry.title,
      fundName: tradeOf(entry).fundId && fundOf(tradeOf(entry).fundId).fundName,
      transType: entry.transType,
      transactionDirection: entry.kind === 'deposit' ? 1 : 2,
      amount: entry.amount - tradeOf(entry).fee,
      transactionStatus: HISTORY_STATUS[entry.status],
      orgOrderNo: entry.orderNo,
    }))
    .filter(row => (!fundId || row.fundId === fundId) && (!subTransType || row.subTransType === subTransType))
    .filter(row => transactionStatus === '0' || String(row.transactionStatus) === transactionStatus)
}

/**
 * The loss reminder needs a return below 0; a return of exactly 0 gets an empty reply.
 */
export const handlers = [
  get('/api/finance-bff-product/v1/fund/account/info', () => {
    const processingOrder = history({ transactionStatus: '1' }).length
    const totalReturn = totalOf('totalReturn')
    // The rate divides the return by the holding without that return: a holding of 10_500 with a
    // return of 500 gives 500 / 10_000 = 0.05. If the difference is 0, the divisor 1 prevents a
    // division by zero.
    return ok({
      accountId: 'FA20481176',
      isNewCustomer: saver.isNew,
      isCompleteRiskAssessment: 1,
      processingOrder,
      processingContent: `${processingOrder} ${processingOrder === 1 ? 'order is' : 'orders are'} being processed`,
      holdingAmount: holdingAmount(),
      toBeWithdrawAmount: cashOnHold(),
      yesterdayReturn: totalOf('yesterdayReturnAmount'),
      totalReturn,
      totalReturnRate: totalReturn / (holdingAmount() - totalReturn || 1),
      incomeUpdateContent: 'Returns are updated at about 10am on each working day.',
    })
  }),
  get('/api/finance-fund-product/v1/fund/myHoldingFundList', () => ok(holdings())),
  get('/api/finance-fund-product/v1/fund/myHoldingFundDetail', ({ query }) => {
    const held = holdingOf(fundOf(query.fundId))
    // A fund without units has no detail to show, so the reply carries no data.
    if (!held.units) return ok()
    return ok({
      ...held,
      holdingAmount: held.amount,
      totalReturnAmount: held.totalReturn,
      totalReturnRate: held.returnRate,
      holdingUnits: held.units,
      availableUnits: held.units,
      price: held.sellPrice,
      lastDate: dayjs().subtract(1, 'day').valueOf(),
      quarterlyReturnDesc:
        held.fundType === 2
          ? 'The dividend that has built up this quarter.'
          : 'What your units gained or lost yesterday.',
      totalReturnDesc: 'What the units that you hold have gained or lost since you bought them.',
    })
  }),
  post<Query>('/api/finance-fund-product/v1/fund/dailyIncomeHistoryList', ({ body }) => {
    // The date comes from the position: index 0 is yesterday, index 2 is three days ago. The
    // incomes must therefore run from newest to oldest without gaps.
    const rows = dailyIncomesOf(fundOf(body.fundId)).map((dailyIncome, index) => ({
      date: dayjs()
        .subtract(index + 1, 'day')
        .format('YYYY-MM-DD'),
      dailyIncome,
    }))
    // The page is cut after the rows are dated; otherwise the second page would start at yesterday
    // again.
    return ok(pageOf(rows, body.pageNum, body.pageSize))
  }),
  post<Query>('/api/finance-fund-product/v1/fund/getLossEducationReminder', ({ body }) =>
    holdingOf(fundOf(body.fundId)).totalReturn < 0
      ? ok({
          title: 'Why is my return negative?',
          content: 'Units are sold at a slightly lower price than they are bought. The gap closes as the fund grows.',
        })
      : ok(),
  ),
  post<Query>('/api/finance-fund-product/v1/order/queryFundList', ({ body }) =>
    ok(pageOf(history(body), body.pageNum, body.pageSize)),
  ),
]

export const pages: Pages = { MutualFundHoldDetail: named('AGF') }

/**
 * `beNewMember` is passed without being called, so the ledger keeps its data until the example is
 * opened.
 */
export const examples: Examples = {
  MutualFundHoldDetail: {
    income: { params: named('ARMMMF') },
    initialLoss: { params: named('ARMDF') },
    closed: { params: named('ARMEF') },
  },
  MutualFundTransHistoryList: { empty: { given: beNewMember } },
}
