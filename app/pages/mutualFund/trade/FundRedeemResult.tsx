/*
 * Shows a redeem order on the shared result page, with the ranking offer in a sheet over it.
 * `isOffered` opens the sheet and also tells the page that it is covered; closing the sheet or
 * joining resets it.
 */
import type { Navigation } from 'app/bridge'
import { BottomSheet } from 'app/components'
import { TransResultPage } from 'app/components/savings'
import { onCheckBoolean, openDialogOnceEveryDay } from 'app/utils'
import { useState } from 'react'
import { JoinRankingCard } from './components/JoinRankingCard'
import { type ResultParams, useFundResult } from './results'

interface Props {
  navigation: Navigation
  route: { params?: ResultParams & { isJoinRanking?: boolean } }
}

/** The result of a redemption. Once a day it offers the ranking to a member who did not tick it. */
export default function FundRedeemResult({ navigation, route }: Props) {
  const [isOffered, setIsOffered] = useState(false)
  const result = useFundResult(navigation, route.params, () => {
    // The tick is looked at first, so a member who joined with the order never reaches the
    // once-a-day helper.
    if (!onCheckBoolean('isJoinRanking', route.params)) openDialogOnceEveryDay('fund_join_ranking_offer', setIsOffered)
  })
  const close = () => setIsOffered(false)

  return (
    <TransResultPage navigation={navigation} result={result} isCovered={isOffered}>
      <BottomSheet visible={isOffered} title="Fund Return Ranking" onClose={close}>
        <JoinRankingCard onClose={close} />
      </BottomSheet>
    </TransResultPage>
  )
}
