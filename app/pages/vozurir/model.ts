import { nn_str, ok_any, ok_arr, ok_str, shortNaira } from 'app/utils'
import type { ViewStyle } from 'react-native'
import { type CODE_STATUS, FALLBACK_COPY, NO_SETTING_AMOUNT_DESC, QR_CODE_EXPIRED } from './constants'
import type { QrCode, QrCodeConfig } from './service'

export type QrState = 'normal' | 'expired' | 'offline'

/** Which face the card shows. */
export function qrStateOf(connected: boolean, qrError: boolean, code?: QrCode): QrState {
  if (!connected) return 'offline'
  return qrError || code?.qrCodeStatus === QR_CODE_EXPIRED ? 'expired' : 'normal'
}

export const badgesOf = (config?: QrCodeConfig) => ok_arr<string>(config, 'badgeList').filter(badge => badge?.trim())

export const promotionOf = (config?: QrCodeConfig) => ok_str(config, 'promotionBannerText').trim()

/** One amount that a limit can be set to. */
export interface LimitOption {
  /** In kobo; missing for the option without a limit. */
  amount?: number
  amountDesc: string
  /** In force now. */
  set?: boolean
}

export interface Limit {
  options: LimitOption[]
  /** What the server says of the limit while none is set. */
  desc: string
}

interface Settings {
  singleLimit: Limit
  dailyLimit: Limit
  codeStatus?: CODE_STATUS
}

const limitOf = (reply: unknown, name: string): Limit => ({
  options: ok_arr<Partial<LimitOption>>(reply, `${name}List`).map(option => ({
    ...option,
    amountDesc: nn_str(option.amountDesc) || (option.amount ? shortNaira(option.amount) : NO_SETTING_AMOUNT_DESC),
  })),
  desc: ok_str(reply, `${name}Desc`),
})

/** The one place that knows the fields of the settings' reply. */
// UNCONFIRMED(back-end): the fields of the settings' reply.
export const readSettings = (reply: unknown): Settings => ({
  singleLimit: limitOf(reply, 'singleLimit'),
  dailyLimit: limitOf(reply, 'dailyLimit'),
  codeStatus: ok_any<CODE_STATUS>(reply, 'codeStatus'),
})

/** What a limit update sends: no amount stands for no limit. */
// UNCONFIRMED(back-end): the body of a limit update.
export const limitBody = ({ amount }: LimitOption) => ({ amount })

interface LimitRow {
  isSet: boolean
  /** On the right. */
  value: string
  /** Under the title, while no option is in force. */
  desc?: string
}

export function resolveLimitRow(options: LimitOption[], serverDesc: string, defaultDesc: string): LimitRow {
  const chosen = options.find(option => option.set)
  return chosen
    ? { isSet: true, value: chosen.amountDesc }
    : { isSet: false, value: FALLBACK_COPY.UNSET, desc: serverDesc.trim() || defaultDesc }
}

/** How the picture stretches while the page is pulled down by `pull` points. */
export function heroPictureStyle(pull: number, window: { width: number; height: number }): ViewStyle {
  const { width } = window
  if (pull <= 0) return { width }
  const part = pull / window.height
  return { width, height: `${Math.min(100 + part * 260, 138)}%`, top: `${Math.max(-part * 200, -20)}%` }
}
