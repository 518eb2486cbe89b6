/*
 * Registers the Velto screen, whose module loads through a dynamic import.
 */
import type { Routes } from 'app/pages/route'

export const veltoRoutes = {
  LoanVelto: { screen: () => import('./LoanVelto'), followsDarkMode: true },
} satisfies Routes
