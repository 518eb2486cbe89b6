/*
 * Registers the monthly overview page, whose code is imported only when the screen is needed.
 */
import type { Routes } from 'app/pages/route'

export const monthlyOverviewRoutes = {
  MonthlyOverviewPage: { screen: () => import('./MonthlyOverviewPage'), followsDarkMode: true },
} satisfies Routes
