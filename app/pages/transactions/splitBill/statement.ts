/*
 * Turns a split bill into what one member may read and do. The header and the buttons both ask
 * first whether the reader is the requester, who is judged by the status of the whole split; a
 * payer is judged by their own share. The functions keep no state and leave the split unchanged,
 * so they can run on each render.
 */
import { getPhoneNumberWithoutCountryCode } from 'app/bridge/phone'
import { amountFormat } from 'app/utils'
import { SplitBillOrderStatus, TransferResultTypeEnum } from './constants'
import type { Share, SplitBill } from './service'

/** Missing ids never match. */
export const isSameMember = (one?: string, other?: string) => !!one && !!other && String(one) === String(other)

/** The requester's reward is in the split, but shows on the requester's share. */
export const withAwards = (split: SplitBill): SplitBill => ({
  ...split,
  splitBillOrderBos: split.splitBillOrderBos?.map(share =>
    isSameMember(share.payerMemberId, split.splitMemberId) ? { ...share, awardPoint: split.awardPoint ?? 0 } : share,
  ),
})

/**
 * Number() also accepts a status that arrives as the text "4". The value 4 is SUCCESS among the
 * split statuses too.
 */
export const isPaid = ({ orderStatus }: Share) => Number(orderStatus) === TransferResultTypeEnum.AA_BILL_PAY_SUCCESS

const { WAITING_TO_PAY, FAILED, SUCCESS, EXPIRED, CANCELED } = SplitBillOrderStatus

/** Nobody can pay any more. */
const isOver = ({ splitStatus }: SplitBill) => splitStatus === CANCELED || splitStatus === EXPIRED

/** The header above the shares, for the member who is reading it. */
export function describeHeader(split: SplitBill, memberId: string) {
  const { splitMemberId, splitMemberName, splitMemberPhone, splitStatus, totalAmount = 0 } = split
  const over = {
    badge: splitStatus === CANCELED ? 'Canceled' : splitStatus === EXPIRED ? 'Expired' : undefined,
    isOver: isOver(split),
  }
  // This comes before the search for shares, because a requester can have a share as well and
  // would otherwise read a request from themselves.
  if (isSameMember(memberId, splitMemberId))
    return { ...over, caption: 'Total amount', amount: totalAmount, note: undefined }

  const requester = splitMemberName || splitMemberPhone || ''
  const own = split.splitBillOrderBos?.filter(({ payerMemberId }) => isSameMember(payerMemberId, memberId)) ?? []
  // The first share alone decides between paid and requested. With a paid share of 5 before an
  // open one, the header says 5 was paid; with two open shares, the last of 7, it asks for 7.
  const hasPaid = own[0] !== undefined && isPaid(own[0])
  return {
    ...over,
    caption: `${hasPaid ? 'Paid to' : 'Request from'} ${requester}`,
    // If a member has several shares, the latest one is due.
    amount: (hasPaid ? own[0] : own.at(-1))?.orderAmount ?? 0,
    note: `${requester} requested ₦${amountFormat(totalAmount)} in total.`,
  }
}

export type Action = 'Confirm' | 'Remind to pay' | 'Pay now' | 'Try again'

/** The possible actions of the member. */
export function actionsOf(split: SplitBill, memberId: string): { primary?: Action; canCancel?: boolean } {
  const { splitMemberId, splitStatus } = split
  if (isSameMember(memberId, splitMemberId)) {
    if (splitStatus === SUCCESS) return { primary: 'Confirm' }
    return splitStatus === WAITING_TO_PAY ? { primary: 'Remind to pay', canCancel: true } : {}
  }
  const own = ownShareOf(split, memberId)
  // A closed bill is ruled out before the share is looked at, so even a payer who has paid gets no
  // button on a canceled bill.
  if (isOver(split) || !own) return {}
  if (own.orderStatus === SUCCESS) return { primary: 'Confirm' }
  if (own.orderStatus === WAITING_TO_PAY) return { primary: 'Pay now' }
  // A failed share needs showPayAgain as well, otherwise there is nothing to press.
  return own.orderStatus === FAILED && own.showPayAgain ? { primary: 'Try again' } : {}
}

export const ownShareOf = ({ splitBillOrderBos }: SplitBill, memberId: string) =>
  splitBillOrderBos?.find(({ payerMemberId }) => isSameMember(payerMemberId, memberId))

export function nameOf({ payerMemberId, payerName, payerKovaloTag, payerPhone }: Share, memberId: string) {
  if (isSameMember(payerMemberId, memberId)) return 'You'
  // An empty name counts as missing, so the phone number stands in for it.
  if (!payerName) return getPhoneNumberWithoutCountryCode(payerPhone)
  return payerKovaloTag ? `${payerName}(${payerKovaloTag})` : payerName
}
