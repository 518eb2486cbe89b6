import type { Routes } from 'app/pages/route'

export const tariffPlanRoutes: Routes = {
  RechargeToCashTariffPlanPage: { screen: () => import('./RechargeToCashTariffPlanPage'), followsDarkMode: true },
}
