/*
 * Maps screen names to functions that import the page, so a page's code is fetched only when its
 * function runs. The pages navigate by these names, so renaming a key means changing those calls
 * too.
 */
import type { Routes } from 'app/pages/route'

/**
 * `satisfies` checks the entries against `Routes` but keeps the exact keys in the type.
 */
export const wisegainRoutes = {
  TilloraPlusHome: { screen: () => import('./home/TilloraPlusHome'), followsDarkMode: true },
  TilloraPlusDeposit: { screen: () => import('./TilloraPlusDeposit'), followsDarkMode: true },
  TilloraPlusWithdraw: { screen: () => import('./TilloraPlusWithdraw'), followsDarkMode: true },
  TilloraPlusTransResult: { screen: () => import('./TilloraPlusTransResult'), followsDarkMode: true },
  TilloraPlusHistory: { screen: () => import('./TilloraPlusHistory'), followsDarkMode: true },
  TilloraPlusInvestCreate: { screen: () => import('./plans/TilloraPlusInvestCreate'), followsDarkMode: true },
  TilloraPlusInvestPlan: { screen: () => import('./plans/TilloraPlusInvestPlan'), followsDarkMode: true },
  TilloraPlusInvestResult: { screen: () => import('./plans/TilloraPlusInvestResult'), followsDarkMode: true },
} satisfies Routes
