import { digestPin } from 'app/pages/loan/identity/pin'
import { kycActions } from 'app/pages/loan/identity/store'
import { VERIFY_STATUS, VERIFY_TYPE } from 'app/pages/security/identity/constants'
import type { MemberInfo, TierUpRequest } from 'app/pages/security/identity/memberService'
import { facts } from '../../host/facts'
import { onFreshStart } from '../../memory'
import type { Pages } from '..'
import { fail, get, ok, post, remember } from '../reply'

/** The back-end's data about the member. */
export const identity = remember(() => ({
  hasBvn: false,
  hasNin: false,
  needIndustry: false,
  needAddress: false,
  mailAuthstatus: '2',
  /** A `USER_TYPE`. */
  userType: 1,
  profile: {} as MemberInfo,
}))

/** The layer keeps the data of a run through the identity screens while it runs. */
onFreshStart(kycActions().clear)

/** No ID has this number, and no member has this PIN. */
const UNKNOWN_NUMBER = '00000000000'
const WRONG_PIN = ['0', '0', '0', '0']

export const handlers = [
  get('/api/c-bff-product/member/v3/bvnPreCheck', () => {
    const { mailAuthstatus: _, profile: __, ...known } = identity
    return ok({ ...known, bvnNeedFace: true, ninNeedFace: true, nameVerifyMethods: [] })
  }),
  post<TierUpRequest>('/api/c-bff-product/member/tierUpApply', ({ body }) => {
    const isBvn = body.verifyType === VERIFY_TYPE.BVN
    if (body.verifyNum === UNKNOWN_NUMBER) return fail(isBvn ? 'VL000100' : 'VL000102', 'No such number')
    if (!body.faceToken) return ok({ status: VERIFY_STATUS.NEED_COMPLETE_INFO })
    identity[isBvn ? 'hasBvn' : 'hasNin'] = true
    return ok({ status: VERIFY_STATUS.SUCCESSFUL })
  }),
  post('/api/cfront/member/queryCurMemberInfo', () =>
    ok({ ...identity.profile, mailAuthstatus: identity.mailAuthstatus }),
  ),
  post<{ pin: string }>('/api/cfront/member/checkPin', ({ body }) =>
    ok(
      body.pin === digestPin(WRONG_PIN, String(facts.storage.pinSalt))
        ? { validate: false, validateCount: 4, errorMessage: 'Incorrect PIN. You have 4 attempts left.' }
        : { validate: true, validateCount: 5 },
    ),
  ),
]

export const pages: Pages = { VerifyEmail: {} }
