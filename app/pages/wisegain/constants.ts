export const PURCHASE = 'ai'
export const REDEMPTION = 'ah'

/** Used if a configuration has no quick amounts; in minor units. */
export const DEFAULT_CASH_LEVEL = [500_000, 1_000_000, 3_000_000, 5_000_000]

/** The colour of premium offers: gold on a dark gradient. */
export const GOLD = '#F5C670'
export const PREMIUM_GROUND = { colors: ['#4221A1', '#311978'], start: { x: 0, y: 0 }, end: { x: 1, y: 1 } }
