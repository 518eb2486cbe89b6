/*
 * Fills the card of the expenses tab from one load: the categories first, then the coupons and
 * rewards. OverviewCard decides between this content, a failure note and an empty note.
 */
import type { Load } from 'app/request'
import { useEffect } from 'react'
import { logView } from '../actions'
import type { TabType } from '../constants'
import type { ExpenseOverview } from '../service'
import { CommonBannerView } from './CommonBannerView'
import { OverviewCard } from './OverviewCard'
import { RewardsUsedView } from './RewardsUsedView'

interface ExpenseViewProps {
  overview: Load<ExpenseOverview>
  type: TabType
  selectMonth: string
}

/** The expenses of the month. */
export function ExpenseView({ overview, type, selectMonth }: ExpenseViewProps) {
  useEffect(() => logView(), [selectMonth])
  // A part whose list is missing is left out, and if both are, OverviewCard can show its empty
  // note. An empty list still counts as content.
  const { commonExpenseOverviewDTOList: categories, couponList: coupons, rewardUsed } = overview.data ?? {}
  return (
    <OverviewCard
      load={overview}
      categories={categories && <CommonBannerView data={categories} tabType={type} selectMonth={selectMonth} />}
    >
      {coupons && <RewardsUsedView data={coupons} rewardUsed={rewardUsed} />}
    </OverviewCard>
  )
}
