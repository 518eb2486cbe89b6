import type { Routes } from 'app/pages/route'

export const creditVerifyRoutes: Routes = {
  BankAuth: { screen: () => import('./BankAuth') },
}
