/*
 * Builds the portfolio tab of the fund home: account card, two shortcuts, the user's top earners
 * and a row for each fund held. Account and holdings are separate reads that are joined for
 * display, so the content is drawn from both replies at once. Pressing a row opens the detail page
 * with the fund's id and name, and that page then reads the holding for itself.
 */
import type { Navigation } from 'app/bridge'
import { EmptyPage, together, WhenRead } from 'app/components'
import { useColorForNum } from 'app/components/funds'
import { FormCard, SectionTitle } from 'app/components/savings'
import { dataOr, useLoad } from 'app/request'
import { amountFmt } from 'app/utils'
import { Box, Flex, type GlyphName, IconFont, IconRight, px, Text, useTheme } from 'design-kit'
import { ScrollView, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { logFundView } from '../analytics'
import { TitledFigure } from '../components/figures'
import { ProviderFooter } from '../components/ProviderFooter'
import { FundType } from '../constants'
import { usePortfolioView } from '../hooks'
import type { Trader } from '../leaderboard/service'
import { getFundAccount, type Holding, myHoldingFundList } from '../service'
import { AccountCard } from './components/AccountCard'
import { MyTopEarners } from './components/topEarners'

interface FundPortfolioPageProps {
  style?: StyleProp<ViewStyle>
  navigation: Navigation
  topEarners?: Trader[]
}

/**
 * The style is applied twice, to the wrapper that WhenRead draws and to the scroll view inside it,
 * so whatever is passed must suit both.
 */
export function FundPortfolioPage({ style, navigation, topEarners }: FundPortfolioPageProps) {
  // An empty object stands in for a reply without data, so the account card receives an object in
  // that case too.
  const account = useLoad(() => getFundAccount().then(dataOr({})), { keepsFresh: true })
  // The fallback has to be an array, since the rows are mapped and the length is tested without a
  // check. An empty array leads to the notice that no fund was purchased.
  const holdings = useLoad(() => myHoldingFundList().then(dataOr([])), { keepsFresh: true })

  // Goes through the same hook as the page of a single holding, but with the event of the market
  // page and this tab's own name.
  usePortfolioView(() => logFundView('Mutualfunds_market', 'My Porfolio', 'event_type'))

  // Passes only what the detail page needs to start: the id for its reads and the name to show
  // until they answer.
  const openHolding = ({ fundId, fundName }: Holding) =>
    navigation.navigate('MutualFundHoldDetail', { fundId, fundName })

  // Inside the render function account and holdings mean the loaded data and hide the outer
  // constants of the same names, which are the load objects. The order of the array follows the
  // arguments of together, so the two must be swapped in both places or in neither. Rows use the
  // fund id as key and fall back to the index when it is missing.
  return (
    <WhenRead load={together(account, holdings)} style={[styles.fill, style]}>
      {([account, holdings]) => (
        <ScrollView style={style} showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
          <AccountCard account={account} navigation={navigation} />
          <FormCard flexDirection="row" alignItems="center" paddingHorizontal="spacingNull">
            <Entry
              icon="TransactionHistory"
              title="Transaction History"
              onPress={() => navigation.navigate('MutualFundTransHistoryList')}
            />
            <Box width={1} height={px(37)} backgroundColor="colorSeparateLine" />
            <Entry
              icon="Assets"
              title="Auto-Investment Plan"
              onPress={() => navigation.navigate('AutomaticInvestManage')}
            />
          </FormCard>
          <MyTopEarners navigation={navigation} items={topEarners} />
          <Box marginTop="spacingX9">
            <SectionTitle>My Portfolio</SectionTitle>
          </Box>
          {holdings.map((holding, index) => (
            <HoldingRow key={holding.fundId ?? index} holding={holding} onPress={() => openHolding(holding)} />
          ))}
          {holdings.length === 0 && <EmptyPage title="No Fund Purchased Yet" containerStype={styles.empty} />}
          <ProviderFooter />
        </ScrollView>
      )}
    </WhenRead>
  )
}

/**
 * Each entry takes an equal share of the width through flex, which keeps the thin line between the
 * two in the middle of the card.
 */
function Entry({ icon, title, onPress }: { icon: GlyphName; title: string; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity accessibilityRole="link" onPress={onPress} style={styles.entry}>
      <IconFont name={icon} size={px(24)} color={colors.colorPrimary} />
      <Text variant="fontT2" color="colorTextMain">
        {title}
      </Text>
    </TouchableOpacity>
  )
}

/**
 * Shows one fund held as a pressable card with three figures in a line, placed at the left, the
 * centre and the right. Each figure falls back to '--' when its amount cannot be formatted, so the
 * columns keep their places. The dividend line appears only when there is text for it.
 */
function HoldingRow({ holding, onPress }: { holding: Holding; onPress: () => void }) {
  const { totalReturn, dividendContent } = holding
  const { colors } = useTheme()
  const colorOf = useColorForNum()
  // Here the test is for unit-priced funds, and every other type, a missing one included, falls to
  // the quarterly dividend. The card on the detail page tests for income funds instead, so a new
  // fund type has to be considered in both.
  const isPriced = holding.fundType === FundType.UnitPriced
  // Used for both the text and its colour, so the sign that is shown and the colour come from the
  // same number.
  const latest = isPriced ? holding.yesterdayReturnAmount : holding.quarterlyDividendAmount
  return (
    <TouchableOpacity accessibilityRole="link" activeOpacity={0.7} onPress={onPress}>
      <FormCard padding="spacingX8" gap="spacingX6">
        <Flex>
          <Text variant="fontT3_M" color="colorTextMain" flex={1}>
            {holding.fundName}
          </Text>
          <IconRight size={px(16)} color={colors.colorTextAssist} />
        </Flex>
        <Flex justifyContent="space-between" alignItems="flex-start">
          <TitledFigure title="Amount" text={amountFmt(holding.amount) || '--'} fs={px(12)} />
          <TitledFigure
            title={isPriced ? 'Yesterday’s Return' : 'Quarterly Dividend'}
            text={amountFmt(latest, true) || '--'}
            color={colorOf(latest)}
            fs={px(12)}
            align="center"
          />
          <TitledFigure
            title="Total Return"
            text={amountFmt(totalReturn, true) || '--'}
            color={colorOf(totalReturn)}
            fs={px(12)}
            align="flex-end"
          />
        </Flex>
        {!!dividendContent && (
          <Flex alignItems="flex-start">
            <Box style={styles.dot} />
            <Text variant="fontT2_M" color="colorTextAssist" flex={1}>
              {dividendContent}
            </Text>
          </Flex>
        )}
      </FormCard>
    </TouchableOpacity>
  )
}

/**
 * In empty, the undefined flex overrides a value set by an earlier style, so the notice takes its
 * own height within the scrolling column. The dot's top margin places it beside the first line of
 * the text, because its row aligns to the top and the text may wrap.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { paddingHorizontal: px(16), paddingBottom: px(10) },
  entry: { flex: 1, alignItems: 'center', gap: px(3) },
  empty: { flex: undefined, paddingTop: px(30) },
  dot: {
    width: px(4),
    height: px(4),
    borderRadius: px(2),
    marginTop: px(6),
    marginRight: px(5),
    backgroundColor: '#FFC90C',
  },
})
