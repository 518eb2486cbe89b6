import serviceInstance, { numbersIn, pageRequest } from 'app/request'

/**
 * The endpoints for a member's identity, address and profile. They belong to Kovalo, even if a partner bank serves the
 * loans.
 */

/** The reply of a service whose data no screen uses. */
type Done = unknown

const withNumbers = numbersIn(field => /^(userType|status)$/.test(field))

/** What the back-end knows about a member, and what is missing. */
export interface PreCheck {
  hasBvn?: boolean
  hasNin?: boolean
  bvnNeedFace?: boolean
  ninNeedFace?: boolean
  needIndustry?: boolean
  needAddress?: boolean
  /** A `USER_TYPE`. */
  userType?: number
  nameVerifyMethods?: unknown[]
}

export const bvnPreCheck = () =>
  pageRequest<PreCheck>({ url: '/api/c-bff-product/member/v3/bvnPreCheck', method: 'get' }).then(withNumbers)

export interface TierUpRequest {
  memberId: string
  scene: string
  /** A `VERIFY_TYPE`. */
  verifyType: number
  verifyNum: string
  isBlackBox: true
  faceToken?: string
}

/** Raises the member's tier with a BVN or a NIN. `status` is a `VERIFY_STATUS`. The caller reports a refusal. */
export const tierUpApply = (data: TierUpRequest) =>
  pageRequest<{ status?: number }>({
    url: '/api/c-bff-product/member/tierUpApply',
    method: 'post',
    data,
    hideErrorToast: true,
  }).then(withNumbers)

interface BvnInfo {
  fullName?: string
  /** "1" is male. */
  gender?: string
  /** YYYY-MM-DD. */
  birthday?: string
  /** The BVN, masked. */
  bvnHide?: string
}

export const refreshBvnInfo = () =>
  pageRequest<BvnInfo>({
    url: '/api/c-bff-product/member/refreshBvnInfo',
    method: 'post',
    hideErrorToast: true,
  })

/** The stored identity for a phone number. `sceneType` is a `SCENE_TYPE`. */
export const queryIdentityInfo = (data: { phone: string; faceToken: string; sceneType: number }) =>
  pageRequest<Record<string, unknown>>({
    url: '/api/c-bff-product/start/queryIdentityInfo',
    method: 'post',
    data,
  })

export const queryLinkedUser = () =>
  serviceInstance<Record<string, unknown>>({
    url: '/api/member-product/operation/queryLinkedUser',
    method: 'get',
  })

// Profile

export interface MemberInfo {
  /** A `MAIL_STATUS`. */
  mailAuthstatus?: string
  sourceOfFunds?: string
  annualIncome?: string
  profession?: string
  nationality?: string
  politicallyExposedPerson?: string
  currentPolitically?: string
  positionHeld?: string
}

export const queryCurMemberInfo = () =>
  pageRequest<MemberInfo>({ url: '/api/cfront/member/queryCurMemberInfo', method: 'post' })

/** The lists of `BASIC_DATA_TYPE`. The page loads several at once, and reports a failure. */
// UNCONFIRMED(back-end): the parameter `type`, where the list stands, and the `name` of a row.
export const queryBasicDataNoChildren = (params: { type: string }) =>
  pageRequest<{ name?: string }[]>({
    url: '/api/member-product/basic/queryBasicDataNoChildren',
    method: 'get',
    params,
    hideErrorToast: true,
  })

export const setMemberProfession = (data: object) =>
  pageRequest<Done>({ url: '/api/member-product/setting/setMemberProfession', method: 'post', data })

// Address

/** A state, with two further levels below it. */
export interface Area {
  areaName: string
  areaCode: string
  children?: Area[]
}

export const queryAddressEnum = () =>
  pageRequest<Area[]>({ url: '/api/c-bff-product/basic-data/queryAllByCountryV2', method: 'get' })

export interface MemberAddress {
  stateCode: string
  areaCode: string
  lgaCode: string
  stateName: string
  areaName: string
  lgaName: string
  street: string
}

/** `homeAddress` is the whole address as one line. */
export const queryMemberAddress = () =>
  pageRequest<Partial<MemberAddress> & { homeAddress?: string; approved?: boolean }>({
    url: '/api/c-bff-product/member/queryAddressT3',
    method: 'get',
  })

export const completeAddressInfo = (data: MemberAddress) =>
  pageRequest<Done>({ url: '/api/member-product/setting/setMemberAddress', method: 'post', data })
