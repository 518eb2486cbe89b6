import { useLatest } from 'design-kit'
import { useEffect, useState } from 'react'
import { createQrPoll, type PollingOptions, type PollView } from './qrPoll'

const orderIds = new Set<string>()
const ackedOrderIds = {
  has: (id: string) => orderIds.has(id),
  add: (id: string) => {
    if (id) orderIds.add(id)
  },
}

/** The orders whose result was handed over. All homes share them while the layer runs, so each result shows once. */
export const useAckedOrderIds = () => ackedOrderIds

/**
 * Keeps the payment code fresh while `enabled`, and hears of the orders paid with it. A new handler starts the poll
 * again, so the handlers have to keep their identity.
 */
export function useQrCodePolling(options: PollingOptions) {
  const { enabled, onOrderResult, onBusinessError, onEnhancedVerify } = options
  const [view, setView] = useState<PollView>({ qrError: false, refreshing: false, resting: false })
  const latest = useLatest(options)
  const acked = useAckedOrderIds()
  const [poll] = useState(() =>
    createQrPoll({
      options: () => latest.current,
      acked,
      show: change => setView(current => ({ ...current, ...change })),
    }),
  )
  useEffect(() => poll.open(), [poll])
  useEffect(() => {
    if (enabled) return poll.start()
  }, [poll, enabled, onOrderResult, onBusinessError, onEnhancedVerify])

  return { ...view, forceRefresh: poll.poll, clearQrCode: poll.clear }
}
