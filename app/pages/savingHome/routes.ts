/*
 * Names the savings home for the router, and imports it on demand.
 */
import type { Routes } from 'app/pages/route'

export const savingHomeRoutes = {
  SavingHome: { screen: () => import('./SavingHome'), followsDarkMode: true },
} satisfies Routes
