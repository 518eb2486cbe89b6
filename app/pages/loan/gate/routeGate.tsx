import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { isFastClick } from 'app/utils'
import { type ComponentType, type ReactNode, useEffect } from 'react'
import { GateNotice } from './components/GateNotice'
import { isGateRequired } from './routePolicies'
import { type EntryGateOptions, useLoanBankEntryGate } from './useLoanBankEntryGate'

const nameOf = (Screen: { displayName?: string; name: string }) => Screen.displayName || Screen.name

/** Whether a screen is the first of the stack. True if there is no stack. */
export function isRnHostEntryScreen(
  state: { index?: number; routes?: { name: string }[] } | undefined,
  routeName: string,
): boolean {
  if (!state?.routes?.length || typeof state.index !== 'number') return true
  return state.index === 0 && state.routes[0]?.name === routeName
}

/** Replaces a screen while the gate checks. Only shows the host's loader. */
export function BusinessLoanRouteGateLoading() {
  useEffect(() => {
    RNBridge.showVeltoCashLoaing()
    return () => RNBridge.dismissVeltoCashLoading()
  }, [])
  return null
}

/** Shown if the user has left the host's sign-in. The gate continues once they come back signed in. */
function SignInNotice() {
  const navigation = useNavigation<Navigation>()
  const signIn = () => {
    if (!isFastClick()) RNBridge.navigateToLoginOrRegisterPage()
  }
  return (
    <GateNotice
      icon="me"
      title="Sign In to Continue"
      message="This service is for signed-in members."
      button="Sign In"
      onPress={signIn}
      onBack={() => RNBridge.pop(navigation)}
    />
  )
}

const wrappers = new Map<string, unknown>()

/**
 * Adds the partner bank's gate to a business-loan screen that the host opens directly. On top of another screen it
 * needs none, because the first screen has already passed the gate.
 */
export function withBusinessLoanRouteGate<Props extends object>(
  routeName: string,
  Screen: ComponentType<Props>,
): ComponentType<Props> {
  if (!isGateRequired(routeName)) return Screen
  const key = `${routeName}:${nameOf(Screen) || 'Component'}`
  const known = wrappers.get(key)
  if (known) return known as ComponentType<Props>

  function Gated(props: Props) {
    const { name } = useRoute()
    const isEntry = useNavigationState(state => isRnHostEntryScreen(state, name))
    const { ready, awaitsSignIn } = useLoanBankEntryGate({ trigger: 'mount', enabled: isEntry })
    if (awaitsSignIn) return <SignInNotice />
    if (!ready) return <BusinessLoanRouteGateLoading />
    return <Screen {...props} bankGateReady={ready} />
  }
  Gated.displayName = `withBusinessLoanRouteGate(${nameOf(Screen) || routeName})`
  wrappers.set(key, Gated)
  return Gated
}

interface BankGateOptions {
  /** "inject" renders the screen at once, with `bankGateReady`. "block" renders `fallback` until the gate is passed. */
  strategy?: 'inject' | 'block'
  fallback?: ReactNode
  trigger?: EntryGateOptions['trigger']
}

/** Adds the partner bank's gate to a screen, wherever it is in the stack. */
export const withLoanBankGate =
  ({ strategy = 'inject', fallback = null, trigger }: BankGateOptions = {}) =>
  <Props extends object>(Screen: ComponentType<Props>) => {
    function Gated(props: Props) {
      const { ready } = useLoanBankEntryGate({ trigger })
      if (strategy === 'block' && !ready) return fallback
      return <Screen {...props} bankGateReady={ready} />
    }
    Gated.displayName = `withLoanBankGate(${nameOf(Screen)})`
    return Gated
  }
