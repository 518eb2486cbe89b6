/*
 * Fills the card of the income tab from one load: the categories first, then the tips. It also
 * takes down the loading overlay once that load is over.
 */
import type { Load } from 'app/request'
import { PageLoading } from 'design-kit'
import { useEffect } from 'react'
import { logView } from '../actions'
import { TabType } from '../constants'
import type { IncomeOverview } from '../service'
import { CommonBannerView } from './CommonBannerView'
import { GrowTipsView } from './GrowTipsView'
import { OverviewCard } from './OverviewCard'

/** The income of the month. */
export function IncomeView({ overview, selectMonth }: { overview: Load<IncomeOverview>; selectMonth: string }) {
  useEffect(() => logView(), [selectMonth])
  // Looks only at isLoading, not at the outcome, so a failed load does not leave the overlay over
  // the retry note. It also runs on mount, which covers a load that had already ended.
  useEffect(() => {
    if (!overview.isLoading) PageLoading.hide()
  }, [overview.isLoading])
  const { commonIncomeOverviewDTOList: categories, growTipsDTOList: tips } = overview.data ?? {}
  return (
    <OverviewCard
      load={overview}
      categories={
        categories && <CommonBannerView data={categories} tabType={TabType.INCOME} selectMonth={selectMonth} />
      }
    >
      {tips && <GrowTipsView data={tips} />}
    </OverviewCard>
  )
}
