import type { Routes } from 'app/pages/route'

// UNCONFIRMED(host): the names of all but the two borrow screens, the two trial contracts and the loan's details.
export const borrowRoutes = {
  LoanBorrowVeltoLoan: { screen: () => import('./order/LoanBorrowVeltoLoan'), followsDarkMode: true },
  LoanBorrowHome: { screen: () => import('./order/LoanBorrowHome'), followsDarkMode: true },
  LoanBorrowResult: { screen: () => import('./result/LoanBorrowResult'), followsDarkMode: true },
  AboutInstallmentLoan: { screen: () => import('./result/AboutInstallmentLoan'), followsDarkMode: true },
  LoanAmountDetails: { screen: () => import('./records/LoanAmountDetails'), followsDarkMode: true },
  LoanBorrowRecords: { screen: () => import('./records/LoanBorrowRecords') },
  CreditManagement: { screen: () => import('./records/CreditManagement') },
  NormalLoanAgreement: { screen: () => import('./contract/NormalLoanAgreement') },
  InstallmentLoanAgreement: { screen: () => import('./contract/InstallmentLoanAgreement') },
  KovLoanAgreement: { screen: () => import('./contract/KovLoanAgreement') },
  ExtensionLoanContractPage: { screen: () => import('./contract/ExtensionLoanContractPage') },
  LoanContractTablePage: { screen: () => import('./contract/LoanContractTablePage') },
  LoanAmountApply: { screen: () => import('./increase/LoanAmountApply') },
  HighValueUser: { screen: () => import('./increase/HighValueUser') },
} satisfies Routes
