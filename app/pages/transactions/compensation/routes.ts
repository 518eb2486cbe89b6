import type { Routes } from '../../route'

export const compensationRoutes: Routes = {
  TransferSafeguardRefundPage: { screen: () => import('./TransferSafeguardRefundPage'), followsDarkMode: true },
}
