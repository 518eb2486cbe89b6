import { listIn } from 'app/request'
import { nn_str, ok_any, ok_arr, ok_str, shortNaira } from 'app/utils'
import type { ViewStyle } from 'react-native'
import { type AUTH_STATUS, type CODE_STATUS, FALLBACK_COPY, NO_SETTING_AMOUNT_DESC, QR_CODE_EXPIRED } from './constants'
import type { QrCode, QrCodeConfig } from './service'

export type QrState = 'normal' | 'expired' | 'offline'

/** What the card shows. */
export function qrStateOf(connected: boolean, qrError: boolean, code?: QrCode): QrState {
  if (!connected) return 'offline'
  return qrError || code?.qrCodeStatus === QR_CODE_EXPIRED ? 'expired' : 'normal'
}

export const badgesOf = (config?: QrCodeConfig) => ok_arr<string>(config, 'badgeList').filter(badge => badge?.trim())

export const promotionOf = (config?: QrCodeConfig) => ok_str(config, 'promotionBannerText').trim()

/** A possible amount of a limit. */
export interface LimitOption {
  /** In kobo; undefined for the option without a limit. */
  amount?: number
  amountDesc: string
  /** The current setting. */
  set?: boolean
}

export interface Limit {
  /** Undefined if the reply does not have them. */
  options?: LimitOption[]
  /** The server's text while no limit is set. */
  desc: string
}

interface Settings {
  singleLimit: Limit
  dailyLimit: Limit
  codeStatus?: CODE_STATUS | AUTH_STATUS
}

const limitOf = (reply: unknown, name: string): Limit => ({
  options: listIn(ok_any<Partial<LimitOption>[]>(reply, `${name}List`))?.map(option => ({
    ...option,
    amountDesc: nn_str(option.amountDesc) || (option.amount ? shortNaira(option.amount) : NO_SETTING_AMOUNT_DESC),
  })),
  desc: ok_str(reply, `${name}Desc`),
})

/** Parses the reply of the settings. */
// UNCONFIRMED(back-end): the fields of the settings' reply.
export const readSettings = (reply: unknown): Settings => ({
  singleLimit: limitOf(reply, 'singleLimit'),
  dailyLimit: limitOf(reply, 'dailyLimit'),
  codeStatus: ok_any<CODE_STATUS>(reply, 'codeStatus'),
})

/** The request of a limit update. A missing amount means no limit. */
// UNCONFIRMED(back-end): the body of a limit update.
export const limitBody = ({ amount }: LimitOption) => ({ amount })

interface LimitRow {
  isSet: boolean
  /** Shown on the right. */
  value: string
  /** Shown below the title while no option is set. */
  desc?: string
}

export function resolveLimitRow(options: LimitOption[] | undefined, serverDesc: string, defaultDesc: string): LimitRow {
  const chosen = options?.find(option => option.set)
  return chosen
    ? { isSet: true, value: chosen.amountDesc }
    : { isSet: false, value: options ? FALLBACK_COPY.UNSET : '--', desc: serverDesc.trim() || defaultDesc }
}

/** How the picture is stretched while the page is pulled down by `pull` points. */
export function heroPictureStyle(pull: number, window: { width: number; height: number }): ViewStyle {
  const { width } = window
  if (pull <= 0) return { width }
  const part = pull / window.height
  return { width, height: `${Math.min(100 + part * 260, 138)}%`, top: `${Math.max(-part * 200, -20)}%` }
}
