/*
 * Holds the merchant's current application: its details, and its id, which can also be set before
 * any details exist. Both setters keep the two in step, and readers take the id through
 * `selectApplyId`. A change of member empties the store.
 */
import { onMemberChange } from 'app/bridge/memberChange'
import { parseFiniteNumber } from 'app/utils'
import { create } from 'zustand'
import type { ApplyInfo } from '../../api'

interface ApplicationData {
  applyInfo?: ApplyInfo
  applyId?: string
  /** Whether a landing has loaded the merchant's status. */
  isDataReady: boolean
  error: string | null
}

interface ApplicationState extends ApplicationData {
  setApplyInfo(applyInfo: ApplyInfo): void
  setApplyId(applyId: string): void
  getApplyId(): string | null
  reset(): void
}

/**
 * Names each data field, even the undefined ones, because `set` merges: a field left out here
 * would survive a reset.
 */
const EMPTY: ApplicationData = { applyInfo: undefined, applyId: undefined, isDataReady: false, error: null }

export function createApplicationStore() {
  const store = create<ApplicationState>()((set, get) => ({
    ...EMPTY,
    // Details without an id keep the one already held: after setApplyId('BL2'), they leave applyId
    // at 'BL2'.
    setApplyInfo: applyInfo =>
      set({
        applyInfo: { ...applyInfo, businessLoanStatus: parseFiniteNumber(applyInfo.businessLoanStatus) },
        applyId: applyInfo.applyId || get().applyId,
        isDataReady: true,
        error: null,
      }),
    setApplyId: applyId => set(({ applyInfo }) => ({ applyId, applyInfo: applyInfo && { ...applyInfo, applyId } })),
    // An empty id counts as none and gives null.
    getApplyId: () => selectApplyId(get()).applyId || null,
    reset: () => set(EMPTY),
  }))
  onMemberChange(store.getState().reset)
  return store
}

/** The merchant's current application. */
export const useBusinessLoanApplicationStore = createApplicationStore()

// Selectors return a new object each time: subscribe with `useShallow`.

export const selectApplicationData = ({ applyInfo, applyId, isDataReady, error }: ApplicationData) => ({
  applyInfo,
  applyId,
  isDataReady,
  error,
})

export const selectApplyId = ({ applyId, applyInfo }: ApplicationData) => ({ applyId: applyId || applyInfo?.applyId })
