import RNBridge, { type BridgeReply } from 'app/bridge'
import { getBridgeParams } from 'app/bridge/commands'
import { LOAN_PRODUCT } from 'app/constants'
import { is_obj } from 'app/utils'
import { isIOS } from 'design-kit'

/** The host's commands for a credit application. */

const ask = <Entry>(id: string, args?: object) => RNBridge.nativeBridge<Entry>(getBridgeParams('credit', id, args))

/** For commands that the application does not depend on: errors are ignored. */
const tell = (id: string, args?: object) => void ask(id, args).catch(() => {})

/** Resolves with undefined on failure. The callers want a record in `entry` as JSON text. */
const query = (key: string, args?: object): Promise<BridgeReply<string> | undefined> =>
  ask<string>('creditManager', { key, ...args }).then(
    reply => (is_obj(reply.entry) ? { ...reply, entry: JSON.stringify(reply.entry) } : reply),
    () => undefined,
  )

/** `entry` is the JSON text to submit the application with. `routeTag` is its customer tag. */
export const getSubmitReqInfo = (applyId: string, loanProduct: string, routeTag: string, channelEnum: string) =>
  query('submitReqInfo', { applyId, loanProduct, routeTag, channelEnum })

/** `entry` is the JSON text of the device's record, which may have `latitude` and `longitude`. */
export const getDeviceInfo = (applyId: string, loanProduct: string, lat: string, lon: string, creditType: string) =>
  query('deviceInfo', { applyId, loanProduct, lat, lon, creditType })

/** `entry` is a JSON text with `pictNum` and `videoNum`, the numbers of pictures and videos on the phone. */
// UNCONFIRMED(host): the key "mediaInfo".
export const getMediaInfo = () => query('mediaInfo')

/** Tells the host about a run that this layer drives. `routeInfoList` is JSON text. */
export const syncCreditData = (
  applyId: string,
  loanProduct: string,
  customerTag: string,
  bindCard: boolean,
  serviceOperate: string,
  routeInfoList: string,
): void =>
  tell('creditManager', {
    key: 'syncCreditData',
    applyId,
    loanProduct,
    customerTag,
    bindCard,
    serviceOperate,
    routeInfoList,
  })

/**
 * Lets the host ask the user to authorise an application. The answer arrives as the notice "NoticeRNCreditAuth" or
 * "NoticeRNCreditAuthFail". Rejects when the host cannot ask.
 */
// UNCONFIRMED(host): the command "auth".
export const getCreditAuth = () => ask('auth')

/** The blocking loader of loan screens. */
export const showLoading = () => RNBridge.showVeltoCashLoaing()
export const dismissLoading = () => RNBridge.dismissVeltoCashLoading()

/** Closes the host's screens of an application for the card product. */
// UNCONFIRMED(host): the command "popCardProcess".
export const popQBCardCreditProcess = () => tell('popCardProcess')

/** The host's result screen of the card-linked credit line. */
// UNCONFIRMED(host): the command "result".
export const showVeltoCreditResult = (result: object) => tell('result', result)

/** Asks the host to move along a route. `routeInfo` is sent back unchanged. */
const move =
  <Step>(key: string, step: 'routeInfo' | 'curRouteId') =>
  (value: Step) =>
    // UNCONFIRMED(host): the command "router".
    tell('router', { key, [step]: value })

/** iOS, business loan: the host drives the route. */
export const navigateNext = move<unknown>('navigateNext', 'routeInfo')
export const navigatePre = move<unknown>('navigatePre', 'routeInfo')

/** iOS, in a run that this layer has started: for steps after which the host opens the next page. */
export const navigateNextFromRN = move<string | undefined>('navigateNextFromRN', 'curRouteId')
export const navigatePreFromRN = move<string | undefined>('navigatePreFromRN', 'curRouteId')

/** From this version on, the host drives the business loan's route on iOS, with its own record of the step. */
const BUSINESS_ROUTE_VERSION = 60800

export const isHostBusinessRoute = (loanProduct?: string, versionCode?: number | string) =>
  isIOS() &&
  loanProduct === LOAN_PRODUCT.KOVALO_BUSINESS_LOAN &&
  typeof versionCode === 'number' &&
  versionCode >= BUSINESS_ROUTE_VERSION

interface NextStep {
  loanProduct?: string
  versionCode?: number | string
  routeInfo?: unknown
  /** The route name of the step that the user leaves. */
  defaultNextPath?: string
}

/** Asks the host to open the next step, in the way that it supports for the product. */
export function smartNavigateNext({ loanProduct, versionCode, routeInfo, defaultNextPath }: NextStep) {
  if (isHostBusinessRoute(loanProduct, versionCode)) navigateNext(routeInfo)
  else RNBridge.jump2NextRouter(defaultNextPath)
}

/**
 * Answers to the host's route notices: the current position, and how to open the step there. `node` is the JSON text of
 * the step with its neighbours or, in a run that this layer has started, the step's id.
 */
// UNCONFIRMED(host): the command "router".
const answer = (key: string) => (node: string, page?: string) => tell('router', { key, node, page })

/** `page` contains the descriptors of all pages as JSON text, or is empty. */
export const routerStart = answer('routerStart')
export const routerStartFromRN = answer('routerStartFromRN')
/** `page` is the link of the step's page. */
export const routerNext = answer('routerNext')
export const routerNextFromRN = answer('routerNextFromRN')
export const routerPre = answer('routerPre')
export const routerPreFromRN = answer('routerPreFromRN')
/** There is no further step. */
export const routerEnd = answer('routerEnd')
