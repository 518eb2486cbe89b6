import type { Routes } from '../../route'

export const tariffPlanRoutes: Routes = {
  RechargeToCashTariffPlanPage: { screen: () => import('./RechargeToCashTariffPlanPage'), followsDarkMode: true },
}
