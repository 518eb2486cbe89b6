/*
 * Maps two page names to screens whose modules load through `import()` on request.
 */
import type { Routes } from 'app/pages/route'

export const quickRechargeRoutes = {
  DataQuickRecharge: { screen: () => import('./DataQuickRecharge'), followsDarkMode: true },
  AirtimeQuickRecharge: { screen: () => import('./AirtimeQuickRecharge'), followsDarkMode: true },
} satisfies Routes
