/*
 * Maps the route names of the premium pages to functions that import their screens, so a screen's
 * code is loaded when its function is called and not together with this table.
 */
import type { Routes } from 'app/pages/route'

/**
 * `satisfies` checks the entries against `Routes` but keeps the exact names in the type. The
 * imports rely on each screen being its module's default export.
 */
export const premiumRoutes = {
  KovaloPremium: { screen: () => import('./home/KovaloPremium') },
  KovaloTrialPremiumHome: { screen: () => import('./trial/KovaloTrialPremiumHome') },
  KovaloPremiumIntroduction: { screen: () => import('./benefits/KovaloPremiumIntroduction') },
  KovaloPremiumBenefitsValue: { screen: () => import('./benefits/KovaloPremiumBenefitsValue') },
  KovaloPremiumRule: { screen: () => import('./rules/KovaloPremiumRule') },
  KovaloPremiumRuleList: { screen: () => import('./rules/KovaloPremiumRuleList') },
  KovaloPremiumCustomer: { screen: () => import('./vip/KovaloPremiumCustomer') },
  KovaloPremiumCustomerHistory: { screen: () => import('./vip/KovaloPremiumCustomerHistory'), followsDarkMode: true },
  KovaloPremiumCustomerDetail: { screen: () => import('./vip/KovaloPremiumCustomerDetail'), followsDarkMode: true },
  KovaloPremiumCustomerRating: { screen: () => import('./vip/KovaloPremiumCustomerRating'), followsDarkMode: true },
} satisfies Routes
