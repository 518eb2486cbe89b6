/** The hooks that all business-loan pages share, and the tables that go with them. */
export { DictType } from '../api'
export { useBusinessLoanApplication, useBusinessLoanPreVerify } from '../shared/apply'
export { useBusinessInformationApi } from '../shared/businessInfo/useBusinessInformationApi'
export {
  BUSINESS_LOAN_PAGE_NODES,
  CacheCleanupStrategy,
  CacheKeyStrategy,
  DataPriorityStrategy,
  PageType,
} from '../shared/drafts/model'
export {
  mapMidSectionV2DescListToPrivilegeSections,
  resolveBusinessLoanCreditLandingPageVersion,
  useBusinessLoanFaq,
  useBusinessLoanPageState,
  useBusinessLoanPre,
} from '../shared/landingData'
export { useBusinessLoanPreTracking } from '../shared/landingEvents'
export { useBusinessLoanResubmit, useBusinessLoanReview } from '../shared/review'
export { useBusinessLoanAuditResult } from '../shared/useBusinessLoanAuditResult'
export { generateVersionNumber, useBusinessLoanVersionControl } from '../shared/versionControl'
export { useBusinessInformation } from './shared/businessInfo/useBusinessInformation'
