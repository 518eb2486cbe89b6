/*
 * Maps the screen names of the credit application to their pages. Each `screen` is a function
 * around a dynamic import, so a page's module is loaded when the function is called and not when
 * this table is read. The keys are the names that navigation uses; the rapid verification, for
 * example, pushes 'LoanKycVerifyBirthday'. Renaming a key therefore means changing the places that
 * navigate to it.
 */
import type { Routes } from 'app/pages/route'

/**
 * Shared by LoanFaceVerify and CreditFaceRecognition. Both names open the same page, so a change
 * to this entry affects both.
 */
const face = { screen: () => import('./face/LoanFaceVerify'), followsDarkMode: true }
/**
 * Serves AgreementCommonPage and AgreementCommonPageV2 alike. If one of them should differ, it
 * needs an entry of its own.
 */
const agreement = { screen: () => import('./agreement/AgreementCommonPage'), followsDarkMode: true }

/**
 * The `satisfies` at the end checks the entries against Routes but keeps the exact keys in the
 * type, so code that derives names from this object sees these names and not just any string. A
 * type annotation in its place could widen them.
 */
export const creditVerifyRoutes = {
  InstallmentHome: { screen: () => import('./entry/InstallmentHome'), followsDarkMode: true },
  // UNCONFIRMED(host): that it opens this page in production. It looks like a tester's, and starts real applications.
  CreditApplyHome: { screen: () => import('./entry/CreditApplyHome'), followsDarkMode: true },

  LoanExpectation: { screen: () => import('./expectation/LoanExpectation'), followsDarkMode: true },
  LoanExpectationLink: { screen: () => import('./expectation/LoanExpectationLink'), followsDarkMode: true },
  LoanExpectationAddress: { screen: () => import('./expectation/LoanExpectationAddress'), followsDarkMode: true },
  LoanBusinessExpectation: { screen: () => import('./expectation/LoanBusinessExpectation'), followsDarkMode: true },

  LoanFaceVerify: face,
  CreditFaceRecognition: face,
  LoanOtpVerify: { screen: () => import('./phone/LoanOtpVerify'), followsDarkMode: true },
  LoanWavecord: { screen: () => import('./phone/LoanWavecord'), followsDarkMode: true },
  LoanAddressVerify: { screen: () => import('./address/LoanAddressVerify'), followsDarkMode: true },
  BankAuth: { screen: () => import('./bankAccount/BankAuth'), followsDarkMode: true },
  BankVerify: { screen: () => import('./bankAccount/BankVerify'), followsDarkMode: true },
  LoanRouterBankCard: { screen: () => import('./card/LoanRouterBankCard'), followsDarkMode: true },
  LoanCardAccountMix: { screen: () => import('./card/LoanCardAccountMix'), followsDarkMode: true },

  LoanKycHome: { screen: () => import('./kyc/LoanKycHome'), followsDarkMode: true },
  LoanKycVerify: { screen: () => import('./kyc/LoanKycVerify'), followsDarkMode: true },
  LoanKycVerifyBirthday: { screen: () => import('./kyc/LoanKycVerifyBirthday'), followsDarkMode: true },
  LoanKycCollectPEP: { screen: () => import('./kyc/LoanKycCollectPEP'), followsDarkMode: true },
  LoanKycCompleteAddress: { screen: () => import('./kyc/LoanKycCompleteAddress'), followsDarkMode: true },
  LoanKycResult: { screen: () => import('./kyc/LoanKycResult'), followsDarkMode: true },

  LoanOpayReverse: { screen: () => import('./wallet/LoanOpayReverse'), followsDarkMode: true },
  LoanOpayOtp: { screen: () => import('./wallet/LoanOpayOtp'), followsDarkMode: true },
  LoanOpayBvn: { screen: () => import('./wallet/LoanOpayBvn'), followsDarkMode: true },
  LoanOpayFace: { screen: () => import('./wallet/LoanOpayFace'), followsDarkMode: true },
  LoanOpayReverseResult: { screen: () => import('./wallet/LoanOpayReverseResult'), followsDarkMode: true },

  AgreementCommonPage: agreement,
  AgreementCommonPageV2: agreement,
  CreditApplyProtocol: { screen: () => import('./agreement/CreditApplyProtocol'), followsDarkMode: true },
  CreditProtocolConfirm: { screen: () => import('./agreement/CreditProtocolConfirm'), followsDarkMode: true },
  VeltoSettingHome: { screen: () => import('./velto/VeltoSettingHome'), followsDarkMode: true },
  VeltoOverpayment: { screen: () => import('./velto/VeltoOverpayment'), followsDarkMode: true },
} satisfies Routes
