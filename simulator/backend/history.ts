import { formatLocalTime } from 'app/utils/time/dates'
import { type SettledOrder, settledOrders } from './payments'

/** The transaction types of a cross-border transfer and of a ride that was paid by QR code. */
export const [REMIT, RIDE] = ['ct', 'zb']

export const STANDINGS = { paid: 'Successful', refused: 'Failed', running: 'Pending' } as const

const TITLES: Record<string, string> = {
  '04': 'Airtime top-up',
  '34': 'Bill payment',
  [RIDE]: 'Tricycle ride',
  au: 'KovaPrize entry',
  cb: 'Coupon Package',
}

/** The title of a payment in all lists. */
export function titleOf({ transType, lines }: SettledOrder) {
  const recipient = transType === REMIT && lines.find(({ key }) => key === 'Recipient')?.value
  return recipient ? `Transfer to ${recipient}` : (TITLES[transType] ?? 'Payment')
}

export const standingOf = ({ outcome, paidAt }: SettledOrder) =>
  `${STANDINGS[outcome]}, ${formatLocalTime(paidAt, 'MMM DD, HH:mm')}`

/** The payments of these types since the start, newest first. Without `types`, all payments. */
export const historyOf = (types?: string[]) =>
  settledOrders()
    .filter(({ transType }) => !types || types.includes(transType))
    .reverse()
