/*
 * Registers the cashback page, imported on demand and following dark mode.
 */
import type { Routes } from 'app/pages/route'

export const pointRoutes = {
  PointHome: { screen: () => import('./PointHome'), followsDarkMode: true },
} satisfies Routes
