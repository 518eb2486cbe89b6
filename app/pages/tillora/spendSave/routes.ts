import type { Routes } from 'app/pages/route'

// UNCONFIRMED(host): the names of the history, the withdrawal and its result.
export const spendSaveRoutes = {
  SpendSaveHome: { screen: () => import('./SpendSaveHome'), followsDarkMode: true },
  SpendSaveSettings: { screen: () => import('./SpendSaveSettings'), followsDarkMode: true },
  SpendSaveHistoryPage: { screen: () => import('./SpendSaveHistoryPage'), followsDarkMode: true },
  SpendSaveDetail: { screen: () => import('./SpendSaveDetail'), followsDarkMode: true },
  SpendSaveWithdraw: { screen: () => import('./SpendSaveWithdraw'), followsDarkMode: true },
  SpendSaveResult: { screen: () => import('./SpendSaveResult'), followsDarkMode: true },
} satisfies Routes
