import { toastFailure } from 'app/request'
import { useEffect, useRef, useState } from 'react'
import { DataBillerItem } from './billers'
import { firstBiller, firstPhone, isSameItem, NO_OFFER, offerTimeOf } from './model'
import { type DataHomeInfo, getGatherPageByBiller, getGatherPageHomeInfo, type PackageItem } from './service'

/** The operators, what the selected one sells, and what the user chose of it. */
export function useDataOffers() {
  /** The reply for the selected operator. */
  const [homeInfo, setHomeInfo] = useState<DataHomeInfo>()
  const [billerList, setBillerList] = useState<DataBillerItem[]>([])
  const [selectedBiller, setSelectedBiller] = useState<DataBillerItem>()
  const [selectedItem, setSelectedItem] = useState<PackageItem>()
  const [phone, setPhone] = useState('')
  const [offerTime, setOfferTime] = useState(NO_OFFER)
  const [isLoading, setIsLoading] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  /** The newest choice of an operator: replies for an earlier one come too late. */
  const wantedBiller = useRef<DataBillerItem>(undefined)

  /** Operator, packages and discount change together, so that an order never mixes them. */
  function show(info: DataHomeInfo, biller?: DataBillerItem, keepsItem = false) {
    const { itemList = [], discountItem } = info.gatherPageItemRight ?? {}
    setHomeInfo(info)
    setSelectedBiller(biller)
    // A chosen package that is no longer sold gives way to none: the user would pay for another one unasked.
    setSelectedItem(chosen => (keepsItem && chosen ? itemList.find(item => isSameItem(item, chosen)) : itemList[0]))
    setOfferTime(offerTimeOf(info, discountItem))
  }

  const load = () => {
    setIsLoading(true)
    setHasFailed(false)
    getGatherPageHomeInfo()
      .then(({ data }) => {
        const info = data ?? {}
        const billers = (info.billerList ?? []).map(record => new DataBillerItem(record))
        setBillerList(billers)
        setPhone(current => current || firstPhone(info))
        wantedBiller.current = firstBiller(billers, info)
        show(info, wantedBiller.current)
      })
      .catch(() => setHasFailed(true))
      .finally(() => setIsLoading(false))
  }
  useEffect(load, [])

  const selectBiller = async (biller: DataBillerItem) => {
    wantedBiller.current = biller
    setIsLoading(biller !== selectedBiller)
    if (biller === selectedBiller) return
    // After a failure the page keeps its operator and packages.
    const reply = await getGatherPageByBiller(biller.getOperatorCode()).catch(
      error => void (wantedBiller.current === biller && toastFailure(error)),
    )
    if (wantedBiller.current !== biller) return
    setIsLoading(false)
    if (reply) show(reply.data ?? {}, biller)
    else wantedBiller.current = selectedBiller
  }

  /** After a discount: what the operator sells now, and for how much. */
  const refresh = async () => {
    if (!selectedBiller) return
    const reply = await getGatherPageByBiller(selectedBiller.getOperatorCode()).catch(() => undefined)
    if (reply && wantedBiller.current === selectedBiller) show(reply.data ?? {}, selectedBiller, true)
  }

  /** The phone's back button takes the loader away, and with it the choice of an operator that was still loading. */
  const leaveLoader = () => {
    wantedBiller.current = selectedBiller
    setIsLoading(false)
  }

  return {
    homeInfo,
    billerList,
    selectedBiller,
    selectBiller,
    packageList: homeInfo?.gatherPageItemRight?.itemList ?? [],
    selectedItem,
    setSelectedItem,
    phone,
    setPhone,
    offerTime,
    setOfferTime,
    isLoading,
    setIsLoading,
    leaveLoader,
    hasFailed,
    load,
    refresh,
  }
}
