// What the mutual funds share with the savings home and Wisegain. Exported by name: each file runs when first used.
export { type DayIncome, DayIncomeRow, dayIncomesOf } from './DayIncome'
export { DetailTag } from './DetailTag'
export { FundTopProductsPage } from './FundTopProductsPage'
export { colorForNum, MFFundHander, useColorForNum, useEyeSwitch } from './figures'
export { RankedFundRow, RankingTags } from './ranking'
export { type FundEntry, getListRankingListTypeWithFund, type RankingType } from './service'
