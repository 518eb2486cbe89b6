import { type Navigation, useOnReturn } from 'app/bridge'
import { tellRefusal } from 'app/components/savings'
import { useLoad, usePagedRows } from 'app/request'
import { nn_num, useOnRefocus } from 'app/utils'
import { PAGE_SIZE } from '../constants'
import { parseCollateralList } from '../model'
import { getEligibleCollateralList, getRepayAdvanceList } from '../service'

export function useEligiblePlans() {
  const plans = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const page = parseCollateralList((await getEligibleCollateralList({ pageNum, pageSize })).data)
      return {
        rows: page.list,
        hasMore: page.list.length >= pageSize && pageNum < nn_num(page.total),
        dailyFeeRate: nn_num(page.dailyFeeRate),
        fixedProductRate: nn_num(page.fixedProductRate) || 0.2,
        targetProductRate: nn_num(page.targetProductRate) || 0.12,
      }
    },
    { pageSize: PAGE_SIZE, end: 'hasMore', onFailure: tellRefusal },
  )
  useOnRefocus(plans.reload)
  return plans
}

export function useUnpaidAdvances(navigation: Navigation) {
  const advances = useLoad(async () => parseCollateralList((await getRepayAdvanceList()).data).list, {
    // One that was just repaid must not go on asking for it.
    emptiesOnFailure: true,
    onFailure: tellRefusal,
  })
  useOnReturn(navigation, advances.refresh)
  return advances
}
