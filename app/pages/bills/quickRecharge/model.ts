import { decimalToCents } from 'app/utils'
import type { OperatorItem } from '../operators'
import { acceptPhone } from '../phones'
import type { PackageItem, QuickStart } from './service'

/** The operator that the back-end proposes, else the first one. */
export const firstBiller = <Biller extends OperatorItem>(billers: Biller[], { defaultBillerId }: QuickStart) =>
  billers.find(biller => biller.getOperatorCode() === defaultBillerId) ?? billers[0]

/** The number that the back-end proposes, in the form of a typed one where it can be read. */
export const firstPhone = ({ defaultPhone = '' }: QuickStart) => acceptPhone(defaultPhone) ?? defaultPhone

/** How long a discount runs. A countdown starts from `timeLeft`, in ms, and counts by itself. */
export interface OfferTime {
  deadline: number
  timeLeft: number
}

export const NO_OFFER: OfferTime = { deadline: 0, timeLeft: 0 }

/** The time of the discount, where one runs. */
export const offerTimeOf = ({ remainSeconds = 0 }: QuickStart, discountItem?: string): OfferTime => {
  if (!discountItem || remainSeconds <= 0) return NO_OFFER
  const timeLeft = remainSeconds * 1000
  return { deadline: Date.now() + timeLeft, timeLeft }
}

/** What is sold once the discount has ended, as far as it is known. An order with its coupon would be priced otherwise. */
export const withoutDiscount = <Sale extends { discountItem?: string; couponCode?: string }>(sale: Sale | undefined) =>
  sale && { ...sale, discountItem: undefined, couponCode: undefined }

/** What the checkout will ask, as far as it is known: nothing without an amount, nor where the discount reads "10% off". */
export function priceWith(discount: string | undefined, amount: number | undefined) {
  if (!discount || !amount) return amount
  const [, naira] = /^-?\s*₦\s*(\d[\d,]*(?:\.\d+)?)$/.exec(discount.trim()) ?? []
  return naira && decimalToCents(naira) < amount ? amount - decimalToCents(naira) : undefined
}

/** As it goes into the order. */
export const customerOf = (phone: string) => phone.replace(/\s/g, '')

/** Packages without an id are never the same. */
export const isSameItem = (item: PackageItem, other?: PackageItem) => !!item.itemId && item.itemId === other?.itemId
