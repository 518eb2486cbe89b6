import { onPayResult } from 'app/bridge'
import { useEffect, useRef, useState } from 'react'
import { buildPayResultShowParams, resolveErrorSceneFromDto, trackZubiView } from './analytics'
import { VOZURIR_PAY_RESULT_NOTICE_NAME } from './constants'
import { showVozuRirErrorDialog } from './dialogs'
import type { OrderResult } from './service'
import type { ModalCounter } from './usePollingControl'
import { useQrCodePolling } from './useQrCodePolling'

interface PaymentCodeOptions {
  /** The code is on, and can be seen. */
  enabled: boolean
  modalCounter: ModalCounter
}

/** The home's payment code, and what its poll brings: results, errors and checks by the host. */
export function usePaymentCode({ enabled, modalCounter }: PaymentCodeOptions) {
  const [payResult, setPayResult] = useState<OrderResult>()
  const wantsNewCode = useRef(false)

  const { forceRefresh, ...code } = useQrCodePolling({
    enabled,
    onOrderResult: setPayResult,
    onBusinessError: error => showVozuRirErrorDialog({ modalCounter, error, scene: resolveErrorSceneFromDto(error) }),
    onEnhancedVerify() {
      // The next poll tells what became of the payment. It cannot start before the one that asked for the check has ended.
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

  // Asked for while the result still lay over the code: the poll takes no wishes before it may run.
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
