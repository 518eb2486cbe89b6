import { staticFile } from 'app/constants'

/**
 * Shared by all loan features. Products, account types, application states and agreement types are in `app/constants`,
 * because other features use them too.
 */

/** The kinds of credit application; the credit engine has a handler for each. */
export const CreditType = {
  /** A first application for a product's credit line. */
  OpenAccount: 'OpenAccount',
  /** A higher limit. */
  RaiseAmount: 'RaiseAmount',
  /** The steps before a withdrawal. */
  LoanWithdraw: 'LOAN_WITHDRAW',
  JoinDeBit: 'JOIN_DEBIT',
  /** A declined application that is submitted again. */
  Review: 'Review',
  Unknown: 'Unknown',
} as const
export type CreditType = (typeof CreditType)[keyof typeof CreditType]

/** Why the route of an application ended. */
export const RouteEndType = {
  /** There is no further step. */
  RouteEnd: 'RouteEnd',
  /** The user accepted the credit terms. */
  ConfirmProtocol: 'ConfirmProtocol',
} as const
export type RouteEndType = (typeof RouteEndType)[keyof typeof RouteEndType]

/** The message for a failure without one. */
export const BUSY_TEXT = 'Service busy, please try again later'

/** The loan home with its two tabs, by route name. */
export const LOAN_TAB_HOME_SCREEN = 'LoanTabHome'

/** Storage key, followed by the member id: the member has seen the loan onboarding. */
export const ONBOARDING_READ_KEY_PREFIX = 'Kovalo.LoanNew.OnboardingRead.'

/** Host notice: the loan tab home selects its repayment tab. */
export const NOTICE_LOAN_TAB_HOME_SWITCH_REPAYMENT = 'NoticeLoanTabHomeSwitchRepayment'
/** Host notice: the loan tab home uses the notice's home source, and reloads in the background. */
export const NOTICE_LOAN_TAB_HOME_SYNC_TAB_FROM_REPAYMENT = 'NoticeLoanTabHomeSyncTabFromRepayment'

/** A second tap on the loan tab home within this time, in ms, does nothing. */
export const LOAN_TAB_HOME_ACTION_GUARD_MS = 2000

/** The server's name for the product card with one line. */
export const PRODUCT_STYLE_SIMPLE = 'simple_single_line'

/** Sizes of the loan tab home, for a screen 360 wide. */
export const SIMPLE_CARD_HEIGHT = 56
export const TAB_BAR_WIDTH = 258
export const TAB_BAR_HEIGHT = 56
/** The distance between the tab bar's edge and the sliding highlight. */
export const HIGHLIGHT_INSET = 4
export const HIGHLIGHT_WIDTH = 130
export const NAV_BAR_HEIGHT = 56
/** Added to the height of the tab bar below each tab's list. */
export const LIST_BOTTOM_EXTRA = 60

export const TAB_TITLES = ['Loan', 'Repayment']
export const EMPTY_REPAYMENT_COPY = 'No Repayment Records'
export const LOAN_HISTORY_COPY = 'Loan History'
export const LOADING_COPY = 'Loan services are provided by\nVelto VOD'
export const FAIL_COPY = {
  network: { title: 'No Network', subtitle: 'Please check your network Settings', action: 'Refresh' },
  service: { title: 'Loading Failed', subtitle: 'Please try again later', action: 'Retry' },
}

/** Developer switches. */

/** Treats the user as signed out. */
export const DEBUG_FORCE_UNLOGGED: boolean = false
/** Shows the onboarding every time. Uses the pictures below if the server has fewer than two. */
export const DEBUG_FORCE_ONBOARDING: boolean = false
/** Forgets at start-up that the member has seen the onboarding. */
export const DEBUG_RESET_ONBOARDING_READ: boolean = false
export const DEBUG_ONBOARDING_LIGHT = [1, 2].map(page => staticFile(`loan/onboarding-light-${page}.png`))
export const DEBUG_ONBOARDING_DARK = [1, 2].map(page => staticFile(`loan/onboarding-dark-${page}.png`))
