import { LOAN_TAB_HOME_SCREEN } from '../shared/constants'

/** Before 7.18.0 the app has no partner bank: all loan requests go to the back-end. */
export const LOAN_BANK_AUTH_REQUIRED_VERSION = 71800

/** Why there is no bank token: the bank did not answer, or refused. */
export const BANK_TOKEN_NETWORK_FAIL = 'NetworkFail'
export const BANK_TOKEN_BUS_FAIL = 'BusFail'
export type BankTokenFail = typeof BANK_TOKEN_NETWORK_FAIL | typeof BANK_TOKEN_BUS_FAIL

/** The bank's response codes for an expired token. */
export const BANK_TOKEN_EXPIRED_RESP_CODES = ['CFRONT_000002', 'VL000301', 'VL000302', 'VL000304']

/** The response code when the member is registered at the bank. */
export const BANK_INIT_OK = '00000000'

/** The messages for a member whom the bank cannot serve now. */
export const GATE_FAILURE_TEXTS = {
  network: 'Please check your connection and try again.',
  auth: 'You have declined the authorization or did not complete it.',
}

/** Passed by the identity form instead of a route name when the member is verified. */
export const BANK_GATE_DONE = '__BANK_GATE_DONE__'

/** Where the gate's pages go back to if they do not know which screen opened them. */
export const LOAN_BANK_GATE_FALLBACK_PAGE_NAME = LOAN_TAB_HOME_SCREEN

// UNCONFIRMED(back-end): this number. With a wrong one new members sign another protocol.
/** The protocol that a consent to the bank's loan service signs. */
export const BANK_CONSENT_PROTOCOL_TYPE = 4
