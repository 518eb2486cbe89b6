import { useIsOpen } from 'app/utils'
import { useLatest } from 'design-kit'
import { useEffect, useState } from 'react'
import { createQrPoll, type PollingOptions, type PollView, PROCESSING } from './qrPoll'

const statuses = new Map<string, number | undefined>()
const ackedOrderIds = {
  /** A payment that has ended is not processing again: that reply is out of date. */
  has: (id: string, status = statuses.get(id)) =>
    statuses.has(id) && (status === PROCESSING || statuses.get(id) === status),
  add: (id: string, status?: number) => {
    if (id) statuses.set(id, status)
  },
}

/**
 * The orders whose result was already reported, with their status at that time. Shared by all homes, so that each
 * result only shows once.
 */
export const useAckedOrderIds = () => ackedOrderIds

/** Keeps the payment code up to date while `enabled`, and reports the orders that are paid with it. */
export function useQrCodePolling(options: PollingOptions) {
  const { enabled } = options
  const [view, setView] = useState<PollView>({ qrError: false, refreshing: false, resting: false })
  const latest = useLatest(options)
  const acked = useAckedOrderIds()
  const isOpen = useIsOpen()
  const [poll] = useState(() =>
    createQrPoll({
      options: () => latest.current,
      isOpen,
      acked,
      show: change => setView(current => ({ ...current, ...change })),
    }),
  )
  useEffect(() => {
    if (enabled) return poll.start()
  }, [poll, enabled])

  return { ...view, forceRefresh: poll.poll, clearQrCode: poll.clear }
}
