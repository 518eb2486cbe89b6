/*
 * Declares status codes and thin request functions around member identity checks. Each function
 * hands its argument on unchanged and returns what the request helper returns, so reading the
 * reply and handling a rejection are left to the caller. `kycPreCheck` goes through `pageRequest`,
 * the others through `serviceInstance`.
 */
import serviceInstance, { pageRequest } from 'app/request'

export const TIER_LEVEL = { TIER0: '0', TIER1: '1', TIER2: '2', TIER3: '3' } as const

export enum TASK_STATUS {
  InComplete = 0,
  Complete = 1,
}

export enum TASK_REWARD_STATUS {
  UnSend = 0,
  Successful = 1,
  Failed = 2,
  RiskControl = 3,
  Pending = 4,
}

/**
 * These values are strings, unlike the numeric enums around them. Compare with the constants and
 * do not test for truthiness: the inactive `'0'` is truthy as well.
 */
export const FINANCE_STATUS = { ACTIVE: '1', INACTIVE: '0', PND: '2', PNC: '3' } as const

export enum LINK_TYPE {
  InApp = 1,
  InternalH5 = 2,
  ExternalH5 = 3,
}

export const kycPreCheck = (data: object) =>
  pageRequest({ url: '/api/c-bff-product/member/kycPreCheck', method: 'post', data })

export const applyBvnOtp = (data: object) =>
  serviceInstance({ url: '/api/c-bff-product/member/v3/applyBvnOtp', method: 'post', data })

export const bvnVerify = (data: object) =>
  serviceInstance({ url: '/api/c-bff-product/member/v3/bvnVerify', method: 'post', data })

/** As `bvnVerify`, through Mono. */
export const bvnVerifyMono = (data: object) =>
  serviceInstance({ url: '/api/c-bff-product/member/v3/bvnVerifyMono', method: 'post', data })

export const callXds = (data: object) => serviceInstance({ url: '/api/cfront/cashLoan/callXds', method: 'post', data })

export const cbnCheck = () => serviceInstance({ url: '/api/member-product/operation/cbnCheck', method: 'get' })

export const getRegularRule = (data: object) =>
  serviceInstance({ url: '/api/cfront/member/getRegularRule', method: 'post', data })

export const submitNinGrievance = (data: object) =>
  serviceInstance({ url: '/api/validator-service/identity/submitNinGrievance', method: 'post', data })
