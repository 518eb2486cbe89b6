/*
 * Registers the USSD page, which is imported when `screen` is called.
 */
import type { Routes } from 'app/pages/route'

export const ussdRoutes = {
  UssdService: { screen: () => import('./UssdService') },
} satisfies Routes
