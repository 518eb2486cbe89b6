/*
 * Maps the names of the Lockora pages to functions that import their screens, so a screen's module
 * is requested when its function is called and not when this table is read. All of these pages
 * follow dark mode.
 */
import type { Routes } from 'app/pages/route'

/**
 * `satisfies` checks the entries against `Routes` but keeps the exact page names in the type of
 * the table.
 */
export const lockoraRoutes = {
  LockoraHome: { screen: () => import('./LockoraHome'), followsDarkMode: true },
  LockoraSave: { screen: () => import('./LockoraSave'), followsDarkMode: true },
  LockoraWithdraw: { screen: () => import('./LockoraWithdraw'), followsDarkMode: true },
  LockoraTransResult: { screen: () => import('./LockoraTransResult'), followsDarkMode: true },
  LockoraAutoDeposit: { screen: () => import('./autoDeposit/LockoraAutoDeposit'), followsDarkMode: true },
  LockoraAutoDepositDetail: { screen: () => import('./autoDeposit/LockoraAutoDepositDetail'), followsDarkMode: true },
  LockoraFreeWithdrawalDays: { screen: () => import('./freeDays/LockoraFreeWithdrawalDays'), followsDarkMode: true },
  LockoraSetFreeWithdrawalDays: {
    screen: () => import('./freeDays/LockoraSetFreeWithdrawalDays'),
    followsDarkMode: true,
  },
  LockoraTransationHistory: { screen: () => import('./records/LockoraTransationHistory'), followsDarkMode: true },
  LockoraTotalInterest: { screen: () => import('./records/LockoraTotalInterest'), followsDarkMode: true },
  LockoraDownloadStatement: { screen: () => import('./records/LockoraDownloadStatement'), followsDarkMode: true },
  LockoraDownloadStatementResult: {
    // `LockoraDownloadStatement` navigates here by this key and passes `email`, so the key and
    // that call must change together.
    screen: () => import('./records/LockoraDownloadStatementResult'),
    followsDarkMode: true,
  },
} satisfies Routes
