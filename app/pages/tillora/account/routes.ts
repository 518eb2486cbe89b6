import type { Routes } from 'app/pages/route'

// UNCONFIRMED(host): these names.
export const tilloraAccountRoutes = {
  TilloraAutoSaveSettings: { screen: () => import('./TilloraAutoSaveSettings'), followsDarkMode: true },
  TilloraCouponDepositDetail: { screen: () => import('./TilloraCouponDepositDetail'), followsDarkMode: true },
  FixedSavingsRenewalRecord: { screen: () => import('./FixedSavingsRenewalRecord'), followsDarkMode: true },
} satisfies Routes
