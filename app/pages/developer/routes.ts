import { isTestEnvironment } from 'app/bridge/environment'
import type { Routes } from 'app/pages/route'

export const developerRoutes = {
  IconGallery: { screen: () => import('./IconGallery'), followsDarkMode: true },
  KitShowcase: { screen: () => import('./KitShowcase'), followsDarkMode: true, available: isTestEnvironment },
  VodNetworkingTest: { screen: () => import('./VodNetworkingTest'), available: isTestEnvironment },
} satisfies Routes
