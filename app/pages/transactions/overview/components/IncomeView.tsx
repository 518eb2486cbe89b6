import { PageLoading } from 'design-kit'
import { useEffect } from 'react'
import { logView } from '../actions'
import { TabType } from '../constants'
import { getIncomeOverview } from '../service'
import { useMonthOverview } from '../useMonthOverview'
import { CommonBannerView } from './CommonBannerView'
import { GrowTipsView } from './GrowTipsView'
import { OverviewCard } from './OverviewCard'

/** Where the month's money came from. */
export function IncomeView({ selectMonth }: { selectMonth: string }) {
  useEffect(() => logView(), [selectMonth])
  const { overview, isLoading } = useMonthOverview(getIncomeOverview, selectMonth, PageLoading.hide)
  const { commonIncomeOverviewDTOList: categories, growTipsDTOList: tips } = overview ?? {}
  return (
    <OverviewCard
      isLoading={isLoading}
      categories={
        categories && <CommonBannerView data={categories} tabType={TabType.INCOME} selectMonth={selectMonth} />
      }
    >
      {tips && <GrowTipsView data={tips} />}
    </OverviewCard>
  )
}
