export const PURCHASE = 'ai'
export const REDEMPTION = 'ah'

/** The quick amounts of a configuration without any, in minor units. */
export const DEFAULT_CASH_LEVEL = [500_000, 1_000_000, 3_000_000, 5_000_000]

/** What marks a premium offer: gold on a dark gradient. */
export const GOLD = '#F5C670'
export const PREMIUM_GROUND = { colors: ['#4221A1', '#311978'], start: { x: 0, y: 0 }, end: { x: 1, y: 1 } }
