/*
 * Connects the offers, the form, the order and the cashier for data bundles. State from
 * useDataOffers goes down to the card as props, and the card's choices come back through that
 * hook's setters. A press on the pay button runs handlePay, which gives placeOrder one callback
 * that creates the order and one that opens the cashier with its number. Apart from this path,
 * detention deals with leaving the page, and a delayed dialog helps when an operator has no
 * packages.
 */
import { DataPicture } from 'app/assets/bills/quickRecharge'
import RNBridge, { type Navigation } from 'app/bridge'
import { openNewCashier } from 'app/bridge/cashier'
import { TRANS_TYPE } from 'app/constants'
import { isIOS, pxToDp, usePause } from 'app/utils'
import { Modal } from 'design-kit'
import { useEffect, useEffectEvent } from 'react'
import { usePhoneOrder } from '../usePhoneOrder'
import { DataQuickRechargeCard } from './components/DataQuickRechargeCard'
import { RechargePage } from './components/RechargePage'
import { customerOf, priceWith } from './model'
import { RECHARGE } from './order'
import { createDataOrder } from './service'
import { useDataOffers } from './useDataOffers'
import { useDetention } from './useDetention'

/** How long an operator without packages is shown before the page offers a way on, in ms. */
const NO_PRODUCT_PAUSE = 1500
/** A dialog closes before a page of the host opens, and the loader before the checkout, in ms. */
const DIALOG_LEAVES = 300
const LOADER_LEAVES = 300

const logClick = (event: string) => RNBridge.logEvent(event, { event_type: 'Click_Event' })

/** Sells a data bundle in one step. */
export default function DataQuickRecharge({ navigation }: { navigation: Navigation }) {
  const offers = useDataOffers()
  const { homeInfo, packageList, selectedBiller, selectedItem, phone, isLoading } = offers
  // Until homeInfo is there, the empty object leaves deadline and discountItem undefined, so the
  // page shows no countdown strip.
  const { discountItem, couponCode = '', deadline } = homeInfo?.gatherPageItemRight ?? {}
  const detention = useDetention(navigation, deadline)
  const customerId = customerOf(phone)

  const pause = usePause()
  // Both callers, the dialog below and the page's other products button, have just closed a
  // dialog, hence the pause first. The phone number goes along on platforms other than iOS.
  const openDataPage = async () => {
    await pause(DIALOG_LEAVES)
    if (isIOS()) RNBridge.navigateToPage('home/buydatabundle')
    else RNBridge.navigateToPage('/quick_teller/buy_bundle_ng', { phone_number: customerId })
  }

  // As an effect event this reads the values of the latest render when the timer fires, so
  // customerId needs no place among the effect's dependencies.
  const offerAnotherWay = useEffectEvent(() =>
    Modal.confirm({
      animationType: 'fade',
      title: 'No Available Product',
      content:
        'There is no available product for this biller. Please switch biller or visit Data Homepage for more options.',
      okText: 'Switch Biller',
      cancelText: 'Data Page',
      onOk: () => logClick('DataQuickRecharge_BillerPopUp_SwitchBiller'),
      onCancel() {
        logClick('DataQuickRecharge_BillerPopUp_DataPage')
        void openDataPage()
      },
      onClose: () => logClick('DataQuickRecharge_BillerPopUp_Close'),
    }),
  )
  // An empty list counts only once homeInfo exists and loading is over, because the list may also
  // be empty before that.
  const sellsNothing = !!homeInfo && !isLoading && packageList.length === 0
  useEffect(() => {
    if (!sellsNothing || detention.isShown) return
    const timer = setTimeout(() => offerAnotherWay(), NO_PRODUCT_PAUSE)
    // If loading starts again after 800 of the 1500 ms, sellsNothing turns false and this cancels
    // the pending dialog.
    return () => clearTimeout(timer)
  }, [sellsNothing])

  const { placeOrder, changeForm, isPaying } = usePhoneOrder({
    ...RECHARGE,
    events: {
      ok: 'DataQuickRecharge_PhonePopUp_Continue',
      cancel: 'DataQuickRecharge_PhonePopUp_Change',
      close: 'DataQuickRecharge_PhonePopUp_Close',
    },
    onReturn: detention.onReturn,
  })

  const businessAmount = selectedItem?.businessAmount
  // Serves the button's label. The sum that is charged comes from the order's reply in open.
  const price = priceWith(discountItem, businessAmount)
  function handlePay() {
    // An amount of 0 stops here just like a missing one, in line with isPayDisabled below.
    if (!selectedBiller || !selectedItem || !businessAmount) return
    const operator = selectedBiller.getOperatorCode()
    placeOrder({
      phone: customerId,
      operator,
      async create(verifyNetwork) {
        const reply = await createDataOrder({
          billerId: operator,
          billerName: selectedBiller.getOperatorName(),
          icon: selectedBiller.getOperatorUrl(),
          customerId,
          paymentItemId: selectedItem.itemId,
          paymentItemName: selectedItem.itemName ?? '',
          businessAmount,
          couponCode,
          verifyNetwork,
        })
        // A reply without an order number is turned into undefined, so the caller gets either a
        // usable order or nothing.
        return reply.data?.orderNo ? reply : undefined
      },
      async open(orderNo, { orderAmount, businessAmount: fullAmount = 0, calculationExtInfo = '' }) {
        // An orderAmount of 0 is kept, since ?? replaces only null and undefined. With no
        // orderAmount and a fullAmount of 5000, the cashier opens with 5000.
        const amount = orderAmount ?? fullAmount
        // The discount may be used up.
        offers.doubt()
        await pause(LOADER_LEAVES)
        openNewCashier(amount, orderNo, TRANS_TYPE.DATA_BUNDLE, calculationExtInfo, [], {
          subTransType: '34_07',
          showCashierPreview: false,
        })
      },
    })
  }

  return (
    <RechargePage
      title="Buy Data"
      headline="Quick Data"
      picture={<DataPicture width={pxToDp(120)} />}
      detention={detention}
      deadline={deadline}
      onDiscountEnd={offers.endDiscount}
      onOtherProducts={openDataPage}
      isLoading={isLoading}
      onLeaveLoader={offers.leaveLoader}
      onRetry={offers.hasFailed ? offers.load : undefined}
      amount={price}
      onPay={handlePay}
      isPaying={isPaying}
      isPayDisabled={!selectedBiller || !businessAmount}
    >
      <DataQuickRechargeCard
        selectedBiller={selectedBiller}
        onSelectBiller={biller => changeForm(() => offers.selectBiller(biller))}
        billerList={offers.billerList}
        phone={phone}
        setPhone={offers.setPhone}
        onRecentPhoneSelected={offers.setPhone}
        selectedItem={selectedItem}
        onSelectItem={offers.setSelectedItem}
        packageList={packageList}
        homeInfo={homeInfo}
      />
    </RechargePage>
  )
}
