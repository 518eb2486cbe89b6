/*
 * Maps route names to entries that import their screen module only when `screen` is called.
 * `satisfies` checks the map against Routes and still keeps its exact keys for the importer.
 */
import type { Routes } from 'app/pages/route'

/**
 * Spread first in each entry, so a flag written after it would override the shared one.
 */
const LANDING = { isGated: true, followsDarkMode: true }

export const businessLoanLandingRoutes = {
  BusinessLoanPreEntry: { ...LANDING, screen: () => import('./BusinessLoanPreEntry') },
  BusinessLoanPre: { ...LANDING, screen: () => import('./BusinessLoanPre') },
  BusinessLoanCreditApplyCompt: { ...LANDING, screen: () => import('./credit/BusinessLoanCreditApplyCompt') },
  BusinessLoanCreditPreApply: {
    ...LANDING,
    screen: () => import('./offer/BusinessLoanCreditPreApply'),
    pageNames: ['BusinessLoanCreditPreApply', 'BusinessLoanCreditPre'],
  },
  BusinessLoanCreditLimit: { ...LANDING, screen: () => import('./limit/BusinessLoanCreditLimit') },
} satisfies Routes
