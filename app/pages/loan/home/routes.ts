/*
 * Registers the loan home's screen, whose module is imported on demand.
 */
import type { Routes } from 'app/pages/route'

export const loanHomeRoutes = {
  LoanHome: { screen: () => import('./LoanHome'), followsDarkMode: true },
} satisfies Routes
