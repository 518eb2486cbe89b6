import { dataOr, toastFailure, useLoad } from 'app/request'
import { useEffect, useRef, useState } from 'react'
import { useAsked } from '../useAsked'
import { DataBillerItem } from './billers'
import { firstBiller, firstPhone, isSameItem, NO_OFFER, offerTimeOf, withoutDiscount } from './model'
import { type DataHomeInfo, getGatherPageByBiller, getGatherPageHomeInfo, type PackageItem } from './service'

/** Operator, packages and discount change together, so that an order never mixes them. */
interface DataOffers {
  billerList: DataBillerItem[]
  selectedBiller?: DataBillerItem
  /** The reply for that operator. */
  homeInfo: DataHomeInfo
  selectedItem?: PackageItem
}

const itemsOf = ({ gatherPageItemRight }: DataHomeInfo) => gatherPageItemRight?.itemList ?? []

async function readHome(): Promise<DataOffers> {
  const homeInfo = await getGatherPageHomeInfo().then(dataOr({}))
  const billerList = (homeInfo.billerList ?? []).map(record => new DataBillerItem(record))
  const selectedBiller = firstBiller(billerList, homeInfo)
  return { billerList, selectedBiller, homeInfo, selectedItem: itemsOf(homeInfo)[0] }
}

/** What an operator sells now. A chosen package that is no longer sold gives way to none: nobody pays for another unasked. */
async function readOffers(shown: DataOffers, biller: DataBillerItem): Promise<DataOffers> {
  const homeInfo = await getGatherPageByBiller(biller.getOperatorCode()).then(dataOr({}))
  const items = itemsOf(homeInfo)
  const isOther = biller !== shown.selectedBiller
  const selectedItem = isOther ? items[0] : items.find(item => isSameItem(item, shown.selectedItem))
  return { ...shown, selectedBiller: biller, homeInfo, selectedItem }
}

/** The operators, what the selected one sells, and what the user chose of it. */
export function useDataOffers() {
  const [phone, setPhone] = useState('')
  const [offerTime, setOfferTime] = useState(NO_OFFER)

  function start({ homeInfo }: DataOffers) {
    setPhone(current => current || firstPhone(homeInfo))
    setOfferTime(offerTimeOf(homeInfo, homeInfo.gatherPageItemRight?.discountItem))
  }
  /** What is read again: the selected operator's offers, not those of the first one. */
  const shown = useRef<DataOffers>(undefined)
  const home = useLoad(
    () => (shown.current?.selectedBiller ? readOffers(shown.current, shown.current.selectedBiller) : readHome()),
    { keepsFresh: true, onData: start },
  )
  useEffect(() => {
    shown.current = home.data
  }, [home.data])
  const { billerList = [], selectedBiller, homeInfo, selectedItem } = home.data ?? {}

  /** Another operator is shown once its offers are there; until then, and when they do not come, all stays as it is. */
  const { ask, isAsking } = useAsked(
    (biller: DataBillerItem) => readOffers(home.data ?? { billerList, homeInfo: {} }, biller),
    {
      onAnswer(offers) {
        home.setData(offers)
        start(offers)
      },
      onFailure: toastFailure,
    },
  )

  return {
    homeInfo,
    billerList,
    selectedBiller,
    /** The selected one again gives up a choice that is still loading. */
    selectBiller: (biller: DataBillerItem) => ask(biller === selectedBiller ? undefined : biller),
    packageList: homeInfo ? itemsOf(homeInfo) : [],
    selectedItem,
    setSelectedItem: (item: PackageItem) => home.setData(shown => ({ ...shown, selectedItem: item })),
    phone,
    setPhone,
    offerTime,
    setOfferTime,
    isLoading: home.isLoading || isAsking,
    /** The phone's back button drops the choice of an operator whose packages are still loading. */
    leaveLoader: isAsking ? () => ask() : undefined,
    hasFailed: home.hasFailed,
    load: home.reload,
    doubt: home.doubt,
    /** The discount has ended: what does the operator sell now, and for how much? */
    endDiscount() {
      home.setData(shown => {
        const { gatherPageItemRight } = shown.homeInfo
        return { ...shown, homeInfo: { ...shown.homeInfo, gatherPageItemRight: withoutDiscount(gatherPageItemRight) } }
      })
      void home.refresh()
    },
  }
}
