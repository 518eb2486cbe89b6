/*
 * Registers the receipt page, whose code is imported only when needed.
 */
import type { Routes } from 'app/pages/route'

export const transactionReceiptRoutes = {
  TransactionReceiptPage: { screen: () => import('./TransactionReceiptPage'), followsDarkMode: true },
} satisfies Routes
