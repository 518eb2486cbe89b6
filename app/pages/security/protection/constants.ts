/** The purpose of a face capture by the host. */
export const FACE_SCENE = { NIGHT: '41', LARGE: '42', WALLET_SWITCH: '72' } as const

// UNCONFIRMED(web pages): these addresses.
export const WEB_PAGES = {
  QUESTIONS: '/security/transaction-protection/questions',
  LARGE_TERMS: '/agreements/large-transaction-protection',
  NIGHT_TERMS: '/agreements/night-protection',
  LOCATION_TERMS: '/agreements/location-guard',
  DEPOSIT_INSURANCE: '/security/deposit-insurance',
} as const

// UNCONFIRMED(legal): the notes of both protections.
export const LARGE_NOTES = [
  'Face Verification is required once a transaction reaches the single limit.',
  'It is also required once your transactions add up to the daily or the monthly limit.',
]
/**
 * Each entry is one note, without a number of its own, as the notice card counts them by position.
 * The hours are written out, so they have to be changed together with those that the pickers
 * offer.
 */
export const NIGHT_NOTES = [
  'Choose a time between 23:00 and 07:00. It works every night.',
  'Transactions outside the timeframe are not affected.',
]

/**
 * Speaks of a set time, where the text for large transactions speaks of a set amount, so the two
 * cannot stand in for each other.
 */
export const NIGHT_TURNED_ON =
  'You have successfully opened the night protection mode, trading in the set time, need to carry out additional security checks to ensure the safety of your funds'
export const LARGE_TURNED_ON =
  'Congratulations, you have successfully opened the large transaction protection mode, transactions over the set amount, you need to carry out additional security checks to ensure the safety of your funds!'
