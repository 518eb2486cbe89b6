import type { Routes } from '../../route'

export const identityRoutes: Routes = {
  VerifyEmail: { screen: () => import('./VerifyEmail') },
}
