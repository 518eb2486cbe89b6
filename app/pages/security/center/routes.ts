/*
 * Maps the names of the security centre's screens to imports that load each screen's module only
 * when its `screen` function is called.
 */
import type { Routes } from 'app/pages/route'

export const securityCenterRoutes = {
  SecurityCenterHome: { screen: () => import('./SecurityCenterHome'), followsDarkMode: true },
  SecurityCheck: { screen: () => import('./SecurityCheck'), followsDarkMode: true },
  SecurityCheckResultPage: { screen: () => import('./SecurityCheckResultPage'), followsDarkMode: true },
  SecurityGuide: { screen: () => import('./SecurityGuide'), followsDarkMode: true },
} satisfies Routes
