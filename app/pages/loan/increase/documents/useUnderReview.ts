/*
 * Reads one submitted application by its flow id and joins it with the state of a new upload. The
 * loaded material decides whether a bank is needed, and that, with the server's permission to
 * resubmit, decides whether `useUpload` lets the files go out.
 */
import { dataOf, useLoad } from 'app/request'
import { formatLocalTime } from 'app/utils'
import { queryCreditLimitCenterOcrApplyDetail } from '../../api/financeService'
import type { Application } from '../apply'
import { CreditLimitCenterMaterialType as Material, CreditLimitCenterApplySimpleStatus as Status } from '../constants'
import { useUpload } from './useUpload'

/**
 * Keyed by plain strings, so a code without an entry is allowed and ends as an empty page title.
 */
const TITLES: Record<string, string> = {
  [Material.BANK_STATEMENT]: 'Bank Statement',
  [Material.PAYSLIP]: 'Payslips',
  [Material.EMPLOYMENT_OFFER]: 'Employment Letter',
}

/**
 * A missing time counts as 0 and gives no text, so no date from 1970 is shown.
 */
const dated = (lead: string, pattern: string, time = 0) => (time > 0 ? `${lead} ${formatLocalTime(time, pattern)}` : '')

interface UnderReviewOptions {
  flowId?: string
  bankCode: string
  /** Gets the new files, and the rest of their application. */
  onUpload: (fileUrls: string[], task: Application) => Promise<unknown>
}

/** A submitted application with documents, and a new upload for it. */
export function useUnderReview({ flowId = '', bankCode, onUpload }: UnderReviewOptions) {
  const load = useLoad(() => queryCreditLimitCenterOcrApplyDetail({ flowId }).then(dataOf), {
    key: flowId,
    enabled: !!flowId,
    keepsFresh: true,
  })
  // Until a reply is there, the defaults apply: `resubmitAllowed` is false, so nothing can be
  // submitted.
  const detail = load.data ?? {}
  const { code = Material.UNKNOWN, accountType = 0, resubmitAllowed = false } = detail
  const needsBank = code === Material.BANK_STATEMENT
  const upload = useUpload({
    source: needsBank ? 'Statement' : undefined,
    extraEnabled: resubmitAllowed && (!needsBank || !!bankCode),
    // Spreading false adds nothing, so the bank's key exists for a statement only.
    onUpload: fileUrls =>
      onUpload(fileUrls, { accountType, materialType: code, flowId, ...(needsBank && { selectedBankCode: bankCode }) }),
  })

  return {
    ...upload,
    load,
    loading: load.isLoading,
    needsBank,
    materialTypeCode: code,
    accountType,
    resubmitAllowed,
    applySimpleStatus: detail.applySimpleStatus ?? Status.UNKNOWN,
    buttonName: detail.buttonName ?? '',
    failReason: detail.failReason ?? '',
    existFiles: detail.fileUrls ?? [],
    pageTitle: TITLES[code] ?? '',
    createTime: dated('Upload on', 'MMM DD, YYYY', detail.gmtCreated),
    resubmitAvailableTime: dated('Re-upload from', 'MMM DD', detail.resubmitAvailableTime),
  }
}
