import serviceInstance from 'app/request'
import { businessLoanRequest, loanRequest } from './bank/request'
import type { AdvertisementIds, LoanHomeProduct, LoanNotice, OutstandingInfo } from './cards/model'

/** The loan endpoints. Those without a toast of their own leave the refusal to the caller, who has something to say. */

/**
 * For requests behind a loader: the caller alone tells of a failure, and hears of each one, also when the host or the
 * partner bank has shown a page for it.
 */
const QUIET = { hideErrorToast: true, alwaysSettles: true }

/** The answer of a service that only says "done". */
type Done = unknown

// Credit applications

interface ApplyLog {
  applyId?: string
}

/** Opens an application for a page that has no credit run, by the page's product: "CONTACT_VERIFY", for example. */
export const initApplyLog = (data: {
  product: string
  applySource?: number
  sn?: null
  phoneLockIsInstall?: false
  channelEnum?: string
}) => loanRequest<ApplyLog>({ url: '/api/cfront/cashLoan/initApplyLog', method: 'post', data, alwaysSettles: true })

interface ApplyIdRequest {
  product: string
  applySource: number
  phoneLockIsInstall: false
  sn: null
  channelEnum: string
  deviceToken?: string
}

interface CreatedApply {
  applyId?: string
  /** 1: the credit account is open, and the application links the user's account to it. */
  sceneType?: number
  /** How many attempts at linking the user has in one day. */
  creditSceneRouteBindingFailTimes?: number
}

// UNCONFIRMED(back-end): the path of `createApplyID`.
export const createApplyID = (data: ApplyIdRequest) =>
  loanRequest<CreatedApply>({
    url: '/api/cfront/cashLoan/createApplyId',
    method: 'post',
    data,
    ...QUIET,
  })

/** One step of an application, as the back-end lists it. */
export interface RouteInfo {
  routeId: number
  routeName: string
  /** Where the step lives: a token, a host path, a link or a web page's path. */
  routePath: string
  iconUrlV2?: string
}

interface LoanRouteRequest {
  applySource: number
  loanProduct: string
  applyId?: string
  channelEnum?: string
  hadLock?: false
  cashInstallment?: boolean
  phoneLockStatus?: -1
}

interface LoanRoute {
  routeInfoList?: RouteInfo[]
  /** Goes back with later requests of the application. */
  customerTag?: string
  /** The steps as tokens alone. */
  routeList?: string[]
}

const ROUTE = { url: '/api/cfront/yacard/query/loanRoute', method: 'post' } as const

export const loanRoute = (data: LoanRouteRequest) => loanRequest<LoanRoute>({ ...ROUTE, data, alwaysSettles: true })

/** The same question, for the credit engine. */
export const queryLoanRoute = (data: LoanRouteRequest) => loanRequest<LoanRoute>({ ...ROUTE, data, ...QUIET })

/** True when the application can do without the phone operator's check. */
// UNCONFIRMED(back-end): the path of `querySkipWavecord`.
export const querySkipWavecord = () =>
  loanRequest<boolean>({ url: '/api/cfront/wavecord/skip', method: 'post', data: {}, ...QUIET })

export interface RouteEvent {
  applyId?: string
  routeId?: number | string
  event: 'ENTER' | 'NEXT' | 'SKIP'
  customerTag?: string
  routePath?: string
  data?: unknown
}

/** Tells how the user gets on in a step. */
export const routeConfirm = (data: RouteEvent, options?: { hideErrorToast: boolean }) =>
  loanRequest<Done>({ url: '/api/cfront/yacard/route/confirm', method: 'post', data, alwaysSettles: true, ...options })

/** Hands an application in. `data` is the host's record of the application, or the few fields of a short one. */
export const submit = (data: object) =>
  loanRequest<{ applyStatus?: number }>({
    url: '/api/cfront/cashLoan/submit',
    method: 'post',
    data,
    ...QUIET,
  })

/** Hands an application for the card-credit line in. */
// UNCONFIRMED(back-end): the path of `openVeltoAccount`.
export const openVeltoAccount = (data: object) =>
  loanRequest<object>({ url: '/api/cfront/yacard/openAccount', method: 'post', data, ...QUIET })

// UNCONFIRMED(back-end): the path of `queryRaiseAmount`.
export const queryRaiseAmount = (data: { applyId: string; loanProduct: string; memberId: string }) =>
  loanRequest<object>({ url: '/api/cfront/yacard/queryRaiseAmount', method: 'post', data, ...QUIET })

