import { failureOf } from 'app/request'
import { Toast } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { type Claim, type ClaimOrder, getFeedbackCompensationDetail, getFeedbackCompensationOrder } from './service'

interface Shown {
  feedbackData: Claim
  orderData: ClaimOrder[]
}

/** A claim that the back-end does not know has failed to load, too. */
async function loadClaim(feedbackNo: string) {
  const { data } = await getFeedbackCompensationDetail({ feedbackNo })
  if (!data) throw new Error('The claim is missing')
  return data
}

/** One claim with its transactions. It can change to another claim while it shows. */
export function useClaim() {
  const [claim, setClaim] = useState<Shown>({ feedbackData: { feedbackNo: '' }, orderData: [] })
  const [loading, setLoading] = useState(false)
  const wanted = useRef<string>(undefined)
  useEffect(
    () => () => {
      wanted.current = undefined
    },
    [],
  )

  async function load(feedbackNo: string) {
    wanted.current = feedbackNo
    /** What comes after the user has gone on to another claim, or has left, changes nothing. */
    const isWanted = () => wanted.current === feedbackNo
    setLoading(true)
    try {
      const data = await loadClaim(feedbackNo)
      if (!isWanted()) return
      setClaim(({ feedbackData, orderData }) => ({
        feedbackData: data,
        orderData: feedbackData.feedbackNo === data.feedbackNo ? orderData : [],
      }))
      const orders = await getFeedbackCompensationOrder({ feedbackNo: data.feedbackNo })
      if (!isWanted()) return
      setClaim(({ feedbackData }) => ({ feedbackData, orderData: orders.data ?? [] }))
    } catch (error) {
      if (!isWanted()) return
      Toast.middle({ content: failureOf(error).respMsg || 'error' })
    }
    setLoading(false)
  }

  return { ...claim, loading, load }
}
