import { ageOf } from 'app/utils'
import { useCallback } from 'react'

export const LOAN_HOME_ACTION_GUARD_INTERVAL_MS = 1000

/** When each guard last ran an action. Shared by all screens of the layer. */
const acceptedAt = new Map<string, number>()

/** Runs `action`, unless this guard has run one less than `interval` ms ago. */
function guardAction(guard: string, interval: number, action: () => void) {
  if (ageOf(acceptedAt.get(guard) ?? 0) < interval) return
  acceptedAt.set(guard, Date.now())
  action()
}

export const resetActionGuards = () => acceptedAt.clear()

/** The guard of every button that starts a borrowing. */
export const tryBorrowPrepareAction = (action: () => void) =>
  guardAction('borrow', LOAN_HOME_ACTION_GUARD_INTERVAL_MS, action)

/** The returned function keeps its identity, so that the cards that get it do not re-render. */
export const useActionGuard = (guard: string, interval: number) =>
  useCallback((action: () => void) => guardAction(guard, interval, action), [guard, interval])

/** The guard of the entry rows. */
export const useLoanHomeActionGuard = (interval = LOAN_HOME_ACTION_GUARD_INTERVAL_MS) =>
  useActionGuard('entries', interval)
