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

/** Both belong to the member for whom they were loaded. */
let cached: { memberId: string; flags: GateFlags } | undefined
let loading: { memberId: string; flags: Promise<GateFlags | undefined> } | undefined

const ALL_OFF: GateFlags = { rnGray: false, rnNewEnabled: false, useNewDomain: false }

/**
 * Resolves with undefined when the back-end refuses: that counts as "all off", but is not cached. Rejects when there is
 * no answer.
 */
async function load(): Promise<GateFlags | undefined> {
  const { ok, data, network, error } = await querySignedProtocol()
  if (network) throw error
  if (!data) return ok ? ALL_OFF : undefined
  const { rnEnabled, rnNewEnabled, useNewDomain } = data
  return { rnGray: rnEnabled || rnNewEnabled, rnNewEnabled, useNewDomain }
}

/**
 * Rejects when the flags cannot be loaded; the next call tries again. A loan request must not bypass the partner bank
 * on a guess.
 */
async function gateFlags(forceRefresh: boolean): Promise<GateFlags> {
  const memberId = getLocalMemberId()
  // Without a member the request would only open the host's sign-in.
  if (!memberId) return ALL_OFF
  if (!forceRefresh && cached?.memberId === memberId) return cached.flags
  if (loading?.memberId === memberId) return (await loading.flags) ?? ALL_OFF

  const mine = { memberId, flags: load() }
  loading = mine
  try {
    const flags = await mine.flags
    // Another member may have signed in meanwhile, and started a load of their own.
    if (loading === mine) cached = flags && { memberId, flags }
    return flags ?? ALL_OFF
  } finally {
    if (loading === mine) loading = undefined
  }
}

export const isLoanBankAuthVersionSupported = (versionCode: number) => versionCode >= LOAN_BANK_AUTH_REQUIRED_VERSION

/**
 * Whether the partner bank's gate is open. If so, loan requests go through its SDK, and loan screens first pass the
 * gate.
 */
export async function isLoanBankAuthEnabledAsync(forceRefresh = false) {
  const flags = keepAsker(gateFlags)
  return isLoanBankAuthVersionSupported(await getLoanBankAuthVersionCode()) && (await flags(forceRefresh)).rnGray
}

export const isLoanRnGrayEnabledAsync = async (forceRefresh = false) => (await gateFlags(forceRefresh)).rnGray

/** Whether phone financing goes to the partner bank, whatever the app version. */
export const isMobileInstallmentUseNewDomainAsync = async (forceRefresh = false) =>
  (await gateFlags(forceRefresh)).useNewDomain

/** The route name of the member's loan home; undefined when the host's own finance tab is to be used. */
export async function getLoanHomeRnScreenAsync() {
  const { rnGray, rnNewEnabled } = await gateFlags(false)
  if (rnNewEnabled) return LOAN_TAB_HOME_SCREEN
  return rnGray ? 'LoanHome' : undefined
}

export const clearLoanRnGrayCache = () => {
  cached = undefined
}
