import { useIsFocused } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { useLoad } from 'app/request'
import { useIsOpen, usePause } from 'app/utils'
import { useIsInFront } from 'design-kit'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import type { LoanHomeAlertContext } from '../../actions/borrow'
import { LOAN_SWITCHES } from '../../shared/switches'
import { bindAlertCheck } from './check'

/** The home is visible for this long before a pop-up covers it. */
export const LOAN_HOME_ALERT_SHOW_DELAY_MS = 500

interface LoanHomeAlertsOptions extends LoanHomeAlertContext {
  navigation: Navigation
  /** False until the home has its data. */
  enabled?: boolean
  onMultiLoanClaim(loanProduct: string): void
}

/** The code of the views is only loaded if there is something to show. */
async function loadPopUp(pause: (ms: number) => Promise<void>) {
  const popUp = await (await import('./findPopUp')).findPopUp()
  if (!popUp) return undefined
  const [{ LoanHomePopUp }] = await Promise.all([import('./LoanHomePopUp'), pause(LOAN_HOME_ALERT_SHOW_DELAY_MS)])
  return { popUp, View: LoanHomePopUp }
}

/** Loads the pop-ups of a loan home once. Returns the elements to render. */
export function useLoanHomeAlerts({ enabled = true, ...options }: LoanHomeAlertsOptions): ReactNode {
  const isOn = LOAN_SWITCHES.USE_RN_LOAN_HOME_ALERTS && enabled
  const isOpen = useIsOpen()
  const isFocused = useIsFocused()
  const isInFront = useIsInFront()
  const isHere = isOn && isFocused && isInFront
  const pause = usePause()
  const [answer, setAnswer] = useState<{ found?: Awaited<ReturnType<typeof loadPopUp>> }>()
  const close = () => setAnswer({})
  // If the member leaves during this load, it repeats on return: a repayment may have changed the answer.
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

  // A pop-up is a window above everything else, so it waits while the member is elsewhere.
  if (!answer?.found || !isHere) return null
  const { View, popUp } = answer.found
  const act = (action: () => void) => {
    close()
    if (isOpen.current) action()
  }
  return <View {...options} popUp={popUp} onClose={close} onAction={act} />
}
