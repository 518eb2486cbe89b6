/*
 * Loads the rankings with their funds in one request and shows them as a card: a header that leads
 * to all funds, the member's holdings on the savings home, the ranking tags, the funds of the
 * chosen ranking and the featured funds. The chosen index is the only state that the card itself
 * changes; it picks a list out of the loaded data, so a tap on a tag needs no new request. Taps
 * that open a fund or the full list, or choose a tag, are logged first and acted on afterwards.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { useLoad } from 'app/request'
import { getAmountWithCurrency, numberFont } from 'app/utils'
import { Box, Flex, IconRight, LinearGradient, px, Text, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { Card } from '../layout/Card'
import { LoadFailed } from '../states/EmptyView'
import { FundReturn, RankedFundRow, RankingTags } from './ranking'
import { type FundEntry, getListRankingListTypeWithFund } from './service'

interface FundTopProductsPageProps {
  /** The page that shows the card. */
  entry: 'fundhome' | 'savingHome'
  /**
   * Must know the routes `FundDetail`, `MutualFundAllFunds` and `MutualFundHome`, which the card
   * opens by name.
   */
  navigation: Navigation
}

/** The best funds of each ranking. Renders nothing until they have loaded; if that fails, the fund market offers a retry. */
export function FundTopProductsPage({ entry, navigation }: FundTopProductsPageProps) {
  // All hooks stand above the early returns below, because React needs them to run in the same
  // order on every render.
  const { colors, theme } = useTheme()
  // An index into the loaded rankings, not a ranking's `type`. It is kept when new data arrives,
  // so it then points at whatever stands in that place.
  const [chosen, setChosen] = useState(0)
  // A ref and not state, since setting it must not cause another render.
  const isViewLogged = useRef(false)
  const { data, hasFailed, reload } = useLoad(async () => (await getListRankingListTypeWithFund({ entry })).data, {
    keepsFresh: true,
    // Data can arrive more than once, but the view is logged once per mounted card, and not before
    // a response has at least one ranking. An empty response leaves the flag unset, so a later one
    // with rankings still counts.
    onData: products => {
      if (!products?.rankingListTypeList?.length || isViewLogged.current) return
      isViewLogged.current = true
      logScreenView('MutualFunds_TopProduct_View', 'evetType')
    },
  })
  // Has to come before the check for data, which would otherwise hide the retry after a failed
  // first load. On the savings home a failure falls through to that check.
  if (hasFailed && entry === 'fundhome') return <LoadFailed onRetry={reload} style={styles.failed} />
  if (!data) return null

  // Absent fields become zero or empty lists, so the parts below can test `length` and compare the
  // amount without further checks.
  const { holdingAmount = 0, rankingListTypeList: rankings = [], recommendedFundInfoList: featured = [] } = data
  // With no rankings, index 0 finds nothing and the card shows no ranked rows. The same holds for
  // an index past the end of a shorter list.
  const funds = rankings[chosen]?.fundInfoList ?? []
  const white = colors.colorBackgroundWhite
  // One element serves the header, the holdings row and each featured fund.
  const arrow = <IconRight size={px(14)} color={colors.colorTextNormal} />

  // Ranked and featured funds open the same screen; `event` tells in the log which of the two was
  // tapped.
  function openFund({ fundId, fundName, fundType }: FundEntry, event: string) {
    RNBridge.logEvent(event, { evetType: 'Click_Event', element_name: fundId })
    navigation.navigate('FundDetail', { fundId, fundName, fundType })
  }
  function openAll() {
    RNBridge.logEvent('MutualFunds_TopProduct_More_Click', { element_name: 'FundMarket_AllFunds' })
    navigation.navigate('MutualFundAllFunds')
  }
  // `name` serves the log alone; the index makes the choice.
  function choose(index: number, name?: string) {
    RNBridge.logEvent('MutualFunds_TopProduct_Tag_Click', { element_name: name })
    setChosen(index)
  }

  // A ranked row has a line under it if anything follows. Of three funds with none featured, the
  // rows at index 0 and 1 have one and the row at 2 does not; with one featured fund, all three
  // do.
  return (
    <Card marginTop="spacingX6" marginBottom="spacingX8" padding="spacingNull" overflow="hidden">
      <LinearGradient
        colors={[theme === 'dark' ? colors.colorPrimarySecondary : '#E7DEFF', white, white]}
        locations={[0, 0.6, 1]}
        style={styles.header}
      >
        <Text variant="fontT4_M" color="colorTextMain" flex={1}>
          Top Mutual Funds
        </Text>
        <TouchableOpacity accessibilityRole="link" hitSlop={12} onPress={openAll} style={styles.link}>
          <Text variant="fontT2" color="colorTextNormal">
            More
          </Text>
          {arrow}
        </TouchableOpacity>
      </LinearGradient>
      {entry === 'savingHome' && holdingAmount > 0 && (
        <TouchableOpacity
          accessibilityRole="link"
          onPress={() => navigation.navigate('MutualFundHome', { tabIndex: 1 })}
          style={[styles.link, styles.portfolio, { backgroundColor: colors.colorBackgroundGray }]}
        >
          <Text variant="fontT2" color="colorTextNormal" flex={1}>
            My Portfolio Amount
          </Text>
          <Text color="colorTextMain" style={numberFont(px(14))}>
            {getAmountWithCurrency(holdingAmount)}
          </Text>
          {arrow}
        </TouchableOpacity>
      )}
      <RankingTags types={rankings} chosen={chosen} onChoose={choose} />
      {funds.map((fund, index) => (
        <RankedFundRow
          key={fund.fundId ?? index}
          fund={fund}
          index={index}
          hasLine={index < funds.length - 1 || featured.length > 0}
          onPress={() => openFund(fund, 'MutualFunds_TopProduct_Invest_Click')}
        />
      ))}
      {featured.length > 0 && (
        <Box padding="spacingX6" gap="spacingX6">
          {featured.map((fund, index) => (
            <Flex key={fund.fundId ?? index} backgroundColor="colorBackgroundGray" style={styles.featured}>
              <TouchableOpacity
                accessibilityRole="link"
                onPress={() => openFund(fund, 'SavingsPage_Investment_Invest_Click')}
                style={styles.fill}
              >
                <Text variant="fontT2" color="colorTextAssist" marginBottom="spacingX2">
                  Featured Mutual Funds
                </Text>
                <FundReturn fund={fund} />
              </TouchableOpacity>
              {arrow}
            </Flex>
          ))}
        </Box>
      )}
    </Card>
  )
}

const styles = StyleSheet.create({
  failed: { marginVertical: px(24) },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: px(12), paddingTop: px(16) },
  link: { flexDirection: 'row', alignItems: 'center', gap: px(2) },
  portfolio: { marginHorizontal: px(12), marginTop: px(12), padding: px(8), borderRadius: px(4) },
  featured: { borderRadius: px(12), paddingHorizontal: px(12), paddingVertical: px(8) },
  fill: { flex: 1 },
})
