import type { Routes } from 'app/pages/route'

export const creditRoutes = {
  TermsAndConditions: { screen: async () => ({ default: (await import('./Agreements')).TermsAndConditions }) },
  PrivacyPolicy: { screen: async () => ({ default: (await import('./Agreements')).PrivacyPolicy }) },
} satisfies Routes
