import { failureOf, isLeftToHost } from 'app/request'
import { ok_str } from 'app/utils'
import { useLatest } from 'design-kit'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { PageData } from '../../route'
import { useNodeFields } from '../frame'
import { cacCertificateProof, cacReportProof } from '../service'

/** Each answer keeps its own report. */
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
    failed: 'We could not check this certificate. Please upload it again.',
  },
  otherReport: {
    ask: (address: string) => cacReportProof({ cacReportProof: address }),
    title: 'CAC Status Report',
    refused: 'We could not read this report. Please check that it is the right file, or upload another one.',
    failed: 'We could not check this report. Please check your network, or upload it again.',
  },
}

type CheckedDocument = keyof typeof CHECKS

/** The two company papers. `onObjection` hears of a check that did not pass; a certificate is then removed. */
export function useCacDocuments(onObjection: (title: string, message: string) => void) {
  const [documents, edit] = useNodeFields('documents', readDocuments)
  const [running, setRunning] = useState<{ document: CheckedDocument }[]>([])
  const latest = useLatest({ documents, onObjection })
  const checked = useRef(new Set<string>())
  /** The last uploads. A quick answer may come before they are drawn. */
  const taken = useRef(new Map<string, string>())

  async function check(document: CheckedDocument, address: string) {
    const { ask, title, refused, failed } = CHECKS[document]
    const own = { document }
    checked.current.add(`${document} ${address}`)
    setRunning(checks => [...checks, own])
    const { passed, message } = await ask(address).then(
      reply => ({ passed: reply.data?.isSuccess === true, message: refused }),
      error => ({ passed: false, message: isLeftToHost(error) ? '' : failureOf(error).respMsg || failed }),
    )
    setRunning(checks => checks.filter(other => other !== own))
    if (passed || (taken.current.get(document) ?? latest.current.documents[document]) !== address) return
    if (document === 'cacProof') edit({ cacProof: '' })
    if (message) latest.current.onObjection(title, message)
  }

  // Those from before too: an earlier visit may have ended during its check.
  const otherReport = documents.isStandard ? '' : documents.otherReport
  const checkShown = useEffectEvent(() => {
    for (const [document, address] of Object.entries({ cacProof: documents.cacProof, otherReport }))
      if (address && !checked.current.has(`${document} ${address}`)) void check(document as CheckedDocument, address)
  })
  useEffect(() => checkShown(), [documents.cacProof, otherReport])

  function take(document: CheckedDocument | 'standardReport', address: string) {
    taken.current.set(document, address)
    edit({ [document]: address })
    if (address && document !== 'standardReport') void check(document, address)
  }

  const { cacProof, isStandard } = documents
  const report = isStandard ? documents.standardReport : documents.otherReport
  return {
    cacProof,
    isStandard,
    report,
    isChecking: (document: CheckedDocument) => running.some(other => other.document === document),
    isComplete: !!cacProof && isStandard !== undefined && !!report && running.length === 0,
    setCertificate: (address: string) => take('cacProof', address),
    setIsStandard: (answer: boolean) => edit({ isStandard: answer }),
    setReport: (address: string) => take(isStandard ? 'standardReport' : 'otherReport', address),
  }
}
