import type { Navigation } from 'app/bridge'
import { USER_TYPE, VERIFY_TYPE, YES_OR_NO } from 'app/pages/security/identity/constants'
import type { MemberAddress, MemberInfo, PreCheck } from 'app/pages/security/identity/memberService'
import type { AddressAreaNode } from '../../api/addressDataService'
import type { CreditStepParams } from '../../credit/route'
import type { KycEntry } from '../../identity/store'

/** Every screen of a run passes these on to the next. */
interface KycParams extends CreditStepParams, KycEntry {
  hideClose?: number
  /** 1: the partner bank's gate has started the run, for the screen `triggerRouteName`. */
  fromBankGate?: number
  triggerRouteName?: string
}

export interface KycProps {
  navigation: Navigation
  route: { params?: KycParams }
}

/** The record found for a phone number and a face. */
// UNCONFIRMED(back-end): these fields.
export interface IdentityRecord {
  fullName?: string
  gender?: string
  /** YYYY-MM-DD. */
  birthday?: string
  /** The ID on record: a `VERIFY_TYPE` and its number. */
  verifyType?: number
  verifyNum?: string
}

/** A line of text, with the phrases to highlight. */
export type DescriptionLine = [text: string, ...highlights: string[]]

const toUpgrade = (lead: string): DescriptionLine => [
  `${lead} to upgrade to Tier 2 to enjoy a daily transaction limit to ₦200,000 and a maximum balance to ₦500,000.`,
  lead,
]

export function kycHomeDescription(userType?: number): DescriptionLine[] {
  switch (userType) {
    case USER_TYPE.NoBvnT1:
      return [toUpgrade('Verify your BVN')]
    case USER_TYPE.NoNinT1:
    case USER_TYPE.NormalT2:
      return [toUpgrade('Verify your NIN')]
    case USER_TYPE.Degrade:
      return [
        [
          'In line with CBN regulations, your current KYC level is Tier 1. Please verify your NIN to upgrade and increase transaction limits.',
          'increase transaction limits',
        ],
      ]
    case USER_TYPE.Frozen:
      return [
        [
          'In line with CBN regulations, your account has been temporarily frozen. Your funds are securely protected by Kovalo.',
          'your account has been temporarily frozen',
        ],
        [
          'Once you verify your NIN/BVN, your account will be unfrozen immediately.',
          'verify your NIN/BVN',
          'unfrozen immediately',
        ],
      ]
    case USER_TYPE.ShouldFrozen:
    case USER_TYPE.Abnormal:
      return [['Please complete the NIN/BVN verification to ensure your account can continue transactions.']]
    default:
      return [['Please enter your own BVN to open an account.', 'open an account']]
  }
}

/** The type of ID that the form starts with: the one that the description asks for. */
export const firstIdTypeOf = (description: DescriptionLine[]) =>
  description.some(([text]) => text.includes('NIN')) ? VERIFY_TYPE.NIN : VERIFY_TYPE.BVN

/** Splits a text, so that each occurrence of a phrase is a separate piece. */
export const piecesOf = (text: string, phrases: string[]) =>
  phrases.reduce(
    (pieces, phrase) =>
      pieces
        .flatMap(piece => piece.split(phrase).flatMap((part, at) => (at ? [phrase, part] : [part])))
        .filter(Boolean),
    [text],
  )

export const shortPhoneOf = (phone: string) => phone.replace(/^0?234(?=.{11}$)/, '')

/**
 * Whether the member has the IDs that the run asked for, including the one just `tried`: an older ID proves nothing.
 */
export function isVerified({ hasBvn, hasNin }: PreCheck, { type, both }: KycParams, tried?: number) {
  if ((tried === VERIFY_TYPE.BVN && !hasBvn) || (tried === VERIFY_TYPE.NIN && !hasNin)) return false
  if (Number(both)) return !!(hasBvn && hasNin)
  if (Number(type) === VERIFY_TYPE.BVN) return !!hasBvn
  return !!(Number(type) === VERIFY_TYPE.NIN ? hasNin : hasBvn || hasNin)
}

/** Compares options without regard to case and white space. */
export function isSameText(one?: string | number, other?: string | number) {
  const plain = (text?: string | number) =>
    String(text ?? '')
      .toLowerCase()
      .replace(/\s/g, '')
  return plain(one) !== '' && plain(one) === plain(other)
}

const yesOrNo = (answer: unknown): string => (answer && answer !== YES_OR_NO.No ? YES_OR_NO.Yes : YES_OR_NO.No)

export const profileOf = (member: MemberInfo = {}) => ({
  sourceOfFunds: member.sourceOfFunds ?? '',
  annualIncome: member.annualIncome ?? '',
  profession: member.profession ?? '',
  nationality: member.nationality || 'Nigeria',
  politicallyExposedPerson: yesOrNo(member.politicallyExposedPerson),
  currentPolitically: yesOrNo(member.currentPolitically),
  positionHeld: member.positionHeld ?? '',
})

/** The codes of the three levels, and the street. */
export const NO_ADDRESS = { state: '', city: '', area: '', address: '' }

export const codeOf = (node?: AddressAreaNode) => String(node?.areaCode ?? '')

/** The member's address, as far as it is in the tree. Its `areaCode` is the second level, its `lgaCode` the third. */
export function addressFormOf(states: AddressAreaNode[], known: Partial<MemberAddress> = {}): typeof NO_ADDRESS {
  const find = (nodes?: AddressAreaNode[], code?: string, name?: string) =>
    nodes?.find(node => (code && codeOf(node) === code) || (name && node.areaName === name))
  const state = find(states, known.stateCode, known.stateName)
  if (!state?.children) return NO_ADDRESS
  const form = { ...NO_ADDRESS, state: codeOf(state), address: known.street ?? '' }
  const city = find(state.children, known.areaCode, known.areaName)
  if (!city?.children) return form
  return { ...form, city: codeOf(city), area: codeOf(find(city.children, known.lgaCode, known.lgaName)) }
}
