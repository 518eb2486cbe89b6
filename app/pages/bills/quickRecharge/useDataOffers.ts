import { dataOr, toastFailure, useLoad } from 'app/request'
import { useRef, useState } from 'react'
import { useAsked } from '../useAsked'
import { DataBillerItem } from './billers'
import { firstBiller, firstPhone, isSameItem, withDeadline, withoutDiscount } from './model'
import { type DataHomeInfo, getGatherPageByBiller, getGatherPageHomeInfo, type PackageItem } from './service'

/** Adds the time at which its discount ends. */
const dated = (info: DataHomeInfo) => ({
  ...info,
  gatherPageItemRight: withDeadline(info, info.gatherPageItemRight),
})

/** The offers may also stand in the reply itself. */
async function readOffers(biller: DataBillerItem) {
  const reply = await getGatherPageByBiller(biller.getOperatorCode()).then(dataOr({}))
  return dated({ ...reply, gatherPageItemRight: reply.gatherPageItemRight ?? (reply.itemList && reply) })
}

async function readHome() {
  const info = await getGatherPageHomeInfo().then(dataOr({})).then(dated)
  const billers = (info.billerList ?? []).map(record => new DataBillerItem(record))
  return { biller: firstBiller(billers, info), info, billers }
}

/** An operator and its offers change together, so that an order never mixes them. */
interface Sale {
  biller?: DataBillerItem
  info: ReturnType<typeof dated>
  /** All operators, if they were loaded too. */
  billers?: DataBillerItem[]
}

const itemsOf = (info?: DataHomeInfo) => info?.gatherPageItemRight?.itemList ?? []

/** The operators, the offers of the selected one, and the user's choice. */
export function useDataOffers() {
  const [billerList, setBillerList] = useState<DataBillerItem[]>([])
  const [chosenItem, setSelectedItem] = useState<PackageItem>()
  /** Undefined until the first number is known. If the user clears the field, it stays empty. */
  const [phone, setPhone] = useState<string>()
  /** The newest offers of the selected operator. A ref, because loads may start before they have rendered. */
  const selected = useRef<Sale>(undefined)

  function begin(sale: Sale) {
    selected.current = sale
    setSelectedItem(itemsOf(sale.info)[0])
  }

  async function read(): Promise<Sale> {
    const { biller, info: last } = selected.current ?? {}
    if (!biller) return readHome()
    const info = await readOffers(biller)
    // A reply without offers says nothing about them, but the discount may have ended.
    const gatherPageItemRight = info.gatherPageItemRight ?? withoutDiscount(last?.gatherPageItemRight)
    return { biller, info: { ...info, gatherPageItemRight } }
  }
  const home = useLoad(read, {
    keepsFresh: true,
    onData(sale) {
      selected.current = sale
      if (!sale.billers) return
      setBillerList(sale.billers)
      setPhone(current => current ?? firstPhone(sale.info))
      begin(sale)
    },
  })
  const { biller: selectedBiller, info: homeInfo } = home.data ?? {}

  /** Another operator only shows once its offers have loaded. If they fail, nothing changes. */
  const { ask, isAsking } = useAsked(readOffers, {
    onAnswer(info, biller) {
      home.setData({ biller, info })
      begin({ biller, info })
    },
    onFailure: toastFailure,
  })

  const packageList = itemsOf(homeInfo)
  return {
    homeInfo,
    billerList,
    selectedBiller,
    /** Selecting the current operator cancels a choice that is still loading. */
    selectBiller: (biller: DataBillerItem) => ask(biller === selectedBiller ? undefined : biller),
    packageList,
    /** Undefined if the selected package is no longer sold: another one must not be paid for without asking. */
    selectedItem: packageList.find(item => item === chosenItem || isSameItem(item, chosenItem)),
    setSelectedItem,
    phone: phone ?? '',
    setPhone,
    isLoading: home.isLoading || isAsking,
    /** The phone's back button cancels the choice of an operator whose packages are still loading. */
    leaveLoader: isAsking ? () => ask() : undefined,
    hasFailed: home.hasFailed,
    load: home.reload,
    doubt: home.doubt,
    /** The discount has ended, so load the operator's current offers and prices. */
    endDiscount() {
      home.setData(({ biller, info }) => {
        const gatherPageItemRight = withoutDiscount(info.gatherPageItemRight)
        return { biller, info: { ...info, gatherPageItemRight } }
      })
      void home.refresh()
    },
  }
}
