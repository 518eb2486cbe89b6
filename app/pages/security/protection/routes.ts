import type { Routes } from 'app/pages/route'

export const protectionRoutes = {
  TransactionProtection: { screen: () => import('./TransactionProtection'), followsDarkMode: true },
  LargeTransaction: { screen: () => import('./LargeTransaction'), followsDarkMode: true },
  NightGuard: { screen: () => import('./NightGuard'), followsDarkMode: true },
  GuardOpenResult: { screen: () => import('./GuardOpenResult') },
  UssdTransactionLock: { screen: () => import('./UssdTransactionLock'), followsDarkMode: true },
  LocationGuard: { screen: () => import('./LocationGuard'), followsDarkMode: true },
  CardPhoneStolen: { screen: () => import('./CardPhoneStolen'), followsDarkMode: true },
} satisfies Routes
