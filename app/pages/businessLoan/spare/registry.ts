import type { RouteRecord, Routes } from 'app/pages/route'
import { creditUseRoutes } from '../creditUse/routes'
import { businessLoanLandingRoutes } from '../landing/routes'
import { businessLoanResultRoutes } from '../result/routes'

export * from './route/core'
export * from './route/kit'

const SCREEN_NAMES = [
  'BusinessLoanPre',
  'BusinessLoanCreditApplyCompt',
  'BusinessLoanCreditUseInfo',
  'BusinessLoanGuarantorStatus',
  'BusinessLoanGuarantorBoostApplication',
  'BusinessLoanCreditPreApply',
  'BusinessLoanPurpose',
  'BusinessLoanResultDetail',
  'BusinessLoanReview',
  'BusinessLoanRejection',
  'BusinessLoanCreditLimit',
  'BusinessLoanResult',
  'BusinessLoanApproved',
] as const

/** Each folder with one of these screens adds its routes here. */
const records: Routes = {
  ...businessLoanLandingRoutes,
  ...businessLoanResultRoutes,
  ...creditUseRoutes,
}

/** The main screens of the business loan as route records. Does not load the screens. */
export const BusinessLoanScreenRegistry = Object.fromEntries(SCREEN_NAMES.map(name => [name, records[name]])) as Record<
  (typeof SCREEN_NAMES)[number],
  RouteRecord<object> | undefined
>
