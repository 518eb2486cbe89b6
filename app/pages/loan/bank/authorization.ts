import RNBridge from 'app/bridge'
import { isLeftToHost } from 'app/request'
import { BANK_TOKEN_NETWORK_FAIL, GATE_FAILURE_TEXTS } from './constants'
import { isLoanBankAuthEnabledAsync } from './flags'
import { refreshBankToken } from './sdk'
import { isInitializeSuccess, queryMemberLabelInfo, vodMemberMappingInitialize } from './service'
import { shareRun } from './shareRun'

/** `network` tells a bank that did not answer from one that refused. */
export type BankGateRunResult = { ok: true } | { ok: false; failReason: 'initialize' | 'token'; network: boolean }

export const tokenFailToNetwork = (kind: unknown) => kind === BANK_TOKEN_NETWORK_FAIL

/** Sets the member up at the partner bank and gets a fresh bank token. */
export const runInitializeThenRefreshToken = shareRun(async (): Promise<BankGateRunResult> => {
  const { respCode, network } = await vodMemberMappingInitialize()
  if (!isInitializeSuccess(respCode)) return { ok: false, failReason: 'initialize', network }
  const fail = await refreshBankToken()
  return fail ? { ok: false, failReason: 'token', network: tokenFailToNetwork(fail) } : { ok: true }
})

/** The host shows its sign-in: that is no answer of the bank, and whoever asked does so again afterwards. */
function throwIfSignedOut(error: unknown) {
  if (isLeftToHost(error)) throw error
}

type SilentAuthResult = { ready: true } | { ready: false; failKind: 'network' | 'auth' }

/** A member with a label has been through this before: the bank knows them. */
export async function runLoanBankSilentAuth(): Promise<SilentAuthResult> {
  const label = await queryMemberLabelInfo()
  throwIfSignedOut(label.error)
  if (!label.ok) return { ready: false, failKind: 'network' }
  if (label.data) return { ready: true }
  const result = await runInitializeThenRefreshToken()
  return result.ok ? { ready: true } : { ready: false, failKind: result.network ? 'network' : 'auth' }
}

/**
 * Checks in with the partner bank without leaving the page, beneath the host's loader. False when that failed; the user
 * has then been told. Rejects when the session has ended.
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
