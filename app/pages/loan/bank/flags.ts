import { getLoanBankAuthVersionCode } from 'app/bridge/versionCode'
import { keepAsker } from 'app/utils/interaction/byItself'
import { LOAN_TAB_HOME_SCREEN } from '../shared/constants'
import { LOAN_BANK_AUTH_REQUIRED_VERSION } from './constants'
import { getLocalMemberId, querySignedProtocol } from './service'

interface GateFlags {
  /** The partner bank serves the member's loans, and this layer shows them. */
  rnGray: boolean
  /** The loan home is the one with two tabs. */
  rnNewEnabled: boolean
  /** Phone financing goes to the partner bank. */
  useNewDomain: boolean
}

/** Each belongs to the member for whom it was asked. */
let cached: { memberId: string; flags: GateFlags } | undefined
let loading: { memberId: string; flags: Promise<GateFlags | undefined> } | undefined

const ALL_OFF: GateFlags = { rnGray: false, rnNewEnabled: false, useNewDomain: false }

/** Nothing when the back-end refuses to tell: that counts as "all off" this once. Rejects when it does not answer. */
async function load(): Promise<GateFlags | undefined> {
  const { ok, data, network, error } = await querySignedProtocol()
  if (network) throw error
  if (!data) return ok ? ALL_OFF : undefined
  const { rnEnabled, rnNewEnabled, useNewDomain } = data
  return { rnGray: rnEnabled || rnNewEnabled, rnNewEnabled, useNewDomain }
}

/** Rejects when nobody can tell; the next need asks again. A loan request must not go past the partner bank on a guess. */
async function gateFlags(forceRefresh: boolean): Promise<GateFlags> {
  const memberId = getLocalMemberId()
  // The question alone would bring up the host's sign-in.
  if (!memberId) return ALL_OFF
  if (!forceRefresh && cached?.memberId === memberId) return cached.flags
  if (loading?.memberId === memberId) return (await loading.flags) ?? ALL_OFF

  const mine = { memberId, flags: load() }
  loading = mine
  try {
    const flags = await mine.flags
    // Another member may have signed in meanwhile, and have a load of their own.
    if (loading === mine) cached = flags && { memberId, flags }
    return flags ?? ALL_OFF
  } finally {
    if (loading === mine) loading = undefined
  }
}

export const isLoanBankAuthVersionSupported = (versionCode: number) => versionCode >= LOAN_BANK_AUTH_REQUIRED_VERSION

/** Whether the partner bank's gate is open: loan requests go through its SDK, and loan screens check in with it first. */
export async function isLoanBankAuthEnabledAsync(forceRefresh = false) {
  const flags = keepAsker(gateFlags)
  return isLoanBankAuthVersionSupported(await getLoanBankAuthVersionCode()) && (await flags(forceRefresh)).rnGray
}

export const isLoanRnGrayEnabledAsync = async (forceRefresh = false) => (await gateFlags(forceRefresh)).rnGray

/** Whether phone financing goes to the partner bank, whatever the app version. */
export const isMobileInstallmentUseNewDomainAsync = async (forceRefresh = false) =>
  (await gateFlags(forceRefresh)).useNewDomain

/** The member's loan home by route name; nothing when the host's own finance tab is to be used. */
export async function getLoanHomeRnScreenAsync() {
  const { rnGray, rnNewEnabled } = await gateFlags(false)
  if (rnNewEnabled) return LOAN_TAB_HOME_SCREEN
  return rnGray ? 'LoanHome' : undefined
}

export const clearLoanRnGrayCache = () => {
  cached = undefined
}
