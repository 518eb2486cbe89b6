/*
 * Registers the tariff plan page, which is imported when `screen` is called.
 */
import type { Routes } from 'app/pages/route'

export const tariffPlanRoutes = {
  RechargeToCashTariffPlanPage: { screen: () => import('./RechargeToCashTariffPlanPage'), followsDarkMode: true },
} satisfies Routes
