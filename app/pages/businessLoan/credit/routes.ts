/*
 * Registers the four credit screens with their shared route settings.
 */
import type { Routes } from 'app/pages/route'

const page = { isGated: true, followsDarkMode: true }

/**
 * Each `import()` sits in a function, so a screen's module is loaded when that function is called
 * and not with this table.
 */
export const businessCreditRoutes = {
  BusinessLoanCreditIncreaseGuide: { ...page, screen: () => import('./guide/BusinessLoanCreditIncreaseGuide') },
  BusinessLoanCreditLimitRecord: { ...page, screen: () => import('./records/BusinessLoanCreditLimitRecord') },
  BusinessLoanFinancialProofBoostLanding: {
    ...page,
    screen: () => import('./statement/BusinessLoanFinancialProofBoostLanding'),
  },
  BusinessLoanGuaranteeCreditLimitDetail: {
    ...page,
    screen: () => import('./guarantee/BusinessLoanGuaranteeCreditLimitDetail'),
  },
} satisfies Routes