/** Hands in an application for several loans at a time. */
// UNCONFIRMED(back-end): the path of `applyJoinDebit`.
export const applyJoinDebit = (data: { applyId?: string }) =>
  loanRequest<{ success?: boolean }>({ url: '/api/cfront/cashLoan/applyJoinDebit', method: 'post', data, ...QUIET })

// What an application tells of the phone; it goes up unseen.

const upload = (url: string, data: object) => loanRequest<Done>({ url, method: 'post', data, hideErrorToast: true })

// UNCONFIRMED(back-end): the paths of the three `sync…Info`.
export const syncLocationInfo = (data: { applyId: string; latitude: string; longitude: string; scenes: string }) =>
  upload('/api/cfront/cashLoan/syncLocationInfo', data)

/** `data` is the host's record of the device, with the coordinates as numbers. */
export const syncDeviceInfo = (data: object) => upload('/api/cfront/cashLoan/syncDeviceInfo', data)

export const syncMediaInfo = (data: { applyId: string; scenes: string; pictNum?: number; videoNum?: number }) =>
  upload('/api/cfront/cashLoan/syncMediaInfo', data)

// UNCONFIRMED(back-end): the path of `uploadLocationInfo`.
export const uploadLocationInfo = (data: { applyId: string; latitude: number; longitude: number; live: boolean }) =>
  upload('/api/cfront/cashLoan/uploadLocationInfo', data)

// UNCONFIRMED(back-end): the path of `deviceCheck`.
export const deviceCheck = (data: { deviceToken: string; scene: string; applyId?: string; orderId?: string }) =>
  upload('/api/velto-service/mainLoan/deviceCheck', data)

// Contacts and the user's PIN

export interface LoanContact {
  nickName: string
  phone: string
  tag: string | number
  /** The place of `tag` among the relationships on offer. */
  tagIndex?: number
}

/** The older personal-information step saves its record here too. */
export const saveContact = (
  data: { applyId?: string; loanProduct?: string } & (
    | { contacts: LoanContact[]; operateType?: string | number }
    | { personalInfo: object }
  ),
) => loanRequest<Done>({ url: '/api/cfront/yacard/saveContact', method: 'post', data, alwaysSettles: true })

/** Something in `data` means that the number belongs to a mobile network. */
export const queryPhoneNumValid = (phone: string) =>
  loanRequest<unknown>({
    url: '/api/pay-route/mmo/name/queryNetwork',
    method: 'get',
    params: { phone },
    headers: { 'accept-encoding': 'gzip,deflate,br' },
    ...QUIET,
  })

interface PinCheck {
  validate?: boolean
  /** What to tell the user when the PIN is wrong. */
  errorMessage?: string
  validateCount?: number
}

/** `pin` is a digest, never the digits. */
// UNCONFIRMED(back-end): the path of `checkPin`.
export const checkPin = (data: { pin: string }) =>
  loanRequest<PinCheck>({ url: '/api/cfront/member/checkPin', method: 'post', data })

// The loan home
// UNCONFIRMED(back-end): all paths under this heading but that of `queryKovaloCardRaisedQuota`.

/** UNCONFIRMED(back-end): the name of `outstandingContentInfo`. */
export interface QueryDataInfo extends AdvertisementIds {
  productContentInfo?: LoanHomeProduct[]
  outstandingContentInfo?: OutstandingInfo
  notifyInfo?: LoanNotice
}

export const queryLoanHomeData = () =>
  loanRequest<QueryDataInfo>({
    url: '/api/velto-service/mainLoan/queryLoanHomeData',
    method: 'get',
    alwaysSettles: true,
  })

/** Gives a JSON text for each scene. */
export const queryAppMainConfig = (data: { scenes: string[] }) =>
  loanRequest<Record<string, string>>({
    url: '/api/velto-service/mainLoan/queryAppMainConfig',
    method: 'post',
    data,
    ...QUIET,
  })

interface WithdrawPreCheckRequest {
  loanProduct: string
  queryFirstLoan: boolean
  loanSource: number
  protocolType?: number
  /** In minor units. */
  loanAmount?: number
  productSubId?: number | string
}

/** What is owed, when it stands in the way of a new loan: with the texts of the alert that says so, and where to repay. */
export interface BlockingOutstanding extends OutstandingInfo {
  dialogTitle?: string
  dialogMessage?: string
  dialogSubTitle?: string
  /** In ms. */
  repaymentDate?: number | string
  iosLink?: string
  androidLink?: string
  jumpPath?: string
  jumpParams?: string
}

