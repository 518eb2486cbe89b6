import { dataOr, toastFailure, useLoad } from 'app/request'
import { useRef, useState } from 'react'
import { useAsked } from '../useAsked'
import { DataBillerItem } from './billers'
import { firstBiller, firstPhone, isSameItem, withDeadline, withoutDiscount } from './model'
import { type DataHomeInfo, getGatherPageByBiller, getGatherPageHomeInfo, type PackageItem } from './service'

/** With the end of its discount. */
const dated = (info: DataHomeInfo) => ({
  ...info,
  gatherPageItemRight: withDeadline(info, info.gatherPageItemRight),
})

const readOffers = (biller: DataBillerItem) =>
  getGatherPageByBiller(biller.getOperatorCode()).then(dataOr({})).then(dated)

async function readHome() {
  const info = await getGatherPageHomeInfo().then(dataOr({})).then(dated)
  const billers = (info.billerList ?? []).map(record => new DataBillerItem(record))
  return { biller: firstBiller(billers, info), info, billers }
}

/** An operator and what it sells change as one, so that an order never mixes them. */
interface Sale {
  biller?: DataBillerItem
  info: ReturnType<typeof dated>
  /** All operators, when they were read too. */
  billers?: DataBillerItem[]
}

const itemsOf = (info?: DataHomeInfo) => info?.gatherPageItemRight?.itemList ?? []

/** The operators, what the selected one sells, and what the user chose of it. */
export function useDataOffers() {
  const [billerList, setBillerList] = useState<DataBillerItem[]>([])
  const [chosenItem, setSelectedItem] = useState<PackageItem>()
  /** None until the first one is proposed: one that was erased stays so. */
  const [phone, setPhone] = useState<string>()
  /** The selected operator, before it is drawn too: what is read from then on is read of this one. */
  const selected = useRef<DataBillerItem>(undefined)

  function begin({ biller, info }: Sale) {
    selected.current = biller
    setSelectedItem(itemsOf(info)[0])
  }

  async function read(): Promise<Sale> {
    const biller = selected.current
    return biller ? { biller, info: await readOffers(biller) } : readHome()
  }
  const home = useLoad(read, {
    keepsFresh: true,
    onData(sale) {
      if (!sale.billers) return
      setBillerList(sale.billers)
      setPhone(current => current ?? firstPhone(sale.info))
      begin(sale)
    },
  })
  const { biller: selectedBiller, info: homeInfo } = home.data ?? {}

  /** Another operator shows once its offers are there; until then, and when they do not come, all stays as it is. */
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
      home.setData(({ biller, info }) => {
        const gatherPageItemRight = withoutDiscount(info.gatherPageItemRight)
        return { biller, info: { ...info, gatherPageItemRight } }
      })
      void home.refresh()
    },
  }
}
