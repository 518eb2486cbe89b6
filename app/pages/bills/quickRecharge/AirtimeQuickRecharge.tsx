/*
 * Loads an offer of airtime, lets the user set number and operator, and turns a press on pay into
 * an order and then a checkout. `useLoad` owns the offer and may read it again at any time, while
 * number and operator are state of the page and survive that. `usePhoneOrder` runs the order and
 * its questions, and calls `create` first and `open` with the result. The end of the countdown and
 * an opened checkout both put the discount in doubt.
 */
import { AirtimePicture } from 'app/assets/bills/quickRecharge'
import RNBridge, { type Navigation } from 'app/bridge'
import { openNewCashier } from 'app/bridge/cashier'
import { useLoad } from 'app/request'
import { isIOS, pxToDp, usePause } from 'app/utils'
import { useState } from 'react'
import { usePhoneOrder } from '../usePhoneOrder'
import { BillerInfo } from './billers'
import { AirtimeRechargeCard } from './components/AirtimeRechargeCard'
import { RechargePage } from './components/RechargePage'
import { customerOf, firstBiller, firstPhone, priceWith, withDeadline, withoutDiscount } from './model'
import { RECHARGE } from './order'
import { creatAirtimeOrder, getAirtimeHomeData } from './service'
import { useDetention } from './useDetention'

/** A dialog closes before a page of the host opens, in ms. */
const DIALOG_LEAVES = 300
/** iOS opens the checkout only when the loader has left, in ms. */
const LOADER_LEAVES = 500

/**
 * Fills the gaps of a reply, so the page can count on a list of billers, and attaches the deadline
 * that the countdown and `useDetention` work with.
 */
async function readHome() {
  const { data = {} } = await getAirtimeHomeData()
  return {
    ...data,
    billerList: (data.billerList ?? []).map(record => new BillerInfo(record)),
    gatherPageItem: withDeadline(data, data.gatherPageItem),
  }
}

/** Sells airtime in one step. */
export default function AirtimeQuickRecharge({ navigation }: { navigation: Navigation }) {
  const [selectedBiller, setSelectedBiller] = useState<BillerInfo>()
  // Undefined until a number is known, '' once the user has erased it. `??` in `onData` fills in
  // only the first, so `||` there would bring an erased number back.
  const [typedPhone, setPhone] = useState<string>()
  const phone = typedPhone ?? ''
  const home = useLoad(readHome, {
    keepsFresh: true,
    // A reload of the offer keeps the number and the operator, even if the number was erased.
    onData(info) {
      setPhone(current => current ?? firstPhone(info))
      setSelectedBiller(current => current ?? firstBiller(info.billerList, info))
    },
  })
  const { data: homeInfo, refresh: getHomeDataResult } = home
  const { itemAmount, discountItem, couponCode = '', deadline } = homeInfo?.gatherPageItem ?? {}

  // The discount is removed locally before the reload starts, so it is gone even if the reload
  // fails.
  function endDiscount() {
    home.setData(info => ({ ...info, gatherPageItem: withoutDiscount(info.gatherPageItem) }))
    void getHomeDataResult()
  }
  const detention = useDetention(navigation, deadline)

  const pause = usePause()
  const openAirtimePage = async () => {
    await pause(DIALOG_LEAVES)
    RNBridge.navigateToPage(isIOS() ? 'home/topupairtime' : '/airtime/top_up_airtime')
  }

  // With `asksEachTime`, a confirmation holds for one order: the next payment is sent with the
  // check again.
  const { placeOrder, changeForm, isPaying } = usePhoneOrder({
    ...RECHARGE,
    events: {
      ok: 'AirtimeQuickRecharge_PhonePopUp_Continue',
      cancel: 'AirtimeQuickRecharge_PhonePopUp_Change',
      close: 'AirtimeQuickRecharge_PhonePopUp_Close',
    },
    asksEachTime: true,
    onReturn: detention.onReturn,
  })

  const operator = selectedBiller?.billerId ?? ''
  // What the button shows. The order below carries the full `itemAmount` and the coupon code
  // instead: at ₦500.00 with ₦10.00 off, the button says ₦490.00 and the order 50_000.
  const price = priceWith(discountItem, itemAmount)
  const createAirtimeOrderRequest = (verifyNetwork = true) =>
    creatAirtimeOrder({
      billerId: operator,
      network: selectedBiller?.network ?? '',
      icon: selectedBiller?.logo ?? '',
      phone: customerOf(phone),
      amount: itemAmount ?? 0,
      couponCode,
      verifyNetwork,
    })

  const handlePay = () =>
    placeOrder({
      phone: customerOf(phone),
      operator,
      create: createAirtimeOrderRequest,
      // Amount and type come from the reply, not from the page, as the backend decides what is
      // charged.
      async open(orderNo, { amount = 0, transType = '', calculationExtInfo = '' }) {
        // The discount may be used up.
        home.doubt()
        if (isIOS()) await pause(LOADER_LEAVES)
        openNewCashier(amount, orderNo, transType, calculationExtInfo, [], {
          subTransType: '04_03',
          showCashierPreview: false,
        })
      },
    })

  return (
    <RechargePage
      title="Buy Airtime"
      headline="Quick Airtime"
      picture={<AirtimePicture width={pxToDp(120)} />}
      detention={detention}
      deadline={deadline}
      onDiscountEnd={endDiscount}
      onOtherProducts={openAirtimePage}
      isLoading={home.isLoading}
      onRetry={home.hasFailed ? home.reload : undefined}
      amount={price}
      onPay={handlePay}
      isPayDisabled={!itemAmount}
      isPaying={isPaying}
    >
      <AirtimeRechargeCard
        selectedBiller={selectedBiller}
        onSelectBiller={biller => changeForm(() => setSelectedBiller(biller))}
        billerList={homeInfo?.billerList ?? []}
        phone={phone}
        setPhone={setPhone}
        onRecentPhoneSelected={setPhone}
        homeInfo={homeInfo}
      />
    </RechargePage>
  )
}
