import { onPayResult, type PayResultNotice } from 'app/bridge'

/** Hears the checkout's outcomes that bear this name; without a name, all of them. Returns what ends this. */
export const subscribePayResult = (
  onResult: (result: PayResultNotice) => void,
  resultNoticeName: string | null = 'LockoraDeposit',
) =>
  onPayResult(result => {
    if (!resultNoticeName || result.resultNoticeName === resultNoticeName) onResult(result)
  })
