import { dataOr, toastFailure, useLoad } from 'app/request'
import { useState } from 'react'
import { useAsked } from '../useAsked'
import { DataBillerItem } from './billers'
import { firstBiller, firstPhone, isSameItem, withDeadline, withoutDiscount } from './model'
import { type DataHomeInfo, getGatherPageByBiller, getGatherPageHomeInfo, type PackageItem } from './service'

/** With the end of its discount. */
const dated = (info: DataHomeInfo) => ({
  ...info,
  gatherPageItemRight: withDeadline(info, info.gatherPageItemRight),
})

const readHome = () => getGatherPageHomeInfo().then(dataOr({})).then(dated)
const readOffers = (biller: DataBillerItem) =>
  getGatherPageByBiller(biller.getOperatorCode()).then(dataOr({})).then(dated)

const itemsOf = (info?: DataHomeInfo) => info?.gatherPageItemRight?.itemList ?? []

/** The operators, what the selected one sells, and what the user chose of it. */
export function useDataOffers() {
  const [billerList, setBillerList] = useState<DataBillerItem[]>([])
  const [selectedBiller, setSelectedBiller] = useState<DataBillerItem>()
  const [chosenItem, setSelectedItem] = useState<PackageItem>()
  /** None until the first one is proposed: one that was erased stays so. */
  const [phone, setPhone] = useState<string>()

  function show(biller: DataBillerItem | undefined, info: DataHomeInfo) {
    setSelectedBiller(biller)
    setSelectedItem(itemsOf(info)[0])
  }

  /** What the selected operator sells; at first the operators too. */
  const home = useLoad(() => (selectedBiller ? readOffers(selectedBiller) : readHome()), {
    keepsFresh: true,
    onData(info) {
      if (selectedBiller) return
      const billers = (info.billerList ?? []).map(record => new DataBillerItem(record))
      setBillerList(billers)
      setPhone(current => current ?? firstPhone(info))
      show(firstBiller(billers, info), info)
    },
  })

  /** Another operator shows once its offers are there; until then, and when they do not come, all stays as it is. */
  const { ask, isAsking } = useAsked(readOffers, {
    onAnswer(info, biller) {
      home.setData(info)
      show(biller, info)
    },
    onFailure: toastFailure,
  })

  const packageList = itemsOf(home.data)
  return {
    homeInfo: home.data,
    billerList,
    selectedBiller,
    /** The selected one again gives up a choice that is still loading. */
    selectBiller: (biller: DataBillerItem) => ask(biller === selectedBiller ? undefined : biller),
    packageList,
    /** None once the chosen one is no longer sold: nobody pays for another one unasked. */
    selectedItem: packageList.find(item => item === chosenItem || isSameItem(item, chosenItem)),
    setSelectedItem,
    phone: phone ?? '',
    setPhone,
    isLoading: home.isLoading || isAsking,
    /** The phone's back button drops the choice of an operator whose packages are still loading. */
    leaveLoader: isAsking ? () => ask() : undefined,
    hasFailed: home.hasFailed,
    load: home.reload,
    doubt: home.doubt,
    /** The discount has ended: what does the operator sell now, and for how much? */
    endDiscount() {
      home.setData(info => ({ ...info, gatherPageItemRight: withoutDiscount(info.gatherPageItemRight) }))
      void home.refresh()
    },
  }
}
