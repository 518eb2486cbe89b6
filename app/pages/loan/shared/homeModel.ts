import { ACCOUNT_TYPE } from 'app/constants'
import { pickByTheme } from 'app/utils'

export type LoanHomeAppearance = 'light' | 'dark'

/** A small fact under a card's amount. */
export interface ExtraInfoItem {
  icon?: string
  iconDark?: string
  title?: string
  subTitle?: string
}

/** A loan product of the home. The card uses the texts, the home's actions use the links. */
export interface LoanHomeProduct {
  /** Selects the card and its theme token. */
  style?: string
  loanProduct?: string
  accountType?: number
  productSubId?: number | string
  /** "canBorrow", "borrowed", "needApply", "frozen", "underReview", "declined", "assessment" or "calculating". */
  status?: string
  isOtherLoan?: boolean
  groupTitle?: string

  productIcon?: string
  productIconDark?: string
  productTitle?: string
  productSubTitle?: string
  cardStatusTitle?: string
  /** On the tab above the card. */
  topTitle?: string
  amountTitle?: string
  /** In minor units, as is `availableBalance`. */
  amount?: number
  availableBalance?: number
  period?: string
  periodSubTitle?: string
  periodSubTitleDark?: string
  subTitle?: string
  subTitle2?: string
  extraInfoList?: ExtraInfoItem[]
  giftImage?: string
  /** The status of an application. Both texts may contain markup. */
  applyTitle?: string
  applySubTitle?: string
  applyIcon?: string
  applyIconDark?: string
  applyId?: string
  multiLoanInfo?: unknown
  // UNCONFIRMED(back-end): the names of the two texts that only "buttonOnBottomV3" shows.
  highValueTitle?: string
  increaseTitle?: string

  button?: string
  /** 1: the button can be used. */
  enable?: number
  jumpType?: string
  jumpPath?: string
  jumpParams?: string
  iosLink?: string
  androidLink?: string
  iosLinkCard?: string
  androidLinkCard?: string

  button2?: string
  /** 0: the second button does nothing. */
  enable2?: number
  jumpType2?: string
  jumpPath2?: string
  jumpParams2?: string
  iosLink2?: string
  increaseIOSLink?: string
  increaseAndroidLink?: string
}

/** A loan on which money is owed. Amounts are in minor units. */
export interface OutstandingAccount {
  productTitle?: string
  loanProduct?: string
  accountType?: number
  cardNo?: string
  billId?: number
  outstandingBillCount?: number
  billOutstandingAmount?: number
  penalty?: number
  repaymentDateStamp?: number
}

/** The member's whole debt. */
export interface OutstandingInfo {
  /** "currentSettled", "outDays", "inDays", "today" or "delay". */
  style?: string
  title?: string
  /** In minor units. */
  amount?: number
  button?: string
  enable?: number
  coupon?: string
  subTitle?: string
  /** May contain markup. */
  subTitle2?: string
  outstandingAccounts?: OutstandingAccount[]
  /** The maximum number of accounts in the list. */
  outstandingMaxCount?: number
  waiverInfo?: unknown
}

/** One of the two large entries. */
export interface KingKongItem {
  title?: string
  /** May contain markup. */
  desc?: string
  buttonContent?: string
  image?: string
  imageDark?: string
  iosLink?: string
  jumpPath?: string
  jumpType?: string
  jumpParams?: string
}

export interface LoanNotice {
  title?: string
  icon?: string
  iconDark?: string
}

export interface AdvertisementIds {
  topAdvertisementId?: string
  topAdvertisementIdIos?: string
  bottomAdvertisementId?: string
  bottomAdvertisementIdIos?: string
}

/** The server's style for one type of card, in sections. Read it only with the readers in `theme`. */
export interface CardThemeToken {
  style?: string
  [section: string]: unknown
}

export const isBusinessLoan = (product: LoanHomeProduct) => product.accountType === ACCOUNT_TYPE.BUSINESS_LOAN
export const isKovaloCard = (product: LoanHomeProduct) => product.accountType === ACCOUNT_TYPE.KOVALO_CARD

export const isProductNeedApply = (product: LoanHomeProduct) => product.status === 'needApply'
export const isProductFrozen = (product: LoanHomeProduct) => product.status === 'frozen'
export const isProductAssessment = (product: LoanHomeProduct) => product.status === 'assessment'
export const isProductCalculating = (product: LoanHomeProduct) => product.status === 'calculating'

export const hasProductButton2 = ({ enable2 }: LoanHomeProduct) => enable2 !== undefined && enable2 !== null

const STYLES_WITH_TOP_AREA = ['buttonOnBottom', 'buttonOnBottomWithFrozen', 'buttonOnRight', 'buttonOnRightWithFrozen']

export const hasProductTopArea = ({ topTitle, style }: LoanHomeProduct) =>
  !!topTitle && STYLES_WITH_TOP_AREA.includes(style ?? '')

/** Whether a tap outside the buttons opens a business loan's own page. A link for either platform is enough. */
export const shouldTapKBLCard = (product: LoanHomeProduct) =>
  isBusinessLoan(product) &&
  (product.status === 'canBorrow' || product.status === 'borrowed') &&
  !!(product.iosLinkCard || product.androidLinkCard)?.trim()

export const getPeriodValue = ({ period }: LoanHomeProduct) => String(period ?? '').trim()

export const getPeriodSubTitle = ({ periodSubTitle, periodSubTitleDark }: LoanHomeProduct, appearance?: string) =>
  pickByTheme(appearance === 'dark', periodSubTitle, periodSubTitleDark)
