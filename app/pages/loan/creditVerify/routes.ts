import type { Routes } from 'app/pages/route'

const face = { screen: () => import('./face/LoanFaceVerify'), followsDarkMode: true }
const agreement = { screen: () => import('./agreement/AgreementCommonPage'), followsDarkMode: true }

export const creditVerifyRoutes = {
  InstallmentHome: { screen: () => import('./entry/InstallmentHome'), followsDarkMode: true },
  // UNCONFIRMED(host): that it opens this page in production. It looks like a tester's, and starts real applications.
  CreditApplyHome: { screen: () => import('./entry/CreditApplyHome'), followsDarkMode: true },

  LoanExpectation: { screen: () => import('./expectation/LoanExpectation') },
  LoanExpectationLink: { screen: () => import('./expectation/LoanExpectationLink') },
  LoanExpectationAddress: { screen: () => import('./expectation/LoanExpectationAddress') },
  LoanBusinessExpectation: { screen: () => import('./expectation/LoanBusinessExpectation') },

  LoanFaceVerify: face,
  CreditFaceRecognition: face,
  LoanOtpVerify: { screen: () => import('./phone/LoanOtpVerify') },
  LoanWavecord: { screen: () => import('./phone/LoanWavecord'), followsDarkMode: true },
  LoanAddressVerify: { screen: () => import('./address/LoanAddressVerify'), followsDarkMode: true },
  BankAuth: { screen: () => import('./bankAccount/BankAuth') },
  BankVerify: { screen: () => import('./bankAccount/BankVerify') },
  LoanRouterBankCard: { screen: () => import('./card/LoanRouterBankCard') },
  LoanCardAccountMix: { screen: () => import('./card/LoanCardAccountMix') },

  LoanKycHome: { screen: () => import('./kyc/LoanKycHome') },
  LoanKycVerify: { screen: () => import('./kyc/LoanKycVerify') },
  LoanKycVerifyBirthday: { screen: () => import('./kyc/LoanKycVerifyBirthday') },
  LoanKycCollectPEP: { screen: () => import('./kyc/LoanKycCollectPEP') },
  LoanKycCompleteAddress: { screen: () => import('./kyc/LoanKycCompleteAddress') },
  LoanKycResult: { screen: () => import('./kyc/LoanKycResult') },

  LoanOpayReverse: { screen: () => import('./wallet/LoanOpayReverse') },
  LoanOpayOtp: { screen: () => import('./wallet/LoanOpayOtp'), followsDarkMode: true },
  LoanOpayBvn: { screen: () => import('./wallet/LoanOpayBvn'), followsDarkMode: true },
  LoanOpayFace: { screen: () => import('./wallet/LoanOpayFace'), followsDarkMode: true },
  LoanOpayReverseResult: { screen: () => import('./wallet/LoanOpayReverseResult') },

  AgreementCommonPage: agreement,
  AgreementCommonPageV2: agreement,
  CreditApplyProtocol: { screen: () => import('./agreement/CreditApplyProtocol'), followsDarkMode: true },
  CreditProtocolConfirm: { screen: () => import('./agreement/CreditProtocolConfirm') },
  VeltoSettingHome: { screen: () => import('./velto/VeltoSettingHome'), followsDarkMode: true },
  VeltoOverpayment: { screen: () => import('./velto/VeltoOverpayment'), followsDarkMode: true },
} satisfies Routes
