import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation, useOnComeBack } from 'app/bridge'
import { getLoanBankAuthVersionCode } from 'app/bridge/versionCode'
import { isLeftToHost } from 'app/request'
import { isByItself, keepAsker } from 'app/utils/interaction/byItself'
import { useIsInFront } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { hasAgreed, runInitializeThenRefreshToken, tokenFailToNetwork } from '../bank/authorization'
import { isLoanBankAuthEnabledAsync, isLoanBankAuthVersionSupported } from '../bank/flags'
import { setBankTokenFailHandler } from '../bank/sdk'
import { getLocalMemberId, queryMemberLabelInfo } from '../bank/service'
import { DEBUG_FORCE_UNLOGGED } from '../shared/constants'
import {
  type GateParams,
  type LoanBankFailParams,
  omitGateParams,
  pickTriggerRouteName,
  replaceByBankFail,
} from './gateNavigation'

export const isUserLoggedInLocally = () => !DEBUG_FORCE_UNLOGGED && getLocalMemberId() !== undefined

export interface EntryGateOptions {
  /** "focus" checks each time the screen gets the focus, "mount" once. */
  trigger?: 'focus' | 'mount'
  /** If false, the screen is always ready. */
  enabled?: boolean
}

/**
 * The partner bank's gate. A screen that uses it loads nothing until `ready`: the member is then signed in, has agreed,
 * and is registered at the bank with a new token, or the gate is closed and nothing is needed. If a check fails, one of
 * the gate's pages replaces the screen. `awaitsSignIn`: the host shows its sign-in, or the user has left it.
 */
export function useLoanBankEntryGate({ trigger = 'focus', enabled = true }: EntryGateOptions = {}) {
  const navigation = useNavigation<Navigation>()
  const route = useRoute()
  const params = route.params as GateParams | undefined
  const isFocused = useIsFocused()
  const isInFront = useIsInFront()
  const [isReady, setIsReady] = useState(false)
  const [isGateOpen, setIsGateOpen] = useState(false)
  const [awaitsSignIn, setAwaitsSignIn] = useState(false)

  const isChecked = enabled && (trigger === 'mount' || isFocused)
  const [wasChecked, setWasChecked] = useState(isChecked)
  if (isChecked !== wasChecked) {
    setWasChecked(isChecked)
    // During the render, not in the effect: the screen's own effects must not load with the last visit's result.
    if (isChecked && trigger === 'focus') setIsReady(false)
  }

  const showFailure = (failReason: LoanBankFailParams['failReason'], network: boolean, heldBack?: string) =>
    replaceByBankFail(navigation, heldBack ?? route.name, { failReason, network }, params)

  /**
   * The member whom the bank has accepted. If it does not answer later, the screen stays open: that is better than a
   * failure page.
   */
  const letIn = useRef<string>(undefined)
  const turnAway = (failReason: LoanBankFailParams['failReason'], network: boolean) => {
    if (network && letIn.current && letIn.current === getLocalMemberId()) setIsReady(true)
    else showFailure(failReason, network)
  }

  /** The latest check. Results of earlier ones are ignored. */
  const newest = useRef<object>(undefined)
  const check = async () => {
    const run = {}
    newest.current = run
    const isOver = () => newest.current !== run
    const isReturn = isByItself()
    const [askIfOpen, askForLabel] = [keepAsker(isLoanBankAuthEnabledAsync), keepAsker(queryMemberLabelInfo)]

    const isSupported = isLoanBankAuthVersionSupported(await getLoanBankAuthVersionCode())
    if (isOver()) return
    // The gate may be open for one member and closed for another, so the user has to sign in first.
    const needsSignIn = isSupported && !isUserLoggedInLocally()
    setAwaitsSignIn(needsSignIn)
    if (needsSignIn) {
      RNBridge.dismissVeltoCashLoading()
      return RNBridge.navigateToLoginOrRegisterPage()
    }
    const fail = (error: unknown) => {
      // The session has ended, and the host shows its sign-in. It does not show again for a user who has just left it.
      if (!isLeftToHost(error) || isReturn) return turnAway('agreedQuery', true)
      RNBridge.dismissVeltoCashLoading()
      setAwaitsSignIn(true)
    }
    try {
      const isOpen = await askIfOpen()
      if (isOver()) return
      setIsGateOpen(isOpen)
      if (!isOpen) return setIsReady(true)
      const label = await askForLabel()
      if (isOver()) return
      if (!label.ok) return fail(label.error)
      if (!hasAgreed(label.data))
        return navigation.replace('LoanBankAuthorize', { triggerRouteName: route.name, ...omitGateParams(params) })

      const result = await runInitializeThenRefreshToken()
      if (isOver()) return
      if (!result.ok) return turnAway(result.failReason, result.network)
      letIn.current = getLocalMemberId()
      setIsReady(true)
    } catch (error) {
      if (!isOver()) fail(error)
    }
  }

  useEffect(() => {
    if (!isChecked || (trigger === 'mount' && (isReady || awaitsSignIn))) return
    void check()
    return () => {
      newest.current = undefined
    }
  }, [isChecked])

  useOnComeBack(() => {
    if (awaitsSignIn && isUserLoggedInLocally()) void check()
  })

  // In a container in the background nobody would see the failure page, and the caller would wait for ever.
  useEffect(() => {
    if (!isReady || !isGateOpen || !isInFront) return
    return setBankTokenFailHandler(reason =>
      showFailure('token', tokenFailToNetwork(reason), pickTriggerRouteName(params, route.name)),
    )
  }, [isReady, isGateOpen, isInFront])

  return { ready: !enabled || isReady, awaitsSignIn: enabled && awaitsSignIn }
}
