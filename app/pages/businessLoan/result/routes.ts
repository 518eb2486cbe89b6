import type { Routes } from 'app/pages/route'

// Only the waiting page follows dark mode: the others have fixed dark texts.
export const businessLoanResultRoutes = {
  BusinessLoanResultDetail: { screen: () => import('./detail/BusinessLoanResultDetail'), isGated: true },
  BusinessLoanResult: { screen: () => import('./waiting/BusinessLoanResult'), isGated: true, followsDarkMode: true },
  BusinessLoanApproved: { screen: () => import('./BusinessLoanApproved'), isGated: true },
  BusinessLoanReview: { screen: () => import('./review/BusinessLoanReview'), isGated: true },
  BusinessLoanRejection: { screen: () => import('./BusinessLoanRejection'), isGated: true },
} satisfies Routes
