import { useIsFocused } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { useLoad } from 'app/request'
import { useIsOpen, usePause } from 'app/utils'
import { useIsInFront } from 'design-kit'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import type { LoanHomeAlertContext } from '../../actions/borrow'
import { LOAN_SWITCHES } from '../../shared/switches'
import { bindAlertCheck } from './check'

/** The home stands before a pop-up comes over it. */
export const LOAN_HOME_ALERT_SHOW_DELAY_MS = 500

interface LoanHomeAlertsOptions extends LoanHomeAlertContext {
  navigation: Navigation
  /** False until the home has its data. */
  enabled?: boolean
  onMultiLoanClaim(loanProduct: string): void
}

/** The code of the views is loaded only when there is something to show. */
async function loadPopUp(pause: (ms: number) => Promise<void>) {
  const popUp = await (await import('./findPopUp')).findPopUp()
  if (!popUp) return undefined
  const [{ LoanHomePopUp }] = await Promise.all([import('./LoanHomePopUp'), pause(LOAN_HOME_ALERT_SHOW_DELAY_MS)])
  return { popUp, View: LoanHomePopUp }
}

/** Asks once for the pop-ups of a loan home. Gives what the screen has to draw for them. */
export function useLoanHomeAlerts({ enabled = true, ...options }: LoanHomeAlertsOptions): ReactNode {
  const isOn = LOAN_SWITCHES.USE_RN_LOAN_HOME_ALERTS && enabled
  const isOpen = useIsOpen()
  const isFocused = useIsFocused()
  const isInFront = useIsInFront()
  const isHere = isOn && isFocused && isInFront
  const pause = usePause()
  const [answer, setAnswer] = useState<{ found?: Awaited<ReturnType<typeof loadPopUp>> }>()
  const close = () => setAnswer({})
  // Who leaves before the answer is asked for anew on return: a repayment may have settled what it tells.
  useLoad(() => loadPopUp(pause), {
    enabled: isHere && !answer,
    onData: found => setAnswer({ found }),
    onFailure: close,
  })

  const start = useEffectEvent(() => {
    if (!answer?.found) setAnswer(undefined)
  })
  const cancel = useEffectEvent(close)
  useEffect(() => (isOn ? bindAlertCheck({ start: () => start(), cancel: () => cancel() }) : undefined), [isOn])

  // A pop-up is a window above all else: it waits while the member is elsewhere.
  if (!answer?.found || !isHere) return null
  const { View, popUp } = answer.found
  const act = (action: () => void) => {
    close()
    if (isOpen.current) action()
  }
  return <View {...options} popUp={popUp} onClose={close} onAction={act} />
}
