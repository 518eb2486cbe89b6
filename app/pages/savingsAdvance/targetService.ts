import { withSavingsNumbers } from 'app/components/savings/numbers'
import { pageRequest } from 'app/request'
import type { AdvanceRecord, FeeQuote } from './types'

// The orders of a target's advance are in the service of `targetSaving`.

export const TARGET_DISBURSAL_API = '/api/finance-saving-product/v1/targetAdvance/disburseOrderDetail'

// UNCONFIRMED(back-end): the paths and queries from here on.

export const getTargetDailyInterest = (tsId: string, amount: string) =>
  pageRequest<FeeQuote>({
    url: '/api/finance-saving-product/v1/targetAdvance/dailyInterest',
    params: { tsId, amount },
    hideErrorToast: true,
  }).then(withSavingsNumbers)

export const getTargetAdvanceDetail = (params: { advanceNo: string }) =>
  pageRequest<AdvanceRecord>({ url: '/api/finance-saving-product/v1/targetAdvance/detail', params }).then(
    withSavingsNumbers,
  )
