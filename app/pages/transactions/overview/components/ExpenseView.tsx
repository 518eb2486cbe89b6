import { useEffect } from 'react'
import { logView } from '../actions'
import type { TabType } from '../constants'
import { getExpenseOverview } from '../service'
import { useMonthOverview } from '../useMonthOverview'
import { CommonBannerView } from './CommonBannerView'
import { OverviewCard } from './OverviewCard'
import { RewardsUsedView } from './RewardsUsedView'

/** Where the month's money went. */
export function ExpenseView({ type, selectMonth }: { type: TabType; selectMonth: string }) {
  useEffect(() => logView(), [selectMonth])
  const { overview, isLoading } = useMonthOverview(getExpenseOverview, selectMonth)
  const { commonExpenseOverviewDTOList: categories, couponList: coupons, rewardUsed } = overview ?? {}
  return (
    <OverviewCard
      isLoading={isLoading}
      categories={categories && <CommonBannerView data={categories} tabType={type} selectMonth={selectMonth} />}
    >
      {coupons && <RewardsUsedView data={coupons} rewardUsed={rewardUsed} selectMonth={selectMonth} />}
    </OverviewCard>
  )
}
