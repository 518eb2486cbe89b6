/*
 * Supplies the choices of the loan preference form, together with the preference from an earlier
 * application if there is one. Two endpoints share `settings` and differ in what they add: ways of
 * verification or repayment frequencies. The earlier preference is read from `applications`, the
 * state that the route handlers fill when an application starts, so the examples prepare it there
 * before the form loads.
 */
import { staticFile } from 'app/constants'
import { commands } from '../../host/commands'
import { refusePosition } from '../../host/commands/phone'
import type { Examples, Pages } from '..'
import { fail, get, ok } from '../reply'
import { applicationOf, applications } from './nodes'

/**
 * Codes count up from `firstCode`. The purposes start at 11, so "Purchase Inventory" is 11 and
 * "Upgrade Existing Store / Renovation" is 15.
 */
const options = (names: string[], firstCode = 1) => names.map((name, index) => ({ code: firstCode + index, name }))

/** The preference from the latest start of an application. */
function existConfig() {
  // `findLast` relies on `byId` keeping the order in which applications were added. Starts without
  // a loan amount are passed over, so a later one of that kind does not hide an older preference.
  const starts = Object.values(applications.byId).map(({ start }) => start)
  const { loanAmount, loanTerm, loanPurpose, frequency, preferredVerificationMethod } =
    starts.findLast(start => start?.loanAmount) ?? {}
  // Copies just these five fields, because `start` is the whole request body and holds others,
  // such as the channel. Without a loan amount the result is null, not an empty object.
  return loanAmount ? { loanAmount, loanTerm, loanPurpose, frequency, preferredVerificationMethod } : null
}

const settings = () => ({
  expectedCreditList: options(['Below ₦500,000', '₦500,000 - ₦2,000,000', 'Above ₦2,000,000']),
  expectedDayList: options(['30 - 90 days', '91 - 120 days', '121 - 180 days', '> 180 days']),
  purposeList: options(
    [
      'Purchase Inventory',
      'Cover Daily Operating Expenses',
      'Open New Store / Branch',
      'Purchase Equipment / tools',
      'Upgrade Existing Store / Renovation',
      'Pay off existing debt',
    ],
    11,
  ),
  existConfig: existConfig(),
})

const VERIFICATION_METHODS = [
  {
    code: 'VIDEO_CALL',
    name: 'Video call',
    badge: 'Faster',
    iconUrl: staticFile('icons/phone.png?ink=6A35FF'),
    description: 'An officer calls you, and you show your shop. It takes about ten minutes.',
  },
  {
    code: 'SITE_VISIT',
    name: 'Visit to your shop',
    iconUrl: staticFile('icons/location.png?ink=6A35FF'),
    description: 'An officer comes to your shop on a day that you choose.',
  },
]

export const handlers = [
  get('/api/sme-bff-product/merchant/loan/credit/setting', () =>
    ok({ ...settings(), showPreferredVerification: true, preferredVerificationMethodList: VERIFICATION_METHODS }),
  ),
  get('/api/sme-bff-product/merchant/loan/credit/approval/setting', () =>
    ok({ ...settings(), frequencyList: options(['Weekly', 'Monthly']) }),
  ),
]

export const pages: Pages = { IncreaseLoanPurpose: { channelEnum: 'CREDIT_APPROVAL' } }

/**
 * The codes must exist in the lists above: frequency 2 is "Monthly" and purpose 15 is "Upgrade
 * Existing Store / Renovation".
 */
function choseBefore() {
  applicationOf().start = { loanAmount: 75_000_000, frequency: 2, loanTerm: 3, loanPurpose: 15 }
}

export const examples: Examples = {
  IncreaseLoanPurpose: {
    filledIn: { given: choseBefore },
    limitIncrease: { params: { channelEnum: '' } },
    reassessment: { params: { channelEnum: '', source: 'credit_reassess' }, given: choseBefore },
    positionRefused: {
      // Here the refusal stays in place for later requests too, unlike the one-time refusal in the
      // offers' examples.
      given() {
        choseBefore()
        commands['location/get'] = refusePosition
      },
    },
    startRefused: {
      // The form still loads filled in, as `startRefusal` is checked when an application is
      // started, not when the settings are read.
      given() {
        choseBefore()
        applications.startRefusal = fail('50100001', 'You already have an application under review.')
      },
    },
  },
}
