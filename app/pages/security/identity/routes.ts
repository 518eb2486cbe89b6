/*
 * Maps the names of the identity screens to dynamic imports, so a screen's module loads when
 * `screen` is called.
 */
import type { Routes } from 'app/pages/route'

export const accountIdentityRoutes = {
  AccountTierUpgrade: { screen: () => import('./AccountTierUpgrade') },
  KYCVerification: { screen: () => import('./KYCVerification') },
  UpdateUserInfoByBvn: { screen: () => import('./UpdateUserInfoByBvn') },
  UpdateBvnResult: { screen: () => import('./UpdateBvnResult') },
} satisfies Routes
