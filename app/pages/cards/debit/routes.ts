/*
 * Maps the route name ATMCardHome to a screen that is imported on demand.
 */
import type { Routes } from 'app/pages/route'

export const debitCardRoutes = {
  ATMCardHome: { screen: () => import('./ATMCardHome') },
} satisfies Routes
