/*
 * Maps the pay code screen to a function that imports it.
 */
import type { Routes } from 'app/pages/route'

export const payCodeRoutes = {
  PayCodeHome: { screen: () => import('./PayCodeHome') },
} satisfies Routes
