import RNBridge from '../../bridge'
import { AppEnv } from '../../bridge/environment'
import type { Routes } from '../route'

/** The test page shows the bank's replies in clear text: only the development and test environments have it. */
const isTestEnvironment = () => {
  const environment = RNBridge.getAppEnv()
  return environment === AppEnv.Dev || environment === AppEnv.Test
}

export const developerRoutes: Routes = {
  IconGallery: { screen: () => import('./IconGallery'), followsDarkMode: true },
  KitShowcase: { screen: () => import('./KitShowcase'), followsDarkMode: true },
  VodNetworkingTest: { screen: () => import('./VodNetworkingTest'), available: isTestEnvironment },
}
