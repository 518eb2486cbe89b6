import { onPayResult, type PayResultNotice } from 'app/bridge'

/** Listens for the checkout's outcomes with this name, or without a name for all. Returns the unsubscribe function. */
export const subscribePayResult = (
  onResult: (result: PayResultNotice) => void,
  resultNoticeName: string | null = 'LockoraDeposit',
) =>
  onPayResult(result => {
    if (!resultNoticeName || result.resultNoticeName === resultNoticeName) onResult(result)
  })
