import type { Routes } from 'app/pages/route'

export const guaranteeRoutes: Routes = {
  KovaSafeFeedback: { screen: () => import('./KovaSafeFeedback') },
  KovaSafeApplicationRecord: { screen: () => import('./KovaSafeApplicationRecord') },
}
