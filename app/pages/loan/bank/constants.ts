import { LOAN_TAB_HOME_SCREEN } from '../shared/constants'

/** Before 7.18.0 the app has no partner bank: all loan requests go to the back-end. */
export const LOAN_BANK_AUTH_REQUIRED_VERSION = 71800

/** Why there is no bank token: no answer, or a refusal. */
export const BANK_TOKEN_NETWORK_FAIL = 'NetworkFail'
export const BANK_TOKEN_BUS_FAIL = 'BusFail'
export type BankTokenFail = typeof BANK_TOKEN_NETWORK_FAIL | typeof BANK_TOKEN_BUS_FAIL

/** The bank's answers to a token that has expired. */
export const BANK_TOKEN_EXPIRED_RESP_CODES = ['CFRONT_000002', 'VL000301', 'VL000302', 'VL000304']

/** The member is set up at the bank. */
export const BANK_INIT_OK = '00000000'

/** What the user is told when checking in with the bank has failed. */
export const GATE_FAILURE_TEXTS = {
  network: 'Please check your connection and try again.',
  auth: 'You have declined the authorization or did not complete it.',
}

/** What the identity form hands back instead of a route name when the member is verified. */
export const BANK_GATE_DONE = '__BANK_GATE_DONE__'

/** Where the gate's pages return to when they do not know which screen brought the member here. */
export const LOAN_BANK_GATE_FALLBACK_PAGE_NAME = LOAN_TAB_HOME_SCREEN

// UNCONFIRMED(back-end): this number. With a wrong one new members never pass the gate, or sign another protocol.
/** The type under which `signProtocol` records the consent to the bank's loan service. */
export const BANK_CONSENT_PROTOCOL_TYPE = 4
