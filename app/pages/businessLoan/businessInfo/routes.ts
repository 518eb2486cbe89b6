/*
 * Lists the business information pages as route entries, each with a function that imports its
 * screen when called.
 */
import type { Routes } from 'app/pages/route'

/**
 * Spread into each entry, so a change here reaches all three pages.
 */
const form = { isGated: true, followsDarkMode: true }

// UNCONFIRMED(back-end): the further names of these pages.
export const businessInfoRoutes = {
  BusinessInfoUnified: {
    ...form,
    screen: () => import('./UnifiedBusinessInfo'),
    pageNames: ['BusinessInfo', 'BusinessLoanNodeBusiness', 'BusinessLoanNodeBusinessInfo', 'businessInfoUnified'],
  },
  BusinessContactInfo: {
    ...form,
    screen: () => import('./BusinessContactInfo'),
    pageNames: ['BusinessLoanNodeContactInfo'],
  },
  LoanBusinessInfo: { ...form, screen: () => import('./BusinessInformation'), pageNames: ['businessInfoLegacy'] },
} satisfies Routes
