/*
 * Keeps the colours and texts of the anti-fraud page as plain data, built once when the module
 * loads. The scam cases are written as texts first and then receive picture URLs derived from
 * their position in the list. The hotline comes from the shared contacts and is used twice: inside
 * the fourth case and in the list of hotlines.
 */
import { CONTACTS } from 'app/constants/contacts'
import { palette } from 'design-kit'
import { creditPicture } from '../pictures'

/**
 * The keys `trap` and `defense` must match the variants of `TrapDefenseCard`, which looks its
 * colour up here by name.
 */
export const COLORS = {
  pageBg: '#F8F9FB',
  card: '#FFFFFF',
  textMain: palette.navy,
  textSub: palette.slate,
  textSub2: palette.grey,
  teal: palette.teal,
  trap: '#FF4D4F',
  defense: '#52C41A',
  placeholder: '#E8EAEF',
  divider: '#F0F0F0',
  divider2: '#EBFDFC',
}

/** The partner bank's hotline, if it is known. */
export const { VELTO_HOTLINE } = CONTACTS

/**
 * Order matters: the picture names use the index plus one, so the first case gets `scam-1-trap`
 * and `scam-1-defense`. Moving or inserting a case shifts the pictures of those after it. In the
 * fourth caption, `trim` removes the space left before the comma when the hotline is an empty
 * string.
 */
export const SCAM_CASES = [
  {
    title: 'Case 1: Social Media Hijack',
    trapCaption: 'Saw your X complaint! WhatsApp me to solve it',
    defenseCaption: 'No WhatsApp support. Use In-App only.',
    rule: 'Scammers watch public complaint posts and answer in private messages, posing as support. Never share account details or codes outside the chat in the app.',
  },
  {
    title: 'Case 2: Fake Refund & Reversal',
    trapCaption: 'Pay ₦900 reversal fee first to activate refund!',
    defenseCaption: 'Official refunds never require prepayment!',
    rule: 'Scammers invent reversal or disbursement fees and disguise their sender name to look official. Never pay anything in advance to receive a refund or a loan.',
  },
  {
    title: 'Case 3: Fake Social Agent',
    trapCaption: 'I’m Velto agent. Pay processing fee for instant loan!',
    defenseCaption: 'All loans only apply directly inside Velto App!',
    rule: 'Fake loan pages on social media promise instant approval, then ask for a processing deposit. Never apply through an agent or pay anyone to get a loan.',
  },
  {
    title: 'Case 4: Identity Clone Trap',
    trapCaption: `${`Check official hotline ${VELTO_HOTLINE}`.trim()}, then pay me!`,
    defenseCaption: 'Official hotlines never ask for private transfers!',
    rule: 'Scammers clone the identity of our staff and quote the real hotline number to win your trust. Never transfer money to a private account, whoever asks.',
  },
].map((scam, at) => ({
  ...scam,
  trapImageUrl: creditPicture(`scam-${at + 1}-trap`).uri,
  defenseImageUrl: creditPicture(`scam-${at + 1}-defense`).uri,
}))

/**
 * The grid uses the titles as keys, so they must be unique. `as const` makes the list read-only
 * and keeps the icon names as literal types.
 */
export const GOLDEN_RULES = [
  { title: 'Protect PIN/OTP', subtitle: 'Never share codes with anyone.', icon: 'LockFill' },
  { title: 'No WhatsApp Reps', subtitle: 'Velto never outreaches via WhatsApp.', icon: 'CloseFill' },
  { title: 'No Private Wire', subtitle: 'Never pay to personal accounts.', icon: 'CloseFill' },
  { title: 'Official Channels', subtitle: 'Only trust in-app chat & hotlines.', icon: 'Security' },
] as const
