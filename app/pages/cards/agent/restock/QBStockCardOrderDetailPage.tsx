/*
 * Shows one restock order and lets the agent pay it, cancel it or confirm its receipt, depending
 * on its status. The order is found by its application id or, right after a checkout, by the
 * number of its payment; the first read by payment number supplies the id for later requests.
 * Payment results and the agent's own changes lead to a new read and to an event that tells other
 * screens. Changes and payment go through the same checkout hook.
 */
import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { onPayResult, sendDeviceEvent } from 'app/bridge/notices'
import { useCheckout } from 'app/bridge/useCheckout'
import { LoadFailed } from 'app/components'
import { readText } from 'app/platform/storage'
import { dataOf, useLoad } from 'app/request'
import { formatPhoneNumberAddSpace, usePause } from 'app/utils'
import { Box, Button, isIOS, Loading, Modal } from 'design-kit'
import { useEffect, useState } from 'react'
import { logView, tellFailure, tellSuccess } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { ServiceIcon } from '../components/ContactBD'
import { ISSUE_CARD_REFRESH_CODE, SERVED_BY_BD, STORAGE_KEYS, RestockCardOrderStatus as Status } from '../constants'
import type { RestockOrder } from '../model'
import { issueCard } from '../service'
import {
  NewDetailDeliveryAddress,
  NewDetailExpressStatus,
  NewDetailNotesView,
  NewDetailOrderAmountArea,
  NewDetailOrderDetailArea,
  NewDetailOrderInfoArea,
  NewDetailOrderStatus,
} from './orderAreas'
import { openCheckout, PayBar, useTerms } from './payment'

interface Params {
  applyOrderId?: string
  /** Shown until the order has been read once. */
  orderInfo?: RestockOrder
  /** Of the order's payment; the host's comes first. */
  orderNo?: string
  /**
   * The payment's order number as the host passes it; an empty one gives way to orderNo.
   */
  rn_data_json?: string
}

const VIEW_EVENTS: Record<number, string> = {
  [Status.AGENT_TO_BE_PAID]: 'QBCardOrderCreat',
  [Status.AGENT_PAID]: 'QBCardPaidOrder',
}

/** A cancellation that ends sooner shows no loader, in ms. */
const QUICK = 500

const tellOfChange = () => sendDeviceEvent(ISSUE_CARD_REFRESH_CODE.RESTOCK_CARD)

