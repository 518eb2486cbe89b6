import RNBridge from 'app/bridge'
import { getBridgeParams } from 'app/bridge/commands'
import { getLoanBankAuthVersionCode } from 'app/bridge/versionCode'
import { LOAN_PRODUCT } from 'app/constants'
import { ok_str, wait } from 'app/utils'
import { isIOS } from 'design-kit'
import { deviceCheck } from '../api/applicationService'
import { CreditType } from '../shared/constants'
import type { CreditInfo } from './records'

/** Hosts before these versions have no such token. */
const FACE_TOKEN_VERSION = 71900
const IOS_TOKEN_VERSION = 71100

const MOST_WAITING_MS = 10000

/**
 * Reads a token from `field` of the host's reply. Resolves with undefined when it has none or does not answer in time.
 */
async function askForToken(field: string, group: string, id: string, args?: object): Promise<string | undefined> {
  try {
    const reply = await Promise.race([RNBridge.nativeBridge(getBridgeParams(group, id, args)), wait(MOST_WAITING_MS)])
    return ok_str(reply?.entry, field).trim() || undefined
  } catch {
    return undefined
  }
}

/** The token of the phone that captured the user's face. */
export async function getFaceDeviceToken() {
  if ((await getLoanBankAuthVersionCode()) < FACE_TOKEN_VERSION) return
  return askForToken('token', 'faceDeviceToken', 'get')
}

export async function getIosDeviceToken() {
  if (!isIOS() || (await getLoanBankAuthVersionCode()) < IOS_TOKEN_VERSION) return
  return askForToken('deviceToken', 'credit', 'routeManager', { key: 'deviceToken' })
}

const PRODUCTS_WITHOUT_CHECK: string[] = [
  LOAN_PRODUCT.LOAN_WITHDRAW,
  LOAN_PRODUCT.KOVALO_CARD,
  LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
]

/** Lets the back-end check the iPhone that the application is made on. Never rejects: the check is optional. */
export async function uploadCreditDeviceCheckIfNeeded({ type, loanProduct }: CreditInfo, applyId: string) {
  if (!applyId || type === CreditType.LoanWithdraw || PRODUCTS_WITHOUT_CHECK.includes(loanProduct)) return
  try {
    const deviceToken = await getIosDeviceToken()
    if (deviceToken) await deviceCheck({ applyId, deviceToken, scene: 'CREDIT_APPLY_QUERY' })
  } catch {
    // The application goes on without the check.
  }
}
