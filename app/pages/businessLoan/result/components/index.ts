export { type ButtonConfig, CommonActionButton, createButtonConfig } from './CommonActionButton'
export {
  CommonHeaderSection,
  convertToHeaderConfig,
  type HeaderConfig,
  resolveHeaderIconUris,
  trimIconUrl,
} from './CommonHeaderSection'
export { CommonPageContainer, type PageConfig } from './CommonPageContainer'
export {
  BUSINESS_LOAN_RESUBMIT_BUTTON_CONFIG,
  BUSINESS_LOAN_RESUBMIT_HEADER_CONFIG,
  BUSINESS_LOAN_RESUBMIT_PAGE_CONFIG,
  BUSINESS_LOAN_REVIEW_BUTTON_CONFIG,
  BUSINESS_LOAN_REVIEW_PAGE_CONFIG,
} from './presets'
