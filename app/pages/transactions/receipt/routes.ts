import type { Routes } from '../../route'

export const transactionReceiptRoutes: Routes = {
  TransactionReceiptPage: { screen: () => import('./TransactionReceiptPage'), followsDarkMode: true },
}
