import type { Routes } from 'app/pages/route'

/**
 * Maps the names of the credit step and result pages to functions that load them. A page's module
 * is imported when its `screen` function is called, not when this table is read. `satisfies`
 * checks the entries against `Routes` but keeps the exact page names in the type.
 */
export const creditNodesRoutes = {
  PersonalInfoV2: { screen: () => import('./PersonalInfoV2'), followsDarkMode: true },
  LoanContact: { screen: () => import('./contacts/LoanContact'), followsDarkMode: true },
  LoanCreditResult: { screen: () => import('./LoanCreditResult'), followsDarkMode: true },
  LoanReviewing: { screen: () => import('./LoanReviewing'), followsDarkMode: true },
  Questionnaire: { screen: () => import('./questionnaire/Questionnaire'), followsDarkMode: true },

  // Light in both themes.
  PersonalInfo: { screen: () => import('./olderInfo/PersonalInfo') },
  AddContact: { screen: () => import('./contacts/AddContact') },
  ApplicationResult: { screen: () => import('./ApplicationResult') },
  JoinDebitEducation: { screen: () => import('./joinDebit/JoinDebitEducation') },
  JoinDebitEducationResult: { screen: () => import('./joinDebit/JoinDebitEducationResult') },
  LoanAntiFraudSecurityCenter: { screen: () => import('./antiFraud/LoanAntiFraudSecurityCenter') },
} satisfies Routes
