import { useRoute } from '@react-navigation/native'
import { useLoad } from 'app/request'
import { queryRepaymentHistory, type RequestOptions } from '../service'
import { tellFailure } from './model'
import { PHONE_DOMAIN } from './service'

/** The repayments of the loan that the route names. Without a loan nothing is asked. */
export function useOverviewRepaymentHistory(options: RequestOptions, onFailure?: (error: unknown) => void) {
  const { loanNo = '', cardNo } = (useRoute().params ?? {}) as { loanNo?: string; cardNo?: string }
  const { data, isLoading, hasFailed, reload } = useLoad(
    async () => (await queryRepaymentHistory(loanNo, options)).data?.list ?? [],
    {
      key: [loanNo, options],
      enabled: !!loanNo,
      onFailure,
      keepsFresh: true,
    },
  )
  return { list: data ?? [], loading: isLoading, hasFailed, reload, loanNo, cardNo }
}

export const useDailyRepaymentHistory = () =>
  useOverviewRepaymentHistory({ ...PHONE_DOMAIN, hideErrorToast: true }, tellFailure)