export interface WithdrawPreCheck {
  loanPreCheck?: {
    needRoute?: boolean
    accountType?: number
    cardNo?: string
    /** `signType` 0 is the cash loan's, 1 the installment loan's; `signStatus` 1 is still to be signed. */
    signList?: { signType?: number; signStatus?: number }[]
  }
  canCredit?: { can?: boolean; msg?: string; outstandingContentInfo?: BlockingOutstanding }
}

export const queryWithdrawPreCheckV1 = (data: WithdrawPreCheckRequest) =>
  loanRequest<WithdrawPreCheck>({
    url: '/api/velto-service/api/231215/queryWithdrawPreCheckV1',
    method: 'post',
    data,
    ...QUIET,
  })

/** Records that the member accepts a protocol. Kovalo keeps these: a member signs before the partner bank knows them. */
export const signProtocol = (data: { protocolType: number }) =>
  serviceInstance<Done>({ url: '/api/velto-service/mainLoan/signProtocol', method: 'post', data, alwaysSettles: true })

export interface LoanProductSub {
  productSubId?: number | string
  productSubID?: number | string
  /** Amounts in minor units. */
  availableBalance?: number
  amount?: number
  creditQuota?: number
  /** A worked example: a loan, and its interest for one day. */
  exampleAmount?: number
  exampleLoanDailyAmount?: number
}

/** The loan whose bill is to be repaid next. */
interface CurrentRepaymentDetail {
  loanNo?: string
  /** In ms. */
  repaymentDate?: number
  cashRepaymentInfo?: { billId?: number | string; outstandingAmount?: number; currentCleared?: boolean }
}

export interface CashLoanData {
  currentCashLoanBill?: { loanNo?: string; billId?: number | string }
  productSubs?: LoanProductSub[]
  /** `interestRatio` is the daily rate, as a fraction. */
  creditCard?: { interestRatio?: number }
  tempQuota?: number
  tempQuotaExpirationDate?: number | string
  [field: string]: unknown
}

type Manner = Partial<typeof QUIET>

export const queryCashLoanData = <Data = CashLoanData>(data: object = {}, manner?: Manner) =>
  loanRequest<Data>({ url: '/api/velto-service/mainLoan/queryCashLoanData', method: 'post', data, ...manner })

export interface InstallmentLoanData extends CashLoanData {
  currentRepaymentDetail?: CurrentRepaymentDetail
  /** For `parseMultiLoanInfo`. */
  multiLoanInfo?: unknown
  installmentLoanCardInfo?: { availableBalance?: number; ifJointDebit?: boolean | number | string }
  loanConfig?: {
    /** The daily rate, as a fraction. */
    loanRatio?: number
    maxLoanDays?: number
    /** `termSpanUnit` is "D" for days, otherwise months. */
    riskLevelResp?: { term?: number; termSpan?: number; termSpanUnit?: string }
    ifJointDebit?: boolean | number | string
  }
  ifJointDebit?: boolean | number | string
}

export const queryInstallmentLoanData = <Data = InstallmentLoanData>(data: object = {}, manner?: Manner) =>
  loanRequest<Data>({
    url: '/api/velto-service/mainLoan/queryInstallmentLoanData',
    method: 'post',
    data,
    ...manner,
  })

interface CommonOutstanding {
  cardNo?: string
  currentRepaymentDetail?: CurrentRepaymentDetail
  currentLoanCardInfo?: { billId?: number | string }
}

/** What is owed on a product; "KBL" is the business loan. */
export const queryCommonOutstanding = <Data = CommonOutstanding>(data: { productId: string }, manner?: Manner) =>
  loanRequest<Data>({
    url: '/api/velto-service/mainLoan/queryCommonOutstanding',
    method: 'post',
    data,
    alwaysSettles: true,
    ...manner,
  })

/** What the member is offered after a loan. Amounts are minor units. */
export interface BorrowAgainData {
  borrowAgainAble?: boolean
  availableOpenInstallmentLoan?: boolean
  canBorrowAccountType?: number
  loanConfig?: {
    availableAmount?: number | string
    maxLoanDays?: number
    /** The daily rate, as a fraction. */
    loanRatio?: number
    loanProduct?: string
    productSubId?: number | string
    riskLevelResp?: { term?: number }
  }
  creditCard?: { productSubId?: number | string }
}

export const queryCanBorrowAgain = (data: { currentLoanAccountType?: number }) =>
  loanRequest<BorrowAgainData>({ url: '/api/velto-service/mainLoan/queryCanBorrowAgain', method: 'post', data })

