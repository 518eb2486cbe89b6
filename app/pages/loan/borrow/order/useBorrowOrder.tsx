/*
 * Runs a loan from the press on the button to the checkout: an optional last question, the
 * addendum if there is one, the order, then the cashier. It all happens inside `checkout.pay`,
 * whose callback returns the order to open, or nothing to stop quietly; errors end in
 * `tellBorrowRefusal`. Since the steps wait for the network and the member, the code checks that
 * the screen is still open both before the order is sent and before the checkout opens.
 */
import RNBridge, { getMemberId } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { readText, writeText } from 'app/platform/storage'
import { failureOf, toastFailure } from 'app/request'
import { useIsOpen } from 'app/utils'
import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { deviceCheck } from '../../api/applicationService'
import { callBankCashierDesk } from '../../bank/sdk'
import { BorrowInfoDialog, type LoanInfo } from '../../components/LoanInfoDialog'
import type { DialogControls } from '../../components/useDialog'
import { getFaceDeviceToken, getIosDeviceToken } from '../../credit/deviceTokens'
import { reasonFor } from '../../shared/failures'
import { trackLoanClick } from '../../shared/tracking'
import type { GuarantorAddendum } from '../addendum/useGuarantorAddendum'
import { createBorrowOrder } from '../service'
import { UnsettledBillNotesDialog } from './components/notices'
import { type Borrowing, checkoutOf, getOrderReq } from './order'

async function uploadDeviceCheck(orderId: string) {
  const deviceToken = await getIosDeviceToken()
  if (deviceToken) await deviceCheck({ deviceToken, orderId, scene: 'LOAN_APPLY_QUERY' })
}

/** Resolves with the order's number, or with undefined if no order was sent. */
async function createOrder(loan: Borrowing, isWanted: () => boolean, addendum?: GuarantorAddendum) {
  const memberId = getMemberId()
  // The number of the member's last order, stored below under the member's id; null if there is
  // none yet.
  const preOrderNo = (await readText(memberId)) ?? null
  const signed = await addendum?.report()
  // An addendum that is needed but yields no result stops the order without an error message.
  if (addendum && !signed) return undefined
  const deviceToken = await getFaceDeviceToken()
  // The last moment to give up without effect: the request that follows creates a real order.
  if (!isWanted()) return undefined

  const body = getOrderReq(loan, preOrderNo, signed?.agreementId)
  const orderId = (await createBorrowOrder({ ...body, ...(deviceToken && { deviceToken }) })).data?.orderId
  // Without a number there is nothing to pay out or store, so this is treated like a refused
  // order.
  if (!orderId) throw new Error('The reply names no order')

  trackLoanClick('Loan_Detail_Submit', { order_no: orderId })
  // The order exists from here on, so a failed device check must not look like a failed order. It
  // is neither awaited nor reported.
  uploadDeviceCheck(orderId).catch(() => {})
  addendum?.forget()
  void writeText(memberId, orderId)
  return orderId
}

interface HandOff {
  /** A last question before the order; false cancels it. */
  confirm?: () => Promise<boolean>
  /** Only for a loan that uses a temporary limit. */
  addendum?: GuarantorAddendum
}

/**
 * Creates the order, then opens the checkout. The screen renders `dialogs`. `onReturn` runs when the member comes back
 * from the checkout: the loan may have been paid out, and `limit`, the load of what can be borrowed, is read again.
 */
export function useBorrowOrder(useThemePrimary: boolean, limit: { doubt: () => void }, onReturn: () => unknown) {
  const checkout = useCheckout({ onReturn })
  const isOpen = useIsOpen()
  const [hasOrdered, setHasOrdered] = useState(false)
  const billDialog = useRef<DialogControls<{ desc?: string }>>(null)
  const infoDialog = useRef<DialogControls<LoanInfo>>(null)

  function tellBorrowRefusal(error: unknown) {
    // A failure is logged under the same event as a success, with an empty order number.
    trackLoanClick('Loan_Detail_Submit', { order_no: '' })
    const { respCode, respMsg = '' } = failureOf(error)
    // These two codes carry a message that the member should read in a dialog; other errors are
    // shown as a toast.
    if (respCode === 'FOUND_YA_CARD_UN_SETTLED_BILL') billDialog.current?.show({ desc: respMsg })
    else if (respCode === 'HIGH_NET_WORTH_BORROW_ERROR') infoDialog.current?.show({ title: 'Oops', content: respMsg })
    else toastFailure(error, reasonFor(error), RNBridge.showLongToast)
  }

  const callCashierDesk = (loan: Borrowing, { confirm, addendum }: HandOff = {}) =>
    void checkout
      .pay(async () => {
        Keyboard.dismiss()
        if (confirm && !(await confirm())) return
        const orderNo = await behindHostLoader(() => createOrder(loan, () => isOpen.current, addendum))
        // If the member has left meanwhile, the order stays created but no checkout opens over
        // another screen.
        if (!orderNo || !isOpen.current) return
        // Set before the checkout opens, so it holds even if the member comes back without
        // finishing there.
        setHasOrdered(true)
        limit.doubt()
        return { orderNo, open: () => callBankCashierDesk(checkoutOf(loan, orderNo)) }
      })
      .catch(tellBorrowRefusal)

  const dialogs = (
    <>
      <UnsettledBillNotesDialog ref={billDialog} />
      <BorrowInfoDialog ref={infoDialog} useThemePrimary={useThemePrimary} />
    </>
  )
  return { callCashierDesk, isBusy: checkout.isRunning, hasOrdered, dialogs }
}
