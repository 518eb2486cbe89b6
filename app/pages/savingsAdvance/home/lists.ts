/*
 * Loads the two lists of the home page and tells the member when a load is refused.
 */
import { tellRefusal } from 'app/components/savings'
import { useLoad, usePagedRows } from 'app/request'
import { nn_num } from 'app/utils'
import { PAGE_SIZE } from '../constants'
import { parseCollateralList } from '../model'
import { getEligibleCollateralList, getRepayAdvanceList } from '../service'

export const useEligiblePlans = () =>
  usePagedRows(
    async ({ pageNum, pageSize }) => {
      const page = parseCollateralList((await getEligibleCollateralList({ pageNum, pageSize })).data)
      // A full page suggests that more follow, and `total` is compared with the page number. Ten
      // rows on page 1 without a total give 1 < Infinity, so page 2 is read; a shorter page ends
      // the list.
      return {
        rows: page.list,
        hasMore: page.list.length >= pageSize && pageNum < (nn_num(page.total) || Infinity),
        dailyFeeRate: nn_num(page.dailyFeeRate),
        fixedProductRate: nn_num(page.fixedProductRate) || 0.2,
        targetProductRate: nn_num(page.targetProductRate) || 0.12,
      }
    },
    { pageSize: PAGE_SIZE, end: 'hasMore', keepsFresh: true, onFailure: tellRefusal },
  )

export const useUnpaidAdvances = () =>
  useLoad(async () => parseCollateralList((await getRepayAdvanceList()).data).list, {
    keepsFresh: true,
    onFailure: tellRefusal,
  })
