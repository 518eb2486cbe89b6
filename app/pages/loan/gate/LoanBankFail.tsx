import { useIsFocused } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { registerBackHandler } from 'app/bridge/back'
import { setPopGesture } from 'app/bridge/commands'
import { isFastClick } from 'app/utils'
import { isIOS, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { GATE_FAILURE_TEXTS } from '../bank/constants'
import { GateNotice } from './components/GateNotice'
import { type GateParams, navigateBackToAppHome } from './gateNavigation'

const WORDINGS = {
  network: { title: 'Network Error', message: GATE_FAILURE_TEXTS.network },
  authorization: { title: 'Authorization Failed', message: GATE_FAILURE_TEXTS.auth },
}

const wordingOf = ({ failReason, network }: GateParams = {}) =>
  failReason === 'agreedQuery' || network === true || Number(network) === 1 ? WORDINGS.network : WORDINGS.authorization

const switchPopGesture = (isEnabled: boolean) => {
  RNBridge.nativeBridge(setPopGesture(isEnabled)).catch(() => {})
}

/** The end of a visit that the partner bank's gate did not let in: the only way on is the app's home. */
export default function LoanBankFail({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: GateParams }
}) {
  const { colors } = useTheme()
  const isFocused = useIsFocused()

  const leave = () => {
    if (!isFastClick()) navigateBackToAppHome(navigation)
  }

  useEffect(() => registerBackHandler(navigation, leave), [])

  useEffect(() => {
    if (!isIOS() || !isFocused) return
    switchPopGesture(false)
    return () => switchPopGesture(true)
  }, [isFocused])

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
