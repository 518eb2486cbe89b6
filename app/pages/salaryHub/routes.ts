/*
 * Names the two salary screens for the router, and imports a screen's module when its `screen`
 * function is called.
 */
import type { Routes } from 'app/pages/route'

export const salaryHubRoutes = {
  SalaryHubHome: { screen: () => import('./SalaryHubHome'), followsDarkMode: true },
  SalaryDetail: { screen: () => import('./SalaryDetail'), followsDarkMode: true },
} satisfies Routes
