/*
 * Plays the back-end for the identity steps of a loan application: the real-name record, the
 * choices for the member's profile and the saving of that profile. Most examples change the
 * simulator's shared identity facts, which the security handlers keep elsewhere. One example fills
 * the app's own identity store instead, because its page starts from data held there.
 */
import { kycActions } from 'app/pages/loan/identity/store'
import { BASIC_DATA_TYPE, USER_TYPE, VERIFY_TYPE } from 'app/pages/security/identity/constants'
import type { Examples, Pages } from '../..'
import { get, ok, post, remember } from '../../reply'
import { residence } from '../../security/identity'
import { step } from '../creditSteps'
import { identity } from '../identity'
import { HOME_ADDRESS } from './steps'

/** Whether there is a real-name record for the member's phone number. */
export const register = remember(() => ({ hasRecord: true }))

/**
 * Sent only while register.hasRecord is true, otherwise the reply is null. An example below also
 * puts it directly into the app's store.
 */
const RECORD = {
  fullName: 'Chidinma Adaeze Okafor',
  gender: 'Female',
  birthday: '1994-03-07',
  verifyType: VERIFY_TYPE.BVN,
  verifyNum: '22417305816',
}

/**
 * Keyed by the type in the query. A type that is not listed gets an empty list, not a failure.
 */
const LISTS: Record<string, string[]> = {
  [BASIC_DATA_TYPE.Occupation]: ['Civil Servant', 'Employee', 'Trader', 'Artisan', 'Farmer', 'Student', 'Retired'],
  [BASIC_DATA_TYPE.SourceOfFunds]: ['Salary', 'Business', 'Savings', 'Family Support', 'Pension'],
  [BASIC_DATA_TYPE.AnnualIncome]: [
    'Below ₦500,000',
    '₦500,000 - ₦2,000,000',
    '₦2,000,001 - ₦10,000,000',
    'Above ₦10,000,000',
  ],
  [BASIC_DATA_TYPE.PositionHeld]: ['Councillor', 'Commissioner', 'Legislator', 'Judge', 'Senior Officer'],
  [BASIC_DATA_TYPE.Nationality]: ['Nigeria', 'Benin', 'Cameroon', 'Ghana', 'Niger', 'Other'],
}

export const handlers = [
  post('/api/c-bff-product/start/queryIdentityInfo', () => ok(register.hasRecord ? RECORD : null)),
  get('/api/member-product/basic/queryBasicDataNoChildren', ({ query }) =>
    ok((LISTS[query.type ?? ''] ?? []).map(name => ({ name }))),
  ),
  post('/api/member-product/setting/setMemberProfession', ({ body }) => {
    // Saving the profile also settles the need for an industry, so the member is not asked again.
    // The need for an address is left as it was.
    Object.assign(identity, { profile: body, needIndustry: false })
    return ok()
  }),
]

/**
 * The Identity step of credit.ts. Its pages share this one object, since they all belong to the
 * same step.
 */
const STEP = step(23, 'ya_verify_kyc_bvn_rn_router')

export const pages: Pages = {
  LoanKycHome: STEP,
  LoanKycVerify: STEP,
  LoanKycVerifyBirthday: STEP,
  LoanKycCollectPEP: STEP,
  LoanKycCompleteAddress: STEP,
  LoanKycResult: STEP,
}

/**
 * Facts that are not named keep their current value, so an example lists only what differs.
 */
const member = (facts: Partial<typeof identity>) => ({ given: () => Object.assign(identity, facts) })
/**
 * A raise of the installment limit asks for the NIN, whereas the record above was verified by BVN.
 */
const RAISE = { businessType: 'INSTALLMENT_RAISE_AMOUNT', type: VERIFY_TYPE.NIN }
const { updateIdentityInfo, updateKeyValue } = kycActions()

export const examples: Examples = {
  LoanKycHome: {
    noRecord: { given: () => Object.assign(register, { hasRecord: false }) },
    raisingLimit: { ...member({ userType: USER_TYPE.NoNinT1 }), params: RAISE },
    frozen: { ...member({ userType: USER_TYPE.Frozen }), params: RAISE },
  },
  LoanKycVerify: {
    default: member({ needIndustry: true, needAddress: true }),
    alreadyVerified: member({ hasBvn: true, hasNin: true }),
  },
  LoanBankKycGate: { needsProfile: member({ needIndustry: true, needAddress: true }) },
  LoanKycVerifyBirthday: {
    default: {
      // Works on the app's store, not on the simulator's state: the page needs both the identity
      // record and a face token to be there already.
      given() {
        updateIdentityInfo(RECORD)
        updateKeyValue({ key: 'faceToken', value: 'face-token-1' })
      },
    },
  },
  LoanKycCollectPEP: {
    exposed: member({
      profile: {
        ...{ profession: 'Civil Servant', sourceOfFunds: 'Salary', annualIncome: '₦500,000 - ₦2,000,000' },
        ...{ politicallyExposedPerson: '1', currentPolitically: '0', positionHeld: 'Councillor' },
      },
    }),
  },
  LoanKycCompleteAddress: {
    approved: { given: () => Object.assign(residence, { address: HOME_ADDRESS, approved: true }) },
  },
  LoanKycResult: { default: member({ hasBvn: true }), notVerified: member({ hasBvn: false }) },
}
