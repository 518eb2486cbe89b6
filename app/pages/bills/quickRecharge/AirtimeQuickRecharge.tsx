import { AirtimePicture } from 'app/assets/bills/quickRecharge'
import RNBridge, { type Navigation } from 'app/bridge'
import { openNewCashier } from 'app/bridge/cashier'
import { isIOS, pxToDp, useDelayed } from 'app/utils'
import { useEffect, useState } from 'react'
import { BillerInfo } from './billers'
import { AirtimeRechargeCard } from './components/AirtimeRechargeCard'
import { RechargePage } from './components/RechargePage'
import { customerOf, firstBiller, firstPhone, offerTimeOf } from './model'
import { type AirtimeHomeInfo, creatAirtimeOrder, getAirtimeHomeData } from './service'
import { useOffer } from './useOffer'
import { usePay } from './usePay'

/** A dialog closes before a page of the host opens, in ms. */
const DIALOG_LEAVES = 300
/** The loader takes longer to leave on iOS, in ms. */
const checkoutDelay = () => (isIOS() ? 500 : 0)

/** Sells airtime in one step. */
export default function AirtimeQuickRecharge({ navigation }: { navigation: Navigation }) {
  const [homeInfo, setHomeInfo] = useState<AirtimeHomeInfo<BillerInfo>>()
  const [selectedBiller, setSelectedBiller] = useState<BillerInfo>()
  const [phone, setPhone] = useState('')
  const [isLoading, setIsLoading] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const { itemAmount = 0, couponCode = '' } = homeInfo?.gatherPageItem ?? {}

  const offer = useOffer(navigation, () => void load().catch(() => {}))

  /** Number and operator stay when the offer is loaded anew. */
  async function load() {
    const { data } = await getAirtimeHomeData()
    const billerList = (data?.billerList ?? []).map(record => new BillerInfo(record))
    const info = { ...data, billerList }
    setHomeInfo(info)
    setPhone(current => current || firstPhone(info))
    setSelectedBiller(current => current ?? firstBiller(billerList, info))
    offer.start(offerTimeOf(info, info.gatherPageItem?.discountItem))
  }

  async function getHomeDataResult() {
    setIsLoading(true)
    setHasFailed(false)
    await load().catch(() => setHasFailed(true))
    setIsLoading(false)
  }
  useEffect(() => void getHomeDataResult(), [])

  const openAirtimePage = useDelayed(
    () => RNBridge.navigateToPage(isIOS() ? 'home/topupairtime' : '/airtime/top_up_airtime'),
    DIALOG_LEAVES,
  )

  const payment = usePay({
    page: 'AirtimeQuickRecharge',
    checkoutDelay: checkoutDelay(),
    setIsLoading,
    async createOrder(isConfirmed) {
      const { data } = await creatAirtimeOrder({
        billerId: selectedBiller?.billerId ?? '',
        network: selectedBiller?.network ?? '',
        icon: selectedBiller?.logo ?? '',
        phone: customerOf(phone),
        amount: itemAmount,
        couponCode,
        verifyNetwork: !isConfirmed,
      })
      return () =>
        openNewCashier(
          data?.amount || 0,
          data?.orderNo || '',
          data?.transType || '',
          data?.calculationExtInfo || '',
          [],
          { subTransType: '04_03', showCashierPreview: false },
        )
    },
  })

  return (
    <RechargePage
      title="Buy Airtime"
      headline="Airtime in seconds"
      picture={<AirtimePicture width={pxToDp(120)} />}
      offer={offer}
      onOtherProducts={openAirtimePage}
      isLoading={isLoading}
      onLeaveLoader={() => setIsLoading(false)}
      onRetry={hasFailed ? () => void getHomeDataResult() : undefined}
      amount={itemAmount}
      onPay={payment.pay}
      isPaying={payment.isPaying}
    >
      <AirtimeRechargeCard
        selectedBiller={selectedBiller}
        onSelectBiller={setSelectedBiller}
        billerList={homeInfo?.billerList ?? []}
        phone={phone}
        setPhone={setPhone}
        onRecentPhoneSelected={setPhone}
        homeInfo={homeInfo}
      />
    </RechargePage>
  )
}
