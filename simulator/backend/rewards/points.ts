/*
 * Answers the simulated requests about reward points: the points waiting to be claimed, the
 * claims, and the statement of what was earned and used. Claims and statement share the state in
 * `account`. A claim takes entries out of `waiting` and appends them to the movements, and
 * `statement` walks the movements from the oldest on to work out balances. So the movements have
 * to stay in order of time, with new ones at the end.
 */
import { CATEGORIES } from 'app/pages/rewards/points/constants'
import type { StatementQuery, StatementRow } from 'app/pages/rewards/points/service'
import dayjs from 'dayjs'
import type { Examples } from '..'
import { fail, get, ok, post, remember } from '../reply'
import { pageOf } from '../savings/ledger'

const [EARNED, USED] = [1, 2]
/**
 * Options without a value are left out, because 0 means "no filter" in `statement` and cannot
 * double as the category of a movement.
 */
const SOURCES = CATEGORIES.flatMap(({ data }) => data).filter(({ value }) => value)

type Movement = StatementRow & { createTime: number; drCrAmount: number; category?: number; flow: number }

/** Oldest first: something every 14 hours, for three months. */
const past = () =>
  Array.from({ length: 150 }, (_, index): Movement => {
    // The first row is 2,100 hours old and the last one 14. Setting the minute moves a row by less
    // than an hour, so the order by time holds.
    const time = dayjs()
      .subtract((150 - index) * 14, 'hour')
      .minute((index * 17) % 60)
    const source = SOURCES[index % SOURCES.length]
    const row = { loyaltyOrderId: `LY${40_000 + index}`, createTime: time.valueOf(), category: source?.value }
    // The five earnings before each use add up to 7,000 and the use takes 5,000, so every six rows
    // leave 2,000 more and the balance does not fall below zero.
    if (index % 6 === 5) {
      return { ...row, cashbackBusinessChannel: 'Used on a payment', dcType: 'D', drCrAmount: 5000, flow: USED }
    }
    const times = { claimTime: time.valueOf(), obtainTime: time.subtract(3, 'hour').valueOf() }
    const drCrAmount = 500 + (index % 5) * 450
    return {
      ...row,
      ...times,
      cashbackBusinessChannel: `${source?.key} Cashback`,
      dcType: 'C',
      drCrAmount,
      flow: EARNED,
    }
  })

/** A point is a naira. */
const account = remember(() => ({
  movements: undefined as Movement[] | undefined,
  waiting: [
    { bizId: 'PT901', pointCount: 12, bizType: 'Airtime', willExpired: true },
    { bizId: 'PT902', pointCount: 150, bizType: 'Electricity' },
    { bizId: 'PT903', pointCount: 5, bizType: 'Transfer' },
    { bizId: 'PT904', pointCount: 30, bizType: 'Data' },
  ],
}))

/**
 * Builds the list on first use. An empty list counts as built, so the `noRecords` example stays
 * empty.
 */
function movements() {
  account.movements ??= past()
  return account.movements
}

/**
 * Ids that are not waiting are ignored, and the claim fails only if none is left. Claimed entries
 * leave `waiting`, so claiming them again fails. 12 points become an amount of 1,200, in
 * hundredths of a naira.
 */
function claim(ids: (string | undefined)[]) {
  const claimed = account.waiting.filter(({ bizId }) => ids.includes(bizId))
  if (claimed.length === 0) return fail('10500001', 'There is nothing to claim.')
  account.waiting = account.waiting.filter(entry => !claimed.includes(entry))
  for (const { bizId, bizType, pointCount } of claimed) {
    movements().push({
      loyaltyOrderId: bizId,
      cashbackBusinessChannel: `${bizType} Cashback`,
      category: SOURCES.find(({ key }) => key === bizType)?.value,
      createTime: Date.now(),
      claimTime: Date.now(),
      obtainTime: dayjs().subtract(2, 'day').valueOf(),
      dcType: 'C',
      drCrAmount: pointCount * 100,
      flow: EARNED,
    })
  }
  return ok()
}

const sum = (rows: Movement[], flow: number) =>
  rows.reduce((total, row) => total + (row.flow === flow ? row.drCrAmount : 0), 0)

function statement({
  startDate = 0,
  endDate = 0,
  transTypeNum,
  pointWaterType,
  pageNum,
  pageSize,
}: Partial<StatementQuery>) {
  // The balance is summed over all rows before the filters run, so a filtered statement still
  // shows the true balance after each movement. The end date is exclusive, and without one no row
  // matches.
  let total = 0
  const rows = movements()
    .map(row => {
      total += row.flow === EARNED ? row.drCrAmount : -row.drCrAmount
      return { ...row, accountAmount: total }
    })
    .filter(({ createTime }) => createTime >= startDate && createTime < endDate)
    .filter(({ category, flow }) => [0, category].includes(transTypeNum) && [0, flow].includes(pointWaterType ?? 0))
    .reverse()
  // The two sums cover all the filtered rows, not just the requested page.
  return { ...pageOf(rows, pageNum, pageSize), extData: { C: sum(rows, EARNED), D: sum(rows, USED) } }
}

export const handlers = [
  get('/api/cfront/coin/getPointAccountDetail', () => {
    const totalPoint = account.waiting.reduce((total, { pointCount }) => total + pointCount, 0)
    return ok({ response: { claimablePointInfoList: account.waiting, totalPoint } })
  }),
  get('/api/cfront/loyalty/accountDetail', () => ok({})),
  post<StatementQuery>('/api/cfront/loyalty/statementView', ({ body }) => ok(statement(body))),
  post<{ bizIdList: string[] }>('/api/marketing-service/loyalty/account/batchClaimPoint', ({ body }) =>
    claim(body.bizIdList ?? []),
  ),
  post<{ bizId: string }>('/api/marketing-service/loyalty/account/claimPoint', ({ body }) => claim([body.bizId])),
]

export const examples: Examples = {
  PointHome: {
    oneCoin: { given: () => account.waiting.splice(1) },
    noRecords: { given: () => Object.assign(account, { movements: [], waiting: [] }) },
  },
}
