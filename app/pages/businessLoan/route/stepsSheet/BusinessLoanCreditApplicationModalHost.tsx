/*
 * Connects the steps sheet to its two sources, the notices of the host app and the in-app channel.
 * Both lead to `show`, which drops quick repeats, notes what it accepted, and then stores the
 * payload and makes the sheet visible. When the countdown ends, the callback registered under the
 * payload's `callbackKey` runs and the sheet closes.
 */
import { receiveNotify } from 'app/bridge/notices'
import { fromJson } from 'app/utils'
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { isRecord } from '../model'
import {
  type AcceptedPayload,
  buildBusinessLoanCreditApplicationModalPayloadSignature,
  type CreditApplicationSheetPayload,
  nodesOf,
  registerBusinessLoanCreditApplicationModalHost,
  runCountdownCallback,
  shouldSuppressBusinessLoanCreditApplicationModalPayload,
} from './channel'
import { BusinessLoanModalCreditApplication } from './sheets'

/** Wraps a screen, and shows the steps sheet when the host or the layer asks for it. */
export function BusinessLoanCreditApplicationModalHost({ children }: { children?: ReactNode }) {
  // The payload is kept during the closing animation.
  const [payload, setPayload] = useState<CreditApplicationSheetPayload>({})
  const [visible, setVisible] = useState(false)
  const accepted = useRef<AcceptedPayload>(undefined)

  const show = (nextPayload: CreditApplicationSheetPayload) => {
    const now = Date.now()
    if (shouldSuppressBusinessLoanCreditApplicationModalPayload({ lastSignature: accepted.current, nextPayload, now }))
      return
    // Noted on acceptance alone, so dropped repeats do not prolong the window.
    accepted.current = {
      signature: buildBusinessLoanCreditApplicationModalPayloadSignature(nextPayload),
      timestamp: now,
    }
    setPayload(nextPayload)
    setVisible(true)
  }

  // The `show` of the first render stays registered. That works because it uses just a ref and
  // state setters, which stay the same between renders.
  useLayoutEffect(() => registerBusinessLoanCreditApplicationModalHost(show), [])
  useEffect(
    () =>
      receiveNotify('NoticeShowCreditApplicationModal', notice => {
        // The payload comes as JSON in `rn_key_params` or as the notice itself. Anything that is
        // not a record hides the sheet.
        const sent = notice.rn_key_params ? fromJson(notice.rn_key_params) : notice
        if (isRecord(sent)) show(sent)
        else setVisible(false)
      }),
    [],
  )

  return (
    <>
      {children}
      <BusinessLoanModalCreditApplication
        key={payload.callbackKey || 'credit-modal'}
        visible={visible}
        routeInfoList={nodesOf(payload)}
        route={{ params: payload.routeParams }}
        onCountdownEnd={() => runCountdownCallback(payload.callbackKey)}
        onClose={() => setVisible(false)}
      />
    </>
  )
}
