import RNBridge from 'app/bridge'
import axios from 'axios'
import { isIOS } from 'design-kit'
import {
  BANK_TOKEN_BUS_FAIL,
  BANK_TOKEN_EXPIRED_RESP_CODES,
  BANK_TOKEN_NETWORK_FAIL,
  type BankTokenFail,
} from './constants'
import { isLoanBankAuthEnabledAsync } from './flags'
import { shareRun } from './shareRun'

/** The partner bank's SDK, which is part of the host. */

interface BankRequest {
  method: string
  path: string
  body?: object
  params?: object
}

export const isBankTokenFailResult = (value: unknown): value is BankTokenFail =>
  value === BANK_TOKEN_NETWORK_FAIL || value === BANK_TOKEN_BUS_FAIL

/** Gets a new bank token. Resolves with the reason when there is none. */
export const refreshBankToken = shareRun(async (): Promise<BankTokenFail | undefined> => {
  try {
    const { entry } = await RNBridge.nativeBridge({
      group: 'vod',
      id: 'bankSDKManager',
      args: { key: 'refreshBankToken' },
    })
    return isBankTokenFailResult(entry) ? entry : undefined
  } catch {
    return BANK_TOKEN_NETWORK_FAIL
  }
})

// UNCONFIRMED(host): that the SDK wants the query at the end of `path`.
async function send({ method, path, body, params }: BankRequest): Promise<unknown> {
  const { entry } = await RNBridge.nativeBridge({
    group: 'vod',
    id: 'VODNetworking',
    args: { key: 'request', method, path: axios.getUri({ url: path, params }), body: JSON.stringify(body ?? {}) },
  })
  return entry
}

const isTokenExpired = (answer: unknown) =>
  typeof answer === 'object' &&
  answer !== null &&
  'respCode' in answer &&
  BANK_TOKEN_EXPIRED_RESP_CODES.includes(String(answer.respCode))

type TokenFailHandler = (reason: BankTokenFail) => void
const tokenFailHandlers: TokenFailHandler[] = []

/**
 * Registers a screen that handles a lost bank token. The last one registered is called. Returns the function that
 * removes it.
 */
export function setBankTokenFailHandler(handler: TokenFailHandler): () => void {
  tokenFailHandlers.push(handler)
  return () => {
    const index = tokenFailHandlers.lastIndexOf(handler)
    if (index >= 0) tokenFailHandlers.splice(index, 1)
  }
}

const answeredByScreen = new Error('The bank token has expired')

/** The token is lost, and a screen has taken over: the caller's promise stays pending. */
export const isBankTokenExpiredSilent = (error: unknown) => error === answeredByScreen

/**
 * Sends a request to the bank. If the token has expired, it gets a new one and sends the request again. Resolves with
 * the reply's envelope, a bare payload, or the reason why there is no token.
 */
export async function bankSdkRequest(request: BankRequest): Promise<unknown> {
  const answer = await send(request)
  if (!isTokenExpired(answer)) return answer
  const reason = await refreshBankToken()
  if (!reason) return send(request)
  const handler = tokenFailHandlers.at(-1)
  if (!handler) return reason
  handler(reason)
  throw answeredByScreen
}

/** One borrow order, in the format of each of the three checkouts. */
export interface BankCashierOrder {
  bank: object
  qbIos: object
  qbAndroid: object
}

/**
 * Opens the checkout that pays a loan out: the bank's while its gate is open, otherwise the host's. Resolves as soon as
 * the command is sent.
 */
export async function callBankCashierDesk({ bank, qbIos, qbAndroid }: BankCashierOrder): Promise<void> {
  if (await isLoanBankAuthEnabledAsync()) {
    // UNCONFIRMED(host): the key.
    RNBridge.nativeBridge({
      group: 'vod',
      id: 'bankSDKManager',
      args: { key: 'callCashierDesk', ...bank },
    }).catch(() => {})
  } else if (isIOS()) RNBridge.navigateToPage('pay/preview', qbIos)
  else RNBridge.navigateToPage('/core/rn_preview', qbAndroid)
}
