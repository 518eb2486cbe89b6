import type { Routes } from 'app/pages/route'

// UNCONFIRMED(host): the name of the entry.
export const trialCashRoutes = {
  TrialCashEntry: { screen: () => import('./TrialCashEntry'), followsDarkMode: true },
  TrialCashHistory: { screen: () => import('./TrialCashHistory'), followsDarkMode: true },
  TotalInterest: { screen: () => import('./TotalInterest'), followsDarkMode: true },
  TrialCashDetail: { screen: () => import('./TrialCashDetail'), followsDarkMode: true },
} satisfies Routes
