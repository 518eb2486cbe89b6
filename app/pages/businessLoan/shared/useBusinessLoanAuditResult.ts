/*
 * Gives a component the audit result of an application, split into the full list of reasons and
 * the text of those that concern business information. The current id comes from the application
 * store and the result from the audit store, which does the requests. With `autoFetch`, an effect
 * requests the result when the id changes or a held result is dropped.
 */
import { useEffect } from 'react'
import { useShallow } from 'zustand/react/shallow'
import type { RejectionReason } from '../api'
import { selectApplyId, useBusinessLoanApplicationStore } from './stores/application'
import { selectAuditData, useBusinessLoanAuditStore } from './stores/audit'

/** Reasons that the merchant can correct in the business information. */
const BUSINESS_INFORMATION_CODES: unknown[] = ['R012', 'R021']

/**
 * Two matching reasons give two lines; blank texts are left out, and null means that nothing
 * remains.
 */
const businessInformationErrorsOf = (reasons: RejectionReason[]) =>
  reasons
    .filter(reason => BUSINESS_INFORMATION_CODES.includes(reason?.secondReasonCode) && reason.secondReasonDesc?.trim())
    .map(({ secondReasonDesc }) => secondReasonDesc)
    .join('\n') || null

const audit = useBusinessLoanAuditStore.getState

/** For the given application, or the current one. */
async function fetchAuditResult(applyId?: string | null) {
  const id = applyId || useBusinessLoanApplicationStore.getState().getApplyId()
  if (!id) throw new Error('No applyId available for fetching audit result')
  return audit().fetchAuditResult(id)
}

/** Why an application was returned. `resultApplyId` is the application that the result belongs to. */
export function useBusinessLoanAuditResult(autoFetch = false) {
  // Selecting the string itself avoids a new object on each call, so `useShallow` is not needed.
  const currentId = useBusinessLoanApplicationStore(state => selectApplyId(state).applyId)
  const { auditResult, isLoading, error, resultApplyId } = useBusinessLoanAuditStore(
    useShallow(({ auditResult, auditResultLoading, error, applyId }) => ({
      auditResult,
      isLoading: auditResultLoading,
      error,
      resultApplyId: applyId,
    })),
  )
  const isValid = auditResult !== null

  useEffect(() => {
    if (!autoFetch || !currentId) return
    const held = audit()
    // A result or a running request for this id is enough, so several components do not ask twice.
    // After a failure neither exists, but the dependencies stay the same, so the effect does not
    // loop.
    const isAnswered = held.applyId === currentId && (held.auditResult || held.auditResultLoading)
    // The store already keeps the failure as `error`, so the rejection is dropped here.
    if (!isAnswered) fetchAuditResult(currentId).catch(() => {})
  }, [autoFetch, currentId, isValid])

  const reasons = auditResult?.ngReturnResultDetailList
  const rejectionReasons = Array.isArray(reasons) ? reasons : []
  return {
    auditResult,
    resultApplyId,
    isLoading,
    isValid,
    lastUpdated: selectAuditData({ ...audit(), auditResult }).auditResultLastUpdated,
    error,
    rejectionReasons,
    businessInformationErrors: businessInformationErrorsOf(rejectionReasons),
    fetchAuditResult,
    refreshAuditResult: fetchAuditResult,
    clearAuditResult: audit().clearAuditResult,
  }
}
