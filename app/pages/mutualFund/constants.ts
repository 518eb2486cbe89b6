export enum FundType {
  UnitPriced = 1,
  /** Pays quarterly dividends. */
  Income = 2,
}

export enum PriceType {
  Buy = 1,
  Sell = 2,
}

/** The `respCode` of a fund that takes no new money. */
export const FUND_CLOSED_CODE = '14030055'
export const FUND_CLOSED = 'This fund is temporarily not accepting new subscriptions'
export const FUND_CLOSED_REMINDER = `${FUND_CLOSED}. Please check back later.`

/** Quick amounts in minor units, if the configuration has none. */
export const DEFAULT_CASH_LEVEL = [300_000, 500_000, 1_000_000, 2_000_000]

/** No transaction is older. */
export const FIRST_FUND_DAY = new Date(2024, 4, 1).getTime()

export const FUND_TERMS =
  '/#/protocol/partner/agreement?version=Terms-and-Conditions-for-Mutual-Funds-Service&title=Terms%20and%20Conditions&ignoreRouter'
export const FUND_FAQ = '/tillora/faqs?id=how_to_invest_in_mutual_funds'
export const RISK_ASSESSMENT = '/tillora/fund/risk-assessment'

/** Most fund screens are opened with these. */
export interface FundParams {
  fundId?: string
  fundName?: string
}
