import RNBridge from 'app/bridge'
import { tellRefusal } from 'app/components/savings'
import { dataOf, isUntold, type ResponseEnvelope, TRY_AGAIN, useLoad } from 'app/request'
import {
  getBeforeWithdrawOrder,
  incomeTrialCal,
  productInfo,
  tilloraPlusAccountInfo,
  type WisegainProduct,
} from './service'

const NO_DATA = new Error('The reply has no data')

/** An additional load of a page. Every failure shows a toast. */
function useToldLoad<Data>(ask: () => Promise<ResponseEnvelope<Data>>, onData?: (data: Data) => void) {
  return useLoad(async () => (await ask()).data ?? Promise.reject(NO_DATA), {
    keepsFresh: true,
    onData,
    onFailure: error =>
      error === NO_DATA
        ? RNBridge.showShortToast('System Error, please try again.')
        : isUntold(error) && RNBridge.showShortToast(TRY_AGAIN),
  })
}

export const useAccount = () => useToldLoad(tilloraPlusAccountInfo)

export const useWithdrawalLimits = () => useToldLoad(getBeforeWithdrawOrder)

export const useProduct = (onRead?: (product: WisegainProduct) => void) => useToldLoad(productInfo, onRead).data

/** Shows why the back-end refuses. After any failure, the figures for the typed amount show "--". */
export const tellTrialFailure = (error: unknown) => tellRefusal(error)

/** How long the trial waits for more typing, in ms. The initial amount does not wait. */
export const trialDelay = (isTyped: boolean) => (isTyped ? 200 : 0)

/**
 * The expected earnings of an amount in minor units. Undefined until the answer for exactly this amount has arrived.
 */
export function useIncomes(amount: number, isTyped: boolean, onFailure = tellTrialFailure) {
  const { data } = useLoad(() => incomeTrialCal({ amount }).then(dataOf), {
    key: amount,
    enabled: amount > 0,
    delay: trialDelay(isTyped),
    onFailure,
  })
  const incomes = amount ? data : {}
  return [
    { title: '1 day', value: incomes && (incomes.dayIncomeAmount ?? 0) },
    { title: '1 month', value: incomes && (incomes.monthIncomeAmount ?? 0) },
    { title: '1 year', value: incomes && (incomes.yearIncomeAmount ?? 0) },
  ]
}
