/*
 * Names the coupon package pages and imports each screen on demand.
 */
import type { Routes } from 'app/pages/route'

export const couponPackageRoutes = {
  CouponPackagePage: { screen: () => import('./CouponPackagePage') },
  CouponPackageOrderDetail: { screen: () => import('./DetailPage') },
} satisfies Routes
