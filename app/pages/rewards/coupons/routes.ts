/*
 * Maps the route name Coupon to a lazily imported screen.
 */
import type { Routes } from 'app/pages/route'

export const couponRoutes = {
  Coupon: { screen: () => import('./MyCouponsPage'), followsDarkMode: true },
} satisfies Routes
