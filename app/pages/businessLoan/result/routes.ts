/*
 * Maps the names of the result screens to their modules, each imported only when its `screen`
 * function is called.
 */
import type { Routes } from 'app/pages/route'

/**
 * Spread first in each route, so a flag written after it would win.
 */
const RESULT = { isGated: true, followsDarkMode: true }

export const businessLoanResultRoutes = {
  BusinessLoanResultDetail: { ...RESULT, screen: () => import('./detail/BusinessLoanResultDetail') },
  BusinessLoanResult: { ...RESULT, screen: () => import('./waiting/BusinessLoanResult') },
  BusinessLoanApproved: { ...RESULT, screen: () => import('./BusinessLoanApproved') },
  BusinessLoanReview: { ...RESULT, screen: () => import('./review/BusinessLoanReview') },
  BusinessLoanRejection: { ...RESULT, screen: () => import('./BusinessLoanRejection') },
} satisfies Routes
