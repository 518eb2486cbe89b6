/*
 * Maps route names to loaders for the home, bill and repayment screens; each `screen` wraps a
 * dynamic import, so building the table loads none of them.
 */
import type { Routes } from 'app/pages/route'

/**
 * `satisfies` checks the entries against `Routes` but keeps the literal keys in the type, so a
 * route's name can still be derived from it. The two home screens leave `followsDarkMode` unset.
 */
export const cardCreditRoutes = {
  LoanKovaloCard: { screen: () => import('./home/LoanKovaloCard') },
  CostDesc: { screen: () => import('./home/CostDesc') },
  KovaloCardBillRecords: { screen: () => import('./bills/KovaloCardBillRecords'), followsDarkMode: true },
  KovaloCardMultiTerms: { screen: () => import('./bills/KovaloCardMultiTerms'), followsDarkMode: true },
  KovaloCardBillDetails: { screen: () => import('./bills/KovaloCardBillDetails'), followsDarkMode: true },
  KovaloCardRepayment: { screen: () => import('./bills/KovaloCardRepayment'), followsDarkMode: true },
  KovaloCardOrderDetails: { screen: () => import('./bills/KovaloCardOrderDetails'), followsDarkMode: true },
  KovaloCardRepaymentHome: { screen: () => import('./repay/KovaloCardRepaymentHome'), followsDarkMode: true },
  KovaloCardRepaymentResult: { screen: () => import('./repay/KovaloCardRepaymentResult'), followsDarkMode: true },
  KovaloCardRepaymentRecords: { screen: () => import('./repay/KovaloCardRepaymentRecords'), followsDarkMode: true },
  KovaloCardRepaymentDetails: { screen: () => import('./repay/KovaloCardRepaymentDetails'), followsDarkMode: true },
} satisfies Routes
