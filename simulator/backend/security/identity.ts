/*
 * Simulates identity verification and the member's address. Verification looks the submitted
 * number up in a table of refusals and otherwise accepts it, without storing anything. A saved
 * address goes into residence, where the address query reads it back, and also clears a flag in
 * the identity state shared with the loans code.
 */
import type { MemberAddress } from 'app/pages/security/identity/memberService'
import type { Examples, Pages } from '..'
import { areaTree } from '../businessLoan/areas'
import { identity } from '../loans/identity'
import { fail, get, ok, post, remember } from '../reply'

/** The member's address, if the back-end has one. */
export const residence = remember(() => ({ address: {} as Partial<MemberAddress>, approved: false }))

/** A number that consists of one repeated digit is refused. Each digit has its own refusal. */
const REFUSALS: Record<string, [code: string, message: string] | undefined> = {
  '00000000000': ['40060412', 'We could not find this number. Please check it.'],
  '11111111111': ['40060901', 'This number belongs to another Kovalo account.'],
  '22222222222': ['VL000115', 'The verification service is being upgraded. Please come back later.'],
  '33333333333': ['KYC_0500', 'The identity office did not answer.'],
}

export const handlers = [
  post<{ verifyNum: string }>('/api/c-bff-product/member/kycSubmit', ({ body: { verifyNum = '' } }) => {
    // Only an exact match with a listed number is refused. Any other number is accepted and goes
    // on to the face check, as needFace is true.
    const refusal = REFUSALS[verifyNum]
    return refusal ? fail(...refusal) : ok({ verifyId: 'KV2604180017', needFace: true })
  }),
  post('/api/c-bff-product/member/refreshBvnInfo', () =>
    ok({ fullName: 'Chidinma Adaeze Okafor-Bello', gender: '2', birthday: '1994-03-07', bvnHide: '224*****816' }),
  ),
  get('/api/c-bff-product/basic-data/queryAllByCountryV2', () => ok(areaTree)),
  get('/api/c-bff-product/member/queryAddressT3', () => ok({ ...residence.address, approved: residence.approved })),
  post<MemberAddress>('/api/member-product/setting/setMemberAddress', ({ body }) => {
    // The new address replaces the old one entirely, so fields missing from the request are gone.
    // approved is kept apart and does not change here.
    residence.address = body
    identity.needAddress = false
    return ok()
  }),
]

export const pages: Pages = {
  AccountTierUpgrade: { routerUri: 'kovalo://account/tier_upgrade?both=1' },
  UpdateUserInfoByBvn: {
    bvn: '224*****816',
    name: 'Chidinma Adaeze Okafor',
    gender: 'Female',
    birthday: 'Mar 07,1994',
  },
  UpdateBvnResult: {
    bvn: '224*****816',
    fullName: 'Chidinma Adaeze Okafor-Bello',
    gendar: 'Female',
    birth: 'Mar 07,1994',
  },
}

/**
 * The default upgrade example sets needAddress, the flag that setMemberAddress clears once an
 * address is saved.
 */
export const examples: Examples = {
  AccountTierUpgrade: {
    default: { given: () => Object.assign(identity, { needAddress: true }) },
    ninOnly: { params: { routerUri: 'kovalo://account/tier_upgrade?type=4' } },
  },
  KYCVerification: { bvn: { params: { verifyType: 3 } } },
  UpdateUserInfoByBvn: { withoutDetails: { params: { name: '', gender: '', birthday: '' } } },
}
