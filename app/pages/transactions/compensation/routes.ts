/*
 * Registers the refund page, whose code is loaded on demand through a dynamic import.
 */
import type { Routes } from 'app/pages/route'

export const compensationRoutes = {
  TransferSafeguardRefundPage: { screen: () => import('./TransferSafeguardRefundPage'), followsDarkMode: true },
} satisfies Routes
