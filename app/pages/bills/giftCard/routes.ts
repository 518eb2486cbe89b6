/*
 * Maps each gift card screen to a function that imports its code when called.
 */
import type { Routes } from 'app/pages/route'

export const giftCardRoutes = {
  GiftCardHome: { screen: () => import('./GiftCardHome') },
  GiftCardBillerList: { screen: () => import('./GiftCardBillerList') },
  GiftCardSearch: { screen: () => import('./GiftCardSearch'), isTransparent: true },
} satisfies Routes
