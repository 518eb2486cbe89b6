import type { AdClickEvent, NativeHost } from 'app/bridge'
import { askToSignIn, orCancel, pickBank, pickPhoto, share } from './choices'
import { runCommand } from './commands'
import { BASE_URL, facts, fullVersion, statusBarHeight } from './facts'
import { signedHeaders } from './headers'
import { openPage, showPage } from './pages'
import { ask, showToast, stage, topLayer } from './stage'

const nothing = () => {}

/** A picture over the screen. A tap on it calls `onClick` with the advertised page. */
export async function showAd(slotId: string, onClick: (clickedAd: AdClickEvent) => void) {
  if (facts.hasPopUpAds && (await ask('ad', { slotId }))) onClick({ jumpType: '01', relativeUrl: '/main/offers' })
}

const pickDate: NativeHost['showDatePicker'] = ({ title, startDate, endDate, selectDate }) =>
  orCancel(ask('date', { title, min: startDate, max: endDate, chosen: selectDate ?? endDate }))

/** The host's native functions for the layer. `./index` records each call first. */
export const operations: Required<NativeHost> = {
  bridgeToNative: async command => JSON.stringify(await runCommand(command)),

  navigateToPage: showPage,
  navigateToPageForResult: (path, params, _requestCode, onResult, onCancel) =>
    void openPage(path, params).then(result => onResult(JSON.stringify(result)), onCancel),
  exit: () => topLayer()?.leave(),
  popToRoot() {
    for (const surface of stage.getState().surfaces.slice(1)) surface.leave()
  },
  popPrevAnimation: () => topLayer()?.leave(),
  jump2NextRouter: (route = '') => showPage('credit/next-step', { route }),
  jumpCreditProcess: () => showPage('credit/process'),
  jumpCouponRouter: (couponType, androidLink) => showPage(androidLink || 'coupon/use', { couponType }),
  updateRnDebugModuleName: nothing,

  showShortToast: text => showToast(text),
  showLongToast: text => showToast(text, 3500),
  showHud: visible => stage.setState({ loader: visible ? '' : undefined }),
  showVeltoCashLoaing: message => stage.setState({ loader: message }),
  dismissVeltoCashLoading: () => stage.setState({ loader: undefined }),
  async showCommonPopViewWithArray({ title, listData, selectedIndex }) {
    const options = listData.map(label => ({ label }))
    const [index = 0] = await orCancel(ask('wheels', { title, options, chosen: [selectedIndex] }))
    return listData[index] as string
  },
  async showSingleColumnPopView({ title, listData, selectedIndex }) {
    const options = listData.map(({ stateName }) => ({ label: stateName }))
    const [index = 0] = await orCancel(ask('wheels', { title, options, chosen: [selectedIndex] }))
    return JSON.stringify(listData[index])
  },
  showDatePicker: pickDate,
  showDatePickerByMode: pickDate,
  async showChooseAlear(text, title, cancelText, confirmText) {
    const button = await ask('alert', { title, text, buttons: [cancelText, confirmText] })
    if (button !== 1) throw new Error('cancel')
  },
  selectBank: (onOk, onCancel) => void pickBank().then(onOk, onCancel),
  uploadPhotoWith: (fromCamera, isPrivate, onDone, onCancel) =>
    void pickPhoto(fromCamera ? 'Camera' : 'Photos', isPrivate).then(
      result => onDone({ message: 'success', result }),
      onCancel,
    ),
  async faceCapture(_options, onDone, onError) {
    const recognised = await ask('face', {})
    if (recognised === undefined) return onError({})
    onDone(
      recognised ? { result: 1, param: 'face-token-1' } : { result: 0, errorMessage: 'The face was not recognised' },
    )
  },
  showIOSImagePopAd: showAd,
  // UNCONFIRMED(host): that the second flag lets the host's dark mode lighten the text.
  setIOSStatusBarStyle: (light, isDarkMode) =>
    stage.setState({ lightStatusBar: light || (isDarkMode && facts.isDarkMode) }),
  statusBarHeight,

  logEvent: nothing,
  logClickEvent: nothing,
  logViewEvent: nothing,

  getUserInfo: () => (facts.user ? JSON.stringify(facts.user) : ''),
  getPhoneInfo: () => JSON.stringify(facts.phone[facts.platform]),
  getAppEnv: () => facts.env,
  getBaseURL: () => BASE_URL,
  getVeltoBaseURL: () => 'https://bank-daily.kovalo.example',
  getVersion: async () => fullVersion(),
  getAppVersion: () => facts.version,
  getHttpHeaderInfo: signedHeaders,
  getHttpRequestHeaderInfo: async text => signedHeaders(text),
  getCountryLocale: () => facts.country,
  getTimeZoneOffsetStamp: () => 3_600_000,
  isMobileInstallmentStandaloneAvailable: async () => true,

  navigateToLoginOrRegisterPage: () => void askToSignIn(),
  navigateToCBNDialog: (url, validation) =>
    void ask('page', {
      title: 'Regulatory check',
      text: 'The regulator asks for this information before you go on.',
      params: { url, validation },
      action: 'Confirm',
    }),
  onComplianceVerification: onRequired => onRequired(),

  callPhone: phoneNumber => showPage('Phone', { number: phoneNumber }),
  gotoSystemSetting: action => showPage('Phone settings', { action }),
  goToNotificationSettingPage: () =>
    void ask(
      'page',
      {
        title: 'Notification settings',
        text: "The phone's own settings.",
        action: facts.notifications ? 'Turn off' : 'Turn on',
      },
      () => {
        facts.notifications = !facts.notifications
      },
    ),
  areNotificationsEnabled: onResult => queueMicrotask(() => onResult(facts.notifications)),
  insertCalendarEvent: (_begin, _end, { title }) => showToast(`Reminder added: ${title}`),
  insertCalendarEventWithParamsArray: title => showToast(`Reminders added: ${title}`),
  insertCalendarEventsWithParamsArray(events, onSuccess) {
    showToast(`${events.length} reminders added`)
    onSuccess()
  },
  commonShareDialog: () => void share(),
  postEventBus: nothing,
  reCheckPaymentMethod: () => showPage('Payment methods'),
}
