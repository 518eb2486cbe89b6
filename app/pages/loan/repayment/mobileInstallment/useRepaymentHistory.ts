import { useRoute } from '@react-navigation/native'
import { useLoad } from 'app/request'
import type { AboutDebt } from '../../bank/request'
import { toastRepayFailure } from '../model'
import { queryRepaymentHistory } from '../service'
import { PHONE } from './service'

/** The repayments of the loan in the route parameters. Without a loan nothing loads. */
export function useOverviewRepaymentHistory(about: AboutDebt, onFailure?: (error: unknown) => void) {
  const { loanNo = '', cardNo } = (useRoute().params ?? {}) as { loanNo?: string; cardNo?: string }
  const { data, isLoading, hasFailed, reload } = useLoad(
    async () => (await queryRepaymentHistory(loanNo, about)).data?.list ?? [],
    {
      key: [loanNo, about],
      enabled: !!loanNo,
      onFailure,
      keepsFresh: true,
    },
  )
  return { list: data ?? [], loading: isLoading, hasFailed, reload, loanNo, cardNo }
}

export const useDailyRepaymentHistory = () =>
  useOverviewRepaymentHistory({ ...PHONE, hideErrorToast: true }, toastRepayFailure)
