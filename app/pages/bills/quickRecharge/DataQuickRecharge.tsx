import { DataPicture } from 'app/assets/bills/quickRecharge'
import RNBridge, { type Navigation } from 'app/bridge'
import { openNewCashier } from 'app/bridge/cashier'
import { TRANS_TYPE } from 'app/constants'
import { isIOS, pxToDp, useDelayed } from 'app/utils'
import { Modal } from 'design-kit'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { DataBillerItem } from './billers'
import { DataQuickRechargeCard } from './components/DataQuickRechargeCard'
import { RechargePage } from './components/RechargePage'
import { customerOf, firstBiller, firstPhone, isSameItem, offerTimeOf } from './model'
import {
  createDataOrder,
  type DataHomeInfo,
  getGatherPageByBiller,
  getGatherPageHomeInfo,
  type PackageItem,
} from './service'
import { useOffer } from './useOffer'
import { usePay } from './usePay'

/** How long an operator without packages is shown before the page offers a way on, in ms. */
const NO_PRODUCT_PAUSE = 1500
/** A dialog closes before a page of the host opens, and the loader before the checkout, in ms. */
const DIALOG_LEAVES = 300
const LOADER_LEAVES = 300

const logClick = (element: string) => RNBridge.logEvent(`DataQuickRecharge_${element}`, { event_type: 'Click_Event' })

/** Sells a data bundle in one step. */
export default function DataQuickRecharge({ navigation }: { navigation: Navigation }) {
  /** What the selected operator sells. */
  const [homeInfo, setHomeInfo] = useState<DataHomeInfo>()
  const [billerList, setBillerList] = useState<DataBillerItem[]>([])
  const [selectedBiller, setSelectedBiller] = useState<DataBillerItem>()
  const [selectedItem, setSelectedItem] = useState<PackageItem>()
  const [phone, setPhone] = useState('')
  const [isLoading, setIsLoading] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const { itemList, couponCode = '' } = homeInfo?.gatherPageItemRight ?? {}
  const packageList = itemList ?? []

  const offer = useOffer(navigation, () => void refreshOffers())

  /** Operator, packages and discount change together, so that an order never mixes them. */
  function show(info: DataHomeInfo, biller?: DataBillerItem, keepsItem = false) {
    const { itemList, discountItem } = info.gatherPageItemRight ?? {}
    setHomeInfo(info)
    setSelectedBiller(biller)
    setSelectedItem(current => (keepsItem && itemList?.find(item => isSameItem(item, current))) || itemList?.[0])
    offer.start(offerTimeOf(info, discountItem))
  }

  /** The newest choice of an operator; replies for an earlier one come too late. */
  const wantedBiller = useRef<DataBillerItem>(undefined)

  async function initHome() {
    setIsLoading(true)
    setHasFailed(false)
    try {
      const info = (await getGatherPageHomeInfo()).data ?? {}
      const billers = (info.billerList ?? []).map(record => new DataBillerItem(record))
      setBillerList(billers)
      setPhone(current => current || firstPhone(info))
      wantedBiller.current = firstBiller(billers, info)
      show(info, wantedBiller.current)
    } catch {
      setHasFailed(true)
    }
    setIsLoading(false)
  }
  useEffect(() => void initHome(), [])

  async function selectBiller(biller: DataBillerItem) {
    wantedBiller.current = biller
    if (biller === selectedBiller) return
    setIsLoading(true)
    try {
      const { data } = await getGatherPageByBiller(biller.getOperatorCode())
      if (wantedBiller.current === biller) show(data ?? {}, biller)
    } catch {
      // The request layer has told it; the page keeps its operator and packages.
      if (wantedBiller.current === biller) wantedBiller.current = selectedBiller
    }
    setIsLoading(false)
  }

  /** After a discount: what the operator sells now, and for how much. */
  async function refreshOffers() {
    if (!selectedBiller) return
    try {
      const { data } = await getGatherPageByBiller(selectedBiller.getOperatorCode())
      if (wantedBiller.current === selectedBiller) show(data ?? {}, selectedBiller, true)
    } catch {
      // What the page shows can still be ordered: the back-end knows the price.
    }
  }

  const openDataPage = useDelayed(() => {
    if (isIOS()) RNBridge.navigateToPage('home/buydatabundle')
    else RNBridge.navigateToPage('/quick_teller/buy_bundle_ng', { phone_number: phone })
  }, DIALOG_LEAVES)

  const offerAnotherWay = useEffectEvent(() =>
    Modal.confirm({
      animationType: 'fade',
      title: 'No Available Product',
      content:
        'There is no available product for this biller. Please switch biller or visit Data Homepage for more options.',
      okText: 'Switch Biller',
      cancelText: 'Data Page',
      onOk: () => logClick('BillerPopUp_SwitchBiller'),
      onCancel() {
        logClick('BillerPopUp_DataPage')
        openDataPage()
      },
      onClose: () => logClick('BillerPopUp_Close'),
    }),
  )
  useEffect(() => {
    if (!homeInfo || packageList.length || offer.detention.isShown) return
    const timer = setTimeout(() => offerAnotherWay(), NO_PRODUCT_PAUSE)
    return () => clearTimeout(timer)
  }, [homeInfo])

  /** The number and operator that the user has confirmed: another number or operator is checked again. */
  const [confirmed, setConfirmed] = useState<string>()
  const customerId = customerOf(phone)
  const target = `${customerId} ${selectedBiller?.getOperatorCode()}`

  const payment = usePay({
    page: 'DataQuickRecharge',
    checkoutDelay: LOADER_LEAVES,
    asksAgain: true,
    onConfirm: () => setConfirmed(target),
    setIsLoading,
    async createOrder() {
      const { data } = await createDataOrder({
        billerId: selectedBiller?.getOperatorCode() ?? '',
        billerName: selectedBiller?.getOperatorName() ?? '',
        icon: selectedBiller?.getOperatorUrl() ?? '',
        customerId,
        paymentItemId: selectedItem?.itemId,
        paymentItemName: selectedItem?.itemName ?? '',
        businessAmount: selectedItem?.businessAmount ?? 0,
        couponCode,
        verifyNetwork: confirmed !== target,
      })
      if (!data?.orderNo) return
      const { orderNo, orderAmount, businessAmount, calculationExtInfo } = data
      const amount = orderAmount ?? businessAmount ?? 0
      return () =>
        openNewCashier(amount, orderNo, TRANS_TYPE.DATA_BUNDLE, calculationExtInfo || '', [], {
          subTransType: '34_07',
          showCashierPreview: false,
        })
    },
  })

  return (
    <RechargePage
      title="Buy Data"
      headline="Data in seconds"
      picture={<DataPicture width={pxToDp(120)} />}
      offer={offer}
      onOtherProducts={openDataPage}
      isLoading={isLoading}
      onLeaveLoader={() => setIsLoading(false)}
      onRetry={hasFailed ? () => void initHome() : undefined}
      amount={selectedItem?.businessAmount}
      onPay={payment.pay}
      isPaying={payment.isPaying}
      isPayDisabled={!selectedBiller || !selectedItem}
    >
      <DataQuickRechargeCard
        selectedBiller={selectedBiller}
        onSelectBiller={biller => void selectBiller(biller)}
        billerList={billerList}
        phone={phone}
        setPhone={setPhone}
        onRecentPhoneSelected={setPhone}
        selectedItem={selectedItem}
        onSelectItem={setSelectedItem}
        packageList={packageList}
        homeInfo={homeInfo}
      />
    </RechargePage>
  )
}
