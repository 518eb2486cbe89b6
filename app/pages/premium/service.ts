import { pageRequest } from 'app/request'
import type {
  EarnedDetail,
  PremiumClaimNotice,
  PremiumHomeConfig,
  PremiumHomeData,
  PremiumSavingsPlanReply,
  TrialPremiumTask,
} from './types'

export const queryHomeInfoPreViewDataResult = () =>
  pageRequest<PremiumHomeConfig>({ url: '/api/online-agent-product/vip/v2/homepage' })

export const queryHomeInfoDataResult = () =>
  pageRequest<PremiumHomeData>({ url: '/api/online-agent-product/vip/v2/homepage/data' })

// UNCONFIRMED(back-end): that the body may be empty, and that `data` is the list itself.
export const queryHomeNoticeDataResult = (data: object) =>
  pageRequest<PremiumClaimNotice[]>({
    url: '/api/online-agent-product/vip/benefit/benefitClaimCarousel',
    method: 'post',
    data,
  })

export const claimCoupon = (data: { actNo?: string; couponCode?: string }) =>
  pageRequest<{ status?: string }>({ url: '/api/online-agent-product/vip/collectCoupon', method: 'post', data })

export const claimTrialPremiumResult = (data: { taskCode: string }) =>
  pageRequest<{ claimEnable?: boolean; claimMsg?: string }>({
    url: '/api/online-agent-product/vip/task/claim',
    method: 'post',
    data,
  })

export const getTrialPremiumTask = () =>
  pageRequest<TrialPremiumTask>({ url: '/api/online-agent-product/trial-vip/taskDetail' })

export const getPremiumFreeSMSStatus = (params: { businessCode: string }) =>
  pageRequest<{ claimable?: boolean }>({ url: '/api/online-agent-product/vip/benefit/claim/status', params })

export const claimPremiumFreeSMS = (data: { businessCode: string }) =>
  pageRequest<{ claimable?: boolean }>({ url: '/api/online-agent-product/vip/benefit/claim/v2', method: 'post', data })

export const getPremiumSavingsPlan = (data: object) =>
  pageRequest<PremiumSavingsPlanReply>({
    url: '/api/finance-saving-product/fixed/saving/getLatestPlan',
    method: 'post',
    data,
  })

/** Gives pictures. */
export const queryRules = () => pageRequest<string[]>({ url: '/api/online-agent-product/vip/rules' })

export const getEarnedDetail = () => pageRequest<EarnedDetail>({ url: '/api/online-agent-product/vip/earned/detail' })
