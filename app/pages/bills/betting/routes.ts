import type { Routes } from 'app/pages/route'

export const bettingRoutes: Routes = {
  BettingDeposit: { screen: () => import('./BettingDeposit') },
}
