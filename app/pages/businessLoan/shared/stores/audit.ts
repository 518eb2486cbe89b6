/*
 * Keeps the audit result of one application at a time, with its loading state and error. A fetch
 * first records which application it asks about, and its outcome is stored only while that is
 * still the one recorded. A change of member resets everything.
 */
import { onMemberChange } from 'app/bridge/memberChange'
import { failureOf } from 'app/request'
import { create } from 'zustand'
import { type AuditResult, queryAuditResult } from '../../api'

interface AuditData {
  auditResult: AuditResult | null
  /** The application of the latest request. The result always belongs to it. */
  applyId: string | null
  auditResultLoading: boolean
  error: string | null
}

interface AuditState extends AuditData {
  fetchAuditResult(applyId: string): Promise<AuditResult>
  clearAuditResult(): void
  setError(error: string | null): void
  reset(): void
}

const EMPTY: AuditData = { auditResult: null, applyId: null, auditResultLoading: false, error: null }

/** Why the reviewers returned an application. */
export const useBusinessLoanAuditStore = create<AuditState>()((set, get) => ({
  ...EMPTY,
  async fetchAuditResult(applyId) {
    const isAskedAbout = () => get().applyId === applyId
    // The spread is evaluated before `set` applies, so `isAskedAbout` still sees the previous id.
    // Asking again about the same application keeps its result while loading; asking about another
    // drops it at once.
    set({ applyId, auditResultLoading: true, error: null, ...(!isAskedAbout() && { auditResult: null }) })
    try {
      // An answer without data becomes an empty object, which still counts as a result, unlike
      // null.
      const auditResult = (await queryAuditResult({ applyId })).data ?? {}
      // If BL2 is requested while BL1 is pending, BL1's answer goes to its caller but not into the
      // store.
      if (isAskedAbout()) set({ auditResult, auditResultLoading: false, error: null })
      return auditResult
    } catch (failure) {
      const error = failureOf(failure).respMsg || 'Failed to load audit result'
      if (isAskedAbout()) set({ auditResultLoading: false, error })
      throw failure
    }
  },
  // Clearing the id also makes a pending request's outcome be ignored.
  clearAuditResult: () => set({ auditResult: null, applyId: null, auditResultLoading: false }),
  setError: error => set({ error }),
  reset: () => set(EMPTY),
}))
onMemberChange(useBusinessLoanAuditStore.getState().reset)

/** Contains the current time, so it differs each time: use it with `getState()`, not in a subscription. */
export const selectAuditData = ({ auditResult, auditResultLoading, error }: AuditData) => ({
  auditResult,
  auditResultLoading,
  error,
  isAuditResultValid: auditResult !== null,
  auditResultLastUpdated: auditResult && Date.now(),
})
