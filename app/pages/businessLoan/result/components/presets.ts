/*
 * Ready-made page, header and button settings for a result under review and for one to be
 * submitted again.
 */
import { RESUBMIT_TITLE, STATUS_PICTURES } from '../constants'
import { createButtonConfig } from './CommonActionButton'
import type { HeaderConfig } from './CommonHeaderSection'
import type { PageConfig } from './CommonPageContainer'

export const BUSINESS_LOAN_REVIEW_PAGE_CONFIG: PageConfig = {
  title: 'Application Result',
  statusBarStyle: 'dark-content',
  showsVerticalScrollIndicator: false,
  contentPadding: { horizontal: 16, top: 0, bottom: 32 },
}

/**
 * The spread is shallow: `contentPadding` replaces the whole object of the review page, so all
 * three sides have to be listed even where one is unchanged.
 */
export const BUSINESS_LOAN_RESUBMIT_PAGE_CONFIG: PageConfig = {
  ...BUSINESS_LOAN_REVIEW_PAGE_CONFIG,
  title: '',
  contentPadding: { horizontal: 16, top: 12, bottom: 20 },
}

export const BUSINESS_LOAN_RESUBMIT_HEADER_CONFIG: HeaderConfig = {
  icon: STATUS_PICTURES.failed,
  title: RESUBMIT_TITLE,
  iconSize: 82,
  titleFontSize: 18,
  centerAlign: true,
}

export const BUSINESS_LOAN_REVIEW_BUTTON_CONFIG = createButtonConfig('Confirm', () => {})
export const BUSINESS_LOAN_RESUBMIT_BUTTON_CONFIG = createButtonConfig('Resubmit', () => {})
