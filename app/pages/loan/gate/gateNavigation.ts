import { StackActions } from '@react-navigation/native'
import RNBridge, { type Navigation, resetTo, runTimeRoute } from 'app/bridge'
import { pageToAppHome } from 'app/bridge/links'
import { isIOS } from 'design-kit'
import { LOAN_HOME_SCREENS, popToLoanHomeIfInStack } from '../credit/loanHome'

/** A screen's own parameters, and those that the gate and its pages add. */
export interface GateParams {
  /** The screen that the gate has stopped. */
  triggerRouteName?: string
  failReason?: 'agreedQuery' | 'initialize' | 'token'
  /** 1 if the bank did not answer, 0 if it refused. In a link this is a text. */
  network?: number | string | boolean
  fromBankGate?: number
  autoStartInitialize?: unknown
  scene?: unknown
  [param: string]: unknown
}

export const BANK_GATE_SCENE = 'BANK_GATE'

/** Returns only the screen's own parameters. */
export function omitGateParams(params?: GateParams) {
  const { triggerRouteName, failReason, autoStartInitialize, fromBankGate, network, ...own } = params ?? {}
  if (own.scene === BANK_GATE_SCENE) delete own.scene
  return own
}

export const pickTriggerRouteName = (params: GateParams | undefined, fallback: string) =>
  (typeof params?.triggerRouteName === 'string' && params.triggerRouteName) || fallback

export interface LoanBankFailParams extends GateParams {
  triggerRouteName: string
  failReason: NonNullable<GateParams['failReason']>
  network: 0 | 1
}

/**
 * Replaces the top screen with the failure page. That may be a later screen, which waits for the bank too. `params`
 * belong to the screen that the gate has stopped.
 */
export function replaceByBankFail(
  navigation: Navigation,
  triggerRouteName: string,
  failure: { failReason: LoanBankFailParams['failReason']; network: boolean },
  params: GateParams | undefined,
) {
  const failParams: LoanBankFailParams = {
    triggerRouteName,
    failReason: failure.failReason,
    network: failure.network ? 1 : 0,
    ...omitGateParams(params),
  }
  const source = navigation.getState().routes.at(-1)?.key
  navigation.dispatch({ ...StackActions.replace('LoanBankFail', failParams), source })
}

/** Replaces a gate page with the screen that the gate had stopped. */
export function replaceToBankTrigger(navigation: Navigation, params: GateParams | undefined, fallbackRoute: string) {
  const target = runTimeRoute(pickTriggerRouteName(params, fallbackRoute))
  const own = omitGateParams(params)
  if (isIOS() || !LOAN_HOME_SCREENS.includes(target)) return navigation.replace(target, own)
  // On Android there must not be two loan homes on the stack.
  if (popToLoanHomeIfInStack(navigation, false)) return
  try {
    resetTo(navigation, target, own)
  } catch {
    navigation.replace(target, own)
  }
}

/** Closes the screen and opens the app's home tab. */
export function navigateBackToAppHome(navigation: Navigation) {
  pageToAppHome()
  RNBridge.pop(navigation)
}
