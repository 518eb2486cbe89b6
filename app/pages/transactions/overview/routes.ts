import type { Routes } from 'app/pages/route'

export const monthlyOverviewRoutes: Routes = {
  MonthlyOverviewPage: { screen: () => import('./MonthlyOverviewPage'), followsDarkMode: true },
}
