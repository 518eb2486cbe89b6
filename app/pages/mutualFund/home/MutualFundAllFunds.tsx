/*
 * Shows the ranking lists of funds, one list at a time, under a row of tags. The ranking types
 * load first, the chosen position picks one of them, and its type is sent with each request for a
 * page of 20 funds. A tag logs its name and moves the position, which starts the list of the other
 * ranking. A row and its invest action both lead to the detail page of the fund.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Card, EmptyPage, PagedList } from 'app/components'
import { type FundEntry, RankedFundRow, RankingTags } from 'app/components/funds'
import { SavingsPage } from 'app/components/savings'
import { dataOr, useLoad, usePagedRows } from 'app/request'
import { LinearGradient, px, useTheme } from 'design-kit'
import { useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFundView } from '../analytics'
import { getListRankingListType, pageFundRankingList } from '../service'

export default function MutualFundAllFunds({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const [chosen, setChosen] = useState(0)
  // A reply without data counts as an empty list, so the page then shows no tags and the empty
  // page.
  const types = useLoad(() => getListRankingListType().then(dataOr([])))
  // Undefined while the types load or when there are none. That disables the paged load below, so
  // no request goes out without a type, and the empty page takes the place of the list.
  const ranking = types.data?.[chosen]
  const funds = usePagedRows(
    async ({ pageNum, pageSize }) => ({
      rows: (await pageFundRankingList({ pageNum, pageSize, type: ranking?.type })).data?.list,
    }),
    { key: ranking, enabled: !!ranking, pageSize: 20, end: 'shortPage' },
  )

  useFundView('Mutualfunds_AllFunds', undefined, 'event_type')

  function choose(index: number, name?: string) {
    RNBridge.logEvent('MutualFunds_AllProduct_Tag_Click', { element_name: name })
    setChosen(index)
  }
  const openFund = ({ fundId, fundName, fundType }: FundEntry) =>
    navigation.navigate('FundDetail', { fundId, fundName, fundType })
  // Differs from a press on the row only by the logged click.
  function invest(fund: FundEntry) {
    RNBridge.logEvent('MutualFunds_AllProduct_Invest_Click', { element_name: fund.fundName })
    openFund(fund)
  }

  // Shared by two cases: a ranking without funds, and no ranking at all.
  const empty = <EmptyPage containerStype={{ paddingTop: px(64) }} />
  return (
    <SavingsPage isNotUseScroll navigation={navigation} title="All Mutual Funds" load={types}>
      <Card flex={1} padding="spacingNull" overflow="hidden" style={{ marginBottom: bottom + px(16) }}>
        <LinearGradient colors={[colors.colorPrimaryDisabled, colors.colorBackgroundWhite]}>
          <RankingTags types={types.data ?? []} chosen={chosen} onChoose={choose} />
        </LinearGradient>
        {ranking ? (
          <PagedList
            key={chosen}
            list={funds}
            empty={empty}
            keyExtractor={(fund, index) => `${fund.fundId} ${index}`}
            renderItem={({ item, index }) => (
              <RankedFundRow fund={item} index={index} onPress={() => openFund(item)} onInvest={() => invest(item)} />
            )}
            onEndReachedThreshold={0.3}
          />
        ) : (
          empty
        )}
      </Card>
    </SavingsPage>
  )
}
