import type { Routes } from 'app/pages/route'

export const identityRoutes: Routes = {
  VerifyEmail: { screen: () => import('./VerifyEmail') },
}
