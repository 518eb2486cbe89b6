import type { Routes } from 'app/pages/route'

export const creditRoutes = {
  TermsAndConditions: {
    screen: async () => ({ default: (await import('./Agreements')).TermsAndConditions }),
    followsDarkMode: true,
  },
  PrivacyPolicy: {
    screen: async () => ({ default: (await import('./Agreements')).PrivacyPolicy }),
    followsDarkMode: true,
  },
} satisfies Routes
