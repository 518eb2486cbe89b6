import { pageRequest } from 'app/request'

// All other endpoints of Wisegain are in `app/pages/tillora`.

// UNCONFIRMED(back-end): this path and its reply.
/** The latest days first; incomes in minor units. */
export const queryDailyIncomeList = () =>
  pageRequest<{ date?: string; dailyIncome?: number }[]>({
    url: '/api/finance-fund-product/v1/smart/saving/dailyIncomeList',
    method: 'get',
    hideErrorToast: true,
  })
