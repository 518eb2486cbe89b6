/*
 * Maps four screen names to dynamic imports, so a screen's module is requested when its `screen`
 * function is called.
 */
import type { Routes } from 'app/pages/route'

export const earningsRoutes = {
  FinanceEarnings: { screen: () => import('./FinanceEarnings') },
  FinanceReport: { screen: () => import('./FinanceReport') },
  FinanceReportRanking: { screen: () => import('./FinanceReportRanking') },
  FinanceNewSavers: { screen: () => import('./FinanceNewSavers') },
} satisfies Routes
