import { TRANS_TYPE } from 'app/constants'

export const DEPOSIT = 'bf'
export const WITHDRAWAL = TRANS_TYPE.LOCKORA_WITHDRAW
export const INTEREST = 'bh'

/** The `status` of a running plan. */
export const PLAN_RUNS = 1

/** The first day of the product. */
export const FIRST_DAY = '2025-08-01'

export const FAQ_PAGE = '/tillora/faqs?id=lockora'
export const RATES_PAGE = '/tillora/lockora/interest-rates-overview'
