// What the endpoints of target savings take and give. Amounts are minor units, times ms.

export interface MemberTargetLimits {
  /** Bounds of a target's amount. */
  minLimitAmount?: number
  maxLimitAmount?: number
  /** Bounds of one deposit. */
  minSaveAmount?: number
  maxSaveAmount?: number
  /** The hour of the day at which the scheduled deposits are taken. */
  saveHour?: number
}

export interface SuggestedTarget {
  targetName?: string
  targetCategory?: string
  targetAmount?: number
  targetDesc?: string
  imageUrl?: string
}

export interface TargetSavingsEntry extends MemberTargetLimits {
  isNewCustomer?: boolean
  accountInfo?: { totalAmount?: number; expectedInterest?: number; earnedInterest?: number }
  /** Ready to be shown: "12%". */
  productRate?: string
  interestSwitchStatus?: number
  allTargetList?: SuggestedTarget[]
}

export interface CategoryFilter {
  targetCategory?: string
  name?: string
}

/** How a list names a public target. `tsId` is the member's own target within it. */
export interface PublicTargetLink {
  tsId?: string
  publicTsId?: string
  isJoined?: boolean
}

export interface TrendingTarget extends PublicTargetLink {
  targetName?: string
  targetPic?: string
  /** A badge for the picture's corner. */
  iconPicUrl?: string
  /** Pictures of some members. */
  iconList?: string[]
  joinCount?: number
  /** With both, the card opens the phone's own link in place of the detail page. */
  androidUrl?: string
  iosUrl?: string
}

export interface PublicTargetSummary extends PublicTargetLink {
  targetPic?: string
  targetName?: string
  /** The saved share: 1 is all. It may exceed 1. */
  schedulingRate?: number
  joinCount?: number
  saveTotalAmount?: number
  perMemberAmount?: number
}

/** One of the member's targets in a list. */
export interface TargetRecord {
  tsId?: string
  publicTsId?: string
  targetType?: number
  targetName?: string
  targetPic?: string
  joinCount?: number
  targetAmount?: number
  actualSaveTotalAmount?: number
  save_progress?: number
  savingStatus?: number
  remainIncomeDays?: number
  expectedTotalIncome?: number
  actualTotalIncome?: number
  /** The interest that is left after a break. */
  penaltyInterest?: number
  interestSwitchStatus?: number
}

/** 0 or false is no. */
type Flag = number | boolean

export interface KeepSavingOffer {
  title?: string
  desc?: string
  payoutOptionType?: PayoutCode
}

/** One of the member's targets or, without a `tsId`, a public one as outsiders see it. */
export interface TargetDetail extends TargetRecord {
  status?: number
  targetCategory?: string
  /** Ready to be shown: "12%". */
  productRate?: string
  payoutOptionType?: PayoutCode
  incomeBeginDate?: number
  incomeEndDate?: number
  /** When the money was paid out. */
  breakDate?: number
  autoSaveAmount?: number
  savingFrequencyType?: number
  savingFrequencyDate?: number
  /** Behind it, on track, ahead: from 0. */
  targetSchedule?: number
  isShowSetting?: Flag
  isShowBreak?: Flag
  isShowCancel?: Flag
  /** The target is locked. */
  isShowStrictMode?: Flag
  /** The balance will not cover the next scheduled deposit. */
  insufficientBalance?: Flag
  popPayOut?: KeepSavingOffer
  advanceSummary?: {
    // UNCONFIRMED(back-end): that the summary names its advance.
    advanceNo?: string
    /** 0 while it is unpaid. */
    repayStatus?: number
    /** What was taken from the savings to repay it. */
    autoRepayAmount?: number
  }
  /** The advance that is on offer. */
  preAdvance?: { maxAdvanceAmount?: number }
  /** The part of the payout that went to Tillora. */
  cashPaymentAmount?: number

  // Of a public target alone.
  targetDesc?: string
  isCreator?: Flag
  /** It is open for joining. */
  isShowJoin?: Flag
  isShowInvite?: Flag
  /** Pictures of some members. */
  iconList?: string[]
  /** By all members together. */
  saveTotalAmount?: number
  schedulingRate?: number
}

/** A number or its text. */
export type PayoutCode = number | string

export interface PayoutOption {
  payoutOptionType?: PayoutCode
  payOutName?: string
  /** A badge. */
  label?: string
  isDefault?: boolean
}

export interface ScheduleTrial {
  /** Of each scheduled deposit; only a value above 0 counts. */
  autoSaveAmount?: number
  isOpenTillora?: boolean
}

export interface TrialBody {
  tsId?: string
  targetName?: string
  targetCategory?: string
  targetAmount?: number
  savingFrequencyType?: number
  savingFrequencyDate?: number
  savingFrequencyDateText?: string
  /** As they were picked. */
  incomeBeginDate?: number
  incomeEndDate?: number
  incomeStartTime?: number
  incomeEndTime?: number
}

export interface TargetBody {
  tsId?: string
  targetName?: string
  targetCategory?: string
  targetAmount?: number
  savingFrequencyType?: number
  savingFrequencyDate?: number
  /** With the host's time-zone offset added. */
  incomeBeginDate?: number
  incomeEndDate?: number
  /** A text for a new target, a number for a change. */
  autoSaveAmount: number | string
  openStrictMode?: boolean
  targetDesc?: string
  payoutOptionType?: PayoutCode
  targetType?: number
  isBlackBox: true
}

export interface JoinBody {
  /** The public target's id. */
  tsId?: string
  savingFrequencyType: number
  savingFrequencyDate: number
  autoSaveAmount: number
  source?: string
  payoutOptionType?: PayoutCode
}

export interface BreakPreview {
  originalAmount?: number
  /** Here it is the fee for breaking. */
  penaltyInterest?: number
  /** An unpaid advance, which the break repays: the sum of the next two. */
  advanceRepayAmount?: number
  advanceRepayPrincipal?: number
  advanceRepayInterest?: number
  paymentAmount?: number | string
}

export interface LeaderboardRow {
  icon?: string
  nickName?: string
  status?: number
  actualTotalIncome?: number
  expectedTotalIncome?: number
  actualSaveTotalAmount?: number
  schedulingRate?: number
}
