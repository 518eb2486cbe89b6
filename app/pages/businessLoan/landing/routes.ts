import type { Routes } from 'app/pages/route'

export const businessLoanLandingRoutes = {
  BusinessLoanPreEntry: { screen: () => import('./BusinessLoanPreEntry'), isGated: true, followsDarkMode: true },
  BusinessLoanPre: { screen: () => import('./BusinessLoanPre'), isGated: true, followsDarkMode: true },
} satisfies Routes
