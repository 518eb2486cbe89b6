import RNBridge, { getMemberId } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { asReceived, toastFailure } from 'app/request'
import { useIsOpen, useOneAtATime } from 'app/utils'
import { useEffect, useRef } from 'react'
import { issueGuarantorAgreement, submitGuarantorAgreementReport } from '../../api/merchantService'
import { BUSY_TEXT } from '../../shared/constants'
import { reasonFor } from '../../shared/failures'
import { buildFinalLoanAgreementHtml } from './agreementHtml'
import { storeGuarantorAgreement } from './privateUpload'

/** The scene of an addendum to a borrowing. */
const SCENE = { sceneType: 2 }

interface Draft {
  agreementId?: string
  /** Reported instead when the filled page could not be stored. */
  defaultUrl: string
  html?: string
  /** Resolves with the stored page's address, or with undefined when it could not be stored. */
  upload?: Promise<string | undefined>
}

/** Starts storing the filled page, unless it is being stored or has been. */
function upload(draft: Draft) {
  if (draft.html === undefined) return undefined
  const key = draft.agreementId || getMemberId() || 'unknown'
  draft.upload ??= storeGuarantorAgreement(draft.html, key).catch(() => undefined)
  return draft.upload
}

/** Rejects when the agreement cannot be issued. Resolves with undefined if it is no longer wanted. */
async function prepare(isWanted: () => boolean): Promise<Draft | undefined> {
  const { data = {} } = await issueGuarantorAgreement(SCENE)
  if (!isWanted()) return undefined
  const { agreementId, templateUrl = '', agreementUrl = '', templateParams } = data
  // A parameter that is null fills its blank with nothing.
  const params = templateParams && asReceived(templateParams)
  const template = { templateUrl: templateUrl.trim() || agreementUrl, templateParams: params }
  const page = await buildFinalLoanAgreementHtml(template).catch(() => undefined)
  if (!isWanted()) return undefined
  const draft = { agreementId, defaultUrl: agreementUrl.trim(), html: page?.html }
  void upload(draft)
  return draft
}

/** The addendum for a loan that uses a temporary limit. It is filled and stored in the background. */
export function useGuarantorAddendum(isNeeded: boolean) {
  const preparation = useRef<Promise<Draft | undefined>>(undefined)
  const isOpen = useIsOpen()
  const { run } = useOneAtATime()

  useEffect(() => {
    if (!isNeeded) return
    const own = { isWanted: true }
    preparation.current = prepare(() => own.isWanted).catch(() => undefined)
    return () => {
      own.isWanted = false
      preparation.current = undefined
    }
  }, [isNeeded])

  const tell = (failure: unknown) => {
    if (isOpen.current) toastFailure(failure, reasonFor(failure), RNBridge.showLongToast)
  }

  /** Waits for the preparation, and tries once more if that has failed. Reports a second failure. */
  async function finish() {
    const draft = (await preparation.current) ?? (await prepare(() => isOpen.current).catch(tell))
    if (!draft) return undefined
    preparation.current = Promise.resolve(draft)
    return { draft, url: (await upload(draft)) || draft.defaultUrl }
  }

  return {
    /** Sends the addendum's address to the back-end. Resolves with undefined only when no agreement could be issued. */
    async report() {
      // The order names its agreement: without an id, another one is issued.
      if (!(await preparation.current)?.agreementId) preparation.current = undefined
      const done = await finish()
      if (!done) return undefined
      // The address is valid for an hour: another attempt stores the page again.
      done.draft.upload = undefined
      await submitGuarantorAgreementReport({ ...SCENE, agreementUrl: done.url }).catch(() => {})
      return { agreementId: done.draft.agreementId }
    },
    /** Each order needs an agreement of its own. */
    forget() {
      preparation.current = undefined
    },
    /** Shows the filled addendum. */
    open: () =>
      run(async () => {
        const done = await behindHostLoader(finish)
        if (!done || !isOpen.current) return
        if (done.url) pageToWebView(done.url, { extra_title: 'Addendum to Loan Agreement' })
        else RNBridge.showLongToast(BUSY_TEXT)
      }),
  }
}

export type GuarantorAddendum = ReturnType<typeof useGuarantorAddendum>
