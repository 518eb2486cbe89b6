import type { Routes } from 'app/pages/route'

export const transactionDetailsRoutes: Routes = {
  CommonDetail: { screen: () => import('./CommonDetail'), followsDarkMode: true },
}
