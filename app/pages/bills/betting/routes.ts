/*
 * Registers the deposit page, which is imported only when `screen` is called.
 */
import type { Routes } from 'app/pages/route'

export const bettingRoutes = {
  BettingDeposit: { screen: () => import('./BettingDeposit') },
} satisfies Routes
