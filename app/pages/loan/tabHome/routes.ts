/*
 * Registers the loan home with two tabs, imported when `screen` is called.
 */
import type { Routes } from 'app/pages/route'

export const loanTabHomeRoutes = {
  LoanTabHome: { screen: () => import('./LoanTabHome'), followsDarkMode: true },
} satisfies Routes
