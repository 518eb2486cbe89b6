/*
 * Maps screen names to dynamic imports, which run when `screen` is called.
 */
import type { Routes } from 'app/pages/route'

export const guaranteeRoutes = {
  KovaSafeFeedback: { screen: () => import('./KovaSafeFeedback') },
  KovaSafeApplicationRecord: { screen: () => import('./KovaSafeApplicationRecord') },
} satisfies Routes
