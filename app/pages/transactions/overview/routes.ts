import type { Routes } from '../../route'

export const monthlyOverviewRoutes: Routes = {
  MonthlyOverviewPage: { screen: () => import('./MonthlyOverviewPage'), followsDarkMode: true },
}
