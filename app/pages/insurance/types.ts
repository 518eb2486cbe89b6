/** Amounts are minor units throughout. */
import type { Time } from 'app/utils'

/** A product that can be bought. */
export interface Product {
  insuranceType?: number
  insuranceCode?: string
  insuranceName?: string
  introduction?: string
  headerImageUrl?: string
  /** The premium and its period, as text. */
  premiumDesc?: string
  premiumDurationDesc?: string
  orgLogoImageUrl?: string
}

/** The parameters of a product's page. */
export interface ProductParams {
  insuranceCode?: string
  insuranceName?: string
  topIconUrl?: string
}

export interface Named {
  firstName?: string
  lastName?: string
}

export interface Insured extends Named {
  /** Missing for the member. */
  id?: number | string
  relations?: number
  /** 1 male, 0 female. */
  gender?: number
  birthDay?: string | number
  mobileNo?: string
  bvn?: string
  nin?: string
  address?: string
  email?: string
}

export interface Beneficiary extends Named {
  mobileNo?: string
  email?: string
  relation?: string
  /** The share of the benefit, as typed. */
  percent?: string | number
  birthDay?: string
  gender?: number
}

export interface Price {
  /** Before the discount. This is the amount for the checkout. */
  amount?: number
  paymentAmount?: number
}

export interface PremiumOption extends Price {
  durationType?: number
  durationName?: string
  durationDesc?: string
  markerUrl?: string
  remindDesc?: string
}

export interface Cover {
  coversTitle?: string
  coversLimitDesc?: string
  coversLimitDurationDesc?: string
  coversDesc?: string
  headerImageUrl?: string
}

export interface Comment {
  fullName?: string
  gmtCreated?: Time
  renewMonth?: number
  comments?: string
}

export interface Faq {
  question?: string
  answer?: string
  /** The part of the answer that links to `jumpUrl`. */
  jumpText?: string
  jumpUrl?: string
}

export interface FreePeriod {
  startFreeDate?: Time
  endFreeDate?: Time
  reminderMessage?: string
}

export interface Package {
  packageName?: string
  insuranceCode?: string
}

/** The data of a product's page. Each type of product has some of the fields. */
export interface Preview {
  insuranceName?: string
  insuranceType?: number
  detailHeaderImageUrl?: string
  insured?: Insured
  premiumList?: PremiumOption[]
  premiumInfo?: Price
  isPeriodPay?: boolean
  insurancePopUpData?: FreePeriod
  insuranceCoversList?: Cover[]
  packageList?: Package[]
  faqList?: Faq[]
  commentList?: Comment[]
  policyConfigUrl?: string
  planImageUrl?: string
  realClaimsUrl?: string
  productHighlightsUrl?: string
}

export interface OrderBody {
  insuranceCode?: string
  insured?: Insured
  renewalSwitch?: number
  durationType?: number
  beneficiaryList?: Beneficiary[]
}

/** The parameters that a product's page passes to the next steps. */
export interface Purchase extends Omit<OrderBody, 'beneficiaryList'>, Price {
  insuranceName?: string
}

export interface OrderReply {
  orderId?: string
  /** Only `false` means that there is nothing to pay. */
  isNeedCashier?: boolean
  calculationExtInfo?: string
}

export interface PreOrderCheck {
  isShow?: boolean
  /** 2 is a warning: the member can continue. */
  failType?: number
  tips?: string
  buttonContent?: string
  isJump?: boolean
  androidJumpUrl?: string
}

export interface RetentionOffer {
  isRetain?: boolean
  title?: string
  content?: string
  insureCoupon?: { amount?: number; validDate?: Time }
  /** 1: the member already has it. */
  existCoupon?: number
}

export interface Area {
  areaCode?: string | number
  areaName?: string
  children?: Area[]
}

export interface LifeConfig {
  areaList?: Area[]
  maritalStatusList?: string[]
  medicalChallengeList?: string[]
  relationList?: string[]
}

export interface Vehicle extends Named {
  id?: number
  vehicleChannelId?: string
  registrationNo?: string
  vehicleMake?: string
  vehicleModel?: string
  vehicleType?: number | string
  vehicleValue?: number
  stateName?: string
  cityName?: string
  address?: string
}

export interface Quotation {
  vehicleInfo?: Vehicle
  premiumInfo?: Price
  insuranceCoversList?: Cover[]
}

export interface Coded {
  code?: string | number
  id?: string | number
  name?: string
}

export interface VehicleConfig {
  colorList?: string[]
  vehicleMakeList?: Coded[]
  bodyTypeList?: Coded[]
  vehicleTypeList?: Coded[]
  areaList?: Area[]
  channelsAreaList?: Area[]
  insured?: Insured
}

export interface Policy {
  orderId?: string
  policyNo?: string
  insuranceCode?: string
  insuranceName?: string
  insuranceType?: number
  insuredName?: string
  policyStatus?: number
  routerType?: number
  effectDate?: number
  expireDate?: number
  premium?: number
  expireRemind?: string
  expireRemindButton?: string
  isPeriodPay?: boolean
  policyUrl?: string
  orgName?: string
  email?: string
  telemedicineNumber?: string
  /** Despite its name, the message that opens the chat. */
  telemedicineUrl?: string
  telemedicineMsg?: string
  /** Missing if the policy cannot renew itself. */
  renewalSwitch?: number
  expectedRenewalTime?: Time
  beneficiaryList?: Beneficiary[]
  insuranceCoversList?: Cover[]
}

export interface RenewalPreview extends Pick<Preview, 'insuranceName' | 'insured' | 'insuranceCoversList'> {
  insuranceCode?: string
  premiumDTO?: Price & { renewalIndex?: number }
}

export interface Term {
  planBeginDate?: Time
  planEndDate?: Time
  showDateAndPremium?: boolean
  premium?: number
  /** 3: the debit failed. */
  planStatus?: number
}

export interface PeriodPlan {
  isAutoDebit?: boolean
  premium?: number
  currentPeriodLastDesc?: string
  currentPeriodLastTime?: Time
  isShowPayNow?: boolean
  haveBeenPeriodNum?: number
  totalPeriodNum?: number
  periodPlanDTOList?: Term[]
}

export interface MemberShortcut {
  title?: string
  desc?: string
  androidJumpUrl?: string
  iosJumpUrl?: string
}

/** Products that the market shows under one title. */
export interface Category {
  title: string
  products: Product[]
}
