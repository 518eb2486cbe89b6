/*
 * Makes up a leaderboard by formula, so the same position gives the same trader and income on
 * every request. `returnsOf` sets the income for a ranking, `traderAt` adds an identity, and
 * `portfolioOf` builds the detail page from both. The only state is `investor.isJoined`, which is
 * shared with the redemption handler in orders.ts.
 */
import { staticFile } from 'app/constants'
import type { Examples, Pages } from '..'
import { ok, post } from '../reply'
import { pageOf } from '../savings/ledger'
import { FUNDS, investor } from './book'

const NAMES = 'Tunde, AdaInvests, Musa K., Ifeoma, NairaWise, Seyi, Zainab, Emeka_O, Bisi, LagosBull, Halima'.split(
  ', ',
)

/** By date type: all time, a week, a month. */
const SHARES = [1, 0.03, 0.11]

type Ranking = { rankType: number; dateType: number; pageNum: number; pageSize: number }

function returnsOf(ranking: number, dateType = 1) {
  // Income falls with the ranking to the power 0.7, so tenth place earns about a fifth of the
  // first. First place has 184,260,000 for all time and 3% of that, 5,527,800, for a week.
  const share = (SHARES[dateType - 1] ?? 1) / ranking ** 0.7
  return { dateType, totalIncome: Math.round(184_260_000 * share), totalIncomeRate: 0.62 * share }
}

function traderAt(ranking: number, { rankType = 2, dateType }: Partial<Ranking> = {}) {
  // Other rank types shuffle the same traders. As 101 is prime, rankings 1 to 100 give 100
  // different ids and never 0: first is 37, third is 10.
  const id = rankType === 2 ? ranking : (ranking * 37) % 101
  const fund = FUNDS[id % 6]
  // Names repeat after eleven and then carry the id, so id 12 is Tunde12. Every seventh id has no
  // picture, and every third shows a recent transaction instead of a top return.
  return {
    ...returnsOf(ranking, dateType),
    ranking,
    bizId: `T${id}`,
    nickName: `${NAMES[(id - 1) % NAMES.length]}${id > NAMES.length ? id : ''}`,
    icon: id % 7 ? staticFile(`traders/avatar-${id}.png`) : undefined,
    ...(id % 3 ? { type: 2, topReturn: fund } : { type: 1, recentTransaction: fund }),
  }
}

const top = (count: number, ranking?: Partial<Ranking>) =>
  Array.from({ length: count }, (_, index) => traderAt(index + 1, ranking))

function portfolioOf(ranking: number) {
  const { totalIncome } = returnsOf(ranking)
  const amount = totalIncome * 3
  // The proportions add up to 1, and doubling the index picks AGF, ARMEF and ARMFIF.
  const funds = [0.52, 0.31, 0.17].map((proportion, index) => ({
    ...FUNDS[index * 2],
    proportion,
    amount: Math.round(amount * proportion),
    totalIncome: Math.round(totalIncome * proportion),
    totalIncomeRate: 0.58 - index * 0.17,
  }))
  return {
    ...traderAt(ranking),
    amount,
    fundRankMemberAggr: {
      ranking,
      dateType: 2,
      rankingType: 2,
      rankingList: [2, 3, 1].map(dateType => returnsOf(ranking, dateType)),
    },
    fundHoldingProportionInfoList: funds,
    fundRankHoldingInfoList: funds,
  }
}

function join(isJoined: boolean) {
  investor.isJoined = isJoined
  return ok()
}

export const handlers = [
  post('/api/finance-fund-product/v1/rank/getIsJoinRanking', () => ok({ joinRanking: investor.isJoined ? 1 : 0 })),
  post('/api/finance-fund-product/v1/rank/joinRanking', ({ body }) => join(body.joinRanking === 1)),
  post('/api/finance-fund-product/v1/fund/joinRanking', () => join(true)),
  post<Ranking>('/api/finance-fund-product/v1/rank/myRanking', ({ body: { rankType, dateType = 1 } }) => {
    // Lies between 139 and 237 for date types 1 to 3, beyond the 100 listed traders, so the member
    // never clashes with one of them.
    const ranking = (rankType === 2 ? 210 : 130) + dateType * 9
    return investor.isJoined ? ok({ ranking, ...returnsOf(ranking, dateType) }) : ok()
  }),
  post<Ranking>('/api/finance-fund-product/v1/rank/rankList', ({ body }) =>
    ok({ ...pageOf(top(100, body), body.pageNum, body.pageSize), total: 100 }),
  ),
  post<{ topNum: number }>('/api/finance-fund-product/v1/rank/rank/top', ({ body }) => ok(top(body.topNum ?? 3))),
  post<{ bizId: string }>('/api/finance-fund-product/v1/rank/getRankDetail', ({ body }) =>
    ok(portfolioOf(Number(body.bizId?.slice(1)) || 1)),
  ),
]

/**
 * The detail handler drops the first letter and reads the rest as the ranking, so this opens third
 * place.
 */
export const pages: Pages = { FundLeaderboardDetail: { bizId: 'T3' } }

const joined = { given: () => join(true) }

export const examples: Examples = { FundLeaderboard: { joined }, FundLeaderboardRules: { joined } }
