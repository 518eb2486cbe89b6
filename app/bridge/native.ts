import { fromJson } from 'app/utils/data/readers'
import { asked } from 'design-kit/overlay/cover'
import { NativeModules } from 'react-native'

/** The host's reply codes. */
// UNCONFIRMED(host): the codes `FAILED` and `REJECT`.
export const QB_BRIDGE_RESP_CODE = { SUCCESS: 0, FAILED: 1, REJECT: 2 }

/** One command of the host's generic channel. */
export interface BridgeMessage {
  /** The service family, such as "picker" or "storage". */
  group: string
  id: string
  args?: object | null
  /** Some permission commands carry their arguments here instead. */
  params?: object
}

/** The host's answer to a command. */
export interface BridgeReply<T = unknown> {
  /** 0 on success, -1 when the user cancelled, otherwise another code of the host. */
  code: number
  /** The command's result; each command has its own type. A record or list is never JSON text. */
  entry: T
  /** A short word: "cancel", or a text with "sizeLimitError" when a file was too large. */
  msg?: string
  /** The host's error text. */
  message?: string
}

export interface TextPicker {
  listData: string[]
  selectedIndex: number
  title: string
}

export interface RowPicker {
  listData: { stateCode: string; stateName: string }[]
  selectedIndex: number
  title: string
}

/** Times in ms. */
export interface DatePicker {
  selectDate?: number
  startDate: number
  endDate: number
  title: string
}

export interface Bank {
  bankCode: string
  bankName: string
  /** The address of the bank's logo. */
  bankUrl: string
}

/** `message` is "success" when `result` holds the uploaded address or addresses. */
export interface PhotoUpload {
  message: string
  result: string | string[]
}

export interface CalendarEvent {
  beginTimeMillis: number
  endTimeMillis: number
  title: string
  description: string
}

export interface CalendarDetails {
  title: string
  description: string
  allDay: boolean
  /** Android only, as is `minutes`. */
  eventLocation?: string
  /** How long before the event the phone reminds. */
  minutes?: number
}

/** Where a tapped advertisement leads. */
export interface AdClickEvent {
  /** "01" a page of the app, which also holds when it is missing; "02" a web page inside the app; "03" one outside. */
  jumpType?: string
  /** A host path, a deep link, a web address, or a path under the web-page base. */
  relativeUrl?: string
}

/**
 * The host's module `ZOZIRuzara`. Its methods take a fixed number of arguments, callbacks last; what a caller of the
 * bridge leaves out arrives as an empty record, an empty text, 0, false or a callback that does nothing. Of a pair of
 * callbacks the host calls one, once. Members with a question mark are missing on some hosts.
 */
export interface NativeHost {
  /** Resolves with a `BridgeReply`, usually as JSON text. */
  bridgeToNative(command: BridgeMessage): Promise<string | BridgeReply>

  navigateToPage(path: string, params: object): void
  navigateToPageForResult(
    path: string,
    params: object,
    requestCode: number,
    onResult: (data: unknown) => void,
    onCancel: () => void,
  ): void
  /** Closes the container that shows the layer. */
  exit(): void
  popToRoot?(): void
  popPrevAnimation(animated: boolean): void
  /** The next step of a credit application; hosts before 5.16 take no route. */
  jump2NextRouter(route?: string): void
  jumpCreditProcess(): void
  jumpCouponRouter(couponType: string, androidLink: string): void
  updateRnDebugModuleName(routeName: string): void

  showShortToast?(text: string): void
  showLongToast(text: string): void
  showHud(visible: boolean): void
  showVeltoCashLoaing(message: string): void
  dismissVeltoCashLoading(): void
  /** The pickers and the alert reject when the user cancels. */
  showCommonPopViewWithArray(picker: TextPicker): Promise<string>
  /** Resolves with the chosen row as JSON text. */
  showSingleColumnPopView(picker: RowPicker): Promise<string>
  showDatePicker(picker: DatePicker): Promise<number | string>
  showDatePickerByMode(picker: DatePicker): Promise<number | string>
  showChooseAlear(message: string, title: string, cancelText: string, confirmText: string): Promise<unknown>
  selectBank(onOk: (bank: Bank) => void, onCancel: () => void): void
  /** iOS only. */
  uploadPhotoWith(
    fromCamera: boolean,
    isPrivate: boolean,
    onDone: (upload: PhotoUpload) => void,
    onCancel: () => void,
  ): void
  faceCapture(
    options: { scene: number | string },
    onDone: (capture: unknown) => void,
    onError: (failure: unknown) => void,
  ): void
  /** iOS only. */
  showIOSImagePopAd(slotId: string, onClick: (clickedAd: AdClickEvent) => void): void
  /** iOS only. */
  setIOSStatusBarStyle(lightContent: boolean, isDarkMode: boolean): void
  statusBarHeight(): number

  logEvent(name: string, record: object): void
  logClickEvent(name: string, record: object): void
  logViewEvent(name: string, record: object): void

