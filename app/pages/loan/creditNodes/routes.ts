import type { Routes } from 'app/pages/route'

export const creditNodesRoutes = {
  LoanCreditResult: { screen: () => import('./LoanCreditResult'), followsDarkMode: true },
  PersonalInfoV2: { screen: () => import('./PersonalInfoV2') },
} satisfies Routes
