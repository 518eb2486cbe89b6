import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import type { PayOutcome } from 'app/bridge/notices'
import { useState } from 'react'

/** Asks once for confirmation if the user leaves while a discount is running. */
export function useDetention(navigation: Navigation, deadline = 0) {
  const [question, setQuestion] = useState({ isShown: false, timeLeft: 0 })
  const [wasAsked, setWasAsked] = useState(false)

  function leave() {
    const timeLeft = deadline - Date.now()
    if (timeLeft <= 0 || wasAsked) return RNBridge.pop(navigation)
    setWasAsked(true)
    setQuestion({ isShown: true, timeLeft })
  }
  useBackHandler(navigation, leave)

  return {
    ...question,
    close: () => setQuestion({ ...question, isShown: false }),
    /** The page's back action. */
    leave,
    /** Pass this to the checkout: after a purchase the user can leave without being asked. */
    onReturn: (outcome?: PayOutcome) => outcome !== 'failed' && setWasAsked(true),
  }
}
export type Detention = ReturnType<typeof useDetention>
