import type { Routes } from 'app/pages/route'

export const transactionReceiptRoutes: Routes = {
  TransactionReceiptPage: { screen: () => import('./TransactionReceiptPage'), followsDarkMode: true },
}
