import type { Routes } from '../../route'

export const bettingRoutes: Routes = {
  BettingDeposit: { screen: () => import('./BettingDeposit') },
}
