/** The business loan's endpoints. Each gives the whole reply, and rejects with it when the back-end refuses. */
export {
  type AreaNode,
  BizType,
  type BusinessValidation,
  bizTypeOf,
  issueGuarantorAgreement,
  type KBLReason,
  preVerifyRequest,
  queryAllByCountry,
  queryApplicationResultDetail,
  queryDueRemainUserInfo,
  queryKBLReasonList,
  queryPdfBankList,
  queryRemainUserInfoForBusinessLoan,
  type RemainUserInfo,
  saveReasonForKBL,
  submitGuarantorAgreementReport,
} from 'app/pages/loan/api/merchantService'
export * from './business'
export * from './credit'
export * from './landing'
export * from './route'
