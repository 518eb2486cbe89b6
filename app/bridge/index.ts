import { CommonActions } from '@react-navigation/native'
import { onAppActiveChange } from 'app/platform/appState'
import { asked, askedWith } from 'design-kit/overlay/cover'
import { closing, frontId, noteClosed, whenInFront } from 'design-kit/overlay/portal'
import { isIOS } from 'design-kit/platform'
import {
  type AdClickEvent,
  answerWithin,
  type Bank,
  type CalendarDetails,
  type CalendarEvent,
  type DatePicker,
  nativeHost,
  type PhotoUpload,
  type RowPicker,
  sendCommand,
  type TextPicker,
  unpacked,
} from './native'
import type { Navigation } from './navigation'

export type * from './native'
export { QB_BRIDGE_RESP_CODE } from './native'
export { type Navigation, type RouteName, type RouteParams, resetTo, runTimeRoute } from './navigation'
export * from './notices'
export { useOnComeBack } from './sight'
export * from './user'

/** The key under which an analytics record names the item concerned: a product, an order, a coupon. */
// UNCONFIRMED(host): this key.
export const LOG_ITEM_INFO_KEY = 'item_info'

const ignore = () => {}

/** The app version as one number: 7.19.0 is 71900. 0 when it cannot be read. */
async function getVersionToNumber(): Promise<number> {
  try {
    const version = await nativeHost().getVersion()
    return version ? version.split('.').reduce((code, part) => code * 100 + Number.parseInt(part, 10), 0) : 0
  } catch {
    return 0
  }
}

/** The client version code that the host puts into the signed headers. */
async function getVersionCode(): Promise<number> {
  const code = JSON.parse(nativeHost().getHttpHeaderInfo('version')).QB_CLIENT_VER_CODE
  if (code == null) throw new Error('QB_CLIENT_VER_CODE not found in headers')
  if (typeof code === 'number') return code
  const digits = Number.parseInt(String(code), 10)
  if (Number.isNaN(digits)) throw new Error(`Invalid version code format: ${code}`)
  return digits
}

/** How long further presses do not reach the host, in ms. Then they do: it may have ignored the first. */
const NEXT_PRESS = 1000
/** How long a busy phone may take to close a container, in ms. */
const CONTAINER_CLOSES = 5000

/** Closes the container in front with this function. A second tap must not take the one beneath along. */
export function closeContainer(close: () => void) {
  const id = frontId()
  if (closing.has(id)) return
  closing.add(id)
  const start = performance.now()
  // On Android the app then leaves the foreground, and comes back with the container beneath. Under a page of the host it
  // has left already. If it comes back at once, that page has just closed, and this container is still about to close.
  let hasLeft = false
  const stop = onAppActiveChange(isActive => {
    if (!isActive) hasLeft = true
    else if (hasLeft || performance.now() - start > NEXT_PRESS) {
      stop()
      closing.delete(id)
      noteClosed(id)
    }
  })
  setTimeout(() => hasLeft || closing.delete(id), NEXT_PRESS)
  setTimeout(() => hasLeft || stop(), CONTAINER_CLOSES)
  close()
}

/** The host closes the layer, whatever its stack holds. */
const exit = () => closeContainer(() => nativeHost().exit())

/** Goes back one screen; at the first one the container closes, as soon as it is in front. */
function pop(navigation: Navigation) {
  // A second tap, while the screen is already leaving, must not take the next one along.
  if (!navigation.isFocused()) return
  if (navigation.canGoBack()) return navigation.goBack()
  // If it had to wait, the member may have gone on from here.
  whenInFront(navigation.getId(), () => navigation.isFocused() && !navigation.canGoBack() && exit())
}

/** Back to the host's first page, or to the stack's first screen on hosts that lack this. */
function popToNativeRoot(navigation: Navigation) {
  const host = nativeHost()
  if (host.popToRoot) return host.popToRoot()
  const state = navigation.getState()
  if (state?.routes[0])
    navigation.dispatch(CommonActions.reset({ ...state, index: 0, routes: state.routes.slice(0, 1) }))
}

/** Moves a credit application to its next step on the host. */
async function jump2NextRouter(route = ''): Promise<void> {
  try {
    const version = await getVersionToNumber()
    if (version < 51600) nativeHost().jump2NextRouter()
    else if (version >= 51700) await sendCommand({ group: 'credit', id: 'route' })
    else nativeHost().jump2NextRouter(route)
  } catch {
    // The host stays on its step; the user can go on from there.
  }
}

