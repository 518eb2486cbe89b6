import RNBridge from 'app/bridge'
import { isIOS } from 'design-kit'
import { LOAN_BANK_AUTH_REQUIRED_VERSION } from './constants'

/** The version in the host's headers, which needs no waiting. A build number may follow behind "&". */
function readHeaderVersion(): string[] {
  try {
    return JSON.parse(RNBridge.getHttpHeaderInfo('version') || '{}').QB_CLIENT_VER.split('&')
  } catch {
    return []
  }
}

/** 7.18.0 is 71800; 0 when the headers have no version. */
export function readHeaderVersionCode(): number {
  const [version = ''] = readHeaderVersion()
  return version.split('.').reduce((code, part) => code * 100 + (Number.parseInt(part, 10) || 0), 0)
}

/** 0 when the headers have none. */
export const readHeaderBuildNumber = () => Number(readHeaderVersion()[1]) || 0

let known = 0

/** The app version as one number; 0 when it cannot be read. */
export async function getLoanBankAuthVersionCode(): Promise<number> {
  known ||= isIOS() ? readHeaderVersionCode() : await RNBridge.getVersionToNumber().catch(() => 0)
  return known
}

/** As far as it is known already: 0 before the first question. */
export const knownVersionCode = () => known

/** The next question reads it anew. */
export const clearVersionCode = () => {
  known = 0
}

export const isLoanBankAuthVersionSupported = (versionCode: number) => versionCode >= LOAN_BANK_AUTH_REQUIRED_VERSION
