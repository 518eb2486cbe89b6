import type { ResponseEnvelope } from 'app/request'
import { useEffect, useState } from 'react'

type Read<Overview> = (body: { selectDate: string }) => Promise<ResponseEnvelope<Overview | null>>

/**
 * What `read` gives for the month shown. The last overview stays until another one has come; replies for a month that is
 * no longer shown are dropped.
 */
export function useMonthOverview<Overview>(read: Read<Overview>, selectMonth: string, onSettled?: () => void) {
  const [overview, setOverview] = useState<Overview>()
  const [settledMonth, setSettledMonth] = useState<string>()
  useEffect(() => {
    let isShown = true
    const settle = (data?: Overview | null) => {
      onSettled?.()
      if (!isShown) return
      if (data) setOverview(data)
      setSettledMonth(selectMonth)
    }
    read({ selectDate: selectMonth }).then(
      ({ data }) => settle(data),
      () => settle(),
    )
    return () => {
      isShown = false
    }
  }, [selectMonth])
  return { overview, isLoading: settledMonth !== selectMonth }
}
