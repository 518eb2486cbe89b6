/*
 * Registers the sale's screen, whose module is loaded through a dynamic import when requested.
 */
import type { Routes } from 'app/pages/route'

export const flashSaleRoutes = {
  DataBundleFlashSale: { screen: () => import('./DataBundleFlashSale') },
} satisfies Routes
