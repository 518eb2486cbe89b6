/*
 * Serves the fund market: rankings, fund details and price charts, all derived from the catalogue
 * in book.ts. `rankingOf` reshapes the list for one ranking, `recordOf` adds descriptive details
 * to one fund, and `historyOf` computes its past prices backwards from today's. Charts come from
 * fixed formulas instead of stored data, so they agree with the prices used for orders. The one
 * piece of state here is whether a fund of the week is shown.
 */
import { staticFile } from 'app/constants'
import dayjs from 'dayjs'
import { facts } from '../../host/facts'
import type { Examples, Pages } from '..'
import { get, ok, post, remember } from '../reply'
import { beNewMember, pageOf } from '../savings/ledger'
import { FUNDS, type Fund, fundOf, holdingAmount } from './book'

const memory = remember(() => ({ hasFundOfTheWeek: false }))

/**
 * `rankingOf` finds an entry at `type - 1`, so the types must stay consecutive and in this order.
 * `share` scales the yearly return to the period.
 */
const RANKINGS = [
  { type: 1, name: 'Top Return', returnType: undefined, share: 1 },
  { type: 2, name: 'Past Month', returnType: '1M', share: 0.09 },
  { type: 3, name: 'Low Risk', returnType: undefined, share: 1 },
  { type: 4, name: 'Past 3 Years', returnType: '3Y', share: 2.7 },
]

function rankingOf(type = 1) {
  // An unknown type leaves the rates and labels of the funds as they are. Type 2 turns AGF's
  // 0.3864 into 0.034776, labelled 1M.
  const { returnType, share = 1 } = RANKINGS[type - 1] ?? {}
  // Type 3 is cut by position, not by `riskLevel`: it skips AGF, ARMDF and ARMEF and starts at
  // ARMMMF. Each fund is copied, so the shared catalogue keeps its own rates.
  return FUNDS.slice(type === 3 ? 3 : 0).map(fund => ({
    ...fund,
    returnRate: fund.returnRate * share,
    returnType: returnType ?? fund.returnType,
  }))
}

/** Days by period: all, 1M, 3M, 6M, 1Y, 3Y. */
const SPANS = [1000, 30, 91, 182, 365, 999]

function historyOf(fund: Fund, { type = -1, priceType }: { type?: number; priceType?: number }) {
  // A missing or negative type means the full span of 1,000 days, and a type past the end of the
  // table means 30.
  const days = SPANS[Math.max(type, 0)] ?? 30
  // From minor units to naira: AGF's 4,812.37 becomes 48.1237.
  const today = (priceType === 2 ? fund.sellPrice : fund.buyPrice) / 100
  // Three overlapping waves, with cycles of roughly 232, 38 and 5 days, that move the price by
  // 4.5% at most. They are all 0 at `ago` 0, so the newest point is exactly today's price.
  const wave = (ago: number) => 0.03 * Math.sin(ago / 37) + 0.012 * Math.sin(ago / 6.1) + 0.003 * Math.sin(ago * 1.3)
  return Array.from({ length: days }, (_, index) => {
    // Points run from oldest to newest, and the last one is dated yesterday. The price is
    // discounted by the yearly return: 365 days back, AGF stands at 48.1237 / 1.3864 = 34.71
    // before the waves. The income is for 10,000 units, so ARMMMF's newest value is 0.2105 *
    // 10,000 / 365 = 5.7671.
    const ago = days - 1 - index
    return {
      date: dayjs()
        .subtract(ago + 1, 'day')
        .format('YYYY-MM-DD'),
      price: Number((today * (1 + fund.returnRate) ** (-ago / 365) * (1 + wave(ago))).toFixed(4)),
      incomePerUnit: Number((((fund.returnRate * 10_000) / 365) * (1 + 2 * wave(ago) - ago / 4000)).toFixed(4)),
    }
  })
}

/**
 * These are the positions in `SPANS`, which the app sends back as `type`.
 */
const titleTypeList = [0, 1, 2, 3, 4, 5]

const EQUITY = {
  tag: 'Equity',
  color: '#6A35FF',
  bgColor: '#F0ECFC',
  typeDesc: 'Invests mostly in listed shares. Its price moves with the market.',
}
const INCOME = {
  tag: 'Money Market',
  color: '#6A35FF',
  bgColor: '#F0ECFC',
  typeDesc: 'Invests in treasury bills and bank deposits, and pays a dividend each quarter.',
}
const REGULATED = {
  tag: 'SEC Regulated',
  color: '#1BC286',
  typeDesc: 'The fund is registered with the Securities and Exchange Commission.',
}
const LONG_TERM = {
  tag: 'Long Term',
  color: '#FF9900',
  bgColor: '#FFF4E5',
  typeDesc: 'Suits money that you will not need for a year or more.',
}

/**
 * Everything but the figures copied from the fund depends only on whether it is a priced or an
 * income fund, so all priced funds share one composition, size and suitability text.
 */
