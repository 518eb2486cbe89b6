/**
 * Phone numbers, codes and addresses that members are told to use. An empty value hides its row or its sentence. Never
 * put a lifelike value here before its owner has confirmed it. In the simulator and in tests, `simulator/contacts.ts`
 * replaces this file.
 */
// UNCONFIRMED(operations): all values.
export const CONTACTS = {
  /** The codes that lock a member's account, and all of their cards, from any phone. */
  ACCOUNT_LOCK_CODE: '',
  CARDS_LOCK_CODE: '',
  /** The number of the deposit insurer. */
  INSURER_HOTLINE: '',
  /** The partner bank's number: digits only. */
  VELTO_HOTLINE: '',
  /** In groups of four, three and three digits. */
  BUSINESS_LOAN_PHONE: '',
  LOAN_EMAIL: '',
}
