import { DataPicture } from 'app/assets/bills/quickRecharge'
import RNBridge, { type Navigation } from 'app/bridge'
import { openNewCashier } from 'app/bridge/cashier'
import { useCheckout } from 'app/bridge/useCheckout'
import { TRANS_TYPE } from 'app/constants'
import { toastFailure } from 'app/request'
import { isIOS, pxToDp, usePause } from 'app/utils'
import { Modal } from 'design-kit'
import { useEffect, useEffectEvent } from 'react'
import { useNumberCheck } from '../useNumberCheck'
import { DataQuickRechargeCard } from './components/DataQuickRechargeCard'
import { RechargePage } from './components/RechargePage'
import { customerOf, priceWith } from './model'
import { confirmInformation, NO_ORDER } from './question'
import { createDataOrder } from './service'
import { useDataOffers } from './useDataOffers'
import { useOffer } from './useOffer'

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
  const offer = useOffer({
    navigation,
    offerTime: offers.offerTime,
    setOfferTime: offers.setOfferTime,
    onEnd: offers.endDiscount,
  })
  const customerId = customerOf(phone)

  const pause = usePause()
  const openDataPage = async () => {
    await pause(DIALOG_LEAVES)
    if (isIOS()) RNBridge.navigateToPage('home/buydatabundle')
    else RNBridge.navigateToPage('/quick_teller/buy_bundle_ng', { phone_number: customerId })
  }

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
  const sellsNothing = !!homeInfo && !isLoading && packageList.length === 0
  useEffect(() => {
    if (!sellsNothing || offer.detention.isShown) return
    const timer = setTimeout(() => offerAnotherWay(), NO_PRODUCT_PAUSE)
    return () => clearTimeout(timer)
  }, [sellsNothing])

  const { discountItem, couponCode = '' } = homeInfo?.gatherPageItemRight ?? {}
  const order = useNumberCheck({
    question: confirmInformation({
      ok: 'DataQuickRecharge_PhonePopUp_Continue',
      cancel: 'DataQuickRecharge_PhonePopUp_Change',
      close: 'DataQuickRecharge_PhonePopUp_Close',
    }),
  })
  const { pay, isRunning: isPaying } = useCheckout({
    onReturn: outcome => outcome && outcome !== 'failed' && offer.endQuestion(),
  })

  const handlePay = () =>
    pay(async () => {
      if (!selectedBiller || !selectedItem) return
      const operator = selectedBiller.getOperatorCode()
      const reply = await order({ phone: customerId, operator }, verifyNetwork =>
        createDataOrder({
          billerId: operator,
          billerName: selectedBiller.getOperatorName(),
          icon: selectedBiller.getOperatorUrl(),
          customerId,
          paymentItemId: selectedItem.itemId,
          paymentItemName: selectedItem.itemName ?? '',
          businessAmount: selectedItem.businessAmount ?? 0,
          couponCode,
          verifyNetwork,
        }),
      )
      const { orderNo, orderAmount, businessAmount, calculationExtInfo } = reply?.data ?? {}
      if (!orderNo) return
      // The discount may be used up.
      offers.doubt()
      return {
        orderNo,
        async open(orderNo) {
          await pause(LOADER_LEAVES)
          const amount = orderAmount ?? businessAmount ?? 0
          openNewCashier(amount, orderNo, TRANS_TYPE.DATA_BUNDLE, calculationExtInfo || '', [], {
            subTransType: '34_07',
            showCashierPreview: false,
          })
        },
      }
    }).catch(error => toastFailure(error, NO_ORDER))

  return (
    <RechargePage
      title="Buy Data"
      headline="Data in seconds"
      picture={<DataPicture width={pxToDp(120)} />}
      offer={offer}
      onOtherProducts={openDataPage}
      isLoading={isLoading}
      onLeaveLoader={offers.leaveLoader}
      onRetry={offers.hasFailed ? offers.load : undefined}
      amount={priceWith(discountItem, selectedItem?.businessAmount)}
      onPay={handlePay}
      isPaying={isPaying}
      isPayDisabled={!selectedBiller || !selectedItem}
    >
      <DataQuickRechargeCard
        selectedBiller={selectedBiller}
        onSelectBiller={biller => !isPaying && offers.selectBiller(biller)}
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