export default function QBStockCardOrderDetailPage({
  navigation,
  route: { params = {} },
}: {
  navigation: Navigation
  route: { params?: Params }
}) {
  const orderNo = params.rn_data_json || params.orderNo
  // The application id learned from a read by payment number. Once it is set, orderId becomes
  // undefined and the following reads use the id.
  const [foundId, setFoundId] = useState<string>()
  const [foldAddress, setFoldAddress] = useState(false)
  const terms = useTerms()
  const pause = usePause()
  // Stays empty until the first read if the page was opened with a payment number alone.
  const applyOrderId = foundId ?? params.applyOrderId ?? ''
  const orderId = foundId ? undefined : orderNo

  const bdPhone = useLoad(() => readText(STORAGE_KEYS.bdPhone)).data
  // The key is built from the route's values and leaves out foundId, so learning the id does not
  // change it.
  const detail = useLoad(
    () =>
      (orderId ? issueCard.queryOrderDetail({ orderId }) : issueCard.queryAgentApplyDetail({ applyOrderId })).then(
        dataOf,
      ),
    {
      key: [params.applyOrderId, orderNo],
      given: params.orderInfo,
      keepsFresh: true,
      onFailure: tellFailure,
      onData(read) {
        // A missing status counts as PENDING, and a status without an entry in VIEW_EVENTS logs
        // nothing.
        const event = VIEW_EVENTS[read.applyStatus ?? Status.PENDING]
        // A read by payment number stores the id and logs no view, even if its status has an
        // event.
        if (orderId) setFoundId(read.applyOrderId)
        else if (event) logView(event)
      },
    },
  )
  const order = detail.data
  // There is no form to reset, and the order is reloaded.
  const { pay, run } = useCheckout({ onReturn: () => {} })

  useEffect(() => {
    if (params.orderInfo) void detail.refresh()
    // The new order's checkout covers this screen, so its data is stale when the agent comes back.
    if (orderNo) detail.doubt()
  }, [])
  // What onPayResult returns is handed to React as the effect's cleanup.
  useEffect(
    () =>
      onPayResult(() => {
        void detail.reload()
        tellOfChange()
      }),
    [],
  )

  // Wraps a change to the order for use as a button's handler. A failure is told and then
  // swallowed, so the event and the new read follow in either case: after a lost reply, only a
  // read shows whether the change was made.
  const change = (action: () => Promise<unknown>) => () =>
    void run(async () => {
      await action().catch(tellFailure)
      tellOfChange()
      await detail.reloadStale()
    })

  // Creates the payment for the order's numeric id, not its applyOrderId, and hands the checkout
  // hook the number and the way to open it.
  const payOrder = () =>
    pay(async () => {
      const payment = dataOf(
        await withPageLoading(() => issueCard.createBizOrder({ applyId: order?.id, isBlackBox: true })),
      )
      // Reached only if the payment was created; a failure above skips the acceptance and ends in
      // tellFailure.
      terms.accept()
      detail.doubt()
      return { orderNo: payment.orderNo, open: () => openCheckout(payment, isIOS() ? 'older' : 'current') }
    }).catch(tellFailure)

  async function confirmReceipt() {
    const { respMsg = '' } = await withPageLoading(() => issueCard.confirmReceipt({ applyOrderId }))
    tellSuccess(respMsg)
  }

  // The request is sent once and its promise is awaited again if it is slow. With QUICK at 500, a
  // reply after 300 ms shows no loader, and one after 800 ms shows it for about the last 300. A
  // rejection passes through either await to change, which tells it.
  async function cancel() {
    const cancelling = issueCard.cancelApplyOrder({ applyOrderId })
    const isSlow = await Promise.race([cancelling.then(() => false), pause(QUICK).then(() => true)])
    if (isSlow) await withPageLoading(() => cancelling)
  }

  const askOfReceipt = () =>
    Modal.confirm({
      title: 'Do you confirm receipt?',
      content: 'Make sure to review the card details before confirming receipt.',
      onOk: change(confirmReceipt),
    })

  const askToCancel = () =>
    Modal.confirm({
      title: 'Are you sure you want to cancel this order?',
      okText: 'Cancel Order',
      cancelText: 'Later',
      onOk: change(cancel),
    })

  // False while no order is loaded, so neither the pay bar nor the cancel button appears too
  // early.
  const isUnpaid = order?.applyStatus === Status.AGENT_TO_BE_PAID
  const isBD = order?.applyType === SERVED_BY_BD
  // The order has priority over a failure: if a later read fails, the last known order stays on
  // screen. The retry view appears only if there is none, and the spinner covers the time before
  // the first result.
  return (
    <AgentPage
      title="Order Detail"
      // The first load may run below the checkout, which a blocking loader would cover on iOS.
      loading={detail.isLoading && !!detail.data}
      navRight={
        (!isBD || !!bdPhone) && <ServiceIcon isBD={isBD} bdPhone={bdPhone ?? ''} format={formatPhoneNumberAddSpace} />
      }
      foot={
        isUnpaid ? (
          <PayBar
            terms={terms}
            amount={order.orderAmount ?? 0}
            isFirstApply={order.isFirstApply}
            onPay={() => void payOrder()}
          />
        ) : (
          order?.applyStatus === Status.BD_DELIVERED && <Button block title="Confirm Receipt" onPress={askOfReceipt} />
        )
      }
    >
      {order ? (
        <>
          <NewDetailOrderStatus data={order} />
          <NewDetailExpressStatus data={order} />
          <NewDetailDeliveryAddress data={order} foldAddress={foldAddress} setFoldAddress={setFoldAddress} />
          <NewDetailOrderDetailArea data={order} navigation={navigation} />
          <NewDetailOrderAmountArea data={order} />
          <NewDetailOrderInfoArea data={order} />
          <NewDetailNotesView remark={order.remark} />
          {isUnpaid && <Button block type="text" title="Cancel This Order" onPress={askToCancel} />}
        </>
      ) : detail.hasFailed ? (
        <LoadFailed onRetry={detail.reload} />
      ) : (
        <Box alignItems="center" marginTop="spacingX24">
          <Loading />
        </Box>
      )}
    </AgentPage>
  )
}
