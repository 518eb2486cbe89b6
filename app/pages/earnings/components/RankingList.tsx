/*
 * Shows one month's ranking as a paged list with the member's own rank at its head. getList turns
 * each reply of the server into rows, the fields beside them and a flag for more pages, and
 * usePagedRows drives it and keeps the state that the list, the head and the pull indicator read.
 * The head takes its rank and its encouraging text from the first page alone, so later pages don't
 * change them.
 */
import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { EmptyPicture, PagedList, VXStyleSheet } from 'app/components'
import { type PageQuery, usePagedRows } from 'app/request'
import { Box, px, Text, useTheme } from 'design-kit'
import { useRef } from 'react'
import { RefreshControl } from 'react-native'
import { listOf } from '../model'
import { getSavingIncomeRanking, type LastMonth } from '../reportService'
import { LinkRow } from './parts'
import { RankingHead, RankingRow } from './ranking'

/** The ranking of one month, page by page. */
export function RankingList({ item: { year, month } }: { item: LastMonth }) {
  const { colors } = useTheme()
  const navigation = useNavigation<Navigation>()
  // Turns true with the first rows and stays so while the component is mounted. Until then an
  // empty reply passes the check in getList, which is how the "No Ranking" picture can appear. It
  // is a ref because nothing on the screen depends on it.
  const hasRows = useRef(false)

  async function getList({ pageNum, pageSize }: PageQuery) {
    const { data = {} } = await getSavingIncomeRanking({ first: false, pageNum, pageSize, year, month })
    // What remains beside the list, such as myRanking and encourageText, goes along with the page
    // and is read from firstPage below.
    const { incomeRankingList, ...own } = data
    const rows = listOf(incomeRankingList?.list)
    // A ranking never becomes empty, so an empty reply counts as a failure, and the rows stay.
    if (hasRows.current && (pageNum === 1 ? !rows.length : !incomeRankingList))
      throw new Error('The reply has no ranking')
    if (rows.length) hasRows.current = true
    // Without a total, only the length of the page decides whether another one follows.
    const total = incomeRankingList?.totalCount ?? Number.POSITIVE_INFINITY
    // A page shorter than pageSize ends the list. With 20 a page and a total of 45, page 2 is full
    // and 40 <= 45, so page 3 is asked for; its 5 rows end the list.
    return { ...own, rows, hasMore: rows.length >= pageSize && pageNum * pageSize <= total }
  }

  const ranking = usePagedRows(getList, { pageSize: 20, end: 'hasMore', dropsWhileBusy: true })
  // Before the first page is there, both are undefined, and the head shows its own "--" for the
  // rank.
  const { myRanking, encourageText } = ranking.firstPage ?? {}

  function refresh() {
    RNBridge.logEvent('mycoupons_manual_refresh')
    // A pull while the next page loads sends nothing: its indicator stays until that page has come.
    void (ranking.isLoadingMore ? ranking.pull() : ranking.refresh())
  }

  function keepEarning() {
    RNBridge.logEvent('EarningsRanking_KeepEarning_Click')
    navigation.navigate('SavingHome')
  }

  return (
    <PagedList
      list={ranking}
      empty={
        <Box style={styles.empty}>
          <EmptyPicture />
          <Text color="colorTextMain" fontSize={px(18)}>
            No Ranking
          </Text>
        </Box>
      }
      renderItem={({ item, index }) => <RankingRow entry={item} place={index + 1} />}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      refreshControl={
        <RefreshControl
          refreshing={ranking.isPulling}
          onRefresh={refresh}
          tintColor={colors.colorPrimary}
          colors={[colors.colorPrimary]}
        />
      }
      ListHeaderComponent={
        <RankingHead myRanking={myRanking}>
          {!!encourageText && (
            <Text variant="fontT2" color="colorTextMain" textAlign="center" marginTop="spacingX4">
              {encourageText}
            </Text>
          )}
          <LinkRow hint="Keep earning with Kovalo" ink="colorPrimary" style={styles.link} onPress={keepEarning} />
        </RankingHead>
      }
    />
  )
}

const styles = VXStyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 20 },
  link: { marginTop: 8 },
  empty: { alignItems: 'center', marginTop: 32 },
})
