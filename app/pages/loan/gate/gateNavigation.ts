import { StackActions } from '@react-navigation/native'
import RNBridge, { type Navigation, resetTo, runTimeRoute } from 'app/bridge'
import { pageToAppHome } from 'app/bridge/links'
import { isIOS } from 'design-kit'
import { LOAN_HOME_SCREENS, popToLoanHomeIfInStack } from '../credit/loanHome'

/** A screen's own parameters, and what the gate and its pages add to them. */
export interface GateParams {
  /** The screen that was held back. */
  triggerRouteName?: string
  failReason?: 'agreedQuery' | 'initialize' | 'token'
  /** Whether the bank did not answer: 1, or 0 when it refused. As a link's parameter it is a text. */
  network?: number | string | boolean
  fromBankGate?: number
  autoStartInitialize?: unknown
  scene?: unknown
  [param: string]: unknown
}

export const BANK_GATE_SCENE = 'BANK_GATE'

/** What is the screen's own. */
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
 * Puts the failure page in the place of the screen on top, which may be a later one: it waits for the bank's answer too.
 * `params` are those of the screen that was held back.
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

/** Leaves a gate page for the screen that was held back. */
export function replaceToBankTrigger(navigation: Navigation, params: GateParams | undefined, fallbackRoute: string) {
  const target = runTimeRoute(pickTriggerRouteName(params, fallbackRoute))
  const own = omitGateParams(params)
  if (isIOS() || !LOAN_HOME_SCREENS.includes(target)) return navigation.replace(target, own)
  // On Android a second loan home must not pile up on the first.
  if (popToLoanHomeIfInStack(navigation, false)) return
  try {
    resetTo(navigation, target, own)
  } catch {
    navigation.replace(target, own)
  }
}

/** Leaves the loans for the app's home tab. */
export function navigateBackToAppHome(navigation: Navigation) {
  pageToAppHome()
  RNBridge.pop(navigation)
}
