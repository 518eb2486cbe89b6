import type { CONTACTS as Contacts } from 'app/constants/contacts'
import { remember } from './memory'

/** Obviously false values, so that nobody mistakes them for real ones. */
export const CONTACTS: typeof Contacts = remember(() => ({
  ACCOUNT_LOCK_CODE: '*000*1#',
  CARDS_LOCK_CODE: '*000*2#',
  INSURER_HOTLINE: '0000 000 001',
  VELTO_HOTLINE: '0000000002',
  BUSINESS_LOAN_PHONE: '0000 000 003',
  LOAN_EMAIL: 'loans@kovalo.example',
}))
