/*
 * Loads the details screen on demand and lets it follow dark mode.
 */
import type { Routes } from 'app/pages/route'

export const transactionDetailsRoutes = {
  CommonDetail: { screen: () => import('./CommonDetail'), followsDarkMode: true },
} satisfies Routes
