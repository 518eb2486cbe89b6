import { failureOf, isLeftToHost, isVerdict } from 'app/request'
import { ok_str } from 'app/utils'
import { useLatest } from 'design-kit'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { PageData } from '../../route'
import { useNodeData, useNodeFields } from '../frame'
import { cacCertificateProof, cacReportProof } from '../service'

/** Each type of report has its own file. */
function readDocuments(data: PageData) {
  const isStandard = data.cacReportType === undefined ? undefined : Number(data.cacReportType) === 1
  const report = ok_str(data, 'cacReportProof')
  return {
    cacProof: ok_str(data, 'cacProof'),
    isStandard,
    standardReport: isStandard ? report : '',
    otherReport: isStandard === false ? report : '',
  }
}

/** A standard report is never checked. */
const CHECKS = {
  cacProof: {
    ask: (cacProof: string) => cacCertificateProof({ cacProof }),
    title: 'CAC Certificate Photo',
    refused: 'We could not read this certificate. Please upload a clear photo that shows all of it.',
    failed: 'We could not check this certificate. We will try again when you confirm.',
  },
  otherReport: {
    ask: (address: string) => cacReportProof({ cacReportProof: address }),
    title: 'CAC Status Report',
    refused: 'We could not read this report. Please check that it is the right file, or upload another one.',
    failed: 'We could not check this report. We will try again when you confirm.',
  },
}

type CheckedDocument = keyof typeof CHECKS

/** The two company documents. `onObjection` is called when a check fails. A refused certificate is removed. */
export function useCacDocuments(onObjection: (title: string, message: string) => void) {
  const data = useNodeData()
  const [documents, edit] = useNodeFields('documents', readDocuments)
  const [running, setRunning] = useState<{ document: CheckedDocument }[]>([])
  const latest = useLatest({ documents, onObjection })
  const checked = useRef(new Set<string>())
  /** The latest uploads. A reply may arrive before they have rendered. */
  const taken = useRef(new Map<string, string>())

  /** Resolves with whether the document can be submitted. It can if there was no reply: the confirm checks again. */
  async function check(document: CheckedDocument, address: string, isConfirming = false) {
    const { ask, title, refused, failed } = CHECKS[document]
    const own = { document }
    const name = `${document} ${address}`
    checked.current.add(name)
    setRunning(checks => [...checks, own])
    const objection = await ask(address).then(
      ({ data }) => (data?.isSuccess === true ? undefined : { isRefusal: true, message: refused }),
      error => {
        if (isVerdict(error)) return { isRefusal: true, message: failureOf(error).respMsg || refused }
        checked.current.delete(name)
        return { isRefusal: false, message: isConfirming || isLeftToHost(error) ? '' : failed }
      },
    )
    setRunning(checks => checks.filter(other => other !== own))
    // The document has been replaced meanwhile, and the new one must be checked too.
    if ((taken.current.get(document) ?? latest.current.documents[document]) !== address) return false
    if (!objection) return true
    if (objection.isRefusal && document === 'cacProof') edit({ cacProof: '' })
    if (objection.message) latest.current.onObjection(title, objection.message)
    return !objection.isRefusal
  }

  // Also check documents from an earlier visit, which may have ended during their check.
  const { cacProof, isStandard } = documents
  const otherReport = isStandard ? '' : documents.otherReport || ok_str(data, 'cacReportProof')
  const checkMissing = (isConfirming?: boolean) =>
    Promise.all(
      (['cacProof', 'otherReport'] as const).map(document => {
        const address = document === 'cacProof' ? cacProof : otherReport
        const isDue = !!address && !checked.current.has(`${document} ${address}`)
        return !isDue || check(document, address, isConfirming)
      }),
    )
  const checkShown = useEffectEvent(() => void checkMissing())
  useEffect(() => checkShown(), [cacProof, otherReport])

  /** Keeps the old document until there is a new one: the merchant may cancel the camera. */
  function take(document: CheckedDocument | 'standardReport', address: string) {
    if (!address) return
    taken.current.set(document, address)
    edit({ [document]: address })
    if (document !== 'standardReport') void check(document, address)
  }

  const report = isStandard ? documents.standardReport : documents.otherReport
  return {
    cacProof,
    isStandard,
    report,
    isChecking: (document: CheckedDocument) => running.some(other => other.document === document),
    isComplete: !!cacProof && isStandard !== undefined && !!report && running.length === 0,
    /** Call this on confirm: checks the documents whose check got no reply. */
    pass: async () => !(await checkMissing(true)).includes(false),
    setCertificate: (address: string) => take('cacProof', address),
    setIsStandard: (answer: boolean) => edit({ isStandard: answer }),
    setReport: (address: string) => take(isStandard ? 'standardReport' : 'otherReport', address),
  }
}
