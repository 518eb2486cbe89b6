import { formatLocalTime, shortNaira, thousandNumberFilter } from 'app/utils'
import { plainAmount } from 'design-kit'
import type { EmailAlertConfig, LoginAuthRelation, MemberDetail, NotificationSettings } from './service'

// Notifications

export type Switches = { paymentsCheck: boolean; messagesCheck: boolean }

export const switchesOf = (record: NotificationSettings): Switches => ({
  paymentsCheck: Number(record.payments_alert) === 1,
  messagesCheck: Number(record.message_alert) === 1,
})

/** The switch for messages also sets news and activities. */
export const withSwitches = (
  record: NotificationSettings,
  { paymentsCheck, messagesCheck }: Switches,
): NotificationSettings => ({
  ...record,
  payments_alert: Number(paymentsCheck),
  message_alert: Number(messagesCheck),
  news_alert: Number(messagesCheck),
  activities_alert: Number(messagesCheck),
})

// E-mail alerts

/** Empty unless the address is verified. */
export const addressOf = ({ mailAuthstatus, userEmail, email }: MemberDetail = {}) =>
  (mailAuthstatus === '1' && (userEmail || email)) || ''

export interface EmailAlertItem {
  title: string
  /** An alert has either a threshold or only a description. */
  amountLabel?: string
  description?: string
  key: string
  switchFlag: 0 | 1
  /** In minor units. */
  amountLimit: number
}

const ALERTS = [
  ['transferNotification', { title: 'Transfer Notifications', amountLabel: 'Notify me when transfer ≥' }],
  ['moneyReceivedNotification', { title: 'Money Received Notifications', amountLabel: 'Notify me when I receive ≥' }],
  ['monthlyOverview', { title: 'Monthly Overview', description: 'Your Monthly Income & Expense Report on Kovalo' }],
] as const

const toFlag = (value: unknown) => (Number(value) === 1 ? 1 : 0)

export const mapConfigToList = (config: EmailAlertConfig = {}): EmailAlertItem[] =>
  ALERTS.map(([group, texts]) => {
    const { key = '', switchFlag, amountLimit } = config[group] ?? {}
    return { ...texts, key, switchFlag: toFlag(switchFlag), amountLimit: Number(amountLimit) || 0 }
  })

export const formatNotifyAmount = (amountLimit: number) => (Number.isFinite(amountLimit) ? shortNaira(amountLimit) : '')

/** The new text of the threshold's field: whole naira of up to nine digits. Undefined if the change is refused. */
export function acceptThreshold(text: string) {
  const naira = text.includes('.') ? undefined : plainAmount(text, 0)
  if (naira?.startsWith('0')) return ''
  return naira !== undefined && naira.length <= 9 ? thousandNumberFilter(naira) : undefined
}

// Other platforms

export const formatTime = (time: LoginAuthRelation['createTime']) => formatLocalTime(time, 'MMM DD,YYYY hh:mm A')

/** Splits into three rows; the first gets the remainder. */
export function splitIntoRows<Item>(items: Item[]) {
  const share = Math.floor(items.length / 3)
  const first = items.length - 2 * share
  return [items.slice(0, first), items.slice(first, first + share), items.slice(first + share)]
}
