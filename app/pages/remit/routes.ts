/*
 * Maps the remit screens to functions that import their pages on demand; `satisfies` checks the
 * entries yet keeps their literal names.
 */
import type { Routes } from 'app/pages/route'

export const remitRoutes = {
  RemitHome: { screen: () => import('./RemitHome'), followsDarkMode: true },
  RemitConfirmDetails: { screen: () => import('./RemitConfirmDetails'), followsDarkMode: true },
  RemitTransferResult: { screen: () => import('./RemitTransferResult'), followsDarkMode: true },
} satisfies Routes
