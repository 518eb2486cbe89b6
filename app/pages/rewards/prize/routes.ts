/*
 * Maps route names to the prize screens, each behind an import that runs only when its `screen`
 * function is called.
 */
import type { Routes } from 'app/pages/route'

/**
 * `usePrizeOrder` navigates by the key `KovaPrizeTransactionResult`, so both must change together.
 */
export const prizeRoutes = {
  KovaPrize: { screen: () => import('./KovaPrize') },
  KovaPrizeDetail: { screen: () => import('./KovaPrizeDetail') },
  KovaPrizeTransactionResult: { screen: () => import('./KovaPrizeTransactionResult') },
  PrizeHistory: { screen: () => import('./PrizeHistory') },
  KovaPrizeWishDetail: { screen: () => import('./KovaPrizeWishDetail'), followsDarkMode: true },
  KovaPrizeWinningPage: { screen: () => import('./KovaPrizeWinningPage') },
  PrizeRulesPage: { screen: () => import('./PrizeRulesPage') },
  RulesImagePage: { screen: () => import('./RulesImagePage') },
} satisfies Routes
