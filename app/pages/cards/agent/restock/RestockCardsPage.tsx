/*
 * Lets an agent order a batch of cards: quantity, address and notes go in, a quote comes back, and
 * paying creates the order and opens the checkout. The quantities and the home record load first,
 * and the quote follows from the chosen quantity and the address. Paying checks each requirement
 * in turn, then replaces this screen with the order's detail. If an earlier attempt got no clear
 * answer, it first looks for an order that already exists, so that the agent does not order twice.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { withPageLoading } from 'app/bridge/hostLoader'
import { sendDeviceEvent } from 'app/bridge/notices'
import { callSomeoneAction } from 'app/bridge/phone'
import { useCheckout } from 'app/bridge/useCheckout'
import { LoadFailed, together } from 'app/components'
import { dataOf, dataOr, failureOf, isVerdict, useLoad } from 'app/request'
import { getPhoneNumberWithoutCountryCode, usePause } from 'app/utils'
import { isIOS, Modal, px } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { logView, tell, tellFailure } from '../actions'
import { AgentPage } from '../components/AgentPage'
import { ApplyType, DIALOG_CLOSES, ISSUE_CARD_REFRESH_CODE } from '../constants'
import type { AgentHomeInfo, Calculation, Delivery } from '../model'
import { issueCard } from '../service'
import { hasAddress, newOrderOf } from './model'
import {
  AddDeliveryAddressView,
  DeliveryAddressView,
  RestockCardsNotesView,
  RetentionPopView,
  StorckCardOrderInfoView,
} from './orderForm'
import { openCheckout, PayBar, useTerms } from './payment'

const NO_FLASH_DELIVERY = '10101054'
/**
 * Serves as the length of the toast and of the wait before the address page opens, in ms.
 */
const ADDRESS_TOAST = 2000

interface Props {
  navigation: Navigation
  route: { params?: { homeInfo?: AgentHomeInfo; applyType?: ApplyType } }
}

