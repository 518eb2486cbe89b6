import type { Routes } from '../../route'

export const creditVerifyRoutes: Routes = {
  BankAuth: { screen: () => import('./BankAuth') },
}
