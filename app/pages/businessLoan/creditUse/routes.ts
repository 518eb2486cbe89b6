/*
 * Maps the credit use screens to their route options, with each screen's module imported only when
 * its function is called.
 */
import type { Routes } from 'app/pages/route'

/**
 * Spread first in each route, so a route can override these defaults.
 */
const page = { isGated: true, followsDarkMode: true }

export const creditUseRoutes = {
  BusinessLoanCreditUseInfo: { ...page, screen: () => import('./BusinessLoanCreditUseInfo') },
  BusinessLoanGuarantorStatus: { ...page, screen: () => import('./guarantor/BusinessLoanGuarantorStatus') },
  BusinessLoanGuarantorBoostApplication: {
    ...page,
    screen: () => import('./guarantor/BusinessLoanGuarantorBoostApplication'),
  },
  BusinessLoanPurpose: { ...page, screen: () => import('./purpose/BusinessLoanPurpose') },
} satisfies Routes
