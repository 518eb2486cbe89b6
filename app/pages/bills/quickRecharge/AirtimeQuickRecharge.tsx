import { AirtimePicture } from 'app/assets/bills/quickRecharge'
import RNBridge, { type Navigation } from 'app/bridge'
import { openNewCashier } from 'app/bridge/cashier'
import { useLoad } from 'app/request'
import { isIOS, pxToDp, usePause } from 'app/utils'
import { useState } from 'react'
import { BillerInfo } from './billers'
import { AirtimeRechargeCard } from './components/AirtimeRechargeCard'
import { RechargePage } from './components/RechargePage'
import { customerOf, firstBiller, firstPhone, NO_OFFER, offerTimeOf, withoutDiscount } from './model'
import { creatAirtimeOrder, getAirtimeHomeData } from './service'
import { useOffer } from './useOffer'
import { usePay } from './usePay'

/** A dialog closes before a page of the host opens, in ms. */
const DIALOG_LEAVES = 300
/** iOS opens the checkout only when the loader has left, in ms. */
const LOADER_LEAVES = 500

async function readHome() {
  const { data } = await getAirtimeHomeData()
  return { ...data, billerList: (data?.billerList ?? []).map(record => new BillerInfo(record)) }
}

/** Sells airtime in one step. */
export default function AirtimeQuickRecharge({ navigation }: { navigation: Navigation }) {
  const [selectedBiller, setSelectedBiller] = useState<BillerInfo>()
  const [phone, setPhone] = useState('')
  const [offerTime, setOfferTime] = useState(NO_OFFER)
  const home = useLoad(readHome, {
    // Number and operator stay when the offer is loaded anew.
    onData(info) {
      setPhone(current => current || firstPhone(info))
      setSelectedBiller(current => current ?? firstBiller(info.billerList, info))
      setOfferTime(offerTimeOf(info, info.gatherPageItem?.discountItem))
    },
  })
  const { data: homeInfo, refresh: getHomeDataResult } = home

  const offer = useOffer({
    navigation,
    offerTime,
    setOfferTime,
    onEnd() {
      home.setData(info => ({ ...info, gatherPageItem: withoutDiscount(info.gatherPageItem) }))
      void getHomeDataResult()
    },
  })
  const pause = usePause()
  const openAirtimePage = async () => {
    await pause(DIALOG_LEAVES)
    RNBridge.navigateToPage(isIOS() ? 'home/topupairtime' : '/airtime/top_up_airtime')
  }

  const createAirtimeOrderRequest = (verifyNetwork = true) =>
    creatAirtimeOrder({
      billerId: selectedBiller?.billerId ?? '',
      network: selectedBiller?.network ?? '',
      icon: selectedBiller?.logo ?? '',
      phone: customerOf(phone),
      amount: homeInfo?.gatherPageItem?.itemAmount ?? 0,
      couponCode: homeInfo?.gatherPageItem?.couponCode ?? '',
      verifyNetwork,
    })
  const { pay, isPaying } = usePay({
    events: {
      ok: 'AirtimeQuickRecharge_PhonePopUp_Continue',
      cancel: 'AirtimeQuickRecharge_PhonePopUp_Change',
      close: 'AirtimeQuickRecharge_PhonePopUp_Close',
    },
    target: `${customerOf(phone)} ${selectedBiller?.billerId}`,
    checkoutDelay: isIOS() ? LOADER_LEAVES : 0,
    async createOrder(verifyNetwork) {
      const { data } = await createAirtimeOrderRequest(verifyNetwork)
      if (!data?.orderNo) throw new Error('There is no order to pay')
      return data
    },
    openCheckout({ amount = 0, transType = '', calculationExtInfo = '' }, orderNo) {
      openNewCashier(amount, orderNo, transType, calculationExtInfo, [], {
        subTransType: '04_03',
        showCashierPreview: false,
      })
    },
  })

  return (
    <RechargePage
      title="Buy Airtime"
      headline="Airtime in seconds"
      picture={<AirtimePicture width={pxToDp(120)} />}
      offer={offer}
      onOtherProducts={openAirtimePage}
      isLoading={home.isLoading}
      onRetry={home.hasFailed ? home.reload : undefined}
      amount={homeInfo?.gatherPageItem?.itemAmount}
      onPay={pay}
      isPayDisabled={!homeInfo?.gatherPageItem?.itemAmount}
      isPaying={isPaying}
    >
      <AirtimeRechargeCard
        selectedBiller={selectedBiller}
        onSelectBiller={biller => !isPaying && setSelectedBiller(biller)}
        billerList={homeInfo?.billerList ?? []}
        phone={phone}
        setPhone={setPhone}
        onRecentPhoneSelected={setPhone}
        homeInfo={homeInfo}
      />
    </RechargePage>
  )
}
