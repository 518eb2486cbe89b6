/*
 * Maps the bill history screen to a function that imports it.
 */
import type { Routes } from 'app/pages/route'

export const billHistoryRoutes = {
  BillHistory: { screen: () => import('./BillHistory') },
} satisfies Routes
