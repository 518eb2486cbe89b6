import { dataOr, toastFailure, useLoad } from 'app/request'
import { useRef, useState } from 'react'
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

/** A chosen package that is no longer sold gives way to none: nobody pays for another one unasked. */
function withOffers(shown: DataOffers, selectedBiller: DataBillerItem, homeInfo: DataHomeInfo): DataOffers {
  const items = itemsOf(homeInfo)
  const isOther = selectedBiller !== shown.selectedBiller
  const selectedItem = isOther ? items[0] : items.find(item => isSameItem(item, shown.selectedItem))
  return { ...shown, selectedBiller, homeInfo, selectedItem }
}

/** The operators, what the selected one sells, and what the user chose of it. */
export function useDataOffers() {
  /** None until the first one is proposed: one that was erased stays so. */
  const [phone, setPhone] = useState<string>()
  const [offerTime, setOfferTime] = useState(NO_OFFER)

  function start(homeInfo: DataHomeInfo) {
    setPhone(current => current ?? firstPhone(homeInfo))
    setOfferTime(offerTimeOf(homeInfo, homeInfo.gatherPageItemRight?.discountItem))
  }

  /** As `home.data`, without its wait for the next drawing: an answer may come before that. */
  const shown = useRef<DataOffers>(undefined)
  /** At first the operators; from then on what the selected one sells. */
  async function read() {
    const offers = shown.current
    const biller = offers?.selectedBiller
    return biller ? withOffers(offers, biller, await readOffers(biller)) : readHome()
  }
  const home = useLoad(read, {
    keepsFresh: true,
    onData(offers) {
      shown.current = offers
      start(offers.homeInfo)
    },
  })
  /** A read that is under way no longer counts. */
  function change(next: (offers: DataOffers) => DataOffers) {
    if (!shown.current) return
    const changed = next(shown.current)
    shown.current = changed
    // As a function it brings nothing back that a failure has taken away.
    home.setData(() => changed)
  }
  const { billerList = [], selectedBiller, homeInfo, selectedItem } = home.data ?? {}

  /** Another operator shows once its offers are there; until then, and when they do not come, all stays as it is. */
  const { ask, isAsking } = useAsked(readOffers, {
    onAnswer(info, biller) {
      change(offers => withOffers(offers, biller, info))
      start(info)
    },
    onFailure: toastFailure,
  })

  return {
    homeInfo,
    billerList,
    selectedBiller,
    /** The selected one again gives up a choice that is still loading. */
    selectBiller: (biller: DataBillerItem) => ask(biller === selectedBiller ? undefined : biller),
    packageList: homeInfo ? itemsOf(homeInfo) : [],
    selectedItem,
    setSelectedItem: (item: PackageItem) => change(offers => ({ ...offers, selectedItem: item })),
    phone: phone ?? '',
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
      change(offers => {
        const gatherPageItemRight = withoutDiscount(offers.homeInfo.gatherPageItemRight)
        return { ...offers, homeInfo: { ...offers.homeInfo, gatherPageItemRight } }
      })
      void home.refresh()
    },
  }
}
