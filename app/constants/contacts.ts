/**
 * What members are told to dial, to call or to write to. An empty value hides its row or its sentence: nothing lifelike may
 * stand here before its owner has given it. In the simulator and in tests `simulator/contacts.ts` takes this file's place.
 */
// UNCONFIRMED(operations): all values.
export const CONTACTS = {
  /** The codes that lock a member's account, and all of their cards, from any phone. */
  ACCOUNT_LOCK_CODE: '',
  CARDS_LOCK_CODE: '',
  /** The deposit insurer's. */
  INSURER_HOTLINE: '',
  /** The partner bank's: digits only. */
  VELTO_HOTLINE: '',
  /** In groups of four, three and three digits. */
  BUSINESS_LOAN_PHONE: '',
  LOAN_EMAIL: '',
}
