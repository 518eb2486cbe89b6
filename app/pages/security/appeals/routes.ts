/*
 * Registers the two appeal screens, whose modules load when their loaders are called.
 */
import type { Routes } from 'app/pages/route'

export const appealRoutes = {
  FrozenHomePage: { screen: () => import('./FrozenHomePage'), followsDarkMode: true },
  FrozenOrderDetail: { screen: () => import('./FrozenOrderDetail'), followsDarkMode: true },
} satisfies Routes
