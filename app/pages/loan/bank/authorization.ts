import RNBridge from 'app/bridge'
import { isLeftToHost } from 'app/request'
import { BANK_TOKEN_NETWORK_FAIL, GATE_FAILURE_TEXTS } from './constants'
import { isLoanBankAuthEnabledAsync } from './flags'
import { refreshBankToken } from './sdk'
import { getLocalMemberId, isInitializeSuccess, queryMemberLabelInfo, vodMemberMappingInitialize } from './service'
import { shareRun } from './shareRun'

/** `network` is true when the bank did not answer, and false when it refused. */
export type BankGateRunResult = { ok: true } | { ok: false; failReason: 'initialize' | 'token'; network: boolean }

export const tokenFailToNetwork = (kind: unknown) => kind === BANK_TOKEN_NETWORK_FAIL

/** Registers the member at the partner bank and gets a new bank token. */
export const runInitializeThenRefreshToken = shareRun(async (): Promise<BankGateRunResult> => {
  const { respCode, network } = await vodMemberMappingInitialize()
  if (!isInitializeSuccess(respCode)) return { ok: false, failReason: 'initialize', network }
  const fail = await refreshBankToken()
  return fail ? { ok: false, failReason: 'token', network: tokenFailToNetwork(fail) } : { ok: true }
})

/** The member who has agreed and been registered since the layer started. Their label may come late. */
let newcomer: string | undefined

export const noteNewcomer = (memberId?: string) => {
  newcomer = memberId
}

/** Whether the signed-in member has agreed to the partner bank's loan service. */
export const hasAgreed = (label: object | undefined) => Boolean(label || (newcomer && newcomer === getLocalMemberId()))

/** The host is showing its sign-in. That is no answer from the bank: the caller tries again after the sign-in. */
function throwIfSignedOut(error: unknown) {
  if (isLeftToHost(error)) throw error
}

type SilentAuthResult = { ready: true } | { ready: false; failKind: 'network' | 'auth' }

/** A member who has a label is already registered at the bank. */
export async function runLoanBankSilentAuth(): Promise<SilentAuthResult> {
  const label = await queryMemberLabelInfo()
  throwIfSignedOut(label.error)
  if (!label.ok) return { ready: false, failKind: 'network' }
  if (label.data) return { ready: true }
  const result = await runInitializeThenRefreshToken()
  return result.ok ? { ready: true } : { ready: false, failKind: result.network ? 'network' : 'auth' }
}

/**
 * Makes sure that the partner bank can serve the member, without leaving the page; the host's loader shows meanwhile.
 * Resolves with false after a failure, which has then been reported. Rejects when the session has ended.
 */
export const ensureLoanBankSilentAuth = shareRun(async (): Promise<boolean> => {
  const isGateOpen = await isLoanBankAuthEnabledAsync(true).catch(throwIfSignedOut)
  if (isGateOpen === false) return true
  RNBridge.showVeltoCashLoaing()
  try {
    const result = isGateOpen ? await runLoanBankSilentAuth() : ({ ready: false, failKind: 'network' } as const)
    if (!result.ready) RNBridge.showShortToast(GATE_FAILURE_TEXTS[result.failKind])
    return result.ready
  } finally {
    RNBridge.dismissVeltoCashLoading()
  }
})
