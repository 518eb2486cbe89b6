import RNBridge from '../../bridge'
import { AppEnv } from '../../bridge/environment'
import type { Routes } from '../route'

/** The test pages start real applications and show the bank's replies: only these environments have them. */
const isTestEnvironment = () => {
  const environment = RNBridge.getAppEnv()
  return environment === AppEnv.Dev || environment === AppEnv.Test
}

export const developerRoutes: Routes = {
  CreditRuns: { screen: () => import('./CreditRuns'), followsDarkMode: true, available: isTestEnvironment },
  IconGallery: { screen: () => import('./IconGallery'), followsDarkMode: true },
  KitShowcase: { screen: () => import('./KitShowcase'), followsDarkMode: true },
  VodNetworkingTest: { screen: () => import('./VodNetworkingTest'), available: isTestEnvironment },
}
