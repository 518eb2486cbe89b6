import { digitsOnly } from 'app/utils'
import { CROSS_BORDER_ACCOUNT_TYPE } from './constants'
import type { AccountHolder, Bank, BankRecipient, WalletRecipient } from './service'

export type ReceiveMethod = 'bank' | 'wallet'

/** The member's entries, and the account holders that the back-end has returned. */
export interface RecipientDraft {
  receiveMethod: ReceiveMethod
  selectedBank?: Bank
  accountNumber: string
  bankAccountName: string
  bankAccountType?: number
  phoneNumber: string
  walletAccountName: string
  walletAccountType?: number
  remark: string
}

/** The recipient of an order. */
export interface Recipient extends Bank {
  receiveMethod: ReceiveMethod
  accountNumber: string
  accountName: string
  accountType?: number
  remark?: string
}

const BANK_ACCOUNT_MIN_LENGTH = 10
export const BANK_ACCOUNT_MAX_LENGTH = 16
/** Without the country's code. */
const WALLET_LENGTH = 9

export const normalizeBankAccount = (text: string) => digitsOnly(text).slice(0, BANK_ACCOUNT_MAX_LENGTH)

export function isBankAccountLenValid(text: string) {
  const { length } = digitsOnly(text)
  return length >= BANK_ACCOUNT_MIN_LENGTH && length <= BANK_ACCOUNT_MAX_LENGTH
}

/** Removes the country code and the leading 0, but does not limit the length. */
function nationalDigits(text: string): string {
  const digits = digitsOnly(text)
  if (digits.startsWith('0233')) return digits.slice(4)
  return digits.length > WALLET_LENGTH ? digits.replace(/^(233|0)/, '') : digits
}

/** The national digits of a Ghanaian number, in whatever format the country code was typed. */
export const normalizeGhPhoneDigits = (text: string) => nationalDigits(text).slice(0, WALLET_LENGTH)

/** "241 234 567" */
export const formatGhPhoneDisplay = (text: string) =>
  digitsOnly(text)
    .slice(0, WALLET_LENGTH)
    .replace(/(\d{3})(?=\d)/g, '$1 ')

/** The new text of the wallet's field after typing or pasting; undefined if it is too long. */
export function acceptGhPhone(text: string): string | undefined {
  const digits = nationalDigits(text)
  return digits.length > WALLET_LENGTH ? undefined : formatGhPhoneDisplay(digits)
}

/** A wallet number in the back-end's format, with the country code; empty while it is too short. */
export function toWalletValidatePhone(text: string): string {
  const digits = digitsOnly(text)
  if (digits.length < WALLET_LENGTH) return ''
  // Nine digits are a national number, even if they start like the country code.
  if (digits.length === WALLET_LENGTH) return `0233${digits}`
  if (digits.startsWith('0233')) return digits
  return digits.startsWith('233') ? `0${digits}` : `0233${digits}`
}

const NOBODY = { bankAccountName: '', bankAccountType: undefined, walletAccountName: '', walletAccountType: undefined }

export const emptyDraft: RecipientDraft = {
  receiveMethod: 'bank',
  accountNumber: '',
  phoneNumber: '',
  remark: '',
  ...NOBODY,
}

/** Whether the member has entered anything that must be kept. */
export const hasRestorableDraft = (draft: RecipientDraft | undefined): draft is RecipientDraft =>
  !!draft &&
  (draft.receiveMethod !== 'bank' ||
    !!draft.selectedBank ||
    [draft.accountNumber, draft.phoneNumber, draft.bankAccountName, draft.walletAccountName, draft.remark].some(
      Boolean,
    ))

/** A new draft with the member's default recipients. */
export function draftFromDefaults(bank?: BankRecipient | null, wallet?: WalletRecipient | null): RecipientDraft {
  const { bankCode, bankName, bankPic } = bank ?? {}
  return {
    ...emptyDraft,
    selectedBank: bankCode ? { bankCode, bankName, bankPic } : undefined,
    accountNumber: normalizeBankAccount(bank?.bankAccount ?? ''),
    bankAccountName: bank?.accountName ?? '',
    bankAccountType: bank?.accountType,
    phoneNumber: formatGhPhoneDisplay(normalizeGhPhoneDigits(wallet?.walletPhone ?? '')),
    walletAccountName: wallet?.accountName ?? '',
    walletAccountType: wallet?.accountType,
  }
}

/** Identifies the account of the selected method: drafts with the same key mean the same account. */
export const accountKey = ({ receiveMethod, selectedBank, accountNumber, phoneNumber }: RecipientDraft) =>
  receiveMethod === 'bank'
    ? `b:${selectedBank?.bankCode ?? ''}:${normalizeBankAccount(accountNumber)}`
    : `w:${normalizeGhPhoneDigits(phoneNumber)}`

/** The fields for the account's holder, from the back-end's reply; empty without one. */
export const withHolder = (method: ReceiveMethod, { accountName, accountType }: AccountHolder = {}) =>
  method === 'bank'
    ? { bankAccountName: accountName ?? '', bankAccountType: accountType }
    : { walletAccountName: accountName ?? '', walletAccountType: accountType }

/** Whether the account has a valid format. Its holder does not matter here. */
export const isAccountComplete = ({ receiveMethod, selectedBank, accountNumber, phoneNumber }: RecipientDraft) =>
  receiveMethod === 'bank'
    ? !!selectedBank?.bankCode && isBankAccountLenValid(accountNumber)
    : normalizeGhPhoneDigits(phoneNumber).length === WALLET_LENGTH

/** The recipient of the order; undefined until the back-end has returned the account's holder. */
export function recipientOf(draft: RecipientDraft): Recipient | undefined {
  const { receiveMethod, selectedBank, bankAccountName, walletAccountName } = draft
  const accountName = receiveMethod === 'bank' ? bankAccountName : walletAccountName
  if (!accountName || !isAccountComplete(draft)) return
  const remark = draft.remark || undefined
  return receiveMethod === 'bank'
    ? {
        receiveMethod,
        ...selectedBank,
        accountNumber: normalizeBankAccount(draft.accountNumber),
        accountName,
        accountType: draft.bankAccountType,
        remark,
      }
    : {
        receiveMethod,
        bankName: '',
        accountNumber: toWalletValidatePhone(draft.phoneNumber),
        accountName,
        accountType: draft.walletAccountType,
        remark,
      }
}

/** The recipient's fields in an order. */
export function payeeOf({ receiveMethod, accountNumber, accountName, remark, ...recipient }: Recipient) {
  const isWallet = receiveMethod === 'wallet'
  const { WALLET, BANK } = CROSS_BORDER_ACCOUNT_TYPE
  const accountType = recipient.accountType ?? (isWallet ? WALLET : BANK)
  if (isWallet) return { accountType, remark, walletInfo: { accountName, walletPhone: accountNumber, accountType } }
  const { bankCode = '', bankName, bankPic } = recipient
  return {
    accountType,
    remark,
    bankInfo: { bankCode, bankAccount: accountNumber, bankName, bankPic, accountName, accountType },
  }
}

/** The suggested remarks of the back-end, which may be texts or records. */
export function normalizeRemarkList(list: unknown): string[] {
  if (!Array.isArray(list)) return []
  const textOf = (entry: unknown) => {
    if (typeof entry !== 'object' || entry === null) return typeof entry === 'string' ? entry : ''
    const { remark, name, value } = entry as Record<string, unknown>
    return String(remark || name || value || '')
  }
  return list.map(entry => textOf(entry).trim()).filter(Boolean)
}
