import { isIOS } from 'design-kit/platform'
import type { BridgeMessage } from './native'

/** Builders of the commands that several features send with `nativeBridge`, which resolves with the command's result. */

export const getBridgeParams = (group: string, id: string, args?: object): BridgeMessage => ({
  group,
  id,
  args: { ...args },
})

/** An option of a cascade picker. Android wants the name alone, iOS `children` as well (empty on the last level). */
export interface CascadeOption {
  name: string
  children?: CascadeOption[]
  [field: string]: unknown
}

/** The result is the list of chosen indices, one for each level. */
export const openCascadePicker = (args: { title: string; data: CascadeOption[] }) => ({
  group: 'picker',
  id: 'cascade',
  args,
})

/** `min`, `max` and the chosen time in ms. */
export const openDatePicker = (args: { min: number; max: number }) => ({ group: 'picker', id: 'date', args })

/** `status` is a switch on iOS and the status number on Android. */
export const setInterestDisabled = (status: boolean | number) => ({
  group: 'setRequestInterestDisable',
  id: 'set',
  args: { param: isIOS() ? { interestSwitchStatus: status } : status },
})

/** Hands a response code that ended the session to the host. */
export const handleGlobalRespCode = (respCode: string, respMsg?: string) => ({
  group: 'session',
  id: 'globalRespCode',
  args: { respCode, respMsg: respMsg ?? '' },
})

export const checkCameraStatus = () => ({ group: 'check', id: 'cameraStatus' })

export const checkPermission = (key: string) => ({ group: 'permission', id: 'check', args: { key } })

/** A value from the host's settings: on Android the stored text, on iOS perhaps the value itself. */
export const getConfigByKey = (key: string) => ({ group: 'storage', id: 'get', args: { key } })

export const saveConfigByKey = (key: string, value: unknown) => ({ group: 'storage', id: 'save', args: { key, value } })

/** The result has the uploaded file's address as `photoUrl`. */
export const upload = (imagePath: string, isPrivate: boolean, isNeedDealPath = false) => ({
  group: 'photo',
  id: 'uploadfilesync',
  args: { imagePath, isPrivate, isNeedDealPath },
})

interface ShareOptions {
  shareTitle?: string
  shareText?: string
  shareParams?: unknown
  showCopyLink?: boolean
  showQrCode?: boolean
  showMore?: boolean
  ignoreContact?: boolean
}

/** The host's share sheet. */
export const share = (businessType: number | string, options: ShareOptions) => ({
  group: 'shareCommon',
  id: 'share',
  args: {
    businessType,
    title: options.shareTitle,
    shareText: options.shareText,
    params: options.shareParams,
    showCopyLink: options.showCopyLink ?? false,
    showQrCode: options.showQrCode ?? false,
    showMore: options.showMore ?? false,
    ignoreContact: options.ignoreContact ?? false,
  },
})

/** Sends an event to the host's other pages. */
export const sendNotifyByKey = (
  key: string,
  loanProduct?: string,
  channelEnum?: string,
  successUrl?: string,
  errorUrl?: string,
  pendingUrl?: string,
  applyId?: string | number,
) => ({
  group: 'notify',
  id: 'send',
  args: {
    key,
    loanProduct,
    channelEnum,
    successUrl,
    errorUrl,
    pendingUrl,
    ...(applyId && { applyId: String(applyId) }),
  },
})

/** The result has a `faceToken`, which is empty when the capture failed. */
export const openFaceCapture = (
  scene: string,
  closeWhenComplete: boolean,
  needErrorHandler = false,
  darkEnable = true,
) => ({ group: 'faceCapture', id: 'open', args: { scene, closeWhenComplete, needErrorHandler, darkEnable } })

export const savePhoto = (images: unknown, type: number) => ({ group: 'photo', id: 'save', args: { images, type } })

export const shareImage = (imagePath: string) => ({ group: 'shareCommon', id: 'shareImage', args: { imagePath } })

/** The result has a `filePath`: the copy of the animation on the phone. */
export const getLottieFile = (filePath: string) => ({ group: 'lottie', id: 'getFile', args: { filePath } })

export const sendEventToNative = (eventCode: string | number, params = '') => ({
  group: 'event',
  id: 'send',
  args: { eventCode, params },
})

/** The swipe back; off around a step that must not be left by swiping. */
export const setPopGesture = (isEnabled: boolean) => ({ group: 'popGesture', id: 'set', args: { isEnabled } })

/** Ends the loading dialog behind which the host opens some screens. */
export const hideLoadingDialog = () => ({ group: 'loadingDialog', id: 'hide' })

/** The result is the chosen bank. */
export const selectBank = () => ({ group: 'selectBank', id: 'select' })

export const logEvent = (eventId: string, eventDataValue: unknown) => ({
  group: 'logEvent',
  id: 'upload',
  args: { eventId, eventDataValue },
})

/** The host's order detail page, for an order or a whole result record. */
export const openOderDetail = (fields: object) => ({ group: 'orderDetail', id: 'open', args: { ...fields } })
