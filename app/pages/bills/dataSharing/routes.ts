/*
 * Maps the data sharing pages to dynamic imports; `satisfies` checks the entries against Routes
 * and still keeps their exact keys.
 */
import type { Routes } from 'app/pages/route'

export const dataSharingRoutes = {
  BucketDataHome: { screen: () => import('./BucketDataHome') },
  BucketDataHistory: { screen: () => import('./BucketDataHistory') },
  BucketDataOrderDetail: { screen: () => import('./BucketDataOrderDetail'), followsDarkMode: true },
  BucketDataRule: { screen: () => import('./BucketDataRule') },
  BucketDataCondition: { screen: () => import('./BucketDataCondition') },
} satisfies Routes
