import type { Routes } from 'app/pages/route'

// UNCONFIRMED(host): it opens `LoanRepayResult` after its checkout, and the phone's screens by these names.
export const repaymentRoutes = {
  LoanRepayHome: { screen: () => import('./repay/LoanRepayHome'), followsDarkMode: true },
  LoanRepayMix: { screen: () => import('./mix/LoanRepayMix'), followsDarkMode: true },
  LoanOutstandingBill: { screen: () => import('./bill/LoanOutstandingBill'), followsDarkMode: true },
  LoanOverview: { screen: () => import('./overview/LoanOverview'), followsDarkMode: true },
  LoanRepayResult: { screen: () => import('./result/LoanRepayResult'), followsDarkMode: true },
  LoanFullWaiverClearedResult: { screen: () => import('./result/FullWaiverClearedResult'), followsDarkMode: true },
  RepaymentDetails: { screen: () => import('./repay/RepaymentDetails'), followsDarkMode: true },
  LoanFamilyFriends: { screen: () => import('./paymentLink/LoanFamilyFriends'), followsDarkMode: true },
  LoanFamilyFriendsShare: { screen: () => import('./paymentLink/LoanFamilyFriendsShare') },
  MobileInstallmentDailyRepaymentHome: {
    screen: () => import('./mobileInstallment/MobileInstallmentDailyRepaymentHome'),
    followsDarkMode: true,
  },
  MobileInstallmentDailyRepaymentHistory: {
    screen: () => import('./mobileInstallment/MobileInstallmentDailyRepaymentHistory'),
    followsDarkMode: true,
  },
  MobileInstallmentRepayHome: {
    screen: () => import('./mobileInstallment/MobileInstallmentRepayHome'),
    followsDarkMode: true,
  },
  MobileInstallmentOverview: {
    screen: () => import('./mobileInstallment/MobileInstallmentOverview'),
    followsDarkMode: true,
  },
  MobileInstallmentLoanAmountDetails: {
    screen: () => import('./mobileInstallment/MobileInstallmentLoanAmountDetails'),
    followsDarkMode: true,
  },
  MobileInstallmentRepayment: {
    screen: () => import('./mobileInstallment/MobileInstallmentRepayment'),
    followsDarkMode: true,
  },
  MobileInstallmentVaRepaymentGuide: {
    screen: () => import('./mobileInstallment/MobileInstallmentVaRepaymentGuide'),
    followsDarkMode: true,
  },
  MobileInstallmentTransactions: { screen: () => import('./mobileInstallment/Transactions'), followsDarkMode: true },
  MobileInstallmentAutoDebitAccounts: {
    screen: () => import('./mobileInstallment/AutoDebitAccounts'),
    followsDarkMode: true,
  },
  MobileInstallmentFaq: { screen: () => import('./mobileInstallment/Faq'), followsDarkMode: true },
} satisfies Routes
