import { isVerdict, useLoad } from 'app/request'
import { Toast } from 'design-kit'
import { useState } from 'react'
import { type PersonalInfoRecord, queryApplyAuditResult, queryPersonalInfo } from '../../api/applicantService'
import { formFieldsOf, getPersonalInfoValidationError, returnReasonsOf } from './model'

/** The state of a `PersonalInfoForm`. The screen fills it with `setParams`, and saves it. */
export function usePersonalInfoRecord() {
  const [params, setParams] = useState<PersonalInfoRecord>({})
  const [loading, setLoading] = useState(false)
  const [uploads, setUploads] = useState(0)
  const { workStatus = '', cacImages = [] } = params
  const change = (fields: PersonalInfoRecord) => setParams(before => ({ ...before, ...fields }))
  const setWorkStatus = (status: string) => change({ workStatus: status })

  return {
    params,
    setParams,
    workStatus,
    setWorkStatus,
    cacImages,
    loading,
    setLoading,
    // Keeps the answers for another employment status; they are sent too.
    onSelectWorkStatus: setWorkStatus,
    onSelectMonthIncome: (incomeRange: string) => change({ incomeRange }),
    onSelectSalary: (incomeType: string) => change({ incomeType }),
    onSelectMaritalStatus: (maritalStatus: string) => change({ maritalStatus }),
    onCompanyName: (companyName: string) => change({ companyName }),
    onCompanyAddress: (detail: string) => change({ workAddress: { detail } }),
    onBusinessAddress: (detail: string) => change({ businessAddress: { detail } }),
    onHomeAddressChange: (detail: string) => change({ homeAddress: { detail } }),
    onIncomeProofImages: (photos: string[]) => change({ incomeProofImages: photos }),
    onCacCertificateChange: (photos: string[]) => change({ cacImages: photos }),
    /** Do not submit the form while this is true. */
    isUploading: uploads > 0,
    onUploadingChange: (isUploading: boolean) => setUploads(count => count + (isUploading ? 1 : -1)),

    /** Shows a toast with what is missing. */
    validateForSubmit() {
      const content = getPersonalInfoValidationError(params, cacImages)
      if (content) Toast.middle({ content })
      return !content
    },
    getSubmitPayload: () => ({ personalInfo: { ...params, cacImages } }),
  }
}

export type PersonalInfoFormState = ReturnType<typeof usePersonalInfoRecord>

/**
 * A refusal means that nothing was saved. After a lost reply that is unknown, and new answers could overwrite saved
 * ones.
 */
export function noneIfRefused(error: unknown): { data?: undefined } {
  if (isVerdict(error)) return {}
  throw error
}

/** The form of an application, with the saved answers. If the reviewers have returned it, also with their reasons. */
export function usePersonalInfo({ applyId }: { applyId?: string }) {
  const form = usePersonalInfoRecord()
  const read = async () => {
    const [audit, saved] = await Promise.all([
      queryApplyAuditResult({ applyId }).catch(noneIfRefused),
      queryPersonalInfo({ applyId }).catch(noneIfRefused),
    ])
    return { audit: audit.data, saved: saved.data }
  }
  const record = useLoad(read, {
    enabled: !!applyId,
    onData: ({ saved }) => saved && form.setParams(formFieldsOf(saved)),
  })
  const reasons = returnReasonsOf(record.data?.audit)
  return {
    ...form,
    ...reasons,
    isReturn: !!(reasons.returnPhoto || reasons.returnHomeAddress),
    /** The saved record replaces all answers, so the form waits for it. */
    loading: form.loading || record.isLoading,
    hasFailed: record.hasFailed,
    reload: record.reload,
  }
}
