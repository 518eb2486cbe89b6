import type { Routes } from '../route'

export const remitRoutes: Routes = {
  RemitHome: { screen: () => import('./RemitHome'), followsDarkMode: true },
  RemitConfirmDetails: { screen: () => import('./RemitConfirmDetails'), followsDarkMode: true },
  RemitTransferResult: { screen: () => import('./RemitTransferResult'), followsDarkMode: true },
}
