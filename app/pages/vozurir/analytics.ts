import RNBridge from 'app/bridge'
import { is_num } from 'app/utils'
import type { BusinessError, OrderResult } from './service'

export const ZUBI_CLIENT = 'RN'

/** Empty if the host does not return it. */
export function getAuthVersion(): string {
  try {
    return RNBridge.getAppVersion() || ''
  } catch {
    return ''
  }
}

export const getCommonAnalyticsParams = () => ({ auth_version: getAuthVersion(), client: ZUBI_CLIENT })

export const trackZubiView = (name: string, fields: object = {}) =>
  RNBridge.logViewEvent(name, { ...getCommonAnalyticsParams(), ...fields })

export const trackZubiClick = (name: string, fields: object = {}) =>
  RNBridge.logClickEvent(name, { ...getCommonAnalyticsParams(), ...fields })

/** The subject of an error dialog, with its analytics events. */
const ERROR_SCENES = {
  auth_accounttopup: { show: 'zubi_auth_accounttopup_show', click: 'zubi_auth_accounttopup_click' },
  turnon_accounttopup: { show: 'zubi_turnon_accounttopup_show', click: 'zubi_turnon_accounttopup_click' },
  qr_biz_error: { show: 'zubi_qr_biz_error_popup_show', click: 'zubi_qr_biz_error_popup_click' },
  pay_sameid: { show: 'zubi_pay_sameid_popup_show', click: 'zubi_pay_sameid_popup_click' },
  pay_limit: { show: 'zubi_pay_limit_popup_show', click: 'zubi_pay_limit_popup_click' },
} as const
export type ErrorScene = keyof typeof ERROR_SCENES

export const trackErrorDialogShow = (scene: ErrorScene) => trackZubiView(ERROR_SCENES[scene].show)

export const trackErrorDialogClick = (scene: ErrorScene, buttonName: string) =>
  trackZubiClick(ERROR_SCENES[scene].click, { button_name: buttonName })

export const trackErrorDialogClose = (scene: ErrorScene) => trackErrorDialogClick(scene, 'close')

/** The server's refusals have no code, so their texts are searched for these words. */
const SCENE_WORDS: [ErrorScene, string[]][] = [
  ['pay_sameid', ['pay yourself', 'cannot pay yourself', 'invalid payment']],
  ['pay_limit', ['daily payment limit', 'daily limit', 'maximum daily']],
]

export function resolveErrorSceneFromDto(error: BusinessError, fallback: ErrorScene = 'qr_biz_error'): ErrorScene {
  const text = `${error.title ?? ''} ${error.desc ?? ''}`.toLowerCase()
  return SCENE_WORDS.find(([, words]) => words.some(word => text.includes(word)))?.[0] ?? fallback
}

const RESULTS: Record<number, string> = { 1: 'success', 2: 'failed', 3: 'pending', 4: 'closed' }

export const mapPayResultStatus = ({ orderStatus = 0 }: OrderResult) => RESULTS[orderStatus] ?? 'unknown'

export function buildPayResultShowParams(result: OrderResult) {
  const { orderId, amount, discountAmount, payAmount, tips } = result
  const message = tips?.trim()
  return {
    result: mapPayResultStatus(result),
    ...(orderId && { order_id: orderId }),
    ...(is_num(amount) && { payment_amount: amount }),
    ...(is_num(discountAmount) && { discount_amount: discountAmount }),
    ...(is_num(payAmount) && { pay_amount: payAmount }),
    ...(message && { message }),
  }
}

/** Maps the status to whether the payment code is on. */
export const mapShowStatus = (status?: number) => (status === 1 ? 'enabled' : status === 2 ? 'disabled' : 'unknown')

export const mapLimitStatus = (isSet?: boolean) => (isSet ? 'set' : 'unset')

export const normalizeAuthStatus = (status?: number) => ([0, 1, 2].includes(status ?? -1) ? status : -1)
