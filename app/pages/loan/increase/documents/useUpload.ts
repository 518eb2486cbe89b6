import { useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { useState } from 'react'
import { queryCreditLimitCenterBankList } from '../../api/financeService'
import type { UploadReport } from '../../components/FileUpload'
import { type Application, sendMaterial, tellApplyFailed } from '../apply'
import type { DocumentSource } from './constants'

interface UploadOptions {
  /** For "Statement" the banks are loaded. */
  source?: DocumentSource
  /** Never gets an empty address. */
  onUpload: (fileUrls: string[]) => Promise<unknown>
  /** Whether the page's other fields are complete. */
  extraEnabled?: boolean
  initialFileUrls?: string[]
}

/** Submits an application with documents. Resolves with whether a flow was created; `next` gets its id. */
export async function submitCreditLimitApply(application: Application, next?: (flowId: string) => void) {
  if (!application.fileUrls?.length) return false
  const flowId = await sendMaterial(application).catch(tellApplyFailed)
  if (flowId) next?.(flowId)
  return !!flowId
}

/** The files of an application for a higher limit, and the banks for a statement. */
export function useUpload({ source, onUpload, extraEnabled = true, initialFileUrls = [] }: UploadOptions) {
  const [fileUrls, setFileUrls] = useState(initialFileUrls)
  const [isUploading, setIsUploading] = useState(false)
  const { run, isRunning } = useOneAtATime()
  const banks = useLoad(queryCreditLimitCenterBankList, { enabled: source === 'Statement' })
  const files = fileUrls.filter(Boolean)
  const isComplete = extraEnabled && files.length > 0 && !isUploading

  const onUploadFile: UploadReport = (_camera, _pdf, success, link = '', removal) => {
    if (removal && link) setFileUrls(links => links.filter(each => each !== link))
    else if (success) setFileUrls(links => [...links, link])
  }

  return {
    bankList: banks.data?.data ?? [],
    /** A statement needs a bank, so the picker loads the banks again when it opens. */
    retryBanks: () => void (banks.hasFailed && banks.reload()),
    fileUrls,
    setFileUrls,
    onUploadFile,
    onUploadingChange: setIsUploading,
    submitCreditLimitApply,
    canSubmit: isComplete && !isRunning,
    onSubmit: () => void (isComplete && run(() => onUpload(files))),
  }
}
