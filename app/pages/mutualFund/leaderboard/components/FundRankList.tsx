/*
 * Renders one ranking as a paged list and exports the handle by which its parent can reload it.
 * Rows come from rankList for a given rank type and period; a new period changes the key of the
 * paging hook and remounts the visible list. A row has two targets, the trader's portfolio and the
 * featured fund. The ranked figure is computed by rankedFigure, so that other components can show
 * the same number in the same format.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { EmptyPage, PagedList } from 'app/components'
import { useColorForNum } from 'app/components/funds'
import { usePagedRows } from 'app/request'
import { numberFont, rateFmt } from 'app/utils'
import { Box, IconRight, px, Text, useTheme } from 'design-kit'
import { type Ref, useImperativeHandle } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { Avatar } from '../../components/Avatar'
import { formatNairaShort } from '../format'
import { type DateType, RankType, type Returns, rankList, type Trader } from '../service'

/**
 * Lets the parent reload the rows after a consent change, which alters neither the type nor the
 * period and so would not trigger a load.
 */
export interface RankListHandle {
  refresh: () => void
}

interface FundRankListProps {
  ref?: Ref<RankListHandle>
  type: RankType
  dateType: DateType
  navigation: Navigation
  /** The member has not opened this list yet: it loads its rows, but does not render them. */
  isUnseen?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Type 1 selects the latest transaction; any other value, including a missing one, selects the top
 * return. The label in FundRankRow repeats this test, so the two must change together.
 */
const featuredFund = (trader: Trader) => (trader.type === 1 ? trader.recentTransaction : trader.topReturn)

/** The figure by which a list ranks. */
export const rankedFigure = ({ totalIncome, totalIncomeRate }: Returns, isByRate: boolean) => ({
  value: isByRate ? totalIncomeRate : totalIncome,
  text: (isByRate ? rateFmt(totalIncomeRate, true) : formatNairaShort(totalIncome)) || '--',
})

export function FundRankList({ ref, type, dateType, navigation, isUnseen, style }: FundRankListProps) {
  const traders = usePagedRows(
    async ({ pageNum, pageSize }) => {
      // A response without data yields undefined rows and a total of 0, which ends the paging.
      const { list, total = 0 } = (await rankList({ pageNum, pageSize, rankType: type, dateType })).data ?? {}
      // With 10 rows per page and a total of 25, page 2 gives 20 < 25 and continues, while page 3
      // gives 30 and stops. A total of exactly 20 stops after page 2, without an extra empty
      // request.
      return { rows: list, hasMore: pageNum * pageSize < total }
    },
    { key: [type, dateType], pageSize: 10, end: 'hasMore' },
  )
  // There is no dependency list, so the handle is rebuilt after each render and refresh reaches
  // the current traders object.
  useImperativeHandle(ref, () => ({ refresh: () => void traders.refresh() }))

  // The row draws its fund strip only if the featured fund has an id, so a press always arrives
  // here with one.
  function openFund(trader: Trader) {
    navigation.navigate('FundDetail', { fundId: featuredFund(trader)?.fundId })
    RNBridge.logClickEvent('FundTradingLeaderboard_Details_Click')
  }

  // This return has to stay below the hooks: the rows are already being loaded and the refresh
  // handle exists while the list is unseen. The empty view keeps the given width and so holds the
  // place of the list in the row.
  if (isUnseen) return <View style={style} />
  // The period as key remounts the list, so a new period starts at the top. The item key includes
  // the index because rank and nickname may be missing or repeated.
  return (
    <View style={style}>
      <PagedList
        key={dateType}
        list={traders}
        empty={<EmptyPage containerStype={{ paddingTop: px(64) }} />}
        endText="No more data"
        keyExtractor={({ ranking, nickName }, index) => `${ranking}_${nickName}_${index}`}
        renderItem={({ item, index }) => (
          <FundRankRow
            index={index}
            trader={item}
            isByRate={type === RankType.ReturnRate}
            onTrader={() => navigation.navigate('FundLeaderboardDetail', { bizId: item.bizId })}
            onFund={() => openFund(item)}
          />
        )}
      />
    </View>
  )
}

interface FundRankRowProps {
  index: number
  trader: Trader
  isByRate: boolean
  onTrader: () => void
  onFund: () => void
}

/**
 * A trader without a rank is numbered by position, so the first row shows 1. The fund strip is
 * left out when the featured fund has no id, as there would be nothing to open.
 */
function FundRankRow({ index, trader, isByRate, onTrader, onFund }: FundRankRowProps) {
  const { colors } = useTheme()
  const colorOf = useColorForNum()
  const fund = featuredFund(trader)
  const figure = rankedFigure(trader, isByRate)

  return (
    <Box paddingHorizontal="spacingX8" paddingBottom="spacingX7" gap="spacingX2">
      <TouchableOpacity accessibilityRole="link" onPress={onTrader} style={styles.trader}>
        <Avatar ranking={trader.ranking ?? index + 1} url={trader.icon} size={36} />
        <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1} flex={1}>
          {trader.nickName}
        </Text>
        <Text style={numberFont(px(16), colorOf(figure.value))}>{figure.text}</Text>
      </TouchableOpacity>
      {!!fund?.fundId && (
        <TouchableOpacity
          accessibilityRole="link"
          onPress={onFund}
          style={[styles.fund, { backgroundColor: colors.colorBackgroundGray }]}
        >
          <Text variant="fontT1" color="colorTextAssist">
            {trader.type === 1 ? 'Latest Transaction' : 'Top Return'}
          </Text>
          <Text variant="fontT2" color="colorTextMain" numberOfLines={1} flex={1}>
            {fund.fundName}
          </Text>
          <IconRight size={px(14)} color={colors.colorTextAssist} />
        </TouchableOpacity>
      )}
    </Box>
  )
}

/**
 * The left margin of 46 is the avatar size of 36 plus the gap of 10, which lines the fund strip up
 * with the nickname.
 */
const styles = StyleSheet.create({
  trader: { flexDirection: 'row', alignItems: 'center', gap: px(10) },
  fund: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(6),
    marginLeft: px(46),
    padding: px(8),
    borderRadius: px(8),
  },
})
