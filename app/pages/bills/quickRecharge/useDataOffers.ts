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
    const { itemList, discountItem } = info.gatherPageItemRight ?? {}
    setHomeInfo(info)
    setSelectedBiller(biller)
    setSelectedItem(current => (keepsItem && itemList?.find(item => isSameItem(item, current))) || itemList?.[0])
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

  const selectBiller = (biller: DataBillerItem) => {
    wantedBiller.current = biller
    if (biller === selectedBiller) return
    setIsLoading(true)
    getGatherPageByBiller(biller.getOperatorCode())
      .then(({ data }) => {
        if (wantedBiller.current === biller) show(data ?? {}, biller)
      })
      .catch(() => {
        // The request layer has told it; the page keeps its operator and packages.
        if (wantedBiller.current === biller) wantedBiller.current = selectedBiller
      })
      .finally(() => setIsLoading(false))
  }

  /** After a discount: what the operator sells now, and for how much. */
  const refresh = () => {
    if (!selectedBiller) return
    getGatherPageByBiller(selectedBiller.getOperatorCode())
      .then(({ data }) => {
        if (wantedBiller.current === selectedBiller) show(data ?? {}, selectedBiller, true)
      })
      .catch(() => {})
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
    hasFailed,
    load,
    refresh,
  }
}
