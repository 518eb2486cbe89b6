import type { Time } from 'app/utils'

/** Amounts are in minor units, pictures are URLs. */

export interface PremiumMemberInfo {
  /** 1, 2 and 3 are premium. */
  memberStatus?: number
  memberHeadPortrait?: string
  memberName?: string
  /** The tag after the name. */
  levelLogo?: string
  text?: string
  /** The level's emblem. */
  logo?: string
}

/** What a member needs to keep premium next month. */
export interface PremiumLevelCondition {
  conditionIcon?: string
  conditionName?: string
  conditionDesc?: string
  currentQuota?: number
  /** 1 shows the bar. */
  conditionProgressShow?: number
  /** From 0 to 1. */
  currentProgress?: number
  /** The target. */
  metricValue?: number
  buttonName?: string
  link?: string
}

export interface PremiumPrivilegeItem {
  icon?: string
  title?: string
  /** The small tag. */
  bottomContent?: string
  link?: string
}

export interface BenefitIntroduction {
  introduceIcon?: string
  introduceButtonName?: string
  introduceRules?: string
}

export interface PremiumBenefitItem {
  /** "2" is the loan's tile. */
  linkType?: string
  icon?: string
  /** The name of an animation file of the host. */
  dynamicIcon?: string
  title?: string
  subtitle?: string
  /** A picture for the corner. */
  label?: string
  /** One of `BENEFIT_STATUS`. */
  benefitStatus?: number
  businessCode?: string
  benefitIntroduceDTO?: BenefitIntroduction
  linkDTOList?: PremiumPrivilegeItem[]
  lockTitle?: string
  lockContent?: string
}

export interface PremiumBenefitSection {
  icon?: string
  title?: string
  leftTitle?: string
  data?: PremiumBenefitItem[]
}

export interface PremiumCouponEntry {
  actNo?: string
  couponCode?: string
  /** "UNISSUED", "CLAIMED", "CONSUMED" or "LOCK"; any other has expired. */
  status?: string
  /** The face value; the spelling is the back-end's. */
  nominaValue?: number
  couponName?: string
  couponDesc?: string
  cornerMark?: string
  /** The page where it can be used. */
  link?: string
}

export interface PremiumCouponSection {
  desc?: string
  lockDesc?: string
  coupons?: PremiumCouponEntry[]
}

/** In points. */
export interface PremiumCashbackSection {
  leftTitle?: string
  receivePoint?: number
  unReceivePoint?: number
  linkDTO?: { link?: string }
}

export interface PremiumClaimNotice {
  icon?: string
  preClaimContent?: string
  lastClaimContent?: string
  buttonName?: string
  link?: string
}

interface TrialProgress {
  startTime?: Time
  endTime?: Time
  /** An amount, or `EVALUATING`. */
  taskProgress?: number
  subtitle?: string
  buttonName?: string
  androidLink?: string
}

export interface TrialProgressCard extends TrialProgress {
  title?: string
  icon?: string
}

export interface TrialActivationCard {
  subtitle?: string
  taskCode?: string
}

export interface TrialTaskRecord extends TrialProgress {
  /** One of `TASK_STATUS`. */
  taskRecordStatus?: number
  iosLink?: string
  taskType?: string
}

export interface AssetDayEntry {
  date?: Time
  /** An amount, or `EVALUATING`. */
  asset?: number
  isToday?: boolean
}

// UNCONFIRMED(back-end): the fields of the two home records; `link` of a condition, a privilege, a coupon and a notice;
// `subtitle`, `benefitTitle`, `benefitIcons` and `benefitPicture` of the trial.
export interface PremiumHomeConfig {
  memberInfo?: PremiumMemberInfo
  benefitSection?: PremiumBenefitSection
}

export interface PremiumHomeData {
  totalEarned?: number
  conditions?: PremiumLevelCondition[]
  /** The conditions are expanded at first. */
  showCondition?: boolean
  trialProgress?: TrialProgressCard
  trialActivation?: TrialActivationCard
  couponSection?: PremiumCouponSection
  cashbackSection?: PremiumCashbackSection
}

export interface TrialPremiumTask {
  showTaskDTO?: TrialTaskRecord
  /** Oldest first. Those after today are in the future. */
  assetDetails?: AssetDayEntry[]
  subtitle?: string
  benefitTitle?: string
  benefitIcons?: string[]
  benefitPicture?: string
}

export interface FixedSavingPlan {
  orderId?: string
  /** The plan's name, chosen by the member. */
  goal?: string
  productName?: string
  durationDay?: number
  /** 1 processing, 2 active, 3 withheld, 4 paid out, 5 broken. */
  planStatus?: number
  /** A fraction. */
  annualizedIncomeRatio?: number
  principal?: number
  /** The expected earnings while the plan is running, then the actual ones. */
  earning?: number
}

export interface PremiumSavingsPlanReply {
  premiumStatus?: boolean
  fixedSavingPlan?: FixedSavingPlan
  fixedSavingProduct?: { productId?: number; durationDay?: number }
}

export interface EarnedDetail {
  totalEarned?: number
  benefitEarnedList?: { benefitName?: string; earnedAmount?: number }[]
  /** Pictures. */
  rules?: string[]
}
