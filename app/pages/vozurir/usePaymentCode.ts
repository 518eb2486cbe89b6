import { onPayResult } from 'app/bridge'
import { useEffect, useRef, useState } from 'react'
import { buildPayResultShowParams, resolveErrorSceneFromDto, trackZubiView } from './analytics'
import { VOZURIR_PAY_RESULT_NOTICE_NAME } from './constants'
import { showVozuRirErrorDialog } from './dialogs'
import type { OrderResult } from './service'
import type { ModalCounter } from './usePollingControl'
import { useQrCodePolling } from './useQrCodePolling'

interface PaymentCodeOptions {
  /** The code is on and visible. */
  enabled: boolean
  modalCounter: ModalCounter
}

/** The home's payment code, and the events of its poll: results, errors and checks by the host. */
export function usePaymentCode({ enabled, modalCounter }: PaymentCodeOptions) {
  const [payResult, setPayResult] = useState<OrderResult>()
  const wantsNewCode = useRef(false)

  const { forceRefresh, ...code } = useQrCodePolling({
    enabled,
    onOrderResult: setPayResult,
    onBusinessError: error => showVozuRirErrorDialog({ modalCounter, error, scene: resolveErrorSceneFromDto(error) }),
    onEnhancedVerify() {
      // The next poll returns the result of the payment. It cannot start before the current one has ended.
      setTimeout(forceRefresh)
    },
  })

  useEffect(
    () => onPayResult(({ resultNoticeName }) => resultNoticeName === VOZURIR_PAY_RESULT_NOTICE_NAME && forceRefresh()),
    [forceRefresh],
  )

  useEffect(() => {
    if (!payResult) return
    // UNCONFIRMED(analytics): the name of this event.
    trackZubiView('zubi_payresult_show', buildPayResultShowParams(payResult))
    const id = modalCounter.open()
    return () => modalCounter.close(id)
  }, [payResult])

  // A new code was requested while the result covered the old one. The poll ignores requests until it is enabled.
  useEffect(() => {
    if (!enabled || !wantsNewCode.current) return
    wantsNewCode.current = false
    void forceRefresh({ forceNew: true })
  }, [enabled, forceRefresh])

  return {
    ...code,
    payResult,
    refreshCode: () => void forceRefresh({ forceNew: true }),
    closeResult: () => setPayResult(undefined),
    closeResultForNewCode() {
      wantsNewCode.current = true
      setPayResult(undefined)
    },
  }
}
