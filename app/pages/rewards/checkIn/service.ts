import type { SceneCoupon } from 'app/components/coupon'
import { rewardsRequest } from '../request'

export { sceneCouponClaim } from 'app/components/coupon'

export interface RewardModuleSwitch {
  moduleName?: string
  moduleEnable?: boolean | number
}

export enum CheckInStatus {
  Open = 0,
  CheckedIn = 1,
  /** Missed, and can be made up now. */
  MakeUp = 2,
  /** Missed, and can be made up after a bonus task. */
  NeedsTask = 3,
  Missed = 4,
}

/** These fields of the day are sent back unchanged with a check-in. */
interface DayKey {
  activityNo?: string | number
  activityNodeNo?: string | number
  date?: string | number
  signInorder?: string | number
}

export interface CheckInDay extends DayKey {
  /** Under the cell. */
  signInorderDesc?: string
  /** Above the prize's picture. */
  activityNodeName?: string
  prizePictureUrl?: string
  prizeName?: string
  checkInStatus?: CheckInStatus
  isStreakDay?: boolean
  isToday?: boolean
  isFutureDay?: boolean
  isShowCurentTag?: boolean
}

export interface CheckInCalendar {
  signInDetailList?: CheckInDay[]
}

export interface CheckInTask {
  icon?: string
  name?: string
  reward?: string
  /** 0: to do. 1: the reward can be claimed. Any other value: finished. */
  status?: number
  /** For both platforms. */
  taskAndroidLinkUrl?: string
}

// UNCONFIRMED(back-end): that the calendar is the reply's data itself, where the list of tasks stands, and the field of a
// check-in's result.
export interface CheckInResult {
  prizeName?: string
}

export const queryCheckInView = () =>
  rewardsRequest<RewardModuleSwitch[]>({ url: '/api/scene-activity-product/rewards/getModuleList' })

export const queryRewardCheckInData = () =>
  rewardsRequest<CheckInCalendar>({ url: '/api/cfront/v2/activity/listSignInDetail/V2', method: 'post' })

export const queryRewardCheckIn = ({ activityNo, activityNodeNo, date, signInorder }: DayKey) =>
  rewardsRequest<CheckInResult>({
    url: '/api/cfront/v2/activity/signIn/V2',
    method: 'post',
    data: { activityNo, activityNodeNo, date, signInorder, isBlackBox: true },
  })

export const queryRewardTaskList = () => rewardsRequest<CheckInTask[]>({ url: '/api/cfront/v2/activity/checkInTasks' })

export const querySceneCouponList = () =>
  rewardsRequest<SceneCoupon[]>({ url: '/api/scene-activity-product/rewards/getCoupons' })