  /** JSON text; undefined if nobody is signed in. */
  getUserInfo?(): string | null | undefined
  /** JSON text with `manufacturer` and `model`. */
  getPhoneInfo(): string
  /** 0 development, 1 test, 2 site production, 3 production, 4 pre-production. */
  getAppEnv?(): number
  getBaseURL(): string
  getVeltoBaseURL(): string
  /** Three numbers joined by points; "&" and a build number may follow. */
  getVersion(): Promise<string>
  getAppVersion(): string
  /** The signed headers for a text, as JSON text. A POST without a body has no text. */
  getHttpHeaderInfo(text?: string): string
  getHttpRequestHeaderInfo(text?: string): string | Promise<string>
  getCountryLocale?(): string
  getTimeZoneOffsetStamp(): number | string
  isMobileInstallmentStandaloneAvailable?(): Promise<boolean>

  navigateToLoginOrRegisterPage(): void
  /** The regulator's validation dialog, for the request at `url`. */
  navigateToCBNDialog(url: string, validation?: string): void
  /** `onRequired` is called when the user has to verify first. */
  onComplianceVerification(onRequired: () => void): void

  callPhone(phoneNumber: string): void
  gotoSystemSetting(action: string): void
  goToNotificationSettingPage(): void
  areNotificationsEnabled(onResult: (enabled: boolean) => void, onError: () => void): void
  insertCalendarEvent(begin: number, end: number, details: CalendarDetails): void
  /** iOS only. */
  insertCalendarEventWithParamsArray(title: string, description: string, times: number[]): void
  /** iOS only. */
  insertCalendarEventsWithParamsArray(events: CalendarEvent[], onSuccess: () => void, onFailure: () => void): void
  commonShareDialog(businessType: string, text: string, extras: string): void
  postEventBus(event: { eventType: number; eventContent?: unknown }): void
  reCheckPaymentMethod(paymentMethod: string, payReply: string): void
}

/**
 * The host's module `QBNoticeToRNManager`. Its notices arrive as device events: a stand-in sends one with
 * `DeviceEventEmitter.emit(name, payload)`.
 */
export interface NativeNotices {
  addListener(name: string): void
  removeListeners(count: number): void
}

/**
 * The host's module `QBAdManager`, on Android: there the picture that covers the screen has a module of its own. Some
 * hosts lack it.
 */
export interface NativeAds {
  showInterstitialAdView(slotId: string, onClick: (clickedAd: AdClickEvent) => void): void
}

/** Looked up at each call: the simulator and tests install their own. */
export const nativeHost = (): NativeHost => NativeModules.ZOZIRuzara
// UNCONFIRMED(host): the module name `QBAdManager`.
export const nativeAds = (): NativeAds | undefined => NativeModules.QBAdManager
export const nativeNotices = (): NativeNotices => NativeModules.QBNoticeToRNManager

/** Commands for which the host shows something over a part of the screen; the layer's dialogs hide until the answer. */
const QUESTIONS = new Set([
  'contact/pick',
  'contactInfo/get',
  'faceCapture/open',
  'file/upload',
  'photo/upload',
  'picker/calendar',
  'picker/cascade',
  'picker/date',
  'picker/dateRange',
  'picker/some',
  'picker/time',
  'selectBank/select',
  'share/open',
  'shareCommon/share',
  'shareCommon/shareImage',
  'verification/start',
])

/** How long the host may take to answer commands that show nothing, in ms. Others may wait for the member. */
const LIMITS: Record<string, number | undefined> = {
  // It may collect data about the phone first.
  'businessLoan/getDeviceInfo': 60_000,
  'credit/backToRnModule': 3000,
  'credit/creditManager': 60_000,
  'credit/openRnPage': 3000,
  'location/get': 10_000,
  'storage/get': 10_000,
  'vod/bankSDKManager': 60_000,
  // The bank's own client gives up first, and then says so.
  'vod/VODNetworking': 90_000,
}

/** Rejects if there is no answer after `limit` ms. A later one is ignored. */
export function answerWithin<Answer>(limit: number, answer: Answer | Promise<Answer>, message: string) {
  return new Promise<Answer>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(message)), limit)
    Promise.resolve(answer)
      .finally(() => clearTimeout(timer))
      .then(resolve, reject)
  })
}

/** Hosts send a record or a list as it is or as JSON text. Any other text, such as a number or a token, stays a text. */
export function unpacked(value: unknown): unknown {
  const content = fromJson(value)
  return typeof content === 'object' ? content : value
}

/** Sends a command. Resolves with the host's reply on success and rejects with it otherwise, also on cancel. */
export async function sendCommand<T = unknown>(command: BridgeMessage): Promise<BridgeReply<T>> {
  const name = `${command.group}/${command.id}`
  const limit = LIMITS[name]
  let answering = nativeHost().bridgeToNative(command)
  if (QUESTIONS.has(name)) answering = asked(answering)
  if (limit) answering = answerWithin(limit, answering, 'The host gave no answer: timeout')
  const answer = await answering
  const reply = typeof answer === 'string' ? JSON.parse(answer) : answer
  // Callers read `code` and `msg` of what they catch, so an empty answer must not reach them.
  if (reply?.code !== QB_BRIDGE_RESP_CODE.SUCCESS) throw reply ?? new Error('The host gave no answer')
  return { ...reply, entry: unpacked(reply.entry) }
}
