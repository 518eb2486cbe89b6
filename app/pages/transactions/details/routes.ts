import type { Routes } from '../../route'

export const transactionDetailsRoutes: Routes = {
  CommonDetail: { screen: () => import('./CommonDetail'), followsDarkMode: true },
}
