import { wait } from 'app/utils'
import { isIOS } from 'design-kit'
import RNBridge from '.'

/** The version in the host's headers, which are read synchronously. A build number may follow after "&". */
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

/** How long the host may take to return its version, in ms. After that, the one in its headers counts. */
const PATIENCE = 3000

let known = 0
let question: Promise<number> | undefined

/** Callers share the promise while it is pending. */
function askHost() {
  const answer = RNBridge.getVersionToNumber()
    .catch(() => 0)
    .then(code => {
      known = code
      question = undefined
      return code
    })
  return Promise.race([answer, wait(PATIENCE).then(readHeaderVersionCode)])
}

/** The app version as one number; 0 when it cannot be read. */
export async function getLoanBankAuthVersionCode(): Promise<number> {
  if (isIOS()) known ||= readHeaderVersionCode()
  else if (!known) question ??= askHost()
  return known || (question ?? 0)
}

/** The same without asking the host: 0 until it has answered. */
export const knownVersionCode = () => known

/** The next call reads the version again. */
export const clearVersionCode = () => {
  known = 0
  question = undefined
}
