import type { Routes } from '../../route'

export const quickRechargeRoutes: Routes = {
  DataQuickRecharge: { screen: () => import('./DataQuickRecharge'), followsDarkMode: true },
  AirtimeQuickRecharge: { screen: () => import('./AirtimeQuickRecharge'), followsDarkMode: true },
}
