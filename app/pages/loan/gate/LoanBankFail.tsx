import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { isFastClick } from 'app/utils'
import { useTheme } from 'design-kit'
import { GATE_FAILURE_TEXTS } from '../bank/constants'
import { GateNotice } from './components/GateNotice'
import { type GateParams, navigateBackToAppHome } from './gateNavigation'

const WORDINGS = {
  network: { title: 'Network Error', message: GATE_FAILURE_TEXTS.network },
  authorization: { title: 'Authorization Failed', message: GATE_FAILURE_TEXTS.auth },
}

const wordingOf = ({ failReason, network }: GateParams = {}) =>
  failReason === 'agreedQuery' || network === true || Number(network) === 1 ? WORDINGS.network : WORDINGS.authorization

/** The end of a visit that the partner bank's gate did not let in. */
export default function LoanBankFail({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: GateParams }
}) {
  const { colors } = useTheme()

  const leave = () => {
    if (!isFastClick()) navigateBackToAppHome(navigation)
  }
  useBackHandler(navigation, leave)

  return (
    <GateNotice
      {...wordingOf(route.params)}
      icon="warningFilled"
      iconColor={colors.colorFigmaError}
      button="Back to Home"
      onPress={leave}
      onBack={leave}
    />
  )
}
