/*
 * Turns the raw fields of a history record into what a row shows: its status, title, time and
 * month heading. The predicates on status codes feed `statusOf`, and those on the category decide
 * which fields the title and the time come from.
 */
import { CATEGORY_ID_TYPE } from 'app/constants'
import { formatLocalTime, type Today } from 'app/utils'
import { createTimeString } from '../times'
import type { BillHistoryRecord } from './service'

type Code = number | undefined

export const isPending = (code: Code) => code === 0 || code === 3 || code === 4
export const isFail = (code: Code) => code === 2
export const isClose = (code: Code) => code === 8 || code === 9
export const isRefund = (code: Code) => code === 6

/**
 * No code satisfies two of these predicates, so their order does not matter.
 */
const SETBACKS = [
  { holds: isPending, text: 'Processing', color: 'colorAssist', variant: 'fontT2' },
  { holds: isFail, text: 'Failed', color: 'colorError', variant: 'fontT2' },
  { holds: isClose, text: 'Close', color: 'gray', variant: 'fontT3' },
  { holds: isRefund, text: 'Refund', color: 'gray', variant: 'fontT3' },
] as const
const SUCCESS = { text: 'Successful', color: 'colorSuccess', variant: 'fontT2' } as const
/** For a code that this version does not know. */
const UNKNOWN = { text: '--', color: 'gray', variant: 'fontT2' } as const

export const isSuccess = (code: Code) => code === 1 || code === 5 || code === 7

/**
 * Code 4 gives "Processing" and code 7 "Successful". A missing code, or one such as 10, matches
 * nothing and gives "--".
 */
export const statusOf = (code: Code) =>
  isSuccess(code) ? SUCCESS : (SETBACKS.find(({ holds }) => holds(code)) ?? UNKNOWN)

// All three have the same transaction type: only the category differs.
export const isDataBundle = ({ categoryId }: BillHistoryRecord) => categoryId === CATEGORY_ID_TYPE.DATA_BUNDLE
export const isGiftCard = ({ categoryId }: BillHistoryRecord) => categoryId === CATEGORY_ID_TYPE.GIFT_CARD
export const isTrip = ({ categoryId }: BillHistoryRecord) => categoryId === CATEGORY_ID_TYPE.TRIP

/**
 * A data bundle or gift card that lacks its preferred name falls through to the joined names. A
 * missing part leaves no stray blank, and without both the title is empty.
 */
export function getTitle(record: BillHistoryRecord) {
  const { dataBundleItemName, billerName, paymentItemName } = record
  if (isDataBundle(record) && dataBundleItemName) return dataBundleItemName
  if (isGiftCard(record) && billerName) return billerName
  return [billerName, paymentItemName].filter(Boolean).join(' ')
}

export const getTimeText = (record: BillHistoryRecord, today: Today) =>
  createTimeString(isGiftCard(record) ? record.payTime : record.createTime, today)

/**
 * The year keeps March of one year apart from March of the next.
 */
const monthOf = ({ createTime }: BillHistoryRecord) => formatLocalTime(createTime, 'MMMM YYYY')

export const opensMonth = (record: BillHistoryRecord, before?: BillHistoryRecord) =>
  !before || monthOf(before) !== monthOf(record)
