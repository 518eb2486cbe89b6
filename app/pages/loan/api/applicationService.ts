import { type Done, loanRequest, QUIET } from '../bank/request'

/** The endpoints of a credit application, from its start to its end. */

// UNCONFIRMED(back-end): that `createApplyID`, `queryLoanRoute`, `routeConfirm` and the credit engine's `submit` have
// these addresses, which are known from other operations.

interface ApplyLog {
  applyId?: string
}

/**
 * Opens an application for a page that has no credit run. The product is the page's own: "CONTACT_VERIFY", for example.
 */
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
  /** How many attempts at linking the account the user has per day. */
  creditSceneRouteBindingFailTimes?: number
}

export const createApplyID = (data: ApplyIdRequest) =>
  loanRequest<CreatedApply>({
    url: '/api/cfront/cashLoan/initApplyLog',
    method: 'post',
    data,
    ...QUIET,
  })

/** One step of an application, as the back-end lists it. */
export interface RouteInfo {
  routeId: number
  routeName: string
  /** What the step opens: a token, a host path, a link or a web page's path. The host's own steps may have none. */
  routePath?: string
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
  /** Sent back with later requests of the application. */
  customerTag?: string
  /** The steps as tokens alone. */
  routeList?: string[]
}

const ROUTE = { url: '/api/cfront/yacard/query/loanRoute', method: 'post' } as const

export const loanRoute = (data: LoanRouteRequest) => loanRequest<LoanRoute>({ ...ROUTE, data, alwaysSettles: true })

/** The same endpoint, for the credit engine. */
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

/** Reports the user's progress in a step. */
export const routeConfirm = (data: RouteEvent, options?: { hideErrorToast: boolean }) =>
  loanRequest<Done>({ url: '/api/cfront/yacard/route/confirm', method: 'post', data, alwaysSettles: true, ...options })

/** Submits an application. `data` is the host's record of the application, or the few fields of a short one. */
export const submit = (data: object) =>
  loanRequest<{ applyStatus?: number }>({
    url: '/api/cfront/cashLoan/submit',
    method: 'post',
    data,
    ...QUIET,
  })

/** Submits an application for the card-credit line. */
// UNCONFIRMED(back-end): the path of `openVeltoAccount`.
export const openVeltoAccount = (data: object) =>
  loanRequest<object>({ url: '/api/cfront/yacard/openAccount', method: 'post', data, ...QUIET })

// UNCONFIRMED(back-end): the path of `queryRaiseAmount`.
export const queryRaiseAmount = (data: { applyId: string; loanProduct: string; memberId: string }) =>
  loanRequest<object>({ url: '/api/cfront/yacard/queryRaiseAmount', method: 'post', data, ...QUIET })

/** Submits an application for several loans at once. */
// UNCONFIRMED(back-end): the path of `applyJoinDebit`.
export const applyJoinDebit = (data: { applyId?: string }) =>
  loanRequest<{ success?: boolean }>({ url: '/api/cfront/cashLoan/applyJoinDebit', method: 'post', data, ...QUIET })

// Data about the phone that belongs to an application, uploaded in the background.

const upload = (url: string, data: object) => loanRequest<Done>({ url, method: 'post', data, hideErrorToast: true })

// UNCONFIRMED(back-end): this path.
export const syncLocationInfo = (data: { applyId: string; latitude: string; longitude: string; scenes: string }) =>
  upload('/api/cfront/cashLoan/syncLocationInfo', data)

/** `data` is the host's record of the device, with the coordinates as numbers. */
// UNCONFIRMED(back-end): this path.
export const syncDeviceInfo = (data: object) => upload('/api/cfront/cashLoan/syncDeviceInfo', data)

// UNCONFIRMED(back-end): this path.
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
  /** The index of `tag` among the available relationships. */
  tagIndex?: number
}

/** The older personal-information step saves its record here too. */
export const saveContact = (
  data: { applyId?: string; loanProduct?: string } & (
    | { contacts: LoanContact[]; operateType?: string | number }
    | { personalInfo: object }
  ),
) => loanRequest<Done>({ url: '/api/cfront/yacard/saveContact', method: 'post', data, alwaysSettles: true })

/** If `data` has a value, the number belongs to a mobile network. */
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
  /** The message for the user when the PIN is wrong. */
  errorMessage?: string
  validateCount?: number
}

/** `pin` is a digest, never the digits. */
// UNCONFIRMED(back-end): the path of `checkPin`.
export const checkPin = (data: { pin: string }) =>
  loanRequest<PinCheck>({ url: '/api/cfront/member/checkPin', method: 'post', data, alwaysSettles: true })
