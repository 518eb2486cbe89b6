import { palette } from 'design-kit'

export const VOZURIR_ROUTES = {
  HOME: 'VozuRirHome',
  SETTINGS: 'VozuRirSettings',
  ACTIVATE: 'VozuRirActivate',
} as const

/** Whether the member has a payment code to show. */
export enum AUTH_STATUS {
  NOT_ACTIVATED = 0,
  ON = 1,
  OFF = 2,
}

/** The status of the switch in the settings. */
export enum CODE_STATUS {
  ON = 1,
  OFF = 2,
}

/** The status of a code that can no longer be used: stop polling. */
export const QR_CODE_EXPIRED = 2

/** The host's PIN page, which returns a token for one change. */
export const PIN_FLOW_CODE = 'ZUBI_AUTH'

/** The host's check for a payment that needs more than the code. */
export const ENHANCED_VERIFY_BRIDGE = { GROUP: 'verification', ID: 'checkPayment' } as const

export const NETWORK_BRIDGE = { GROUP: 'check', ID: 'network' } as const
export const NETWORK_STATUS_NOTICE = 'NoticeNetworkStatusChanged'

export const NOTICE_PAY_RESULT_TO_RN = 'NoticePayResultToRn'
/** The name of the host's payment notice for an order that was paid with the code. */
export const VOZURIR_PAY_RESULT_NOTICE_NAME = 'ZBOrderComplete'

/** The polling interval in ms, if the server does not set one. */
export const DEFAULT_POLL_INTERVAL_MS = 3000

/** The text of an option without a limit. */
export const NO_SETTING_AMOUNT_DESC = 'No Setting'

/** Pages under the web-page base. */
export const WEB_PAGES = {
  RIDER: '/zb-car-driver/zb-driver/home',
  TRANSACTION_HISTORY: '/zb-car-driver/zb-driver/transactions?passenger=1',
  // UNCONFIRMED(web pages): the path of the agreement.
  AGREEMENT: '/h5/conditions/ng/zb-payment-code?showTitle=true',
} as const

/** The home is always dark, with white cards. */
export const VOZURIR_THEME = {
  pageBackground: palette.navy,
  navTitleColor: '#FFFFFF',
  cardBackground: '#FFFFFF',
  /** From left to right. */
  bannerGradient: [palette.green, '#3BCCC8'],
  pillBackground: '#F0ECFC',
  pillText: palette.purple,
  primaryText: palette.navy,
  assistText: palette.grey,
  footerAssistDark: palette.silver,
  illustrationBackground: palette.mist,
  primaryAction: palette.purple,
  normalText: palette.slate,
} as const

export const FALLBACK_COPY = {
  PAY_FAIL_TITLE: 'Payment Failed',
  PAY_FAIL_CONTENT: 'Your payment could not be completed. Please try again or use another method.',
  PAY_PENDING_TITLE: 'Processing',
  PAY_PENDING_CONTENT: 'Your payment is being processed. We will update the status shortly.',
  PAY_SUCCESS_TITLE: 'Payment Successful',

  ACTIVATE_HERO_LINE1: 'Ride With',
  ACTIVATE_HERO_LINE2: 'VozuRir',
  ACTIVATE_WHY_TITLE: 'Why Choose VozuRir',
  ACTIVATE_GRID_LABELS: ['Go Cashless', '0 Fee', '1s Ride, No Wait', 'Fast, Easy & Secure'],
  ACTIVATE_CONSENT_PREFIX: 'I consent to the',
  ACTIVATE_CONSENT_LINK: 'ZB Payment Code Agreement',
  ACTIVATE_PRIMARY: 'Agree and Get Started',

  ACCOUNT_UNAVAILABLE_TITLE: 'Account Unavailable',
  ACCOUNT_UNAVAILABLE_CONTENT: 'Please activate your account to get started.',
  ACCOUNT_UNAVAILABLE_OK: 'Active My Account',
  STOP_USING_TITLE: 'Stop Using VozuRir?',
  STOP_USING_CONTENT: 'If you turn off this service, you won’t be able to use quick payment anymore.',
  STOP_USING_OK: 'Keep Using',
  STOP_USING_CANCEL: 'Turn Off',
  BUSINESS_ERROR_OK: 'OK',

  PAY_RESULT_SUCCESS_TITLE: 'Successful',
  PAY_RESULT_FREE_TITLE: 'Congrats! Your Order is Free!',
  PAY_RESULT_PENDING_TITLE: 'Processing',
  PAY_RESULT_PENDING_DESC: "We're processing your payment. Status updates may take up to 60s.",
  PAY_RESULT_INSUFFICIENT_BALANCE: 'Insufficient Balance.',
  PAY_RESULT_FAIL_TITLE: 'Failed',
  PAY_RESULT_FAIL_CONTENT: 'Your payment could not be completed. Please try again or use another method.',
  PAY_RESULT_COMPLETE: 'Complete',
  PAY_RESULT_PAYMENT_AMOUNT_LABEL: 'Payment Amount',
  PAY_RESULT_DISCOUNT_AMOUNT_LABEL: 'Discount Amount',
  PAY_RESULT_QUIT: 'Quit',
  PAY_RESULT_REFRESH: 'Refresh',
  PAY_RESULT_ADD_MONEY: 'Add Money',
  PAY_RESULT_ACCOUNT_COPIED_TOAST: 'Account Number Copied',

  HOME_TITLE: 'VozuRir',
  SETTINGS_TITLE: 'Settings',
  SETTINGS_ENTRY: 'Settings',
  TAP_TO_REFRESH: 'Tap to Refresh',
  QR_RECIPIENT_TITLE: 'Pay to Zubi Rider',
  QR_REFRESH_HINT: 'Tap QR code to refresh',
  QR_EXPIRED_TITLE: 'QR Code Expired',
  QR_EXPIRED_HINT: 'Tap to regenerate',
  NO_NETWORK_TITLE: 'No Network',
  NO_NETWORK_HINT: 'Turn on data and retry',
  PAUSED_TITLE: 'VozuRir – 1s Ride, No Wait',
  PAUSED_SUBTITLE: 'You haven’t enabled this feature. Once enabled, you can show it to the driver to make payment.',
  ENABLE_NOW: 'Enable Now',
  SWITCH_TO_RIDER: 'Switch to Rider',
  TRANSACTION_HISTORY: 'Transaction History',

  NO_PIN_LIMIT_LABEL: 'No-PIN Limit Settings',
  NO_PIN_LIMIT_DESC: 'Payments above your limit require a PIN. Default limit: ₦500',
  DAILY_LIMIT_LABEL: 'Daily Limit Settings',
  DAILY_LIMIT_DESC: 'Once daily limit is reached, payments cannot be made. Default limit: ₦3,000',
  UNSET: 'Unset',
  TURN_OFF: 'Turn Off VozuRir',
  TURN_ON: 'Open VozuRir',
  CODE_STATUS_ENABLED_TOAST: 'Turned on',
  CODE_STATUS_DISABLED_TOAST: 'Turned off',
  NO_SETTING: NO_SETTING_AMOUNT_DESC,
  CANCEL: 'Cancel',
} as const