/** The coupon that serves best for the given kinds of payment. */
export const getPriority = (data: { deductionExpenseList: number[]; transTypes: string[] }) =>
  loanRequest<{ nominaValue?: number; transType?: string }>({
    url: '/api/velto-service/mainLoan/coupon/getPriority',
    method: 'post',
    data,
  })

export const queryUnfreezePopupData = () =>
  loanRequest<{ iosLink?: string; androidLink?: string; jumpType?: string }>({
    url: '/api/velto-service/mainLoan/queryUnfreezePopup',
    method: 'get',
  })

/** The product that the member can borrow from. */
export const queryBorrowLoanProduct = () =>
  loanRequest<string | { loanProduct?: string }>({
    url: '/api/velto-service/mainLoan/queryBorrowLoanProduct',
    method: 'get',
  })

export const queryKovaloCardRaisedQuota = (data: object = {}) =>
  loanRequest<{ creditQuota?: number }>({
    url: '/api/loan/api/v1/yaCard/queryKovaloCardRaisedQuota',
    method: 'post',
    data,
    hideErrorToast: true,
  })

// The business loan

interface BusinessRouteRequest {
  product: string
  channelEnum: string
}

export const preVerifyRequest = (
  data?: BusinessRouteRequest & { applicationLatitude?: number | string; applicationLongitude?: number | string },
  manner?: Manner,
) =>
  businessLoanRequest<object>({
    url: '/api/business-bff-product/merchant/loan/route/preCheck',
    method: 'post',
    data,
    alwaysSettles: true,
    ...manner,
  })

export type RouteDetailHeader = Partial<Record<'icon' | 'headerPic' | 'title' | 'subTitle', string>>

export interface RouteDetailBottom {
  title?: string
  /** Rich texts. */
  subTitle?: string
  bottomText?: string
  buttonText?: string
  /** True or 1. */
  showButton?: boolean | number
  jumpUrl?: string
}

/** A step of the review. */
export interface ProcessingNode {
  title?: string
  subTitle?: string
  /** 2 finished, 1 under way, anything else still ahead. */
  status?: number
  nodeOrder?: number
}

export interface ApprovedNode {
  /** Written out for display. */
  amount?: string
  sheetNodeList?: Partial<
    Record<'item' | 'label' | 'title' | 'name' | 'before' | 'oldValue' | 'now' | 'newValue', string | number>
  >[]
}

interface RouteDetailNodes {
  processingNodeList?: ProcessingNode[]
  approvedNode?: ApprovedNode
  rejectNode?: { subTitle?: { msg?: string }[]; remark?: string }
}

/** Where a business-loan application stands. A node of `midSection` comes before the record's own. */
export interface LoanRouteDetail extends RouteDetailNodes {
  applyId?: string
  riskResultReceived?: boolean
  /** 1 approved, 2 and 5 rejected, 3 returned. */
  checkStatus?: number
  bankName?: string
  bankAccount?: string
  /** The host link to leave for. */
  exitUrl?: string
  headerSection?: RouteDetailHeader
  midSection?: RouteDetailNodes
  bottomSection?: RouteDetailBottom
  /** Comes before that of `bottomSection`. */
  bottomText?: string
}

export const queryLoanRouteDetail = (data: BusinessRouteRequest & { applyId: string; showButton: boolean }) =>
  businessLoanRequest<LoanRouteDetail>({
    url: '/api/business-bff-product/merchant/loan/route/detail',
    method: 'post',
    data,
    alwaysSettles: true,
  })

export interface BusinessApplicationRecord {
  applyId?: string | number
  /** 1 is approved, 2 and 5 have failed. */
  applyStatus?: number | string
  /** In seconds or in ms. */
  applyCreateTime?: number | string
  /** Written out for display. */
  raiseCreditLimit?: string
}

/** One page of the merchant's applications. */
export const queryLoanRoutePage = (
  data: BusinessRouteRequest & { pageNum: number; pageSize: number; start?: number; end?: number },
) =>
  businessLoanRequest<{ list?: BusinessApplicationRecord[]; totalPage?: number; curPage?: number }>({
    url: '/api/business-bff-product/merchant/loan/route/page',
    method: 'post',
    data,
    ...QUIET,
  })

export const requestLoanCreditHome = <Home = object>() =>
  businessLoanRequest<Home>({
    url: '/api/business-bff-product/merchant/loan/credit/home',
    method: 'get',
    alwaysSettles: true,
  })
