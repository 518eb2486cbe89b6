/*
 * Maps the screen names of raising a limit to functions that import their components, so a
 * screen's module is not loaded until its function is called. Entries share settings by spreading
 * `themed`, and `satisfies` checks the table against `Routes` while keeping its exact keys for the
 * type system.
 */
import type { Routes } from 'app/pages/route'

/**
 * The three premium screens leave this out, so they carry no `followsDarkMode` at all.
 */
const themed = { followsDarkMode: true }
/**
 * One object serves Statement, Payslips and Offer: a setting added here reaches all three names.
 */
const upload = { ...themed, screen: () => import('./documents/UploadPage') }
const contactResult = { ...themed, screen: () => import('./contacts/AddContactResult') }

export const increaseRoutes = {
  LoanLimitCenter: { ...themed, screen: () => import('./limitCentre/LoanLimitCenter') },
  LoanLimitCenterHistory: { ...themed, screen: () => import('./limitCentre/LoanLimitCenterHistory') },
  PersonalInfoIncrease: { ...themed, screen: () => import('./limitCentre/PersonalInfoIncrease') },
  Review: { ...themed, screen: () => import('./limitCentre/Result') },

  Statement: upload,
  Payslips: upload,
  Offer: upload,
  UnderReview: { ...themed, screen: () => import('./documents/UnderReview') },

  IncreaseContact: { ...themed, screen: () => import('./contacts/IncreaseContact') },
  AddContactIncrease: { ...themed, screen: () => import('./contacts/AddContactIncrease') },
  AddContactResult: contactResult,
  IncreaseContactResult: contactResult,

  FinanceManager: { ...themed, screen: () => import('./amountCentre/FinanceManager') },
  FinanceAmountRecord: { ...themed, screen: () => import('./amountCentre/FinanceAmountRecord') },
  LoanRepaymentRecords: { ...themed, screen: () => import('./amountCentre/LoanRepaymentRecords') },

  CreditIncreasePremiumLanding: { screen: () => import('./premium/CreditIncreasePremiumLanding') },
  CreditIncreaseWaiting: { screen: () => import('./premium/CreditIncreaseWaiting') },
  CreditIncreaseFail: { screen: () => import('./premium/CreditIncreaseFail') },
} satisfies Routes
