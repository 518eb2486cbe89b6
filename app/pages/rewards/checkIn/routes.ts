/*
 * Maps the two reward pages to functions that import them on demand.
 */
import type { Routes } from 'app/pages/route'

export const checkInRoutes = {
  RewardCheckInPage: { screen: () => import('./RewardCheckInPage') },
  RewardCouponPage: { screen: () => import('./RewardCouponPage') },
} satisfies Routes