function recordOf(fund: Fund) {
  const isPriced = fund.fundType === 1
  const tags = isPriced ? [EQUITY, REGULATED, LONG_TERM] : [INCOME, REGULATED]
  // Each set of shares adds up to 1. Keep it so when changing one.
  const shares = isPriced
    ? { Equities: 0.7214, Bonds: 0.1536, 'Money Market': 0.0975, Cash: 0.0275 }
    : { 'Treasury Bills': 0.55, Deposits: 0.3, 'Commercial Papers': 0.15 }
  // The minimum purchase is repeated in the order settings in orders.ts, and both must agree.
  // `lastDate` is yesterday, like the newest point of the price history.
  return {
    ...fund,
    annualizedReturnRate: fund.returnRate,
    lastBuyPrice: fund.buyPrice,
    lastDate: dayjs().subtract(1, 'day').valueOf(),
    purchaseMinAmount: 100_000,
    tagInfoList: tags,
    allTagInfoList: tags,
    fundSize: isPriced ? '₦14.62 billion' : '₦186.40 billion',
    fundTrustee: 'Savanna Trustees Limited',
    fundCustodian: 'Harmattan Nominees',
    minHoldingPeriod: '30 days',
    minHoldingPeriodDesc: 'Units that are redeemed within 30 days of their purchase carry a penalty of 1%.',
    managementFeeRate: 0.015,
    composition: Object.entries(shares).map(([compositionName, compositionRate]) => ({
      compositionName,
      compositionRate,
    })),
    termsOfUser:
      'The value of units can fall as well as rise. Redemptions are paid within one working day, at the sell price of the day on which they are confirmed.',
    suitability: isPriced
      ? 'For investors who seek growth over several years and can bear swings in price.'
      : 'For investors who want a steady income and easy access to their money.',
  }
}

/**
 * The whole body is passed to `historyOf` as its options, so these field names have to match the
 * ones it destructures.
 */
type HistoryBody = { fundId: string; type: number; priceType: number }
type PageBody = { pageNum: number; pageSize: number; type: number }

/**
 * The fund of the week is ARMDF with its return replaced by a fixed 0.0342. The home page shows
 * the first three funds of each ranking, while the paged list returns the same ranking in full.
 */
export const handlers = [
  post('/api/finance-fund-product/v1/fund/getFundList', () => ok(pageOf(FUNDS, 1, 5))),
  get('/api/finance-fund-product/v1/fund/getRecommendedFund', () =>
    ok({ ...fundOf('ARMDF'), returnRate: 0.0342, isRecommend: memory.hasFundOfTheWeek }),
  ),
  get('/api/finance-fund-product/v1/fund/listRankingListType', () => ok(RANKINGS)),
  post('/api/finance-fund-product/v1/fund/listRankingListTypeWithFund', () =>
    ok({
      holdingAmount: holdingAmount(),
      rankingListTypeList: RANKINGS.map(({ type, name }) => ({
        type,
        name,
        fundInfoList: rankingOf(type).slice(0, 3),
      })),
      recommendedFundInfoList: [fundOf('ARMMMF')],
    }),
  ),
  post<PageBody>('/api/finance-fund-product/v1/fund/pageFundRankingList', ({ body }) =>
    ok(pageOf(rankingOf(body.type), body.pageNum, body.pageSize)),
  ),
  get('/api/finance-fund-product/v1/fund/getFundBaseInfo', ({ query }) => ok(recordOf(fundOf(query.fundId)))),
  post<HistoryBody>('/api/finance-fund-product/v1/fund/getPriceHistory', ({ body }) =>
    ok({ titleTypeList, navInfos: historyOf(fundOf(body.fundId), body) }),
  ),
  post<HistoryBody>('/api/finance-fund-product/v1/fund/getIncomePerUnitHistory', ({ body }) =>
    ok({ titleTypeList, incomePerUnitList: historyOf(fundOf(body.fundId), body) }),
  ),
  get('/api/finance-fund-product/v1/fund/fundRecommendPage', ({ query }) =>
    ok({
      fundBaseInfoDetail: recordOf(fundOf(query.fundId)),
      fundPriceHistory: { navInfos: historyOf(fundOf(query.fundId), { type: 4 }) },
      topPicUrl: staticFile('funds/promising-banner-1125x735.png'),
      knowledgePicUrl: staticFile('funds/knowledge-guide-984x420.png'),
    }),
  ),
]

/**
 * Gives the pair of parameters that fund screens open with; account.ts and orders.ts use it too.
 * An unknown id is kept as it is but gets AGF's name.
 */
export const named = (fundId: string) => ({ fundId, fundName: fundOf(fundId).fundName })

export const pages: Pages = { FundDetail: named('AGF'), FundRecommendPage: { fundId: 'AGF' } }

/**
 * Returns the changed `facts` object, which is truthy, so examples can chain a further step with
 * `&&`.
 */
const withoutPopUp = () => Object.assign(facts, { hasPopUpAds: false })

export const examples: Examples = {
  MutualFundHome: {
    default: { given: withoutPopUp },
    fundOfTheWeek: { given: () => withoutPopUp() && Object.assign(memory, { hasFundOfTheWeek: true }) },
    portfolio: { params: { tabIndex: 1 }, given: withoutPopUp },
    emptyPortfolio: { params: { tabIndex: 1 }, given: () => withoutPopUp() && beNewMember() },
  },
  FundDetail: { income: { params: named('ARMMMF') }, closed: { params: named('ARMEF') } },
}
