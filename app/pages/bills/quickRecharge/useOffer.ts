import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { onAppActiveChange } from 'app/platform/appState'
import { useEffect, useEffectEvent, useState } from 'react'

/** The time of a page's discount. `onEnd` runs when it is over. */
export function useOffer(navigation: Navigation, onEnd: () => void) {
  const [deadline, setDeadline] = useState(0)
  const [countdown, setCountdown] = useState({ timeLeft: 0, count: 0 })
  const [detention, setDetention] = useState({ isShown: false, timeLeft: 0 })
  const [wasAsked, setWasAsked] = useState(false)

  const countFrom = (timeLeft: number) => setCountdown(({ count }) => ({ timeLeft, count: count + 1 }))
  const start = (milliseconds: number) => {
    setDeadline(Date.now() + milliseconds)
    countFrom(milliseconds)
  }
  const end = () => {
    countFrom(0)
    onEnd()
  }

  // The countdown stands still in the background.
  const catchUp = useEffectEvent(() => {
    if (!countdown.timeLeft) return
    const left = deadline - Date.now()
    if (left > 0) countFrom(left)
    else end()
  })
  useEffect(() => onAppActiveChange(isActive => isActive && catchUp()), [])

  const leave = () => {
    const left = countdown.timeLeft && deadline - Date.now()
    if (left <= 0 || wasAsked) return RNBridge.pop(navigation)
    setWasAsked(true)
    setDetention({ isShown: true, timeLeft: left })
  }
  useBackHandler(navigation, leave)

  return {
    /** What a countdown starts from, in ms; 0 when no offer runs. `count` tells one countdown from the next. */
    ...countdown,
    start,
    end,
    /** The question whether to leave the offer behind, with a countdown of its own. */
    detention,
    closeDetention: () => setDetention(({ timeLeft }) => ({ isShown: false, timeLeft })),
    /** The way back: while the offer runs it first leads to that question, once. */
    leave,
  }
}
export type Offer = ReturnType<typeof useOffer>
