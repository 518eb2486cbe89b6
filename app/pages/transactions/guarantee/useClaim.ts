/*
 * Loads a claim, then its transactions. `feedbackNo` is the claim that is wanted, `claim` the one
 * on show; the transactions follow the latter, so they are requested after the detail has arrived.
 */
import { dataOf, dataOr, toastFailure, useLoad } from 'app/request'
import { Toast } from 'design-kit'
import { useEffect, useState } from 'react'
import { type Claim, getFeedbackCompensationDetail, getFeedbackCompensationOrder } from './service'

const tell = (error: unknown) => toastFailure(error, undefined, content => Toast.middle({ content }))

/** One claim with its transactions. When `routeNo` changes, the old claim stays until the new one has loaded. */
export function useClaim(routeNo: string | undefined) {
  const [feedbackNo, setFeedbackNo] = useState(routeNo ?? '')
  // A route without a number keeps the current one, which may have come from `load`.
  useEffect(() => setFeedbackNo(wanted => routeNo || wanted), [routeNo])
  const [claim, setClaim] = useState<Claim>()
  const orders = useLoad(() => getFeedbackCompensationOrder({ feedbackNo: claim?.feedbackNo }).then(dataOr([])), {
    key: claim?.feedbackNo,
    enabled: !!claim,
    keepsFresh: true,
    onFailure: tell,
  })
  const detail = useLoad(() => getFeedbackCompensationDetail({ feedbackNo }).then(dataOf), {
    key: feedbackNo,
    enabled: !!feedbackNo,
    keepsFresh: true,
    onData: setClaim,
    // With a claim on screen a failure is a toast. Without one, `hasFailed` tells the page
    // instead, so the user is not told twice.
    onFailure: error => claim && tell(error),
  })

  return {
    feedbackData: claim,
    orderData: orders.data,
    retryOrders: orders.hasFailed ? orders.reload : undefined,
    loading: detail.isLoading || orders.isLoading,
    hasFailed: !claim && detail.hasFailed,
    retry: detail.reload,
    // A new number becomes the key and so starts the load by itself. The same number would change
    // no state, so both requests are repeated by hand.
    load(wanted: string) {
      if (wanted !== feedbackNo) return setFeedbackNo(wanted)
      void detail.reload()
      void orders.reload()
    },
  }
}
