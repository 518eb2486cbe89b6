import type { Routes } from '../../route'

export const guaranteeRoutes: Routes = {
  KovaSafeFeedback: { screen: () => import('./KovaSafeFeedback') },
  KovaSafeApplicationRecord: { screen: () => import('./KovaSafeApplicationRecord') },
}
