import { isTestEnvironment } from 'app/bridge/environment'
import type { Routes } from 'app/pages/route'

const NODE = { isGated: true, followsDarkMode: true }

export const businessLoanNodeRoutes = {
  BusinessLoanNodeBvn: { screen: () => import('./bvn/BusinessLoanNodeBvn'), ...NODE },
  BusinessLoanNodePersonalInfo: { screen: () => import('./personalInfo/BusinessLoanNodePersonalInfo'), ...NODE },
  BusinessLoanNodeContacts: { screen: () => import('./contacts/BusinessLoanNodeContacts'), ...NODE },
  BusinessLoanNodeCAC: { screen: () => import('./cac/BusinessLoanNodeCAC'), ...NODE },
  BusinessLoanNodeFaceVerification: { screen: () => import('./face/BusinessLoanNodeFaceVerification'), ...NODE },
  BusinessLoanProofOfBusinessAddress: {
    screen: () => import('./proof/BusinessLoanProofOfBusinessAddress'),
    pageNames: ['BusinessLoanNodeProof'],
    ...NODE,
  },
  BusinessLoanNodeStatementPDF: { screen: () => import('./statement/BusinessLoanNodeStatementPDF'), ...NODE },
  BusinessLoanNodeVisitTime: { screen: () => import('./visitTime/BusinessLoanNodeVisitTime'), ...NODE },
  BusinessLoanNodeGuarantorBoostApplication: {
    screen: () => import('./guarantor/BusinessLoanNodeGuarantorBoostApplication'),
    ...NODE,
  },
  BusinessLoanAgreement: { screen: () => import('./agreement/BusinessLoanAgreement'), ...NODE },
  BusinessLoanDebug: { screen: () => import('./debug/BusinessLoanDebug'), available: isTestEnvironment, ...NODE },
} satisfies Routes
