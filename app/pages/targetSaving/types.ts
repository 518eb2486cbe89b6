// The requests and replies of target savings. Amounts are minor units, times ms.

export interface MemberTargetLimits {
  /** The limits of a target's amount. */
  minLimitAmount?: number
  maxLimitAmount?: number
  /** The limits of one deposit. */
  minSaveAmount?: number
  maxSaveAmount?: number
  /** The hour at which scheduled deposits are made. */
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
  /** As text, ready to display: "12%". */
  productRate?: string
  interestSwitchStatus?: number
  allTargetList?: SuggestedTarget[]
}

export interface CategoryFilter {
  targetCategory?: string
  name?: string
}

/** A public target in a list. `tsId` is the member's own target in it. */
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
  /** If both are set, the card opens the link for this platform instead of the detail page. */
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
  /** The remaining interest after a break. */
  penaltyInterest?: number
  interestSwitchStatus?: number
}

/** 0 and false mean no. */
type Flag = number | boolean

export interface KeepSavingOffer {
  title?: string
  desc?: string
  payoutOptionType?: PayoutCode
}

/** One of the member's targets. Without a `tsId`, a public target that the member has not joined. */
export interface TargetDetail extends TargetRecord {
  status?: number
  targetCategory?: string
  /** As text, ready to display: "12%". */
  productRate?: string
  payoutOptionType?: PayoutCode
  incomeBeginDate?: number
  incomeEndDate?: number
  /** When the money was paid out. */
  breakDate?: number
  autoSaveAmount?: number
  savingFrequencyType?: number
  savingFrequencyDate?: number
  /** Starting with 0: behind, on track, ahead. */
  targetSchedule?: number
  isShowSetting?: Flag
  isShowBreak?: Flag
  isShowCancel?: Flag
  /** The target is locked. */
  isShowStrictMode?: Flag
  /** The balance is too low for the next scheduled deposit. */
  insufficientBalance?: Flag
  popPayOut?: KeepSavingOffer
  advanceSummary?: {
    // UNCONFIRMED(back-end): that the summary names its advance.
    advanceNo?: string
    /** 0 while it is unpaid. */
    repayStatus?: number
    /** The part of the savings that was used to repay it. */
    autoRepayAmount?: number
  }
  /** The offered advance. */
  preAdvance?: { maxAdvanceAmount?: number }
  /** The part of the payout that went to Tillora. */
  cashPaymentAmount?: number

  // Only for a public target.
  targetDesc?: string
  isCreator?: Flag
  /** Members can still join. */
  isShowJoin?: Flag
  isShowInvite?: Flag
  /** Pictures of some members. */
  iconList?: string[]
  /** The total of all members. */
  saveTotalAmount?: number
  schedulingRate?: number
}

/** May be a number or a text. */
export type PayoutCode = number | string

export interface PayoutOption {
  payoutOptionType?: PayoutCode
  payOutName?: string
  /** A badge. */
  label?: string
  isDefault?: boolean
}

export interface ScheduleTrial {
  /** For each scheduled deposit. Only used if it is above 0. */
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
  /** The picked dates. */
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
  /** Includes the host's time-zone offset. */
  incomeBeginDate?: number
  incomeEndDate?: number
  /** Text for a new target, a number for a change. */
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
  /** Here this is the fee for breaking. */
  penaltyInterest?: number
  /** An unpaid advance that the break repays: the sum of the next two. */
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