export default function RestockCardsPage({ navigation, route }: Props) {
  const { homeInfo: given, applyType } = route.params ?? {}
  const [chosen, setChosen] = useState<string>()
  // The address entered on the address page, with the time of entry. The time is part of the
  // quote's key, so entering an address again changes the key even if nothing else differs.
  const [entered, setEntered] = useState<{ delivery: Delivery; at: number }>()
  const [notes, setNotes] = useState<string>()
  const [isRetaining, setIsRetaining] = useState(false)
  const terms = useTerms()
  // There is no form to reset: the order's detail replaces this screen.
  const checkout = useCheckout({ onReturn: () => {} })
  /** An order that got no reply may wait to be paid. */
  const isUnanswered = useRef(false)
  const pause = usePause()

  const options = useLoad(() => issueCard.getOptionalQuantityV2({}).then(dataOf), {
    keepsFresh: true,
    onFailure: tellFailure,
  })
  // Loaded only if the caller passed no home record.
  const home = useLoad(() => issueCard.agentIndexInfo({}).then(dataOf), { enabled: !given })
  /** Both are required: they have the agent's address and the number of cards that can be ordered. */
  const beginning = together(options, home)
  const homeInfo = given ?? home.data
  // An entered address wins over the one in the agent's record.
  const delivery = entered?.delivery ?? homeInfo?.agentDTO
  const quantities = (options.data?.quantityList ?? []).map(String)
  // Until the agent chooses, the first quantity on offer applies; with no offers it is undefined
  // and pay stops.
  const quantity = chosen ?? quantities[0]
  // Waits for the home record, because the state in its address is part of the request. An entered
  // address is enough to ask for a quote even without a quantity.
  const quote = useLoad(
    () =>
      issueCard
        .calculateAmount({ quantity, stateName: delivery?.agentAddressDTO?.consigneeState, applyType })
        .then(dataOf),
    {
      key: [quantity, delivery, entered?.at],
      enabled: !!(quantity || entered) && !home.isLoading,
      keepsFresh: true,
      onFailure: tellFailure,
    },
  )

  useEffect(() => logView('QBCardOrderCreat'), [])

  // Serves twice: as props of the address view, and as the parameters of the address page when pay
  // finds no address.
  const form = {
    agentDTO: delivery,
    areaRequired: applyType === ApplyType.Takeout,
    onResult: (next: Delivery) => setEntered({ delivery: next, at: Date.now() }),
  }

  // Lets the agent read the toast before the page changes, and stays put if another screen has
  // come to the front during the wait.
  async function askForAddress() {
    tell('Please add the delivery address first', ADDRESS_TOAST)
    await pause(ADDRESS_TOAST)
    if (navigation.isFocused()) navigation.navigate('StockCardAddAddressPage', form)
  }

  // Reads the home record anew, since the one on screen may be older than the unanswered order.
  const findWaiting = async () => (await issueCard.agentIndexInfo({}).then(dataOr({}))).agentApplyDTO

  // The quantity was turned into text for the picker and becomes a number again here.
  async function order(to: Delivery, price: Calculation) {
    terms.accept()
    const body = newOrderOf(to, price, { quantity: Number(quantity), remark: notes, applyType })
    return dataOf(await issueCard.createAgentOptionalOrder(body))
  }

  function tellRefusal(error: unknown) {
    const { respCode, respMsg } = failureOf(error)
    // Without a verdict from the server the order may still have been created. The mark stays for
    // the life of this screen, so each later attempt looks for that order first.
    if (!isVerdict(error)) isUnanswered.current = true
    if (respCode !== NO_FLASH_DELIVERY) return tellFailure(error)
    const bdPhone = getPhoneNumberWithoutCountryCode(homeInfo?.bdPhone)
    Modal.confirm({
      title: 'Flash Delivery Temporarily Unavailable',
      content: respMsg,
      btnLayout: 'vertical',
      okText: 'Logistics Delivery',
      cancelText: bdPhone ? 'Contact BD' : 'Cancel',
      // The new screen goes on top, so going back returns to this form. It gets the record that
      // this one was given; if there was none, it loads its own.
      onOk: () => navigation.push('RestockCardsPage', { homeInfo: given, applyType: ApplyType.Express }),
      onCancel: () => void (bdPhone && callSomeoneAction(bdPhone)),
    })
  }

  // The checks follow the order in which the agent can solve them: failed loading, address,
  // quantity, price. Errors are left to the caller, which passes them to tellRefusal.
  async function pay() {
    if (beginning.hasFailed) return beginning.reload()
    if (!delivery || !hasAddress(delivery)) return checkout.run(askForAddress)
    if (!quantity) return
    const price = quote.data
    // A tap while the quote is loading does nothing; if there is neither a price nor a request
    // under way, the tap asks again.
    if (!price) return quote.isLoading || quote.reload()
    await checkout.pay(async () => {
      const waiting = isUnanswered.current && (await withPageLoading(findWaiting))
      // Opens the existing order instead of creating another. Returning without a value leaves no
      // checkout to open.
      if (waiting) {
        const { applyOrderId } = waiting
        navigation.replace('QBStockCardOrderDetailPage', { applyOrderId, orderInfo: waiting })
        return
      }
      const payment = await withPageLoading(() => order(delivery, price))
      const open = async (orderNo: string) => {
        // The checkout opens before the screen below it is replaced. The event is sent at this
        // point, without waiting for the payment's result.
        openCheckout(payment, 'older')
        sendDeviceEvent(ISSUE_CARD_REFRESH_CODE.RESTOCK_CARD)
        // Android delays timers while the checkout is in front, so the agent would see the screens change.
        if (isIOS()) await pause(CHECKOUT_COMES)
        // Only the payment's number is passed, so the detail page finds the application id by its
        // first read. Replacing the form keeps the agent from coming back to an order that is
        // already placed.
        navigation.replace('QBStockCardOrderDetailPage', { orderNo })
      }
      return { orderNo: payment.orderNo, open }
    })
  }

  // Both views take the same props, so the choice depends on the address alone.
  const AddressView = hasAddress(delivery) ? DeliveryAddressView : AddDeliveryAddressView
  // Going back opens the retention dialog instead of leaving; its callback pops the screen once
  // the dialog has had time to close. A quoted amount of 0 reaches the pay bar as undefined, like
  // a missing quote.
  return (
    <AgentPage
      avoidsKeyboard
      title="Restock Cards"
      onBack={() => setIsRetaining(true)}
      loading={options.isLoading || home.isLoading || quote.isLoading}
      foot={
        <PayBar
          terms={terms}
          amount={quote.data?.orderAmount || undefined}
          isFirstApply={options.data?.isFirstApply}
          onPay={() => pay().catch(tellRefusal)}
        />
      }
    >
      {beginning.hasFailed ? (
        <LoadFailed onRetry={beginning.reload} style={{ marginTop: px(8) }} />
      ) : (
        <>
          <AddressView navigation={navigation} {...form} />
          <StorckCardOrderInfoView
            quantity={quantity}
            setQuantity={setChosen}
            quantityArray={quantities.map(id => ({ id, title: id }))}
            calculateData={quote.data}
            showBenefits={options.data?.isFirstApply}
          />
          <RestockCardsNotesView notes={notes} setNotes={setNotes} />
        </>
      )}
      <RetentionPopView
        amount={homeInfo?.earnAmount}
        visible={isRetaining}
        setVisible={setIsRetaining}
        callBack={() => pause(DIALOG_CLOSES).then(() => RNBridge.pop(navigation))}
      />
    </AgentPage>
  )
}
