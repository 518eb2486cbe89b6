/** The hooks that all business-loan pages share, and the tables that go with them. */
export { DictType } from '../api'
export { useBusinessLoanApplication, useBusinessLoanPreVerify } from '../shared/apply'
export { useBusinessInformationApi } from '../shared/businessInfo/useBusinessInformationApi'
export { DataPriorityStrategy } from '../shared/drafts/model'
export {
  mapMidSectionV2DescListToPrivilegeSections,
  resolveBusinessLoanCreditLandingPageVersion,
  useBusinessLoanPageState,
  useBusinessLoanPre,
} from '../shared/landingData'
export { useBusinessLoanPreTracking } from '../shared/landingEvents'
export { useBusinessLoanAuditResult } from '../shared/useBusinessLoanAuditResult'
export { useBusinessInformation } from './shared/businessInfo/useBusinessInformation'
export {
  BUSINESS_LOAN_PAGE_NODES,
  CacheCleanupStrategy,
  CacheKeyStrategy,
  PageType,
} from './shared/drafts'
export { useBusinessLoanFaq } from './shared/faq'
export { useBusinessLoanResubmit, useBusinessLoanReview } from './shared/review'
export { generateVersionNumber, useBusinessLoanVersionControl } from './shared/versionControl'
