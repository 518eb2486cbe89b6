import { decimalToCents } from 'app/utils'
import type { OperatorItem } from '../operators'
import { acceptPhone } from '../phones'
import type { PackageItem, QuickStart } from './service'

/** The operator that the back-end has selected, or else the first one. */
export const firstBiller = <Biller extends OperatorItem>(billers: Biller[], { defaultBillerId }: QuickStart) =>
  billers.find(biller => biller.getOperatorCode() === defaultBillerId) ?? billers[0]

/** The number that the back-end has selected, formatted like a typed one if possible. */
export const firstPhone = ({ defaultPhone = '' }: QuickStart) => acceptPhone(defaultPhone) ?? defaultPhone

interface Offer {
  discountItem?: string
  couponCode?: string
  /** When the discount ends, if that is known. */
  deadline?: number
}

export const withDeadline = <Item extends Offer>(
  { remainSeconds = 0 }: QuickStart,
  offer?: Item,
): (Item & Offer) | undefined =>
  offer?.discountItem && remainSeconds > 0 ? { ...offer, deadline: Date.now() + remainSeconds * 1000 } : offer

/** The offer after its discount has ended, as far as it is known. An order with its coupon would have another price. */
export const withoutDiscount = <Item extends Offer>(offer: Item | undefined) =>
  offer && { ...offer, discountItem: undefined, couponCode: undefined, deadline: undefined }

/** The price at the checkout, as far as it is known. Undefined without an amount, and for a discount like "10% off". */
export function priceWith(discount: string | undefined, amount: number | undefined) {
  if (!discount || !amount) return amount
  const [, naira] = /^-?\s*₦\s*(\d[\d,]*(?:\.\d+)?)$/.exec(discount.trim()) ?? []
  return naira && decimalToCents(naira) < amount ? amount - decimalToCents(naira) : undefined
}

/** The format in the order. */
export const customerOf = (phone: string) => phone.replace(/\s/g, '')

/** Packages without an id are never equal. */
export const isSameItem = (item: PackageItem, other?: PackageItem) => !!item.itemId && item.itemId === other?.itemId
