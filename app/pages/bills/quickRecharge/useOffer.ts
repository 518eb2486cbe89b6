import RNBridge, { type Navigation, useOnComeBack } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { useState } from 'react'
import { NO_OFFER, type OfferTime } from './model'

interface RunningOffer {
  navigation: Navigation
  offerTime: OfferTime
  setOfferTime: (time: OfferTime) => void
  onEnd: () => void
}

/** Keeps a discount's time, and asks a user who leaves it behind whether that is meant. */
export function useOffer({ navigation, offerTime, setOfferTime, onEnd }: RunningOffer) {
  const { deadline, timeLeft } = offerTime
  const [detention, setDetention] = useState({ isShown: false, timeLeft: 0 })
  const [wasAsked, setWasAsked] = useState(false)

  const end = () => {
    setOfferTime(NO_OFFER)
    onEnd()
  }

  // The countdown stands still in the background.
  useOnComeBack(() => {
    if (!timeLeft) return
    const left = deadline - Date.now()
    if (left > 0) setOfferTime({ deadline, timeLeft: left })
    else end()
  })

  const leave = () => {
    const left = deadline - Date.now()
    if (!timeLeft || left <= 0 || wasAsked) return RNBridge.pop(navigation)
    setWasAsked(true)
    setDetention({ isShown: true, timeLeft: left })
  }
  useBackHandler(navigation, leave)

  return {
    ...offerTime,
    end,
    /** The question, with a countdown of its own. */
    detention,
    closeDetention: () => setDetention({ ...detention, isShown: false }),
    /** The way back: while the offer runs it first leads to that question, once. */
    leave,
    /** Whoever has bought may leave unasked. */
    endQuestion: () => setWasAsked(true),
  }
}
export type Offer = ReturnType<typeof useOffer>