/** Everything that the host does for the layer. Methods without a result return before the host has finished. */
const RNBridge = {
  /** Sends a command of the generic channel. Resolves with the reply on success, rejects with it otherwise. */
  nativeBridge: sendCommand,
  getVersionToNumber,
  getVersionCode,

  pop,
  popToNativeRoot,
  jump2NextRouter: (route?: string): void => void jump2NextRouter(route),
  /** Opens a host path, a deep link, a store link, a system page or a screen of this layer. */
  navigateToPage: (path: string, params: object = {}) => nativeHost().navigateToPage(path, params),
  /** Opens a host page. Calls `onResult` with that page's result, which may be null, or `onCancel` if the user leaves. */
  navigateToPageForResult: <T = unknown>(
    path: string,
    params: object | null | undefined,
    requestCode: number | null | undefined,
    onResult: (data: T) => void,
    onCancel: () => void = ignore,
  ) =>
    nativeHost().navigateToPageForResult(
      path,
      params ?? {},
      requestCode ?? 0,
      ...askedWith(data => onResult(unpacked(data) as T), onCancel),
    ),
  exit,
  /** Closes the layer's page behind the host page that was just opened. */
  popPrevAnimation: (animated: boolean) => nativeHost().popPrevAnimation(animated),
  jumpCreditProcess: () => nativeHost().jumpCreditProcess(),
  /** Opens the page where a coupon is used. */
  jumpCouponRouter: (couponType: string, androidLink: string) => nativeHost().jumpCouponRouter(couponType, androidLink),
  updateRnDebugModuleName: (routeName: string) => nativeHost().updateRnDebugModuleName(routeName),

  /** Toasts take a reply's message as it is; without one there is nothing to show. */
  showShortToast: (text: string | null | undefined) => {
    if (text) nativeHost().showShortToast?.(text)
  },
  showLongToast: (text: string | null | undefined) => {
    if (text) nativeHost().showLongToast(text)
  },
  /** The host's progress overlay, for iOS; Android shows the kit's page loader. */
  showHud: (visible: boolean) => nativeHost().showHud(visible),
  /** The host's full-screen loader, with a message if given. */
  showVeltoCashLoaing: (message = '') => nativeHost().showVeltoCashLoaing(message),
  dismissVeltoCashLoading: () => nativeHost().dismissVeltoCashLoading(),
  /** Resolves with the chosen text. This picker and the next three reject when the user cancels. */
  showCommonPopViewWithArray: (picker: TextPicker) => asked(nativeHost().showCommonPopViewWithArray(picker)),
  /** Resolves with the chosen row as JSON text. */
  showSingleColumnPopView: (picker: RowPicker) => asked(nativeHost().showSingleColumnPopView(picker)),
  /** A month or date picker; resolves with the chosen time in ms. */
  showDatePicker: async (picker: DatePicker) => Number(await asked(nativeHost().showDatePicker(picker))),
  /** A day picker; resolves with the chosen time in ms. */
  showDatePickerByMode: async (picker: DatePicker) => Number(await asked(nativeHost().showDatePickerByMode(picker))),
  /** The host's alert with two buttons, for iOS; rejects on cancel. */
  showChooseAlear: (message: string, title: string | null | undefined, cancelText: string, confirmText: string) =>
    asked(nativeHost().showChooseAlear(message, title ?? '', cancelText, confirmText)),
  selectBank: (onOk: (bank: Bank | null) => void, onCancel: () => void = ignore) =>
    nativeHost().selectBank(...askedWith(bank => onOk(unpacked(bank) as Bank | null), onCancel)),
  /** iOS: takes or picks a photo and uploads it. */
  uploadPhotoWith: (
    fromCamera: boolean,
    isPrivate: boolean,
    onDone: (upload: PhotoUpload) => void,
    onCancel: () => void = ignore,
  ) => nativeHost().uploadPhotoWith(fromCamera, isPrivate, ...askedWith(onDone, onCancel)),
  /** `onDone` gets the capture's record, or a record whose `result` is that record as JSON text; `onError` the latter. */
  faceCapture: (
    options: { scene: number | string },
    onDone: (capture: unknown) => void,
    onError: (failure: unknown) => void = ignore,
  ) => nativeHost().faceCapture(options, ...askedWith(onDone, onError)),
  /** iOS: an advertisement on top of the screen. */
  showIOSImagePopAd: (slotId: string, onClick: (clickedAd: AdClickEvent) => void) =>
    nativeHost().showIOSImagePopAd(slotId, onClick),
  /** Light (true) or dark text in the iOS status bar; nothing on Android. */
  setIOSStatusBarStyle: (lightContent: boolean, isDarkMode = false) => {
    if (isIOS()) nativeHost().setIOSStatusBarStyle(lightContent, isDarkMode)
  },
  /** In points. */
  statusBarHeight: () => nativeHost().statusBarHeight(),

  logEvent: (name: string, record: object = {}) => nativeHost().logEvent(name, record),
  logClickEvent: (name: string, record: object = {}) => nativeHost().logClickEvent(name, record),
  logViewEvent: (name: string, record: object = {}) => nativeHost().logViewEvent(name, record),

  /** The signed-in user as JSON text; empty when nobody is signed in. */
  getUserInfo: () => nativeHost().getUserInfo?.() ?? '',
  /** JSON text with `manufacturer` and `model`. */
  getPhoneInfo: () => nativeHost().getPhoneInfo(),
  /** 0 development, 1 test, 2 site production, 3 production, 4 pre-production; undefined on hosts that lack this. */
  getAppEnv: () => nativeHost().getAppEnv?.(),
  /** The back-end's base address. */
  getBaseURL: () => nativeHost().getBaseURL(),
  /** The base address of the partner bank's web pages. */
  getVeltoBaseURL: () => nativeHost().getVeltoBaseURL(),
  /** Three numbers joined by points; "&" and a build number may follow. */
  getVersion: () => nativeHost().getVersion(),
  getAppVersion: () => nativeHost().getAppVersion(),
  /** The signed headers for a text, as JSON text; a request may have no text. */
  getHttpHeaderInfo: (text?: string) => nativeHost().getHttpHeaderInfo(text),
  getHttpRequestHeaderInfo: (text?: string) => nativeHost().getHttpRequestHeaderInfo(text),
  /** The country code; undefined on hosts that lack this, which then counts as "NG". */
  getCountryLocale: () => nativeHost().getCountryLocale?.(),
  /** The phone's time-zone offset, sent to the back-end as it is. */
  getTimeZoneOffsetStamp: () => nativeHost().getTimeZoneOffsetStamp(),
  /** Whether the host has the stand-alone phone-financing home. */
  isMobileInstallmentStandaloneAvailable: async () => {
    const answer = nativeHost().isMobileInstallmentStandaloneAvailable?.()
    return answer ? answerWithin(3000, answer, 'The host gave no answer: timeout') : false
  },

  navigateToLoginOrRegisterPage: () => nativeHost().navigateToLoginOrRegisterPage(),
  /** The regulator's validation dialog, for the request at `url`; `validation` is JSON text. */
  navigateToCBNDialog: (url: string, validation?: string) => nativeHost().navigateToCBNDialog(url, validation),
  /** The host checks whether the user has to verify first, and calls back if so. */
  onComplianceVerification: (onRequired: () => void) => nativeHost().onComplianceVerification(onRequired),

  callPhone: (phoneNumber: string) => nativeHost().callPhone(phoneNumber),
  gotoSystemSetting: (action: string) => nativeHost().gotoSystemSetting(action),
  goToNotificationSettingPage: () => nativeHost().goToNotificationSettingPage(),
  areNotificationsEnabled: (onResult: (enabled: boolean) => void, onError: () => void = ignore) =>
    nativeHost().areNotificationsEnabled(onResult, onError),
  /** `begin` and `end` in ms. */
  insertCalendarEvent: (begin: number, end: number, details: CalendarDetails) =>
    nativeHost().insertCalendarEvent(begin, end, details),
  /** iOS: several reminders with one text. */
  insertCalendarEventWithParamsArray: (title: string, description: string, times: number[]) =>
    nativeHost().insertCalendarEventWithParamsArray(title, description, times),
  /** iOS: several reminders, each with its own text. */
  insertCalendarEventsWithParamsArray: (events: CalendarEvent[], onSuccess: () => void, onFailure: () => void) =>
    nativeHost().insertCalendarEventsWithParamsArray(events, onSuccess, onFailure),
  /** The host's share sheet; `extras` is JSON text. */
  commonShareDialog: (businessType: string, text: string, extras: string) =>
    nativeHost().commonShareDialog(businessType, text, extras),
  postEventBus: (event: { eventType: number; eventContent?: unknown }) => nativeHost().postEventBus(event),
  /** Checks a payment method again after a card was bound by paying; both arguments are JSON text. */
  reCheckPaymentMethod: (paymentMethod: string, payReply: string) =>
    nativeHost().reCheckPaymentMethod(paymentMethod, payReply),
}

export default RNBridge
