import type { Routes } from 'app/pages/route'

export const compensationRoutes: Routes = {
  TransferSafeguardRefundPage: { screen: () => import('./TransferSafeguardRefundPage'), followsDarkMode: true },
}
