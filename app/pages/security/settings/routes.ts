/*
 * Maps the names used for navigation to functions that import the screens, so a screen's module is
 * loaded only when its function is called.
 */
import type { Routes } from 'app/pages/route'

export const memberSettingsRoutes = {
  NotificationSettingsPage: { screen: () => import('./NotificationSettingsPage') },
  EmailNotificationSettingsPage: { screen: () => import('./EmailNotificationSettingsPage'), followsDarkMode: true },
  LoginAuthorizationListPage: { screen: () => import('./LoginAuthorizationListPage') },
  LoginAuthorManagementDetail: { screen: () => import('./LoginAuthorManagementDetail') },
  OfficialChannelsPage: { screen: () => import('./OfficialChannelsPage') },
} satisfies Routes
