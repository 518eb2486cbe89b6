/*
 * Presents the credit terms and signs them when the applicant confirms. The signature status,
 * loaded on opening, decides whether a checkbox has to be ticked first and which agreements it
 * names. Confirming signs, waits until this page is in front again, and then hands control to the
 * credit manager. If the manager has no run, the applicant goes back to the loan home instead.
 */
import RNBridge from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { behindHostLoader, useHostLoader } from 'app/bridge/hostLoader'
import { untilInFront } from 'app/bridge/sight'
import { CheckBox } from 'app/components'
import { toastFailure, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Box, Text } from 'design-kit'
import CalendarRange from 'lucide-react-native/icons/calendar-range'
import ClockAlert from 'lucide-react-native/icons/clock-alert'
import FileText from 'lucide-react-native/icons/file-text'
import Percent from 'lucide-react-native/icons/percent'
import Repeat from 'lucide-react-native/icons/repeat'
import ShieldAlert from 'lucide-react-native/icons/shield-alert'
import TrendingUp from 'lucide-react-native/icons/trending-up'
import { useState } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { CreditManager } from '../../credit'
import { backToLoanHome } from '../../credit/loanHome'
import { sessionAbove } from '../../credit/route'
import { PlainPage } from '../../creditNodes'
import { RouteEndType } from '../../shared/constants'
import { Point } from '../components/pieces'
import type { StepProps } from '../model'
import { cashSign, queryDoubleSign, SIGN_TYPE } from '../service'
import { AgreementLinks } from './components/AgreementLinks'

// UNCONFIRMED(legal): these texts.
const SECTIONS = {
  'What repaying on time brings': [
    { Icon: TrendingUp, title: 'Higher credit limit', text: 'Your limit can grow with each loan you repay.' },
    { Icon: CalendarRange, title: 'Longer loan term', text: 'You can get more time to repay.' },
    { Icon: Percent, title: 'Lower interest rate', text: 'A good record can lower your rate.' },
  ],
  'What happens when you are late': [
    { Icon: Repeat, title: 'Automatic debit', text: 'We take the money you owe from your balance and linked cards.' },
    { Icon: ClockAlert, title: 'Late fees', text: 'A fee is added for each day that you are late.' },
    { Icon: ShieldAlert, title: 'Velto credit penalties', text: 'Your limit can be lowered or frozen.' },
    { Icon: FileText, title: 'Credit bureau report', text: 'Overdue loans are reported to the credit bureaus.' },
  ],
}

/** The terms at the end of an application. Once they are signed, the credit engine decides what follows. */
export default function CreditApplyProtocol({ navigation, route }: StepProps) {
  // Without a product the status is not requested at all, and the page falls back to the strictest
  // case, a double signature.
  const loanProduct = route.params?.loanProduct
  const { run, isRunning } = useOneAtATime()
  const [isAccepted, setIsAccepted] = useState(false)
  // If the status cannot be loaded, the applicant has to sign.
  const status = useLoad(() => queryDoubleSign({ loanProduct }), { enabled: !!loanProduct })
  // There is no type while loading, after a failure or when the answer lacks one, and each of
  // these counts as DOUBLE_SIGN. `Number` lets a type sent as text match the numeric enum.
  const signType: SIGN_TYPE = Number(status.data?.data?.type ?? SIGN_TYPE.DOUBLE_SIGN)
  // Only an explicit NO_NEED_SIGN lifts the duty to tick, so an unknown type still demands it.
  // During loading this is true while the checkbox is hidden, which keeps Confirm disabled until
  // the status has settled.
  const mustSign = signType !== SIGN_TYPE.NO_NEED_SIGN
  useHostLoader(status.isLoading)

  const onBack = () => RNBridge.pop(navigation)
  // The device's back action and the button in the bar share one handler, so both leave the page
  // in the same way.
  useBackHandler(navigation, onBack)

  // The catch at the end covers the whole chain, so a failure in signing, waiting or routing ends
  // in the same long toast.
  const onConfirm = () =>
    void run(async () => {
      // Signing has to come first: if it throws, none of the navigation below happens and the
      // applicant stays here to try again. The manager is asked only after the wait, so its answer
      // is current when the route is chosen. `sessionAbove` is called before the route end is
      // reported, and is skipped when there is no run.
      await behindHostLoader(() => cashSign({}))
      await untilInFront(navigation)
      const manager = CreditManager.getInstance()
      if (!manager.hasRun()) return backToLoanHome(navigation)
      sessionAbove(navigation)
      await manager.onRouteEndAction(RouteEndType.ConfirmProtocol)
    }).catch(error => toastFailure(error, 'Unknown error', RNBridge.showLongToast))

  // The same `signType` that demands the tick also picks the links beside it, so the applicant
  // ticks for the agreements listed. When no signature is needed, Confirm works without a
  // checkbox.
  const foot = (
    <Box gap="spacingX6">
      {mustSign && !status.isLoading && (
        <CheckBox checked={isAccepted} onChange={setIsAccepted}>
          <AgreementLinks lead="I have read and agree to the" signType={signType} />
        </CheckBox>
      )}
      <LoanButton title="Confirm" disabled={(mustSign && !isAccepted) || isRunning} onPress={onConfirm} />
    </Box>
  )
  return (
    <PlainPage title="Credit Terms" foot={foot} onBack={onBack}>
      {Object.entries(SECTIONS).map(([heading, points]) => (
        <Box key={heading} paddingVertical="spacingX6">
          <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain">
            {heading}
          </Text>
          {points.map(point => (
            <Point key={point.title} {...point} />
          ))}
        </Box>
      ))}
    </PlainPage>
  )
}
