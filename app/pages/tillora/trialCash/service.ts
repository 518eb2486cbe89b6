import type { IncomeMonth } from 'app/components/savings'
import { savingsRequest } from 'app/components/savings/service'

export { getTilloraNewcomer } from 'app/components/savings/service'

// Amounts are minor units.

export interface UnclaimedCoin {
  virtualCoinId?: string | number
  /** The code of the task that earned it. */
  rewardSource?: string | number
  rewardSourceName?: string
  virtualCoinAmount?: number
}

export interface ExperienceHomeData {
  activityIsOpen?: boolean
  /** The member has trial cash. */
  experienceGoldIsOpen?: boolean
  unclaimedList?: UnclaimedCoin[]
  experienceGoldProductDescription?: string
  experienceGoldBalance?: number
  /** 1 while yesterday's interest is unknown: `experienceGoldMsg` then replaces it. */
  experienceGoldStatus?: number
  experienceGoldMsg?: string
  experienceGoldYesterdayIncome?: number
  experienceGoldTotalIncome?: number
}

export const getExperienceHome = () =>
  savingsRequest<ExperienceHomeData>({
    url: '/api/finance-bff-product/v1/experience/getExperienceHome',
    hideErrorToast: true,
  })

export const claim = (data: Pick<UnclaimedCoin, 'virtualCoinId' | 'rewardSource'> & { isBlackBox: true }) =>
  savingsRequest<boolean>({
    url: '/api/finance-saving-product/v1/experience/claim',
    method: 'post',
    data,
    hideErrorToast: true,
  })

export interface DailyTask {
  id?: string | number
  order?: number
  taskName?: string
  subtaskName?: string
  /** The frequency: 1 daily, 2 weekly, 3 and 4 once, 5 without a limit, 6 monthly. */
  taskType?: number
  curDayCompletionTimes?: number
  perDayMax?: number
  curWeekCompletionTimes?: number
  perWeekMax?: number
  curMonthCompletionTimes?: number
  perMonthMax?: number
  /** 1 for a featured task. */
  featuredFirst?: number
  /** The page of the task. */
  taskJumpPath?: string
  /** 0 open, 1 completed. */
  sign?: number
  cornerMarkDTO?: { cornerContent?: string }
  taskPicture?: string
  memberTaskNo?: string
}

export interface TaskList {
  dailyTasks?: DailyTask[]
  /** The backgrounds of the featured block, for one row and for several. */
  oneTaskPic?: string
  twoTaskPic?: string
  taskSpecialIcon?: string
  featureTitle?: string
}

export const getExperTaskList = () =>
  savingsRequest<TaskList>({ url: '/api/finance-bff-product/v1/experience/getTaskList', hideErrorToast: true })

/** Reports that a task was started. */
export const goMarking = (memberTaskNo: string | undefined) =>
  savingsRequest({
    url: '/api/market-game2-product/go/marking',
    method: 'post',
    data: { memberTaskNo },
    code: 'Tillora-Task-ACTIVITY',
    hideErrorToast: true,
  })

export interface NewMemberOffer {
  isAutoTransfer?: number
  /** 0 or missing if the member has no Tillora account. */
  tilloraIsOpen?: number
  // UNCONFIRMED(back-end): these three.
  amount?: number
  /** A fraction. */
  annualRate?: number
  validDays?: number
}

export const queryNewMemberOffer = () =>
  savingsRequest<NewMemberOffer>({ url: '/api/finance-bff-product/v1/experience/config/newMember', params: {} })

// UNCONFIRMED(back-end): the codes.
export enum SignUpType {
  TrialCashOnly = 1,
  WithTilloraAccount = 2,
}

export const onClimSignUp = (data: { type: SignUpType }) =>
  savingsRequest({
    url: '/api/finance-saving-product/v1/experience/config/signUpV2',
    method: 'post',
    data,
    hideErrorToast: true,
  })

export const queryIncomeList = () =>
  savingsRequest<IncomeMonth[]>({
    url: '/api/finance-account-core/v1/experience/queryIncomeList',
    hideErrorToast: true,
  })

export interface StatementEntry {
  rewardSourceName?: string
  incomeBeginDate?: string | number
  incomeEndDate?: string | number
  amount?: number
}

export enum StatementType {
  Valid = 1,
  Expired = 2,
}

// UNCONFIRMED(back-end): the body, and `list` in the reply.
export const queryList = (data: { type: StatementType; pageNum: number; pageSize: number }) =>
  savingsRequest<{ list?: StatementEntry[] }>({
    url: '/api/finance-account-core/v1/experience/queryList',
    method: 'post',
    data,
    hideErrorToast: true,
  })

interface InterestOrder {
  income?: number
  /** The trial cash that has earned it. */
  principal?: number
  completeTime?: number
}

// UNCONFIRMED(back-end): the path and the reply.
export const queryInterestOrder = (orderNo: string) =>
  savingsRequest<InterestOrder>({ url: '/api/finance-account-core/v1/experience/incomeDetail', params: { orderNo } })
