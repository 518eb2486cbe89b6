import type { Routes } from 'app/pages/route'

export const creditNodesRoutes = {
  PersonalInfoV2: { screen: () => import('./PersonalInfoV2') },
  LoanContact: { screen: () => import('./contacts/LoanContact') },
  LoanCreditResult: { screen: () => import('./LoanCreditResult'), followsDarkMode: true },
  LoanReviewing: { screen: () => import('./LoanReviewing'), followsDarkMode: true },
  PersonalInfo: { screen: () => import('./olderInfo/PersonalInfo') },
  AddContact: { screen: () => import('./contacts/AddContact') },
  ApplicationResult: { screen: () => import('./ApplicationResult') },
  Questionnaire: { screen: () => import('./questionnaire/Questionnaire'), followsDarkMode: true },
  JoinDebitEducation: { screen: () => import('./joinDebit/JoinDebitEducation') },
  JoinDebitEducationResult: { screen: () => import('./joinDebit/JoinDebitEducationResult') },
  LoanAntiFraudSecurityCenter: { screen: () => import('./antiFraud/LoanAntiFraudSecurityCenter') },
} satisfies Routes
