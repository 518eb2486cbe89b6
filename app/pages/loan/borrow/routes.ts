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
  NormalLoanAgreement: { screen: () => import('./contract/NormalLoanAgreement'), followsDarkMode: true },
  InstallmentLoanAgreement: { screen: () => import('./contract/InstallmentLoanAgreement'), followsDarkMode: true },
  KovLoanAgreement: { screen: () => import('./contract/KovLoanAgreement'), followsDarkMode: true },
  ExtensionLoanContractPage: { screen: () => import('./contract/ExtensionLoanContractPage'), followsDarkMode: true },
  LoanContractTablePage: { screen: () => import('./contract/LoanContractTablePage'), followsDarkMode: true },
  LoanAmountApply: { screen: () => import('./increase/LoanAmountApply') },
  HighValueUser: { screen: () => import('./increase/HighValueUser') },
} satisfies Routes
