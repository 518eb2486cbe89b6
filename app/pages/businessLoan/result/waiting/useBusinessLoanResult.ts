/*
 * Holds the state of the wait: a countdown from 15 and a poll every 2 seconds, both governed by
 * `isWaiting`. The screen calls `startPolling` and `stopPolling` as it comes and goes, and
 * `routeToReviewing` once the wait is over.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { usePoll } from 'app/request'
import { useInterval } from 'app/utils'
import { useState } from 'react'
import { getChannelEnumFromStore, getChannelEnumWithPriority, setChannelEnumToStore } from '../../route'
import { loadRouteDetail } from '../service'
import { type LoanKind, useCreditResultScene } from './useCreditResultScene'

export interface WaitingParams {
  applyId?: string
  channelEnum?: string
  /** Where the screen was opened from. */
  source?: string
  isDarkMode?: boolean
}

const COUNTDOWN_SECONDS = 15
/** In ms. */
const POLL_INTERVAL = 2000

// UNCONFIRMED(operations): these texts.
const MESSAGES = ['Verifying your information', 'Assessing your business', 'Calculating your loan amount']

/** Counts down, and polls the decision meanwhile. Both run from `startPolling` to `stopPolling`. */
export function useBusinessLoanResult(kind: LoanKind = 'business') {
  const navigation = useNavigation<Navigation>()
  const { applyId = '', channelEnum, source } = (useRoute().params ?? {}) as WaitingParams
  const [isStarted, setIsStarted] = useState(false)
  const [count, setCount] = useState(COUNTDOWN_SECONDS)
  const [riskResultReceived, setRiskResultReceived] = useState(false)
  const scene = useCreditResultScene(kind, count)
  // Either end of the wait, zero or a decision, turns off the ticks and the polling together.
  const isWaiting = isStarted && count > 0 && !riskResultReceived

  const pollOnce = () => loadRouteDetail(applyId, getChannelEnumFromStore())

  useInterval(() => setCount(left => Math.max(left - 1, 0)), isWaiting ? 1000 : null)
  usePoll(pollOnce, {
    enabled: isWaiting && !!applyId,
    key: applyId,
    interval: POLL_INTERVAL,
    startsAtOnce: true,
    onAnswer: detail => setRiskResultReceived(detail.riskResultReceived),
    until: detail => detail.riskResultReceived,
  })

  const startPolling = () => {
    // Comes before the start, because `pollOnce` reads the channel from the store. A route without
    // a channel leaves the stored one as it is.
    if (channelEnum) setChannelEnumToStore(channelEnum)
    setIsStarted(true)
  }

  /** Replaces the waiting page, so that the merchant cannot go back to it. */
  const routeToReviewing = () =>
    navigation.replace('BusinessLoanResultDetail', {
      applyId,
      channelEnum: getChannelEnumWithPriority({ channelEnum }),
      source,
    })

  // With 15 seconds and 3 messages, the index moves on every 5 seconds: 0 at 15, 1 at 10 and 2 at
  // 5. A count of 0 is treated as 1, which gives 14 * 3 / 15 = 2.8, rounded down to 2. Without
  // that the index would be 3, past the end of the list.
  return {
    ...scene,
    messages: MESSAGES,
    currentMessageIndex: Math.floor(((COUNTDOWN_SECONDS - Math.max(count, 1)) * MESSAGES.length) / COUNTDOWN_SECONDS),
    count,
    countdownSeconds: COUNTDOWN_SECONDS,
    riskResultReceived,
    isStarted,
    startPolling,
    stopPolling: () => setIsStarted(false),
    routeToReviewing,
  }
}
