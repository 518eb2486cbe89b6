import RNBridge from 'app/bridge'
import { isIOS } from 'design-kit'
import { LOAN_BANK_AUTH_REQUIRED_VERSION } from './constants'

/** 7.18.0 is 71800. A build number may follow behind "&". */
const versionCodeOf = (version: string) =>
  (version.split('&')[0] as string)
    .trim()
    .split('.')
    .reduce((code, part) => code * 100 + (Number.parseInt(part, 10) || 0), 0)

/** The version in the host's headers, which needs no waiting; 0 when there is none. */
export function readHeaderVersionCode(): number {
  try {
    return versionCodeOf(JSON.parse(RNBridge.getHttpHeaderInfo('version') || '{}').QB_CLIENT_VER)
  } catch {
    return 0
  }
}

let known = 0

/** The app version as one number; 0 when it cannot be read. */
export async function getLoanBankAuthVersionCode(): Promise<number> {
  known ||= isIOS() ? readHeaderVersionCode() : await RNBridge.getVersionToNumber().catch(() => 0)
  return known
}

/** The next question reads it anew. */
export const clearVersionCode = () => {
  known = 0
}

export const isLoanBankAuthVersionSupported = (versionCode: number) => versionCode >= LOAN_BANK_AUTH_REQUIRED_VERSION
