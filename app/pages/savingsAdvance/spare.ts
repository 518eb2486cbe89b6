import { withSavingsNumbers } from 'app/components/savings/numbers'
import { pageRequest } from 'app/request'
import type { CollateralPlan } from './types'

/** Despite its name: the plans that can secure an advance. */
export const getUnpaidList = () =>
  pageRequest<CollateralPlan[]>({
    url: '/api/finance-saving-product/fixed/advance/eligibleFixedList',
    hideErrorToast: true,
  }).then(withSavingsNumbers)
