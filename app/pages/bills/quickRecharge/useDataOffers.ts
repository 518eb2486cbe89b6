import { dataOr, toastFailure, useLoad } from 'app/request'
import { useState } from 'react'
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

const readOffers = (biller: DataBillerItem) => getGatherPageByBiller(biller.getOperatorCode()).then(dataOr({}))

/** The operators, what the selected one sells, and what the user chose of it. */
export function useDataOffers() {
  const [phone, setPhone] = useState('')
  const [offerTime, setOfferTime] = useState(NO_OFFER)
  const startOffer = (info: DataHomeInfo) => setOfferTime(offerTimeOf(info, info.gatherPageItemRight?.discountItem))
  const home = useLoad(readHome, {
    onData({ homeInfo }) {
      setPhone(current => current || firstPhone(homeInfo))
      startOffer(homeInfo)
    },
  })
  const { billerList = [], selectedBiller, homeInfo, selectedItem } = home.data ?? {}

  /** Whose offers are being read: those of another operator, or anew those of the selected one. */
  const { asked, ask } = useAsked(readOffers, {
    onAnswer(info, biller) {
      const items = itemsOf(info)
      home.setData(shown => ({
        ...shown,
        selectedBiller: biller,
        homeInfo: info,
        // A chosen package that is no longer sold gives way to none: the user would pay for another one unasked.
        selectedItem: isSwitching ? items[0] : items.find(item => isSameItem(item, selectedItem)),
      }))
      startOffer(info)
    },
    // The page keeps its operator and packages.
    onFailure: error => isSwitching && toastFailure(error),
  })
  const isSwitching = !!asked && asked !== selectedBiller

  return {
    homeInfo,
    billerList,
    selectedBiller,
    selectBiller(biller: DataBillerItem) {
      if (biller !== selectedBiller) ask(biller)
      else if (isSwitching) ask()
    },
    packageList: homeInfo ? itemsOf(homeInfo) : [],
    selectedItem,
    setSelectedItem: (item: PackageItem) => home.setData(shown => ({ ...shown, selectedItem: item })),
    phone,
    setPhone,
    offerTime,
    setOfferTime,
    isLoading: home.isLoading || isSwitching,
    /** The phone's back button drops the choice of an operator whose packages are still loading. */
    leaveLoader: isSwitching ? () => ask() : undefined,
    hasFailed: home.hasFailed,
    load: home.reload,
    /** The discount has ended: what does the operator sell now, and for how much? */
    endDiscount() {
      home.setData(shown => {
        const { gatherPageItemRight } = shown.homeInfo
        return { ...shown, homeInfo: { ...shown.homeInfo, gatherPageItemRight: withoutDiscount(gatherPageItemRight) } }
      })
      if (!isSwitching) ask(selectedBiller)
    },
  }
}
