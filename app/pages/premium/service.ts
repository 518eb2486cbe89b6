/*
 * Sends the requests of the premium pages through `premiumRequest`, which converts codes and
 * figures in the replies to numbers. The functions keep no state and catch no errors: storing,
 * retrying and telling the user are left to the callers. Those without parameters can be handed to
 * `useLoad` or `useStoredRecord` as they are.
 */
import { premiumRequest } from './request'
import type {
  EarnedDetail,
  PremiumClaimNotice,
  PremiumHomeConfig,
  PremiumHomeData,
  PremiumSavingsPlanReply,
  TrialPremiumTask,
} from './types'

export const queryHomeInfoPreViewDataResult = () =>
  premiumRequest<PremiumHomeConfig>({ url: '/api/online-agent-product/vip/v2/homepage' })

/**
 * Loaded apart from the config, so either of the two can fail alone.
 */
export const queryHomeInfoDataResult = () =>
  premiumRequest<PremiumHomeData>({ url: '/api/online-agent-product/vip/v2/homepage/data' })

// UNCONFIRMED(back-end): that the body may be empty, and where the list stands.
export const queryHomeNoticeDataResult = (data: object) =>
  premiumRequest<PremiumClaimNotice[]>({
    url: '/api/online-agent-product/vip/benefit/benefitClaimCarousel',
    method: 'post',
    data,
  })

/**
 * The reply may lack `status`; the home then marks the coupon as `CLAIMED`.
 */
export const claimCoupon = (data: { actNo?: string; couponCode?: string }) =>
  premiumRequest<{ status?: string }>({ url: '/api/online-agent-product/vip/collectCoupon', method: 'post', data })

/**
 * A reply alone is no grant: the home opens its dialog only if `claimEnable` is set.
 */
export const claimTrialPremiumResult = (data: { taskCode: string }) =>
  premiumRequest<{ claimEnable?: boolean; claimMsg?: string }>({
    url: '/api/online-agent-product/vip/task/claim',
    method: 'post',
    data,
  })

export const getTrialPremiumTask = () =>
  premiumRequest<TrialPremiumTask>({ url: '/api/online-agent-product/trial-vip/taskDetail' })

/**
 * `claimable` may be missing, which does not rule out a claim.
 */
export const getPremiumFreeSMSStatus = (params: { businessCode: string }) =>
  premiumRequest<{ claimable?: boolean }>({ url: '/api/online-agent-product/vip/benefit/claim/status', params })

export const claimPremiumFreeSMS = (data: { businessCode: string }) =>
  premiumRequest<{ claimable?: boolean }>({
    url: '/api/online-agent-product/vip/benefit/claim/v2',
    method: 'post',
    data,
  })

export const getPremiumSavingsPlan = (data: object) =>
  premiumRequest<PremiumSavingsPlanReply>({
    url: '/api/finance-saving-product/fixed/saving/getLatestPlan',
    method: 'post',
    data,
  })

/** Returns pictures. */
export const queryRules = () => premiumRequest<string[]>({ url: '/api/online-agent-product/vip/rules' })

export const getEarnedDetail = () =>
  premiumRequest<EarnedDetail>({ url: '/api/online-agent-product/vip/earned/detail' })
