import type { Routes } from 'app/pages/route'

export const identityRoutes = {
  VerifyEmail: { screen: () => import('./VerifyEmail') },
} satisfies Routes
