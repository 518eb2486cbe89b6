import { isTestEnvironment } from 'app/bridge/environment'
import type { Routes } from 'app/pages/route'

export const developerRoutes = {
  CreditRuns: { screen: () => import('./CreditRuns'), followsDarkMode: true, available: isTestEnvironment },
  BusinessLoanRuns: { screen: () => import('./BusinessLoanRuns'), followsDarkMode: true, available: isTestEnvironment },
  BusinessLoanPlainNode: {
    screen: () => import('./BusinessLoanPlainNode'),
    followsDarkMode: true,
    available: isTestEnvironment,
  },
  IconGallery: { screen: () => import('./IconGallery'), followsDarkMode: true },
  KitShowcase: { screen: () => import('./KitShowcase'), followsDarkMode: true, available: isTestEnvironment },
  VodNetworkingTest: { screen: () => import('./VodNetworkingTest'), available: isTestEnvironment },
} satisfies Routes
