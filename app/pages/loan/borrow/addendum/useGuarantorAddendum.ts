import RNBridge, { getMemberId } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { toastFailure } from 'app/request'
import { useIsOpen, useOneAtATime } from 'app/utils'
import { useEffect, useRef } from 'react'
import { issueGuarantorAgreement, submitGuarantorAgreementReport } from '../../api/merchantService'
import { BUSY_TEXT } from '../../shared/constants'
import { reasonFor } from '../../shared/failures'
import { buildFinalLoanAgreementHtml } from './agreementHtml'
import { storeGuarantorAgreement } from './privateUpload'

/** The addendum is for a borrowing. */
const SCENE = { sceneType: 2 }

interface Draft {
  agreementId?: string
  /** What is reported when the filled page could not be stored. */
  defaultUrl: string
  html?: string
  /** Gives the stored page's address, or nothing. */
  upload?: Promise<string | undefined>
}

/** Starts storing the filled page, unless that is under way or done. */
function upload(draft: Draft) {
  if (draft.html === undefined) return undefined
  const key = draft.agreementId || getMemberId() || 'unknown'
  draft.upload ??= storeGuarantorAgreement(draft.html, key).catch(() => undefined)
  return draft.upload
}

/** Rejects when the agreement cannot be issued. Nothing once it is no longer wanted. */
async function prepare(isWanted: () => boolean): Promise<Draft | undefined> {
  const { data = {} } = await issueGuarantorAgreement(SCENE)
  if (!isWanted()) return undefined
  const { agreementId, templateUrl = '', agreementUrl = '', templateParams } = data
  const template = { templateUrl: templateUrl.trim() || agreementUrl, templateParams }
  const page = await buildFinalLoanAgreementHtml(template).catch(() => undefined)
  if (!isWanted()) return undefined
  const draft = { agreementId, defaultUrl: agreementUrl.trim(), html: page?.html }
  void upload(draft)
  return draft
}

/** A loan that reaches into a temporary limit needs an addendum. It is filled and stored while the member reads on. */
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

  /** Waits for the preparation, and begins anew if that has brought no agreement. Tells when none can be issued. */
  async function finish() {
    const prepared = await preparation.current
    const draft = prepared?.agreementId ? prepared : await prepare(() => isOpen.current).catch(tell)
    if (!draft) return undefined
    preparation.current = Promise.resolve(draft)
    return { draft, url: (await upload(draft)) || draft.defaultUrl }
  }

  return {
    /** Tells the back-end where the addendum lies. Gives nothing only when no agreement could be issued. */
    async report() {
      const done = await finish()
      if (!done) return undefined
      // The address works for an hour: a later attempt stores the page again.
      done.draft.upload = undefined
      await submitGuarantorAgreementReport({ ...SCENE, agreementUrl: done.url }).catch(() => {})
      return { agreementId: done.draft.agreementId }
    },
    /** An agreement serves one order. */
    forget() {
      preparation.current = undefined
    },
    /** Shows the addendum as it was filled. */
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
