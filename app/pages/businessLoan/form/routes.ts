import type { Routes } from 'app/pages/route'

export const businessLoanFormRoutes = {
  IncreaseLoanPurpose: {
    screen: () => import('./preference/IncreaseLoanPurpose'),
    // UNCONFIRMED(back-end): that these two node paths mean this form.
    pageNames: ['BusinessLoanNodePurpose', 'BusinessLoanPurposeNode'],
    isGated: true,
    followsDarkMode: true,
  },
} satisfies Routes
