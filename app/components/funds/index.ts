// What the mutual funds share with the savings home and Wisegain. By name: a file then runs when it is first used.
export { type DayIncome, DayIncomeRow, dayIncomesOf } from './DayIncome'
export { DetailTag } from './DetailTag'
export { FundTopProductsPage } from './FundTopProductsPage'
export { colorForNum, MFFundHander, useColorForNum, useEyeSwitch } from './figures'
export { RankedFundRow, RankingTags } from './ranking'
export { type FundEntry, getListRankingListTypeWithFund, type RankingType } from './service'
