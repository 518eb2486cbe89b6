/*
 * Registers the gate's own pages by route name, each imported only when its `screen` function is
 * called.
 */
import type { Routes } from 'app/pages/route'

export const loanBankRoutes = {
  LoanBankAuthorize: { screen: () => import('./LoanBankAuthorize'), followsDarkMode: true },
  LoanBankFail: { screen: () => import('./LoanBankFail'), followsDarkMode: true },
  LoanBankKycGate: { screen: () => import('./LoanBankKycGate'), followsDarkMode: true },
} satisfies Routes
