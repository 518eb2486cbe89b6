/*
 * Maps the two split bill page names to lazily imported screens.
 */
import type { Routes } from 'app/pages/route'

export const splitBillRoutes = {
  SplitBillCreatePage: { screen: () => import('./SplitBillCreatePage') },
  SplitBillStatementPage: { screen: () => import('./SplitBillStatementPage') },
} satisfies Routes
