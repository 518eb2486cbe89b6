/*
 * Holds what differs between an advance on a fixed plan and one on a target, so that the shared
 * screens can be written once. Each table has a FIXED and a TARGET entry with the same fields, and
 * a screen picks one entry and takes its codes, page names and service functions from there.
 * Payout and repayment have separate tables and separate transaction codes, so a code such as 'cm'
 * or 'cq' identifies both the kind and the direction. An entry has to stay consistent in itself,
 * because its order is created, paid and read back with fields of that same entry.
 */
import { createTargetAdvanceRepayOrder, getTargetAdvanceRepayOrderDetail } from 'app/pages/targetSaving/service'
import { RATE_TITLE } from './constants'
import {
  createFixedSavingsAdvanceRepayOrder,
  FIXED_DISBURSAL_API,
  getFixedSavingsAdvanceDetail,
  getFixedSavingsAdvanceRepayOrderDetail,
} from './fixedService'
import { kindOf } from './model'
import { getTargetAdvanceDetail, TARGET_DISBURSAL_API } from './targetService'
import type { AdvanceKey } from './types'

// Advances on fixed plans and on targets use the same screens. These are the differences.

export const ADVANCE_APPLY_CONFIG = {
  FIXED: {
    checkout: { transType: 'cm', payerAccountType: '10', payeeAccountType: '40' },
    rateInfo: {
      title: RATE_TITLE,
      content:
        'If collateral is a fixed savings plan with a duration shorter than 365 days, the rate is 0.3%.For a 365 days or more duration, the rate is 0.2%.',
    },
    resultPage: 'FixedSavingsAdvanceTransResult',
    resultApi: FIXED_DISBURSAL_API,
    repayTip: 'Repay Savings Advance at My Plans - Details of My Plan.',
  },
  TARGET: {
    checkout: { transType: 'cp', payerAccountType: '80', payeeAccountType: '40' },
    rateInfo: {
      title: RATE_TITLE,
      content:
        'If collateral is a Target Savings target with a duration shorter than 365 days, the rate is 0.3%.For a 365 days or more duration, the rate is 0.2%.',
    },
    resultPage: 'TargetSavingAdvanceTransResult',
    resultApi: TARGET_DISBURSAL_API,
    repayTip: 'Repay Savings Advance at Target Savings - Target Details.',
  },
} as const

/**
 * Kept apart from the repay table because the payout result page also needs these names, to open
 * the new advance.
 */
export const ADVANCE_DETAIL_PAGE = { FIXED: 'FixedSavingsAdvanceDetail', TARGET: 'TargetSavingAdvanceDetail' } as const

/**
 * `event` is for a press in the list, `detailEvent` for one on the detail page. `subscribePage` is the name of the
 * checkout's notice.
 */
export const ADVANCE_REPAY_CONFIG = {
  FIXED: {
    transType: 'cn',
    event: 'SavingsAdvanceDetail_Repay_Click',
    detailEvent: 'SavingsAdvanceDetail_Repay_Click',
    subscribePage: '',
    detailPage: ADVANCE_DETAIL_PAGE.FIXED,
    resultPage: 'FixedSavingsAdvanceRepayResult',
    getAdvance: getFixedSavingsAdvanceDetail,
    createOrder: createFixedSavingsAdvanceRepayOrder,
    getOrder: getFixedSavingsAdvanceRepayOrderDetail,
  },
  TARGET: {
    transType: 'cq',
    event: 'TargetAdvance_Repay_Click',
    detailEvent: 'TargetAdvanceDetail_Repay_Click',
    subscribePage: 'TargetSavingRepayAdvance',
    detailPage: ADVANCE_DETAIL_PAGE.TARGET,
    resultPage: 'TargetSavingAdvanceRepayResult',
    getAdvance: getTargetAdvanceDetail,
    createOrder: createTargetAdvanceRepayOrder,
    getOrder: getTargetAdvanceRepayOrderDetail,
  },
} as const

/**
 * The union of the two entries. Passing an entry as one value keeps createOrder and transType of
 * the same kind together.
 */
export type RepayConfig = (typeof ADVANCE_REPAY_CONFIG)[keyof typeof ADVANCE_REPAY_CONFIG]

/**
 * The lookup cannot miss: a productType of 'fixed' is upper-cased and gives the entry with 'cn',
 * and everything else, a missing type included, gives the one with 'cq'.
 */
export const getRepayConfig = (advance: AdvanceKey): RepayConfig => ADVANCE_REPAY_CONFIG[kindOf(advance)]
