import type { Routes } from 'app/pages/route'

export const creditVerifyRoutes = {
  BankAuth: { screen: () => import('./BankAuth') },
} satisfies Routes
